import type { FastifyInstance } from 'fastify'
import type { InvitedRole } from '@/contract/teams'
import { join, type Person } from './serve'

/** Adds a user to a manager's team, which is created if necessary. Returns its id. */
export async function joinTeam(manager: Person, person: Person, role: InvitedRole = 'RIDER') {
  await manager.post('/teams', { name: 'Night Shift' }) // refused if there is one already
  const { email } = (await person.get('/auth/me')).body.user
  await manager.post('/teams/invite', { email, role })
  const { invitations } = (await person.get('/teams/invitations')).body
  for (const { id } of invitations) await person.post(`/teams/invitations/${id}/accept`)
  return (await person.get('/teams/my-team')).body.team.id as string // a string in the contract
}

/** Creates a team of a manager, a mechanic and a rider. */
export async function smallTeam(app: FastifyInstance) {
  const [manager, mechanic, rider] = [await join(app), await join(app, 'MECHANIC'), await join(app)]
  await joinTeam(manager, mechanic, 'MECHANIC')
  const teamId = await joinTeam(manager, rider)
  const { members } = (await manager.get('/teams/members')).body
  const memberId = (person: Person): string =>
    members.find(({ userId }: { userId: string }) => userId === person.id).id
  return { app, teamId, manager, mechanic, rider, memberId }
}
