import type { TeamsApi } from '@/contract/teams'
import type { Handlers } from '../lib/routes'
import type { TeamStore } from './teamStore'

export const teamRoutes = (teams: TeamStore): Handlers<TeamsApi> => ({
  'GET /teams/my-team': { run: ({ user }) => ({ success: true, team: teams.current(user.id) }) },
  'GET /teams/invitations': {
    run: ({ user }) => ({ success: true, invitations: teams.received(user.id) }),
  },
  'GET /teams/members': {
    run({ user }) {
      const team = teams.current(user.id)
      return { success: true, members: team ? teams.members(team.id) : [] }
    },
  },
  'POST /teams/invitations/:id/accept': {
    run({ user, params }) {
      teams.accept(user.id, params.id)
      return { success: true }
    },
  },
  'POST /teams/invitations/:id/reject': {
    run({ user, params }) {
      teams.reject(user.id, params.id)
      return { success: true }
    },
  },
})
