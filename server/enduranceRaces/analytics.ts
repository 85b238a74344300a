import type { EnduranceRaceAnalytics } from '@/contract/enduranceRaces'
import { rounded } from '../weather/figures'
import type { DrivenPitStop, DrivenStint } from './drivenStore'
import { minutesBetween } from './planStore'
import { finished, isReal, riddenMinutes, stopSeconds } from './results'

type Driven = { stints: DrivenStint[]; pitStops: DrivenPitStop[] }
type Ridden = DrivenStint & { minutes: number }

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** Laps, time and best lap of some stints. Without laps there are no lap times. */
function lapsOf(stints: Ridden[]) {
  const laps = sum(stints.map((stint) => stint.laps ?? 0))
  const minutes = sum(stints.map((stint) => stint.minutes))
  const best = stints.flatMap(({ bestLapMs }) => bestLapMs ?? [])
  return {
    laps,
    minutes,
    times: {
      ...(laps && { avgLapTime: Math.round((minutes * 60_000) / laps) }),
      ...(best.length && { fastestLap: Math.min(...best) }),
    },
  }
}

/** What a race comes to, over the stints and stops that have ended. */
export function analyse(
  { stints, pitStops }: Driven,
  { startTime, nameOfTire }: { startTime: string | null; nameOfTire: (id: string) => string },
): EnduranceRaceAnalytics {
  const ridden = finished(stints).map((stint) => ({
    ...stint,
    minutes: riddenMinutes(stint, pitStops),
  }))
  const stops = finished(pitStops).filter(isReal)
  const pitSeconds = sum(stops.map(stopSeconds))
  const { laps, minutes, times } = lapsOf(ridden)
  const ends = ridden.map(({ endTime }) => endTime).sort()
  const begins = startTime ?? ridden[0]?.startTime
  const riderIds = [...new Set(ridden.map(({ riderId }) => riderId))]
  return {
    totalLaps: laps,
    totalRaceTime: begins && ends.length ? rounded(minutesBetween(begins, ends.at(-1)!), 1) : 0,
    totalStints: ridden.length,
    totalPitStops: stops.length,
    ...times,
    riderStats: riderIds.map((riderId) => {
      const own = ridden.filter((stint) => stint.riderId === riderId)
      const figures = lapsOf(own)
      return {
        riderId,
        riderName: own[0]!.riderName,
        stintCount: own.length,
        totalStintTime: rounded(figures.minutes, 1),
        ...figures.times,
      }
    }),
    avgPitStopDuration: stops.length ? Math.round(pitSeconds / stops.length) : 0,
    totalPitTime: pitSeconds,
    avgStintDuration: ridden.length ? rounded(minutes / ridden.length, 1) : 0,
    tireUsage: [
      ...tiresAt('Front', ({ newFrontTireId }) => newFrontTireId, { stints, pitStops, nameOfTire }),
      ...tiresAt('Rear', ({ newRearTireId }) => newRearTireId, { stints, pitStops, nameOfTire }),
    ],
  }
}

/** Each tire stays until the next one comes to its wheel. */
function tiresAt(
  position: 'Front' | 'Rear',
  tireOf: (stop: DrivenPitStop) => string | null,
  { stints, pitStops, nameOfTire }: Driven & { nameOfTire: (id: string) => string },
) {
  const changes = finished(pitStops).filter(tireOf)
  return changes.map((stop, index) => {
    const next = changes[index + 1]
    // after a puncture the same rider goes on with it
    const isWithin = finished(stints).some(
      ({ stintNumber, endTime }) => stintNumber === stop.afterStintNumber && endTime > stop.endTime,
    )
    return {
      tireName: nameOfTire(tireOf(stop)!),
      position,
      usedAtStint: stop.afterStintNumber + (isWithin ? 0 : 1),
      ...(next && { removedAtStint: next.afterStintNumber }),
    }
  })
}
