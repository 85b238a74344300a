/*
 * Tests how administrators edit official tracks, how a rider's track becomes official, and how
 * corrections reach the copies that riders imported. Most tests start from Tor Poznań, a circuit
 * that a new database already has, and from a drawn Brno whose lines and sectors serve as the data
 * to enter. Each test serves its own app, so changes to the official tracks do not carry over.
 */
import { expect, test } from 'vitest'
import type { Track } from '@/contract/tracks'
import { join, type Person, serve } from '@/test/serve'
import { brno, drawnBrno, ride } from '@/test/tracks'

const named = (name: string) => (track: Track) => track.name === name

const officialPoznan = async (admin: Person): Promise<Track> =>
  (await admin.get('/admin/tracks/official')).body.data.find(named('Tor Poznań'))

test('an official track is drawn; what the editor does not know stays', async () => {
  const app = await serve()
  const [admin, rider] = [await join(app, 'ADMIN'), await join(app)]
  const { id } = await officialPoznan(admin)
  const imported = { Circuit: 'Tor Poznań', Location: 'Poznań' }
  await rider.post('/tracks/add-from-official', imported)
  const path = `/admin/tracks/${id}`
  const { name, length, startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 } =
    drawnBrno
  const line = { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 }
  // Twelve sectors with the same geometry, told apart by their number alone.
  const sectors = Array.from({ length: 12 }, (_, index) => ({
    ...drawnBrno.sectors[0]!,
    sectorNumber: index + 1,
  }))
  const drawn = await admin.put(path, { name: 'Tor Poznań', length, ...line, sectors })
  // Location and latitude were not sent, so they keep their values.
  expect(drawn.body.data).toMatchObject({ ...line, sectors, location: 'Poznań', latitude: 52.4175 })
  // the rider's copy had no lines yet
  expect((await rider.get('/tracks')).body.data).toMatchObject([{ ...line, sectors, length }])

  // Null clears a value, while a member left out stays: the answer below has lost line, length and
  // latitude but still has the country and the sectors.
  const noLine = Object.fromEntries(Object.keys(line).map((member) => [member, null]))
  const cleared = await admin.put(path, { name, length: null, latitude: null, ...noLine })
  expect(cleared.body.data).toMatchObject({
    name: 'Brno',
    country: 'Poland',
    length: null,
    latitude: null,
    startFinishLat1: null,
    sectors,
  })
  expect((await admin.put(path, { name: '' })).body.message).toBe('Track name is required.')
  // Another official track already has this name and place, hence the conflict.
  const taken = { name: 'Automotodrom Brno', location: 'Brno' }
  expect((await admin.put(path, taken)).status).toBe(409)
})

test("a rider's drawn track is reviewed as a copy and becomes official", async () => {
  const app = await serve()
  const [admin, rider] = [await join(app, 'ADMIN'), await join(app)]
  // Neither this track nor the unchanged import below may appear among the submitted ones; only
  // the drawn track does.
  await rider.post('/tracks', brno) // without a position
  await rider.post('/tracks/add-from-official', { Circuit: 'Tor Poznań', Location: 'Poznań' })
  const { id } = (await rider.post('/tracks', drawnBrno)).body.data
  ride(rider, { trackId: id })

  const submitted = (await admin.get('/admin/tracks/user-created')).body.data
  expect(submitted).toMatchObject([{ id, userId: rider.id, user: {}, _count: { sessions: 1 } }])
  expect((await admin.get(`/admin/tracks/${id}`)).body.data).toMatchObject(drawnBrno) // to copy it
  // An administrator can look at a rider's track but not change it, and is told that it does not
  // exist.
  expect((await admin.put(`/admin/tracks/${id}`, { name: 'His' })).status).toBe(404)

  // The administrator works on a track of his own made from the rider's data, so the rider's track
  // stays as it was.
  const copy = (await admin.post('/tracks', { ...drawnBrno, name: 'Brno (Review Copy)' })).body.data
  await admin.put(`/admin/tracks/${copy.id}`, { ...drawnBrno, name: 'Brno Masaryk' })
  const promote = () => admin.post(`/admin/tracks/${copy.id}/promote`)
  const official = (await promote()).body.data
  expect(official).toMatchObject({ name: 'Brno Masaryk', isRemote: false })
  // Promotion turns the copy itself into the official track, so it leaves the administrator's own
  // list.
  expect((await admin.get('/tracks')).body.data).toEqual([])
  expect((await promote()).status).toBe(409) // a double click

  // The list names its columns differently and gives the length as text in kilometres: 5403 m
  // becomes "5.403 km".
  const row = { Circuit: 'Brno Masaryk', Location: 'Brno' }
  expect((await rider.get('/tracks/official-tracks')).body.data).toContainEqual({
    ...row,
    Country: 'Czechia',
    Layout: '',
    Length: '5.403 km',
  })
  const other = await join(app)
  expect((await other.post('/tracks/add-from-official', row)).body.status).toBe('added')
  const { startFinishLat1, gpsPolyline, sectors } = drawnBrno
  const lines = { startFinishLat1, gpsPolyline, sectors }
  const [imported] = (await other.get('/tracks')).body.data
  expect((await other.get(`/tracks/${imported.id}`)).body.data).toMatchObject(lines)
  // an unchanged import is not listed for administrators, even after the official track was
  // corrected
  await admin.put(`/admin/tracks/${official.id}`, { sectors: [] })
  // The one entry is the rider's own drawn track.
  expect((await admin.get('/admin/tracks/user-created')).body.data).toHaveLength(1)

  // riders can still import it; an administrator can't delete other people's tracks
  expect((await admin.delete(`/admin/tracks/${official.id}`)).status).toBe(409)
  // The rider's track is again reported as not found, and the next line checks that it was not
  // archived.
  expect((await admin.delete(`/admin/tracks/${id}`)).status).toBe(404)
  expect((await rider.get(`/tracks/${id}`)).body.data.isArchived).toBe(false)
})

