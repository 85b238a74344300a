/*
 * Runs sentences in several languages through `plannedAmounts`; `toEqual` ignores undefined
 * properties, so each row lists only the amounts that should be found.
 */
import { expect, test } from 'vitest'
import { plannedAmounts } from './plannedAmounts'

// The clock time in the last row must give no amount at all.
test.each([
  ['si hago 5 tandas de 20 minutos', { sessions: 5, minutes: 20 }],
  ['paliwo na 5 sesji po 20 min', { sessions: 5, minutes: 20 }],
  ['Sprit für sechs Turns à 15', { sessions: 6, minutes: 15 }],
  ['fuel for 5×20min', { sessions: 5, minutes: 20 }],
  ['wie viele Runden in einer halben Stunde', { minutes: 30 }],
  ['10 more laps', { laps: 10 }],
  ['2 days at 200 km for three people', { days: 2, km: 200, people: 3 }],
  ['my best lap at 14:30', {}],
])('reads what is planned in "%s"', (text, amounts) =>
  expect(plannedAmounts(text)).toEqual(amounts),
)
