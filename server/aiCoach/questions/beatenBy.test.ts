/*
 * Checks `withoutBeatenBy` both ways: a remark about being passed is cut when the question stands
 * by itself, and the text comes back unchanged when the question points to that corner or rider.
 */
import { expect, test } from 'vitest'
import { withoutBeatenBy } from './beatenBy'

test.each([
  ['Someone smoked me in the last corner, how quick was my last lap', 'how quick was my last lap'],
  ['Jemand hat mich in Kurve 5 überholt, was war meine beste Runde', 'was war meine beste Runde'],
])('who beat the rider is no part of the question: %s', (text, asked) =>
  expect(withoutBeatenBy(text).trim()).toBe(asked),
)

test.each([
  'Someone passed me in turn 5, how fast am I through it',
  'Someone smoked me, how much quicker was he',
])('what refers to it stays: %s', (text) => expect(withoutBeatenBy(text)).toBe(text))
