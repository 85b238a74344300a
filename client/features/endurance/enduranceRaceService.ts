/*
 * Wraps the HTTP endpoints for endurance races in typed functions and offers several of the
 * reading ones to components as React Query hooks. Each function awaits `call` with a route and
 * its parameters, then passes the answer through `accepted` or `deleted` together with the message
 * for a refusal. A hook pairs such a function with a key from `enduranceKeys`, so components that
 * ask for the same data share one cache entry. The writing functions contain no cache handling;
 * refreshing the queries after a change is left to the code around them.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type {
  EnduranceRaceDraft,
  EnduranceRiderDraft,
  StintCalculation,
} from '@/contract/enduranceRaces'
import type {
  Correction,
  PitStopDraft,
  PitStopResults,
  Pressed,
  RaceTimes,
  StintDraft,
  StintResults,
  StintStart,
} from '@/contract/raceFacts'
import { enduranceKeys } from './enduranceKeys'

/** Endurance races of the user's team. Every refusal is thrown as an error. */
export const enduranceRaceService = {
  // The flag travels as the text `true` or `false` and is sent in both cases, so the server never
  // has to assume a default for this call.
  getEnduranceRaces: async (includeArchived = false) =>
    accepted(
      await call('GET /endurance-races', {
        query: { includeArchived: includeArchived ? 'true' : 'false' },
      }),
      'Failed to load endurance race strategies',
    ),
  getEnduranceRace: async (id: string) =>
    accepted(
      await call('GET /endurance-races/:id', { params: { id } }),
      'Failed to load race strategy details',
    ),
  createEnduranceRace: async (body: EnduranceRaceDraft) =>
    accepted(await call('POST /endurance-races', { body }), 'Failed to create race strategy'),
  // Takes a partial draft: a member left out of `body` is not sent, so the request names only what
  // is to change.
  updateEnduranceRace: async (id: string, body: Partial<EnduranceRaceDraft>) =>
    accepted(
      await call('PATCH /endurance-races/:id', { params: { id }, body }),
      'Failed to update race strategy',
    ),
  deleteEnduranceRace: async (id: string) =>
    deleted(
      await call('DELETE /endurance-races/:id', { params: { id } }),
      'Failed to delete race strategy',
    ),
  // Uses no `this`, like the other functions here, so `useRaceActions` can hand it over as a bare
  // reference.
  archiveEnduranceRace: async (id: string) =>
    accepted(
      await call('PUT /endurance-races/:id/archive', { params: { id } }),
      'Failed to archive race strategy',
    ),
  unarchiveEnduranceRace: async (id: string) =>
    accepted(
      await call('PUT /endurance-races/:id/unarchive', { params: { id } }),
      'Failed to unarchive race strategy',
    ),
  addEnduranceRider: async (id: string, body: EnduranceRiderDraft) =>
    accepted(
      await call('POST /endurance-races/:id/riders', { params: { id }, body }),
      'Failed to add rider',
    ),
  /** `raceRiderId` is the id of the entry in the race, not of the person. */
  removeEnduranceRider: async (id: string, raceRiderId: string) =>
    deleted(
      await call('DELETE /endurance-races/:id/riders/:raceRiderId', {
        params: { id, raceRiderId },
      }),
      'Failed to remove rider',
    ),

  // Without a second argument the request still carries a body, an empty object.
  calculateStints: async (id: string, body: StintCalculation = {}) =>
    accepted(
      await call('POST /endurance-races/:id/calculate-stints', { params: { id }, body }),
      'Failed to calculate stints',
    ),
  approveBenchmark: async (id: string) =>
    accepted(
      await call('POST /endurance-races/:id/approve-benchmark', { params: { id } }),
      'Failed to approve benchmark',
    ),
  rejectBenchmark: async (id: string) =>
    accepted(
      await call('POST /endurance-races/:id/reject-benchmark', { params: { id } }),
      'Failed to reject benchmark',
    ),
  // Although this is a DELETE request, its answer goes through `accepted`, while the other DELETE
  // calls here go through `deleted`. It removes stints below the race, not the race itself.
  deleteStints: async (id: string) =>
    accepted(
      await call('DELETE /endurance-races/:id/delete-stints', { params: { id } }),
      'Failed to delete stints',
    ),
  getPlannedStints: async (id: string) =>
    accepted(
      await call('GET /endurance-races/:id/planned-stints', { params: { id } }),
      'Failed to load stint plan',
    ),
  // Returns the `pitStops` member instead of the whole answer. The member is read from the result
  // of `accepted`, so a refusal has already been thrown by then and cannot surface as a missing
  // property.
  getPlannedPitStops: async (id: string) =>
    accepted(
      await call('GET /endurance-races/:id/pit-stops/planned', { params: { id } }),
      'Failed to load stint plan',
    ).pitStops,
  getSavedPlans: async (id: string) =>
    accepted(
      await call('GET /endurance-races/:id/saved-plans', { params: { id } }),
      'Failed to load saved plans',
    ),
  // Only the name is sent. The contents of the plan are not passed from here, so they cannot
  // differ from what the server works with.
  savePlan: async (id: string, name: string) =>
    accepted(
      await call('POST /endurance-races/:id/saved-plans', { params: { id }, body: { name } }),
      'Failed to save strategy plan',
    ),
  deleteSavedPlan: async (id: string, planId: string) =>
    deleted(
      await call('DELETE /endurance-races/:id/saved-plans/:planId', { params: { id, planId } }),
      'Failed to delete strategy plan',
    ),
  applySavedPlan: async (id: string, planId: string) =>
    accepted(
      await call('POST /endurance-races/:id/saved-plans/:planId/apply', {
        params: { id, planId },
      }),
      'Failed to apply strategy plan',
    ),

  /** With `was`, this corrects the times of a race in progress. */
  startRace: async (id: string, body: Correction<RaceTimes> = {}) =>
    accepted(
      await call('POST /endurance-races/:id/start', { params: { id }, body }),
      'Failed to start race',
    ),
  getTimerStatus: async (id: string) =>
    accepted(
      await call('GET /endurance-races/:id/timer-status', { params: { id } }),
      'Failed to get race status',
    ),
  // The start and end calls for stints and pit stops take an optional `key`, which is handed to
  // `call` beside the body, not inside it. A start may have an empty body, whereas an end requires
  // its results.
  startStint: async (id: string, body: StintStart = {}, key?: string) =>
    accepted(
      await call('POST /endurance-races/:id/stints/start', { params: { id }, body, key }),
      'Failed to start stint',
    ),
  endStint: async (id: string, body: StintResults, key?: string) =>
    accepted(
      await call('POST /endurance-races/:id/stints/end', { params: { id }, body, key }),
      'Failed to end stint',
    ),
  startPitStop: async (id: string, body: Pressed = {}, key?: string) =>
    accepted(
      await call('POST /endurance-races/:id/pit-stops/start', { params: { id }, body, key }),
      'Failed to start pit stop',
    ),
  endPitStop: async (id: string, body: PitStopResults, key?: string) =>
    accepted(
      await call('POST /endurance-races/:id/pit-stops/end', { params: { id }, body, key }),
      'Failed to end pit stop',
    ),

  // Posts a whole stint to the collection in one request, in contrast to the pair `startStint` and
  // `endStint`, which record it in two steps.
  addStint: async (id: string, body: StintDraft) =>
    accepted(
      await call('POST /endurance-races/:id/stints', { params: { id }, body }),
      'Failed to save stint',
    ),
  correctStint: async (id: string, stintId: string, body: Correction<StintDraft>) =>
    accepted(
      await call('PATCH /endurance-races/:id/stints/:stintId', { params: { id, stintId }, body }),
      'Failed to save stint',
    ),
  removeStint: async (id: string, stintId: string) =>
    deleted(
      await call('DELETE /endurance-races/:id/stints/:stintId', { params: { id, stintId } }),
      'Failed to delete stint',
    ),
  addPitStop: async (id: string, body: PitStopDraft) =>
    accepted(
      await call('POST /endurance-races/:id/pit-stops', { params: { id }, body }),
      'Failed to save pit stop',
    ),
  // The pit stop dialog sends the changed members together with `was`, which it derives from the
  // entry that was on screen. Keep both in the body when adding another caller.
  correctPitStop: async (id: string, pitStopId: string, body: Correction<PitStopDraft>) =>
    accepted(
      await call('PATCH /endurance-races/:id/pit-stops/:pitStopId', {
        params: { id, pitStopId },
        body,
      }),
      'Failed to save pit stop',
    ),
  removePitStop: async (id: string, pitStopId: string) =>
    deleted(
      await call('DELETE /endurance-races/:id/pit-stops/:pitStopId', {
        params: { id, pitStopId },
      }),
      'Failed to delete pit stop',
    ),

  getRaceAnalytics: async (id: string) =>
    accepted(
      await call('GET /endurance-races/:id/analytics', { params: { id } }),
      'Failed to load analytics',
    ),
}

