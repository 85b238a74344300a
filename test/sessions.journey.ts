/*
 * Walks the four steps of the form for a new session on a phone-sized screen and then checks what
 * the server stored. The motorcycle, setup and track go in through the API first, because the form
 * offers them for selection. The saved session is read back through the API, and its id opens the
 * edit page.
 */
import { r6, sheet } from './garage'
import { expect, test } from './journey'
import { brno } from './tracks'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

test('a rider comes in from the track and enters the ride on her phone', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const { token, csrfToken } = await signIn()
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const add = async (path: string, data: object) => {
    const reply = await (await page.request.post(`/api${path}`, { headers, data })).json()
    // The id sits under `data` in some replies and at the top level in others, so both places are
    // tried.
    return reply.data?.id ?? reply.id
  }
  const motorcycleId = await add('/motorcycles', r6)
  await add('/setups', { ...sheet, motorcycleId })
  await add('/tracks', brno)

  await page.goto('/sessions/new')
  await page.getByLabel('Track').selectOption('Brno - Brno')
  await expectAccessible()
  await button('Next').click()
  await page.getByLabel('Setup').selectOption('Brno hot (Yamaha YZF-R6)')
  await expectAccessible()
  await button('Next').click()
  await page.getByLabel('Timed Laps').fill('11')
  await page.getByLabel('Minutes').fill('2')
  await page.getByLabel('Seconds', { exact: true }).fill('8')
  await page.getByLabel('Milliseconds').fill('412')
  await expectAccessible()
  await button('Next').click()
  await button('Tire Pressures (bar)').click()
  await page.getByLabel('Front In').fill('2,1')
  await expectAccessible()
  await button('Create Session').click()
  await expect(page.getByText('Session created successfully!')).toBeVisible()

  const { data } = await (await page.request.get('/api/sessions', { headers })).json()
  // 11 timed laps are stored as 13, two more than entered. 2 min 8 s 412 ms becomes 120,000 +
  // 8,000 + 412 = 128,412 ms, and the decimal comma in 2,1 is read as 2.1.
  expect(data).toMatchObject([{ numberOfLaps: 13, bestLapTime: 128_412, tirePressureIn: 2.1 }])
  await page.goto(`/sessions/${data[0].id}/edit`)
  await button('Add Lap').click()
  await expect(page.getByLabel('Time of lap 1')).toHaveValue('') // nobody rode it yet
  await expectAccessible()
})
