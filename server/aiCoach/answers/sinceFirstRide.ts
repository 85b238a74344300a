/** "How much did I gain from this morning to now?" compares the latest ride of the day with its first one. */

import { anyOf } from '../questions/askingHow'
import { capitalized } from '../formatter'
import { bestText } from './answerParts'
import { comparisonTexts as texts } from './comparisonTexts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { noTimes } from './noTimes'
import { ridesOfDay, whenRidden } from './partOfDay'
import { isTimed, quickest } from './sessionFigures'

const untilNow = anyOf([
  'from (this |the )?(early )?morning (to|till|until) (now|this afternoon|the last (one|run|session))',
  'vo[nm] (heute )?(fruh|morgens?|vormittags?|der fruh) (bis|zu) (jetzt|eben|zuletzt|grad|nachmittags?)',
  'od (dzisiejszego )?(rana|poranka) do (teraz|popoludnia)',
  'de(sde)? (esta |la )?manana (a|hasta) (ahora|ahorita|la tarde|esta tarde)',
])

export const asksUntilNow = (text: string) => untilNow.test(text)

export const sinceFirstRide: FigureAnswering = ofRides((records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const [latest] = scope.sessions.filter(isTimed)
  if (!latest) return noTimes(records, formatter, scope)
  // the races for the team belong to no event of the rider's own
  const ofDay = ridesOfDay(records.rides(), latest).filter(isTimed)
  const [now, first] = [ofDay[0]!, ofDay.at(-1)!] // the latest one at least
  const best = bestText(quickest(ofDay), formatter)
  if (now === first)
    return {
      head: say(texts.onlySession, { where: `${first.track.name}, ${day(first.day)}` }),
      facts: [best],
    }
  const gapMs = now.bestLapTime - first.bestLapTime
  return {
    head: capitalized(
      say(gapMs > 0 ? texts.slower : texts.quicker, {
        answer: '',
        gap: seconds(gapMs),
        lap: lap(now.bestLapTime),
        now: `${now.track.name}, ${whenRidden(records, now, formatter)}`,
        past: lap(first.bestLapTime),
        other: whenRidden(records, first, formatter),
      }),
    ),
    facts: [best],
  }
})
