import { z } from 'zod'
import { rounded } from '../lib/numbers'
import { sunshine } from './sun'
import {
  dayMs,
  hourMs,
  type Place,
  startOfHour,
  type WeatherHour,
  type WeatherSource,
} from './weatherHour'

const patienceMs = 5_000
const retryMs = 60_000

const variables = [
  'temperature_2m',
  'relative_humidity_2m',
  'precipitation',
  'cloud_cover',
  'wind_speed_10m',
  'wind_gusts_10m',
  'shortwave_radiation',
]

/** Values that the service does not know are null, or the whole list is missing. */
const figures = z.array(z.number().nullable()).default([])
const answer = z.object({
  hourly: z.object({
    time: z.array(z.string()),
    temperature_2m: figures,
    relative_humidity_2m: figures,
    precipitation: figures,
    precipitation_probability: figures,
    cloud_cover: figures,
    wind_speed_10m: figures,
    wind_gusts_10m: figures,
    shortwave_radiation: figures,
  }),
})

/**
 * Aligns the values: sums and averages are reported for the end of their hour, momentary values for
 * the moment itself.
 */
function toHours({ hourly }: z.infer<typeof answer>, place: Place) {
  return hourly.time.flatMap((text, index): WeatherHour[] => {
    const end = Math.min(index + 1, hourly.time.length - 1)
    const airC = hourly.temperature_2m[index] ?? undefined
    if (airC === undefined) return []
    const time = Date.parse(`${text.slice(0, 16)}Z`)
    const cloudPercent = hourly.cloud_cover[index] ?? 50
    const windKmh = hourly.wind_speed_10m[index] ?? 10
    const rainMm = hourly.precipitation[end] ?? 0
    return [
      {
        time,
        airC,
        cloudPercent,
        windKmh,
        rainMm,
        humidityPercent: hourly.relative_humidity_2m[index] ?? 70,
        gustKmh: hourly.wind_gusts_10m[end] ?? windKmh,
        sunWatts:
          hourly.shortwave_radiation[end] ?? sunshine(time + hourMs / 2, place, cloudPercent),
        rainPercent: hourly.precipitation_probability[end] ?? (rainMm > 0 ? 100 : 0),
      },
    ]
  })
}

async function ask(address: string, place: Place, stopping: AbortSignal) {
  const signal = AbortSignal.any([stopping, AbortSignal.timeout(patienceMs)])
  const reply = await fetch(address, { signal })
  if (!reply.ok) throw new Error(`status ${reply.status}`)
  return toHours(answer.parse(await reply.json()), place)
}

const day = (time: number) => new Date(time).toISOString().slice(0, 10)

/** Rounds the coordinates to about a kilometre, so that nearby places share a cache entry. */
const near = ({ latitude, longitude }: Place) => ({
  latitude: rounded(latitude, 2),
  longitude: rounded(longitude, 2),
})

/** A cache entry: the reply, when it arrived and when it expires. */
type Known = { toldAt: number; dueAt: number; hours: Promise<WeatherHour[]> }

type Addresses = { url: string; archiveUrl: string }

/**
 * Client of a weather service with Open-Meteo's JSON format. Replies are cached until the end of
 * the hour. `stopping` aborts all requests.
 */
export function forecastService(
  { url, archiveUrl }: Addresses,
  clock: () => Date,
  stopping: AbortSignal,
): WeatherSource {
  const answers = new Map<string, Known>()

  function kept(address: string, place: Place) {
    const now = clock().getTime()
    for (const [old, { toldAt }] of answers) if (toldAt < now - dayMs / 2) answers.delete(old)
    const known = answers.get(address)
    if (known && now < known.dueAt) return known.hours

    const next: Known = {
      toldAt: now,
      dueAt: startOfHour(now) + hourMs,
      hours: ask(address, place, stopping).catch((error: unknown) => {
        next.dueAt = now + retryMs
        if (!known) throw error
        next.toldAt = known.toldAt
        return known.hours // when a refresh fails, the expired forecast is used
      }),
    }
    answers.set(address, next)
    return next.hours
  }

  return async (place, from, until) => {
    const isPast = until < clock().getTime() - dayMs
    const span: Record<string, string> = isPast
      ? { start_date: day(from), end_date: day(until) }
      : { past_days: '1', forecast_days: '16' }
    const hourly = isPast ? variables : [...variables, 'precipitation_probability']
    const { latitude, longitude } = near(place)
    const query = new URLSearchParams({
      latitude: String(latitude),
      longitude: String(longitude),
      hourly: hourly.join(),
      ...span,
      timezone: 'GMT',
    })
    const address = isPast ? `${archiveUrl}/v1/archive` : `${url}/v1/forecast`
    const hours = await kept(`${address}?${query}`, place)
    return hours.filter(({ time }) => time >= from && time < until)
  }
}
