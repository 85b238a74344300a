import type { HourlyTrackCondition, TrackCondition } from '@/contract/weather'

const hourMs = 3_600_000

export const startOfHour = (time: number) => Math.floor(time / hourMs) * hourMs

/** What is shown: 15 hours from three hours ago on, or the first there are when all have passed. */
export function hoursShown(hours: HourlyTrackCondition[], now: number) {
  const from = startOfHour(now - 3 * hourMs)
  const first = hours.findIndex(({ time }) => Date.parse(time) >= from)
  return hours.slice(Math.max(0, first)).slice(0, 15)
}

type Surface = Lowercase<TrackCondition> | 'iceRisk'

/** What the asphalt is like; ice comes before all else, and without a verdict the chances decide. */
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

/** The grip in whole percent, and how good that is. Without a grip the slipperiness tells it. */
export function gripOf({ gripPercentage: grip, slipperinessIndex }: HourlyTrackCondition) {
  if (!grip) return { percent: 100 - Math.round(slipperinessIndex), level: 'success' as const }
  const level = grip < 40 ? 'error' : grip < 70 ? 'warning' : 'success'
  return { percent: Math.round(grip), level } as const
}
