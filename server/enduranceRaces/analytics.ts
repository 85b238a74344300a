/*
 * Computes the statistics of an endurance race from its ended stints and its pit stops. `analyse`
 * sums up stints with `lapsOf`, once for the whole race and once per rider, and calls `tiresAt`
 * for the front and for the rear. The totals come from `race.actualStints` and
 * `race.actualPitStops`, while tire use is read from `race.facts`.
 */
import type { ActualStint, EnduranceRace, EnduranceRaceAnalytics } from '@/contract/enduranceRaces'
import type { PitStopFact } from '@/contract/raceFacts'
import { beginMs, endMs, isRunning, minuteMs } from '@/contract/raceClocks'
import { deletedUser } from '../messages/participants'
import { rounded } from '../lib/numbers'

const sum = (values: (number | null)[]) =>
  values.reduce<number>((total, value) => total + (value ?? 0), 0)

/** Sums up stints. Lap times are left out if there are no laps. */
function lapsOf(stints: ActualStint[]) {
  // Null counts as 0 in `sum`. For 10 laps in 20 minutes and 15 in 30, the average is 50 minutes
  // over 25 laps: 2 minutes, given in milliseconds.
  const laps = sum(stints.map(({ actualLaps }) => actualLaps))
  const minutes = sum(stints.map(({ actualDurationMinutes }) => actualDurationMinutes))
  // Stints without a best lap drop out. If none is left, `fastestLap` is omitted, as `Math.min` of
  // nothing would be Infinity.
  const best = stints.flatMap(({ actualBestLapMs }) => actualBestLapMs ?? [])
  return {
    laps,
    minutes,
    times: {
      ...(laps && { avgLapTime: Math.round((minutes * minuteMs) / laps) }),
      ...(best.length && { fastestLap: Math.min(...best) }),
    },
  }
}

/** The statistics of a race. Running stints and pit stops are not counted. */
export function analyse(
  race: EnduranceRace,
  nameOfTire: (id: string) => string,
): EnduranceRaceAnalytics {
  const stints = race.actualStints.filter(({ endTime }) => endTime)
  const pitSeconds = sum(race.actualPitStops.map(({ duration }) => duration))
  const { laps, minutes, times } = lapsOf(stints)
  const ends = stints.map(({ endTime }) => Date.parse(endTime!))
  const riderIds = [...new Set(stints.map(({ riderId }) => riderId))]
  return {
    totalLaps: laps,
    totalRaceTime: ends.length ? rounded((Math.max(...ends) - beginMs(race)) / minuteMs, 1) : 0,
    totalStints: stints.length,
    totalPitStops: race.actualPitStops.length,
    ...times,
    riderStats: riderIds.map((riderId) => {
      const own = stints.filter((stint) => stint.riderId === riderId)
      const figures = lapsOf(own)
      // A rider may have driven and no longer be in `race.riders`; the name for a deleted user is
      // shown then.
      const row = race.riders.find((rider) => rider.riderId === riderId)
      return {
        riderId,
        riderName: row?.rider.name ?? deletedUser.name,
        stintCount: own.length,
        totalStintTime: rounded(figures.minutes, 1),
        ...figures.times,
      }
    }),
    avgPitStopDuration: Math.round(pitSeconds / (race.actualPitStops.length || 1)),
    totalPitTime: pitSeconds,
    avgStintDuration: stints.length ? rounded(minutes / stints.length, 1) : 0,
    tireUsage: [
      ...tiresAt('Front', ({ newFrontTireId }) => newFrontTireId, race, nameOfTire),
      ...tiresAt('Rear', ({ newRearTireId }) => newRearTireId, race, nameOfTire),
    ],
  }
}

/** The tires fitted in the pit stops: in which stint each began and ended. */
function tiresAt(
  position: 'Front' | 'Rear',
  tireOf: (stop: PitStopFact) => string | null,
  { facts }: EnduranceRace,
  nameOfTire: (id: string) => string,
) {
  const changes = facts.pitStops.filter((stop) => !isRunning(stop) && tireOf(stop))
  const begunBy = (ms: number) =>
    facts.stints.filter(({ actualStartTime }) => Date.parse(actualStartTime) < ms)
  return changes.map((stop, index) => {
    // A tire stays on until the next change at the same position, so the stops must be in time
    // order. The last tire gets no `removedAtStint`.
    const next = changes[index + 1]
    const begun = begunBy(endMs(stop, 0))
    // a stop within a stint, for example after a puncture
    const isWithin = begun.some((stint) => endMs(stint, Infinity) > endMs(stop, 0))
    // For a stint from 10:00 to 11:00 and a stop until 11:05, one stint has begun and none goes
    // on, so the tire is used from stint 2. A stop that ends at 10:35 lies within stint 1 and
    // gives 1.
    return {
      tireName: nameOfTire(tireOf(stop)!),
      position,
      usedAtStint: begun.length + (isWithin ? 0 : 1),
      ...(next && { removedAtStint: begunBy(Date.parse(next.actualStartTime)).length }),
    }
  })
}
