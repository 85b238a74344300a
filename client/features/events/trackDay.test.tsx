/*
 * Tests the page of an event in the browser, from planning it through the day itself to the time
 * after. Before each test a rider with a setup is created, and plan stores an event whose distance
 * from today normally decides the phase the page shows. Several tests act through the visible
 * controls and then read the stored data back through the API, so a message on the screen does not
 * count as saved. Where a request has to fail, refuse is called before the click, and the function
 * it returns lets the requests through again.
 */
import { useState } from 'react'
import { beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import type { EventPhase, NewEvent } from '@/contract/events'
import { openApp } from '@/test/openApp'
import { openPart } from '@/test/openPart'
import { refuse } from '@/test/refuse'
import { addSession, riderWithSetup } from '@/test/sessions'
import { drawnBrno } from '@/test/tracks'
import { readsAround } from './eventReads'
import { eventService } from './eventService'
import { EventPhaseHub } from './hub/EventPhaseHub'

const button = (name: string | RegExp) => page.getByRole('button', { name })

/**
 * Filled anew before each test. plan takes the track from it, so plan can only be called inside a
 * test.
 */
let garage: Awaited<ReturnType<typeof riderWithSetup>>
beforeEach(async () => {
  garage = await riderWithSetup()
})

/** Noon, this many days from now. */
const noon = (days: number) => {
  const date = new Date()
  // setDate carries over the end of a month: in one of 31 days, the 30th plus 3 is the 2nd of the
  // next month.
  date.setDate(date.getDate() + days)
  // Noon is far from both midnights, so for offsets below twelve hours the UTC date in the result
  // is still the local one: 12:00 at UTC+2 becomes 10:00Z.
  date.setHours(12, 0, 0, 0)
  return date.toISOString()
}

async function plan(days: number, more: Partial<NewEvent> = {}) {
  const { trackId } = garage
  // What a test passes in more is spread last and wins, so a startDate given there makes days
  // irrelevant.
  const body = { trackId, organizer: 'Early Apex', startDate: noon(days), ...more }
  return (await call('POST /events', { body })).data.data!.id
}

const addTire = async (model: string) =>
  (await call('POST /tires', { body: { make: 'Torvik', model, orientation: 'Front' } })).data.data!

test('a tire changed on the day is saved first, then written into the records, each once', async () => {
  const id = await plan(0)
  const [old, fresh] = [await addTire('Apex GP'), await addTire('Kata')]
  const motorcycle = (await call('GET /motorcycles', { query: {} })).data.data![0]!
  // Setup and rear tire stay the same throughout, so the front tire is the only difference and one
  // record is expected.
  const set = { motorcycleId: motorcycle.id, setupId: garage.setupId, rearTireId: null }
  await call('POST /events/:id/equipment/actual', {
    params: { id },
    body: { ...set, frontTireId: old.id },
  })
  const records = async () =>
    (await call('GET /maintenance-records/motorcycle/:id', { params: { id: motorcycle.id } })).data
      .data!

  // The double click confirms twice on purpose: the second click must not send the change again,
  // which the single record at the end proves.
  const change = async () => {
    await button('Save Selection').click()
    await button('Confirm Tire Change').dblClick()
  }

  const first = await openApp(`/events/${id}`)
  await page.getByLabelText('Front Tire').selectOptions(fresh.id)
  // A decimal comma is accepted: 89,50 appears as € 89.50 in the message and is stored as 89.5.
  await page.getByLabelText('Cost').fill('89,50')
  await page.getByLabelText('Reason').fill('Worn out')
  // Only the equipment request is refused, so a record written too early would get through and
  // show up in the list that has to be empty below.
  const acceptTires = refuse('post', 'Not today', '/equipment/actual')
  await change()
  await expect
    .element(page.getByText('Failed to save equipment selection: Not today'))
    .toBeVisible()
  await expect.element(page.getByLabelText('Reason')).toHaveValue('Worn out')
  expect(await records()).toEqual([])

  acceptTires()
  // This time the equipment is saved and the record fails. The message has to repeat reason and
  // cost, because no record holds them yet.
  const acceptRecords = refuse('post', 'Not today', '/maintenance-records')
  await change()
  await expect
    .element(page.getByText(/not in the maintenance records yet: Not today.*Worn out.*€ 89.50/))
    .toBeVisible()

  await first.unmount() // simulates a phone that discarded the page
  // The unwritten record must outlive the component: the newly opened page still has to name it
  // and offer the retry.
  await openApp(`/events/${id}`)
  await expect.element(page.getByText(/not in the maintenance records yet.*Worn out/)).toBeVisible()
  acceptRecords()
  await button('Retry').click()
  await expect.element(page.getByText('Tire Changes During Event')).toBeVisible()
  // toMatchObject also compares the length of arrays, so a second record from a double click or
  // from the retry would fail here.
  expect(await records()).toMatchObject([
    {
      type: 'TIRE_CHANGE',
      cost: 89.5,
      description: `Front: ${old.uniqueID} - Torvik Apex GP → ${fresh.uniqueID} - Torvik Kata | Reason: Worn out`,
    },
  ])
})

// The columns are the phase for the title, the days from today and the number of reads that
// readsAround has to return.
test.each([
  ['planned', 3, 2],
  ['being ridden', 0, 4],
  ['over', -1, 3],
])(
  'the page of an event that is %s reads what is asked for ahead of it',
  async (_, days, count) => {
    const { id: trackId } = (await call('POST /tracks', { body: drawnBrno })).data.data!
    const id = await plan(days, { trackId })
    const event = (await call('GET /events/:id', { params: { id } })).data.data!
    // A placeholder in a read is replaced by the track's id and /api is put in front, which gives
    // the addresses as the browser records them.
    const ahead = readsAround(event).map((read) => `/api${read.replace(/:\w+/, trackId)}`)
    expect(ahead).toHaveLength(count)
    // Forgets the requests made while preparing the event, which would otherwise pass as reads of
    // the page.
    performance.clearResourceTimings()
    await openApp(`/events/${id}`)
    const asked = () =>
      performance.getEntriesByType('resource').map(({ name }) => name.replace(location.origin, ''))
    // Requests come in over time and in no fixed order, so this polls until the expected ones are
    // there. Further requests are allowed.
    await expect.poll(asked).toEqual(expect.arrayContaining(ahead))
  },
)

test('what is planned stays as it is while the garage loads, and goes with its motorcycle', async () => {
  const id = await plan(3)
  const { setupId } = garage
  const motorcycle = (await call('GET /motorcycles', { query: {} })).data.data![0]!
  const set = { motorcycleId: motorcycle.id, setupId, frontTireId: null, rearTireId: null }
  await call('POST /events/:id/equipment/planned', { params: { id }, body: set })
  await openApp(`/events/${id}`)
  await expect.element(page.getByLabelText('Setup')).toHaveValue(setupId)
  await expect.element(button('Save Selection')).toBeDisabled()
  await expect.element(page.getByRole('tab', { name: 'Active' })).toBeDisabled()

  // Without a motorcycle the setup has to go as well, and both are checked as null in the stored
  // plan, not just as empty fields.
  await page.getByLabelText('Motorcycle').selectOptions('None')
  await expect.element(page.getByLabelText('Setup')).toHaveValue('')
  await button('Save Selection').click()
  await expect.element(page.getByText('Equipment selection saved')).toBeVisible()
  const { planned } = (await call('GET /events/:id/equipment', { params: { id } })).data
  expect(planned).toMatchObject({ motorcycleId: null, setupId: null })
})

test('suggestions are added to the checklist once, and what is refused stays in the dialog', async () => {
  const id = await plan(3)
  const body = { name: 'Transponder' }
  await call('POST /checklist', { body })
  await openApp(`/events/${id}`)
  await button('AI Suggest').click()
  const dialog = page.getByRole('dialog')
  await expect.element(dialog.getByText('It is on your own checklist.')).toBeVisible()
  // This takes the group out of the selection, which is why no post_event item may be stored and
  // the group is offered again later.
  await dialog.getByRole('checkbox', { name: /^After the event/ }).click()
  const accept = refuse('post', 'Not today')
  await dialog.getByRole('button', { name: /Add to checklist/ }).click()
  await expect.element(page.getByText('Something went wrong: Not today')).toBeVisible()
  accept()
  await dialog.getByRole('button', { name: /Add to checklist/ }).click()
  await expect.element(dialog).not.toBeInTheDocument()
  const items = (await call('GET /events/:id/checklist', { params: { id } })).data
  expect(items.map(({ name }) => name)).toContain('Transponder')
  // every is also true for an empty list. The check before it makes sure that something was
  // stored.
  expect(items.every(({ category }) => category !== 'post_event')).toBe(true)

  await button('AI Suggest').click()
  await expect.element(dialog.getByText('After the event (1)')).toBeVisible()
  await expect.element(dialog.getByText('Transponder')).not.toBeInTheDocument()
})

test('on the day an item goes to the pit stops, and a refused one comes back into the field', async () => {
  const id = await plan(0)
  await openApp(`/events/${id}`)
  const field = page.getByLabelText('Add item...')
  const accept = refuse('post', 'Not today', '/checklist')
  await field.fill('Tire warmers on')
  await button(/^Add$/).click()
  await expect.element(page.getByText('Failed to add item: Not today').first()).toBeVisible()
  await expect.element(field).toHaveValue('Tire warmers on')
  accept()
  await button(/^Add$/).click()
  const tick = page.getByRole('checkbox', { name: 'Tire warmers on' })
  await tick.click()
  await expect.element(page.getByText('1/1')).toBeVisible()
  // It is the event's only item, as the 1/1 on the page shows, and being added on the day puts it
  // into at_track.
  const [item] = (await call('GET /events/:id/checklist', { params: { id } })).data
  expect(item).toMatchObject({ category: 'at_track', isChecked: true })
})

test('notes belong to their phase, and a pinned one comes first', async () => {
  const id = await plan(-1)
  const note = { phase: 'completed', type: 'user_note' } as const
  await call('POST /events/:id/notes', { params: { id }, body: { ...note, content: 'Older' } })
  // This note is of another phase than the one shown, so the page must leave it out: two articles
  // are counted at the end, not three.
  await call('POST /events/:id/notes', {
    params: { id },
    body: { ...note, phase: 'active', content: 'Of the day itself' },
  })
  await openApp(`/events/${id}`)
  await button('Add Note').click()
  await expect.element(button('Save')).toBeDisabled()
  await page.getByLabelText('Content').fill('Brake later into turn 1')
  await button('Save').click()
  const notes = page.getByRole('article')
  await expect.element(notes.first()).toHaveTextContent('Brake later into turn 1')
  // The newer note stands first until the older one, at index 1, is pinned and moves ahead of it.
  await notes.nth(1).getByRole('button', { name: 'Pin' }).click()
  await expect.element(notes.first()).toHaveTextContent('Older')
  expect(notes.elements()).toHaveLength(2)
})

test('sessions of two days can be looked at day by day', async () => {
  // Fixed dates replace the day before today, so that the button can be found by its date.
  const id = await plan(-1, { startDate: '2026-06-14T10:00:00Z', endDate: '2026-06-15T10:00:00Z' })
  const { trackId, setupId } = garage
  const ridden = { trackId, setupId, eventId: id }
  await addSession({ ...ridden, numberOfLaps: 1 })
  await addSession({
    ...ridden,
    numberOfLaps: 9,
    bestLapTime: 128_412,
    date: '2026-06-15T08:20:00Z',
  })
  await openApp(`/events/${id}`)
  await button(/15 Jun/).click()
  // 128,412 ms are two minutes (120,000) and 8.412 seconds, hence 2:08.412.
  await expect.element(page.getByRole('link', { name: /Best: 2:08.412.*9 laps/ })).toBeVisible()
  await expect.element(page.getByText('1 lap', { exact: true })).not.toBeInTheDocument()
  // The heading keeps counting the sessions of both days while the list shows only one.
  await expect.element(page.getByText('Event Sessions (2)')).toBeVisible()
})

test('an event whose days are moved ahead is prepared again', async () => {
  const event = await eventService.get(await plan(0))
  // Changes nothing but the phase while the hub stays mounted, so the hub has to follow the new
  // prop and not keep the phase it started with.
  function Moved() {
    const [phase, setPhase] = useState<EventPhase>('active')
    return (
      <>
        <button onClick={() => setPhase('preparation')}>Move</button>
        <EventPhaseHub event={event} phase={phase} />
      </>
    )
  }
  await openPart(<Moved />)
  await expect.element(page.getByText('Current Equipment')).toBeVisible()
  await button('Move').click()
  await expect.element(page.getByText('Planned Equipment')).toBeVisible()
})
