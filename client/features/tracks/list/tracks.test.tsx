/*
 * Drives the real page in a browser through one import that succeeds, one that is refused, and the
 * deletion of the imported track. The steps build on each other: the last ones need the track that
 * the import added.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { trackService } from '../trackService'

test('an import marks what was taken over and what was refused', async () => {
  // The refused import is logged by useImport, which would clutter the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  await openApp('/tracks', { as: 'rider' })
  const [brno] = (await trackService.listOfficial()).filter(({ Location }) => Location === 'Brno')
  // a track is removed from the official list while the dialog is open
  const list = vi.spyOn(trackService, 'listOfficial')
  onTestFinished(() => list.mockRestore())
  // Both entries share the Location but differ in Circuit, so circuitKey gives each its own state.
  list.mockResolvedValue([brno!, { ...brno!, Circuit: 'Closed since' }])
  // The empty list offers a button with the same name as the header, so the locator must pick one.
  await page.getByRole('button', { name: 'Import Official Tracks' }).last().click()

  const row = (name: string) => page.getByRole('listitem').filter({ hasText: name })
  await row('Closed since').getByRole('button').click()
  await expect.element(row('Closed since').getByTestId('ErrorIcon')).toBeVisible()
  // A refused entry can be tried again, while an imported one is locked.
  await expect.element(row('Closed since').getByRole('button')).toBeEnabled()
  await row(brno!.Circuit).getByRole('button').click()
  await expect.element(row(brno!.Circuit).getByTestId('CheckCircleIcon')).toBeVisible()
  await expect.element(row(brno!.Circuit).getByRole('button')).toBeDisabled()

  await page.getByRole('button', { name: 'Close' }).last().click()
  await expect.element(page.getByRole('link', { name: brno!.Circuit })).toBeVisible()
  await page.getByRole('button', { name: 'Delete Track' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect.element(page.getByText('No tracks found.')).toBeVisible()
})
