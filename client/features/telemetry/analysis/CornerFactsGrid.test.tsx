/*
 * Runs the grid against intercepted requests, to check that its polling gets past refusals and
 * ends in a table.
 */
import { expect, test } from 'vitest'
import type { CornerFact } from '@/contract/telemetry'
import { intercept } from '@/test/intercept'
import { openPart } from '@/test/openPart'
import { CornerFactsGrid } from './CornerFactsGrid'

/**
 * Only the corner time is set; the other figures are null, as the contract allows.
 */
const fact: CornerFact = {
  cornerNum: 3,
  lapNumber: 1,
  cornerTimeS: 4.28,
  vMinKmh: null,
  entrySpeedKmh: null,
  exitSpeedKmh: null,
  maxLeanAngleDeg: null,
  maxGLat: null,
  peakGLonBrake: null,
  brakeStartDistToApexM: null,
  cornerType: null,
  calculationNotes: null,
  geometrySource: 'user_marked',
}

// The queue answers the first request with 425 and a wait of 1s, the second with 409, and later
// ones with the fact.
test('figures that the server still computes come by themselves, also after a poll that failed', async () => {
  const later = { status: 425, headers: { 'retry-after': '1' } }
  const refusals = [later, { status: 409 }].map((one) => Response.json({ success: false }, one))
  intercept(() => refusals.shift() ?? Response.json({ success: true, data: [fact] }))
  const page = await openPart(<CornerFactsGrid sessionId="today" />)
  await expect.element(page.getByText('Computing corner facts — refreshing every 1s')).toBeVisible()
  await expect.element(page.getByRole('row', { name: 'T3 4.28s' })).toBeVisible()
})
