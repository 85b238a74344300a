/** The training phase that the rider is in, and the event that it leads up to. */

import type { TrainingPhaseName } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import type { Formatter } from '../formatter'
import { trainingTexts as texts } from './trainingTexts'

export const phases: Record<TrainingPhaseName, Texts> = {
  base: {
    en: 'base building',
    pl: 'budowa bazy',
    de: 'Grundlagenaufbau',
    es: 'construcción de base',
  },
  build: { en: 'pre-season build', pl: 'budowa formy', de: 'Aufbau', es: 'construcción de forma' },
  taper: { en: 'taper', pl: 'taper', de: 'Taper', es: 'taper' },
  race_week: { en: 'race week', pl: 'tydzień wyścigowy', de: 'Rennwoche', es: 'semana de carrera' },
  recovery: { en: 'recovery', pl: 'regeneracja', de: 'Erholung', es: 'recuperación' },
}

/** The event that the training phases lead up to: the nearest one, booked or not. */
export const phaseEvent = (records: RiderRecords) =>
  records
    .comingEvents()
    .toSorted((one, other) => (one.startDate ?? '').localeCompare(other.startDate ?? ''))[0]

export const phaseHead = (records: RiderRecords, formatter: Formatter) => {
  const { say } = formatter
  const { phase, daysToEvent } = records.training().phase
  const event = phaseEvent(records)
  const known = { phase: say(phases[phase]) }
  if (!event) return say(texts.noEvent, known)
  const ahead = { event: eventText(event, formatter), days: daysToEvent ?? 0, ...known }
  return say(ahead.days ? texts.daysTo : texts.daysNow, ahead)
}
