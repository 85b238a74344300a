/*
 * Mounts a field with a length limit and sends it paste events, to check when the notice about cut
 * text appears.
 */
import { SnackbarProvider } from 'notistack'
import { expect, test } from 'vitest'
import { openPart } from '@/test/openPart'
import { useCutPasteNotice } from './useCutPasteNotice'

function Field() {
  useCutPasteNotice()
  return <input aria-label="Name" maxLength={5} />
}

test('whoever pastes more than fits is told that the end is missing', async () => {
  const screen = await openPart(
    <SnackbarProvider>
      <Field />
    </SnackbarProvider>,
  )
  const field = screen.getByLabelText('Name').element()
  const paste = (text: string) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text', text)
    // A scripted paste event inserts no text, so the field is still empty at the second paste. It
    // bubbles so that listeners above the field receive it too.
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }))
  }
  // Five characters just fit; the sixth is the first to be cut.
  paste('12345')
  await expect.element(screen.getByText(/The end is missing/)).not.toBeInTheDocument()
  paste('123456')
  await expect.element(screen.getByText(/only 5 characters fit/)).toBeVisible()
})
