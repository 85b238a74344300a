/*
 * Checks `inWordsOf` with a table of cases: the reader's locale, the English message and the exact
 * text that should come back.
 */
import { expect, test } from 'vitest'
import { inWordsOf } from './refusalTexts'

// The rows include a language without translations, a name with its own digit and full stop, two
// numbers in order, and a sentence that stays English beside a translated one.
test.each([
  ['de-DE,de;q=0.9,en', 'Invalid email or password', 'E-Mail-Adresse oder Passwort ist falsch'],
  ['fr-FR,de', 'Invalid email or password', 'Invalid email or password'],
  [undefined, 'Stint 3 is running', 'Stint 3 is running'],
  ['pl', 'Stint 3 is running', 'Trwa stint 3'],
  ['de', 'Stint 1 was ended by J. Berg 2', 'Stint 1 wurde bereits von J. Berg 2 beendet'],
  [
    'es',
    'Insufficient quantity available. Available: 2, Requested: 10',
    'No hay suficientes unidades. Disponibles: 2, solicitadas: 10',
  ],
  [
    'pl',
    'Event not found. samples.0: Invalid input',
    'Nie znaleziono wydarzenia. samples.0: Invalid input',
  ],
  ['de', 'Nobody wrote this one', 'Nobody wrote this one'],
])('a reader of %s is told "%s" as "%s"', (locale, message, text) =>
  expect(inWordsOf(locale, message)).toBe(text),
)
