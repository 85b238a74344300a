import type { WeatherConditions } from '@/contract/enduranceRaces'

/** How much longer a lap takes where a rider gave no time of his own. */
const slower = { drying: 1.05, wet: 1.12 }

/** A rider's average lap in a race of mixed weather. */
export function lapIn(
  weather: WeatherConditions | undefined,
  dryMs: number,
  { dryingMs, wetMs }: { dryingMs?: number; wetMs?: number } = {},
) {
  const { dryPercent = 0, dampPercent = 0, wetPercent = 0 } = weather ?? {}
  const whole = dryPercent + dampPercent + wetPercent
  if (!whole) return dryMs
  return (
    (dryPercent * dryMs +
      dampPercent * (dryingMs || dryMs * slower.drying) +
      wetPercent * (wetMs || dryMs * slower.wet)) /
    whole
  )
}
