/*
 * Measures how a rider's lap times changed, per track or between two months. gainsIn pairs the
 * best lap of the first day at a track with the best lap of all days there, largest gap first.
 * gainsText and gainRows put that list into words and into a table, and gainsText relies on its
 * order when it keeps the first three. monthsOfSpan works apart from them, on the sessions of a
 * question's scope.
 */
import type { Session } from '@/contract/sessions'
import { words } from './answerParts'
import { comparisonTexts as texts } from './comparisonTexts'
import { plainly, type Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import { isWholeMonth } from '../questions/dateRanges'
import { daysOf, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'

type Gain = { first: TimedSession; best: TimedSession; gapMs: number }

/** How much quicker the rider got at each track since his first day there, the most gained first. */
export function gainsIn(sessions: Session[]): Gain[] {
  const timed = sessions.filter(isTimed)
  const dry = timed.filter(({ isWet }) => !isWet)
  // Dry or wet is decided once for all tracks, before the grouping. One dry timed session anywhere
  // drops the wet ones everywhere, so a track ridden only in the wet is then left out.
  return [...groupsOf(dry.length ? dry : timed, ({ trackId }) => trackId).values()]
    .filter((group) => daysOf(group).length > 1)
    .map((group) => {
      const [firstDay] = daysOf(group)
      const first = quickest(group.filter(({ day }) => day === firstDay))!
      // The first day is searched again here, so a rider who never beat it gets a gap of 0, which
      // gainsText leaves out and gainRows still shows.
      const best = quickest(group)!
      return { first, best, gapMs: first.bestLapTime - best.bestLapTime }
    })
    .sort((one, other) => other.gapMs - one.gapMs)
}

export const gainsText = (gains: Gain[], { seconds, list }: Formatter) =>
  list(
    gains
      .filter(({ gapMs }) => gapMs > 0)
      .slice(0, 3)
      .map(({ best, gapMs }) => `${best.track.name} ${seconds(gapMs)}`),
  )

/**
 * The sign is turned for the table: 1500 ms gained goes to `gap` as -1500, a change in lap time.
 */
export const gainRows = (gains: Gain[], { say, lap, gap }: Formatter) => [
  [words.track, texts.first, words.best, texts.change].map((word) => say(word)),
  ...gains.map(({ first, best, gapMs }) => [
    plainly(best.track.name),
    lap(first.bestLapTime),
    lap(best.bestLapTime),
    gap(-gapMs),
  ]),
]

/** The quickest laps of the first and the last month of a span such as "from June to July". */
export function monthsOfSpan({
  past,
  category,
  sessions,
}: Scope): [TimedSession, TimedSession] | undefined {
  if (!past || category === 'session' || category === 'event') return undefined
  const [from, to] = [past.from, past.to].map((day) => day.slice(0, 7)) as [string, string]
  const isOfMonths = past.from.endsWith('-01') && isWholeMonth({ from: `${to}-01`, to: past.to })
  const [first, last] = [from, to].map((month) =>
    quickest(sessions.filter(({ day }) => day.startsWith(month))),
  )
  // Two months are compared only with a lap in both and at the same track, since times from
  // different tracks say nothing about progress.
  return isOfMonths && from !== to && first && last && first.trackId === last.trackId
    ? [first, last]
    : undefined
}
