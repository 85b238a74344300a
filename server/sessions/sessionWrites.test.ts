/*
 * Tests writing sessions over HTTP: storing, changing, deleting, the refusals with their messages,
 * and the rights of riders and mechanics. `ready` builds a rider's records and a body that refers
 * to them, which the tests send as it is or with single members replaced. Several tests also check
 * figures elsewhere that follow from sessions, such as the odometer and the laps of a tire.
 */
import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { brno } from '@/test/tracks'

async function add(rider: Person, path: string, body: object): Promise<string> {
  const reply = await rider.post(path, body)
  // Stops at the step that failed and shows the server's message, instead of going on with an
  // undefined id.
  if (reply.status !== 200) throw new Error(reply.body.message)
  // Some replies wrap the record in `data`, others are the record itself.
  return (reply.body.data ?? reply.body).id
}

/**
 * Creates a rider with a motorcycle, setup, tire and track, and the body of a session that refers
 * to them.
 */
async function ready(rider: Person) {
  // Without an odometer reading of its own, the motorcycle shows just the distance of its
  // sessions.
  const motorcycleId = await add(rider, '/motorcycles', { ...r6, odometer: null })
  const setupId = await add(rider, '/setups', { ...sheet, motorcycleId })
  const frontTireId = await add(rider, '/tires', { make: 'Torvik', model: 'Apex GP' })
  const trackId = await add(rider, '/tracks', brno)
  // The date has an offset on purpose: 10:20 at +02:00 must come back as 08:20 UTC.
  const ride = {
    trackId,
    setupId,
    frontTireId,
    date: '2026-06-14T10:20:00+02:00',
    type: 'practice',
  }
  return { motorcycleId, ride }
}

/**
 * The quickest lap is in the middle, so taking the first or last one as the best would fail.
 */
const laps = [101_500, 99_250, 100_000].map((time, index) => ({ lapNumber: index + 1, time }))

test('a session is stored with its laps, changed in part and deleted, and every figure follows', async () => {
  const rider = await join(await serve())
  const { ride, motorcycleId } = await ready(rider)
  const { body } = await rider.post('/sessions', { ...ride, importedLapTimes: laps })
  const { id } = body.data
  expect(body.data).toMatchObject({
    date: '2026-06-14T08:20:00.000Z',
    isWet: false,
    bestLapTime: 99_250,
    numberOfLaps: 3,
    motorcycleId,
    setup: { motorcycleId },
    frontTire: { make: 'Torvik', laps: 3 },
    frontTireLapsAtSession: 0,
    rearTire: null,
    lapStats: { count: 3, min: 99_250 },
    sparePartUsages: [],
  })
  const odometer = async () => (await rider.get(`/motorcycles/${motorcycleId}`)).body.data.odometer
  // Three laps of a track of 5403 m make 16.209 km.
  expect(await odometer()).toBeCloseTo(3 * 5.403)

  // Entered second but ridden a day before, so its ten laps must count as usage before the first
  // session. The order of entry must not matter.
  const earlier = { ...ride, date: '2026-06-13T08:00:00Z', numberOfLaps: 10 }
  await add(rider, '/sessions', earlier)
  // Sends the same tire again, which must leave the lap count alone.
  const changed = await rider.put(`/sessions/${id}`, {
    notes: 'Windy',
    frontTireId: ride.frontTireId,
  })
  expect(changed.body.data).toMatchObject({
    notes: 'Windy',
    numberOfLaps: 3,
    frontTireLapsAtSession: 10,
  })
  // Null clears a member, while `type`, which isn't sent, keeps its value.
  const cleared = await rider.put(`/sessions/${id}`, { notes: null, frontTireId: null })
  expect(cleared.body.data).toMatchObject({ notes: null, frontTire: null, type: 'practice' })

  expect((await rider.delete(`/sessions/${id}`)).body.success).toBe(true)
  // The three laps are taken off again, and the ten of the earlier session remain, 54.03 km.
  expect(await odometer()).toBeCloseTo(10 * 5.403)
  expect((await rider.get(`/sessions/${id}`)).status).toBe(404)
})

test('laps keep the order and the numbers of the timing screen, and can all go', async () => {
  const rider = await join(await serve())
  const { ride } = await ready(rider)
  const id = await add(rider, '/sessions', { ...ride, numberOfLaps: 7, importedLapTimes: laps })
  // The numbers run backwards and 2 occurs twice, so neither sorting by number nor treating it as
  // unique would pass.
  const screen = [4, 2, 2].map((lapNumber, index) => ({ lapNumber, time: 100_000 + index }))
  await rider.put(`/sessions/${id}/laptimes`, { lapTimes: screen })
  const stored = await rider.get(`/sessions/${id}/laptimes`)
  expect(stored.body.data).toMatchObject(screen)

  // An empty list removes all the laps. The seven that were typed are kept apart from the stored
  // ones and show again.
  await rider.put(`/sessions/${id}/laptimes`, { lapTimes: [] })
  const { data } = (await rider.get(`/sessions/${id}`)).body
  expect(data).toMatchObject({ lapTimes: [], lapStats: { count: 0 }, numberOfLaps: 7 })
})

