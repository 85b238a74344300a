/*
 * Offers the team requests as plain async functions that hold no state. Most pass the answer
 * through `accepted` or `deleted` together with a text for the failure, then unwrap the field the
 * caller wants. `getTeam` and `getUserInvitations` return the data as it came, so their callers
 * must cope with a missing team or list. The thunks of the team slice build on some of these
 * functions.
 */
import { accepted, call, deleted, Refused } from '@/client/api/call'
import type { TeamDraft, TeamInvitationDraft, TeamMembersApi } from '@/contract/teams'

/**
 * Taken from the API contract, so that a change there shows up here as a type error.
 */
type RightsChange = TeamMembersApi['PUT /teams/:id/members/:memberId/permissions']['body']

/** A refused request means that the user has no team. */
const getTeam = async () => (await call('GET /teams/my-team')).data

/** Invitations that the user's team has sent. */
async function getTeamInvitations() {
  // The address needs the team's id, so the team is loaded first and the invitations in a second
  // request.
  const { team } = await getTeam()
  const message = 'No team found'
  // Without a team there is no id to ask with. The error is built like a refusal by the server,
  // with a status and a message in its data, so callers can handle both in the same way.
  if (!team) throw new Refused(message, { status: 404, data: { message } })
  return accepted(
    await call('GET /teams/:id/invitations', { params: { id: team.id } }),
    'Error fetching invitations',
  ).invitations
}

export const teamService = {
  getTeam,

  createTeam: async (body: TeamDraft) =>
    accepted(await call('POST /teams', { body }), 'Failed to create team').team,

  // The id goes into the path and only `data` into the body; fields that do not change may be left
  // out.
  updateTeam: async ({ id, data }: { id: string; data: Partial<TeamDraft> }) =>
    accepted(await call('PUT /teams/:id', { params: { id }, body: data }), 'Failed to update team')
      .team,

  getUserInvitations: async () => (await call('GET /teams/invitations')).data,

  getTeamInvitations,

  inviteTeamMember: async (body: TeamInvitationDraft) =>
    accepted(await call('POST /teams/invite', { body }), 'Failed to send invitation'),

  acceptInvitation: async (id: string) =>
    accepted(
      await call('POST /teams/invitations/:id/accept', { params: { id } }),
      'Failed to accept invitation',
    ),

  rejectInvitation: async (id: string) =>
    accepted(
      await call('POST /teams/invitations/:id/reject', { params: { id } }),
      'Failed to reject invitation',
    ),

  // The id is that of the invitation, so the team need not be known.
  cancelInvitation: async (id: string) =>
    deleted(
      await call('DELETE /teams/invitations/:id', { params: { id } }),
      'Error cancelling invitation',
    ),

  // Here the id is the team's, whereas `removeTeamMember` takes the member's. Both are plain
  // strings, so the compiler does not notice a mix-up.
  getAllTeamMembers: async (id: string) =>
    accepted(
      await call('GET /teams/:id/members', { params: { id } }),
      'Failed to load team members',
    ).members,

  getActiveTeamMembers: async (id: string) =>
    accepted(
      await call('GET /teams/:id/members/active', { params: { id } }),
      'Failed to load team members',
    ).members,

  removeTeamMember: async (id: string) =>
    deleted(await call('DELETE /teams/members/:id', { params: { id } }), 'Failed to remove member'),

  updateMemberPermissions: async (id: string, memberId: string, body: RightsChange) =>
    accepted(
      await call('PUT /teams/:id/members/:memberId/permissions', {
        params: { id, memberId },
        body,
      }),
      'Failed to update permissions',
    ),

  // Unlike `removeTeamMember`, this names the team as well as the member and sends a reason along.
  terminateTeamMember: async (id: string, memberId: string, reason: string) =>
    accepted(
      await call('POST /teams/:id/members/:memberId/terminate', {
        params: { id, memberId },
        body: { reason },
      }),
      'Failed to terminate member',
    ),

  getTeamStats: async (id: string) =>
    accepted(await call('GET /teams/:id/stats', { params: { id } }), 'Failed to load team data')
      .stats,

  getTeamResources: async (id: string) =>
    accepted(await call('GET /teams/:id/resources', { params: { id } }), 'Failed to load team data')
      .resources,

  // Unwraps a field called `stats`, as `getTeamStats` does, but from the route for resources; the
  // two results are not interchangeable.
  getTeamResourceStats: async (id: string) =>
    accepted(
      await call('GET /teams/:id/resources/stats', { params: { id } }),
      'Failed to load team data',
    ).stats,

  /** A guest rider is a team member without an account. */
  createGuestRider: async (id: string, body: { name: string }) =>
    accepted(
      await call('POST /teams/:id/guest-riders', { params: { id }, body }),
      'Failed to add the guest rider',
    ).member,
}
