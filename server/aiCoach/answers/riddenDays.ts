/** The days on which the rider rode: the first, those at weekends, how long ago they were and the time between them. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { amountTexts as texts } from './amountTexts'
import { bestText } from './answerParts'
import { ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { daysOf, quickest } from './sessionFigures'

const dayMs = 86_400_000

export const isAtWeekend = ({ day }: { day: string }) => [0, 6].includes(new Date(day).getUTCDay())

/** "How many of those were on a weekend?" leaves only these days. */
export const ofWeekends = (scope: Scope, { say }: Formatter): Scope =>
  scope.nuances.has('atWeekends')
    ? {
        ...scope,
        sessions: scope.sessions.filter(isAtWeekend),
        part: [scope.part, say(texts.atWeekends)].filter(Boolean).join(', '),
      }
    : scope

/** "How long ago was that?" Nothing if the latest day that is meant is today. */
export function longAgo(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const [latest] = scope.nuances.has('longAgo') ? scope.sessions : []
  const days = latest ? (Date.parse(records.today) - Date.parse(latest.day)) / dayMs : 0
  if (!latest || days < 1) return undefined
  const known = { where: latest.track.name, days, day: formatter.day(latest.day) }
  return { head: formatter.say(texts.longAgo, known) }
}

/** The longest time without riding, and the usual one. */
export const longestBreak = ofRides((records, formatter, scope) => {
  const { say, day } = formatter
  const { category, said, sessions, whenever } = scope
  // "how many weeks between my track days" is not about this week
  const isAnyTime = said.has('week') || said.has('month')
  const days = daysOf(category === 'session' ? records.rides() : isAnyTime ? whenever : sessions)
  const breaks = days.slice(1).map((to, at) => {
    const from = days[at]! // the day before `to`
    return { from, to, days: Math.round((Date.parse(to) - Date.parse(from)) / dayMs) }
  })
  const [longest] = breaks.toSorted((one, other) => other.days - one.days)
  if (!longest) return { head: say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
  const sum = breaks.reduce((all, one) => all + one.days, 0)
  return {
    head: say(texts.longestPause, {
      days: longest.days,
      from: day(longest.from),
      to: day(longest.to),
    }),
    facts: [say(texts.meanPause, { days: Math.round(sum / breaks.length) })],
  }
})

export const firstRide = ofRides((records, formatter, { place, sessions, said, past }) => {
  const { say, day, lap } = formatter
  const isAny = place && !past
  const there = isAny ? records.rides().filter(({ trackId }) => trackId === place.id) : sessions
  const first = there.at(-1)
  if (!first)
    return {
      head: say(figureTexts.noSessions, { where: place?.name ?? say(figureTexts.everywhere) }),
    }
  const onFirstDay = there.filter((one) => one.day === first.day)
  const best = quickest(onFirstDay)
  if (best && (said.has('time') || said.has('fast') || said.has('best')))
    return {
      head: say(texts.firstBest, {
        track: first.track.name,
        day: day(first.day),
        lap: lap(best.bestLapTime),
      }),
    }
  return {
    head: say(texts.firstDay, { track: first.track.name, day: day(first.day) }),
    facts: [bestText(best, formatter)],
  }
})
