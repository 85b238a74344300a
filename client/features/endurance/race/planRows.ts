import type { PlannedPitStop, PlannedStint } from '@/contract/enduranceRaces'

export type PlanRow =
  | { kind: 'stint'; start: string; end: string; stint: PlannedStint }
  | { kind: 'pitStop'; start: string; end: string; pitStop: PlannedPitStop }

const endOf = ({ plannedTime, plannedDurationSeconds }: PlannedPitStop) =>
  new Date(Date.parse(plannedTime) + plannedDurationSeconds * 1000).toISOString()

/** Each planned stint, followed by its pit stop. */
export const planRows = (stints: PlannedStint[], pitStops: PlannedPitStop[]): PlanRow[] =>
  stints.flatMap((stint) => {
    const { plannedStartTime: start, plannedEndTime: end } = stint
    const pitStop = pitStops.find(({ afterStintNumber }) => afterStintNumber === stint.stintNumber)
    const row = { kind: 'stint', start, end, stint } as const
    if (!pitStop) return [row]
    return [row, { kind: 'pitStop', start: pitStop.plannedTime, end: endOf(pitStop), pitStop }]
  })

const hourMs = 3_600_000

/**
 * Times for the axis below the plan: the start, then at regular intervals, at most `most` in total.
 */
export function hourMarks(start: number, end: number, most: number) {
  const step = [1, 2, 3, 4, 6, 12].find((hours) => (end - start) / hours / hourMs <= most) ?? 24
  const count = Math.floor((end - start) / step / hourMs)
  return Array.from({ length: count + 1 }, (_, index) => start + index * step * hourMs)
}
