/*
 * Turns the pace of a race into four rows of display text with a verdict each. Differences are
 * actual minus planned, so a positive one is good for laps and bad for elapsed time and lap time.
 * Equal values count as on time for laps and stints, but as ahead for the two times; extra stints
 * are still only on time.
 */
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Pace } from '@/contract/racePace'
import { signed } from '../signed'

export type Verdict = 'ahead' | 'behind' | 'on_time'

export type ComparisonRow = {
  metric: 'totalLaps' | 'stintsCompleted' | 'elapsedTime' | 'avgLapTime'
  planned: string
  actual: string
  diff: string
  verdict: Verdict
}

const minutesText = (value: number) => `${Math.round(value)}m`

/** Table rows that compare the race with its plan. */
export function planVsActual({ laps, stints, minutes, lapMs }: Pace, locale: string) {
  // Without a positive average there is no lap time to show, so a dash stands in.
  const lapText = (ms: number) => (ms > 0 ? formatLapTime(Math.round(ms), locale) : '-')
  const lapsAhead = laps.actual - laps.planned
  const stintsAhead = stints.actual - stints.planned
  // Both values are rounded before subtracting, so the difference agrees with the minutes
  // displayed: 60.4 and 61.6 show as 60m and 62m, two apart.
  const longer = Math.round(minutes.actual) - Math.round(minutes.planned)
  const slower = lapMs.actual - lapMs.planned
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
      planned: String(stints.planned),
      actual: String(stints.actual),
      diff: stintsAhead ? signed(stintsAhead) : '0',
      verdict: stintsAhead >= 0 ? 'on_time' : 'behind',
    },
    {
      metric: 'elapsedTime',
      planned: minutesText(minutes.planned),
      actual: minutesText(minutes.actual),
      diff: `${signed(longer)}m`,
      verdict: longer <= 0 ? 'ahead' : 'behind',
    },
    {
      metric: 'avgLapTime',
      planned: lapText(lapMs.planned),
      actual: lapText(lapMs.actual),
      diff: slower === 0 ? '-' : `${signed(slower / 1000, 1, locale)}s`,
      verdict: slower <= 0 ? 'ahead' : 'behind',
    },
  ]
  return { count: stints.actual, lapsAhead, rows }
}
