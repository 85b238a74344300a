import { expect, onTestFinished, test, vi } from 'vitest'
import type { HourlyTrackCondition } from '@/contract/weather'
import { share } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { brno, drawnBrno } from '@/test/tracks'
import { startWeatherServer } from '@/test/weatherServer'

const morning = Date.parse('2026-06-27T08:20:00Z')

/** Creates a rider with a track and, if `at` is given, a weather service. */
async function atTheTrack(at?: Parameters<typeof startWeatherServer>[0]['at']) {
  // An object rather than a plain number, since both clocks read it at each call and the tests
  // change it later.
  const time = { now: morning }
  const service = at && (await startWeatherServer({ now: () => time.now, at }))
  const app = await serve({
    // Without a service no address is set, and the app falls back to the seasonal estimate.
    clock: () => new Date(time.now),
    env: service && { WEATHER_URL: service.url },
  })
  onTestFinished(() => void service?.close())
  const rider = await join(app)
  const { id } = (await rider.post('/tracks', drawnBrno)).body.data
  return { time, service, app, rider, id, forecast: `/weather/track-forecast/${id}` }
}

test('the forecast follows the service, in the unit of whoever reads, and outlives its failures', async () => {
  const rainAt = '2026-06-27T13' // reported at 13 for the hour before
  const { time, service, rider, forecast } = await atTheTrack((moment) =>
    moment.toISOString().startsWith(rainAt)
      ? { precipitation: 2, precipitation_probability: 90 }
      : {},
  )
  // Keeps the test output quiet when the app logs the failed request further down.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { body } = await rider.get(`${forecast}?days=1`)
  expect(body).toMatchObject({
    success: true,
    isEstimate: false,
    attribution: 'Open-Meteo.com (CC BY 4.0)',
    userSettings: { temperatureUnit: 'C' },
  })
  const hours: HourlyTrackCondition[] = body.hourlyForecasts
  // At 08:20 UTC the list begins at 05:00, three hours before the current hour.
  expect([hours.length, hours[0]!.time]).toEqual([24, '2026-06-27T05:00:00.000Z'])
  // These are the hours from 11:00 to 14:00 UTC. The rain reported at 13:00 belongs to the hour
  // that starts at 12:00, which is index 7; its 2 mm are above the 1.5 for very wet, and the track
  // then dries within two hours.
  expect(hours.slice(6, 10).map(({ trackCondition }) => trackCondition)).toEqual([
    'DRY',
    'VERY_WET',
    'DAMP',
    'DRY',
  ])
  expect(hours[7]).toMatchObject({ temperature: 20, precipitationProbability: 90 })

  await rider.put('/settings', { temperatureUnit: 'F' })
  const inFahrenheit = (await rider.get(forecast)).body
  expect(inFahrenheit.userSettings.temperatureUnit).toBe('F')
  expect(inFahrenheit.hourlyForecasts[0].temperature).toBe(68)
  // Two requests for different numbers of days and in different units led to one question to the
  // service, so the unit must not affect what is cached.
  expect(service!.asked).toHaveLength(1)

  service!.state.isDown = true
  time.now += 3_600_000
  expect((await rider.get(forecast)).body).toMatchObject({ isEstimate: false })
  time.now += 12 * 3_600_000 // the cached forecast has expired
  expect((await rider.get(forecast)).body).toMatchObject({ isEstimate: true, attribution: null })
})

test('without a service the same question gets the same estimate, named as one', async () => {
  const { rider, forecast } = await atTheTrack()
  const { body } = await rider.get(forecast)
  expect(body).toMatchObject({ success: true, isEstimate: true, attribution: null })
  // Seven days are the default when the query names none.
  expect(body.hourlyForecasts).toHaveLength(7 * 24)
  expect((await rider.get(forecast)).body).toEqual(body)
})

