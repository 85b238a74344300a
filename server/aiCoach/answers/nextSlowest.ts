/*
 * Finds the second slowest lap of a session and names the slowest beside it. `asksNextSlowest`
 * recognizes the question, and `nextSlowestLap` sorts the laps of the first session that the scope
 * yields.
 */
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'

const texts = {
  second: {
    en: '{where}: your second slowest lap was {lap} (lap {number}). Only lap {slowest} was slower, {time}.',
    pl: '{where}: drugie najwolniejsze okrążenie to {lap} (nr {number}). Wolniejsze było tylko nr {slowest}, {time}.',
    de: '{where}: Deine zweitlangsamste Runde war {lap} (Runde {number}). Langsamer war nur Runde {slowest}, {time}.',
    es: '{where}: tu segunda vuelta más lenta fue {lap} (la {number}). Solo fue más lenta la {slowest}, {time}.',
  },
} satisfies Record<string, Texts>

const secondSlowest = anyOf([
  '(second|2nd|next) (slowest|worst)',
  'zweit ?(langsamste|schlechteste)[nrs]?',
  'drug\\w+ (najwolniejsz|najgorsz)\\w+',
  '(segunda|2a) (vuelta )?(mas lenta|peor)',
])

export const asksNextSlowest = (text: string) => secondSlowest.test(text)

export const nextSlowestLap: FigureAnswering = ofSessions((records, formatter, scope) => {
  const [found] = sessionsWithLaps(records, scope)
  // Slowest first, on a copy, so the laps of the session keep their own order. Times of 95, 102
  // and 99 seconds give 102 as the slowest and 99 as the second. Without a session the empty list
  // leaves both undefined.
  const [slowest, second] = found?.laps.toSorted((one, other) => other.time - one.time) ?? []
  // A session with a single lap has no second one and so ends in the same reply as no laps at all.
  return found && slowest && second
    ? {
        head: formatter.say(texts.second, {
          where: sessionName(records, found.session, formatter),
          lap: formatter.lap(second.time),
          number: second.lapNumber,
          slowest: slowest.lapNumber,
          time: formatter.lap(slowest.time),
        }),
      }
    : noLaps(scope, formatter)
})
