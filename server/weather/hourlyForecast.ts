/*
 * Turns simulated track hours into the entries of the forecast reply, one for one and in the same
 * order. Temperatures are converted and rounded here, while grip, ice and wetness pass through
 * unchanged.
 */
import type { TemperatureUnit } from '@/contract/settings'
import { convertTemperature } from '@/contract/units'
import type { HourlyTrackCondition } from '@/contract/weather'
import { rounded } from '../lib/numbers'
import type { SurfaceHour } from './surface'

/** Converts hours to the reply format, in the reader's unit of temperature. */
export function hourlyForecast(hours: SurfaceHour[], unit: TemperatureUnit) {
  // Rounds after the conversion, so 20 °C gives 68 in Fahrenheit and no rounding error is scaled
  // up.
  const inUnit = (celsius: number) => rounded(convertTemperature(celsius, 'C', unit), 1)
  return hours.map((hour): HourlyTrackCondition => ({
    time: new Date(hour.time).toISOString(),
    temperature: inUnit(hour.airC),
    surfaceTemperature: inUnit(hour.surfaceC),
    precipitationProbability: rounded(hour.rainPercent),
    slipperinessIndex: hour.slipperiness,
    gripPercentage: hour.gripPercent,
    iceRisk: hour.isIcy,
    trackCondition: hour.condition,
    wetProbability: hour.wetPercent,
    moistProbability: hour.moistPercent,
  }))
}
