/** That a motorcycle was never ridden, and which ones were. */

import type { Texts } from '../../lib/language'
import { ridden } from './amountAnswers'
import type { FigureAnswering } from './figureAnswers'
import { bikeName } from './recordNames'

/**
 * Answers whether a motorcycle was ever ridden. The one that the scope relates to is looked up and
 * checked against the rides; only if it has none does this code word the reply itself, and
 * otherwise the question goes on to `ridden` unchanged.
 */
const texts = {
  never: {
    en: 'No, no ride on the {bike} is recorded.',
    pl: 'Nie, nie ma zapisanej żadnej jazdy: {bike}.',
    de: 'Nein, keine Fahrt ist eingetragen: {bike}.',
    es: 'No, no hay ninguna rodada anotada: {bike}.',
  },
  others: {
    en: 'Your recorded rides name only: {bikes}.',
    pl: 'Zapisane jazdy podają tylko: {bikes}.',
    de: 'Deine eingetragenen Fahrten nennen nur: {bikes}.',
    es: 'Tus rodadas anotadas solo indican: {bikes}.',
  },
} satisfies Record<string, Texts>

/** "Did I ever take this one abroad?" A motorcycle with rides gets those that are meant. */
export const neverRidden: FigureAnswering = (records, formatter, scope) => {
  const { say, list } = formatter
  const id = scope.related.motorcycle
  const bike = records.motorcycles().find((one) => one.id === id)
  const rides = records.rides()
  // A scope without a motorcycle, or with an id that is in no record, goes this way too. Below
  // this line `bike` is therefore set and has no ride.
  if (!bike || rides.some(({ motorcycleId }) => motorcycleId === id))
    return ridden(records, formatter, scope)
  // Going through the motorcycles instead of the rides names each one once, however many rides it
  // has.
  const others = records
    .motorcycles()
    .filter((one) => rides.some(({ motorcycleId }) => motorcycleId === one.id))
  // With no rides at all the second part is `false` and is filtered out, which leaves the first
  // sentence alone.
  return {
    head: [
      say(texts.never, { bike: bikeName(bike) }),
      others.length > 0 && say(texts.others, { bikes: list(others.map(bikeName)) }),
    ]
      .filter(Boolean)
      .join(' '),
  }
}
