/*
 * Checks the order of the sessions after a series of presses on column headings. nextOrder turns
 * the presses into a table order, starting from the newest first, and sortSessions applies it.
 */
import { expect, test } from 'vitest'
import { nextOrder, type TableOrder } from '@/client/ui/tables/tableOrder'
import { type SessionColumn, sortSessions } from './sessionOrder'

/**
 * Newest first, as sortSessions expects. Two sessions share a date and a type, which shows whether
 * ties keep their order; the 0 stands for no best lap.
 */
const sessions = [
  { id: 'new', date: '2026-07-01T09:00:00.000Z', type: 'practice' as const, bestLapTime: 0 },
  { id: 'noon', date: '2026-06-01', type: 'qualifying' as const, bestLapTime: 99_000 },
  { id: 'dawn', date: '2026-06-01', type: 'qualifying' as const, bestLapTime: 98_000 },
  { id: 'old', date: '2026-05-01T09:00:00.000Z', type: 'race' as const, bestLapTime: 100_000 },
]

test.each<[pressed: SessionColumn[], ids: string]>([
  [[], 'new noon dawn old'],
  [['date'], 'old dawn noon new'],
  [['date', 'date'], 'new noon dawn old'],
  [['type'], 'new noon dawn old'],
  [['bestLapTime'], 'dawn noon old new'],
  [['bestLapTime', 'bestLapTime'], 'new old noon dawn'],
  [['bestLapTime', 'date'], 'old dawn noon new'],
])('after presses on %j the sessions stand %s', (pressed, ids) => {
  const first: TableOrder<SessionColumn> = { column: 'date', isDescending: true }
  const sorted = sortSessions(sessions, pressed.reduce(nextOrder<SessionColumn>, first))
  expect(sorted.map(({ id }) => id).join(' ')).toBe(ids)
})
