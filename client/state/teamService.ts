import { accepted, call } from '@/client/api/call'

/** Answers come as they are: whoever is refused his team has none. */
export const teamService = {
  getTeam: async () => (await call('GET /teams/my-team')).data,

  getUserInvitations: async () => (await call('GET /teams/invitations')).data,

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
}
