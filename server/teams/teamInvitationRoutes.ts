/*
 * Maps the invitation requests to the invitation store. The handlers settle which team is meant
 * and whether the member may act for it; the store settles which invitations are open to that user
 * or team. Refusals are thrown as `Refusal`, so each handler returns only the successful answer.
 */
import type { TeamInvitationsApi } from '@/contract/teams'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { demand, demandManager, type Memberships } from './membership'
import { invitationDraft } from './teamFields'
import type { TeamInvitationStore } from './teamInvitationStore'
import { texts } from './texts'

type Stores = { memberships: Memberships; invitations: TeamInvitationStore }

export const teamInvitationRoutes = ({
  memberships,
  invitations,
}: Stores): Handlers<TeamInvitationsApi> => ({
  'GET /teams/invitations': {
    run: ({ user }) => ({ success: true, invitations: invitations.received(user.id) }),
  },
  'GET /teams/:id/invitations': {
    // Any active member may read this list, as no permission is demanded; `in` refuses everybody
    // else with 404.
    run: ({ user, params }) => ({
      success: true,
      invitations: invitations.sent(memberships.in(user.id, params.id).teamId),
    }),
  },
  'POST /teams/invite': {
    body: invitationDraft,
    run({ user, body, locale }) {
      // The body names no team: the invitation is for the one that the sender is in now.
      const member = memberships.of(user.id)
      if (!member) throw new Refusal(403, texts.inNoTeam)
      demand(member, 'canInviteMembers')
      return { success: true, invitation: invitations.send(member, body, locale) }
    },
  },
  'POST /teams/invitations/:id/accept': {
    run({ user, params }) {
      invitations.accept(user.id, params.id)
      return { success: true }
    },
  },
  'POST /teams/invitations/:id/reject': {
    run({ user, params }) {
      invitations.reject(user.id, params.id)
      return { success: true }
    },
  },
  'DELETE /teams/invitations/:id': {
    run({ user, params }) {
      // A user without a team gets 404 here, the same answer that `cancel` gives for an invitation
      // that is not open in the manager's own team.
      const member = memberships.of(user.id)
      if (!member) throw new Refusal(404, sharedTexts.invitationClosed)
      demandManager(member)
      invitations.cancel(member.teamId, params.id)
      return { success: true }
    },
  },
})
