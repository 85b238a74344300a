/** Which sprockets the rider had at a track in the dry: where to begin there. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { isTimed } from './sessionFigures'

/**
 * Suggests the sprockets to begin with at a track, taken from the rider's own dry laps there.
 * usedThere orders the timed rides by best lap, turns each into its front/rear teeth and names
 * those of the quickest; the wording depends on whether other teeth were ever used.
 */
const texts = {
  always: {
    en: '{track}: all your dry rides were on {teeth}, front/rear. Keep that as your base.',
    pl: '{track}: wszystkie Twoje jazdy na sucho były na {teeth}, przód/tył. Zostaw to jako bazę.',
    de: '{track}: Alle deine trockenen Fahrten waren mit {teeth}, vorne/hinten. Behalt das als Basis.',
    es: '{track}: todas tus rodadas en seco fueron con {teeth}, delante/detrás. Mantenlo como base.',
  },
  quickest: {
    en: '{track}: your quickest dry lap was on {teeth}, front/rear. Begin with that.',
    pl: '{track}: Twoje najszybsze okrążenie na sucho było na {teeth}, przód/tył. Zacznij od tego.',
    de: '{track}: Deine schnellste trockene Runde war mit {teeth}, vorne/hinten. Fang damit an.',
    es: '{track}: tu vuelta más rápida en seco fue con {teeth}, delante/detrás. Empieza por ahí.',
  },
} satisfies Record<string, Texts>

/** Undefined if no dry ride there tells its setup. */
export function usedThere(records: RiderRecords, { say }: Formatter, { place, related }: Scope) {
  if (!place?.id || !records.sees('sessions')) return undefined
  const sheets = new Map(records.setups().map((one) => [one.id, one]))
  // Sorted before the teeth are looked up, and flatMap keeps that order. Rides without a known
  // setup, or on another motorcycle when one is meant, drop out there.
  const ridden = records
    .rides()
    .filter(isTimed)
    .filter(({ trackId, isWet }) => trackId === place.id && !isWet)
    .toSorted((one, other) => one.bestLapTime - other.bestLapTime)
    .flatMap(({ setupId, motorcycleId }) => {
      const sheet = sheets.get(setupId ?? '')
      const isOfBike = !related.motorcycle || motorcycleId === related.motorcycle
      return sheet && isOfBike ? `${sheet.sprocketFront}/${sheet.sprocketRear}` : []
    })
  const [teeth] = ridden
  // One distinct pair means "all your dry rides", which a single ride also satisfies. With 15/46,
  // 16/46 and 15/46 there are two, so only the quickest is named: 15/46. Rides whose setup is
  // unknown don't count either way.
  const isAlways = new Set(ridden).size === 1
  return teeth && say(isAlways ? texts.always : texts.quickest, { track: place.name, teeth })
}
