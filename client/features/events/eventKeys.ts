/*
 * Builds the TanStack Query cache keys for events, notes, equipment and checklists. Longer keys
 * are spread from shorter ones, so invalidating a prefix such as `['events']` also reaches lists,
 * details, notes and statistics.
 */
import type { EventFilter } from '@/contract/events'

export const eventQueryKeys = {
  all: ['events'] as const,
  lists: () => [...eventQueryKeys.all, 'list'] as const,
  list: (filter: EventFilter) => [...eventQueryKeys.lists(), filter] as const,
  details: () => [...eventQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...eventQueryKeys.details(), id] as const,
  available: () => [...eventQueryKeys.all, 'available'] as const,
  /** Shared events, for mechanics. */
  allShared: () => ['sharedEvents'] as const,
  // The root differs from `sharedEvents`, so invalidating the shared list leaves single shared
  // events alone.
  shared: (id: string) => ['sharedEvent', id] as const,
}

export const eventNoteQueryKeys = {
  // Starts with the events root, so invalidating all events refetches the notes too.
  all: (eventId: string) => [...eventQueryKeys.all, eventId, 'notes'] as const,
  stats: (eventId: string) => [...eventQueryKeys.all, eventId, 'stats'] as const,
  trackStats: (eventId: string) => [...eventQueryKeys.all, eventId, 'track-stats'] as const,
}

export const eventEquipmentQueryKeys = {
  all: ['eventEquipment'] as const,
  byEvent: (eventId: string) => [...eventEquipmentQueryKeys.all, eventId, 'equipment'] as const,
}

export const checklistQueryKeys = {
  all: ['checklistItems'] as const,
  list: () => [...checklistQueryKeys.all, 'list'] as const,
  /** Shared checklists, for mechanics. */
  allShared: () => ['sharedChecklists'] as const,
}
