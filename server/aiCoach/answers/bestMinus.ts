/** "If I take a second off my best here, what lap is that?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { countIn, tenths } from './lapsNearBest'
import { noTimes } from './noTimes'
import { quickest } from './sessionFigures'

const text: Texts = {
  en: '{track}: that would be {target}, {gap} less than your best, {lap} ({day}).',
  pl: '{track}: byłoby {target}, o {gap} mniej niż Twój najlepszy czas, {lap} ({day}).',
  de: '{track}: Das wären {target}, {gap} weniger als deine Bestzeit, {lap} ({day}).',
  es: '{track}: serían {target}, {gap} menos que tu mejor tiempo, {lap} ({day}).',
}

const takenOff = anyOf([
  '(?:if|when|say) i (?:\\w+ ){0,2}(?:take|took|knock|knocked|shave|shaved|cut|drop|dropped|find|found|go|went)',
  '(?:wenn|falls) (?:ich|i) (?:\\w+ ){0,8}(?:abzieh\\w*|schneller|wegnehm\\w*|runter|weniger|find\\w*)',
  '(?:jak|jesli|jezeli|gdybym|jakbym|jakby) (?:\\w+ ){0,4}(?:urw|odejm|zejd|zbij|utn)\\w*',
  'si (?:le |me |lo )?(?:quito|quitara|quitase|bajo|bajara|resto|rebajo|recorto|saco|mejoro)',
])
const ofBest = anyOf([
  'best|pb|record',
  'beste?\\w*|bestzeit|rekord',
  'najleps\\w+|rekord\\w*|zyciowk\\w+',
  'mejor|record',
])
/**
 * The first group takes up to two words before the unit, the second the unit itself. "If i take
 * half a second off my best" gives "half a " and "second".
 */
const amount =
  /((?:\b\w+ ){0,2})\b(seconds?|secs?|sek|sekund\w*|segundos?|tenths?|zehnteln?|dziesiat\w*|decimas?)\b/

/** The time that a question, in plain letters, takes off the best lap; undefined if it takes none. */
export function takenOffBest(asked: string) {
  // Without an amount `exec` returns null; the empty list then leaves `unit` undefined, which ends
  // in undefined below.
  const [, count = '', unit] = amount.exec(asked) ?? []
  const isAsked = unit && takenOff.test(asked) && ofBest.test(asked)
  // The result is in milliseconds: a count of 2 gives 200 with tenths and 2000 with seconds.
  return isAsked ? countIn(count) * (tenths.test(unit) ? 100 : 1000) : undefined
}

/**
 * The gap is fixed first and the answering made from it, so that it can be used like the others,
 * which know nothing of a gap. With a best of 98500 and a gap of 1000 the target is 97500; without
 * a timed ride there is nothing to subtract from, and `noTimes` answers.
 */
export const bestMinus = (gapMs: number): FigureAnswering =>
  ofRides((records, formatter, scope) => {
    const { say, lap, seconds, day } = formatter
    const best = quickest(scope.sessions)
    return best
      ? {
          head: say(text, {
            track: best.track.name,
            target: lap(best.bestLapTime - gapMs),
            gap: seconds(gapMs),
            lap: lap(best.bestLapTime),
            day: day(best.day),
          }),
        }
      : noTimes(records, formatter, scope)
  })
