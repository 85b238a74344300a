/*
 * Turns a phone on its side while a dialog is open and checks the typed text.
 */
import { expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { ResponsiveDialog } from './ResponsiveDialog'

test('a phone that is turned keeps what was typed in a dialog', async () => {
  onTestFinished(() => page.viewport(1280, 800))
  await page.viewport(390, 844)
  await openPart(
    <ResponsiveDialog open onClose={() => {}} title="Note">
      <input aria-label="Text" />
    </ResponsiveDialog>,
  )
  await page.getByLabelText('Text').fill('Box 14')
  await page.viewport(844, 390)
  // Waits until the dialog has left full screen; before that, the text would be checked in the old
  // layout.
  await expect.poll(() => document.querySelector('.MuiDialog-paperFullScreen')).toBeNull()
  await expect.element(page.getByLabelText('Text')).toHaveDisplayValue('Box 14')
})
