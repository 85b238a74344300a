/*
 * Checks the task filter and the colour of due dates with tables of cases.
 */
import { expect, test } from 'vitest'
import type { Task } from '@/contract/tasks'
import { dueColour } from './dueColour'
import { chosen, type TaskTab } from './taskFilter'

const me = { id: 'me', name: '', email: '' }
const other = { id: 'other', name: '', email: '' }
// the members that the filter reads
const tasks = [
  { id: 'a', assignedTo: me, createdBy: other, status: 'PENDING', priority: 'HIGH' },
  { id: 'b', assignedTo: other, createdBy: me, status: 'COMPLETED', priority: 'LOW' },
  { id: 'c', assignedTo: me, createdBy: me, status: 'COMPLETED', priority: 'HIGH' },
] as Task[]

// The last column holds the ids that are left, in list order. For createdByMe with HIGH, b and c
// pass the tab, but b is LOW, which leaves 'c'.
test.each<[TaskTab, string, string, string]>([
  ['all', '', '', 'abc'],
  ['assignedToMe', '', '', 'ac'],
  ['createdByMe', 'HIGH', '', 'c'],
  ['completed', '', 'PENDING', ''],
  ['all', '', 'COMPLETED', 'bc'],
])('%s, %s, %s leaves %s', (tab, priority, status, ids) => {
  const left = chosen(tasks, { tab, userId: 'me', priority, status })
  expect(left.map(({ id }) => id).join('')).toBe(ids)
})

// The clock is fixed at noon in Warsaw. 21:30 UTC is 23:30 there, still the same day, but 22:30
// UTC is already 00:30 on the next one.
test.each([
  ['2026-06-14T08:00:00Z', 'warning'], // earlier today
  ['2026-06-14T21:30:00Z', 'warning'],
  ['2026-06-14T22:30:00Z', 'textSecondary'], // tomorrow in Warsaw
  ['2026-06-13T21:30:00Z', 'error'],
  [undefined, 'textSecondary'],
])('due at %s: %s', (dueDate, colour) => {
  expect(dueColour(dueDate, new Date('2026-06-14T10:00:00Z'))).toBe(colour)
})
