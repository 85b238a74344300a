/*
 * Follows tires through purchase, use, analysis and archiving, and opens the chart, comparison and
 * wizard pages of the catalogue. The ridden tire gets its history from a session posted through
 * the API, and the figures expected on screen follow from that session, the length of the track
 * and the price of the tire.
 */
import { expect, test } from './journey'

test('two tires of the catalogue are bought at once', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await signIn()
  await page.goto('/tires')
  await button('View Official Catalog').click()
  await page.getByLabel('Filter Size').fill('180/60')
  await page.getByRole('radio', { name: 'Torvik Apex GP Medium' }).click()
  await expectAccessible()
  await button('Select').click()
  await page.getByLabel('Quantity').fill('2')
  await expectAccessible()
  await button('Create').click()
  // One form with a quantity of 2 has to create two tires.
  await expect(page.getByText('2 tires created successfully')).toBeVisible()
  await expectAccessible()
})

test('a ridden tire is looked into and put away', async ({ page, signIn, expectAccessible }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const { token, csrfToken } = await signIn()
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  async function send(path: string, data: object): Promise<string> {
    const reply = await page.request.post(`/api${path}`, { headers, data })
    return (await reply.json()).data.id
  }
  const trackId = await send('/tracks', { name: 'Brno', location: 'Brno', length: 5403 })
  const rearTireId = await send('/tires', { make: 'Torvik', model: 'GP', purchasePrice: 245 })
  const ride = { date: '2026-06-14T08:00:00Z', type: 'practice', airTemperature: 24 }
  const laps = { numberOfLaps: 12, bestLapTime: 128_412 }
  // Naming track and tire in one session is what gives the tire a distance as well as laps.
  await send('/sessions', { trackId, rearTireId, ...ride, ...laps })

  await page.goto('/tires')
  // 12 laps × 5,403 m = 64,836 m, shown as 64.8 km.
  await page.getByRole('cell', { name: '12 Laps / 64.8 km' }).click()
  await expect(page.getByText('€245.00')).toBeVisible()
  await expectAccessible()
  await button('Performance Analytics').click()
  // €245 over 12 laps is 20.416…, rounded to €20.42 per lap.
  await expect(page.getByText('€ 20.42')).toBeVisible()
  await expectAccessible()

  await page.goto('/tires')
  await page.getByRole('button', { name: /^Archive Tire / }).click()
  // The button in the list opens a dialog, and the button inside that dialog does the archiving.
  await page.getByRole('dialog').getByRole('button', { name: 'Archive Tire' }).click()
  await expect(page.getByText('Tire archived')).toBeVisible()
  // This rider owns one tire, so archiving it empties the list.
  await expect(page.getByText('No tires found.')).toBeVisible()
})

test('the catalogue is charted, compared and asked for the right tire', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  await signIn()
  for (const [path, search] of [
    ['/tire-temp-chart', 'Update Chart'],
    ['/tire-comparison', 'Apply Filters'],
    ['/tire-wizard', 'Find Tires'],
  ] as const) {
    await page.goto(path)
    await page.getByRole('button', { name: search }).click()
    // Several tires can match this text; `first()` avoids Playwright's error for a locator that
    // finds more than one element.
    await expect(page.getByText('Torvik Apex').first()).toBeVisible()
    await expectAccessible()
  }
})
