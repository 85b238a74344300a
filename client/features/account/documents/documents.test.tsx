/*
 * Drives the documents screen through upload, view, edit and deletion. The upload test starts with
 * an empty list and uses the form; the others first store a document with `addDocument` and then
 * open the screen, which must find it there. Results are read from what is visible, and in the
 * test of the notes also from the API.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'
import { MAX_DOCUMENT_FILE_SIZE } from './documentFile'

/**
 * A string has to match the whole accessible name; the callers pass a regular expression where
 * they give only its beginning.
 */
const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
/**
 * A locator is looked up anew at each use, so this one serves whichever dialog is open at the
 * time.
 */
const dialog = page.getByRole('dialog')

const pixel =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

/** A PNG of one pixel, padded to the given file size. */
function picture(size = 100) {
  // The bytes behind the picture stay zero and do not keep it from being displayed. `size` must
  // not be smaller than the decoded pixel, or `set` throws a RangeError.
  const bytes = new Uint8Array(size)
  bytes.set(Uint8Array.from(atob(pixel), (character) => character.charCodeAt(0)))
  return new File([bytes], 'licence.png', { type: 'image/png' })
}

async function addDocument(fields: Record<string, string> = {}) {
  await signUp()
  const body = new FormData()
  body.append('file', picture())
  // `fields` come last, so they can replace a default or add to it, as `notes` does.
  const all = { title: 'Racing licence', type: 'LICENSE', ...fields }
  for (const [name, value] of Object.entries(all)) body.append(name, value)
  return (await call('POST /documents', { body })).data.data!.id
}

test('a paper is uploaded up to the last byte, and can be looked at', async () => {
  await openApp('/documents', { as: 'rider' })
  await expect.element(page.getByText("You haven't uploaded any documents yet.")).toBeVisible()
  await button('+ UPLOAD NEW DOCUMENT').click()
  await dialog.getByLabelText('Document Title').fill('Racing licence')
  await dialog.getByLabelText('Document Type').selectOptions('License')
  await dialog.getByRole('button', { name: 'Upload New Document' }).click()
  // Title and type are filled in by now, so the missing file is the only thing left to complain
  // about.
  await expect.element(dialog.getByRole('alert')).toHaveTextContent('Please select a file')

  const file = dialog.getByLabelText('Upload File')
  // One byte too many is refused first; then exactly the limit is accepted in the same dialog,
  // which also shows that the error does not block a second choice.
  await file.upload(picture(MAX_DOCUMENT_FILE_SIZE + 1))
  await expect.element(dialog.getByRole('alert')).toHaveTextContent('File is too large')
  await file.upload(picture(MAX_DOCUMENT_FILE_SIZE))
  await expect.element(dialog.getByText('Selected: licence.png (3.00 MB)')).toBeVisible()
  await dialog.getByRole('button', { name: 'Upload New Document' }).click()
  await expect.element(dialog).not.toBeInTheDocument()

  await button(/^View details/).click()
  await expect.element(dialog.getByRole('img', { name: 'Racing licence preview' })).toBeVisible()
})

test('emptied notes are gone, and the file stays', async () => {
  const id = await addDocument({ notes: 'Valid until December' })
  await openApp('/documents')
  await button(/^Edit item/).click()
  // The type is fixed once a document is stored.
  await expect.element(dialog.getByLabelText('Document Type')).toBeDisabled()
  await dialog.getByLabelText('Notes').fill('')
  await button('Save Changes').click()
  await expect.element(dialog).not.toBeInTheDocument()
  const { data } = (await call('GET /documents/:id', { params: { id } })).data
  expect(data).not.toHaveProperty('notes')
  // Only the beginning is compared: 80 characters of base64 stand for the first 60 bytes. The end
  // would differ, because the uploaded file goes on with zeros where the pixel alone ends.
  expect(data?.imageData).toContain(pixel.slice(0, 80))
})

test('a refused change keeps what was typed', async () => {
  const id = await addDocument()
  await openApp('/documents')
  await button(/^Edit item/).click()
  // Deleted while the form is already open, so that saving is refused. Done earlier, there would
  // be no card to edit.
  await call('DELETE /documents/:id', { params: { id } })
  await dialog.getByLabelText('Document Title').fill('Licence 2027')
  await button('Save Changes').click()
  await expect.element(dialog.getByRole('alert')).toHaveTextContent('Failed to update document')
  await expect.element(dialog.getByLabelText('Document Title')).toHaveValue('Licence 2027')
})

test('a document is deleted after a question', async () => {
  await addDocument()
  await openApp('/documents')
  await button(/^Delete item/).click()
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect.element(page.getByText('Document deleted successfully')).toBeVisible()
  await expect.element(page.getByText("You haven't uploaded any documents yet.")).toBeVisible()
})
