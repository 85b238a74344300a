import { interpolation } from '../lib/numbers'
import { dayOfYear, sunHour, sunshine } from './sun'
import { hourMs, type Place, startOfHour, type WeatherHour } from './weatherHour'

/** How often it rains in an hour, by the distance from the equator: most in the tropics, least in the deserts. */
const rainPercentAt = interpolation([0, 15], [12, 12], [24, 4], [34, 6], [50, 11], [90, 11])

const warmestDay = 200 // day of the year; half a year later in the southern hemisphere
const cloudPercent = 50

const wave = (position: number) => Math.cos(position * 2 * Math.PI)

function estimatedHour(time: number, place: Place): WeatherHour {
  const fromEquator = Math.abs(place.latitude)
  const halfYear = place.latitude < 0 ? 0.5 : 0
  const season = wave((dayOfYear(time) - warmestDay) / 365 + halfYear)
  const daytime = wave((sunHour(time, place) - 15) / 24)
  return {
    time,
    airC:
      27 - 0.0064 * fromEquator ** 2 + 0.2 * fromEquator * season + (4.5 + 1.5 * season) * daytime,
    humidityPercent: 70 - 15 * daytime,
    cloudPercent,
    windKmh: 10 + 3 * daytime,
    gustKmh: 22 + 6 * daytime,
    sunWatts: sunshine(time + hourMs / 2, place, cloudPercent),
    rainMm: 0, // only a probability can be estimated, not an amount
    rainPercent: rainPercentAt(fromEquator),
  }
}

/**
 * An estimate from latitude, season and time of day, for use without a weather service.
 * Deterministic.
 */
export function seasonalEstimate(place: Place, from: number, until: number) {
  const hours: WeatherHour[] = []
  for (let time = startOfHour(from); time < until; time += hourMs)
    hours.push(estimatedHour(time, place))
  return hours
}
