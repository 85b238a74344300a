export type Place = { latitude: number; longitude: number }

export const hourMs = 3_600_000
export const dayMs = 24 * hourMs

/** The weather at a place for one hour. */
export type WeatherHour = {
  /** The start of the hour, in milliseconds since the epoch. */
  time: number
  airC: number
  humidityPercent: number
  cloudPercent: number
  windKmh: number
  gustKmh: number
  /** Solar radiation in W/m². */
  sunWatts: number
  /** Precipitation within the hour; snow is converted to water. */
  rainMm: number
  /** The probability of precipitation. */
  rainPercent: number
}

/** Returns the hours from `from` to before `until`. Rejects when there is no data. */
export type WeatherSource = (place: Place, from: number, until: number) => Promise<WeatherHour[]>

export const startOfHour = (time: number) => Math.floor(time / hourMs) * hourMs
