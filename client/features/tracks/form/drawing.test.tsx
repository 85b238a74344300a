/*
 * Drives the track form in a real browser and compares the map with what the services have stored.
 * The helpers click at pixel positions, read back where elements are drawn and wait for a stable
 * layout. The tests cover a round trip through saving and reloading, dragging a corner, a rider's
 * own sectors and drawing by keyboard.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'
import { drawnBrno } from '@/test/tracks'
import { cornerGeometryService } from '../cornerGeometryService'
import { trackService } from '../trackService'
import { sectorOverrideService } from './timing/sectorOverrideService'

const button = (name: string | RegExp) => page.getByRole('button', { name })
const map = () => page.getByRole('region', { name: 'Track map' })

/** Clicks on the map at these positions, in pixels from its upper left corner. */
async function press(...places: [x: number, y: number][]) {
  // Clicks run one after the other because their order decides which points form a line.
  for (const [x, y] of places) await map().click({ position: { x, y } })
}

/** Positions of the drawn elements, in pixels from the centre of the map. */
function drawn() {
  const middleOf = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect()
    return [x + width / 2, y + height / 2] as const
  }
  // Measured from the centre so that a map that has shifted or changed its size on the page can
  // still be compared. An element centred at 130, 80 in a map centred at 400, 300 gives "-270
  // -220".
  const [left, top] = middleOf(map().element())
  const things = map().element().querySelectorAll('.leaflet-marker-icon, path')
  const places = [...things].map((thing) => {
    const [x, y] = middleOf(thing)
    return `${Math.round(x - left)} ${Math.round(y - top)}`
  })
  // Sorted because the order of elements in the document may differ after a reload.
  return places.sort()
}

test('what is drawn lies where it was put after a reload, and a save changes nothing', async () => {
  const { unmount } = await openApp('/tracks/new', { as: 'rider' })
  await page.getByLabelText('Track Name').fill('Tor Poznań')
  await page.getByLabelText('Location').fill('Poznań')
  await page.getByLabelText('Length (m)').fill('4083')
  await button('Enter coordinates manually').click()
  // One coordinate has a decimal comma and the other a point, so both notations pass through the
  // form.
  await page.getByLabelText('Latitude').fill('52,4175')
  await page.getByLabelText('Longitude').fill('16.8075')
  await button('Set Start/Finish Line').click()
  await press([400, 200], [460, 240])
  await expect.element(button('Start/Finish ✓')).toBeVisible()
  await button('Sectors (0/9)').click()
  await press([200, 100], [240, 130], [600, 300], [630, 340])
  await button('Track Outline').click()
  await press([200, 110], [400, 90], [620, 320])
  const before = drawn()
  // Makes sure that the drawing is there before it serves as the reference; two empty maps would
  // also be equal.
  expect(before).toHaveLength(2 * 3 + 4)
  await button('Save').click()
  await expect.element(page.getByText('Track created successfully')).toBeVisible()

  await unmount()
  const [listed] = await trackService.list()
  const track = await trackService.get(listed!.id)
  await openApp(`/tracks/${track!.id}/edit`)
  await expect.element(map()).toBeVisible()
  // Polls because the map becomes visible before its contents are necessarily in place.
  await expect.poll(drawn).toEqual(before)
  await button('Save').click()
  await expect.poll(() => location.pathname).toBe('/tracks')
  // Saving without edits may alter the time stamp only. Coordinates that drift through conversion
  // or rounding would show up here.
  expect(await trackService.get(track.id)).toEqual({ ...track, updatedAt: expect.any(String) })
})

/** Opens a stored track as a user with access to preview features. */
async function openForPreview() {
  const { email } = await signUp()
  // Set before the app is opened, and removed after the test even if it fails, so that later tests
  // don't inherit the access.
  window.__ENV = { previewUserEmails: [email] }
  onTestFinished(() => {
    delete window.__ENV
  })
  const track = await trackService.create(drawnBrno)
  await cornerGeometryService.save(track.id, [
    { cornerNumber: 1, direction: 'L', apexLat: 49.2034, apexLng: 16.4446, cornerName: 'Omega' },
  ])
  await openApp(`/tracks/${track.id}/edit`)
  return track
}

/** Waits until the layout is stable, so that clicks hit the right place on slow machines. */
async function settled() {
  // The empty start value never equals a measurement, so at least two equal readings, 250 ms
  // apart, are needed.
  let before = ''
  await expect
    .poll(
      () => {
        const [last, now] = [before, JSON.stringify(map().element().getBoundingClientRect())]
        before = now
        return now === last
      },
      { interval: 250 },
    )
    .toBe(true)
}

test('a corner moves to where it is dropped, and back when the server refuses it', async () => {
  const { id } = await openForPreview()
  await button('Corners (1)').click()
  const corner = button('Omega')
  await expect.element(corner).toBeVisible()
  await settled()
  await corner.dropTo(map(), { targetPosition: { x: 300, y: 300 } })
  const apexLng = async () => (await cornerGeometryService.get(id)).corners[0]?.apexLng
  // The corner starts at longitude 16.4446, so a smaller stored value proves that the drop to the
  // left has reached the server. Only then is its place on the screen taken as the reference.
  await expect.poll(apexLng).toBeLessThan(16.444)
  const place = () => corner.element().getBoundingClientRect().x
  const stored = place()

  const save = vi.spyOn(cornerGeometryService, 'save')
  // Only the next save is refused. The first drop above has already gone through the real service.
  save.mockRejectedValueOnce(new Error('Please try again later'))
  onTestFinished(() => save.mockRestore())
  await settled()
  await corner.dropTo(map(), { targetPosition: { x: 700, y: 300 } })
  await expect.element(page.getByText('Please try again later')).toBeVisible()
  await expect.poll(place).toBe(stored)
})

test('a line of the rider’s own never replaces another one', async () => {
  const { id } = await openForPreview()
  await button('My sectors').click()
  await button('Sectors (1/9)').click()
  // Six clicks make three lines. They are stored as the rider's sectors 1 to 3, although the track
  // has a sector too, and that one remains the track's only sector.
  await press([200, 100], [240, 130], [600, 300], [630, 340], [700, 100], [740, 130])
  await expect.element(button('My sectors (3)')).toBeVisible()
  const { source, sectors } = await sectorOverrideService.get(id)
  expect([source, ...sectors.map(({ sectorNumber }) => sectorNumber)]).toEqual(['own', 1, 2, 3])
  expect((await trackService.get(id)).sectors).toHaveLength(1)
})

test('the keyboard draws too, in the middle of the map', async () => {
  await openForPreview()
  await button('Sectors (1/9)').click()
  // Keys reach the map only while it has the focus.
  map().element().focus()
  // Each Enter sets a point. The arrow key moves the map in between, so the two ends of the line
  // differ.
  await userEvent.keyboard('{Enter}{ArrowRight}{Enter}')
  await expect.element(button('Sectors (2/9)')).toBeVisible()
})
