/*
 * Checks the season figures on a phone-sized screen, and how the page behaves when a part of it
 * cannot be fetched. The first test builds its data through the API, from motorcycle to setup to
 * session, and then reads the sum on the dashboard and in the shared picture. The second blocks
 * the assets after the page has loaded, then lets them through again.
 */
import { r6, sheet } from './garage'
import { expect, test } from './journey'
import { brno } from './tracks'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

test('a rider sees how her season goes, and sends it round as a picture', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const { token, csrfToken } = await signIn()
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const add = async (path: string, data: object) => {
    const reply = await (await page.request.post(`/api${path}`, { headers, data })).json()
    // Some replies wrap the new record in `data` and others carry the id directly; both are taken.
    return reply.data?.id ?? reply.id
  }
  // The inner call runs first, because a setup needs the id of its motorcycle.
  const setupId = await add('/setups', { ...sheet, motorcycleId: await add('/motorcycles', r6) })
  const trackId = await add('/tracks', brno)
  // An hour ago, so that the session is already ridden.
  const date = new Date(Date.now() - 3_600_000).toISOString()
  const ride = { trackId, setupId, date, type: 'practice', numberOfLaps: 10 }
  await add('/sessions', { ...ride, bestLapTime: 128_412 })

  await page.goto('/dashboard')
  // Ten laps make 54 km, so one lap counts as about 5.4 km.
  await expect(page.getByText('54 km')).toBeVisible()
  await expectAccessible()
  await page.getByRole('button', { name: 'Share Stats' }).click()
  await page.getByRole('button', { name: 'All Time' }).click()
  await expect(page.getByRole('dialog').getByText('54 km')).toBeVisible()
  await expectAccessible()
  // The wait begins before the click, or a quick download could be missed.
  const picture = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Download' }).click()
  expect((await picture).suggestedFilename()).toMatch(/^dovezido-season-stats-story-\d+\.png$/)

  await page.goto('/analytics')
  await expect(page.getByText('Filter by Motorcycle').last()).toBeVisible()
  await expectAccessible()
})

test('what cannot be fetched leaves the screen alone, and comes once there is a line', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto('/dashboard')
  const share = page.getByRole('button', { name: 'Share Stats' })
  await share.waitFor()
  // Blocked only now: the dashboard already stands, and what fails is the part that the click asks
  // for.
  await page.route('**/assets/**', (route) => route.abort())
  await share.click()
  const dialog = page.getByRole('dialog')
  await expect(dialog).toContainText('This part could not be loaded')
  await expect(page.getByText('Season Overview')).toBeVisible()
  // With the line restored, the same dialog has to recover without a reload of the page.
  await page.unroute('**/assets/**')
  await dialog.getByRole('button', { name: 'Try again' }).click()
  await expect(dialog).toContainText('Share Season Stats')
})
