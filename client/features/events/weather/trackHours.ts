import type { HourlyTrackCondition, TrackCondition } from '@/contract/weather'

const hourMs = 3_600_000

export const startOfHour = (time: number) => Math.floor(time / hourMs) * hourMs

/** The 15 hours to show, starting three hours ago; if all are in the past, the first ones. */
export function hoursShown(hours: HourlyTrackCondition[], now: number) {
  const from = startOfHour(now - 3 * hourMs)
  const first = hours.findIndex(({ time }) => Date.parse(time) >= from)
  return hours.slice(Math.max(0, first)).slice(0, 15)
}

type Surface = Lowercase<TrackCondition> | 'iceRisk'

/**
 * The state of the surface. Ice has priority; if the server sends no condition, the probabilities
 * decide.
 */
export function surfaceOf(hour: HourlyTrackCondition): Surface {
  const { iceRisk, trackCondition, wetProbability, moistProbability } = hour
  if (iceRisk) return 'iceRisk'
  switch (trackCondition) {
    case 'FLOODED':
      return 'flooded'
    case 'VERY_WET':
      return 'very_wet'
    case 'WET':
      return 'wet'
    case 'DAMP':
      return 'damp'
    case 'DRY':
      return 'dry'
    default:
      if (wetProbability > 60) return 'very_wet'
      return moistProbability > 50 || wetProbability > 20 ? 'damp' : 'dry'
  }
}

/** Grip in whole percent with a rating. Falls back to the slipperiness. */
export function gripOf({ gripPercentage: grip, slipperinessIndex }: HourlyTrackCondition) {
  if (!grip) return { percent: 100 - Math.round(slipperinessIndex), level: 'success' as const }
  const level = grip < 40 ? 'error' : grip < 70 ? 'warning' : 'success'
  return { percent: Math.round(grip), level } as const
}
