/*
 * Checks the dialog by keyboard, first while its action runs and then when it is ready.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { ConfirmationDialog } from './ConfirmationDialog'

const question = { open: true, title: 'Delete?', message: 'It cannot be undone.' }

test('a confirmation can be cancelled, but not while its action is running', async () => {
  const onClose = vi.fn<() => void>()
  const onConfirm = vi.fn<() => void>()
  const dialog = { ...question, onClose, onConfirm }
  // `isLoading` must block both ways out: Escape and the Cancel button.
  const page = await openPart(<ConfirmationDialog {...dialog} isLoading />)
  await expect.element(page.getByRole('dialog', { name: 'Delete?' })).toBeVisible()
  await userEvent.keyboard('{Escape}')
  await expect.element(page.getByRole('button', { name: 'Cancel' })).toBeDisabled()
  expect(onClose).not.toHaveBeenCalled()
  // Leaves a single dialog on the page for the queries and keys below.
  await page.unmount()

  const ready = await openPart(<ConfirmationDialog {...dialog} />)
  // Enter presses whichever button has the focus, so the focus has to arrive first.
  await expect.element(ready.getByRole('button', { name: 'Confirm' })).toHaveFocus()
  await userEvent.keyboard('{Enter}')
  expect(onConfirm).toHaveBeenCalledOnce()
  await userEvent.keyboard('{Escape}')
  expect(onClose).toHaveBeenCalledOnce()
})
