import type { Formatters } from '@/client/ui/formats/useFormatters'
import type {
  SectorTimes,
  TelemetryCorner,
  TelemetryLap,
  TrajectoryPoint,
} from '@/contract/telemetry'
import { sectorNumbers, sectorOf } from '../analysis/lapFigures'
import { pointAtDistance, pointAtElapsedTime } from '../racingLine/lapPoints'

/** "+0.512s" */
export const gapText = (ms: number, { signed }: Formatters) => `${signed(ms / 1000, 3)}s`

/** Colours of the two laps, with enough contrast for text. */
export const lapInk = { a: '#1d5fa8', b: '#b45309' }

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
  { label: 'Max Speed', of: 'maxSpeedKmh', unit: '' },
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

/** Table rows that compare two laps. The heart rate is left out if neither lap has one. */
export function metricRows(
  a: TelemetryLap,
  b: TelemetryLap,
  { number, signed, lapTime, inSpeedUnit, speedUnit }: Formatters,
): MetricRow[] {
  const time = a.lapTimeMs - b.lapTimeMs
  const rows = metrics
    .filter(({ label, of }) => !label.endsWith('HR') || a[of] !== null || b[of] !== null)
    .map(({ label, of, digits = 0, isLowerBetter, ...metric }): MetricRow => {
      const isSpeed = of === 'maxSpeedKmh'
      const unit = isSpeed ? ` ${speedUnit}` : metric.unit
      const valueOf = (lap: TelemetryLap) => (isSpeed ? inSpeedUnit(lap.maxSpeedKmh) : lap[of])
      const [valueA, valueB] = [valueOf(a), valueOf(b)]
      const text = (value: number | null) =>
        value === null ? '-' : `${number(value, digits)}${unit}`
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
      valueA: lapTime(a.lapTimeMs),
      valueB: lapTime(b.lapTimeMs),
      delta: `${signed(time / 1000, 3)}s`,
      advantage: better(time, true),
    },
    ...rows,
  ]
}

/** Time difference for each sector that both laps have; positive if the first lap was slower. */
export const sectorDeltas = (a: SectorTimes, b: SectorTimes) =>
  sectorNumbers.flatMap((number) => {
    const [own, other] = [sectorOf(a, number), sectorOf(b, number)]
    return own === null || other === null ? [] : [{ number, deltaMs: own - other }]
  })

/** Pairs the corners of two laps by number. */
export function pairedCorners(a: TelemetryCorner[], b: TelemetryCorner[]) {
  const numbers = [...new Set([...a, ...b].map(({ number }) => number))]
  const find = (corners: TelemetryCorner[], wanted: number) =>
    corners.find(({ number }) => number === wanted)
  return numbers
    .sort((one, other) => one - other)
    .map((number) => ({ number, a: find(a, number), b: find(b, number) }))
}

/** Which of two speeds is higher; differences below 0.5 km/h count as equal. */
export const fasterOf = (a: number | undefined, b: number | undefined) =>
  a === undefined || b === undefined || Math.abs(a - b) < 0.5 ? undefined : a > b ? 'a' : 'b'

/** Whether two laps are compared at the same position, or at the same time since their start. */
export type LapSyncMode = 'position' | 'time'

const elapsed = (points: TrajectoryPoint[], point: TrajectoryPoint) =>
  point.timestamp - points[0]!.timestamp

/** The points of both laps at the position of the cursor on the first. */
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
