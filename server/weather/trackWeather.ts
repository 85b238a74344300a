import { mostEventDays } from '@/contract/dates'
import type { WeatherOrigin } from '@/contract/weather'
import type { Config } from '../lib/config'
import { forecastService } from './forecastService'
import { seasonalEstimate } from './seasonalEstimate'
import { type SurfaceHour, surfaceOver } from './surface'
import { dayMs, type Place } from './weatherHour'

export type TrackWeather = WeatherOrigin & { hours: SurfaceHour[] }

/** Weather and track surface for the hours from `from` to before `until`. */
export type ReadWeather = (place: Place, from: number, until: number) => Promise<TrackWeather>

/** The longest event, with the rest of its first and last day. Older ones may be stored with more. */
const longestMs = (mostEventDays + 2) * dayMs

const complain = (error: unknown) =>
  console.error(`The weather service did not answer: ${String(error)}`)

/**
 * Uses the configured weather service. Hours that it does not know are estimated, and marked as
 * such.
 */
export function trackWeather(
  { attribution, ...addresses }: Config['weather'],
  clock: () => Date,
  stopping: AbortSignal,
): ReadWeather {
  const service = addresses.url ? forecastService(addresses, clock, stopping) : undefined
  return async (place, from, end) => {
    const until = Math.min(end, from + longestMs)
    const dayBefore = from - dayMs // includes the day before, as its rain may still wet the track
    const told = await service?.(place, dayBefore, until).catch(complain)
    const isEstimate = !told?.some(({ time }) => time >= from)
    const hours = isEstimate ? seasonalEstimate(place, dayBefore, until) : (told ?? [])
    return {
      isEstimate,
      attribution: isEstimate ? null : attribution,
      hours: surfaceOver(hours).filter(({ time }) => time >= from),
    }
  }
}
