/*
 * Tries every pair of statuses on `objectionTo` with one role at a time and compares the steps it
 * allows with a written list.
 */
import { expect, test } from 'vitest'
import type { TaskStatus } from '@/contract/tasks'
import { objectionTo } from './taskSteps'

/**
 * The order counts: pairs are built by `from`, then by `to`, and `toEqual` expects the written
 * steps in that same order.
 */
const statuses: TaskStatus[] = [
  'PENDING',
  'ACKNOWLEDGED',
  'IN_PROGRESS',
  'COMPLETED',
  'REJECTED',
  'CANCELLED',
]
const nobody = { assignee: false, creator: false, manager: false }

test.each([
  [
    'assignee',
    'PENDING>ACKNOWLEDGED PENDING>REJECTED ACKNOWLEDGED>IN_PROGRESS ACKNOWLEDGED>REJECTED IN_PROGRESS>COMPLETED IN_PROGRESS>REJECTED',
  ],
  [
    'creator',
    'PENDING>CANCELLED ACKNOWLEDGED>CANCELLED IN_PROGRESS>CANCELLED COMPLETED>PENDING REJECTED>PENDING CANCELLED>PENDING',
  ],
])('the %s may take these steps, a manager all of them', (who, steps) => {
  const allowed = (is: typeof nobody) =>
    statuses
      .flatMap((from) => statuses.map((to) => ({ from, to, is })))
      .filter((step) => !objectionTo(step))
      .map(({ from, to }) => `${from}>${to}`)
  expect(allowed({ ...nobody, [who]: true })).toEqual(steps.split(' '))
  // A manager may take the steps of both lists, so each list is only a part of his.
  expect(allowed({ ...nobody, manager: true })).toEqual(expect.arrayContaining(steps.split(' ')))
  expect(allowed(nobody)).toEqual([])
})
