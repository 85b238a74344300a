/*
 * Compares one ride of 28 June with different earlier sessions, where each case changes what may
 * count as the last visit.
 */
import { expect, test } from 'vitest'
import { gapToLastVisit } from './lastVisit'

const session = (day: string, bestLapTime: number | null, more = {}) => ({
  day,
  bestLapTime,
  trackId: 'brno',
  motorcycleId: 'r6',
  isWet: false,
  ...more,
})
/**
 * The last day is 14 June with a best of 128,412, so 127,681 gives -731. The quicker lap in May is
 * too old to count.
 */
const june = [
  session('2026-06-14', 129_143),
  session('2026-06-14', 128_412),
  session('2026-05-16', 125_000),
]

test.each([
  ['the best of the last day there', june, -731],
  ['not an earlier ride of the same day', [session('2026-06-28', 126_000)], undefined],
  ['not a later day', [session('2026-07-19', 126_000)], undefined],
  ['not rain', [...june, session('2026-06-20', 151_000, { isWet: true })], -731],
  ['not another track', [session('2026-06-20', 99_000, { trackId: 'x' })], undefined],
  ['not another motorcycle', [session('2026-06-20', 99_000, { motorcycleId: 'x' })], undefined],
  ['a day without a lap time is none', [...june, session('2026-06-20', null)], -731],
])('compares with %s', (_, sessions, gap) =>
  expect(gapToLastVisit(session('2026-06-28', 127_681), sessions)).toBe(gap),
)
