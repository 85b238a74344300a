/*
 * Wraps the sprint race endpoints in functions that return the useful part of the answer or throw,
 * and offers React Query hooks for the reads. Each function passes the response of call through
 * accepted or deleted, together with the message for a failure. The hooks take their keys from
 * sprintKeys, so screens that ask for the same race share one cache entry. Writes do not touch the
 * cache here; refreshing it is up to the caller.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type {
  SprintRaceDraft,
  SprintRaceFilter,
  SprintRacePhase,
  SprintRaceResults,
  SprintRiderDraft,
  SprintRiderResults,
} from '@/contract/sprintRaces'
import { sprintKeys } from './sprintKeys'

/** Sprint races of the user's team. Every refusal is thrown as an error. */
export const sprintRaceService = {
  createSprintRace: async (body: SprintRaceDraft & { teamId: string }) =>
    accepted(await call('POST /sprint-races', { body }), 'Failed to create sprint race').sprintRace,
  getSprintRaces: async (query: SprintRaceFilter) =>
    accepted(await call('GET /sprint-races', { query }), 'Failed to fetch sprint races')
      .sprintRaces,
  getSprintRace: async (id: string) =>
    accepted(await call('GET /sprint-races/:id', { params: { id } }), 'Failed to fetch sprint race')
      .sprintRace,
  // Plan and results go through this one endpoint. The body is partial, so a caller can send just
  // the fields it wants to change.
  updateSprintRace: async (id: string, body: Partial<SprintRaceDraft & SprintRaceResults>) =>
    accepted(
      await call('PUT /sprint-races/:id', { params: { id }, body }),
      'Failed to update sprint race',
    ).sprintRace,
  deleteSprintRace: async (id: string) =>
    deleted(
      await call('DELETE /sprint-races/:id', { params: { id } }),
      'Failed to delete sprint race',
    ),
  // Returns the accepted answer as a whole, whereas the other updates unwrap the changed record.
  updateSprintRacePhase: async (id: string, phase: SprintRacePhase) =>
    accepted(
      await call('PUT /sprint-races/:id/phase', { params: { id }, body: { phase } }),
      'Failed to update race phase',
    ),
  addSprintRaceRider: async (id: string, body: SprintRiderDraft) =>
    accepted(
      await call('POST /sprint-races/:id/riders', { params: { id }, body }),
      'Failed to add rider to race',
    ).rider,
  getSprintRaceRiders: async (id: string) =>
    accepted(
      await call('GET /sprint-races/:id/riders', { params: { id } }),
      'Failed to fetch race riders',
    ).riders,
  /** `raceRiderId` is the id of the entry in the race, not of the person. */
  updateSprintRaceRider: async (
    raceRiderId: string,
    body: Partial<SprintRiderDraft & SprintRiderResults>,
  ) =>
    accepted(
      await call('PUT /sprint-races/riders/:raceRiderId', { params: { raceRiderId }, body }),
      'Failed to update race rider',
    ).rider,
}

/**
 * The filter is part of the key, so lists with different filters are cached apart.
 */
export const useSprintRaces = (filter: SprintRaceFilter) =>
  useQuery({
    queryKey: sprintKeys.list(filter),
    queryFn: () => sprintRaceService.getSprintRaces(filter),
  })

/**
 * Shared by the two hooks below, so that the polling and the plain read fill the same cache entry.
 */
const race = (id: string) => ({
  queryKey: sprintKeys.detail(id),
  queryFn: () => sprintRaceService.getSprintRace(id),
})

export const useSprintRace = (id: string) => useQuery(race(id))

const pollMs = 10_000

/** For devices that only watch: polls the race while it is in progress. */
export const useRunningSprintRace = (id: string) =>
  useQuery({
    ...race(id),
    // Returning false stops the polling. Before the first answer data is undefined, which also
    // differs from COMPLETED, so the race is asked for again every 10 seconds until it is loaded
    // and completed.
    refetchInterval: ({ state: { data } }) => data?.phase !== 'COMPLETED' && pollMs,
  })

/**
 * Riders have their own key, so polling the race does not fetch them again.
 */
export const useSprintRaceRiders = (id: string) =>
  useQuery({
    queryKey: sprintKeys.riders(id),
    queryFn: () => sprintRaceService.getSprintRaceRiders(id),
  })
