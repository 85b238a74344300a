/*
 * Nests the query keys. TanStack Query matches by prefix, so invalidating a detail also reaches
 * its participants.
 */
import type { CalendarFilter } from '@/contract/calendar'

export const calendarQueryKeys = {
  all: ['teamCalendar'] as const,
  list: (filter: CalendarFilter) => [...calendarQueryKeys.all, 'list', filter] as const,
  detail: (id: string) => [...calendarQueryKeys.all, id] as const,
  participants: (id: string) => [...calendarQueryKeys.detail(id), 'participants'] as const,
}
