/*
 * Opens the dashboard for a rider with one race session and an event today at the same track, then
 * checks the text of its panels. One request is refused at first, which also covers the error
 * message and the retry.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { noonOf } from '@/client/features/events/eventDays'
import { today } from '@/client/ui/formats/calendarDay'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { addSession, riderWithSetup } from '@/test/sessions'

/** Waits until a panel contains these words. */
const says = (title: string, words: RegExp) =>
  expect
    .poll(() => {
      // The section around the heading is the panel; polling repeats the lookup until its content
      // has loaded.
      const heading = page.getByRole('heading', { name: title, exact: true })
      return heading.element().closest('section')?.textContent
    })
    .toMatch(words)

test('the next event comes with what was ridden at its track; what cannot be read says so', async () => {
  const ride = await riderWithSetup()
  await addSession({ ...ride, bestLapTime: 128_412, numberOfLaps: 12, type: 'race' })
  const event = { trackId: ride.trackId, startDate: noonOf(today()), organizer: 'Early Apex Days' }
  await call('POST /events', { body: event })
  // Refused before the app opens, so that the first request already fails; `accept` must come
  // before the click on Retry.
  const accept = refuse('get', 'Not today', '/spare-parts/stats')
  await openApp('/dashboard')

  await expect.element(page.getByRole('heading', { name: 'Mira Lang' })).toBeVisible()
  await expect.element(page.getByRole('heading', { name: 'Brno', exact: true })).toBeVisible()
  // 128,412 ms are 2 minutes and 8.412 seconds.
  await says('Event Hub', /Active Event.*2:08\.412/)
  await says('Event Hub', /Sessions1Laps12/)
  await says('Upcoming Oil Services', /Yamaha YZF-R6Due in \d+ km/)
  await says('Recent Sessions', /Brno hot · Best: 2:08\.412Race12 laps/)
  await says('Season Overview', /1Tracks1Sessions64 km/)
  await says('Inventory Alerts', /statistics: Not today/)
  accept()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect.element(page.getByText('All spare parts are adequately stocked')).toBeVisible()
})