test('a circuit of the list that nobody has drawn is completed by a promotion, a drawn one stays', async () => {
  const app = await serve()
  const [admin, rider] = [await join(app, 'ADMIN'), await join(app)]
  await rider.post('/tracks/add-from-official', { Circuit: 'Tor Poznań', Location: 'Poznań' })
  const { id } = await officialPoznan(admin)
  const promote = async (more: object) => {
    // The copy has the name of the listed circuit plus the review suffix, and the promotion still
    // has to find that circuit.
    const named = { ...drawnBrno, name: 'Tor Poznań (Review Copy)', location: 'Poznań' }
    const copy = (await admin.post('/tracks', { ...named, ...more })).body.data
    return admin.post(`/admin/tracks/${copy.id}/promote`)
  }
  const { startFinishLat1, startFinishLat2, startFinishLng1, startFinishLng2 } = drawnBrno
  const line = { startFinishLat1, startFinishLat2, startFinishLng1, startFinishLng2 }
  const noLine = Object.fromEntries(Object.keys(line).map((member) => [member, null]))
  // A track without a start and finish line cannot be promoted.
  expect((await promote(noLine)).status).toBe(400)

  // The listed circuit is completed under its own id, without the suffix. The copy has no country,
  // so "Poland" remains, and the rider's earlier import receives the line as well.
  const { body } = await promote({ country: null })
  expect(body.data).toMatchObject({ id, name: 'Tor Poznań', country: 'Poland', ...line })
  expect((await rider.get('/tracks')).body.data).toMatchObject([line])

  // The circuit is drawn by now, so a second promotion with another line is refused and the first
  // line stays.
  const moved = { startFinishLat1: 52.1, startFinishLat2: 52.2 }
  expect((await promote(moved)).status).toBe(409)
  expect(await officialPoznan(admin)).toMatchObject(line)
})

test('a correction reaches the copies in all that their riders have not changed', async () => {
  const app = await serve()
  const [admin, rider, other] = [await join(app, 'ADMIN'), await join(app), await join(app)]
  const { id } = await officialPoznan(admin)
  const imported = { Circuit: 'Tor Poznań', Location: 'Poznań' }
  const { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 } = drawnBrno
  const line = { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 }
  for (const person of [rider, other]) await person.post('/tracks/add-from-official', imported)
  await admin.put(`/admin/tracks/${id}`, line)
  // Takes the first track, which is enough because each rider here has only the one import.
  const copyOf = async (person: Person): Promise<Track> =>
    (await person.get('/tracks')).body.data[0]
  const own = await copyOf(rider)
  // The rider makes the name and one coordinate of the line his own.
  await rider.put(`/tracks/${own.id}`, { ...own, name: 'Home', startFinishLat1: 49.2 })

  const corrected = { name: 'Poznań Circuit', length: 4100 }
  await admin.put(`/admin/tracks/${id}`, {
    ...corrected,
    startFinishLat1: 52.1,
    startFinishLng1: 17,
  })
  expect(await copyOf(other)).toMatchObject({ ...corrected, startFinishLat1: 52.1 })
  // The line counts as a whole: the rider changed only one latitude, yet the corrected longitude
  // of 17 does not reach him either. The length, which he left alone, does.
  expect(await copyOf(rider)).toMatchObject({
    ...line,
    name: 'Home',
    length: 4100,
    startFinishLat1: 49.2,
  })

  // A change of the place alone must not undo the corrected name and length.
  const renamed = await admin.put(`/admin/tracks/${id}`, { location: 'Przeźmierowo' })
  expect(renamed.body.data).toMatchObject(corrected)
  // Put back, because the import below looks for this name and place.
  await admin.put(`/admin/tracks/${id}`, { location: 'Poznań' })

  // data that an earlier release did not copy arrives with the next import
  app.database.prepare('UPDATE track SET length = 9 WHERE id = ?').run(own.id)
  const again = { Circuit: 'Poznań Circuit', Location: 'Poznań' }
  // Importing again repairs the existing copy: the length goes from 9 to 4100, while the rider's
  // own name stays.
  await rider.post('/tracks/add-from-official', again)
  expect(await copyOf(rider)).toMatchObject({ name: 'Home', length: 4100 })
})
