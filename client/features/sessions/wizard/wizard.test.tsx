/*
 * These browser tests walk the real session wizard from the garage or a signed-up rider to the
 * stored sessions, and check both what the screen says and what the server keeps. Each prepares
 * its data through helpers or direct calls, opens the wizard, moves on with `next`, and reads the
 * result back with `sessions`. The third step takes laps, either typed or from a timing file. In
 * the lists compared here, the session stored last comes first and the prepared one last.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { r6, sheet } from '@/test/garage'
import { intercept } from '@/test/intercept'
import { openApp } from '@/test/openApp'
import { addSession, riderWithSetup, session, sessions, timingFile } from '@/test/sessions'
import { signUp } from '@/test/signUp'
import { brno } from '@/test/tracks'

/**
 * Exact names keep a query to one button, since by default a part of the name would match as well.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
const field = (name: string) => page.getByLabelText(name, { exact: true })

/** Makes the server refuse the session with these notes, once. */
function refuseOnce(notes: string) {
  // The interceptor removes itself with `accept` before it answers, so a second attempt with the
  // same notes reaches the server.
  const accept = intercept(({ body }) => {
    // Requests with other notes get no made-up answer, so the remaining sessions of a file can
    // still be stored.
    if (body?.notes !== notes) return
    accept()
    return Response.json({ success: false, message: 'The paddock is asleep' }, { status: 409 })
  })
}

/**
 * Clicks one after the other, as each step has to show its own button first. From the start, two
 * steps lead to the laps.
 */
async function next(steps = 1) {
  for (let step = 0; step < steps; step++) await button('Next').click()
}

test('a rider enters a session like the last one, and only what is new about it', async () => {
  // The tire pressure is never typed below, so finding 2.1 in the new session shows that it came
  // from the previous one. Minutes of 60 are refused and keep the rider on the step; 1 and 05 then
  // give 65,000 ms. The 17 timed laps are stored as 19 laps in total, and "21,5" with a comma
  // becomes 21.5.
  const ride = await riderWithSetup()
  await addSession({ ...ride, tirePressureIn: 2.1 })
  await openApp('/sessions/new')
  await next(2)
  await field('Timed Laps').fill('17')
  await field('Minutes').fill('60')
  await field('Seconds').fill('05')
  await next()
  await expect.element(page.getByText('Invalid format.')).toBeVisible()
  await field('Minutes').fill('1')
  await next()
  await button('Weather Conditions').click()
  await page.getByLabelText('Air Temp').fill('21,5')
  await button('Create Session').click()

  await expect.element(page.getByText('Session created successfully!')).toBeVisible()
  // The path is polled because it may change only after the message has appeared.
  await expect.poll(() => location.pathname).toBe('/sessions')
  const [latest] = await sessions()
  expect(latest).toMatchObject({
    ...ride,
    numberOfLaps: 19,
    bestLapTime: 65_000,
    airTemperature: 21.5,
    tirePressureIn: 2.1,
  })
})

test('the first session of all waits while its track is added, and what there is once is chosen', async () => {
  await signUp()
  // One motorcycle and one setup exist but no track, so the first step can't be passed yet. The
  // track is then added by a direct call while the wizard is left, and going back must bring both
  // the earlier choice of "Race" and the new track.
  const motorcycle = (await call('POST /motorcycles', { body: r6 })).data.data!
  await call('POST /setups', { body: { ...sheet, motorcycleId: motorcycle.id } })
  await openApp('/sessions/new')
  await page.getByLabelText('Session Type').selectOptions('Race')
  await next()
  await expect.element(page.getByText('Track is required.')).toBeVisible()
  await page.getByRole('link', { name: 'add one first' }).click()
  await expect.element(page.getByText('No tracks found.')).toBeVisible()
  await call('POST /tracks', { body: brno })
  history.back()
  await expect.element(page.getByLabelText('Session Type')).toHaveDisplayValue('Race')
  await expect.element(page.getByLabelText('Track')).toHaveDisplayValue('Brno - Brno')
  await next()
  await expect.element(page.getByLabelText('Setup')).toHaveDisplayValue(RegExp(sheet.name))
})

test('a file with three sessions makes three sessions, also when one of them fails at first', async () => {
  const ride = await riderWithSetup()
  await addSession(ride)
  await openApp('/sessions/new')
  await next(2)
  // Each null parts two sessions, giving best laps of 1:44.000, 1:43.000 and 1:41.500.
  const file = timingFile(['1:45.000', '1:44.000', null, '1:43.000', null, '1:42.000', '1:41.500'])
  await page.getByLabelText('Choose File').upload(file)
  await expect.element(page.getByText('Sessions to create: 3')).toBeVisible()
  refuseOnce('Session 2/3')
  await button('Create 3 Sessions').click()
  await expect.element(page.getByText('The paddock is asleep')).toBeVisible()
  // Only the refused session is left to create, while the final message counts all three.
  await button('Create 1 Session').click()
  await expect.element(page.getByText('Successfully created 3 sessions')).toBeVisible()

  const stored = await sessions()
  // The second session was stored last, on the retry, so its 103,000 ms lead the list; the null
  // belongs to the session prepared beforehand.
  expect(stored.map(({ bestLapTime }) => bestLapTime)).toEqual([103_000, 101_500, 104_000, null])
  expect((await session(stored[0]!.id)).notes).toBe('Session 2/3')
})

test('the laps of a file take the place of what would be typed', async () => {
  await addSession(await riderWithSetup())
  await openApp('/sessions/new')
  await next(2)
  // Times run from 1:40 to 1:49 and start again at 1:40, so the best of the 14 is 100,000 ms.
  const laps = Array.from({ length: 14 }, (_lap, index) => `1:4${index % 10}.000`)
  await page.getByLabelText('Choose File').upload(timingFile(laps))
  await expect.element(page.getByText('Preview (14 Laps)')).toBeVisible()
  // The rows are counted without a retry, which is why the preview's title is awaited first.
  // Eleven rows for 14 laps show that the preview is cut short.
  expect(page.getByRole('row').all()).toHaveLength(11)
  await expect.element(field('Timed Laps')).toBeDisabled()
  await next()
  await button('Create Session').click()
  await expect.element(page.getByText('Session created successfully!')).toBeVisible()
  const [latest] = await sessions()
  expect(latest).toMatchObject({ numberOfLaps: 14, bestLapTime: 100_000, lapStats: { count: 14 } })
})

test('out of a file with several riders comes her own session alone', async () => {
  await addSession(await riderWithSetup())
  await openApp('/sessions/new')
  await next(2)
  // The quotes keep the comma inside a name from splitting the column. The other rider is faster,
  // so a best lap of 101,000 ms proves that the right rows were taken.
  const rows = ['Rider,Lap,Lap Time', '"Novak, Petr",1,1:39.000', '"Lang, Mira",1,1:41.000']
  await page.getByLabelText('Choose File').upload(new File([rows.join('\n')], 'laps.csv'))
  await expect.element(page.getByRole('checkbox', { name: 'Lang, Mira' })).toBeChecked()
  await button('Create 1 Session').click()
  await expect.element(page.getByText('Successfully created 1 session')).toBeVisible()
  const stored = await sessions()
  expect(stored.map(({ bestLapTime }) => bestLapTime)).toEqual([101_000, null])
})
