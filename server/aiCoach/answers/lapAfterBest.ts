/** The lap that followed the quickest one: "which lap was my best, and how much slower was the one right after?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { quickest } from './sessionFigures'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'

/**
 * Both texts open with the finished sentence about the best lap, which is put into the told slot
 * last of all.
 */
const texts = {
  next: {
    en: '{told} Lap {number}, right after it, was {gap} slower: {lap}.',
    pl: '{told} Okrążenie nr {number}, zaraz po nim, było o {gap} wolniejsze: {lap}.',
    de: '{told} Runde {number}, direkt danach, war {gap} langsamer: {lap}.',
    es: '{told} La vuelta {number}, justo después, fue {gap} más lenta: {lap}.',
  },
  none: {
    en: '{told} No lap came after it.',
    pl: '{told} Po nim nie było już żadnego okrążenia.',
    de: '{told} Danach kam keine Runde mehr.',
    es: '{told} Después no hubo ninguna vuelta más.',
  },
} satisfies Record<string, Texts>

/** Not "the one after the crash" or "the next best one". */
export const asksLapAfter = anyOf([
  '(?:one|lap) (?:(?:right|straight|directly|immediately|just|that came) )*after(?: (?:it|that|this|(?:my |the )?(?:best|quickest|fastest)(?: one| lap)?))?$',
  '(?:runde|die) (?:(?:direkt|gleich|unmittelbar|sofort|genau) )*(?:danach|darauf)(?: (?:war|gefahren))?$|runde nach (?:der|meiner) (?:besten|schnellsten)',
  '(?:zaraz|tuz|bezposrednio|od razu) (?:po (?:nim|tym)|potem)|(?:okrazenie|kolko) po (?:nim|tym|naj(?:lepszym|szybszym))|wolniejsz\\w+ (?:\\w+ ){0,2}(?:nastepne|kolejne)(?: okrazenie| kolko)?$',
  '(?:la|vuelta) (?:de )?(?:justo |inmediatamente )?despues$|lent[ao] (?:\\w+ ){0,3}siguiente$|vuelta (?:despues|siguiente) (?:de|a) la (?:mejor|mas rapida|buena)',
])

/**
 * Finds the quickest session among those with single laps, then its quickest lap, then the lap
 * numbered one higher.
 */
const ofLap = ofSessions((records, formatter, scope) => {
  const { say, lap, seconds } = formatter
  const timed = sessionsWithLaps(records, scope)
  const session = quickest(timed.map((one) => one.session))
  // Matched by identity, so the session has to be the same object that the list holds. Without a
  // session the laps are empty, best is undefined and the next check ends with noLaps.
  const laps = timed.find((one) => one.session === session)?.laps ?? []
  // Sorts a copy. Of two equally quick laps the one that stands earlier in the list counts as the
  // best.
  const [best] = laps.toSorted((one, other) => one.time - other.time)
  if (!session || !best) return noLaps(scope, formatter)
  // Goes by the lap number and not by the place in the list: after a best lap 5 it looks for lap
  // 6. The gap can't be negative, because no lap of the session is quicker than the best.
  const next = laps.find(({ lapNumber }) => lapNumber === best.lapNumber + 1)
  const told = say(lapTexts.onLap, {
    lap: lap(best.time),
    where: sessionName(records, session, formatter),
    number: best.lapNumber,
    laps: laps.length,
  })
  // The slot is filled with its own name, so it is still there after say and the finished sentence
  // doesn't go through say a second time.
  const head = next
    ? say(texts.next, {
        told: '{told}',
        number: next.lapNumber,
        gap: seconds(next.time - best.time),
        lap: lap(next.time),
      })
    : say(texts.none, { told: '{told}' })
  // A function as the replacement puts the sentence in literally. As a plain string, a "$&" in a
  // name would be read as a replacement pattern.
  return { head: head.replace('{told}', () => told) }
})

/** "The one after" is a lap here, and not the next session of the day. */
export const lapAfterBest: FigureAnswering = (records, formatter, scope) =>
  ofLap(records, formatter, {
    ...scope,
    nuances: new Set([...scope.nuances].filter((one) => one !== 'oneAfter')),
  })
