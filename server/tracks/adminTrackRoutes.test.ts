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
  const sectors = Array.from({ length: 12 }, (_, index) => ({
    ...drawnBrno.sectors[0]!,
    sectorNumber: index + 1,
  }))
  const drawn = await admin.put(path, { name: 'Tor Poznań', length, ...line, sectors })
  expect(drawn.body.data).toMatchObject({ ...line, sectors, location: 'Poznań', latitude: 52.4175 })
  // her copy had no lines yet
  expect((await rider.get('/tracks')).body.data).toMatchObject([{ ...line, sectors, length: 4083 }])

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
  const taken = { name: 'Automotodrom Brno', location: 'Brno' }
  expect((await admin.put(path, taken)).status).toBe(409)
})

test("a rider's drawn track is reviewed as a copy and becomes official", async () => {
  const app = await serve()
  const [admin, rider] = [await join(app, 'ADMIN'), await join(app)]
  await rider.post('/tracks', brno)
  await rider.post('/tracks/add-from-official', { Circuit: 'Tor Poznań', Location: 'Poznań' })
  const { id } = (await rider.post('/tracks', drawnBrno)).body.data
  ride(rider, { trackId: id })

  const submitted = (await admin.get('/admin/tracks/user-created')).body.data
  expect(submitted).toMatchObject([{ id, userId: rider.id, user: {}, _count: { sessions: 1 } }])
  expect((await admin.get(`/admin/tracks/${id}`)).status).toBe(404)

  const copy = (await admin.post('/tracks', { ...drawnBrno, name: 'Brno (Review Copy)' })).body.data
  await admin.put(`/admin/tracks/${copy.id}`, { ...drawnBrno, name: 'Brno Masaryk' })
  const promoted = await admin.post(`/admin/tracks/${copy.id}/promote`)
  expect(promoted.body.data).toMatchObject({ name: 'Brno Masaryk', isRemote: false })
  expect((await admin.get('/tracks')).body.data).toEqual([])

  const row = { Circuit: 'Brno Masaryk', Location: 'Brno' }
  expect((await rider.get('/tracks/official-tracks')).body.data).toContainEqual({
    ...row,
    Country: 'Czechia',
    Layout: '',
    Length: '5.403 km',
  })
  expect((await rider.post('/tracks/add-from-official', row)).body.status).toBe('added')
  // the untouched import tells an administrator nothing new
  expect((await admin.get('/admin/tracks/user-created')).body.data).toHaveLength(1)

  await admin.delete(`/admin/tracks/${copy.id}`)
  expect((await rider.post('/tracks/add-from-official', row)).body.status).toBe('error')
})
