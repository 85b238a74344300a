/*
 * Reads weather for tracks and races from the API and wraps each read in a React Query hook. A
 * hook takes its key from `weatherQueryKeys` and calls the matching reader of `weatherService`,
 * which runs its request inside `told`. There a failure is logged and thrown again, so the query
 * still ends in its error state. A hook requests nothing by itself until its id, and for past
 * years the date, is filled in.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { accepted, call, dataOf } from '@/client/api/call'
import { complain } from '@/client/api/log'
import { weatherQueryKeys } from './weatherKeys'

/**
 * In milliseconds, the unit of `staleTime`: 15 * minute is 900,000.
 */
const minute = 60_000

/** Also logs errors, because the panel may only say that there is no weather data. */
async function told<T>(what: string, read: () => Promise<T>) {
  try {
    // The `await` matters: with a bare `return read()`, a rejected promise would leave the `try`
    // block unnoticed and never be logged.
    return await read()
  } catch (error) {
    complain(`Frontend: Error fetching ${what}:`, error)
    throw error
  }
}

type Occasion = { trackId: string; eventDate: string; durationHours: number; locale: string }

export const weatherService = {
  trackForecast: (trackId: string, days: number) =>
    told(`track forecast for ${trackId}`, async () => {
      // The number of days is sent only if it is above 0 and at most 16. For 0 or 20 the query
      // stays empty.
      const query = days > 0 && days <= 16 ? { days } : {}
      console.log(`Frontend: Fetching weather forecast for track ${trackId} with params:`, query)
      const answer = await call('GET /weather/track-forecast/:trackId', {
        params: { trackId },
        query,
      })
      const forecast = accepted(answer, 'Failed to fetch track forecast data.')
      console.log(`Frontend: Received forecast for track ${trackId}`)
      return forecast
    }),

  historical: ({ trackId, ...query }: Occasion) =>
    told(`historical weather for track ${trackId}`, async () =>
      dataOf(
        await call('GET /weather/historical/:trackId', { params: { trackId }, query }),
        'Failed to fetch historical weather data.',
      ),
    ),

  raceForecast: (raceId: string) =>
    told(`race forecast for ${raceId}`, async () =>
      dataOf(
        await call('GET /weather/race-forecast/:raceId', { params: { raceId } }),
        'Failed to fetch race forecast data.',
      ),
    ),
}

type Options = { enabled?: boolean; staleTime?: number }

/** Hourly forecast for a track, in the user's unit of temperature. */
export const useTrackForecast = (
  trackId: string,
  days = 7,
  { enabled = true, staleTime = 15 * minute }: Options = {},
) =>
  useQuery({
    queryKey: weatherQueryKeys.forecast(trackId, days),
    queryFn: () => weatherService.trackForecast(trackId, days),
    enabled: enabled && trackId !== '',
    staleTime,
  })

/**
 * Expected weather from past years. The language is part of the query key, since the reply contains
 * texts.
 */
export function useHistoricalWeather(
  trackId: string,
  eventDate: string,
  durationHours = 24,
  { enabled = true, staleTime = 60 * minute }: Options = {},
) {
  const locale = useTranslation().i18n.language
  // The locale comes last, so the key without it is still a prefix that matches the replies in
  // each language.
  return useQuery({
    queryKey: [...weatherQueryKeys.historical(trackId, eventDate, durationHours), locale],
    queryFn: () => weatherService.historical({ trackId, eventDate, durationHours, locale }),
    enabled: enabled && trackId !== '' && eventDate !== '',
    staleTime,
  })
}

export const useRaceForecast = (
  raceId: string,
  { enabled = true, staleTime = 30 * minute }: Options = {},
) =>
  useQuery({
    queryKey: weatherQueryKeys.raceForecast(raceId),
    queryFn: () => weatherService.raceForecast(raceId),
    enabled: enabled && raceId !== '',
    staleTime,
  })
