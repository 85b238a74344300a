import { amountTexts as texts } from './amountTexts'
import { ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Ride } from './rides'
import type { Scope } from '../questions/scope'
import { monthNames } from '../questions/topics'
import { daysOf, groupsOf } from './sessionFigures'
import { allMeant, amountRows, groupingOf, groupings } from './rideGroups'
import { sumOf } from './rideSums'

/** "Im Monat", but not "im Monat Juni". */
export const isAMonth = ({ nuances, said }: Scope) =>
  nuances.has('aMonth') && !monthNames.some((month) => said.has(month))

/** From the month of the first ride to that of the last one. */
function monthsOf(rides: Ride[]) {
  const days = daysOf(rides)
  const [first = '', last = ''] = [days[0], days.at(-1)]
  const monthOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7))
  return monthOf(last) - monthOf(first) + 1
}

/** How much was ridden in each month, year or track, or on average in a day or session. */
export const riddenPer = ofRides((records, formatter, scope) => {
  const { say, distance, number } = formatter
  const { said, place } = scope
  const sessions = allMeant(records, scope)
  const isThere = !!place && sessions.every(({ trackId }) => trackId === place.id)
  const where =
    sessions === scope.sessions
      ? whereText(scope, formatter)
      : isThere
        ? place.name
        : say(figureTexts.everywhere)
  const sum = sumOf(sessions, formatter)
  if (!sessions.length) return { head: say(figureTexts.noSessions, { where }) }
  const isSpan = ['month', 'season', 'track', 'bike', 'whichMonth'].some((one) =>
    (said as ReadonlySet<string>).has(one),
  )
  if (!isSpan) {
    if (said.has('session') && (scope.nuances.has('aDay') || scope.nuances.has('perDay')))
      return {
        head: say(texts.sessionsPerDay, { where, count: number(sum.count / sum.days, 1) }),
        facts: [say(texts.ridden, { where, ...sum })],
      }
    const isPerSession = said.has('session') || scope.nuances.has('perSession')
    const count = isPerSession ? sum.count : sum.days
    return {
      head: say(isPerSession ? texts.perSession : texts.perDay, {
        where,
        laps: Math.round(sum.laps / count),
        distance: distance(sum.metres / 1000 / count),
      }),
      facts: [say(texts.ridden, { where, ...sum })],
    }
  }
  const grouping =
    said.has('month') || said.has('whichMonth')
      ? groupings.month
      : said.has('season')
        ? groupings.season
        : groupingOf(scope)
  const groups = [...groupsOf(sessions, (one) => grouping.keyOf(one, records)).values()]
  const months = monthsOf(sessions)
  return {
    head:
      grouping === groupings.month
        ? say(texts.perMonth, {
            where,
            days: number(sum.days / months, 1),
            laps: Math.round(sum.laps / months),
            distance: distance(sum.metres / 1000 / months),
          })
        : say(texts.ridden, { where, ...sum }),
    rows: amountRows(groups.toReversed(), grouping, records, formatter),
  }
})
