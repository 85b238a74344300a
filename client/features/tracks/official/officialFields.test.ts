/*
 * Tests the way from a stored track through the form's fields to the draft that is saved. The
 * first test covers where the centre comes from, the second the numbering and names of sectors.
 */
import { expect, test } from 'vitest'
import type { DrawnTrack } from '@/contract/tracks'
import { brno } from '@/test/tracks'
import { renumbered, toDraft, toFields, withImported } from './officialFields'

const line = { point1: { lat: 49, lng: 16 }, point2: { lat: 50, lng: 17 } }
const unplaced = { ...brno, sectors: [], gpsPolyline: [] } as unknown as DrawnTrack // without a position

const positionIn = (fields: ReturnType<typeof toFields>) => {
  const { latitude, longitude } = toDraft(fields)
  return [latitude, longitude]
}

// An unrelated edit must not invent a position. A start/finish line supplies its midpoint, (49 +
// 50) / 2 = 49.5, but leaves an existing position alone, and a cleared latitude is saved as null
// without touching the longitude.
test('a track gets a position only from somebody who knows it', () => {
  const fields = toFields(unplaced)
  expect(positionIn({ ...fields, name: 'Masaryk circuit' })).toEqual([null, null])
  expect(positionIn(withImported(fields, { startFinish: line }))).toEqual([49.5, 16.5])
  expect(positionIn(withImported(fields, { centre: line.point1 }))).toEqual([49, 16])

  const placed = toFields({ ...unplaced, latitude: 49.2, longitude: 16.4 })
  expect(positionIn(placed)).toEqual([49.2, 16.4])
  expect(positionIn(withImported(placed, { startFinish: line }))).toEqual([49.2, 16.4])
  expect(positionIn({ ...placed, lat: '' })).toEqual([null, 16.4])
})

test('sectors close the gap that one of them leaves, and keep their names', () => {
  const ends = { lat1: 49, lng1: 16, lat2: 50, lng2: 17 }
  const stored = ['Start', 'Stadium'].map((name, index) => ({
    ...ends,
    sectorNumber: index + 1,
    name,
  }))
  const fields = toFields({ ...unplaced, sectors: stored })
  // Dropping the first sector leaves 'Stadium' with number 2, which renumbered turns into 1.
  const left = toDraft({ ...fields, sectors: renumbered(fields.sectors.slice(1)) })
  expect(left.sectors).toEqual([{ ...ends, sectorNumber: 1, name: 'Stadium' }])
})
