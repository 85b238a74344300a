/*
 * Covers the way of a tire change from two sets of wheels to the text in a maintenance record, and
 * back from that text to the log. The written and the parsed examples share one format, so a
 * change to the separators has to keep both directions working.
 */
import { expect, test } from 'vitest'
import type { MaintenanceType } from '@/contract/maintenance'
import { readTireChange, tireChanges, tireChangesDuring, writeTireChange } from './tireChange'

/**
 * The second tire has neither a `uniqueID` nor a compound, so its label shrinks to "Acme Race"
 * without stray dashes.
 */
const tires = [
  { id: 'old', uniqueID: 'F12', make: 'Acme', model: 'Track', compound: 'SC1' },
  { id: 'new', uniqueID: '', make: 'Acme', model: 'Race', compound: null },
]
const wheels = (frontTireId: string | null, rearTireId: string | null = null) => ({
  frontTireId,
  rearTireId,
})

// An unchanged wheel is left out, an empty one reads "None", and a tire missing from the list,
// like "gone", is written with its bare id.
test.each([
  [
    wheels('old'),
    wheels('new'),
    'Worn out',
    'Front: F12 - Acme Track - SC1 → Acme Race | Reason: Worn out',
  ],
  [
    wheels('old', 'old'),
    wheels('new', 'new'),
    '',
    'Front: F12 - Acme Track - SC1 → Acme Race; Rear: F12 - Acme Track - SC1 → Acme Race',
  ],
  [wheels('old'), wheels('old', 'new'), '', 'Rear: None → Acme Race'],
  [wheels('gone'), wheels('new'), '', 'Front: gone → Acme Race'],
])('from %j to %j is written down', (before, now, reason, text) => {
  expect(writeTireChange(tireChanges(before, now, tires), reason)).toBe(text)
})

// The front goes from "old" to null and the rear stays "new", so neither wheel has a newly mounted
// tire.
test('taking a tire off is no change', () => {
  expect(tireChanges(wheels('old', 'new'), wheels(null, 'new'), tires)).toEqual([])
})

test.each([
  ['Front: A → B | Reason: Worn out', { change: 'Front: A → B', reason: 'Worn out' }],
  ['New pair', { change: 'New pair', reason: undefined }],
])('the log reads "%s"', (text, parts) => expect(readTireChange(text)).toEqual(parts))

test('the log holds the tire changes of the event’s days alone, the latest first', () => {
  const event = { startDate: new Date('2026-06-14T12:00'), endDate: new Date('2026-06-15T12:00') }
  const at = (date: string, type: MaintenanceType = 'TIRE_CHANGE') => ({
    date: new Date(date).toISOString(),
    type,
  })
  // The event runs from noon to noon, yet 23:30 on the last day and 00:10 on the first both count,
  // because whole days are compared. Times without a zone are local, so this holds in any time
  // zone of the test machine.
  const [late, early] = [at('2026-06-15T23:30'), at('2026-06-14T00:10')]
  const others = [at('2026-06-16T00:10'), at('2026-06-13T23:50'), at('2026-06-14T09:00', 'OTHER')]
  expect(tireChangesDuring(event, [early, ...others, late])).toEqual([late, early])
  expect(tireChangesDuring({ startDate: null, endDate: null }, [early])).toEqual([])
})
