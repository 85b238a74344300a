/*
 * Checks that an occurrence survives the way through its address.
 */
import { expect, test } from 'vitest'
import type { CalendarEvent } from '@/contract/calendar'
import { eventPath, takingPlace } from './occurrence'

const call = {
  id: '7',
  isRecurring: true,
  startDate: '2026-12-09T17:00:00.000Z',
  endDate: '2026-12-09T18:30:00.000Z',
} as CalendarEvent // the other members are not read
/**
 * Two weeks after the first call and equally long, since the end has to move along with the start.
 */
const third = {
  ...call,
  startDate: '2026-12-23T17:00:00.000Z',
  endDate: '2026-12-23T18:30:00.000Z',
}

test('a weekly call opens on the day that was pressed', () => {
  // The host merely makes the relative path parsable.
  const date = new URL(eventPath(third), 'http://localhost').searchParams.get('date')
  expect(takingPlace(call, date)).toEqual(third)
})

// Without a usable date or recurrence, the very same object must come back.
test.each([
  [call, null],
  [call, 'soon'],
  [{ ...call, isRecurring: false }, third.startDate],
])('%j keeps its own date where the address says %s', (event, date) =>
  expect(takingPlace(event, date)).toBe(event),
)
