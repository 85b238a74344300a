/*
 * Tests the tire endpoints through a served app: derived usage and status, labels, refused input
 * and the rights of a mechanic. Tires are created through the API, but sessions are written
 * straight into the database with `ride`, and the results are then read back through the API.
 */
import { expect, test } from 'vitest'
import { share } from '@/test/garage'
import { join, serve, type Person } from '@/test/serve'
import { countLaps } from '../sessions/countLaps'

const slick = { make: 'Torvik', model: 'Apex GP', orientation: 'Front' }

/**
 * Comparing the message along with the status makes a refused tire show the server's reason in the
 * failed assertion.
 */
async function add(rider: Person, more: object = {}) {
  const { status, body } = await rider.post('/tires', { ...slick, ...more })
  expect([status, body.message]).toEqual([200, undefined])
  return body.data
}

/** Inserts a session of ten laps directly into the database. */
function ride(rider: Person, tires: { front?: string; rear?: string }, more: object = {}) {
  const { database } = rider.app
  const id = crypto.randomUUID()
  // `in` instead of `??`, so that a test can pass `length: null` for a track without a length. The
  // default of 5000 m makes ten laps 50 km.
  const length = 'length' in more ? more.length : 5000
  database
    .prepare(
      `INSERT INTO track (id, ownerId, name, location, length, createdAt, updatedAt)
       VALUES (?, ?, 'Brno', 'Brno', ?, '', '')`,
    )
    .run(id, rider.id, length)
  // `more` is spread last, so it can replace the date or the number of laps.
  const row = { date: '2026-06-14T08:00:00.000Z', numberOfLaps: 10, ...more }
  database
    .prepare(
      `INSERT INTO session (id, ownerId, trackId, frontTireId, rearTireId, date, type, numberOfLaps, createdAt, updatedAt)
       VALUES (@id, @ownerId, @id, @front, @rear, @date, 'practice', @numberOfLaps, '', '')`,
    )
    .run({ front: null, rear: null, ...tires, ...row, ownerId: rider.id, id })
  const addLap = database.prepare(
    'INSERT INTO lapTime (id, sessionId, lapNumber, time) VALUES (?, ?, 1, 90000)',
  )
  // The lap is inserted past the routes, so `countLaps` has to be run for the session by hand.
  const addOne = () => {
    addLap.run(crypto.randomUUID(), id)
    countLaps(database)(id)
  }
  return { id, addLap: addOne }
}

/**
 * Reads the tire both alone and from the list and expects equal data, so each use also checks that
 * the two queries agree.
 */
const usageOf = async (rider: Person, id: string) => {
  const { body } = await rider.get(`/tires/${id}`)
  const listed = (await rider.get('/tires')).body.data.find(
    (tire: { id: string }) => tire.id === id,
  )
  expect(listed).toEqual(body.data)
  return [body.data.status, body.data.laps, body.data.distance]
}

test('what a tire has run follows its sessions, and New holds only until the first ride', async () => {
  const rider = await join(await serve())
  const [front, rear] = [
    await add(rider),
    await add(rider, { status: 'Used', laps: 40, distance: 210.5 }),
  ]
  expect(await usageOf(rider, front.id)).toEqual(['New', 0, 0])

  // The same tire on both wheels counts once: 10 laps and 10 × 5000 / 1000 = 50 km, not 20 laps
  // and 100 km.
  const both = ride(rider, { front: front.id, rear: front.id })
  // Without a track length the usual one is taken. The ten laps add 40 km to the initial 210.5, so
  // that is 4000 m a lap.
  ride(rider, { rear: rear.id }, { length: null })
  expect(await usageOf(rider, front.id)).toEqual(['Used', 10, 50])
  expect(await usageOf(rider, rear.id)).toEqual(['Used', 50, 250.5])

  both.addLap() // not a new lap: it is already part of the typed number
  expect(await usageOf(rider, front.id)).toEqual(['Used', 10, 50])
  const renewed = await rider.put(`/tires/${front.id}`, { status: 'New' })
  expect(renewed.status).toBe(400)
  expect(renewed.body.message).toContain('Cannot change tire status to "New"')
  // Other fields of a ridden tire can still be changed, and the answer carries the derived status
  // and laps.
  expect((await rider.put(`/tires/${front.id}`, { purchasePrice: 180 })).body.data).toMatchObject({
    purchasePrice: 180,
    status: 'Used',
    laps: 10,
  })

  // Usage is summed on reading, so the tire is "New" again once its only session is gone.
  rider.app.database.prepare('DELETE FROM session WHERE id = ?').run(both.id)
  expect(await usageOf(rider, front.id)).toEqual(['New', 0, 0])
})

