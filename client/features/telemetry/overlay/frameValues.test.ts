/*
 * Pins down how telemetry is matched to a moment of the video, above all at the edges: before the
 * first sample or marker, exactly on one, and after the last. The helpers build the smallest data
 * a case needs.
 */
import { expect, test } from 'vitest'
import type { OverlayData } from '@/contract/telemetry'
import { channelValue, frameValues, lapAt, lapTimeText, nearestSample } from './frameValues'

const lap = (t: number) => ({ t, type: 'lap' as const })

// Before the first marker there is time but no lap number. A marker counts from its own
// millisecond on, and 178,460 − 95,000 = 83,460 ms gives 1:23.46.
test.each([
  [5000, undefined, '0:05.00'],
  [95_000, 2, '0:00.00'],
  [100_000, 2, '0:05.00'],
  [178_460, 2, '1:23.46'],
])('at %s ms it is lap %s since %s', (t, number, text) => {
  const { lapNumber, lapTime } = lapAt([lap(10_000), lap(95_000)], t)
  expect(lapNumber).toBe(number)
  expect(lapTimeText(lapTime)).toBe(text)
})

test('without markers, and before the recording, there is no lap and no time', () => {
  expect(lapTimeText(lapAt([], 5000).lapTime)).toBe('—:—')
  expect(lapTimeText(lapAt([lap(10_000)], -5000).lapTime)).toBe('—:—')
})

test('before the first sample counts the first, half-way the later one, at the end the last', () => {
  const samples = [{ t: 100 }, { t: 200 }]
  // At 149 the first sample is 49 ms away and the second 51; at 150 they tie.
  const times = [0, 149, 150, 900].map((t) => nearestSample(samples, t)?.t)
  expect(times).toEqual([100, 100, 200, 200])
  expect(
    [0, 150, 900].map((t) =>
      channelValue(
        [
          [100, 60],
          [200, 70],
        ],
        t,
      ),
    ),
  ).toEqual([60, 65, 70])
  expect(nearestSample([], 5)).toBeUndefined()
})

const felt = (ay_ms2: number): OverlayData => ({
  gps: [],
  imu: [{ t: 0, ax_ms2: 0, ay_ms2 }],
  markers: [],
  syncOffsetMs: 0,
})

// The arctangent of 1 is 45°. A force of 35 m/s² is about 3.57 g, above the limit of 3, so the
// lean is dropped while the force itself is kept.
test('one g to the side is 45 degrees, and a knock on the camera is no lean', () => {
  expect(frameValues(felt(9.81), 0).lean).toBeCloseTo(45)
  expect(frameValues(felt(35), 0)).toMatchObject({ lean: undefined, gLat: 35 / 9.81 })
})
