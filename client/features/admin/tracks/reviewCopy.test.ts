/*
 * Checks which fields toReviewCopy carries over and what it does when the length or the sectors
 * are missing.
 */
import { expect, test } from 'vitest'
import type { DrawnTrack } from '@/contract/tracks'
import { drawnBrno } from '@/test/tracks'
import { toReviewCopy } from './reviewCopy'

/**
 * Also has fields that a copy must not take over, such as the id, the source and the corner count.
 */
const brno: DrawnTrack = {
  ...drawnBrno,
  id: '1',
  imageUrl: null,
  layout: 'Long',
  description: null,
  isArchived: false,
  isRemote: false,
  sourceId: 'brno',
  outlinePoints: drawnBrno.gpsPolyline.length,
  numberOfCorners: 14,
  cornerNoteType: 'simple',
  createdAt: '',
  updatedAt: '',
}

test('a copy has all that is drawn on the track, and nothing that is only its rider’s', () => {
  const [sector] = drawnBrno.sectors
  // The extra userId must vanish: toEqual would fail if the sector were passed on whole.
  const own = { ...sector!, name: 'Stadium', userId: 'mira' }
  expect(toReviewCopy({ ...brno, sectors: [own] })).toEqual({
    ...drawnBrno,
    name: 'Brno (Review Copy)',
    imageUrl: null,
    layout: 'Long',
    sectors: [{ ...sector!, name: 'Stadium' }],
  })
})

// A null length becomes 1000, and an empty list of sectors leaves the key out altogether.
test('a track that is barely known can be copied too', () => {
  const copy = toReviewCopy({ ...brno, length: null, sectors: [] })
  expect(copy).toMatchObject({ length: 1000 })
  expect(copy).not.toHaveProperty('sectors')
})
