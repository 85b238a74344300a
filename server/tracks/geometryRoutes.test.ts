/*
 * Checks corner and sector geometry on an imported circuit, where a rider's own entries lie over
 * the official ones. Each test first draws on the official Poznań track in the database, then
 * imports it and works on the copy through the routes. The two tests differ as the layers do:
 * corners are merged number by number, sectors switch as a whole.
 */
import { expect, test } from 'vitest'
import type { TrackCorner } from '@/contract/tracks'
import { join, type Person, serve } from '@/test/serve'
import { drawnBrno } from '@/test/tracks'

/** Adds corners 1 and 2 and a sector to an official circuit. */
function drawPoznan({ app }: Person) {
  // Has to run before the import: a copy carries the same sourceId, so afterwards both statements
  // would write to it too.
  app.database
    .prepare(`UPDATE track SET sectors = ? WHERE sourceId = 'tor-poznan'`)
    .run(JSON.stringify(drawnBrno.sectors))
  app.database.exec(`
    INSERT INTO trackCorner (trackId, cornerNumber, direction, apexLat, apexLng)
    SELECT track.id, value, 'R', 52.4, 16.8 FROM track, json_each('[1, 2]') WHERE sourceId = 'tor-poznan'`)
}

async function importPoznan(rider: Person) {
  await rider.post('/tracks/add-from-official', { Circuit: 'Tor Poznań', Location: 'Poznań' })
  // Takes the first track in the list, which suits a rider whose only track is this import.
  return `/tracks/${(await rider.get('/tracks')).body.data[0].id}`
}

const numbered = (corners: TrackCorner[]) =>
  corners.map(({ cornerNumber, direction, isOfficial }) => [cornerNumber, direction, isOfficial])

test("a rider's corners cover the official ones and leave them as they are", async () => {
  const app = await serve()
  const [rider, other] = [await join(app), await join(app)]
  drawPoznan(rider)
  const path = `${await importPoznan(rider)}/corner-geometry`
  expect((await rider.get(path)).body).toMatchObject({ success: true, source: 'official' })

  const corner = { direction: 'L', apexLat: 52.41, apexLng: 16.81, cornerName: null }
  // Corner 3 is new and corner 2 covers an official one; sending them as 3, 2 shows that the
  // answer is sorted.
  const corners = [3, 2].map((cornerNumber) => ({ ...corner, cornerNumber }))
  const saved = await rider.put(path, { corners })
  expect(saved.body.reExtractionTriggeredForSessionIds).toEqual([])
  expect([saved.body.source, numbered(saved.body.corners)]).toEqual([
    'own',
    [
      [1, 'R', true],
      [2, 'L', false],
      [3, 'L', false],
    ],
  ])
  const untouched = (await other.get(`${await importPoznan(other)}/corner-geometry`)).body
  expect(numbered(untouched.corners)).toEqual([
    [1, 'R', true],
    [2, 'R', true],
  ])

  // The first delete removes the rider's corner 2 and uncovers the official one, which the second
  // delete then can't remove.
  expect(numbered((await rider.delete(`${path}/2`)).body.corners)[1]).toEqual([2, 'R', true])
  expect((await rider.delete(`${path}/2`)).body).toEqual({
    success: false,
    message: 'Corner 2 is part of the official track and stays',
  })
  expect((await rider.delete(`${path}/7`)).status).toBe(404)
  expect((await rider.put(path, { corners: [{ ...corner, cornerNumber: 100 }] })).status).toBe(400)
})

test("a rider's own sectors come before the official ones, one by one", async () => {
  const rider = await join(await serve())
  drawPoznan(rider)
  const path = `${await importPoznan(rider)}/sector-override`
  const [line] = drawnBrno.sectors
  expect((await rider.get(path)).body).toEqual({
    success: true,
    source: 'official',
    sectors: [line],
  })

  await rider.put(path, { sectors: [{ ...line, sectorNumber: 2, name: null }] })
  // A second save adds to the first instead of replacing it: sector 2 is still there afterwards,
  // listed behind sector 1.
  await rider.put(path, { sectors: [{ ...line, sectorNumber: 1, name: 'Esses' }] })
  const { source, sectors } = (await rider.get(path)).body
  expect([source, sectors]).toMatchObject([
    'own',
    [
      { sectorNumber: 1, name: 'Esses', userId: rider.id },
      { sectorNumber: 2, name: null },
    ],
  ])

  // Sector 2 remains after this, so the source turns official only with the next delete.
  await rider.delete(`${path}/1`)
  expect((await rider.delete(`${path}/2`)).body.source).toBe('official')
  expect((await rider.delete(`${path}/2`)).status).toBe(404)
  expect((await rider.put(path, { sectors: [{ ...line, sectorNumber: 10 }] })).status).toBe(400)
})
