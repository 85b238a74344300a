/** Whether the rider is quicker in the morning or in the afternoon. */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { sessionText, weatherWord } from './answerParts'
import { comparisonTexts } from './comparisonTexts'
import { type Formatter, plainly } from '../formatter'
import { progressTexts as texts } from './progressTexts'
import { isOfLapTimes } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { isWholeDay } from './rides'
import type { RiderRecords } from '../riderRecords'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { partTexts } from './figureTexts'
import { noTimes } from './noTimes'
import { closest, quickest } from './sessionFigures'

/** Below this difference, neither half is better. */
const noticeable = 0.001

/**
 * Compares how close the rider comes to his own bests in both halves of the day. Nothing if the question names
 * neither, or if he rode in one of them only.
 */
export function betterHalf(
  records: RiderRecords,
  formatter: Formatter,
  rides: Session[],
  { nuances, said }: Scope,
): Answer | undefined {
  const { say, percent } = formatter
  const named = (['morning', 'afternoon'] as const).filter((half) => nuances.has(half))
  if (!named.length && !said.has('dayPart')) return undefined
  const halfOf = (ride: Session) => (records.clocks().hourOf(ride) < 12 ? 'morning' : 'afternoon')
  const [best, other] = closest(rides, halfOf)
  if (!best || !other) return undefined
  const isEqual = other.lag - best.lag < noticeable
  const text = isEqual
    ? texts.bothHalves
    : best.key === 'morning'
      ? texts.betterMorning
      : texts.betterAfternoon
  const isAsked = named.length === 1 && nuances.has('quicker') !== nuances.has('slower')
  const isSo = !isEqual && (best.key === named[0]) === nuances.has('quicker')
  const answer = isAsked ? say(isSo ? comparisonTexts.yes : comparisonTexts.no) : ''
  const head = say(text, { gap: percent(best.lag, 1), other: percent(other.lag, 1) })
  return {
    head: `${answer}${answer ? head.charAt(0).toLowerCase() + head.slice(1) : head}`,
    facts: [best, other].flatMap(({ sessions }) => {
      const top = quickest(sessions)
      return top ? plainly(`${top.track.name} · ${sessionText(top, formatter)}`) : []
    }),
  }
}

const ofBest: Topic[] = ['best', 'fast', 'record']

/** "My fastest afternoon lap against my fastest morning lap here?", but not "am I faster in the morning or the afternoon?" */
export const asksBestOfHalves = ({ category, place, said, nuances }: Scope) =>
  (category === 'track' || category === 'progress') &&
  !!place &&
  nuances.has('morning') &&
  nuances.has('afternoon') &&
  (said.has('lap') || said.has('time') || said.has('record')) &&
  ofBest.some((topic) => said.has(topic)) &&
  isOfLapTimes(said, ['compare'])

/** The best lap of all mornings at a track against that of all afternoons. */
export const bestOfHalves: FigureAnswering = ofRides((records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const { sessions } = scope
  const isMorning = (ride: Session) => records.clocks().hourOf(ride) < 12
  const known = sessions.filter((ride) => !isWholeDay(ride))
  const [morning, afternoon] = [true, false].map((half) =>
    quickest(known.filter((ride) => isMorning(ride) === half)),
  )
  if (!morning || !afternoon) {
    const part = say(partTexts[morning ? 'afternoon' : 'morning'])
    return noTimes(records, formatter, { ...scope, sessions: [], part })
  }
  const gap = afternoon.bestLapTime - morning.bestLapTime
  return {
    head: say(gap < 0 ? texts.bestAfternoon : texts.bestMorning, {
      where: whereText(scope, formatter),
      gap: seconds(gap),
      morning: `${lap(morning.bestLapTime)} (${day(morning.day)})`,
      afternoon: `${lap(afternoon.bestLapTime)} (${day(afternoon.day)})`,
    }),
    facts: [morning, afternoon].map(
      (ride) =>
        morning.isWet !== afternoon.isWet &&
        plainly(`${day(ride.day)}: ${weatherWord(ride, formatter)}`),
    ),
  }
})
