/*
 * Checks the corner note routes end to end against a served app and its database. A rider first
 * adds the Brno track and configures its corners through withNotes, then saves notes and reads
 * them back as the plain list and as the print sheet. The last test puts two people in one team
 * and shows that sharing a track does not share its notes.
 */
import { expect, test } from 'vitest'
import { join, type Person, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

async function withNotes(rider: Person, numberOfCorners = 3) {
  const { id } = (await rider.post('/tracks', brno)).body.data
  const path = `/tracks/${id}/corner-notes`
  await rider.post(`${path}/configure`, { numberOfCorners, cornerNoteType: 'advanced' })
  return { id: id as string, path }
}

test('a note keeps what a save leaves out, loses what it clears and survives a new set-up', async () => {
  const rider = await join(await serve())
  const { id, path } = await withNotes(rider)
  const hairpin = { cornerNumber: 3, cornerName: 'Hairpin', notes: 'late', brakeMarker: '100 m' }
  // Corner 1 comes without any text and is absent from the list read back below, so such a note
  // leaves no entry.
  await rider.put(path, { notes: [{ cornerNumber: 1 }, hairpin] })
  // Null clears brakeMarker, while cornerName and notes are not sent and so keep their values.
  await rider.put(path, { notes: [{ cornerNumber: 3, brakeMarker: null, apex: 'inside curb' }] })
  const kept = {
    ...hairpin,
    brakeMarker: null,
    cornerEntry: null,
    apex: 'inside curb',
    cornerExit: null,
  }
  expect((await rider.get(path)).body.data).toEqual({
    track: { name: 'Brno', numberOfCorners: 3, cornerNoteType: 'advanced' },
    notes: [kept],
  })

  // Lowering the count to 2 leaves the note on corner 3 in the list but takes it off the print
  // sheet.
  const setUp = { numberOfCorners: 2, cornerNoteType: 'simple' }
  const { body } = await rider.post(`${path}/configure`, setUp)
  expect(body.data).toMatchObject({ track: setUp, notes: [kept] })
  expect((await rider.get(`/tracks/${id}`)).body.data).toMatchObject(setUp)
  expect((await rider.get(`${path}/print`)).body.data.notes).toEqual([])
})

test('the sheet has the notes in order and the figures of the rider at this track', async () => {
  const rider = await join(await serve())
  const { id, path } = await withNotes(rider)
  const elsewhere = (await rider.post('/tracks', brno)).body.data.id
  // Saved in the order 2, 1, so the expected a, b has to come from sorting by corner number.
  await rider.put(path, { notes: [{ cornerNumber: 2, apex: 'b' }] })
  await rider.put(path, { notes: [{ cornerNumber: 1, apex: 'a' }] })
  ride(rider, { trackId: id, bestLapTime: 100_000, date: '2026-05-02T09:00:00.000Z' })
  // The best lap here is 105_001. With 100_000 from the first ride the mean is 102_500.5, which
  // rounds to 102_501; the ride without laps counts as a session but not in the mean.
  ride(rider, { trackId: id, laps: [107_000, 105_001], date: '2026-06-01T09:00:00.000Z' })
  ride(rider, { trackId: id, date: '2026-05-30T09:00:00.000Z' })
  // Faster than the laps at the first track, so it would show up as bestLapTime if the figures
  // were not limited to one track.
  ride(rider, { trackId: elsewhere, bestLapTime: 90_000 })

  const { track, stats, notes } = (await rider.get(`${path}/print`)).body.data
  expect(track).toMatchObject({ name: 'Brno', location: 'Brno', length: 5403, numberOfCorners: 3 })
  expect(notes).toMatchObject([{ apex: 'a' }, { apex: 'b' }])
  expect(stats).toEqual({
    bestLapTime: 100_000,
    averageLapTime: 102_501,
    totalSessions: 3,
    lastVisited: '2026-06-01',
  })
})

test('a team mate sees the track but not the notes', async () => {
  const app = await serve()
  const [rider, mate] = [await join(app), await join(app)]
  const { id, path } = await withNotes(rider)
  await rider.put(path, { notes: [{ cornerNumber: 1, apex: 'my secret line' }] })
  const now = new Date().toISOString()
  app.database.exec(`
    INSERT INTO team (id, name, createdAt) VALUES ('team', 'Blue', '${now}');
    INSERT INTO teamMember (id, teamId, userId, role, joinedAt) VALUES ('m', 'team', '${mate.id}', 'RIDER', '${now}');
    INSERT INTO teamMember (id, teamId, userId, role, joinedAt, isFounder)
    VALUES ('r', 'team', '${rider.id}', 'MANAGER', '${now}', 1)`)

  // The corner count is null for the mate because the set-up is stored per author, not with the
  // track.
  expect((await mate.get(`/tracks/${id}`)).body.data).toMatchObject({
    name: 'Brno',
    isRemote: true,
    numberOfCorners: null,
  })
  expect((await mate.get(path)).status).toBe(404)
  expect((await mate.put(path, { notes: [] })).status).toBe(404)
})
