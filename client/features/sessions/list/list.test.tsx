/*
 * Walks through the sessions page in a browser: stores three sessions, filters them down to the
 * dry ones and compares the two that remain.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { addSession, riderWithSetup } from '@/test/sessions'

test('what is left of a list can be compared', async () => {
  const session = await riderWithSetup()
  await addSession({ ...session, bestLapTime: 98_000, numberOfLaps: 7 })
  // 735 ms less than 98,000, which gives the "0:00.735 faster" at the end.
  await addSession({ ...session, bestLapTime: 97_265, numberOfLaps: 8 })
  // 120,000 ms reads "2:00.000", the cell that has to disappear under "Dry Only".
  await addSession({ ...session, bestLapTime: 120_000, isWet: true })
  await openApp('/sessions')
  await expect.element(page.getByText('3 sessions found')).toBeVisible()
  await page.getByLabelText('Conditions').selectOptions('Dry Only')
  await expect.element(page.getByText('2 sessions found')).toBeVisible()
  await expect.element(page.getByRole('cell', { name: '2:00.000' })).not.toBeInTheDocument()

  await page.getByRole('button', { name: 'Compare' }).click()
  await page.getByRole('checkbox', { name: '7 laps' }).click()
  await page.getByRole('checkbox', { name: '8 laps' }).click()
  // The faster session comes first although its box was ticked second.
  await expect.element(page.getByRole('row', { name: 'Best Lap 1:37.265 1:38.000' })).toBeVisible()
  await page.getByRole('tab', { name: 'Performance' }).click()
  await expect.element(page.getByText('Session 1 was 0:00.735 faster')).toBeVisible()
})
