import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'
import { brno } from '@/test/tracks'
import { cornerNotesService } from '../cornerNotesService'
import { trackService } from '../trackService'

const notes = (index: number) =>
  page.getByRole('textbox', { name: 'Notes', exact: true }).nth(index)
const notesOf = async (id: string) => (await cornerNotesService.get(id)).notes

test('nothing typed is lost while a save runs and another device changes the same notes', async () => {
  await signUp()
  const { id } = await trackService.create(brno)
  await openApp(`/tracks/${id}`)
  await page.getByRole('button', { name: 'Add Notes' }).click()
  await page.getByLabelText('Number of Corners').fill('3')
  await page.getByRole('button', { name: 'Create Notes' }).click()
  await notes(0).fill('Late apex')

  const { save } = cornerNotesService
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  const slow = vi.spyOn(cornerNotesService, 'save')
  onTestFinished(() => slow.mockRestore())
  slow.mockImplementationOnce((changes) => held.then(() => save(changes)))
  await notes(1).fill('Third gear')
  await page.getByRole('button', { name: 'Save' }).click()
  await notes(1).fill('Second gear')
  await save({ trackId: id, data: { notes: [{ cornerNumber: 3, notes: 'Typed on the phone' }] } })
  release()

  await expect.element(page.getByText('Corner notes saved successfully')).toBeVisible()
  await expect.element(notes(2)).toHaveValue('Typed on the phone')
  await expect.element(notes(1)).toHaveValue('Second gear')
  await expect.element(page.getByText('You have unsaved changes.')).toBeVisible()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(page.getByRole('button', { name: 'Save' })).toBeDisabled()
  expect((await notesOf(id)).map(({ notes }) => notes)).toEqual([
    'Late apex',
    'Second gear',
    'Typed on the phone',
  ])
})

test('notes that were not saved are still there after a look at the track', async () => {
  await signUp()
  const { id } = await trackService.create(brno)
  await cornerNotesService.configure({
    trackId: id,
    config: { numberOfCorners: 3, cornerNoteType: 'simple' },
  })
  await openApp(`/tracks/${id}`)
  await page.getByRole('link', { name: 'View Notes' }).click()
  await notes(0).fill('Late apex')
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await page.getByRole('link', { name: 'View Notes' }).click()
  await expect.element(notes(0)).toHaveValue('Late apex')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(page.getByText('Corner notes saved successfully')).toBeVisible()
  expect((await notesOf(id))[0]).toMatchObject({ notes: 'Late apex' })
})
