/*
 * Builds the query cache keys for sprint races, with one shared prefix before each kind.
 */
import type { SprintRaceFilter } from '@/contract/sprintRaces'

const all = ['sprintRaces'] as const

export const sprintKeys = {
  list: (filter: SprintRaceFilter) => [...all, 'list', filter] as const,
  detail: (id: string) => [...all, 'detail', id] as const,
  riders: (id: string) => [...all, 'riders', id] as const,
}