test.each([
  [{ numberOfLaps: -1 }, 'Laps cannot be below 0'],
  [{ importedLapTimes: [{ lapNumber: 1, time: 0 }] }, 'A lap time must be above 0'],
  [{ importedLapTimes: Array(5001).fill(laps[0]) }, 'A session has at most 5000 laps'],
  [{ tirePressureIn: 30 }, 'A tire pressure is at most 10 bar (145 psi)'],
  [{ date: '2026-06-14' }, 'Enter date and time'],
  [{ type: 'rally' }, 'Choose practice, qualifying or race'],
])('refuses %o and says why', async (fault, message) => {
  const rider = await join(await serve())
  // Each case puts one fault into a body that is otherwise well formed. The random track belongs
  // to nobody and would be refused with 400 as well, so the message has to be compared, too.
  const ride = {
    trackId: crypto.randomUUID(),
    date: '2026-06-14T08:20:00Z',
    type: 'race',
    ...fault,
  }
  const reply = await rider.post('/sessions', ride)
  expect([reply.status, reply.body.message]).toEqual([400, message])
})

test('nobody rides on the records of others', async () => {
  const app = await serve()
  const [mira, jan] = [await join(app), await join(app)]
  const [{ ride }, his] = [await ready(mira), await ready(jan)]
  const id = await add(mira, '/sessions', ride)
  // Replaces one reference at a time with Jan's: track, setup and front tire. Date and type are no
  // references and are skipped.
  for (const [member, value] of Object.entries(his.ride)) {
    if (!member.endsWith('Id')) continue
    const replies = [
      await mira.post('/sessions', { ...ride, [member]: value }),
      await mira.put(`/sessions/${id}`, { [member]: value }),
    ]
    // Both ways in must refuse, as a change could otherwise bring in what a new session can't.
    expect(replies.map(({ status }) => status)).toEqual([400, 400])
  }
})

test('a mechanic enters and reads what he was granted, whomever he has chosen', async () => {
  const app = await serve()
  const [rider, mechanic] = [
    await join(app, 'RIDER', { name: 'Mira' }),
    await join(app, 'MECHANIC'),
  ]
  const { ride, motorcycleId } = await ready(rider)
  // A second motorcycle with its own setup, tire and track for the same rider, which is never
  // shared.
  const hidden = await ready(rider)
  const id = await add(rider, '/sessions', { ...ride, importedLapTimes: laps })
  const hiddenId = await add(rider, '/sessions', hidden.ride)
  const forHer = { 'x-on-behalf-of-rider': rider.id }
  // Grants reading only, and just the first motorcycle.
  share(rider, mechanic, { allowSessions: true }, [motorcycleId])

  const { body } = await mechanic.get('/sharing/shared/sessions')
  expect(body.sessions).toMatchObject([{ id, rider: { name: 'Mira' }, numberOfLaps: 3 }])
  const shared = await mechanic.get(`/sharing/shared/sessions/${id}`)
  expect(shared.body.data).toMatchObject({ rider: { id: rider.id }, lapTimes: laps })
  // Sent without the header that names a rider: a single session is found by what was granted.
  expect((await mechanic.get(`/sessions/${id}/laptimes`)).body.data).toHaveLength(3)
  expect((await mechanic.get(`/sharing/shared/sessions/${hiddenId}`)).status).toBe(404)
  // 403, because the right to write is missing, although the motorcycle itself is shared.
  expect((await mechanic.post('/sessions', ride, forHer)).status).toBe(403)

  share(rider, mechanic, { allowSessions: true, canWriteSessions: true }, [motorcycleId])
  const entered = await mechanic.post('/sessions', ride, forHer)
  expect(entered.body.data.motorcycleId).toBe(motorcycleId)
  // Now writing is allowed, so the refusal is a 400 about the records: the setup is the rider's
  // own, but its motorcycle was not granted.
  expect((await mechanic.post('/sessions', hidden.ride, forHer)).status).toBe(400)
  expect((await mechanic.delete(`/sessions/${entered.body.data.id}`)).status).toBe(200)
  // The rider's own two sessions are left, since the one that the mechanic entered is deleted
  // again.
  expect((await rider.get('/sessions')).body.data).toHaveLength(2)
})
