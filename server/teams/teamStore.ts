import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Team, TeamInvitation, TeamMember, TeamRole } from '@/contract/teams'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'

type TeamRow = Omit<Team, 'isManager' | 'description'> & {
  description: string | null
  role: TeamRole
}
type MemberRow = Omit<TeamMember, 'user' | 'isActive'>
type InvitationRow = {
  id: string
  teamId: string | null
  createdAt: string
  role: TeamRole
  senderName: string
  senderEmail: string
  recipientName: string
  recipientEmail: string
  teamName: string | null
  description: string | null
}

const toInvitation = (row: InvitationRow): TeamInvitation => ({
  id: row.id,
  createdAt: row.createdAt,
  sender: { name: row.senderName, email: row.senderEmail },
  team: row.teamName === null ? null : { name: row.teamName, description: row.description ?? '' },
  type: row.role === 'MECHANIC' ? 'mechanic' : 'rider',
  recipient: { name: row.recipientName, email: row.recipientEmail, role: row.role },
})

export type TeamStore = ReturnType<typeof teamStore>

export function teamStore(database: Database, clock: () => Date) {
  const pending = `
    SELECT invitation.id, teamId, invitation.createdAt, invitation.role,
      sender.name AS senderName, sender.email AS senderEmail,
      recipient.name AS recipientName, recipient.email AS recipientEmail,
      team.name AS teamName, team.description
    FROM teamInvitation AS invitation
    JOIN user AS sender ON sender.id = senderId
    JOIN user AS recipient ON recipient.email = recipientEmail
    LEFT JOIN team ON team.id = teamId
    WHERE recipient.id = @userId AND status = 'PENDING'`

  /** The team that somebody joined last and has not left. */
  function current(userId: string): Team | null {
    const row = database
      .prepare<[string], TeamRow>(
        `SELECT team.id, name, description, team.createdAt, role
         FROM teamMember JOIN team ON team.id = teamId
         WHERE userId = ? AND terminatedAt IS NULL ORDER BY joinedAt DESC LIMIT 1`,
      )
      .get(userId)
    if (!row) return null
    const { role, description, ...team } = row
    return {
      ...team,
      description: description ?? undefined,
      isManager: ['OWNER', 'MANAGER'].includes(role),
    }
  }

  /** Takes an invitation off the list of its recipient. */
  function answer(userId: string, id: string, status: 'ACCEPTED' | 'REJECTED') {
    const invitation = database
      .prepare<{ userId: string; id: string }, InvitationRow>(`${pending} AND invitation.id = @id`)
      .get({ userId, id })
    if (!invitation) throw new Refusal(404, 'This invitation is no longer open')
    database.prepare('UPDATE teamInvitation SET status = ? WHERE id = ?').run(status, id)
    return invitation
  }

  return {
    current,

    received: (userId: string) =>
      database
        .prepare<{ userId: string }, InvitationRow>(`${pending} ORDER BY invitation.createdAt DESC`)
        .all({ userId })
        .map(toInvitation),

    members: (teamId: string) =>
      database
        .prepare<[string], MemberRow>(
          `SELECT teamMember.id, userId, name, email, teamMember.role, joinedAt, terminatedAt
           FROM teamMember JOIN user ON user.id = userId WHERE teamId = ? ORDER BY joinedAt, teamMember.id`,
        )
        .all(teamId)
        .map((row): TeamMember => ({
          ...row,
          user: { name: row.name, email: row.email },
          isActive: row.terminatedAt === null,
        })),

    /** Somebody who once left comes back on the same membership. */
    accept: (userId: string, id: string) =>
      transaction(database, () => {
        const { teamId, role } = answer(userId, id, 'ACCEPTED')
        if (!teamId) return
        database
          .prepare(
            `INSERT INTO teamMember (id, teamId, userId, role, joinedAt) VALUES (?, ?, ?, ?, ?)
             ON CONFLICT (teamId, userId) DO UPDATE
             SET role = excluded.role, joinedAt = excluded.joinedAt, terminatedAt = NULL`,
          )
          .run(randomUUID(), teamId, userId, role, clock().toISOString())
      }),

    reject: (userId: string, id: string) => void answer(userId, id, 'REJECTED'),
  }
}