test('past years tell what to expect, by day and by night at the track', async () => {
  // 2025 was wet; the nights are cold. Brno is two hours ahead of UTC
  const { rider, id, service } = await atTheTrack((moment) => ({
    precipitation: moment.getUTCFullYear() === 2025 ? 1 : 0,
    temperature_2m: (moment.getUTCHours() + 2) % 24 >= 6 && moment.getUTCHours() < 20 ? 25 : 10,
  }))
  const ask = async (query: string) => (await rider.get(`/weather/historical/${id}?${query}`)).body
  const { data } = await ask('eventDate=2026-08-22T10:00&durationHours=6&locale=de')
  // 2026 is skipped because the event is yet to come. One wet year in three gives a probability of
  // 33, and its six rainy hours spread over three years give 2. The data points are whole local
  // days, 3 times 24, not just the hours of the event.
  expect(data).toMatchObject({
    isEstimate: false,
    yearsAnalyzed: [2025, 2024, 2023],
    temperature: {
      dayMin: 25,
      dayMax: 25,
      dayAvg: 25,
      nightMin: 10,
      nightMax: 10,
      min: 10,
      max: 25,
    },
    precipitation: { rainProbability: 33, totalExpectedRainHours: 2, avgRainAmountWhenRaining: 1 },
    wind: { dayAvgSpeed: 10, nightAvgSpeed: 10, maxSpeed: 25 },
    conditions: { estimatedDryPercent: 67 },
    totalDataPoints: 72,
  })
  // A chance of 33 is below the 50 that the rain rule asks for, so it is the share of wet track,
  // at least 20, that brings up this advice.
  expect(data.suggestions[0]).toBe(
    'Regenreifen und Regenkombi einpacken: Es regnet mit 33 % Wahrscheinlichkeit.',
  )
  // Compared as sets because the years are read at the same time and may be asked for in any
  // order.
  expect(new Set(service!.asked.map((query) => query.get('end_date')))).toEqual(
    new Set(['2023-08-22', '2024-08-22', '2025-08-22']),
  )
})

test('the usual weather stands in for past years that nobody can tell of', async () => {
  const { rider, id } = await atTheTrack()
  const path = `/weather/historical/${id}?eventDate=2026-08-22T08:00:00.000Z&durationHours=9`
  const { data } = (await rider.get(path)).body
  // The estimated years still supply the figures, but they do not count as analyzed years or data
  // points.
  expect(data).toMatchObject({ isEstimate: true, yearsAnalyzed: [], totalDataPoints: 0 })
  const { estimatedDryPercent, estimatedDampPercent, estimatedWetPercent } = data.conditions
  expect(estimatedDryPercent + estimatedDampPercent + estimatedWetPercent).toBe(100)
  expect(data.temperature.dayAvg).toBeGreaterThan(data.temperature.nightAvg)
})

test('says why there is no weather, and shows it to a mechanic who sees events', async () => {
  const { app, rider, id, forecast } = await atTheTrack()
  const bare = (await rider.post('/tracks', brno)).body.data.id
  const reply = await rider.get(`/weather/track-forecast/${bare}`)
  expect([reply.status, reply.body.message]).toEqual([
    409,
    'This track has no coordinates. Add them to see its weather.',
  ])
  const past = `/weather/historical/${id}`
  // Too many days, a missing date and a missing duration are each refused.
  for (const path of [
    `${forecast}?days=17`,
    `${past}?durationHours=2`,
    `${past}?eventDate=2026-06-27`,
  ])
    expect((await rider.get(path)).status).toBe(400)

  const mechanic = await join(app, 'MECHANIC')
  expect((await mechanic.get(forecast)).status).toBe(404)
  share(rider, mechanic, { allowEvents: true }, [])
  expect((await mechanic.get(forecast)).status).toBe(200)
  // Sharing events opens the weather of the track but not the track itself, which still looks as
  // if it did not exist.
  expect((await mechanic.get(`/tracks/${id}`)).status).toBe(404)
})
