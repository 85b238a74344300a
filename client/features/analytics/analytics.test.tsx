/*
 * Runs the analytics screen against prepared sessions and one maintenance record, and checks that
 * its panels work independently. One request is refused on purpose; the correlation and cost
 * panels must still react to their own select fields.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { addSession, riderWithSetup } from '@/test/sessions'

/**
 * Narrows queries to one panel, since labels may occur in several. The heading is looked up
 * immediately and without waiting, so it has to be on the page already.
 */
const panel = (title: string) =>
  page.elementLocator(
    page.getByRole('heading', { name: title, exact: true }).element().closest('section')!,
  )

test('every panel answers for itself, by what is chosen in it', async () => {
  const ride = await riderWithSetup()
  // 128412 ms is 2:08.412 and 140000 ms is 2:20.000. With one dry and one wet session, each
  // average equals its single lap, which is what the weather checks below expect.
  await addSession({ ...ride, bestLapTime: 128_412, airTemperature: 21, numberOfLaps: 9 })
  await addSession({ ...ride, bestLapTime: 140_000, isWet: true, numberOfLaps: 4 })
  const [motorcycle] = (await call('GET /motorcycles', { query: {} })).data.data!
  // The date has to lie more than 30 days before the day of the run, as the last check expects the
  // shorter period to be empty.
  const job = { motorcycleId: motorcycle!.id, type: 'OIL_CHANGE', date: '2026-01-10' } as const
  await call('POST /maintenance-records', { body: { ...job, cost: 89 } })
  // Set up before the app opens, so that the first request already meets the refusal.
  refuse('get', 'Not today', '/analytics/session-frequency')
  await openApp('/analytics')

  await expect.element(page.getByText('Error loading data: Not today')).toBeVisible()
  await expect
    .element(panel('Correlation Analysis').getByText(/^Please select a moto/))
    .toBeVisible()
  await panel('Correlation Analysis').getByLabelText('Motorcycle').selectOptions('Yamaha YZF-R6')
  await panel('Correlation Analysis').getByLabelText('Select Track').selectOptions('Brno')
  // No factor has been chosen yet, so this checks the one selected by default.
  await expect
    .element(panel('Correlation Analysis').getByText(/^No data available for tire p/))
    .toBeVisible()
  await panel('Correlation Analysis')
    .getByLabelText('Analyze By')
    .selectOptions('Weather (Wet/Dry)')
  await expect
    .element(panel('Correlation Analysis').getByText('Optimal: Dry (2:08.412 avg)'))
    .toBeVisible()
  await expect
    .element(panel('Correlation Analysis').getByRole('cell', { name: '2:20.000' }).first())
    .toBeVisible()

  const costs = panel('Maintenance Cost Analytics')
  await costs.getByLabelText('Time Period').selectOptions('All Time')
  await expect.element(costs.getByText('€ 89.00').first()).toBeVisible()
  await costs.getByLabelText('Time Period').selectOptions('Last 30 Days')
  await expect.element(costs.getByText(/^No maintenance records found/)).toBeVisible()
})
