/*
 * Pins down how a typed track name finds tracks: upper case, punctuation and accented letters do
 * not get in the way, and a blank name finds nothing.
 */
import { expect, test } from 'vitest'
import { officialMatches, ownMatches } from './trackMatches'

const tracks = ['Automotodrom Brno', 'Brno', 'Tor Poznań', 'Łódź'].map((name) => ({ name }))
const brno = { Circuit: 'Masaryk Ring', Location: 'Brno', Country: '', Layout: '', Length: '' }

// In the last case both sides reduce to "tor pozna": the hyphen becomes a space, and so does the
// final ń, which is then trimmed.
test.each([
  ['brno', ['Automotodrom Brno', 'Brno']],
  ['Circuit Brno', []], // the track's name must contain the typed name, not the other way round
  ['  ', []],
  ['Tor-Pozna', ['Tor Poznań']],
])('%j may mean %j', (typed, names) =>
  expect(ownMatches(typed, tracks).map(({ name }) => name)).toEqual(names),
)

test('an official track is found by its place too', () =>
  expect(officialMatches('BRNO', [brno])).toEqual([brno]))
