/*
 * Pins down the length parser and the exact score of each matching rule, then the order and limit
 * of the matches.
 */
import { expect, test } from 'vitest'
import { matchTracks, parseTrackLength } from './circuitMatching'

// In "1.234.5 km" the number ends at the second point, so 1.234 km become 1234 metres.
test.each([
  ['4.2 km', 4200],
  ['4,2', 4200],
  ['4200 m', 4200],
  ['5.891km', 5891],
  ['1.234.5 km', 1234],
  ['0 km', 0],
  ['about 4 km', null],
  ['', null],
  [null, null],
])('the length "%s" is %s metres', (text, metres) => expect(parseTrackLength(text)).toBe(metres))

/**
 * The default location shares no text with the names below, so it doesn't affect their scores.
 */
const circuit = (Circuit: string, Location = 'Somewhere') => ({
  Circuit,
  Location,
  Country: '',
  Layout: '',
  Length: '',
})

// One of two words gives 70 / 2 = 35; one of three gives 23, which the threshold of 30 drops.
test.each([
  [' brno ', circuit('Brno'), 100],
  ['Brno', circuit('Automotodrom Brno'), 90],
  ['Automotodrom Brno', circuit('Brno'), 85],
  ['Masaryk ring', circuit('Brno', 'Masaryk'), 75],
  ['North Loop', circuit('Northloop Raceway'), 70],
  ['Slovakia Track', circuit('Slovakia-Ring'), 35],
  ['Slovakia Track Day', circuit('Slovakia-Ring'), undefined], // one matching word of three is not enough
])('"%s" fits a circuit by %s', (name, row, score) =>
  expect(matchTracks(name, [row])[0]?.matchScore).toBe(score),
)

test('the likeliest come first, equals in the order of the list', () => {
  const rows = ['Ring One', 'Brno Two', 'Brno', 'Brno Three'].map((name) => circuit(name))
  const names = matchTracks('Brno', rows, 2).map(({ Circuit }) => Circuit)
  expect(names).toEqual(['Brno', 'Brno Two'])
})
