/** "What's different from the one I rode at Poznań?", "from today's?": the rides tell which setup that is, maybe this one itself. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { kindsNamed } from '../questions/setupsNamed'
import { nuancesIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { weatherWord } from './answerParts'
import { differenceText } from './comparedSetups'
import { isForTeam } from './rides'
import { sheetOf } from './setupAnswers'
import { asksDifference } from './usualSetup'

/**
 * Compares a setup with the one that was ridden at some place or time. asksOfSetupThen judges by
 * the words alone whether a message asks for that. besideSetupThen looks for the ride and tells
 * the differences, or that it was this very setup. Neither calls the other, so it is for the
 * caller to join them.
 */
const texts = {
  isThis: {
    en: 'Nothing differs: “{setup}” is the very one that you rode ({ride}).',
    pl: 'Bez różnic: to właśnie na „{setup}” była ta jazda ({ride}).',
    de: 'Kein Unterschied: „{setup}“ ist genau das, mit dem du gefahren bist ({ride}).',
    es: 'Nada cambia: «{setup}» es justo el que llevabas ({ride}).',
  },
  isOther: {
    en: 'You rode “{setup}” ({ride}).',
    pl: 'Jazda była na „{setup}” ({ride}).',
    de: 'Gefahren bist du mit „{setup}“ ({ride}).',
    es: 'Llevabas «{setup}» ({ride}).',
  },
} satisfies Record<string, Texts>

/** "Is it the same as today?" */
const isAlike = anyOf([
  'same (\\w+ ){0,2}(as|that|i)',
  '(gleich|selb)\\w* (\\w+ ){0,2}(wie|das|mit)',
  '(sam[aoey]?|identyczn\\w+) (\\w+ )?(co|jak)',
  '(mism[oa]|igual) (\\w+ )?(que|de|al)',
])
/**
 * These words are so common that they prove nothing alone; they count only together with a word of
 * difference.
 */
const besideOther = anyOf([
  'from|than|to|between|against|versus|vs|with',
  'als|zu[mr]?|zwischen|gegenuber|von|vom',
  'niz|od|miedzy|wzgledem|porownaniu|a',
  'que|entre|de|del|con|respecto|frente',
])

/** Whether a message sets a setup against the one of some ride, and not against one that it names. */
export function asksOfSetupThen(text: string) {
  const nuances = nuancesIn(text)
  const isOfOther = nuances.has('quicker') || nuances.has('slower') || nuances.has('mustI')
  const said = plain(text)
  // “Same as today” is enough by itself. Naming a kind of setup, such as one for rain, rules the
  // question out, for then it is about that setup and not about a ride's.
  return (
    (isAlike.test(said) || (asksDifference(said) && besideOther.test(said))) &&
    !isOfOther &&
    !kindsNamed(text, true).size
  )
}

export function besideSetupThen(
  records: RiderRecords,
  formatter: Formatter,
  { id, scope }: { id: string; scope: Pick<Scope, 'places' | 'past'> },
): Answer | undefined {
  const { say, day } = formatter
  const { places, past } = scope
  // Without a place or a time no ride is meant, and undefined is returned; the same happens below
  // if no ride fits.
  if (!places.length && !past) return undefined
  const sheet = sheetOf(records, id)
  const setups = records.setups().filter(({ motorcycleId }) => motorcycleId === sheet.motorcycleId)
  // Only rides with a setup of the same motorcycle, and not those for a team, can answer. Both
  // ends of the period count.
  const rides = records
    .rides()
    .filter((ride) => !isForTeam(ride) && setups.some((one) => one.id === ride.setupId))
    .filter(({ trackId }) => !places.length || places.some((place) => place.id === trackId))
    .filter((ride) => !past || (ride.day >= past.from && ride.day <= past.to))
  // A dry ride is taken before a wet one, even if the wet one comes earlier in the list.
  const ride = rides.find(({ isWet }) => !isWet) ?? rides[0]
  const ridden = setups.find((one) => one.id === ride?.setupId)
  if (!ride || !ridden) return undefined
  const where = [ride.track.name, day(ride.day), weatherWord(ride, formatter)].join(', ')
  const known = { setup: ridden.name, ride: where }
  return ridden.id === sheet.id
    ? { head: say(texts.isThis, known), isOfAll: true }
    : {
        head: `${say(texts.isOther, known)} ${differenceText(ridden, sheet, formatter)}`,
        isOfAll: true,
      }
}
