/*
 * Checks that jsonFile writes the same text as JSON.stringify, including undefined fields and
 * empty arrays.
 */
import { expect, test } from 'vitest'
import { jsonFile } from './jsonFile'

test('a record written in pieces is the same JSON', async () => {
  // Makes three chunks, so two joins are covered.
  const imu = Array.from({ length: 45_000 }, (_, t) => ({ t }))
  const record = { type: 'a "b"', gps: undefined, imu, markers: [], metadata: { size: 3e9 } }
  const file = await jsonFile(record)
  expect(await file.text()).toBe(JSON.stringify(record))
  expect(file.type).toBe('application/json')
})
