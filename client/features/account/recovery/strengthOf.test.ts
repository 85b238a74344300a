/*
 * Pins the score with sample passwords; in `żółw` the non-ASCII letters earn the symbol point.
 */
import { expect, test } from 'vitest'
import { strengthOf } from './strengthOf'

test.each([
  ['a', 1],
  ['paddocks', 2],
  ['Paddock1', 4],
  ['PADDOCKS1!', 4],
  ['Paddock 1', 5],
  ['żółw', 2],
])('%s has %i of 5 points', (password, points) => expect(strengthOf(password)).toBe(points))
