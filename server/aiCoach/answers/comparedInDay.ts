/** Compares two sessions of one day: "am I quicker in the second than in the first?" */

import type { Answer } from '../answer'
import { comparisonTexts as texts } from './comparisonTexts'
import { capitalized, type Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { isTimed } from './sessionFigures'
import { sessionsInOrder } from './sessionsOfDay'
import { yesOrNo } from './yesOrNo'

/** Nothing if the question names no two sessions by their order. */
export function comparedInDay(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { say, lap, seconds, day } = formatter
  const named = sessionsInOrder(records, scope)
  if (!named) return undefined
  const { nuances } = scope
  const own =
    scope.category === 'session' && scope.order.length === 1
      ? records.sessions().filter(({ id }) => id === scope.related.session && id !== named[0]?.id)
      : []
  // "was the second quicker?" asks about the second, "than the second" about this one
  const isNamedFirst = (nuances.has('quicker') || nuances.has('slower')) && !nuances.has('than')
  const [now, before] = isNamedFirst ? [...named, ...own] : [...own, ...named]
  if (own.length + scope.order.length < 2 || !now) return undefined
  const where = `${now.track.name}, ${day(now.day)}`
  if (!before || now.id === before.id)
    return {
      head: say(texts.fewSessions, {
        where,
        count: records.sessions().filter((one) => one.day === now.day).length,
      }),
    }
  if (!isTimed(now) || !isTimed(before)) return undefined
  const gapMs = now.bestLapTime - before.bestLapTime
  // "the first or the second?" can't be answered with yes
  const isOneOfTwo = scope.order.length > 1 && !nuances.has('than')
  const answer = isOneOfTwo ? undefined : yesOrNo(gapMs, scope)
  const hourOf = (session: typeof now) => records.clocks().timeOf(session)
  return {
    head: capitalized(
      say(gapMs > 0 ? texts.slower : texts.quicker, {
        answer: answer ? say(answer) : '',
        gap: seconds(gapMs),
        lap: lap(now.bestLapTime),
        past: lap(before.bestLapTime),
        other: say(texts.sessionAt, { hour: hourOf(before), day: day(before.day) }),
      }),
    ),
    facts: [
      say(texts.compared, { where: `${now.track.name}, ${hourOf(now)}`, day: day(now.day) }),
      before.isWet && !now.isWet && say(texts.wasWet),
      now.isWet && !before.isWet && say(texts.isWet),
    ],
  }
}
