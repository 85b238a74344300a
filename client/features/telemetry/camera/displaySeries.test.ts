/*
 * Checks how many samples the two downsampling functions keep, and which ones.
 */
import { expect, test } from 'vitest'
import { outlined, thinned } from './displaySeries'

const every = (ms: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ t: i * ms }))

// The first case spans 59,995 ms, so every 20th sample stays: 600, plus the last.
test.each([
  ['a minute at 200 a second', every(5, 12_000), 601],
  ['as many as are wanted', every(100, 50), 50],
  ['one', every(5, 1), 1],
  ['several of one moment', every(0, 40), 40],
])('%s', (_, samples, count) => {
  const kept = thinned(samples, 10)
  expect(kept).toHaveLength(count)
  expect(kept.at(-1)).toBe(samples.at(-1))
})

test('what is left of a ride has its highest and its lowest speed, in the order of time', () => {
  const speeds = [80, 90, 251, 90, 80, 79, 41, 79]
  const places = speeds.map((speed_kmh, t) => ({ t, lat: 49.2, lng: 16.4, speed_kmh }))
  // Two intervals of four: the first gives its fastest, the second its slowest.
  expect(outlined(places, 2).map(({ speed_kmh }) => speed_kmh)).toEqual([251, 41])
  expect(outlined(places, 8)).toBe(places)
})
