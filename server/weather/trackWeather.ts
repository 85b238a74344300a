import { mostEventDays } from '@/contract/dates'
import type { WeatherOrigin } from '@/contract/weather'
import type { Config } from '../lib/config'
import { forecastService } from './forecastService'
import { seasonalEstimate } from './seasonalEstimate'
import { type SurfaceHour, surfaceOver } from './surface'
import { dayMs, type Place } from './weatherHour'

export type TrackWeather = WeatherOrigin & { hours: SurfaceHour[] }

/** Air and asphalt at a place, for the hours that begin from one moment to before another. */
export type ReadWeather = (place: Place, from: number, until: number) => Promise<TrackWeather>

/** The longest event, with the rest of its first and last day. Older ones may be stored with more. */
const longestMs = (mostEventDays + 2) * dayMs

const complain = (error: unknown) =>
  console.error(`The weather service did not answer: ${String(error)}`)

/** Asks the service, where one is configured; what it does not know is estimated, and says so. */
export function trackWeather(
  { attribution, ...addresses }: Config['weather'],
  clock: () => Date,
  stopping: AbortSignal,
): ReadWeather {
  const service = addresses.url ? forecastService(addresses, clock, stopping) : undefined
  return async (place, from, end) => {
    const until = Math.min(end, from + longestMs)
    const dayBefore = from - dayMs // what fell then may still lie on the asphalt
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
