/*
 * Reduces the hourly weather at a track to the highest chance of rain and the range of air
 * temperature while riding. Hours are judged by the track's own clock, and undefined means that
 * there is nothing to tell.
 */
import type { Event, EventTrack } from '@/contract/events'
import { timeZoneAt } from '../lib/towns'
import { clocksOf } from '../lib/localTime'
import type { ReadWeather } from '../weather/trackWeather'
import { dayMs, hourMs, startOfHour } from '../weather/weatherHour'

export type RidingWeather = { isEstimate: boolean; rainPercent: number; minC: number; maxC: number }

const ridingBegins = 8
/** The hour at the track when its riding day is over. */
export const ridingEnds = 18

/** Days at a track: an event, or any others. */
export type Visit = Pick<Event<string>, 'startDate' | 'endDate'> & {
  track?: Pick<EventTrack, 'latitude' | 'longitude'>
}

/** Summarises the forecast for the remaining riding hours of an event. */
export async function ridingWeather(
  { track, startDate, endDate }: Visit,
  weather: ReadWeather,
  now: number,
): Promise<RidingWeather | undefined> {
  if (!startDate || !track?.latitude || !track.longitude) return undefined
  const place = { latitude: track.latitude, longitude: track.longitude }
  const clocks = clocksOf(await timeZoneAt(place))
  // Takes the UTC date of the moment and sets the hour on the track's clock.
  const onDay = (moment: string, hour: number) =>
    clocks.fromWall(Math.floor(Date.parse(moment) / dayMs) * dayMs + hour * hourMs)
  // Once the event has begun, hours already past are left out.
  const from = Math.max(onDay(startDate, ridingBegins), startOfHour(now))
  const until = onDay(endDate ?? startDate, ridingEnds)
  if (from >= until) return undefined

  const { isEstimate, hours } = await weather(place, from, until)
  // An event of several days includes nights, which would distort the minimum. The hour from 17:00
  // is the last one kept.
  const riding = hours.filter(({ time }) => {
    const hour = new Date(clocks.toWall(time)).getUTCHours()
    return hour >= ridingBegins && hour < ridingEnds
  })
  // Without this, `Math.max` of no values would give -Infinity.
  if (riding.length === 0) return undefined
  const air = riding.map(({ airC }) => airC)
  return {
    isEstimate,
    rainPercent: Math.round(Math.max(...riding.map(({ rainPercent }) => rainPercent))),
    minC: Math.min(...air),
    maxC: Math.max(...air),
  }
}
