import { dayMs, hourMs, type Place } from './weatherHour'

const radians = Math.PI / 180

/** The day of the year as a decimal number, starting at 0. */
export const dayOfYear = (time: number) =>
  (time - Date.UTC(new Date(time).getUTCFullYear(), 0, 1)) / dayMs

/** Solar time in hours: the sun is highest at 12. */
export const sunHour = (time: number, { longitude }: Place) =>
  ((time % dayMs) / hourMs + longitude / 15 + 48) % 24

/** The sine of the sun's elevation. */
function heightOfSun(time: number, place: Place) {
  const tilt = 23.44 * radians * Math.sin(((dayOfYear(time) + 285) / 365) * 2 * Math.PI)
  const turn = (sunHour(time, place) - 12) * 15 * radians
  const latitude = place.latitude * radians
  return Math.sin(latitude) * Math.sin(tilt) + Math.cos(latitude) * Math.cos(tilt) * Math.cos(turn)
}

/**
 * Solar radiation on the ground in W/m²: clear-sky model by Haurwitz, cloud correction by Kasten.
 */
export function sunshine(time: number, place: Place, cloudPercent: number) {
  const height = heightOfSun(time, place)
  if (height <= 0.01) return 0
  const clear = 1098 * height * Math.exp(-0.057 / height)
  return clear * (1 - 0.75 * (cloudPercent / 100) ** 3.4)
}
