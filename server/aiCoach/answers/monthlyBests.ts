/** The best lap of each month. */

import type { Answer } from '../answer'
import { words } from './answerParts'
import { amountTexts } from './amountTexts'
import { figureTexts } from './figureTexts'
import { type Formatter, plainly } from '../formatter'
import { progressTexts as texts } from './progressTexts'
import type { Scope } from '../questions/scope'
import { monthNames } from '../questions/topics'
import { byPace, groupsOf } from './sessionFigures'

/** So many months the first line tells, and so many the table. */
const mostInHead = 3
const mostMonths = 12

/** "Best lap per month", but not "best lap in the month of June". Nothing if no month has a lap time. */
export function bestOfMonths(formatter: Formatter, scope: Scope): Answer | undefined {
  const { nuances, said, place } = scope
  const isEach = nuances.has('aMonth') || (nuances.has('forEach') && said.has('month'))
  const isOfMonths = nuances.has('byMonth') || (isEach && said.has('best'))
  if (!isOfMonths || monthNames.some((month) => said.has(month))) return undefined
  const { say, lap, day, month, list } = formatter
  const rides = byPace(scope.withRecordings().whenever)
  const bests = [...groupsOf(rides, (ride) => `${ride.day.slice(0, 7)} ${ride.trackId}`).values()]
    .map(([best]) => best!) // no group is empty
    .toSorted((one, other) => other.day.localeCompare(one.day))
  if (!bests.length) return undefined
  const told = bests
    .slice(0, mostInHead)
    .map((one) => `${month(one.day)} ${lap(one.bestLapTime)}${place ? '' : ` (${one.track.name})`}`)
  return {
    head: say(texts.bestOfMonths, {
      where: [place?.name, scope.sky].filter(Boolean).join(', ') || say(figureTexts.everywhere),
      months: list(told),
    }),
    rows: [
      [amountTexts.month, words.track, words.best, words.day].map((word) => say(word)),
      ...bests
        .slice(0, mostMonths)
        .map((one) => [
          month(one.day),
          plainly(one.track.name),
          lap(one.bestLapTime),
          day(one.day),
        ]),
    ],
  }
}
