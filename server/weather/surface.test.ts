/*
 * Pins down the track surface simulation from three sides: the condition after short sequences of
 * weather, the agreement between the fields of an hour over a grid of inputs, and plausible
 * temperatures when the input is the seasonal estimate. The cases change a mild, sunny hour in a
 * few fields, so the limits for water, drying and frost decide the results.
 */
import { expect, test } from 'vitest'
import { seasonalEstimate } from './seasonalEstimate'
import { surfaceOver } from './surface'

const fair = {
  time: 0,
  airC: 20,
  humidityPercent: 65,
  cloudPercent: 40,
  windKmh: 12,
  gustKmh: 20,
  sunWatts: 450,
  rainMm: 0,
  rainPercent: 10,
}
const night = { sunWatts: 0 }
/**
 * A dry hour gets a probability of 0 instead of the 10 in the fair hour, so no drizzle is added to
 * the water left from before.
 */
const after = (...rainMm: number[]) => rainMm.map((mm) => ({ rainMm: mm, rainPercent: mm && 90 }))

test.each([
  ['a fair day', [{}], 'DRY', false],
  ['a likely drizzle without an amount', [{ rainPercent: 60 }], 'DAMP', false],
  ['an unlikely one', [{ rainPercent: 30 }], 'DRY', false],
  ['light rain', after(0.1), 'DAMP', false],
  ['rain', after(0.5), 'WET', false],
  ['heavy rain', after(3), 'VERY_WET', false],
  ['a cloudburst', after(9), 'FLOODED', false],
  ['an hour of sun after rain', after(1, 0), 'DAMP', false],
  ['three hours of sun after rain', after(1, 0, 0, 0), 'DRY', false],
  [
    'three hours of night after rain',
    after(1, 0, 0, 0).map((hour) => ({ ...night, ...hour })),
    'DAMP',
    false,
  ],
  ['a dry frost', [{ ...night, airC: -5 }], 'DRY', false],
  ['what fell before a frost', [...after(0.5), { ...night, airC: -2 }], 'DAMP', true],
  ['rain on a cold but free surface', [{ ...after(0.5)[0], airC: 3 }], 'WET', false],
])('after %s the asphalt is right', (_, hours, condition, isIcy) => {
  // Water carries over, so the last hour shows the effect of the whole sequence. After 1 mm, an
  // hour of sun starts with 0.12 mm and is damp; by night 0.39, 0.32 and 0.25 mm remain, and the
  // third hour is just below the 0.27 for wet.
  const last = surfaceOver(hours.map((hour) => ({ ...fair, ...hour }))).at(-1)
  expect(last).toMatchObject({ condition, isIcy })
})

test('no hour contradicts itself, whatever the weather', () => {
  const grips = {
    DRY: [70, 100],
    DAMP: [40, 69],
    WET: [22, 39],
    VERY_WET: [10, 22],
    FLOODED: [5, 10],
  }
  // The values sit around the limits: 0.27 mm is where wet begins, and without rain 35 and 45
  // percent count as 0.035 and 0.045 mm, on either side of damp at 0.04.
  for (const airC of [-10, 0, 8, 24, 38])
    for (const sunWatts of [0, 300, 900])
      for (const rainMm of [0, 0.05, 0.1, 0.2, 0.27, 0.4, 1, 2, 4, 8])
        for (const rainPercent of [0, 35, 45, 100]) {
          const [hour] = surfaceOver([{ ...fair, airC, sunWatts, rainMm, rainPercent }])
          const { condition, isIcy, gripPercent, surfaceC, wetPercent, moistPercent } = hour!
          const [least = 0, most = 0] = isIcy ? [5, 5] : grips[condition]
          expect(hour!.slipperiness).toBe(100 - gripPercent)
          expect(gripPercent).toBeGreaterThanOrEqual(least)
          expect(gripPercent).toBeLessThanOrEqual(most)
          expect(isIcy).toBe(surfaceC <= 0 && condition !== 'DRY')
          // the reported condition is also the one with the highest probability
          expect(wetPercent > 50).toBe(!['DRY', 'DAMP'].includes(condition))
          // The sum is the chance of more than 0.03 mm: 56 for 0.035 mm, which is dry, and 65 for
          // 0.045 mm, which is damp.
          expect(wetPercent + moistPercent > 60).toBe(condition !== 'DRY')
        }
})

const brno = { latitude: 49.2, longitude: 16.45 }
const phillipIsland = { latitude: -38.5, longitude: 145.2 }
/**
 * Noon by the sun, not by the clock: 15 degrees of longitude make an hour, so it falls at about
 * 10:54 UTC in Brno.
 */
const noon = (day: string, place: typeof brno) =>
  Date.parse(`${day}T12:00Z`) - (place.longitude / 15) * 3_600_000

test.each([
  ['summer in Europe', brno, '2026-07-10', [22, 29], [34, 50]],
  ['winter in Europe', brno, '2026-01-10', [-2, 6], [0, 12]],
  ['summer in Australia', phillipIsland, '2026-01-10', [22, 32], [35, 52]],
  ['winter in Australia', phillipIsland, '2026-07-10', [8, 16], [10, 24]],
])('estimates the noon of %s', (_, place, day, [airFrom, airTo], [surfaceFrom, surfaceTo]) => {
  const time = noon(day, place)
  // A span of one millisecond yields exactly one hour, the one that contains noon.
  const [hour] = surfaceOver(seasonalEstimate(place, time, time + 1))
  expect(hour!.airC).toBeGreaterThan(airFrom!)
  expect(hour!.airC).toBeLessThan(airTo!)
  expect(hour!.surfaceC).toBeGreaterThan(surfaceFrom!)
  expect(hour!.surfaceC).toBeLessThan(surfaceTo!)
  expect(hour).toMatchObject({ condition: 'DRY', rainMm: 0 })
})
