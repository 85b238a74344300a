/*
 * Checks which source wins: a track chosen before over the event's, and actual equipment over
 * planned.
 */
import { expect, test } from 'vitest'
import { givenBy } from './givenBy'

const set = (setupId: string) => ({
  setupId,
  motorcycleId: null,
  frontTireId: null,
  rearTireId: null,
  setup: null,
})

test.each([
  [{}, undefined],
  [{ event: { trackId: 'brno' } }, { trackId: 'brno' }],
  [{ trackId: 'most', event: { trackId: 'brno' } }, { trackId: 'most' }],
  [{ equipment: { planned: set('hot'), actual: set('wet') } }, { setupId: 'wet' }],
  [{ equipment: { planned: set('hot'), actual: null } }, { setupId: 'hot' }],
  [{ equipment: { planned: null, actual: null } }, undefined],
])('%o gives %o', (sources, given) => {
  const found = givenBy(sources)
  // Drops the null tire ids that come from set(), which toEqual would otherwise count as
  // differences. The check on found lets undefined through.
  expect(found && Object.fromEntries(Object.entries(found).filter(([, value]) => value))).toEqual(
    given,
  )
})