test('several tires at once get names of their own, which are never given again', async () => {
  const app = await serve()
  const [rider, other] = [await join(app), await join(app)]
  const first = await add(rider, { quantity: 3 })
  // Numbers run separately for each owner, and for each letter: the other rider starts at F1 and
  // the first rear tire is R1.
  expect((await add(other)).uniqueID).toBe('F1')
  expect((await add(rider, { orientation: 'Rear' })).uniqueID).toBe('R1')
  const names = async (query = '') =>
    (await rider.get(`/tires${query}`)).body.data.map((tire: { uniqueID: string }) => tire.uniqueID)
  expect((await names()).sort()).toEqual(['F1', 'F2', 'F3', 'R1'])

  expect((await rider.delete(`/tires/${first.id}`)).body).toEqual({ success: true })
  // The archived F1 keeps its label, so the next front tire continues after F3.
  expect((await add(rider)).uniqueID).toBe('F4')
  expect(await names()).not.toContain('F1')
  expect(await names('?includeArchived=true')).toContain('F1')
  expect((await rider.get(`/tires/${first.id}`)).body.data.isArchived).toBe(true)
  expect((await rider.put(`/tires/${first.id}`, { dot: '2226' })).status).toBe(400)
})

// In the first case no status is given, which counts as "New".
test.each([
  [{ laps: 3 }, 'A new tire has no laps and no distance yet'],
  [{ status: 'Used', laps: 1.5 }, 'Laps are a whole number'],
  [{ status: 'Used', distance: -1 }, 'The distance cannot be below 0'],
  [{ quantity: 51 }, 'Add at most 50 tires at once'],
  [{ quantity: 0 }, 'Add at least one tire'],
  [{ type: 'slick' }, 'type: Invalid option: expected one of "Slick"|"Wet"|"Rain"|"Road"'],
  [{ make: ' ' }, 'Enter the make'],
])('refuses %o', async (more, message) => {
  const rider = await join(await serve())
  const { status, body } = await rider.post('/tires', { ...slick, ...more })
  expect([status, body.message]).toEqual([400, message])
  // A refused request must leave no tire behind, also when the quantity is at fault.
  expect((await rider.get('/tires')).body.data).toEqual([])
})

test('a mechanic reads the tires for the sessions he writes, and changes them with the garage', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const tire = await add(rider)
  const forRider = { 'x-on-behalf-of-rider': rider.id }
  // Rights to the sessions alone are enough to read the rider's tires, but not to change them.
  share(rider, mechanic, { allowSessions: true, canWriteSessions: true }, [])
  expect((await mechanic.get('/tires', forRider)).body.data).toHaveLength(1)
  expect((await mechanic.put(`/tires/${tire.id}`, { dot: '2226' })).status).toBe(403)
  share(rider, mechanic, { allowGarage: true, canWriteGarage: true }, [])
  expect((await mechanic.put(`/tires/${tire.id}`, { dot: '2226' })).body.data.dot).toBe('2226')
  // Even with write access to the garage, a mechanic cannot archive a tire.
  expect((await mechanic.delete(`/tires/${tire.id}`)).status).toBe(403)
})
