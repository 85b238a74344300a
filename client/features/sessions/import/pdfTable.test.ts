/*
 * Checks that only positions decide how pieces of text become rows and cells.
 */
import { expect, test } from 'vitest'
import { groupTextItemsIntoRows, splitRowIntoCells } from './pdfTable'

const item = (text: string, x: number, y = 0, width = 10) => ({ text, x, y, width })

// Items are 10 wide, so b at 31 leaves a gap of 21 and starts a column, while 20 at x = 30 is
// still a space between words. Heights may differ by 3, not by 3.5.
test.each([
  ['columns', [item('a', 0), item('b', 31)], [['a', 'b']]],
  ['words', [item('a', 0), item('b', 30), item('c', 43)], [['a b c']]],
  ['letters', [item('a', 0), item('b', 12)], [['ab']]],
  ['a row that is not quite level', [item('b', 40, 7), item('a', 0, 10)], [['a', 'b']]],
  ['two rows', [item('b', 0, 6.5), item('a', 0, 10)], [['a'], ['b']]],
  [
    'blanks and ends of lines of any width',
    [
      item('a', 0),
      item(' ', 10, 0, 1),
      item('b', 11),
      item(' ', 21, 0, 30),
      item('c', 51),
      item('', 0, 9, 0),
    ],
    [['a b', 'c']],
  ],
])('tells %s by their places', (_, items, rows) =>
  expect(groupTextItemsIntoRows(items).map(splitRowIntoCells)).toEqual(rows),
)
