import { useQuery } from '@tanstack/react-query'
import { call, dataOf } from '@/client/api/call'
import type { SessionFilter } from '@/contract/sessions'
import { sessionQueryKeys } from './sessionKeys'

export const sessionService = {
  getSessions: async (filter: SessionFilter = {}) =>
    dataOf(await call('GET /sessions', { query: filter }), 'Failed to fetch sessions'),
  getSessionsByTrack: async (trackId: string) =>
    dataOf(await call('GET /sessions', { query: { trackId } }), 'Failed to fetch track sessions'),
}

/** Read afresh by every screen: a session may have been added on another device a minute ago. */
export const useSessions = (filter?: SessionFilter, { enabled = true } = {}) =>
  useQuery({
    queryKey: sessionQueryKeys.list(filter ? JSON.stringify(filter) : 'all'),
    queryFn: () => sessionService.getSessions(filter),
    staleTime: 0,
    enabled,
  })

export const useTrackSessions = (trackId = '') =>
  useQuery({
    queryKey: sessionQueryKeys.byTrack(trackId),
    queryFn: () => sessionService.getSessionsByTrack(trackId),
    staleTime: 0,
    enabled: trackId !== '',
  })

/** Those ridden on one motorcycle; none are asked for until it is chosen. */
export const useTrackSessionsOn = (motorcycleId: string, trackId: string) =>
  useQuery({
    queryKey: sessionQueryKeys.byTrackAndMotorcycle(trackId, motorcycleId),
    queryFn: () => sessionService.getSessions({ trackId, motorcycleId }),
    staleTime: 0,
    enabled: motorcycleId !== '',
  })
