/*
 * Runs the track routes against a served app, from the request down to the database. Each test
 * joins users of its own, except the table of refused tracks, whose cases share one rider. The
 * tests cover the life of a track, the thinning of outlines, the import of official tracks, the
 * place search, the work of a mechanic and the deletion of an account.
 */
import { expect, test } from 'vitest'
import { share } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { brno, drawnBrno, ride } from '@/test/tracks'

const twoEnds = 'The start/finish line needs both of its ends'

test('a track is drawn, changed in part and archived', async () => {
  const rider = await join(await serve())
  const { body: added } = await rider.post('/tracks', drawnBrno)
  // There are no corner notes yet, so the LEFT JOIN in `readTracks` finds no row and the number of
  // corners is null.
  expect(added.data).toMatchObject({ ...drawnBrno, isRemote: false, numberOfCorners: null })
  const path = `/tracks/${added.data.id}`

  // one end of the line was moved, the other geometry is unchanged
  const moved = { name: ' Brno GP', startFinishLat1: 49.2 }
  // One coordinate is enough here, because `toColumns` merges the changes over the stored track
  // before it checks that the line is whole.
  expect((await rider.put(path, moved)).body.data).toMatchObject({ ...drawnBrno, ...moved })
  // Null and an empty list both clear a column and are read back as an empty list. The latitude of
  // 0 must survive as a real value.
  const { body: cleared } = await rider.put(path, { gpsPolyline: null, sectors: [], latitude: 0 })
  expect(cleared.data).toMatchObject({ ...moved, gpsPolyline: [], sectors: [], latitude: 0 })
  // Three coordinates would remain beside one null, which is half a line.
  const half = await rider.put(path, { startFinishLat2: null })
  expect([half.status, half.body.message]).toEqual([400, twoEnds])

  expect((await rider.delete(path)).body.success).toBe(true)
  expect((await rider.get('/tracks')).body.data).toEqual([])
  expect((await rider.get('/tracks?includeArchived=true')).body.data).toHaveLength(1)
  expect((await rider.get(path)).body.data.isArchived).toBe(true)
  // An archived track can still be read, but a change is a conflict until it is restored.
  expect((await rider.put(path, brno)).status).toBe(409)
})

test('of a recorded outline as much is kept as a map shows, and lists only count its points', async () => {
  const rider = await join(await serve())
  // With 7001 points, `thinned` gives index i the place floor(i * 499 / 7000). The places run from
  // 0 to 499 and the first point of each is kept, which makes 500, with the last point alone on
  // place 499.
  const recorded = Array.from({ length: 7001 }, (_, index) => [49.2, index / 1000])
  const { data } = (await rider.post('/tracks', { ...brno, gpsPolyline: recorded })).body
  expect(data.gpsPolyline).toHaveLength(500)
  expect([data.gpsPolyline[0], data.gpsPolyline.at(-1)]).toEqual([recorded[0], recorded.at(-1)])
  const [listed] = (await rider.get('/tracks')).body.data
  expect(listed.outlinePoints).toBe(500)
  // `readTracks` leaves the outline out and returns just the length of its list.
  expect(listed).not.toHaveProperty('gpsPolyline')
})

const line = drawnBrno.sectors[0]!
/**
 * One rider serves all the cases below, since a refused track leaves nothing behind that could
 * disturb the next case.
 */
const typist = await join(await serve())

// Each case replaces members of a valid track, so the reply can be traced to a single mistake. The
// half start/finish line passes the schema and is refused later, by `toColumns`.
test.each([
  [{ name: '  ' }, 'Track name is required.'],
  [{ location: '' }, 'Location is required.'],
  [{ length: 0 }, 'Length must be a positive number.'],
  [{ length: 2_147_483_648 }, 'The length is too large.'],
  [{ latitude: 90.1 }, 'Latitude must be between -90 and 90.'],
  [{ gpsPolyline: [[16.45, 190]] }, 'Longitude must be between -180 and 180.'],
  [{ startFinishLat1: 49.2 }, twoEnds],
  [{ sectors: [{ ...line, sectorNumber: 10 }] }, 'A track has at most 9 sectors, numbered from 1'],
  [{ sectors: [line, line] }, 'Two sectors have the same number'],
  [{ imageUrl: 'http://example.com/brno.png' }, 'The image address must begin with https://'],
])('refuses a track with %o', async (wrong, message) => {
  const reply = await typist.post('/tracks', { ...brno, ...wrong })
  expect([reply.status, reply.body.message]).toEqual([400, message])
})

