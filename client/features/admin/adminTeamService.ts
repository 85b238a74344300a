/*
 * Lists, changes and deletes teams for administrators, and offers the list as a hook. Every
 * request passes its answer through accepted or deleted together with a text for failure.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type { AdminTeamQuery } from '@/contract/admin'
import type { TeamDraft } from '@/contract/teams'
import { adminKeys } from './adminKeys'
import { usePreviousData } from './usePreviousData'

export const adminTeamService = {
  // Spreading a falsy search adds no key, so the parameter is left out of the request instead of
  // being sent blank.
  list: async ({ search, ...place }: AdminTeamQuery) =>
    accepted(
      await call('GET /admin/teams', { query: { ...place, ...(search && { search }) } }),
      'Failed to fetch teams',
    ),

  update: async ({ id, data }: { id: string; data: Partial<TeamDraft> }) =>
    accepted(
      await call('PUT /admin/teams/:id', { params: { id }, body: data }),
      'Failed to update team',
    ),

  remove: async (id: string) =>
    deleted(await call('DELETE /admin/teams/:id', { params: { id } }), 'Failed to delete team'),
}

/** One page of teams (server-side pagination). */
export function useAdminTeams(query: AdminTeamQuery) {
  // The whole query is in the key, so a new page or search is a separate cache entry.
  const list = useQuery({
    queryKey: adminKeys.teamList(query),
    queryFn: () => adminTeamService.list(query),
    gcTime: 0,
  })
  return usePreviousData(list)
}
