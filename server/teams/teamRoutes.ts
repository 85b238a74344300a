/*
 * Answers the requests about a team, its members, resources and tasks by checking the membership
 * and then asking the matching store. Where the path names a team, `memberships.in` stands before
 * any data is read or changed, so outsiders get 404. The two reads without a team id work from the
 * user's own membership.
 */
import type { TeamsApi } from '@/contract/teams'
import { gathered } from '../lib/longList'
import type { Handlers } from '../lib/routes'
import { readTaskFilter } from '../tasks/taskRoutes'
import type { TaskStore } from '../tasks/taskStore'
import type { MemberStore } from './memberStore'
import { demandManager, type Memberships } from './membership'
import { teamDraft } from './teamFields'
import type { TeamResources } from './teamResources'
import type { TeamStore } from './teamStore'

type Stores = {
  memberships: Memberships
  teams: TeamStore
  members: MemberStore
  resources: TeamResources
  tasks: TaskStore
}

export const teamRoutes = ({ memberships, teams, ...stores }: Stores): Handlers<TeamsApi> => ({
  'GET /teams/my-team': {
    // A user without a team gets a successful answer in which the `team` key is missing, not null.
    run({ user }) {
      const team = teams.current(user.id)
      return { success: true, ...(team && { team }) }
    },
  },
  'GET /teams/members': {
    run({ user }) {
      const member = memberships.of(user.id)
      return { success: true, members: member ? stores.members.list(member.teamId) : [] }
    },
  },
  'POST /teams': {
    body: teamDraft,
    // Nothing is checked here, because `add` itself refuses a user who is in a team already.
    run: ({ user, body }) => ({ success: true, team: teams.add(user.id, body) }),
  },
  'PUT /teams/:id': {
    body: teamDraft.partial(),
    // Outsiders fail at `in` with 404, and members who are not managers fail at `demandManager`
    // with 403. `change` relies on both checks having passed.
    run({ user, params, body }) {
      demandManager(memberships.in(user.id, params.id))
      return { success: true, team: teams.change(user.id, params.id, body) }
    },
  },
  'GET /teams/:id/stats': {
    run: ({ user, params }) => ({
      success: true,
      stats: stores.resources.stats(memberships.in(user.id, params.id).teamId),
    }),
  },
  'GET /teams/:id/resources': {
    run: ({ user, params }) => ({
      success: true,
      resources: stores.resources.lists(memberships.in(user.id, params.id).teamId),
    }),
  },
  'GET /teams/:id/resources/stats': {
    run: ({ user, params }) => ({
      success: true,
      stats: stores.resources.resourceStats(memberships.in(user.id, params.id).teamId),
    }),
  },
  'GET /teams/:id/tasks': {
    // The membership is read only for its refusal. The list itself is asked for by user, not by
    // the team in the path.
    async run({ user, params, query }) {
      memberships.in(user.id, params.id)
      const tasks = stores.tasks.list(user.id, readTaskFilter(query))
      return { success: true, tasks: await gathered([tasks]) }
    },
  },
})
