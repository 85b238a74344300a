/*
 * Drives the admin page in a browser through the life of a review copy: copying, correcting,
 * promoting and deleting. Tracks are created through trackService as the account that signed up
 * last, and the rest is done with clicks as an administrator. Each test also has the server call
 * refused once, to see that the dialog shows the reason and that a second try works.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { trackService } from '@/client/features/tracks/trackService'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'
import { drawnBrno } from '@/test/tracks'

/**
 * Matches the whole name, so a longer name that merely contains it does not count.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
/** A row's button, which also names its track. */
const rowButton = (name: string) => page.getByRole('button', { name })
const dialog = () => page.getByRole('dialog')

/**
 * The view is a pattern because its button may end with a count, as in "My Reviews (1)".
 */
async function openTracks(view: RegExp) {
  await page.getByRole('tab', { name: 'User Tracks' }).click()
  await page.getByRole('button', { name: view }).click()
}

test('a rider’s track is copied, corrected and promoted, and another rider imports its lines', async () => {
  // The random part makes the name unique, so the search and the later lookup among official
  // circuits find this track and no other.
  const name = `Airfield ${crypto.randomUUID().slice(0, 8)}`
  await signUp()
  await trackService.create({ ...drawnBrno, name })

  await openApp('/admin', { as: 'admin' })
  await openTracks(/User Submitted/)
  await page.getByPlaceholder('Search by name').fill(name)
  await rowButton('Copy for Review').click()
  await button('Create Copy & Edit').dblClick()
  await expect.element(page.getByLabelText('Length (meters)')).toHaveValue('5403')
  // The new length differs from the drawn one, so later steps can tell the corrected copy from the
  // rider's track.
  await page.getByLabelText('Length (meters)').fill('5410')
  await button('Save Changes').click()
  await expect.element(page.getByText('Track updated successfully')).toBeVisible()

  await page.getByRole('button', { name: 'back' }).click()
  await openTracks(/My Reviews \(1\)/) // a double click creates one copy
  await rowButton('Promote to Official').click()
  // The corrected 5410 metres, divided by 1000 and given two decimals.
  await expect.element(dialog()).toHaveTextContent('5.41 km')
  // Promotion fails until accept is called, so the first click shows the error and the second one
  // succeeds.
  const accept = refuse('post', 'There is one already', '/promote')
  await rowButton('Promote').click()
  await expect
    .element(dialog().getByRole('alert'))
    .toHaveTextContent('Failed to promote track: There is one already')
  accept()
  await rowButton('Promote').click()
  await expect.element(page.getByText('Track promoted to official!')).toBeVisible()
  await expect.element(page.getByText('No review copies yet')).toBeVisible()

  // Another rider takes over the official track. The list of this new account is expected to start
  // with the import, which is why its first entry is read.
  await signUp()
  const circuit = (await trackService.listOfficial()).find(({ Circuit }) => Circuit === name)
  await trackService.addOfficial(circuit!)
  const { gpsPolyline, startFinishLat1 } = drawnBrno
  const [own] = await trackService.list()
  // The length proves that the correction was published; the line and the start/finish point prove
  // that the geometry survived copying, promotion and import.
  expect(await trackService.get(own!.id)).toMatchObject({
    length: 5410,
    gpsPolyline,
    startFinishLat1,
  })
})

test('a copy that could not be deleted is still there, and the question says why', async () => {
  // The administrator creates the track, so it appears under My Reviews without being copied
  // first.
  await signUp({ role: 'ADMIN' })
  await trackService.create(drawnBrno)
  await openApp('/admin')
  await openTracks(/My Reviews/)
  await rowButton('Delete Review Copy').click()
  // The dialog has to stay open after the refusal, as the second click on Delete is made in the
  // same dialog.
  const accept = refuse('delete', 'Not today')
  await dialog().getByRole('button', { name: 'Delete' }).click()
  await expect.element(dialog()).toHaveTextContent('Failed to delete track: Not today')
  accept()
  await dialog().getByRole('button', { name: 'Delete' }).click()
  await expect.element(page.getByText('No review copies yet')).toBeVisible()
})
