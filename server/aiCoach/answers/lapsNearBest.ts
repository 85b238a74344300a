/** "How many laps were within a second of my best?" */

import type { Texts } from '../../lib/language'
import { numberNames, topicsIn } from '../questions/topics'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { byPace } from './sessionFigures'
import { noLaps, sessionName } from './singleLaps'

/**
 * Answers how many laps lay within a named gap of the quickest one. gapIn reads the gap in
 * milliseconds out of the question, with countIn turning the words before the unit into a number,
 * and lapsNearBest builds an answering function for that gap. That function first settles which
 * sessions can be compared, then loads their laps and counts those close enough to the minimum.
 */
const text: Texts = {
  en: '{where}: {count} of {laps:lap} within {gap} of the best, {best}, which counts too.',
  pl: '{where}: {count} z {all} okrążeń najwyżej {gap} od najlepszego, {best}, które też się liczy.',
  de: '{where}: {count} von {laps:lap} höchstens {gap} über der besten, {best}, die mitzählt.',
  es: '{where}: {count} de {laps:lap} a {gap} como mucho de la mejor, {best}, que también cuenta.',
}

/**
 * The first group takes up to two words between "within" and the unit, or digits like "0 5"; the
 * second takes the unit. There are no accents or capitals here, so it fits only text already
 * reduced to plain letters.
 */
const gapSaid =
  /\b(?:within|inside|less than|innerhalb(?: von)?|innert|weniger als|maximal|hochstens|unter|w(?: granicach| ciagu| zakresie)?|(?:nie wiecej|mniej) niz|do|menos de|dentro de|maximo)((?: (?:\w{1,8}|\d+ \d+)){0,2}?) (seconds?|secs?|sek|sekund\w*|segundos?|tenths?|zehnteln?|dziesiat\w*|decimas?)\b/
const half = /\b(half|halben?|pol|medio)\b/
export const tenths = /^(tenth|zehntel|dziesiat|decima)/

/**
 * Digits come first, and a space between them is read as the decimal point: "1 5" gives 1.5.
 * Without digits, the first entry of numberNames counts as 2, hence the index plus 2, and plain "a
 * second" falls back to 1.
 */
export function countIn(words: string) {
  const [figure] = /\d+( \d+)?/.exec(words) ?? []
  if (figure) return Number(figure.replace(' ', '.'))
  const said = topicsIn(words)
  const at = numberNames.findIndex((name) => said.has(name))
  return half.test(words) ? 0.5 : at < 0 ? 1 : at + 2
}

/** The gap that a question names, as in "within half a second". */
export function gapIn(words: string) {
  // No match leaves the unit undefined, and so the result. "3 tenths" gives 3 * 100 = 300 ms,
  // "half a second" 0.5 * 1000 = 500 ms.
  const [, count = '', unit] = gapSaid.exec(words) ?? []
  return unit && countIn(count) * (tenths.test(unit) ? 100 : 1000)
}

export const lapsNearBest = (gapMs: number): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const { say, lap, list, seconds } = formatter
    const [quickest] = byPace(scope.sessions)
    const own = scope.sessions.find(({ id }) => scope.category === 'session' && id === scope.id)
    // "this morning" on the page of a session of that morning is this one
    const isOfPart = scope.nuances.has('morning') || scope.nuances.has('afternoon')
    // Lap times of different tracks don't compare, so apart from the page's own session only those
    // on the track of the quickest session stay.
    const there =
      own && isOfPart
        ? [own]
        : scope.sessions.filter(({ trackId }) => trackId === quickest?.trackId)
    const laps = await records.lapsOfAll(there)
    // This has to come before the minimum, since Math.min of nothing is Infinity.
    if (!laps.length) return noLaps(scope, formatter)
    const best = Math.min(...laps.map(({ time }) => time))
    // The best lap is 0 away from itself, so there is at least one here. With a best of 90000 and
    // a gap of 1000, a lap of 91000 still counts.
    const near = laps.filter(({ time }) => time - best <= gapMs)
    const which = near.map((one) => `${one.lapNumber} (${lap(one.time)})`)
    return {
      head: say(text, {
        where:
          there.length === 1
            ? sessionName(records, there[0]!, formatter)
            : scope.place
              ? whereText(scope, formatter)
              : quickest!.track.name,
        count: near.length,
        laps: laps.length,
        all: laps.length,
        gap: seconds(gapMs),
        best: lap(best),
      }),
      // of several sessions, the numbers say nothing
      facts: [
        there.length === 1 && near.length > 1 && say(lapTexts.whichCounted, { laps: list(which) }),
      ],
    }
  })
