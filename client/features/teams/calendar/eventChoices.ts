/*
 * Lists the selectable types and statuses. The compiler rejects unknown values here, but not a
 * forgotten one.
 */
import type { CalendarEventStatus, CalendarEventType } from '@/contract/calendar'

export const eventTypes = [
  'RACE',
  'TEST_DAY',
  'PRACTICE',
  'MEETING',
  'MAINTENANCE',
  'TRAVEL',
  'OTHER',
] satisfies CalendarEventType[]

export const eventStatuses = [
  'SCHEDULED',
  'CONFIRMED',
  'CANCELLED',
  'COMPLETED',
] satisfies CalendarEventStatus[]
