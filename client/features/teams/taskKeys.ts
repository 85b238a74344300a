/*
 * Builds the cache keys for task queries, each one extending a shorter one. TanStack Query matches
 * keys by their beginning, so invalidating all reaches every key here.
 */
import type { TaskFilter } from '@/contract/tasks'

export const taskQueryKeys = {
  all: ['tasks'] as const,
  list: (teamId: string, filter: TaskFilter) =>
    [...taskQueryKeys.all, 'list', teamId, filter] as const,
  // For id 42 this is ['tasks', '42'], the beginning of the notes, events and attachments keys, so
  // invalidating it refreshes those three as well.
  detail: (id: string) => [...taskQueryKeys.all, id] as const,
  notes: (id: string) => [...taskQueryKeys.detail(id), 'notes'] as const,
  events: (id: string) => [...taskQueryKeys.detail(id), 'events'] as const,
  attachments: (id: string) => [...taskQueryKeys.detail(id), 'attachments'] as const,
}
