import { expect, test } from 'vitest'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { toDraft, toFields } from './maintenanceFields'

const record: MaintenanceRecord = {
  id: '1',
  motorcycleId: 'r6',
  type: 'OIL_CHANGE',
  date: '2026-05-02T00:00:00.000Z',
  odometer: 1000,
  cost: 12.5,
  nextServiceDate: '2026-11-02',
  isRecurring: true,
  sparePartUsages: [],
  createdAt: '',
  updatedAt: '',
}

test('a record that is saved without a change stays what it was', () => {
  const fields = toFields(record, 'mi', {})
  expect(fields).toMatchObject({ date: '2026-05-02', odometer: '621.4', cost: '12.5' })
  const draft = toDraft(fields, 'mi', { motorcycleId: 'r6', record, isOdometerTyped: false })
  expect(draft).toMatchObject({
    date: '2026-05-02',
    odometer: 1000,
    cost: 12.5,
    nextServiceDate: '2026-11-02',
    isRecurring: true,
  })
})

test.each([
  ['the reading was not touched', '621.4', false, undefined],
  ['one was typed in miles', '100', true, 160.934],
  ['it was emptied', '', true, undefined],
])('a new record when %s', (_case, odometer, isOdometerTyped, km) => {
  const fields = { ...toFields(undefined, 'mi', { odometer: 1000 }), odometer, cost: '' }
  const draft = toDraft(fields, 'mi', { motorcycleId: 'r6', isOdometerTyped })
  expect(draft.odometer).toBe(km)
  expect(draft).not.toHaveProperty('cost')
})
