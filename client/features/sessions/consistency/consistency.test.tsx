/*
 * Follows a rider through the running app, from an analysis without a result to one with a
 * verdict.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { addSession, riderWithSetup } from '@/test/sessions'

test('the rider says which laps count, and can take them back when too few are left', async () => {
  // By default the first and last laps are left out, so only one of these three remains.
  const times = [120_000, 95_000, 118_000]
  const importedLapTimes = times.map((time, index) => ({ lapNumber: index + 1, time }))
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes })
  await openApp(`/sessions/${id}`)
  await page.getByRole('tab', { name: 'Analytics' }).click()
  const tooFew = page.getByText('No data available for consistency analysis')
  await expect.element(tooFew).toBeVisible()
  // Switches the exclusion off. All three laps then count and vary by about 10.2 %, which is rated
  // poor.
  await page.getByLabelText('Exclude first/last laps (out/in laps)').click()
  await expect.element(page.getByText('Below average consistency for practice')).toBeVisible()
  await expect.element(tooFew).not.toBeInTheDocument()
})
