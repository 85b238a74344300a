/*
 * Serves the members of a team. The lists need a membership, changing or ending one needs a
 * manager, and adding a guest needs a single permission. The member store checks no rights, so
 * each handler looks up the user's membership first and takes the team id from the result.
 */
import { z } from 'zod'
import { longestDescription } from '@/contract/lengths'
import type { TeamMembersApi } from '@/contract/teams'
import { longestName } from '@/contract/users'
import { message } from '../lib/checked'
import type { Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { MemberStore } from './memberStore'
import { demand, demandManager, type Memberships } from './membership'
import { memberRights } from './teamFields'
import { texts } from './texts'

/**
 * A missing reason and one with fewer than 10 characters after trimming get the same message.
 */
const termination = z.object({
  reason: z
    .string(message(texts.terminationReasonTooShort))
    .trim()
    .min(10, message(texts.terminationReasonTooShort))
    .max(longestDescription, message(texts.reasonTooLong)),
})
const guest = z.object({
  name: z.string().trim().min(1, message(sharedTexts.enterName)).max(longestName),
})

type Stores = { memberships: Memberships; members: MemberStore }

export function memberRoutes({ memberships, members }: Stores): Handlers<TeamMembersApi> {
  // Without a team id the user's own team is taken. The removal route needs this, since its path
  // names only the member.
  function asManager(userId: string, teamId = memberships.of(userId)?.teamId ?? '') {
    const member = memberships.in(userId, teamId)
    demandManager(member)
    return member
  }

  return {
    'GET /teams/:id/members': {
      run: ({ user, params }) => ({
        success: true,
        members: members.list(memberships.in(user.id, params.id).teamId),
      }),
    },
    'GET /teams/:id/members/active': {
      run: ({ user, params }) => ({
        success: true,
        members: members.active(memberships.in(user.id, params.id).teamId),
      }),
    },
    'PUT /teams/:id/members/:memberId/permissions': {
      body: memberRights.partial(),
      run({ user, params, body }) {
        // The body may leave out fields, and the store keeps the member's present flags where none
        // are sent.
        members.change(asManager(user.id, params.id).teamId, params.memberId, body)
        return { success: true }
      },
    },
    'POST /teams/:id/members/:memberId/terminate': {
      body: termination,
      run({ user, params, body }) {
        // The whole membership is passed on, not just the team id, because the acting manager
        // takes over the open tasks.
        members.terminate(asManager(user.id, params.id), params.memberId, body.reason)
        return { success: true }
      },
    },
    'DELETE /teams/members/:id': {
      run({ user, params }) {
        members.remove(asManager(user.id), params.id)
        return { success: true }
      },
    },
    'POST /teams/:id/guest-riders': {
      body: guest,
      run({ user, params, body }) {
        const member = memberships.in(user.id, params.id)
        demand(member, 'canEditRaceStrategy') // guests are added in the race planner
        return { success: true, member: members.addGuest(member.teamId, body.name) }
      },
    },
  }
}
