import { afterEach, expect, test } from 'vitest'
import { apiClient } from '@/client/api/apiClient'
import type { CornerFact } from '@/contract/telemetry'
import { openPart } from '@/test/openPart'
import { CornerFactsGrid } from './CornerFactsGrid'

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

const realAdapter = apiClient.defaults.adapter
afterEach(() => void (apiClient.defaults.adapter = realAdapter))

test('figures that the server still computes come by themselves, also after a poll that failed', async () => {
  const later = { status: 425, headers: { 'retry-after': '1' }, data: { success: false } }
  const lost = { status: 409, headers: {}, data: { success: false } }
  const ready = { status: 200, headers: {}, data: { success: true, data: [fact] } }
  const answers = [later, lost]
  apiClient.defaults.adapter = async (config) => ({
    ...(answers.shift() ?? ready),
    statusText: '',
    config,
  })
  const page = await openPart(<CornerFactsGrid sessionId="today" />)
  await expect.element(page.getByText('Computing corner facts — refreshing every 1s')).toBeVisible()
  await expect.element(page.getByRole('row', { name: 'T3 4.28s' })).toBeVisible()
})
