/*
 * Lets administrators list, change and delete teams; the store does the work, while the routes
 * tidy the query and wrap the answer.
 */
import type { AdminTeamsApi } from '@/contract/admin'
import type { Handlers } from '../lib/routes'
import { teamDraft } from '../teams/teamFields'
import type { AdminTeamStore } from './adminTeamStore'
import { positiveInteger } from './pagination'

export const adminTeamRoutes = (teams: AdminTeamStore): Handlers<AdminTeamsApi> => ({
  'GET /admin/teams': {
    role: 'ADMIN',
    run({ query: { page, limit, search = '' } }) {
      // Pages count from 0 here, while the list of users begins with page 1.
      const [from, size] = [positiveInteger(page, 0, 1_000_000), positiveInteger(limit, 10, 100)]
      return { success: true, ...teams.list({ page: from, limit: size, search: search.trim() }) }
    },
  },
  'PUT /admin/teams/:id': {
    role: 'ADMIN',
    body: teamDraft.partial(),
    // For an unknown id the store throws a refusal with 404, so the success below is not reached.
    run({ params, body }) {
      teams.change(params.id, body)
      return { success: true }
    },
  },
  'DELETE /admin/teams/:id': {
    role: 'ADMIN',
    run({ params }) {
      teams.remove(params.id) // idempotent: a repeated request succeeds too
      return { success: true }
    },
  },
})
