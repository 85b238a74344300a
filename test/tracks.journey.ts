/*
 * Takes a circuit from the official list into a rider's own, adds corner notes and a print view,
 * then draws a second track by hand. An administrator first gives the official track a
 * start/finish line; the second `signIn` turns the page over to a rider, who imports that track
 * and should find the line on it.
 */
import { expect, test } from './journey'

test('a circuit is drawn for all, imported, noted corner by corner and printed', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  // Without `exact`, part of a name is enough to match, which is why `last()` is added where
  // several buttons can fit.
  const button = (name: string) => page.getByRole('button', { name })
  // Clicks in the given order at pixels counted from the upper left corner of the map. What the
  // clicks draw depends on the button pressed before: the start/finish line or the outline.
  async function draw(...places: [x: number, y: number][]) {
    const map = page.getByRole('region', { name: 'Track map' })
    for (const [x, y] of places) await map.click({ position: { x, y } })
  }

  const { token } = await signIn({ role: 'ADMIN' })
  const headers = { authorization: `Bearer ${token}` }
  const officials = await page.request.get('/api/admin/tracks/official', { headers })
  const { data }: { data: { id: string; location: string }[] } = await officials.json()
  await page.goto(`/admin/tracks/${data.find(({ location }) => location === 'Brno')?.id}/edit`)
  await button('Draw S/F Line').click()
  await draw([300, 200], [340, 240])
  await button('Save Changes').click()
  await expect(page.getByText('Track updated successfully')).toBeVisible()
  await expectAccessible()

  await signIn()
  await page.goto('/tracks')
  await expectAccessible()
  await button('Import Official Tracks').last().click()
  // Lower case and a trailing space must not keep the search from finding Brno.
  await page.getByRole('searchbox').fill('brno ')
  await button('Add track to my tracks').click()
  await expect(button('Add track to my tracks')).toBeDisabled()
  await expectAccessible()
  await button('Close').last().click()
  await page.getByRole('link', { name: 'Automotodrom Brno' }).click()
  await button('Edit').click()
  // The tick shows that the administrator's line came along with the import.
  await expect(button('Start/Finish ✓')).toBeVisible()
  await expectAccessible()

  await page.goBack()
  await expectAccessible()
  await button('Add Notes').click()
  await page.getByLabel('Number of Corners').fill('12')
  await expectAccessible()
  await button('Create Notes').click()
  // The highest corner that the 12 entered above should produce.
  await button('Corner 12').click()
  await page.getByLabel('Notes', { exact: true }).last().fill('Brake at the bridge')
  await expectAccessible()
  await button('Save').click()
  await expect(page.getByText('Corner notes saved successfully')).toBeVisible()
  await page.goto(`${page.url()}/print`)
  await expect(page.getByText('Brake at the bridge')).toBeVisible()
  await expectAccessible()
  await page.emulateMedia({ media: 'print' })
  await expect(page.getByRole('navigation')).toBeHidden()
  await expect(button('Print')).toBeHidden()

  // The print layout would otherwise stay on, with the navigation hidden, for the rest of the
  // test.
  await page.emulateMedia({ media: 'screen' })
  await page.goto('/tracks')
  await button('Add Track Manually').click()
  await page.getByLabel('Track Name').fill('Home straight')
  await page.getByLabel('Location (city').fill('Poznan')
  await page.getByLabel('Length (m)').fill('4083')
  await button('Find Coordinates').click()
  await button('Tor Poznań').click()
  await button('Set Start/Finish Line').click()
  await draw([200, 200], [240, 230])
  await button('Track Outline').click()
  await draw([100, 150], [300, 120], [500, 300])
  await expectAccessible()
  await button('Save').click()
  await page.getByRole('link', { name: 'Home straight' }).click()
  await button('Edit').click()
  // Three points for the three clicks after Track Outline; the two clicks of the start/finish line
  // are not counted.
  await expect(button('Track Outline (3 pts)')).toBeVisible()

  await page.goto('/analytics/tracks')
  // This rider has tracks but has entered no sessions, so there is nothing to analyse.
  await expect(page.getByText('No track data available.')).toBeVisible()
  await expectAccessible()
})
