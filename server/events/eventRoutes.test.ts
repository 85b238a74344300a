/*
 * Tests the event routes by sending requests to a served app, as a rider, a mechanic or a
 * stranger. Before each test a new rider joins a newly served app and adds one track, to which
 * plan() adds events. Where a state cannot be reached by a request, or is quicker to set up
 * directly, a test writes to the app's database and then checks what the routes make of it.
 */
import { beforeEach, expect, test } from 'vitest'
import type { AvailableEvent } from '@/contract/events'
import { r6, share, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

let rider: Person
let trackId: string
beforeEach(async () => {
  rider = await join(await serve())
  trackId = (await rider.post('/tracks', brno)).body.data.id
})

/**
 * 10:00 UTC is noon in Central Europe in summer, and the day is the same in UTC.
 */
const noon = (day: string) => `${day}T10:00:00.000Z`

/**
 * Creates an event on 14 June 2026 unless told otherwise. It returns the event, or the message if
 * the server refused, so tests can compare either with one call.
 */
async function plan(more: object = {}) {
  const reply = await rider.post('/events', { trackId, startDate: noon('2026-06-14'), ...more })
  return reply.body.data ?? reply.body.message
}

test('an event contains its track; an update keeps missing fields and clears those that are null', async () => {
  const event = await plan({ organizer: ' Early Apex ', price: 0, url: 'https://apex.example' })
  expect(event).toMatchObject({
    organizer: 'Early Apex',
    price: 0,
    endDate: null,
    status: 'interested',
    track: { id: trackId, name: 'Brno', length: 5403 },
  })
  const path = `/events/${event.id}`
  const changed = await rider.put(path, { status: 'booked', url: null })
  // Comparing with the whole earlier event shows that the organizer, price and dates survived an
  // update that did not mention them.
  expect(changed.body.data).toEqual({ ...event, status: 'booked', url: null })
  // The request has no start, so the server must compare the new end with the stored 14 June.
  expect((await rider.put(path, { endDate: noon('2026-06-13') })).body.message).toBe(
    'End date cannot be before start date.',
  )
})

// Each row overrides one field of a valid event. The 32nd day is counted with both ends: 14 to 30
// June is 17 days, and 15 days in July make 32. An undefined trackId is dropped from the JSON, so
// the server sees no track at all.
test.each([
  ['a URL that runs a script', { url: 'javascript:alert(1)' }, /^Please enter a valid URL.$/],
  ['no day', { startDate: null }, /^Start date is required.$/],
  ['a negative price', { price: -1 }, /^Price must be non-negative.$/],
  ['no track', { trackId: undefined }, /^Please select a track.$/],
  ['an early end', { endDate: noon('2026-06-13') }, /^End date cannot be before start date.$/],
  ['a 32nd day', { endDate: noon('2026-07-15') }, /^An event can last 31 days at most$/],
  ['a day long ago', { startDate: noon('1999-12-31') }, /^Enter a date between 2000 and 20\d\d$/],
  ['a mistyped year', { startDate: noon('2206-06-14') }, /^Enter a date between 2000 and/],
])('an event with %s is refused', async (_what, wrong, message) => {
  expect(await plan(wrong)).toMatch(message)
  // A refusal must not leave a half-created event behind.
  expect((await rider.get('/events')).body.data).toEqual([])
})

test('the same track, day and organiser again is a duplicate', async () => {
  await plan({ organizer: 'Early Apex' })
  // Differs from the first event just in letter case and a trailing space, which do not make it
  // another organiser.
  expect(await plan({ organizer: 'EARLY APEX ', startDate: noon('2026-06-14') })).toBe(
    'duplicateEvent',
  )
  // A change of day or of organiser alone is enough for a separate event.
  expect(await plan({ organizer: 'Early Apex', startDate: noon('2026-06-15') })).toHaveProperty(
    'id',
  )
  expect(await plan({ organizer: 'Blue Kerb' })).toHaveProperty('id')
})

test('an event at an official track adds that track to the rider, once', async () => {
  // The length sent by the client has no effect: the 4212 expected below comes from the server's
  // own list.
  const circuit = { Circuit: 'Autodrom Most', Location: 'Most', Length: 'ignored' }
  const first = await plan({ trackId: undefined, officialTrackData: circuit })
  expect(first.track).toMatchObject({ name: 'Autodrom Most', length: 4212, latitude: 50.5194 })
  const next = { startDate: noon('2026-07-01'), trackId: undefined, officialTrackData: circuit }
  expect((await plan(next)).trackId).toBe(first.trackId)
  // Brno from the setup and one Autodrom Most, although two events were planned there.
  expect((await rider.get('/tracks')).body.data).toHaveLength(2)
  expect(
    await plan({ trackId: undefined, officialTrackData: { Circuit: 'Nowhere', Location: '' } }),
  ).toBe('This track is not in the official list')
})

// Events are stored at noon but mean whole days, so a range reaches half a day further at both
// ends. In the last row the start 22:30 on the 14th becomes 10:30, just after that day's event at
// 10:00. The end 21:30 on the 15th becomes 09:30 on the 16th, just before the next one, so nothing
// is found.
test.each([
  ['', ['14th', '16th to 18th', '20th']],
  ['status=booked', ['20th']],
  ['date=2026-06-17', ['16th to 18th']],
  // in Warsaw this range starts on the 14th at 23:00, when the event of that day is not over
  ['startDate=2026-06-14T21:00:00.000Z&endDate=2026-06-15T23:00:00.000Z', ['14th', '16th to 18th']],
  ['startDate=2026-06-14T22:30:00.000Z&endDate=2026-06-15T21:30:00.000Z', []],
])('events for "%s", the earliest first', async (query, expected) => {
  // Entered out of order, so that a list in order of entry would fail the test.
  await plan({ info: '20th', startDate: noon('2026-06-20'), status: 'booked' })
  await plan({ info: '14th' })
  await plan({ info: '16th to 18th', startDate: noon('2026-06-16'), endDate: noon('2026-06-18') })
  const { body } = await rider.get(`/events?${query}`)
  expect(body.data.map(({ info }: { info: string }) => info)).toEqual(expected)
})

test('statistics count the sessions of the event, and all sessions at its track', async () => {
  const { id } = await plan()
  const empty = { sessionCount: 0, totalLaps: 0, bestLapTime: null, totalDistance: 0 }
  expect((await rider.get(`/events/${id}/stats`)).body.data).toMatchObject(empty)
  const ridden = ride(rider, { trackId, laps: [125_000, 123_045] })
  // This session stays without an event: it must count for the track but not for the event.
  ride(rider, { trackId, bestLapTime: 121_500, numberOfLaps: 7 })
  // Links the first session by hand, so that the test does not depend on how sessions find their
  // event.
  rider.app.database.prepare('UPDATE session SET eventId = ? WHERE id = ?').run(id, ridden)
  await rider.post(`/tracks/${trackId}/corner-notes/configure`, {
    numberOfCorners: 14,
    cornerNoteType: 'simple',
  })
  await rider.put(`/tracks/${trackId}/corner-notes`, {
    notes: [
      { cornerNumber: 1, notes: 'Late apex' },
      { cornerNumber: 2, notes: '', cornerName: 'Schwantz' },
    ],
  })

  // The best lap is that of the linked session, not the faster 121_500 at the same track. Two laps
  // of 5403 m make 10.806 km.
  expect((await rider.get(`/events/${id}/stats`)).body.data).toEqual({
    sessionCount: 1,
    totalLaps: 2,
    bestLapTime: 123_045,
    bestLapFormatted: '2:03.045',
    totalDistance: 10.806,
  })
  // Both sessions count here, with 2 + 7 laps. Corner 2 has a name but an empty note, so one
  // corner note is counted.
  expect((await rider.get(`/events/${id}/track-stats`)).body.data).toEqual({
    personalBestAtTrack: 121_500,
    totalSessionsAtTrack: 2,
    totalLapsAtTrack: 9,
    cornerNotesCount: 1,
  })

  await rider.delete(`/events/${id}`)
  expect((await rider.get(`/events/${id}`)).status).toBe(404)
  const sessions = (await rider.get('/sessions')).body.data
  // Deleting an event releases its sessions and does not delete them.
  expect(sessions.map(({ eventId }: { eventId: null }) => eventId)).toEqual([null, null])
})

test('pinned notes come first, and notes are deleted with their event', async () => {
  const { id } = await plan()
  const path = `/events/${id}/notes`
  const note = { phase: 'active', type: 'user_note' }
  // A title of spaces is trimmed to nothing and stored as null.
  const first = (await rider.post(path, { ...note, title: ' ', content: 'Softer rear' })).body.data
  expect(first).toMatchObject({ title: null, isPinned: false })
  await rider.post(path, { ...note, content: 'Rain at noon' })
  // Pins the older note, which would otherwise come after the newer one.
  await rider.post(`${path}/${first.id}/pin`)
  await rider.put(`${path}/${first.id}`, { content: 'Softer rear, 2 clicks' })
  const notes = (await rider.get(path)).body.data
  expect(notes.map(({ content }: { content: string }) => content)).toEqual([
    'Softer rear, 2 clicks',
    'Rain at noon',
  ])
  expect((await rider.post(path, { ...note, type: 'ai_insight', content: 'x' })).status).toBe(400)

  // notes of the coach can be deleted, but not changed
  const second = notes[1].id
  // The request above was refused, so the type is set in the database to get a note of the coach.
  rider.app.database.prepare(`UPDATE eventNote SET type = 'ai_insight' WHERE id = ?`).run(second)
  expect((await rider.put(`${path}/${second}`, { content: 'x' })).status).toBe(403)
  expect((await rider.delete(`${path}/${second}`)).status).toBe(200)

  const other = await plan({ startDate: noon('2026-08-01') })
  // The note exists, but under the first event, so the path through another event must not reach
  // it.
  expect((await rider.delete(`/events/${other.id}/notes/${first.id}`)).status).toBe(404)
  await rider.delete(`/events/${id}`)
  // pluck makes get return the bare count instead of a row object. The first note was still there
  // before its event was deleted.
  const left = rider.app.database.prepare('SELECT count(*) FROM eventNote').pluck().get()
  expect(left).toBe(0)
})

test('planned and actual equipment are saved separately, and must be in the garage', async () => {
  const { id } = await plan()
  const path = `/events/${id}/equipment`
  // Before anything is saved, both kinds are null, not objects with empty fields.
  expect((await rider.get(path)).body).toEqual({ planned: null, actual: null })
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const setupId = (await rider.post('/setups', { ...sheet, motorcycleId })).body.id
  const frontTireId = (await rider.post('/tires', { make: 'Torvik', model: 'GP' })).body.data.id
  const planned = { motorcycleId, setupId, frontTireId, rearTireId: null }
  await rider.post(`${path}/planned`, planned)
  // Sends one field: the others of the actual set must come back as null and not be filled from
  // the plan.
  await rider.post(`${path}/actual`, { motorcycleId })
  const nothing = { setupId: null, frontTireId: null, rearTireId: null, setup: null }
  expect((await rider.get(path)).body).toEqual({
    planned: { ...planned, setup: { id: setupId, name: 'Brno hot' } },
    actual: { ...nothing, motorcycleId },
  })

  // two phones change different fields, and neither overwrites the other
  await rider.post(`${path}/planned`, { frontTireId: null })
  // The second request does not mention frontTireId, which must stay cleared, and the motorcycle
  // from the first save must remain too.
  await rider.post(`${path}/planned`, { setupId: null })
  expect((await rider.get(path)).body.planned).toEqual({ ...nothing, motorcycleId })

  // Joins the same app, so that his motorcycle exists in the database and is refused for its
  // owner, not for being unknown.
  const stranger = await join(rider.app)
  const his = (await stranger.post('/motorcycles', r6)).body.data.id
  expect((await rider.post(`${path}/planned`, { motorcycleId: his })).status).toBe(400)
})

test('an event has its own checklist, to which missing items of the global one can be copied', async () => {
  const { id } = await plan()
  const path = `/events/${id}/checklist`
  for (const name of ['Helmet', 'Fuel']) await rider.post('/checklist', { name })
  // Written in capitals to show that copying compares names without regard to case.
  const helmet = (await rider.post(path, { name: 'HELMET', category: 'at_track' })).body
  // Checked before the copy, so the list below also shows that copying leaves existing items
  // alone.
  await rider.post(`${path}/${helmet.id}/toggle`)
  // Helmet is already there in capitals, so Fuel is the one item created.
  expect((await rider.post(`${path}/copy-global`)).body).toEqual({ created: 1 })
  const items = [{ name: 'Tire warmers', category: 'before_event', isAiGenerated: true }]
  expect((await rider.post(`${path}/bulk`, { items })).body).toEqual({ created: 1 })
  // The empty object has no name, and one bad item refuses the whole request: the list below has
  // no second "Tire warmers".
  expect((await rider.post(`${path}/bulk`, { items: [...items, {}] })).status).toBe(400)
  expect((await rider.get(path)).body).toMatchObject([
    { name: 'HELMET', category: 'at_track', isChecked: true },
    { name: 'Fuel', category: null, isChecked: false },
    { name: 'Tire warmers', isAiGenerated: true },
  ])
  // 1 of 3 is 33.3 percent, rounded to 33.
  expect((await rider.get(`${path}/stats`)).body).toEqual({ checked: 1, total: 3, progress: 33 })
})

test('a mechanic sees the events of riders who allow it, with the name of the rider', async () => {
  const mechanic = await join(rider.app, 'MECHANIC')
  const { id } = await plan()
  const shared = async () => (await mechanic.get('/sharing/shared/events')).body.events
  share(rider, mechanic, { allowSessions: true }, [])
  // Permission for sessions does not open the events.
  expect(await shared()).toEqual([])
  share(rider, mechanic, { allowEvents: true }, [])
  expect(await shared()).toMatchObject([{ id, rider: { id: rider.id } }])
  const one = await mechanic.get(`/sharing/shared/events/${id}`)
  expect(one.body.data).toMatchObject({ track: { name: 'Brno' }, rider: { id: rider.id } })
  // Being allowed to see an event does not include changing it.
  expect((await mechanic.put(`/events/${id}`, { info: 'x' })).status).toBe(403)
})

test('there are available events on every day, and each keeps its date until it starts', async () => {
  for (const day of ['2026-03-01', '2026-11-20', '2031-02-28']) {
    // The clock below reads this variable at each call, so assigning a new date moves the time of
    // the running server.
    let today = new Date(`${day}T09:00:00Z`)
    const person = await join(await serve({ clock: () => today }))
    const offers = async (): Promise<AvailableEvent<string>[]> =>
      (await person.get('/events/available')).body.data
    const before = await offers()
    // The first seven characters are year and month, so the offers must spread over at least two
    // months.
    expect(new Set(before.map(({ startDate }) => startDate!.slice(0, 7))).size).toBeGreaterThan(1)
    // ISO dates sort as text in calendar order. An event that starts today still counts as
    // available.
    expect(before.every(({ startDate }) => startDate! >= day)).toBe(true)
    // Jumps to the start of the earliest offer, as the list is sorted. On that day its distance
    // from today is 0, and for later events the distance has shrunk by as many days as have
    // passed, so all dates stay the same.
    today = new Date(`${before[0]!.startDate}T09:00:00Z`)
    expect(await offers()).toEqual(before)
  }
})

test.each([
  ['GET', 'stats', { allowSessions: true }],
  ['GET', 'track-stats', { allowSessions: true }],
  ['POST', 'checklist/copy-global', { allowChecklists: true }],
] as const)(
  '%s %s contains data of other records, so a mechanic needs the permission for these',
  async (method, what, right) => {
    const { id } = await plan()
    const mechanic = await join(rider.app, 'MECHANIC')
    const ask = async (flags: object) => {
      // Writing events is allowed in both calls, so the 403 can come just from the missing
      // permission for the other records.
      share(rider, mechanic, { allowEvents: true, canWriteEvents: true, ...flags }, [])
      return (await mechanic.ask(method, `/events/${id}/${what}`)).status
    }
    // The calls run one after the other, first without and then with the additional right.
    expect([await ask({}), await ask(right)]).toEqual([403, 200])
  },
)

test('a session belongs to the event on its day and track, in whatever order both were entered or corrected', async () => {
  // Hides the shared rider, so that this test works with an app of its own.
  const rider = await join(await serve())
  // The position puts the track in Sydney, where November is 11 hours ahead of UTC. The day of a
  // session is the one at its track.
  const at = { latitude: -33.8, longitude: 150.87 }
  const sydney = (await rider.post('/tracks', { ...brno, ...at })).body.data.id
  const other = (await rider.post('/tracks', { ...brno, name: 'Most' })).body.data.id
  const entered = { trackId: sydney, type: 'practice', numberOfLaps: 10 }
  const add = async (date: string, more = {}) =>
    (await rider.post('/sessions', { ...entered, date, ...more })).body.data.id as string
  const morning = await add('2026-11-13T22:30:00Z') // already the 14th in Sydney
  await add('2026-11-14T14:30:00Z') // already the 15th in Sydney
  // 13:00 on the 14th in Sydney, the right day but at another track.
  const elsewhere = await add('2026-11-14T02:00:00Z', { trackId: other })

  // 01:00 UTC is noon in Sydney. The sessions were entered before this event, so creating it has
  // to find them.
  const day = { trackId: sydney, startDate: '2026-11-14T01:00:00Z' }
  const { id } = (await rider.post('/events', day)).body.data
  const ridden = async () => {
    const { body } = await rider.get(`/sessions?eventId=${id}`)
    const { sessionCount } = (await rider.get(`/events/${id}/stats`)).body.data
    // The filtered session list and the statistics must agree on which sessions belong to the
    // event.
    expect(sessionCount).toBe(body.data.length)
    return body.data.map((session: { id: string }) => session.id)
  }
  // The second session falls on the 15th in Sydney and the third is at the other track, which
  // leaves the first.
  expect(await ridden()).toEqual([morning])
  expect((await rider.get(`/sessions/${morning}`)).body.data).toMatchObject({
    eventId: id,
    day: '2026-11-14',
  })

  // Correcting the track brings the session into the event, without any change to the event
  // itself.
  await rider.put(`/sessions/${elsewhere}`, { trackId: sydney })
  expect(await ridden()).toEqual([elsewhere, morning])
  const late = await add('2026-11-20T02:00:00Z', { eventId: id }) // assigned by the rider
  expect(await ridden()).toContain(late)
  // A new date ends the rider's own assignment, since the 21st is not the day of the event.
  await rider.put(`/sessions/${late}`, { date: '2026-11-21T02:00:00Z' })
  await rider.put(`/sessions/${morning}`, { date: '2026-10-13T22:30:00Z' })
  expect(await ridden()).toEqual([elsewhere])
  // Moving the event works the other way round: it gains the session of the 21st and loses the one
  // of the 14th.
  await rider.put(`/events/${id}`, { startDate: '2026-11-21T01:00:00Z' })
  expect(await ridden()).toEqual([late])
})

test('an endless event, as earlier releases accepted it, does not slow the server down and can be corrected', async () => {
  const { id } = await plan({ status: 'booked', endDate: noon('2026-06-15') })
  // Written directly, because a request with such an end is refused for lasting more than 31 days.
  rider.app.database.exec(`UPDATE event SET endDate = '9999-12-31T12:00:00.000Z'`)
  for (const path of [
    `/packing-suggestions/events/${id}`,
    '/analytics/spare-parts-reorder-predictions',
    '/stats/next-events',
  ]) {
    const start = performance.now()
    // The path is part of the comparison, so a failure names the route.
    expect([path, (await rider.get(path)).status]).toEqual([path, 200])
    expect(performance.now() - start).toBeLessThan(3000) // three million days in a loop took longer
  }
  // Unrelated fields can be changed although the stored dates are too far apart.
  expect((await rider.put(`/events/${id}`, { info: 'Bring tape' })).status).toBe(200)
  // Sending a date has the whole range checked again, with the stored end, and that is still too
  // long.
  expect((await rider.put(`/events/${id}`, { startDate: noon('2026-06-13') })).status).toBe(400)
  expect((await rider.put(`/events/${id}`, { endDate: noon('2026-06-16') })).status).toBe(200)
})

test('a full checklist refuses further items', async () => {
  const { id } = await plan()
  const add = (items: object[]) => rider.post(`/events/${id}/checklist/bulk`, { items })
  const some = (length: number) => Array.from({ length }, (_, index) => ({ name: `Bolt ${index}` }))
  // Five batches of 100 fill the list exactly to its limit of 500.
  for (let time = 0; time < 5; time++) await add(some(100))
  // A single item is valid by itself, so the refusal depends on what the list already holds.
  const reply = await add(some(1))
  expect([reply.status, reply.body.message]).toEqual([
    409,
    'This list is full: it can have 500 entries at most',
  ])
})
