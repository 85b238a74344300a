/*
 * Checks the password character tests against mixed scripts: accented capitals and an Arabic digit
 * must not count, while plain letters beside them must.
 */
import { expect, test } from 'vitest'
import { hasDigit, hasLowercaseLetter, hasUppercaseLetter } from './passwordRules'

test.each([
  ['Motor1', true, true, true],
  ['Łódź٣', false, true, false], // of these only "d" is a plain letter
  ['ŻÓŁĆ', false, false, false],
  ['ÉA1é', true, false, true],
])('%s', (text, uppercase, lowercase, digit) =>
  expect([hasUppercaseLetter(text), hasLowercaseLetter(text), hasDigit(text)]).toEqual([
    uppercase,
    lowercase,
    digit,
  ]),
)
