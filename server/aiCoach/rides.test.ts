/*
 * Checks how rides at different tracks are compared by their lag behind the rider's own best, and
 * when a temperature band counts as his favourite.
 */
import { expect, test } from 'vitest'
import { bandOf, clearest, closest, lagOf, type Ride } from './rides'

const ride = (id: string, trackId: string, bestLapTime: number, airTemperature: number) =>
  ({ id, trackId, bestLapTime, airTemperature, isWet: false }) as Ride // nothing else is read

const alone = [ride('a', 'Most', 100_000, 10), ride('b', 'Jerez', 110_000, 12)]
const brno = [
  ride('c', 'Brno', 128_000, 17),
  ride('d', 'Brno', 127_000, 22),
  ride('e', 'Brno', 127_500, 24),
]

test('a ride that is the only one at its track is not its own measure', () => {
  expect([...lagOf([...alone, ...brno]).keys()]).toEqual(['c', 'd', 'e'])
  // From 20 degrees the lags are 0 and 0.4 percent, on average 0.2; the ride at 17 degrees lags
  // 0.8.
  expect(closest([...alone, ...brno], bandOf).map(({ key }) => key?.from)).toEqual([20, 15])
})

test('one ride does not make a favourite', () => {
  expect(clearest(closest(brno, bandOf))).toBeUndefined()
  // Gives the band from 15 degrees its second ride, so two groups can be compared.
  const more = [...brno, ride('f', 'Brno', 129_000, 18)]
  expect(clearest(closest(more, bandOf))?.key.from).toBe(20)
})
