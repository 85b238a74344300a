/*
 * Runs the event screens in a browser against the API: creating, duplicates, editing, deleting,
 * and taking over an available event. A test acts through the page as a user would, then reads the
 * events back through the API to check what was stored. The setup gives the account one track,
 * which plan uses to make events without the form.
 */
import { beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import type { NewEvent } from '@/contract/events'
import { liveIn } from '@/test/liveIn'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'
import { brno } from '@/test/tracks'

const button = (name: string | RegExp) => page.getByRole('button', { name })
/**
 * Reads the stored events, so that a check doesn't depend on what the page shows.
 */
const events = async () => (await call('GET /events', { query: {} })).data.data!

let trackId: string
// Signing up comes first, because the track is created for that account. The id is set before a
// test body runs, so plan can rely on it.
beforeEach(async () => {
  await signUp()
  trackId = (await call('POST /tracks', { body: brno })).data.data!.id
})

/**
 * The given fields are spread last and so replace the default track or date.
 */
const plan = (more: Partial<NewEvent> = {}) =>
  call('POST /events', { body: { trackId, startDate: '2031-06-14T10:00:00.000Z', ...more } })

test('a one-day event west of Greenwich is made once, on the day that was picked', async () => {
  // Set before the app opens, so that the form starts out in this time zone.
  await liveIn('America/Los_Angeles')
  await openApp('/events/new')
  await button('Create Custom Event').click()
  await expect.element(page.getByText('Please select a track.')).toBeVisible()

  await page.getByLabelText('Track').selectOptions('Brno')
  await page.getByLabelText('Organizer').fill('Early Apex')
  // The Swedish locale writes a day like 2031-06-14, which can be compared as text. The test
  // leaves the form's date alone, so today is expected.
  const today = new Date().toLocaleDateString('sv')
  // The double click tries to submit twice; the empty rest of the list below shows that one event
  // was made.
  await button('Create Custom Event').dblClick()
  await expect.poll(() => location.pathname).toBe('/events')
  const [event, ...more] = await events()
  expect(more).toEqual([])
  expect(event).toMatchObject({ organizer: 'Early Apex', endDate: null, price: null })
  // Converts the stored instant back to the local day. Midnight UTC on 14 June would be 17:00 on
  // 13 June in Los Angeles, so a start stored that way would fail here.
  expect(new Date(event!.startDate!).toLocaleDateString('sv')).toBe(today)
  await expect.element(page.getByText('Early Apex', { exact: true })).toBeVisible()
})

test('a duplicate is explained, and what was typed stays', async () => {
  // Today, because the form below keeps its own starting date and a duplicate needs the same day.
  const startDate = `${new Date().toLocaleDateString('sv')}T10:00:00.000Z`
  await plan({ organizer: 'Early Apex', startDate })
  await openApp('/events/new')
  await page.getByLabelText('Track').selectOptions('Brno')
  // Differs from the stored organizer in case alone, so the comparison has to ignore case.
  await page.getByLabelText('Organizer').fill('early apex')
  await button('Create Custom Event').click()
  await expect
    .element(page.getByText(/You already have an event with this track, date, and organizer/))
    .toBeVisible()
  await expect.element(page.getByLabelText('Organizer')).toHaveValue('early apex')
})

test('an emptied field is cleared, and only a change can be saved', async () => {
  const { id } = (await plan({ organizer: 'Early Apex', price: 120, info: 'Noise 98 dB' })).data
    .data!
  await openApp(`/events/${id}/edit`)
  const save = button('Update Event')
  await expect.element(save).toBeDisabled()
  await page.getByLabelText('Price (Optional)').fill('')
  await save.click()
  await expect.poll(() => location.pathname).toBe('/events')
  // The price must become null, while the fields that weren't touched keep their values.
  expect(await events()).toMatchObject([
    { price: null, organizer: 'Early Apex', info: 'Noise 98 dB' },
  ])
})

test('a refused deletion is told, and the event stays', async () => {
  await plan({ organizer: 'Early Apex' })
  await openApp('/events')
  await button('Delete').click()
  // Set after the dialog is opened and before the deletion is confirmed, so that the confirmed
  // request meets the refusal. Its text has to turn up in the message.
  refuse('delete', 'Not today')
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect.element(page.getByText('Failed to delete event: Not today')).toBeVisible()
  expect(await events()).toHaveLength(1)
})

test('an available event becomes an own one, with the official track it is at', async () => {
  await openApp('/events')
  await page.getByRole('link', { name: 'Slovakia Ring', exact: true }).click()
  await expect.element(page.getByText('€ 0.00')).toBeVisible()
  await button('Edit & Save to My Events').click()
  await page.getByLabelText('Save As:').selectOptions('Booked')
  await button('Save as Booked').click()
  await expect.element(page.getByText(/Track not found/)).toBeVisible()
  // The first save ended with the track not found. Picking the offered track lets the second one
  // succeed.
  await button(/Slovakia Ring.*Orechová Potôň/).click()
  await button('Save as Booked').click()
  await expect.poll(() => location.pathname).toBe('/events')
  expect(await events()).toMatchObject([
    {
      status: 'booked',
      price: null,
      organizer: 'Blue Kerb Club',
      track: { name: 'Slovakia Ring' },
    },
  ])
})
