import { expect, test } from 'vitest'
import type { Track } from '@/contract/tracks'
import { brno } from '@/test/tracks'
import { renumbered, toDraft, toFields, withImported } from './officialFields'

const line = { point1: { lat: 49, lng: 16 }, point2: { lat: 50, lng: 17 } }
const unplaced = { ...brno, sectors: [], gpsPolyline: [] } as unknown as Track // never on a map

const positionIn = (fields: ReturnType<typeof toFields>) => {
  const { latitude, longitude } = toDraft(fields)
  return [latitude, longitude]
}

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

test('sectors close the gap that one of them leaves', () => {
  const sectors = [1, 3, 4].map((sectorNumber) => ({ sectorNumber, line }))
  expect(renumbered(sectors).map(({ sectorNumber }) => sectorNumber)).toEqual([1, 2, 3])
})
