/** What to fit when it rains: the rider's rain tires, and what he rides them with. */

import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { pressuresOf } from './tirePressures'
import { tireName } from './tireRecords'

const texts = {
  fit: {
    en: 'Yes, fit your rain tires: {tires}. Slicks have no grip in the wet.',
    pl: 'Tak, załóż opony deszczowe: {tires}. Slicki na mokrym nie trzymają.',
    de: 'Ja, zieh deine Regenreifen auf: {tires}. Slicks haben im Nassen keinen Grip.',
    es: 'Sí, monta tus neumáticos de lluvia: {tires}. Los slicks no agarran en mojado.',
  },
  none: {
    en: 'Yes: rain needs rain tires, and you have none that are ready to ride. Slicks have no grip in the wet.',
    pl: 'Tak: na deszcz potrzebne są opony deszczowe, a nie masz żadnych gotowych do jazdy. Slicki na mokrym nie trzymają.',
    de: 'Ja: Für Regen brauchst du Regenreifen, und du hast keine fahrbereiten. Slicks haben im Nassen keinen Grip.',
    es: 'Sí: para la lluvia hacen falta neumáticos de lluvia, y no tienes ninguno listo. Los slicks no agarran en mojado.',
  },
} satisfies Record<string, Texts>

/**
 * Archived and retired tires are dropped before the list is checked for being empty, so a rider
 * whose rain tires are all retired is told that none are ready to ride.
 */
export function tiresForRain(records: RiderRecords, formatter: Formatter): Answer {
  const { say, list } = formatter
  // Sorting by the orientation's name puts Front before Rear before Universal. A tire without one
  // sorts as an empty string and comes first.
  const tires = records
    .tires()
    .filter((tire) => !tire.isArchived && tire.status !== 'Retired' && isRainTire(tire))
    .toSorted((one, other) => (one.orientation ?? '').localeCompare(other.orientation ?? ''))
  if (!tires.length) return { head: say(texts.none) }
  // Names and pressures come from the same sorted list, so the facts follow the order of the
  // headline. Where the sessions can't be seen, the tires are still named, but without pressures.
  return {
    head: say(texts.fit, { tires: list(tires.map(tireName)) }),
    facts: records.sees('sessions')
      ? tires.map((tire) => pressuresOf(records, formatter, tire))
      : [],
  }
}
