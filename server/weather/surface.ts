import type { TrackCondition } from '@/contract/weather'
import { interpolation, rounded } from '../lib/numbers'
import type { WeatherHour } from './weatherHour'

/** Air and track surface during one hour. Percentages are whole numbers. */
export type SurfaceHour = WeatherHour & {
  surfaceC: number
  condition: TrackCondition
  /** From 0 to 95; the grip is 100 minus this. */
  slipperiness: number
  gripPercent: number
  isIcy: boolean
  /** Probabilities of a wet surface, and of a damp one. */
  wetPercent: number
  moistPercent: number
}

/** The water on the surface from which on each condition applies, in millimetres. */
const waterOf: [TrackCondition, number][] = [
  ['FLOODED', 6],
  ['VERY_WET', 1.5],
  ['WET', 0.27],
  ['DAMP', 0.04],
]
const conditionAt = (waterMm: number) => waterOf.find(([, from]) => waterMm >= from)?.[0] ?? 'DRY'

/** A dry surface stays at 30 or less, a damp one at 60, whatever its temperature. */
const slipperyByWater = interpolation([0, 0], [0.04, 31], [0.27, 61], [1.5, 78], [6, 90], [12, 95])
/** Rubber wants warm asphalt, but not a greasy one. */
const slipperyByHeat = interpolation([0, 28], [10, 16], [25, 5], [42, 3], [55, 9], [70, 18])
const onIce = 95

/** The probability that there is more water than this, since the forecast amount is uncertain. */
const chanceOfMore = (waterMm: number, thanMm: number) =>
  waterMm && 100 / (1 + (thanMm / waterMm) ** 1.5)

/**
 * Sun heats the surface far above the air temperature; wind and water cool it, and so does a clear
 * night sky.
 */
function surfaceTemperature(hour: WeatherHour, isWet: boolean) {
  const heated = (hour.sunWatts * (isWet ? 0.013 : 0.025)) / (1 + hour.windKmh / 40)
  return rounded(hour.airC + heated - 3 * (1 - hour.cloudPercent / 100), 1)
}

/** Water left after an hour: most runs off, sun and dry wind evaporate the rest. */
function remaining(waterMm: number, hour: WeatherHour, surfaceC: number) {
  if (surfaceC <= 0) return waterMm
  const film = Math.min(waterMm, 0.4) + Math.max(0, waterMm - 0.4) * 0.1
  const dryAir = 1 - hour.humidityPercent / 100
  return Math.max(0, film - hour.sunWatts * 0.0006 - dryAir * (0.08 + 0.01 * hour.windKmh))
}

/** Simulates the track surface hour by hour: water accumulates with rain and dries gradually. */
export function surfaceOver(hours: WeatherHour[]): SurfaceHour[] {
  let lyingMm = 0
  return hours.map((hour) => {
    lyingMm += hour.rainMm
    // a probability without an amount counts as a light drizzle that leaves no water for the next
    // hour
    const waterMm = lyingMm + (hour.rainMm ? 0 : hour.rainPercent / 1000)
    const condition = conditionAt(waterMm)
    const surfaceC = surfaceTemperature(hour, condition !== 'DRY')
    lyingMm = remaining(lyingMm, hour, surfaceC)

    const isIcy = surfaceC <= 0 && condition !== 'DRY'
    const slippery = Math.max(slipperyByWater(waterMm), slipperyByHeat(surfaceC))
    const slipperiness = isIcy ? onIce : rounded(slippery)
    const wetPercent = rounded(chanceOfMore(waterMm, 0.2))
    const moistPercent = rounded(chanceOfMore(waterMm, 0.03)) - wetPercent
    return {
      ...hour,
      surfaceC,
      condition,
      slipperiness,
      gripPercent: 100 - slipperiness,
      isIcy,
      wetPercent,
      moistPercent,
    }
  })
}
