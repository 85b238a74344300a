/*
 * Checks what the wizard saves and which error stops each step.
 */
import { expect, test } from 'vitest'
import { toFields } from './motorcycleFields'
import { faultIn, toWizardDraft } from './wizardDraft'

/**
 * The spaces around the make must go, but the one inside the model must stay.
 */
const typed = { ...toFields(undefined, 'mi'), bikeMake: ' Honda ', bikeModel: 'CBR 1000RR' }

test('a motorcycle from the wizard is trimmed, in kilometres, and holds nothing empty', () => {
  // A blank nickname and a year of 0 are left out, the emptied chain becomes "stock", and 100
  // miles become 160.934 km.
  const fields = { ...typed, nickname: ' ', chain: '', odometer: '100', productionYear: '0' }
  expect(toWizardDraft(fields, 'mi')).toEqual({
    bikeMake: 'Honda',
    bikeModel: 'CBR 1000RR',
    odometer: 160.934,
    oil_change_interval: 3000,
    oil_change_unit: 'mi',
    ...Object.fromEntries(
      Object.entries(toFields(undefined, 'mi')).filter(([, value]) => value === 'stock'),
    ),
  })
})

// Each row gives a step, the changed fields and the expected error. With make and model both
// blank, the make is reported, as it is checked first.
test.each([
  [0, { bikeMake: ' ', bikeModel: '' }, 'make'],
  [0, { bikeModel: ' ' }, 'model'],
  [0, {}, undefined],
  [0, { productionYear: 'new' }, 'year'],
  [1, { odometer: '12k' }, 'odometer'],
  [1, { odometer: '12,000', oil_change_interval: '5.000' }, undefined],
  [1, { oil_change_interval: '' }, 'interval'],
  [1, { oil_change_interval: '0' }, 'interval'],
  [1, { oil_change_interval: '2.5' }, undefined],
])('step %i with %o stops at %s', (step, changes, fault) =>
  expect(faultIn(step, { ...typed, ...changes })).toBe(fault),
)
