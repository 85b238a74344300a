export type Place = { latitude: number; longitude: number }

export const hourMs = 3_600_000
export const dayMs = 24 * hourMs

/** The air over a place for one hour. */
export type WeatherHour = {
  /** When it begins, in milliseconds since the epoch. */
  time: number
  airC: number
  humidityPercent: number
  cloudPercent: number
  windKmh: number
  gustKmh: number
  /** What the sun sends down, in watts a square metre. */
  sunWatts: number
  /** What falls within the hour; snow as water. */
  rainMm: number
  /** The chance that anything falls. */
  rainPercent: number
}

/** The hours that begin from one moment to before another; fails where they cannot be had. */
export type WeatherSource = (place: Place, from: number, until: number) => Promise<WeatherHour[]>

export const startOfHour = (time: number) => Math.floor(time / hourMs) * hourMs
