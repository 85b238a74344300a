import type { TelemetryLap, TrajectoryPoint } from '@/contract/telemetry'
import { pointAtDistance, pointAtElapsedTime } from '../racingLine/lapPoints'

/** "1:23.456", in every language alike. */
export const clockText = (lapMs: number) =>
  `${Math.floor(lapMs / 60_000)}:${((lapMs % 60_000) / 1000).toFixed(3).padStart(6, '0')}`

export const signed = (value: number, digits: number) =>
  `${value > 0 ? '+' : ''}${value.toFixed(digits)}`

/** "+0.512s" */
export const gapText = (ms: number) => `${ms < 0 ? '' : '+'}${(ms / 1000).toFixed(3)}s`

export type Advantage = 'A' | 'B' | 'neutral'
export type MetricRow = Record<'label' | 'valueA' | 'valueB' | 'delta', string> & {
  advantage: Advantage
}

type Figure = Exclude<
  {
    [member in keyof TelemetryLap]: TelemetryLap[member] extends number | null ? member : never
  }[keyof TelemetryLap],
  undefined
>
type Metric = { label: string; of: Figure; digits?: number; unit: string; isLowerBetter?: true }

const metrics: Metric[] = [
  { label: 'Max Speed', of: 'maxSpeedKmh', unit: ' km/h' },
  { label: 'Max Lean', of: 'maxLeanAngle', unit: '°' },
  { label: 'Max Brake G', of: 'maxGLongBrake', digits: 2, unit: 'G' },
  { label: 'Max Accel G', of: 'maxGLongAccel', digits: 2, unit: 'G' },
  { label: 'Max Lateral G', of: 'maxGLateral', digits: 2, unit: 'G' },
  { label: 'Avg HR', of: 'avgHeartRate', unit: ' bpm', isLowerBetter: true },
  { label: 'Max HR', of: 'maxHeartRate', unit: ' bpm', isLowerBetter: true },
]

const better = (difference: number, isLowerBetter = false): Advantage => {
  if (difference === 0) return 'neutral'
  return difference < 0 === isLowerBetter ? 'A' : 'B'
}

/** Two laps figure by figure; heartbeats only where one of them has any. */
export function metricRows(a: TelemetryLap, b: TelemetryLap): MetricRow[] {
  const time = a.lapTimeMs - b.lapTimeMs
  const rows = metrics
    .filter(({ label, of }) => !label.endsWith('HR') || a[of] !== null || b[of] !== null)
    .map(({ label, of, digits = 0, unit, isLowerBetter }): MetricRow => {
      const [valueA, valueB] = [a[of], b[of]]
      const text = (value: number | null) =>
        value === null ? '-' : `${value.toFixed(digits)}${unit}`
      const isWhole = valueA !== null && valueB !== null
      return {
        label,
        valueA: text(valueA),
        valueB: text(valueB),
        delta: isWhole ? `${signed(valueA - valueB, digits)}${unit}` : '-',
        advantage: isWhole ? better(valueA - valueB, isLowerBetter) : 'neutral',
      }
    })
  return [
    {
      label: 'Lap Time',
      valueA: clockText(a.lapTimeMs),
      valueB: clockText(b.lapTimeMs),
      delta: `${signed(time / 1000, 3)}s`,
      advantage: better(time, true),
    },
    ...rows,
  ]
}

/** Side by side at one place, or at one moment since the start of the lap. */
export type LapSyncMode = 'position' | 'time'

const elapsed = (points: TrajectoryPoint[], point: TrajectoryPoint) =>
  point.timestamp - points[0]!.timestamp

/** Both laps where the cursor stands on the first. */
export function atCursor(
  a: TrajectoryPoint[],
  b: TrajectoryPoint[],
  { metres, mode }: { metres: number; mode: LapSyncMode },
) {
  const pointA = pointAtDistance(a, metres)
  const elapsedMs = pointA && elapsed(a, pointA)
  if (!pointA || elapsedMs === undefined) return undefined
  const pointB = mode === 'position' ? pointAtDistance(b, metres) : pointAtElapsedTime(b, elapsedMs)
  if (!pointB) return undefined
  return {
    pointA,
    pointB,
    elapsedMs,
    timeDeltaMs: elapsed(b, pointB) - elapsedMs,
    gapMetres: pointA.distance - pointB.distance,
  }
}
