/*
 * Checks the conversion between a lap time's text and its three fields, and how typed text is
 * cleaned and spread over them.
 */
import { expect, test } from 'vitest'
import { cleanDigits, readLapTime, typeInto, writeLapTime } from './lapTimeText'

test.each([
  ['1:23.456', ['1', '23', '456']],
  ['1:5.3', ['1', '5', '3']],
  ['83.456', ['', '83', '456']],
  ['1:23', ['', '', '']],
  ['1:23.4567', ['', '', '']],
  ['', ['', '', '']],
])('reads %j', (text, fields) => expect(Object.values(readLapTime(text))).toEqual(fields))

// Seconds are padded on the left and milliseconds on the right, so 2 means 02 but 4 means 400.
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
] as const)('%s: %j becomes %j', (field, typed, kept) =>
  expect(cleanDigits(field, typed)).toBe(kept),
)

test.each([
  ['minutes', '1.', ['1', '59', '9'], 'seconds'],
  ['minutes', '1.44.871', ['1', '44', '871'], 'milliseconds'],
  ['seconds', '44,871', ['3', '44', '871'], 'milliseconds'],
  ['milliseconds', '.871', ['3', '59', '871'], 'milliseconds'],
] as const)('%s: typing %j gives %j and focuses %s', (field, text, fields, nextField) => {
  // Distinct old values show what survives: '1.' splits into 1 and an empty part, so the seconds
  // keep 59 but get the focus.
  const before = { minutes: '3', seconds: '59', milliseconds: '9' }
  const next = typeInto(field, text, before)
  expect([Object.values(next.fields), next.nextField]).toEqual([fields, nextField])
})
