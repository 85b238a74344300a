/*
 * Answers the two weather requests of a track: the forecast from now on, and the weather around a
 * past or planned date. Both check the numbers in the query, look the track up for the reader, and
 * hand its coordinates to code that gets the hours. The weather source and the clock come in from
 * outside, so a caller decides what "now" is.
 */
import type { WeatherApi } from '@/contract/weather'
import type { Owner } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { SettingsStore } from '../settings/settingsStore'
import { timeZoneAt } from '../lib/towns'
import type { TrackStore } from '../tracks/trackStore'
import { hourlyForecast } from './hourlyForecast'
import { historicalWeather } from './historicalWeather'
import { clocksOf, readWallTime } from '../lib/localTime'
import { texts } from './texts'
import type { ReadWeather } from './trackWeather'
import { dayMs, hourMs, startOfHour } from './weatherHour'

type Parts = {
  tracks: TrackStore
  settings: SettingsStore
  weather: ReadWeather
  clock: () => Date
}

/**
 * A missing value becomes NaN and is refused with status 400, as are "7.5", "0" and anything above
 * `most`.
 */
function wholeNumber(text: string | undefined, { name, most }: { name: string; most: number }) {
  const value = Number(text)
  if (text && Number.isInteger(value) && value >= 1 && value <= most) return value
  throw new Refusal(400, texts.wholeNumber(name, most))
}

export function weatherRoutes(parts: Parts): Handlers<WeatherApi> {
  const { tracks, settings, weather, clock } = parts

  // The track store gets the reader's id as well as the owner's. Both coordinates must be there; 0
  // is a valid one, hence the comparison with null.
  function placeOf(rider: Owner, trackId: string, readerId: string) {
    const { latitude, longitude } = tracks.get(rider, trackId, readerId)
    if (latitude !== null && longitude !== null) return { latitude, longitude }
    throw new Refusal(409, sharedTexts.noCoordinates)
  }

  return {
    'GET /weather/track-forecast/:trackId': {
      names: 'tracks',
      async run({ rider, user, params, query }) {
        const days = wholeNumber(query.days ?? '7', { name: 'days', most: 16 })
        const place = placeOf(rider, params.trackId, user.id)
        const { temperatureUnit } = settings.get(user.id)
        // The range starts three full hours back: at 14:20 it begins at 11:00, and seven days end
        // 168 hours after that.
        const from = startOfHour(clock().getTime()) - 3 * hourMs
        const { hours, ...origin } = await weather(place, from, from + days * dayMs)
        return {
          success: true,
          ...origin,
          hourlyForecasts: hourlyForecast(hours, temperatureUnit),
          userSettings: { temperatureUnit },
        }
      },
    },
    'GET /weather/historical/:trackId': {
      names: 'tracks',
      async run({ rider, user, params, query }) {
        const { eventDate = '', locale } = query
        // There is no default here, unlike `days`. The most is 744 hours, which is 31 days.
        const durationHours = wholeNumber(query.durationHours, { name: 'durationHours', most: 744 })
        const place = placeOf(rider, params.trackId, user.id)
        const clocks = clocksOf(await timeZoneAt(place))
        if (Number.isNaN(Date.parse(eventDate))) throw new Refusal(400, texts.invalidEventDate)
        // The date is read as wall time at the track, so the clocks of its time zone must be known
        // first.
        const wallStart = readWallTime(eventDate, clocks)
        const occasion = { place, clocks, wallStart, durationHours, locale }
        return ok(await historicalWeather(occasion, weather, clock().getTime()))
      },
    },
  }
}
