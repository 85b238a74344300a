import { expect, test } from 'vitest'
import { cleanDigits, readLapTime, writeLapTime } from './lapTimeText'

test.each([
  ['1:23.456', ['1', '23', '456']],
  ['1:5.3', ['1', '5', '3']],
  ['83.456', ['', '83', '456']],
  ['1:23', ['', '', '']],
  ['1:23.4567', ['', '', '']],
  ['', ['', '', '']],
])('reads %j', (text, fields) => expect(Object.values(readLapTime(text))).toEqual(fields))

test.each([
  ['1', '2', '', '1:02.000'],
  ['1', '23', '4', '1:23.400'],
  ['', '7', '', '0:07.000'],
  ['', '', '5', '0:00.500'],
  ['1', '', '', ''],
])('writes %j, %j and %j as %j', (minutes, seconds, milliseconds, text) =>
  expect(writeLapTime({ minutes, seconds, milliseconds })).toBe(text),
)

test.each([
  ['minutes', '1a2', '12'],
  ['seconds', '75', '59'],
  ['milliseconds', '12345', '123'],
] as const)('%s keep of %j only %j', (field, typed, kept) =>
  expect(cleanDigits(field, typed)).toBe(kept),
)
