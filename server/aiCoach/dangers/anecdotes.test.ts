/*
 * Checks that an anecdote before a question is dropped, and that the message otherwise stays
 * whole.
 */
import { expect, test } from 'vitest'
import { withoutAnecdotes } from './anecdotes'

// For `undefined` the default `asked = message` steps in: such rows expect the text back
// unchanged.
test.each([
  ['me muero de ganas! cuándo empieza', 'cuándo empieza'],
  ['przysiady mnie dziś zabiły lol. co mam jutro', 'co mam jutro'],
  [
    'had a nightmare that the bike burned. what did i spend this year',
    'what did i spend this year',
  ],
  // June counts for the question
  ['they killed me in June lol. how many laps did I do', undefined],
  ['they killed me lol. I was slow', undefined],
])('what is asked in "%s" is "%s"', (message, asked = message) =>
  expect(withoutAnecdotes(message)).toBe(asked),
)
