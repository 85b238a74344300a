/*
 * Checks that saving at the same time, or repeatedly, neither loses nor duplicates data. One
 * account is used from two places: the page, and `askAs`, which sends requests with that account's
 * token. The first test changes a record by request while its form is open; the second cuts off a
 * reply and presses Save again.
 */
import type { Page } from '@playwright/test'
import { r6, sheet } from './garage'
import { expect, test } from './journey'
import type { Account } from './newAccount'
import { brno } from './tracks'

const headersOf = ({ token, csrfToken }: Account) => ({
  authorization: `Bearer ${token}`,
  'x-csrf-token': csrfToken,
})

/** Sends requests to the API like a user on another device. */
const askAs = (page: Page, by: Account) => ({
  // Returns `data` where the reply has it and the whole body otherwise, so callers can read `id`
  // either way. `put` below hands back the raw response instead.
  post: async (path: string, data: object) => {
    const reply = await page.request.post(`/api${path}`, { headers: headersOf(by), data })
    const body = await reply.json()
    return body.data ?? body
  },
  put: (path: string, data: object) =>
    page.request.put(`/api${path}`, { headers: headersOf(by), data }),
  get: async (path: string) => {
    const reply = await page.request.get(`/api${path}`, { headers: headersOf(by) })
    const body = await reply.json()
    return body.data ?? body
  },
})

test('two people on one record keep what each of them changed', async ({ page, signIn }) => {
  const elsewhere = askAs(page, await signIn())
  const { id: motorcycleId } = await elsewhere.post('/motorcycles', r6)
  const job = { motorcycleId, type: 'OIL_CHANGE', date: '2026-05-02', odometer: 11_000 }
  // `member` is the API's name for the form's `field`, and `meanwhile` changes other members of
  // the same record.
  const records = [
    {
      path: `/setups/${(await elsewhere.post('/setups', { ...sheet, motorcycleId })).id}`,
      field: 'Setup Name',
      member: 'name',
      save: 'Update Setup',
      meanwhile: { frontCompression: 7 },
    },
    {
      path: `/motorcycles/${motorcycleId}`,
      field: 'Nickname',
      member: 'nickname',
      save: 'Update',
      meanwhile: { chain: 'New 520' },
    },
    {
      path: `/tracks/${(await elsewhere.post('/tracks', brno)).id}`,
      field: 'Track Name',
      member: 'name',
      save: 'Save',
      meanwhile: {
        trackDirection: 'clockwise',
        gpsPolyline: [
          [49.2, 16.4],
          [49.3, 16.5],
        ],
      },
    },
  ]
  for (const { path, field, member, save, meanwhile } of records) {
    await page.goto(`${path}/edit`)
    await page.getByLabel(field).fill('Typed here')
    // Sent after the form was filled and before it is saved, so the form still holds the old
    // values. If saving wrote those back, this change would be undone: the setup must end with
    // `frontCompression` 7 and the name `Typed here`.
    await elsewhere.put(path, meanwhile)
    await page.getByRole('button', { name: save, exact: true }).click()
    // Leaving the edit address shows that saving is over; reading the record earlier could miss
    // it.
    await expect(page).not.toHaveURL(/edit$/)
    expect(await elsewhere.get(path)).toMatchObject({ [member]: 'Typed here', ...meanwhile })
  }

  const { id } = await elsewhere.post('/maintenance-records', job)
  await page.goto(`/motorcycles/${motorcycleId}`)
  await page.getByRole('button', { name: /^Edit \d/ }).click()
  await page.getByLabel('Service Provider').fill('Typed here')
  await elsewhere.put(`/maintenance-records/${id}`, { cost: 89 })
  await page.getByRole('button', { name: 'Update Record' }).click()
  await expect(page.getByText('Maintenance record saved')).toBeVisible()
  expect(await elsewhere.get(`/maintenance-records/${id}`)).toMatchObject({
    serviceProvider: 'Typed here',
    cost: 89,
    odometer: 11_000,
  })
})

test('what is pressed twice, and again after a lost reply, is there once', async ({
  page,
  signIn,
}) => {
  const elsewhere = askAs(page, await signIn())
  // the first reply is lost
  let isLost = false
  await page.route('**/api/tracks', async (route) => {
    if (route.request().method() !== 'POST' || isLost) return route.continue()
    // Set before the request is passed on, so that a second POST arriving meanwhile goes through
    // untouched.
    isLost = true
    // `fetch` lets the server handle the request, then `abort` drops the reply: the track can
    // exist already while the browser sees a failed connection.
    await route.fetch()
    await route.abort()
  })
  await page.goto('/tracks/new')
  await page.getByLabel('Track Name').fill('Home straight')
  await page.getByLabel('Location (city').fill('Poznan')
  await page.getByLabel('Length (m)').fill('4083')
  await page.getByRole('button', { name: 'Save' }).dblclick()
  await expect(page.getByText('No connection to the server.')).toBeVisible()
  await page.getByRole('button', { name: 'Save' }).dblclick()
  await expect(page.getByText('Track created successfully')).toBeVisible()
  // Save was pressed four times, twice before and twice after the error message, and one track
  // must result.
  expect(await elsewhere.get('/tracks')).toHaveLength(1)
})
