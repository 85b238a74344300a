import { expect, test } from 'vitest'
import { nextOrder, type SessionColumn, type SessionOrder, sortSessions } from './sessionOrder'

const sessions = [
  { id: 'old', date: '2026-05-01T09:00:00.000Z', type: 'race' as const, bestLapTime: 100_000 },
  { id: 'new', date: '2026-07-01T09:00:00.000Z', type: 'practice' as const, bestLapTime: 0 },
  { id: 'mid', date: '2026-06-01T09:00:00.000Z', type: 'qualifying' as const, bestLapTime: 99_000 },
]

test.each<[pressed: SessionColumn[], ids: string]>([
  [[], 'new mid old'],
  [['date'], 'old mid new'],
  [['date', 'date'], 'new mid old'],
  [['type'], 'new mid old'],
  [['bestLapTime'], 'mid old new'],
  [['bestLapTime', 'bestLapTime'], 'new old mid'],
  [['bestLapTime', 'date'], 'old mid new'],
])('after presses on %j the sessions stand %s', (pressed, ids) => {
  const first: SessionOrder = { column: 'date', direction: 'desc' }
  const sorted = sortSessions(sessions, pressed.reduce(nextOrder, first))
  expect(sorted.map(({ id }) => id).join(' ')).toBe(ids)
})
