/*
 * Sends the requests about sessions and wraps most of them in React Query hooks. A service method
 * makes one request through `call` and passes the answer, with a text for failures, to a helper
 * such as `dataOf`; the hooks add the cache key and the condition for sending. Reads by id stay
 * disabled while the id is empty, so components can call them before anything is selected.
 * `useAnySessions` and `useAnySession` choose between own and shared data.
 */
import { useMutation, useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { ScreenshotsApi } from '@/contract/screenshots'
import type {
  LapDraft,
  NewSession,
  Session,
  SessionFilter,
  SessionRecord,
  SessionsApi,
} from '@/contract/sessions'
import { sessionQueryKeys } from './sessionKeys'

/**
 * A mutation function gets a single argument, so the id and the changes travel together.
 */
type SessionChange = { id: string; data: SessionsApi['PUT /sessions/:id']['body'] }

export const sessionService = {
  getSessions: async (filter: SessionFilter = {}) =>
    dataOf(await call('GET /sessions', { query: filter }), 'Failed to fetch sessions'),
  getSessionsByTrack: async (trackId: string) =>
    dataOf(await call('GET /sessions', { query: { trackId } }), 'Failed to fetch track sessions'),
  getSession: async (id: string) =>
    dataOf(await call('GET /sessions/:id', { params: { id } }), 'Failed to fetch session'),
  create: async (body: NewSession) =>
    dataOf(await call('POST /sessions', { body }), 'Failed to create session'),
  update: async ({ id, data }: SessionChange) =>
    dataOf(
      await call('PUT /sessions/:id', { params: { id }, body: data }),
      'Failed to update session',
    ),
  /** Deletes the laps, too. */
  delete: async (id: string) =>
    deleted(await call('DELETE /sessions/:id', { params: { id } }), 'Failed to delete session'),
  getLapTimes: async (id: string) =>
    dataOf(
      await call('GET /sessions/:id/laptimes', { params: { id } }),
      'Failed to fetch lap times',
    ),
  /** Replaces all laps of the session. */
  replaceLapTimes: async ({ sessionId, lapTimes }: { sessionId: string; lapTimes: LapDraft[] }) =>
    dataOf(
      await call('PUT /sessions/:id/laptimes', { params: { id: sessionId }, body: { lapTimes } }),
      'Failed to update lap times',
    ),
  /** Text recognition (OCR) of a timing screen. Can take long on a busy server. */
  parseScreenshot: async (body: ScreenshotsApi['POST /sessions/parse-screenshot']['body']) =>
    accepted(
      await call('POST /sessions/parse-screenshot', { body, timeout: 240_000 }),
      'Failed to parse screenshot',
    ),
  // The list sits in the `sessions` field of the answer. If that is absent, the result is an empty
  // list and not undefined, which React Query does not accept as data.
  listShared: async () =>
    accepted(await call('GET /sharing/shared/sessions'), 'Failed to fetch shared sessions')
      .sessions ?? [],
  getShared: async (id: string) =>
    dataOf(
      await call('GET /sharing/shared/sessions/:id', { params: { id } }),
      `Failed to fetch shared session ${id}`,
    ),
}

/**
 * The key holds the filter as JSON text, so the order of its properties counts: the same track and
 * limit written in reverse order make a second cache entry. Without a filter the key holds
 * `'all'`.
 */
export const useSessions = (filter?: SessionFilter, { enabled = true } = {}) =>
  useQuery({
    queryKey: sessionQueryKeys.list(filter ? JSON.stringify(filter) : 'all'),
    queryFn: () => sessionService.getSessions(filter),
    enabled,
  })

/**
 * An empty id stands for no selection: the query is disabled and stays without data.
 */
export const useSession = (id = '') =>
  useQuery({
    queryKey: sessionQueryKeys.detail(id),
    queryFn: () => sessionService.getSession(id),
    enabled: id !== '',
  })

/**
 * The key holds `{ trackId }`, whereas `useSessions` stores `{ filters }`, so the two hooks cache
 * the sessions of one track separately.
 */
export const useTrackSessions = (trackId = '') =>
  useQuery({
    queryKey: sessionQueryKeys.byTrack(trackId),
    queryFn: () => sessionService.getSessionsByTrack(trackId),
    enabled: trackId !== '',
  })

export const useEventSessions = (eventId = '') =>
  useQuery({
    queryKey: sessionQueryKeys.byEvent(eventId),
    queryFn: () => sessionService.getSessions({ eventId }),
    enabled: eventId !== '',
  })

/** Sessions on one motorcycle. Not requested until it is selected. */
export const useTrackSessionsOn = (motorcycleId: string, trackId: string) =>
  useQuery({
    queryKey: sessionQueryKeys.byTrackAndMotorcycle(trackId, motorcycleId),
    // Only `motorcycleId` decides whether this is sent, so the caller must already have a track.
    queryFn: () => sessionService.getSessions({ trackId, motorcycleId }),
    enabled: motorcycleId !== '',
  })

/** Only the laps; `useSession` includes them, too. */
export const useLapTimes = (id = '', { enabled = true } = {}) =>
  useQuery({
    queryKey: sessionQueryKeys.lapTimes(id),
    queryFn: () => sessionService.getLapTimes(id),
    enabled: enabled && id !== '',
  })

/** All sessions that riders share with the signed-in mechanic. */
export const useSharedSessions = (enabled = true) =>
  useQuery({
    queryKey: sessionQueryKeys.allShared(),
    meta: { isSameForAllRiders: true },
    queryFn: sessionService.listShared,
    enabled,
  })

/**
 * The key differs from that of `useSession`, so the same id can be cached as an own and as a
 * shared session without one overwriting the other.
 */
export const useSharedSession = (id = '') =>
  useQuery({
    queryKey: sessionQueryKeys.shared(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => sessionService.getShared(id),
    enabled: id !== '',
  })

/** The user's own sessions that match the filter or, on the mechanic's screens, all shared ones. */
export function useAnySessions(filter: SessionFilter) {
  const isForMechanic = useIsForMechanic()
  // Hooks must run in the same order on each render, so both are called and `enabled` lets only
  // one of them send.
  const own = useSessions(filter, { enabled: !isForMechanic })
  const shared = useSharedSessions(isForMechanic)
  const sessions: QueryState<Session[]> = isForMechanic ? shared : own
  return sessions
}

/** The user's own session or, on the mechanic's screens, a shared one. */
export function useAnySession(id = '') {
  const isForMechanic = useIsForMechanic()
  // Here the empty id switches off the hook that is not wanted, as both must be called on each
  // render.
  const own = useSession(isForMechanic ? '' : id)
  const shared = useSharedSession(isForMechanic ? id : '')
  // The common type lets callers show either source in the same way.
  const session: QueryState<SessionRecord> = isForMechanic ? shared : own
  return session
}

/**
 * The methods are handed over without their object, which works because none of them uses `this`.
 */
export const useCreateSession = () => useMutation({ mutationFn: sessionService.create })
export const useUpdateSession = () => useMutation({ mutationFn: sessionService.update })
export const useDeleteSession = () => useMutation({ mutationFn: sessionService.delete })
/**
 * Send the complete list: laps missing from it are lost, as the old ones are replaced.
 */
export const useBulkUpdateLapTimes = () =>
  useMutation({ mutationFn: sessionService.replaceLapTimes })
