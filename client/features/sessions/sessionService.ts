import { useMutation, useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import type { Reading } from '@/client/ui/loading/reading'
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
  /** Its laps go with it. */
  delete: async (id: string) =>
    deleted(await call('DELETE /sessions/:id', { params: { id } }), 'Failed to delete session'),
  getLapTimes: async (id: string) =>
    dataOf(
      await call('GET /sessions/:id/laptimes', { params: { id } }),
      'Failed to fetch lap times',
    ),
  /** These take the place of all laps. */
  replaceLapTimes: async ({ sessionId, lapTimes }: { sessionId: string; lapTimes: LapDraft[] }) =>
    dataOf(
      await call('PUT /sessions/:id/laptimes', { params: { id: sessionId }, body: { lapTimes } }),
      'Failed to update lap times',
    ),
  /** The laps in a photograph of a timing screen. A busy server takes its time over it. */
  parseScreenshot: async (body: ScreenshotsApi['POST /sessions/parse-screenshot']['body']) =>
    accepted(
      await call('POST /sessions/parse-screenshot', { body, timeout: 240_000 }),
      'Failed to parse screenshot',
    ),
  listShared: async () =>
    accepted(await call('GET /sharing/shared/sessions'), 'Failed to fetch shared sessions')
      .sessions ?? [],
  getShared: async (id: string) =>
    dataOf(
      await call('GET /sharing/shared/sessions/:id', { params: { id } }),
      `Failed to fetch shared session ${id}`,
    ),
}

export const useSessions = (filter?: SessionFilter, { enabled = true } = {}) =>
  useQuery({
    queryKey: sessionQueryKeys.list(filter ? JSON.stringify(filter) : 'all'),
    queryFn: () => sessionService.getSessions(filter),
    enabled,
  })

export const useSession = (id = '') =>
  useQuery({
    queryKey: sessionQueryKeys.detail(id),
    queryFn: () => sessionService.getSession(id),
    enabled: id !== '',
  })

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

/** Those ridden on one motorcycle; none are asked for until it is chosen. */
export const useTrackSessionsOn = (motorcycleId: string, trackId: string) =>
  useQuery({
    queryKey: sessionQueryKeys.byTrackAndMotorcycle(trackId, motorcycleId),
    queryFn: () => sessionService.getSessions({ trackId, motorcycleId }),
    enabled: motorcycleId !== '',
  })

/** The laps alone; a whole session brings its own along. */
export const useLapTimes = (id = '', { enabled = true } = {}) =>
  useQuery({
    queryKey: sessionQueryKeys.lapTimes(id),
    queryFn: () => sessionService.getLapTimes(id),
    enabled: enabled && id !== '',
  })

/** All that riders share with the signed-in mechanic. */
export const useSharedSessions = (enabled = true) =>
  useQuery({
    queryKey: sessionQueryKeys.allShared(),
    meta: { isSameForAllRiders: true },
    queryFn: sessionService.listShared,
    enabled,
  })

export const useSharedSession = (id = '') =>
  useQuery({
    queryKey: sessionQueryKeys.shared(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => sessionService.getShared(id),
    enabled: id !== '',
  })

/** One's own sessions that pass the filter or, on the mechanic's screens, all that riders share. */
export function useRides(filter: SessionFilter) {
  const isForMechanic = useIsForMechanic()
  const own = useSessions(filter, { enabled: !isForMechanic })
  const shared = useSharedSessions(isForMechanic)
  const rides: Reading<Session[]> = isForMechanic ? shared : own
  return rides
}

/** A session of one's own or, on the mechanic's screens, of a rider. */
export function useRide(id = '') {
  const isForMechanic = useIsForMechanic()
  const own = useSession(isForMechanic ? '' : id)
  const shared = useSharedSession(isForMechanic ? id : '')
  const ride: Reading<SessionRecord> = isForMechanic ? shared : own
  return ride
}

export const useCreateSession = () => useMutation({ mutationFn: sessionService.create })
export const useUpdateSession = () => useMutation({ mutationFn: sessionService.update })
export const useDeleteSession = () => useMutation({ mutationFn: sessionService.delete })
export const useBulkUpdateLapTimes = () =>
  useMutation({ mutationFn: sessionService.replaceLapTimes })
