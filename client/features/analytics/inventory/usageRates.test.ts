/*
 * Checks how a usage rate is worded and how predictions are divided into parts to buy and parts in
 * sufficient supply.
 */
import { expect, test } from 'vitest'
import { formattersFor } from '@/client/ui/formats/useFormatters'
import { standardSettings } from '@/contract/settings'
import type { RestockPrediction, RestockUrgency } from '@/contract/spareParts'
import { byNeed, rateText } from './usageRates'

// One row for each branch: zero skips the formatter, 0.05 is below 0.1 and gets three decimals,
// 0.5 is below 1 and gets two, 2 gets one.
test.each([
  [0, '0'],
  [0.05, '0.050'],
  [0.5, '0.50'],
  [2, '2.0'],
])('a rate of %d reads %s', (rate, text) =>
  expect(rateText(rate, formattersFor('en', standardSettings))).toBe(text),
)

test('parts that nobody uses are in neither group', () => {
  // The id leaves out the session rate, so the unused critical part below differs from the used
  // one in that rate alone.
  const part = (
    urgency: RestockUrgency,
    perDay: number,
    perSession: number,
  ): RestockPrediction => ({
    sparePartId: urgency + perDay,
    partName: 'Pads',
    category: 'BRAKES',
    urgency,
    currentStock: 1,
    usageMetrics: {
      trackDays: { rate: perDay, neededForPlanned: 0 },
      sessions: { rate: perSession },
    },
  })
  // One rate above zero is enough to count as used: the first has sessions only, the second track
  // days only.
  const [critical, surplus, enough] = [
    part('CRITICAL', 0, 0.2),
    part('SURPLUS', 1, 0),
    part('SUFFICIENT', 2, 1),
  ]
  expect(byNeed([part('CRITICAL', 0, 0), surplus, critical, enough])).toEqual({
    toRestock: [critical],
    sufficient: [surplus, enough],
  })
})
