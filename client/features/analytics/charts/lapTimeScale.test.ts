/*
 * Checks the ticks for two spreads of laps and for none. With laps of 139 and 151 and a room of
 * 0.5, the axis starts 12 * 0.5 = 6 below the fastest, at 133, and ends at 151.5.
 */
import { expect, test } from 'vitest'
import { lapTimeScale } from './lapTimeScale'

test.each([
  ['half a second around', [100, 101], 0, [99.5, 100, 100.5, 101, 101.5]],
  [
    'room for the quicker of two that are far apart',
    [139, 151],
    0.5,
    [133, 137.625, 142.25, 146.875, 151.5],
  ],
  ['no lap at all', [], 0.5, []],
])('%s', (_, seconds, room, ticks) => expect(lapTimeScale(seconds, room).ticks).toEqual(ticks))
