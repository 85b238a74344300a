/** The figures that a question may compare between rides, and where they are recorded. */

import type { LapTime } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import type { Formatter } from '../formatter'
import type { Figured } from '../questions/figureSaid'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { comparedFigureTexts as texts } from './comparedFigureTexts'
import { isTimed, mean, readLaps } from './sessionFigures'

/** A session or a recording that has the figure. */
export type FigureRide = {
  id: string
  date: string
  day: string
  isWet: boolean
  trackId: string | null
  track: string
  valueOf: () => number | undefined
}

export type Measure = {
  ridesOf: (records: RiderRecords, scope: Scope) => FigureRide[]
  /** Of several rides. */
  joined: (values: number[]) => number
  /** Like "47°". */
  textOf: (value: number, formatter: Formatter) => string
  gapOf?: (gap: number, formatter: Formatter) => string
  more: typeof texts.more
  less: typeof texts.less
  same?: typeof texts.same
}

const ofRecording = (one: TelemetrySummary, value: number | null): FigureRide => ({
  ...one,
  track: one.track?.name ?? '',
  valueOf: () => value ?? undefined,
})

const isOfBike =
  ({ category, related }: Scope) =>
  (motorcycleId: string | null | undefined) =>
    category !== 'motorcycle' || motorcycleId === related.motorcycle

const recorded =
  (name: 'maxLeanAngle' | 'maxSpeedKmh' | 'avgHeartRate' | 'avgLapTimeMs') =>
  (records: RiderRecords, scope: Scope): FigureRide[] =>
    records
      .recordings()
      .filter((one) => one[name] && isOfBike(scope)(one.motorcycle?.id))
      .map((one) => ofRecording(one, one[name]))

const entered = (
  records: RiderRecords,
  scope: Scope,
  valueIn: (laps: LapTime[]) => number | undefined,
) =>
  records
    .sessions()
    .filter((one) => isTimed(one) && one.lapStats.count > 2 && isOfBike(scope)(one.motorcycleId))
    .map((one): FigureRide => ({
      ...one,
      track: one.track.name,
      valueOf: () => valueIn(records.lapsOf(one.id)),
    }))

const highest = (values: number[]) => Math.max(...values)

export const measures: Record<Figured, Measure> = {
  lean: {
    ridesOf: recorded('maxLeanAngle'),
    joined: highest,
    textOf: (value, { number }) => `${number(value, 1)}°`,
    more: texts.more,
    less: texts.less,
  },
  speed: {
    ridesOf: recorded('maxSpeedKmh'),
    joined: highest,
    textOf: (value, { speed }) => speed(value),
    more: texts.more,
    less: texts.less,
  },
  heartRate: {
    ridesOf: (records, scope) => [
      ...records
        .sessions()
        .filter((one) => one.avgHeartRate && isOfBike(scope)(one.motorcycleId))
        .map((one) => ({
          ...one,
          track: one.track.name,
          valueOf: () => one.avgHeartRate ?? undefined,
        })),
      ...recorded('avgHeartRate')(records, scope),
    ],
    joined: mean,
    textOf: (value, { number }) => number(value),
    more: texts.more,
    less: texts.less,
  },
  consistent: {
    ridesOf: (records, scope) => entered(records, scope, (laps) => readLaps(laps)?.variation),
    joined: mean,
    textOf: (value, { percent }) => percent(value, 1),
    more: texts.lessEven,
    less: texts.moreEven,
    same: texts.asEven,
  },
  average: {
    ridesOf: (records, scope) => [
      ...entered(records, scope, (laps) => readLaps(laps)?.average),
      // a recording of a session has the same laps
      ...recorded('avgLapTimeMs')(records, scope).filter(({ id }) =>
        records.rides().some((ride) => ride.id === id),
      ),
    ],
    joined: mean,
    textOf: (value, { meanLap }) => meanLap(value),
    gapOf: (gap, { seconds }) => seconds(gap),
    more: texts.slowerOnAverage,
    less: texts.quickerOnAverage,
  },
}

export const valueOfAll = (rides: FigureRide[], { joined }: Measure) => {
  const values = rides.flatMap((one) => one.valueOf() ?? [])
  return values.length ? joined(values) : undefined
}