test('an official track is imported once, and comes back after it was archived', async () => {
  const rider = await join(await serve())
  const rows = (await rider.get('/tracks/official-tracks')).body.data
  const poznan = rows.find((row: { Circuit: string }) => row.Circuit === 'Tor Poznań')
  expect(poznan).toEqual({
    Circuit: 'Tor Poznań',
    Location: 'Poznań',
    Country: 'Poland',
    Layout: '',
    Length: '4.083 km',
  })

  const add = async (row: object) =>
    (await rider.post('/tracks/add-from-official', row)).body.status
  // The second call finds the active import. As the rider acts for no team, no access is added
  // either, and the track is skipped.
  expect([await add(poznan), await add(poznan)]).toEqual(['added', 'skipped'])
  // Name and location must both match an official track; otherwise the refusal carries the status
  // 'error'.
  expect(await add({ ...poznan, Location: 'Brno' })).toBe('error')
  const [track] = (await rider.get('/tracks')).body.data
  expect(track).toMatchObject({
    name: 'Tor Poznań',
    location: 'Poznań',
    country: 'Poland',
    length: 4083,
    latitude: 52.4175,
    longitude: 16.8075,
    sourceId: 'tor-poznan',
  })

  const { sectors } = drawnBrno
  // These changes are recorded as the rider's own columns, which the import below has to respect.
  await rider.put(`/tracks/${track.id}`, { name: 'Poznań, club day', sectors, country: null })
  await rider.delete(`/tracks/${track.id}`)
  expect(await add(poznan)).toBe('added')
  // The same id shows that the archived track was restored and not copied anew. Name and sectors
  // stay the rider's, but the cleared country is NULL, which `coalesce` passes over, so the
  // official value fills it again.
  const back = { id: track.id, name: 'Poznań, club day', sectors, country: 'Poland' }
  expect((await rider.get('/tracks')).body.data).toMatchObject([back])
})

test('places are found, or the rider is told that there are none', async () => {
  const rider = await join(await serve())
  // The place is typed without its accent and the country in Polish, yet the official track comes
  // first.
  const found = await rider.post('/tracks/geocode', { location: 'Poznan', country: 'Polska' })
  expect(found.body.results[0]).toMatchObject({ name: 'Tor Poznań', latitude: 52.4175 })
  const nothing = await rider.post('/tracks/geocode', { location: 'Qwrtzp' })
  expect(nothing.body).toEqual({ success: false, message: 'No results found for this location.' })
})

test('a mechanic works on the tracks of his rider, which stay hers', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const { id } = (await rider.post('/tracks', brno)).body.data
  share(rider, mechanic, { allowSessions: true, canWriteSessions: true }, [])
  const forHer = { 'x-on-behalf-of-rider': rider.id }

  // Without the header the mechanic asks for his own tracks, and he has none.
  expect((await mechanic.get('/tracks')).body.data).toEqual([])
  expect((await mechanic.get('/tracks', forHer)).body.data).toMatchObject([{ id, isRemote: true }])
  // A change needs no header, whereas archiving is refused even though he may write.
  expect((await mechanic.put(`/tracks/${id}`, { ...brno, length: 5400 })).status).toBe(200)
  expect((await mechanic.delete(`/tracks/${id}`)).status).toBe(403)
  await mechanic.post('/tracks', { ...brno, name: 'Most' }, forHer)
  // The track that the mechanic added belongs to the rider, so neither is remote to her. The order
  // is that of creation.
  expect((await rider.get('/tracks')).body.data).toMatchObject([
    { name: 'Brno', length: 5400, isRemote: false },
    { name: 'Most' },
  ])
})

test('an account takes its tracks and sessions along', async () => {
  const rider = await join(await serve())
  const { id } = (await rider.post('/tracks', drawnBrno)).body.data
  // Notes and a lap are stored first, so that the counts of 0 below prove a deletion.
  await rider.post(`/tracks/${id}/corner-notes/configure`, {
    numberOfCorners: 14,
    cornerNoteType: 'simple',
  })
  ride(rider, { trackId: id, laps: [125_000] })
  const { database } = rider.app
  database.prepare('DELETE FROM user WHERE id = ?').run(rider.id)
  // Each text is placed after FROM, so the first can bring its own condition: official tracks have
  // no owner and must stay.
  const left = ['track WHERE ownerId IS NOT NULL', 'session', 'lapTime', 'cornerNoteSet']
  for (const rows of left)
    expect(database.prepare(`SELECT count(*) FROM ${rows}`).pluck().get()).toBe(0)
})
