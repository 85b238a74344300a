/** How answers name motorcycles, events, tracks and maintenance. */

import type { MaintenanceType } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { motorcycleTexts as texts } from './motorcycleTexts'
import type { ComingEvent, RiderRecords } from '../riderRecords'

/**
 * Turns records into the names that answers show, so that a motorcycle, an event, a track or a
 * kind of work is called the same in different answers. The names of work are kept per language,
 * and their type demands an entry for each kind of maintenance. The functions fall back to other
 * fields where a name is missing.
 */
export const jobNames: Record<MaintenanceType, Texts> = {
  OIL_CHANGE: { en: 'Oil change', pl: 'Wymiana oleju', de: 'Ölwechsel', es: 'Cambio de aceite' },
  CHAIN_ADJUSTMENT: {
    en: 'Chain adjustment',
    pl: 'Regulacja łańcucha',
    de: 'Ketteneinstellung',
    es: 'Ajuste de cadena',
  },
  TIRE_CHANGE: {
    en: 'Tire change',
    pl: 'Wymiana opon',
    de: 'Reifenwechsel',
    es: 'Cambio de neumáticos',
  },
  BRAKE_SERVICE: {
    en: 'Brake service',
    pl: 'Serwis hamulców',
    de: 'Bremsenwartung',
    es: 'Servicio de frenos',
  },
  GENERAL_SERVICE: {
    en: 'General service',
    pl: 'Serwis ogólny',
    de: 'Allgemeiner Service',
    es: 'Servicio general',
  },
  OTHER: { en: 'Other work', pl: 'Inne prace', de: 'Sonstige Arbeiten', es: 'Otros trabajos' },
}

/**
 * An empty nickname counts as none, which is why this is `||` and not `??`. Make and model then
 * take its place.
 */
export const bikeName = ({
  nickname,
  bikeMake,
  bikeModel,
}: Pick<Motorcycle, 'nickname' | 'bikeMake' | 'bikeModel'>) =>
  nickname || `${bikeMake} ${bikeModel}`

/**
 * The organizer stands in for an event without a track. Missing parts are dropped before joining,
 * so an event without a date leaves no stray comma.
 */
export const eventText = (
  { track, organizer, startDate, isUnbooked }: ComingEvent,
  { day, say }: Formatter,
) =>
  [
    track?.name ?? organizer ?? '',
    startDate ? day(startDate) : '',
    isUnbooked ? say(texts.notBooked) : '',
  ]
    .filter(Boolean)
    .join(', ')

/** The name of a track. Its sessions contain the name too, which saves reading the track. */
export const trackName = (records: RiderRecords, trackId: string) =>
  records.sessions().find((session) => session.trackId === trackId)?.track.name ??
  records.track(trackId).name
