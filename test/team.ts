import type { FastifyInstance } from 'fastify'
import type { InvitedRole } from '@/contract/teams'
import { join, type Person } from './serve'

/** Somebody joins the team of another, which is made if need be; gives the team's id. */
export async function joinTeam(manager: Person, person: Person, role: InvitedRole = 'RIDER') {
  await manager.post('/teams', { name: 'Night Shift' }) // refused when he has one
  const { email } = (await person.get('/auth/me')).body.user
  await manager.post('/teams/invite', { email, role })
  const { invitations } = (await person.get('/teams/invitations')).body
  for (const { id } of invitations) await person.post(`/teams/invitations/${id}/accept`)
  return (await person.get('/teams/my-team')).body.team.id as string // a text, by the contract
}

/** A manager, his mechanic and a rider, all of one team. */
export async function smallTeam(app: FastifyInstance) {
  const [manager, mechanic, rider] = [await join(app), await join(app, 'MECHANIC'), await join(app)]
  await joinTeam(manager, mechanic, 'MECHANIC')
  const teamId = await joinTeam(manager, rider)
  const { members } = (await manager.get('/teams/members')).body
  const memberId = (person: Person): string =>
    members.find(({ userId }: { userId: string }) => userId === person.id).id
  return { app, teamId, manager, mechanic, rider, memberId }
}
