import type { Session } from '@/contract/sessions'
import { expect, test } from 'vitest'
import { bandOf, clearest, closest, lagOf } from './sessionFigures'

const session = (id: string, trackId: string, bestLapTime: number, airTemperature: number) =>
  ({ id, trackId, bestLapTime, airTemperature, isWet: false }) as Session // the only fields that are read

const alone = [session('a', 'Most', 100_000, 10), session('b', 'Jerez', 110_000, 12)]
const brno = [
  session('c', 'Brno', 128_000, 17),
  session('d', 'Brno', 127_000, 22),
  session('e', 'Brno', 127_500, 24),
]

test('a ride that is the only one at its track is not its own measure', () => {
  expect([...lagOf([...alone, ...brno]).keys()]).toEqual(['c', 'd', 'e'])
  expect(closest([...alone, ...brno], bandOf).map(({ key }) => key?.from)).toEqual([20, 15])
})

test('one ride does not make a favourite', () => {
  expect(clearest(closest(brno, bandOf))).toBeUndefined()
  const more = [...brno, session('f', 'Brno', 129_000, 18)]
  expect(clearest(closest(more, bandOf))?.key.from).toBe(20)
})
