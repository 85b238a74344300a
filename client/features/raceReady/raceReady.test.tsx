/*
 * Drives the race-ready page in a browser, opened as a rider, from the first plan to changed
 * preferences. Both tests begin with the preferences dialog already showing, so no click opens it.
 * One goes through a refused and a repeated generation and then settles exercises; the other
 * checks what the dialog remembers.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'

const button = (name: string | RegExp) => page.getByRole('button', { name })

test('the first plan shows, also with a profile that nobody touched', async () => {
  await openApp('/race-ready', { as: 'rider' })
  // Refuses the generate request with this message until the returned function is called, which is
  // what lets the second click succeed.
  const accept = refuse('post', 'Not today', '/generate')
  await page.getByRole('dialog').getByRole('button', { name: 'Generate My First Plan' }).click()
  await expect.element(page.getByText(/Failed to generate plan: Not today/)).toBeVisible()
  accept()
  await page.getByRole('dialog').getByRole('button', { name: 'Generate My First Plan' }).click()
  await expect.element(button('Regenerate')).toBeVisible()
  await expect.element(button('Edit Preferences')).toBeVisible()

  // Matches any count that ends in a digit, since the number of exercises depends on the plan.
  await button(/\d exercises/)
    .first()
    .click()
  await button('Complete').first().click()
  // Without exact, longer texts containing the word would match too.
  await expect.element(page.getByText('Completed', { exact: true })).toBeVisible()
  await button('Skip this exercise').first().click()
  await page.getByRole('menuitem', { name: 'Injury / pain' }).click()
  await expect.element(page.getByText('Skipped — Injury / pain')).toBeVisible()
})

test('preferences open as they were saved', async () => {
  await openApp('/race-ready', { as: 'rider' })
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('button', { name: 'Bicycle' }).click()
  await dialog.getByRole('button', { name: 'Gym' }).click()
  // The spaces at both ends are deliberate: the value read back below has lost them.
  await dialog.getByLabelText('Additional Notes').fill('  never running  ')
  await dialog.getByRole('button', { name: 'Generate My First Plan' }).click()
  await expect.element(button('Regenerate')).toBeVisible()
  await button('Edit Preferences').click()
  await expect
    .element(dialog.getByRole('button', { name: 'Gym' }))
    .toHaveAttribute('aria-pressed', 'true')
  await expect.element(dialog.getByLabelText('Additional Notes')).toHaveValue('never running')
  // This edit is cancelled, so reopening has to bring back the saved note and not the x.
  await dialog.getByLabelText('Additional Notes').fill('x')
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  await button('Edit Preferences').click()
  await expect.element(dialog.getByLabelText('Additional Notes')).toHaveValue('never running')
})
