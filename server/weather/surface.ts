import type { TrackCondition } from '@/contract/weather'
import { interpolation, rounded } from '../lib/numbers'
import type { WeatherHour } from './weatherHour'

/** One hour on the asphalt. Percentages are whole numbers. */
export type SurfaceHour = WeatherHour & {
  surfaceC: number
  condition: TrackCondition
  /** 0 to 95; what is left to 100 is the grip. */
  slipperiness: number
  gripPercent: number
  isIcy: boolean
  /** The chances that the surface is wet, and that it is only moist. */
  wetPercent: number
  moistPercent: number
}

/** The water on the asphalt from which on a condition holds, in millimetres. */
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

/** The forecast water may turn out more or less: how likely it is more than this. */
const chanceOfMore = (waterMm: number, thanMm: number) =>
  waterMm && 100 / (1 + (thanMm / waterMm) ** 1.5)

/** Sun heats the asphalt far above the air, wind and water cool it, a clear sky takes its warmth. */
function surfaceTemperature(hour: WeatherHour, isWet: boolean) {
  const heated = (hour.sunWatts * (isWet ? 0.013 : 0.025)) / (1 + hour.windKmh / 40)
  return rounded(hour.airC + heated - 3 * (1 - hour.cloudPercent / 100), 1)
}

/** What is left after an hour: most of a puddle runs off, sun and dry wind take the rest. */
function remaining(waterMm: number, hour: WeatherHour, surfaceC: number) {
  if (surfaceC <= 0) return waterMm
  const film = Math.min(waterMm, 0.4) + Math.max(0, waterMm - 0.4) * 0.1
  const dryAir = 1 - hour.humidityPercent / 100
  return Math.max(0, film - hour.sunWatts * 0.0006 - dryAir * (0.08 + 0.01 * hour.windKmh))
}

/** What the weather makes of the asphalt, hour after hour: rain lies there until it has dried. */
export function surfaceOver(hours: WeatherHour[]): SurfaceHour[] {
  let lyingMm = 0
  return hours.map((hour) => {
    lyingMm += hour.rainMm
    // a chance without an amount is at most a drizzle, and leaves nothing behind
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
