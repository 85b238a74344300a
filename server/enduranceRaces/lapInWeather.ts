import type { WeatherConditions } from '@/contract/enduranceRaces'

/** Factors for riders without a lap time of their own in these conditions. */
const slower = { drying: 1.05, wet: 1.12 }

/** The average lap time of a rider, weighted by the weather of the race. */
export function lapInWeather(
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
