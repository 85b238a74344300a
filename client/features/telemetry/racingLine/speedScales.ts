/*
 * Works out the ranges of the chart axes from the traces and the tick values along them. The
 * ranges cover all traces together, so that compared laps share one scale.
 */
import type { TrajectoryPoint } from '@/contract/telemetry'

export type Trace = { lapNumber: number; color: string; points: TrajectoryPoint[] }

type Axis = { bottom: number; top: number }

/**
 * The maximum starts at 0, so it is never negative, and a result of 0 makes the callers use their
 * fallback.
 */
const extremes = (values: number[]) =>
  values.reduce(
    ([least, most], value) => [Math.min(least, value), Math.max(most, value)] as const,
    [Infinity, 0] as readonly [number, number],
  )

const axis = (values: number[], step: number, { empty, floor }: { empty: Axis; floor: number }) => {
  // The bottom lies one extra step below the rounded minimum: with step 20, 47 becomes 40 and then
  // 20, but never less than the floor.
  const [least, most] = values.length ? extremes(values) : [empty.bottom, 0]
  return {
    top: step * Math.ceil((most || empty.top) / step),
    bottom: Math.max(floor, step * Math.floor(least / step) - step),
  }
}

/** Ranges of the axes: metres, km/h and, if measured, heart rate. */
export function scalesOf(traces: Trace[]) {
  const points = traces.flatMap((trace) => trace.points)
  const beats = points.flatMap(({ heartRateBpm }) => heartRateBpm ?? [])
  return {
    span: extremes(points.map(({ distance }) => distance))[1] || 1000,
    speed: axis(
      points.map(({ speed }) => speed),
      20,
      { empty: { bottom: 0, top: 200 }, floor: 0 },
    ),
    heart:
      beats.length > 0
        ? axis(beats, 10, { empty: { bottom: 60, top: 200 }, floor: 40 })
        : undefined,
  }
}

/** Tick values from the lower to the upper end of the axis. */
export const ticks = ({ bottom, top }: Axis, step: number) =>
  Array.from({ length: Math.floor((top - bottom) / step) + 1 }, (_, index) => bottom + index * step)

/**
 * The step is a multiple of 500 m, chosen so that at most five steps fit in the span.
 */
export const distanceTicks = (span: number) =>
  ticks({ bottom: 0, top: span }, 500 * Math.ceil(span / 5 / 500))
