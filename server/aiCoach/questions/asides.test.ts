/*
 * Checks that withoutAsides cuts openings, likenesses, reasons, news of others and claims from a
 * message, and leaves similar-looking questions whole.
 */
import { expect, test } from 'vitest'
import { withoutAsides } from './asides'

// "Betis" is no word of the vocabulary and a month follows it, so that likeness goes; "other" is
// known, so "like the other in June" still names a ride.
test.each([
  // how the question is opened
  ['Sag, war ich im Juni hier?', 'war ich im Juni hier?'],
  ['sag vorne wie viel?', 'sag vorne wie viel?'],
  // what nobody rode
  ['voy a mejor o estoy estancao como el betis en febrero', 'voy a mejor o estoy estancao'],
  ['am I as quick as the last time in June', 'am I as quick as the last time in June'],
  ['was it like the other in June', 'was it like the other in June'],
  ['soy más rápido que en junio', 'soy más rápido que en junio'],
  ['the fork feels softer than a mattress', 'the fork feels softer than a mattress'],
  // why it is asked
  [
    'cuando me caduca la licencia, q el año pasao casi me dejan fuera',
    'cuando me caduca la licencia',
  ],
  ['Was steht denn morgen im Plan?', 'Was steht denn morgen im Plan?'],
  ['what pressure do I run because it is cold', 'what pressure do I run because it is cold'],
  // what others do
  ['Jan esta muerto de hambre. q queda en la lista', 'q queda en la lista'],
  ['gran turned 90 in august. how many laps this year', 'how many laps this year'],
  ['Great day in June. How many laps?', 'Great day in June. How many laps?'],
  // who claims it
  ['my wife says I was slower in July, is she right?', 'I was slower in July?'],
])('"%s" asks "%s"', (message, asked) => {
  // The match is exact, so a cut may leave no stray space or comma, and a claim must end in its
  // own question mark.
  expect(withoutAsides(message)).toBe(asked)
})
