/*
 * Checks the way of a track through the form: from the stored track to text fields, through
 * validation, and back to the draft that is sent. The main concern is that nothing changes unless
 * the user changed it, in either unit.
 */
import { expect, test } from 'vitest'
import type { DrawnTrack } from '@/contract/tracks'
import { drawnBrno } from '@/test/tracks'
import { changesOf } from '@/client/ui/forms/changesOf'
import { metresOf, toDraft, toFields, trackSchema } from './trackFields'

// Half a mile is 804.67 m, hence 805. A stored 4200 m is shown as 2.6 mi, which would come back as
// 4184 m if it were converted again.
test.each([
  ['4200', 'km', undefined, 4200],
  ['4200,6', 'km', undefined, 4201],
  ['0.5', 'mi', undefined, 805],
  ['0,5', 'mi', undefined, 805],
  ['2.6', 'mi', 4200, 4200], // unchanged text keeps the exact stored length
  ['2.7', 'mi', 4200, 4345],
  ['0', 'km', undefined, 0],
  ['4.2 km', 'km', 4200, Number.NaN],
] as const)('%s in %s, stored as %s, are %s metres', (text, unit, stored, metres) =>
  expect(metresOf(text, unit, stored)).toBe(metres),
)

const stored = {
  ...drawnBrno,
  id: 'brno',
  latitude: 0, // 0 is a valid latitude
  layout: 'Long',
  imageUrl: null,
} as unknown as DrawnTrack // the other members are not edited

// Miles are the harder case, since the length is shown with one decimal.
test.each(['km', 'mi'] as const)(
  'an untouched form sends the track as it is stored (%s)',
  (unit) => {
    // A draft has no id, so it is taken off before comparing.
    const { id: _, ...track } = stored
    expect(toDraft(toFields(stored, unit), unit, stored)).toEqual(track)
  },
)

test('a new name leaves alone what was drawn; what was cleared on the map is sent as none', () => {
  const fields = toFields(stored, 'km')
  // Compares two drafts, since the form sends what differs between them.
  const sent = (changes: object) =>
    changesOf(toDraft(fields, 'km', stored), toDraft({ ...fields, ...changes }, 'km', stored))
  expect(sent({ name: 'Brno GP' })).toEqual({ name: 'Brno GP' })
  expect(sent({ geometry: { direction: '', outline: [], sectors: [] } })).toEqual({
    startFinishLat1: null,
    startFinishLng1: null,
    startFinishLat2: null,
    startFinishLng2: null,
    trackDirection: null,
    gpsPolyline: null,
    sectors: null,
  })
})

test.each([
  ['4,5', 'km', 'tooShort'], // typed in kilometres instead of metres
  ['4500', 'km', undefined],
  ['0.5', 'mi', undefined],
  ['-5', 'km', 'positive'],
] as const)('a length of %s in %s is %s', (length, unit, fault) => {
  // Just the two expected messages have a text, so another failing check can't be taken for one of
  // them.
  const messages = {
    name: '',
    location: '',
    length: '',
    positive: 'positive',
    tooShort: 'tooShort',
    tooLong: '',
    image: '',
    latitude: '',
    longitude: '',
  }
  // All other fields come from the stored track, which leaves the length as the one possible
  // fault.
  const fields = { ...toFields(stored, unit), length }
  const { error } = trackSchema(messages, (text) => metresOf(text, unit)).safeParse(fields)
  expect(error?.issues[0]?.message).toBe(fault)
})