/**
 * The flag belongs in the key as well as in the request. With the request alone, switching to
 * archived races would find the cached list without them under the same key.
 */
export const useEnduranceRaces = (includeArchived = false) =>
  useQuery({
    queryKey: enduranceKeys.list(includeArchived),
    // The arrow function matters: React Query passes a context object to `queryFn`. Given the
    // method directly, that object would land in `includeArchived`, count as true and request
    // archived races every time.
    queryFn: () => enduranceRaceService.getEnduranceRaces(includeArchived),
  })

/**
 * Key and request of a single race, kept in one place so that `useEnduranceRace` and `useLiveRace`
 * read the same cache entry. A fetch by one of them therefore also updates components using the
 * other.
 */
const race = (id: string) => ({
  queryKey: enduranceKeys.detail(id),
  queryFn: () => enduranceRaceService.getEnduranceRace(id),
})

export const useEnduranceRace = (id: string) => useQuery(race(id))

/**
 * In milliseconds, so five seconds.
 */
const pollMs = 5000

/** For devices that only watch: polls the race while it is in progress. */
export const useLiveRace = (id: string) =>
  useQuery({
    ...race(id),
    refetchInterval: ({ state: { data } }) => data?.phase !== 'IN_PROGRESS' && pollMs,
  })

/** Polls the clocks of a race in progress while the screen is open. */
export const useTimerStatus = (id: string, isRunning: boolean) =>
  useQuery({
    queryKey: enduranceKeys.timer(id),
    // With `isRunning` false the query is disabled, so neither a first request nor the interval
    // runs. The caller decides this; the hook does not look at the phase of the race.
    queryFn: () => enduranceRaceService.getTimerStatus(id),
    enabled: isRunning,
    refetchInterval: pollMs,
  })

/** Unlike the planned stints, the planned pit stops are not part of the race. */
export const usePlannedPitStops = (id: string) =>
  useQuery({
    queryKey: enduranceKeys.pitStops(id),
    // The service has already unwrapped the answer, so `data` is the value of `pitStops` itself.
    queryFn: () => enduranceRaceService.getPlannedPitStops(id),
  })

export const useSavedPlans = (id: string) =>
  useQuery({
    queryKey: enduranceKeys.savedPlans(id),
    queryFn: () => enduranceRaceService.getSavedPlans(id),
  })

export const useRaceAnalytics = (id: string) =>
  useQuery({
    queryKey: enduranceKeys.analytics(id),
    queryFn: () => enduranceRaceService.getRaceAnalytics(id),
  })
