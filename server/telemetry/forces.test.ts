/*
 * Checks `forcesOf` on a straight line with braking worked out by hand, and on a generated lap
 * whose own G values serve as the truth.
 */
import { expect, test } from 'vitest'
import { record } from '@/test/recording'
import { circuit, drawn } from '@/test/road'
import { forcesOf } from './forces'

test('one place a second is enough, and places without a fix are none', () => {
  const straight = [0, 20, 40, 50].map((metres, second) => ({
    t: second * 1000,
    lat: 49.2 + metres / 111_320,
    lng: 16.4,
    speed_kmh: [72, 72, 54, 36][second]!,
  }))
  // In m/s the speeds are 20, 20, 15 and 10. Inner places span two seconds, so (15 - 20) / 2 =
  // -2.5; the last spans one, so (10 - 15) / 1 = -5.
  expect(forcesOf(straight).map(({ ax_ms2 }) => ax_ms2)).toEqual([0, -2.5, -5, -5])
  expect(forcesOf(straight.map((place) => ({ ...place, fix_quality: 'none' as const })))).toEqual(
    [],
  )
})

test('the way that the satellites saw tells how hard was braked and leaned', () => {
  const outline = drawn(circuit, [49.2032, 16.445], 5403)
  const { samples } = record({ outline, startsAt: '2026-06-14T12:30:00.000Z', laps: 1 })
  const forces = forcesOf(
    samples.map(({ timestamp: t, lat, lng, speed }) => ({ t, lat, lng, speed_kmh: speed })),
  )
  // Mean absolute error in g. Pairing by index holds only while `forcesOf` drops no sample.
  const errorOf = (member: 'ax_ms2' | 'ay_ms2', truth: 'gLongitudinal' | 'gLateral') =>
    forces.reduce(
      (sum, force, index) => sum + Math.abs(force[member] / 9.81 - samples[index]![truth]!),
      0,
    ) / forces.length
  expect(errorOf('ax_ms2', 'gLongitudinal')).toBeLessThan(0.1)
  expect(errorOf('ay_ms2', 'gLateral')).toBeLessThan(0.15)
})
