import type { SectorNumber, SectorTimes, TelemetryLap } from '@/contract/telemetry'

type Lap = Pick<TelemetryLap, 'lapNumber' | 'lapTimeMs'> & SectorTimes

export const sectorNumbers: SectorNumber[] = [1, 2, 3, 4, 5, 6, 7, 8, 9]

export const sectorOf = (lap: SectorTimes, number: SectorNumber) => lap[`sector${number}Ms`]

/** The best time of each sector, and the first lap that has it. */
export const sectorBests = (laps: Lap[]) =>
  sectorNumbers.flatMap((number) => {
    const timed = laps.flatMap((lap) => {
      const timeMs = sectorOf(lap, number)
      return timeMs ? [{ number, timeMs, lapNumber: lap.lapNumber }] : []
    })
    return timed.length
      ? [timed.reduce((best, other) => (other.timeMs < best.timeMs ? other : best))]
      : []
  })

/** The sum of the best sector times. */
export function theoreticalBest(laps: Lap[]) {
  const bests = sectorBests(laps)
  return bests.length ? bests.reduce((sum, { timeMs }) => sum + timeMs, 0) : undefined
}

/** The highest coefficient of variation for each rating, in percent. */
const limits = {
  dry: { excellent: 1, good: 2, average: 4, poor: 6 },
  wet: { excellent: 2.2, good: 4.5, average: 7.5, poor: 11 },
}

/** Mean and standard deviation in milliseconds, and the coefficient of variation in percent. */
export function spreadOf(lapTimes: number[]) {
  const mean = lapTimes.reduce((sum, time) => sum + time, 0) / lapTimes.length
  const variance = lapTimes.reduce((sum, time) => sum + (time - mean) ** 2, 0) / lapTimes.length
  const deviation = Math.sqrt(variance)
  return { mean, deviation, variation: (deviation / mean) * 100 }
}

/** Rates the consistency; undefined with fewer than two laps. */
export function consistency(lapTimes: number[], isWet: boolean) {
  if (lapTimes.length < 2) return undefined
  const { variation } = spreadOf(lapTimes)
  const { excellent, good, average, poor } = limits[isWet ? 'wet' : 'dry']
  return {
    score: Math.max(0, Math.round(100 - (variation / poor) * 100)),
    rating:
      variation <= excellent
        ? ('excellent' as const)
        : variation <= good
          ? ('good' as const)
          : variation <= average
            ? ('average' as const)
            : ('poor' as const),
  }
}
