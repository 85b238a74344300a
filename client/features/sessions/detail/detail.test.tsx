/*
 * Runs the session page in a browser against stored sessions: the lap table, the summed-up
 * figures, editing and deleting. Each test stores its session first and then opens the page by the
 * id it got back. The checks follow the screen and wait for it, so their order matters where a
 * later one does not wait.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { addSession, riderWithSetup, sessions } from '@/test/sessions'

const button = (name: string) => page.getByRole('button', { name, exact: true })
/**
 * Lap numbers run 1, 4, 7, 10, so they differ from the positions 1 to 4.
 */
const laps = (...times: number[]) =>
  times.map((time, index) => ({ lapNumber: 3 * index + 1, time }))

test('a session shows which laps stand out', async () => {
  const session = await riderWithSetup()
  const importedLapTimes = laps(120_000, 95_000, 94_000, 95_500)
  const { id } = await addSession({ ...session, importedLapTimes })
  await openApp(`/sessions/${id}`)
  await expect.element(page.getByRole('row', { name: '1 2:00.000 +26.000 OUT' })).toBeVisible()
  await expect.element(page.getByRole('row', { name: '3 1:34.000 Best Lap' })).toBeVisible()
  // The out-lap of 2:00 is left out, hence 3 of 4.
  await expect.element(page.getByText('Consistency (3 of 4 laps)')).toBeVisible()
  // the analysis numbers laps by position, like the table, not like the timing screen
  await page.getByRole('tab', { name: 'Analytics' }).click()
  await expect.element(page.getByText('4', { exact: true }).first()).toBeVisible()
  // This would also pass on an empty tab, so the check for "4" has to come first.
  await expect.element(page.getByText('10', { exact: true })).not.toBeInTheDocument()
})

test('half a thousandth is rounded alike wherever the session is summed up', async () => {
  // The mean is 95,011.5 ms and both laps lie 11.5 ms from it, so both figures end in half a
  // millisecond.
  const importedLapTimes = laps(95_000, 95_023)
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes })
  await openApp(`/sessions/${id}`)
  await expect.element(page.getByText('1:35.012')).toBeVisible()
  await expect.element(page.getByText('+/- 0:00.012')).toBeVisible()
  await page.getByRole('tab', { name: 'Analytics' }).click()
  await expect.element(page.getByText('95.012')).toBeVisible()
  await expect.element(page.getByText('0:00.012', { exact: true })).toBeVisible()
  // elements() does not wait, unlike the checks above.
  expect(page.getByText('1:35.012').elements()).toHaveLength(2)
})

test('a session is put right where it stands', async () => {
  const { id } = await addSession(await riderWithSetup())
  await openApp(`/sessions/${id}`)
  await button('Edit').click()
  await page.getByRole('dialog').getByLabelText('Notes').fill('One click softer.')
  await button('Update').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await expect.element(page.getByText('One click softer.')).toBeVisible()
})

test('a deleted session leaves for the list, which has it no more', async () => {
  const { id } = await addSession(await riderWithSetup())
  await openApp(`/sessions/${id}`)
  await expect.element(page.getByText('No lap times recorded')).toBeVisible()
  await button('Delete Session').click()
  // Searched within the dialog, because "Delete" also matches "Delete Session".
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect.element(page.getByText('No sessions found. Add one!')).toBeVisible()
  expect(await sessions()).toEqual([])
})
