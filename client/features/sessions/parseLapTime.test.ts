/*
 * Pins down how lap times are read from text, read as typed on a keypad, and written back.
 */
import { expect, test } from 'vitest'
import { lapTimeToText, parseLapTime, readTypedLap } from './parseLapTime'

test.each([
  ['1:23.456', 83_456],
  [' 1:23.456 ', 83_456],
  ['1:23,456', 83_456],
  ['1:23.4', 83_400],
  ['1:23.05', 83_050],
  ['1:23', 83_000],
  ["1'23.456", 83_456],
  ['1.23,456', 83_456],
  ['23.456', 23_456],
  ['0:01:23.456', 83_456],
  ['59:59.999', 3_599_999],
  ['83.456', null],
  ['1:75.000', null],
  ['0:75:10', null],
  ['60:00.000', null],
  ['1:00:00', null],
  ['0:00.000', null],
  ['1:2x.345', null],
  ['83', null],
  ['', null],
  [undefined, null],
])('reads the lap time %o', (text, lapMs) => expect(parseLapTime(text)).toBe(lapMs))

// "144.871" gets a colon first: 1 minute and 44.871 seconds make 104,871 ms. "83.456" and
// "175.000" can't be split so that the seconds stay below 60.
test.each([
  ['1.44.871', 104_871],
  ['1,44,871', 104_871],
  ['1 44.871', 104_871],
  ['144.871', 104_871],
  ['144,8', 104_800],
  ['1:44.871', 104_871],
  ['10.04.871', 604_871],
  ['1.44', 104_000],
  ['59.871', 59_871],
  ['83.456', null],
  ['175.000', null],
  ['1.4', 1400],
  ['fast', null],
])('reads %j off a keypad without a colon', (text, lapMs) => expect(readTypedLap(text)).toBe(lapMs))

// Minutes don't roll over into hours: 3,723,004 ms are 62 minutes and 3.004 seconds.
test.each([
  [83_456, '1:23.456'],
  [5000, '0:05.000'],
  [3_723_004, '62:03.004'],
  [-1, '--:--.---'],
])('writes %i ms', (lapMs, text) => expect(lapTimeToText(lapMs)).toBe(text))
