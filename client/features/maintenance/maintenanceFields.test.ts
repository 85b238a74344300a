/*
 * Checks the way from a record to the text of the form and back to a request, in miles, where
 * rounding could look like a change. An untouched reading must not be sent, and an emptied one
 * must be sent as null.
 */
import { expect, test } from 'vitest'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { changesOf } from '@/client/ui/forms/changesOf'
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

test('a record that is saved without a change sends nothing', () => {
  const fields = toFields(record, 'mi', {})
  // 1000 km / 1.609344 = 621.37 miles, shown with one decimal.
  expect(fields).toMatchObject({ date: '2026-05-02', odometer: '621.4', cost: '12.5' })
  const draft = (typed: object) =>
    toDraft({ ...fields, ...typed }, 'mi', { motorcycleId: 'r6', shownOdometer: fields.odometer })
  expect(changesOf(draft({}), draft({}))).toEqual({})
  expect(changesOf(draft({}), draft({ cost: '', odometer: '' }))).toEqual({
    cost: null,
    odometer: null,
  })
})

test.each([
  ['the reading was not touched', '621.4', undefined],
  ['one was typed in miles', '100', 160.934],
  ['it was emptied', '', null],
])('a new record when %s', (_case, odometer, km) => {
  const fields = toFields(undefined, 'mi', { odometer: 1000 })
  // The reading counts as untouched when the text equals this one, here 621.4.
  const start = { motorcycleId: 'r6', shownOdometer: fields.odometer }
  expect(toDraft({ ...fields, odometer }, 'mi', start).odometer).toBe(km)
})
