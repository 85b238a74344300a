/*
 * Writes the flags of a whole ride as one line of words, so that a case shows at a glance which
 * laps are set apart and which is the best.
 */
import { expect, test } from 'vitest'
import type { LapTime } from '@/contract/sessions'
import { flagLaps } from './flagLaps'

/**
 * The even lap numbers from 0 never equal the position, so a mix-up of the two would show.
 */
const laps = (times: number[]) =>
  times.map((time, index) => ({ id: `${index}`, lapNumber: 2 * index, time }) as LapTime)

test.each([
  ['no laps', [], ''],
  ['one', [95_000], 'best'],
  ['two equally quick: the first is the best', [96_000, 95_000, 95_000], '- best -'],
  ['the way out and in', [120_000, 95_000, 96_000, 94_000, 118_000], 'out - - best in'],
  ['three laps, which are too few to tell an outlier', [95_000, 130_000, 95_100], 'best - -'],
  [
    'a way out that is an outlier too',
    [130_000, 96_000, 94_000, 95_500, 95_000, 95_200, 94_800, 96_100],
    'out - best - - - - -',
  ],
  [
    'a lap in traffic',
    [95_000, 96_000, 94_000, 95_500, 130_000, 95_200, 94_800, 96_100],
    '- - best - outlier - - -',
  ],
])('%s', (_, times, flags) => {
  // The reason for being apart comes before "best", and "-" stands for an ordinary lap.
  const flagged = flagLaps(laps(times)).map(({ apart, isBest }) => apart ?? (isBest ? 'best' : '-'))
  expect(flagged.join(' ')).toBe(flags)
})

test('laps are counted as they lie, and measured against the best', () =>
  expect(flagLaps(laps([96_000, 95_000]))).toMatchObject([
    { position: 1, toBestMs: 1000 },
    { position: 2, toBestMs: 0 },
  ]))
