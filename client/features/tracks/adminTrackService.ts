/*
 * Sends the requests for managing tracks as an administrator and offers the reads as React Query
 * hooks. Responses pass through `dataOf` or `deleted`, which get the error text for that request.
 * Writes contain no cache handling, so a screen that changes a track has to see to the keys of
 * `adminTrackQueryKeys` itself.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type { AdminTrackDraft } from '@/contract/adminTracks'
import { adminTrackQueryKeys } from './trackKeys'

export const adminTrackService = {
  listOfficial: async () =>
    dataOf(await call('GET /admin/tracks/official'), 'Failed to fetch official tracks'),
  listUserCreated: async () =>
    dataOf(await call('GET /admin/tracks/user-created'), 'Failed to fetch user-created tracks'),
  get: async (id: string) =>
    dataOf(await call('GET /admin/tracks/:id', { params: { id } }), 'Failed to fetch track'),
  // One object instead of two parameters, since a mutation passes on a single variable. `data` may
  // be partial.
  update: async ({ id, data }: { id: string; data: Partial<AdminTrackDraft> }) =>
    dataOf(
      await call('PUT /admin/tracks/:id', { params: { id }, body: data }),
      'Failed to update track',
    ),
  promote: async (id: string) =>
    dataOf(
      await call('POST /admin/tracks/:id/promote', { params: { id } }),
      'Failed to promote track',
    ),
  delete: async (id: string) =>
    deleted(await call('DELETE /admin/tracks/:id', { params: { id } }), 'Failed to delete track'),
  // Uses the general track route, not an admin one, and differs from `listOfficial`, which reads
  // `/admin/tracks/official`.
  listCircuits: async () =>
    dataOf(await call('GET /tracks/official-tracks'), 'Failed to fetch FIM tracks'),
}

export const useAdminOfficialTracks = () =>
  useQuery({
    queryKey: adminTrackQueryKeys.official(),
    queryFn: adminTrackService.listOfficial,
  })

export const useAdminUserCreatedTracks = () =>
  useQuery({
    queryKey: adminTrackQueryKeys.userCreated(),
    queryFn: adminTrackService.listUserCreated,
  })

/**
 * The id may be missing, for example while a route has none; the query then stays disabled instead
 * of requesting an empty id.
 */
export const useAdminTrack = (id = '') =>
  useQuery({
    queryKey: adminTrackQueryKeys.detail(id),
    queryFn: () => adminTrackService.get(id),
    enabled: id !== '',
  })

/**
 * With `static` the list is not refetched while it is cached, not even after an invalidation. No
 * `gcTime` is given here, so an unused list can still leave the cache and be loaded again later.
 */
export const useFimTracks = () =>
  useQuery({
    queryKey: adminTrackQueryKeys.circuits(),
    meta: { isSameForAllRiders: true },
    queryFn: adminTrackService.listCircuits,
    staleTime: 'static',
  })
