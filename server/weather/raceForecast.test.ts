/*
 * Checks the race forecast and the clocks it relies on, without a network. A stub builds hourly
 * weather for whatever span it is asked for and sends it through the real surface simulation, so
 * the conditions expected below follow from the rain amounts. The later tests use the race's
 * clocks alone.
 */
import { expect, test } from 'vitest'
import { clocksOf, readWallTime } from '../lib/localTime'
import { raceForecast } from './raceForecast'
import { surfaceOver } from './surface'
import { hourMs } from './weatherHour'

const fair = {
  airC: 20,
  humidityPercent: 60,
  cloudPercent: 50,
  windKmh: 10,
  gustKmh: 20,
  sunWatts: 300,
}
/** Rain starts in the third hour. */
const weather = async (_place: object, from: number, until: number) => ({
  isEstimate: false,
  attribution: 'Test',
  hours: surfaceOver(
    Array.from({ length: (until - from) / hourMs }, (_, index) => ({
      ...fair,
      time: from + index * hourMs,
      rainMm: index < 2 ? 0 : 1,
      rainPercent: index < 2 ? 0 : 80,
    })),
  ),
})
const race = {
  place: { latitude: 49.2, longitude: 16.45 },
  clocks: clocksOf('Europe/Prague'),
  start: Date.parse('2026-06-27T10:00Z'),
  durationMinutes: 240,
  // The two rainy hours hold about 1 and 1.2 mm of water, which makes them 92 and 94 percent
  // likely to be wet. Averaged with two dry hours that is above 40, so the laps get slower.
  impactOf: ({ wetPercent }: { wetPercent: number }) => ({
    lapIncrease: wetPercent > 40 ? 6.74 : 0,
    lapsLost: 6,
  }),
}

test('a wet second half costs laps and is worth a new plan', async () => {
  // It is still the 26th in UTC but already the 27th in Prague, so 0 days shows that local days
  // are counted.
  const forecast = await raceForecast(race, weather, Date.parse('2026-06-26T23:00Z')) // past midnight local time
  expect(forecast).toMatchObject({
    forecastAvailable: true,
    daysUntilRace: 0,
    temperature: { min: 20, max: 20, avg: 20 },
    strategyImpact: { avgLapTimeIncrease: 6.7, estimatedLapsLost: 6, recommendRecalculation: true },
    hourlyBreakdown: [{ condition: 'DRY' }, {}, { condition: 'WET', precipProbability: 80 }, {}],
  })
})

test('there is no forecast while the race is more than a week ahead', async () => {
  const ahead = (days: number) => raceForecast(race, weather, race.start - days * 24 * hourMs)
  expect(await ahead(8)).toEqual({ forecastAvailable: false, daysUntilRace: 8 })
  expect(await ahead(7)).toMatchObject({ forecastAvailable: true, daysUntilRace: 7 })
  expect(await ahead(-1)).toEqual({ forecastAvailable: false, daysUntilRace: -1 }) // the race is over
})

test.each([
  ['a time without a zone', '2026-06-27T10:00', '2026-06-27T10:00'],
  ['a moment', '2026-06-27T10:00:00.000Z', '2026-06-27T12:00'],
  ['a moment with its zone', '2026-06-27T10:00:00+09:00', '2026-06-27T03:00'],
  ['a day', '2026-06-27', '2026-06-27T00:00'],
  ['a day as a timestamp', '2026-06-27T00:00:00.000Z', '2026-06-27T00:00'],
])('reads %s as the clocks at the track show it', (_, text, wall) => {
  // Wall time is kept as if it were UTC, so the ISO string shows the local digits.
  expect(new Date(readWallTime(text, race.clocks)).toISOString().slice(0, 16)).toBe(wall)
})

test('clocks that were put forward and back are read right', () => {
  // The hour that occurs twice in October is left out: 00:30Z and 01:30Z both read 02:30 there, so
  // no conversion back could return both.
  for (const moment of ['2026-03-29T00:30Z', '2026-03-29T01:30Z', '2026-10-25T02:30Z']) {
    const time = Date.parse(moment)
    expect(race.clocks.fromWall(race.clocks.toWall(time))).toBe(time)
  }
})
