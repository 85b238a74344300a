/*
 * Checks grid lines and their labels together, from laps in milliseconds to axis texts.
 */
import { expect, test } from 'vitest'
import { lapAxis, lapTick } from './lapAxis'

test.each([
  ['a usual ride', [128_412, 139_804], ['2:08', '2:12', '2:16', '2:20']],
  ['even laps', [95_120, 95_480], ['1:35.1', '1:35.2', '1:35.3', '1:35.4', '1:35.5']],
  ['one lap on a line', [95_000], ['1:35.0', '1:35.1']],
  ['a lap with a stop', [95_000, 700_000], ['0:00', '5:00', '10:00', '15:00']],
])('draws lines for %s', (_, laps, texts) => {
  // 128.412 to 139.804 would take seven lines at 2 s, so 4 s is used.
  const lines = lapAxis(laps)
  expect(lines.map((line) => lapTick(line, 'en', lines))).toEqual(texts)
})
