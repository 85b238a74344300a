import type { ActualStint, PlannedStint } from '@/contract/enduranceRaces'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { signed } from '../signed'

export type Verdict = 'ahead' | 'behind' | 'on_time'

export type ComparisonRow = {
  metric: 'totalLaps' | 'stintsCompleted' | 'elapsedTime' | 'avgLapTime'
  planned: string
  actual: string
  diff: string
  verdict: Verdict
}

const sumOf = <Item>(items: Item[], figure: (item: Item) => number | null) =>
  items.reduce((sum, item) => sum + (figure(item) ?? 0), 0)

const plannedLapMs = ({ plannedDuration, plannedLaps }: PlannedStint) =>
  plannedLaps ? (plannedDuration * 60_000) / plannedLaps : 0

const minutes = (value: number) => `${Math.floor(value)}m`

/** The finished stints against as many of the plan; nothing before the first has ended. */
export function planVsActual(planned: PlannedStint[], actual: ActualStint[], locale = 'en') {
  const lapText = (lapMs: number) => (lapMs > 0 ? formatLapTime(Math.round(lapMs), locale) : '-')
  const driven = actual.filter(({ endTime }) => endTime)
  const count = driven.length
  if (count === 0) return undefined

  const due = planned.filter(({ stintNumber }) => stintNumber <= count)
  const laps = {
    planned: sumOf(due, (stint) => stint.plannedLaps),
    actual: sumOf(driven, (stint) => stint.actualLaps),
  }
  const lapsAhead = laps.actual - laps.planned
  const time = {
    planned: sumOf(due, (stint) => stint.plannedDuration),
    actual: sumOf(driven, (stint) => stint.actualDuration),
  }
  const longer = time.actual - time.planned
  // who crashed before his first lap has no lap time, and was not the quickest
  const timed = driven.filter((stint) => stint.avgLapTime)
  const average = {
    planned: due.length > 0 ? sumOf(due, plannedLapMs) / due.length : 0,
    actual: timed.length > 0 ? sumOf(timed, (stint) => stint.avgLapTime) / timed.length : 0,
  }
  const slower = timed.length > 0 ? average.actual - average.planned : 0

  const rows: ComparisonRow[] = [
    {
      metric: 'totalLaps',
      planned: String(laps.planned),
      actual: String(laps.actual),
      diff: signed(lapsAhead),
      verdict: lapsAhead > 0 ? 'ahead' : lapsAhead < 0 ? 'behind' : 'on_time',
    },
    {
      metric: 'stintsCompleted',
      planned: String(due.length),
      actual: String(count),
      diff: String(count - due.length),
      verdict: count >= due.length ? 'on_time' : 'behind',
    },
    {
      metric: 'elapsedTime',
      planned: minutes(time.planned),
      actual: minutes(time.actual),
      diff: `${signed(Math.floor(longer))}m`,
      verdict: longer <= 0 ? 'ahead' : 'behind',
    },
    {
      metric: 'avgLapTime',
      planned: lapText(average.planned),
      actual: lapText(average.actual),
      diff: slower === 0 ? '-' : `${signed(slower / 1000, 1, locale)}s`,
      verdict: slower <= 0 ? 'ahead' : 'behind',
    },
  ]
  return { count, lapsAhead, rows }
}
