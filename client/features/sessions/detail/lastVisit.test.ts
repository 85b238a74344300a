import { expect, test } from 'vitest'
import { gapToLastVisit } from './lastVisit'

const ride = (date: string, bestLapTime: number | null, more = {}) => ({
  date,
  bestLapTime,
  trackId: 'brno',
  motorcycleId: 'r6',
  isWet: false,
  ...more,
})
const june = [
  ride('2026-06-14T08:20:00Z', 129_143),
  ride('2026-06-14T12:40:00Z', 128_412),
  ride('2026-05-16T08:20:00Z', 125_000),
]

test.each([
  ['the best of the last day there', june, -731],
  ['not an earlier ride of the same day', [ride('2026-06-28T07:40:00Z', 126_000)], undefined],
  ['not a later day', [ride('2026-07-19T08:00:00Z', 126_000)], undefined],
  ['not rain', [...june, ride('2026-06-20T08:00:00Z', 151_000, { isWet: true })], -731],
  ['not another track', [ride('2026-06-20T08:00:00Z', 99_000, { trackId: 'x' })], undefined],
  [
    'not another motorcycle',
    [ride('2026-06-20T08:00:00Z', 99_000, { motorcycleId: 'x' })],
    undefined,
  ],
  ['a day without a lap time is none', [...june, ride('2026-06-20T08:00:00Z', null)], -731],
])('compares with %s', (_, rides, gap) =>
  expect(gapToLastVisit(ride('2026-06-28T09:20:00Z', 127_681), rides)).toBe(gap),
)
