/*
 * Checks that the stored setup remains selectable for its motorcycle, whatever the loaded list
 * says about it.
 */
import { expect, test } from 'vitest'
import { type Garage, setupsFor, setupsWith } from './garageChoices'

const setup = (id: string, isArchived = false) => ({
  id,
  name: id,
  motorcycleId: 'r6',
  isArchived,
})
const set = {
  motorcycleId: 'r6',
  setupId: 'hot',
  frontTireId: null,
  rearTireId: null,
  setup: { id: 'hot', name: 'hot' },
}

// An archived or absent "hot" is appended as a usable setup, hence last. If it is in use already,
// the list keeps its order.
test.each([
  ['that was archived since', [setup('wet'), setup('hot', true)], ['wet', 'hot']],
  ['that the list leaves out', [setup('wet')], ['wet', 'hot']],
  ['that is in use', [setup('hot'), setup('wet')], ['hot', 'wet']],
])('a planned setup %s stays on offer', (_case, setups, offered) => {
  const garage = { motorcycles: [], tires: [], setups: setupsWith(set, setups), hasAllSetups: true }
  const ids = (garage: Garage, motorcycleId: string) =>
    setupsFor(motorcycleId, garage).map(({ id }) => id)
  expect(ids(garage, 'r6')).toEqual(offered)
  // The stored setup must not leak to another motorcycle.
  expect(ids(garage, 'cbr')).toEqual([])
})
