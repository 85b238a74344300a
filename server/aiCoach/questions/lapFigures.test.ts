/*
 * Table-driven checks of how questions in four languages yield lap times, lap numbers and corners,
 * with near misses that must yield nothing.
 */
import { expect, test } from 'vitest'
import { lapFiguresIn } from './lapFigures'
import { nothingKnown } from './features'
import { parseQuestion } from './parsedQuestion'
import { cornersIn, lastCorner } from '../answers/sessionFigures'

const read = (text: string) => lapFiguresIn(parseQuestion(nothingKnown, text).words)

// toEqual skips undefined keys, so {} passes although lapFiguresIn sets all three. In "1:42,5" the
// 5 is padded to 500 ms, giving 102500; 8:30 fails because minutes stop at 5.
test.each([
  ['how far off 1:45 am i', { timeMs: 105_000 }],
  ['bajar de 1:42,5', { timeMs: 102_500 }],
  ['komm ich unter 2.05', { timeMs: 125_000 }],
  ['what was lap 5', { number: 5 }],
  ['die 3. Runde', { number: 3 }],
  ['czas okrążenia 8', { number: 8 }],
  ['mi segunda vuelta', { number: 2 }],
  ['how long do 5 laps take', {}],
  ['is 2.05 bar ok', {}],
  ['does it start at 8:30', {}],
])('"%s" names %j', (text, figures) => expect(read(text)).toEqual({ ...figures }))

// German "ersten Turn" must give no corner, while "turn 1" gives 1.
test.each([
  ['where do i brake for turn 1', [1]],
  ['gdzie hamować do dziewiątki', [9]],
  ['wo brems ich vor der ersten Kurve', [1]],
  ['donde freno en la 9', [9]],
  ['czternasty zakręt', [14]],
  ['water in the last corner', [lastCorner]],
  ['im ersten Turn zu schnell', []],
  ['braking at the 50 board', []],
  ['how many corners', []],
])('"%s" names the corners %j', (text, corners) => expect(cornersIn(text)).toEqual(corners))
