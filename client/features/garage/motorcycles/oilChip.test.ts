/*
 * Checks the wording, rounding and colour of the oil chip, with cases on both sides of the 20
 * percent limit.
 */
import { expect, test } from 'vitest'
import { oilChip } from './oilChip'

test.each([
  [0, 0, 'overdue', 0, 'error'],
  [-12.4, -5, 'overdue', 12, 'error'],
  [-2.5, 10, 'overdue', 2, 'warning'],
  [499.5, 20, 'dueIn', 500, 'warning'],
  [3000, 21, 'dueIn', 3000, 'primary'],
])('%f left, %f %%: %s %i in %s', (distance, percentage, text, shown, color) => {
  // Rounding comes before the sign is dropped, so -2.5 shows as 2.
  const chip = oilChip({ distance, percentage, unit: 'km' })
  expect([chip.text, chip.values.distance, chip.color]).toEqual([text, shown, color])
})
