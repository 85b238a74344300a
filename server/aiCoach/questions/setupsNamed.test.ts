import { expect, test } from 'vitest'
import { setupsNamed } from './setupsNamed'

const setups = [
  { id: 'hot', name: 'Brno hot', motorcycleId: 'r6', isArchived: false },
  { id: 'wet', name: 'Brno wet', motorcycleId: 'r6', isArchived: false },
  { id: 'old', name: 'Old rain setup', motorcycleId: 'r6', isArchived: true },
  { id: 'other', name: 'Rain', motorcycleId: 'blade', isArchived: false },
]

test.each([
  ['and on the wet one?', false, ['wet']],
  // the dry one is the one that isn't for rain
  ['jakie ciśnienie w suchym ustawieniu', false, ['hot']],
  ['anders als das für heißes Wetter', false, ['hot']],
  ['el de lluvia contra el de calor', false, ['wet', 'hot']],
  // the weather of a ride, and a hot tire
  ['how many laps in the wet', false, []],
  ['hot pressure rear', false, []],
  // but settings have no weather
  ['rebound in the wet', true, ['wet']],
])('%s', (text, isOfSettings, ids) => {
  const found = setupsNamed(setups, text, { motorcycle: 'r6', isOfSettings })
  expect(found.map(({ id }) => id)).toEqual(ids)
})
