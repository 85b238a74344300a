/** How much quicker the last day at a track was than the rider's day there before. */

import type { Answer } from '../answer'
import { comparisonTexts as texts } from './comparisonTexts'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { daysOf, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'
import { withReasons } from './rideDifferences'
import type { RiderRecords } from '../riderRecords'
import { yesOrNo } from './yesOrNo'

const lastTimes: Topic[] = ['last', 'visit', 'pause']

/** "Since last time" names no date, and "the last session" is another one of the day. */
const isSinceLast = ({ said, nuances, past, times, category }: Scope) =>
  lastTimes.some((topic) => said.has(topic)) &&
  nuances.has('than') &&
  !past &&
  !times.length &&
  !said.has('session') &&
  // "compare my first and my last day here"
  !said.has('first') &&
  category !== 'session' &&
  category !== 'event'

type Visits = { now: TimedSession; before: TimedSession; gapMs: number }

/** The best laps of the last two days at each track: "which track" wants the most gained first, else the latest. */
function visitsOf({ withRecordings, said }: Scope, isOfTracks: boolean): Visits[] {
  const rides = withRecordings()
    .whenever.filter(isTimed)
    .filter(({ isWet }) => isWet === said.has('wet'))
  return [...groupsOf(rides, ({ trackId }) => trackId).values()]
    .flatMap((there): Visits[] => {
      const bestOf = (day: string | undefined) => quickest(there.filter((one) => one.day === day))
      const [before, now] = daysOf(there).slice(-2).map(bestOf)
      return before && now ? [{ before, now, gapMs: now.bestLapTime - before.bestLapTime }] : []
    })
    .toSorted((one, other) =>
      isOfTracks ? one.gapMs - other.gapMs : other.now.day.localeCompare(one.now.day),
    )
}

const visitsText = ({ now, before, gapMs }: Visits, { say, seconds, lap, day }: Formatter) =>
  say(gapMs > 0 ? texts.slowerThanLast : texts.quickerThanLast, {
    track: now.track.name,
    gap: seconds(gapMs),
    lap: lap(now.bestLapTime),
    past: lap(before.bestLapTime),
    now: day(now.day),
    earlier: day(before.day),
  })

/** Nothing if a question doesn't compare with the last time, or if there was none. */
export function sinceLastVisit(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  if (!isSinceLast(scope)) return undefined
  const isOfTracks = scope.said.has('track') || scope.said.has('where')
  const [first, ...others] = visitsOf(scope, isOfTracks)
  if (!first) return undefined
  const answer = isOfTracks ? undefined : yesOrNo(first.gapMs, scope)
  const told = {
    head: `${answer ? formatter.say(answer) : ''}${visitsText(first, formatter)}`,
    facts: others.map((one) => visitsText(one, formatter)),
  }
  return withReasons(records, formatter, { told, pair: first, scope })
}
