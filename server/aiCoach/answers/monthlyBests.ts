/** The best lap of each month or day. */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { words } from './answerParts'
import { amountTexts } from './amountTexts'
import { figureTexts } from './figureTexts'
import { type Formatter, plainly } from '../formatter'
import { progressTexts as texts } from './progressTexts'
import type { Scope } from '../questions/scope'
import { monthNames, type Topic } from '../questions/topics'
import { byPace, closest, groupsOf } from './sessionFigures'

/** So many months the first line tells, and so many the table. */
const mostInHead = 6
const mostMonths = 12

/** "My best time for each day", but not "how many laps a day, at best?" */
export const isOfDays = ({ nuances, said }: Scope) =>
  (nuances.has('perDay') || (nuances.has('forEach') && said.has('day'))) &&
  (said.has('best') || said.has('record')) &&
  !said.has('count') &&
  !said.has('average')

/** Says that the first line tells only the latest of the bests. */
const latestOf = ({ say }: Formatter, bests: Session[]) =>
  bests.length > mostInHead ? say(texts.latestBests, { count: mostInHead }) : ''

/** At each track that was ridden that day. */
function bestOfDays(formatter: Formatter, scope: Scope): Answer | undefined {
  const { say, lap, day, list } = formatter
  const rides = byPace(scope.withRecordings().sessions)
  const bests = [...groupsOf(rides, (ride) => `${ride.day} ${ride.trackId}`).values()]
    .map(([best]) => best!) // no group is empty
    .toSorted((one, other) => other.day.localeCompare(one.day))
  if (!bests.length) return undefined
  const nameOf = ({ track }: Session) => (scope.place ? '' : ` (${track.name})`)
  return {
    head: say(texts.bestOfDays, {
      where: scope.name || say(figureTexts.everywhere),
      latest: latestOf(formatter, bests),
      days: list(
        bests
          .slice(0, mostInHead)
          .map((one) => `${day(one.day)} ${lap(one.bestLapTime)}${nameOf(one)}`),
      ),
    }),
    rows: [
      [words.day, words.track, words.best].map((word) => say(word)),
      ...bests
        .slice(0, mostMonths)
        .map((one) => [day(one.day), plainly(one.track.name), lap(one.bestLapTime)]),
    ],
  }
}

/** "Best lap per month", but not "best lap in the month of June". Nothing if no month has a lap time. */
export function bestOfMonths(formatter: Formatter, scope: Scope): Answer | undefined {
  const { nuances, said, place } = scope
  if (isOfDays(scope)) return bestOfDays(formatter, scope)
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
      latest: latestOf(formatter, bests),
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

const ofSpeed: Topic[] = ['lap', 'time', 'fast', 'record']

/** "My best month" is the one in which the rider came closest to his bests, "my best lap, in which month?" is not. */
export function paceOfMonths(
  formatter: Formatter,
  { said, nuances, whenever }: Scope,
): Answer | undefined {
  const { say, month, percent } = formatter
  const names = nuances.has('monthByPace') && !ofSpeed.some((topic) => said.has(topic))
  const months = names ? closest(whenever, ({ day }) => day.slice(0, 7)) : []
  const isWorst = nuances.has('worstMonth')
  const meant = isWorst ? months.at(-1) : months[0]
  if (!meant || months.length < 2) return undefined
  return {
    head: say(isWorst ? texts.worstMonth : texts.bestMonth, {
      month: month(meant.sessions[0]!.day), // no group is empty
      gap: percent(meant.lag, 1),
    }),
    rows: [
      [amountTexts.month, words.behind].map((word) => say(word)),
      ...months
        .slice(0, mostMonths)
        .map((one) => [month(one.sessions[0]!.day), percent(one.lag, 1)]),
    ],
  }
}
