import type { Database } from 'better-sqlite3'
import {
  type GivenRole,
  rolePermissions,
  type TeamInvitation,
  type TeamInvitationDraft,
} from '@/contract/teams'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import type { MemberStore } from './memberStore'
import type { Membership } from './membership'
import { invitationDraft } from './teamFields'
import { withoutBlindEdits } from './withoutBlindEdits'

type Row = {
  id: string
  teamId: string | null
  createdAt: string
  role: GivenRole
  permissions: string | null
  senderName: string
  senderEmail: string
  recipientName: string | null
  recipientEmail: string
  teamName: string | null
  description: string | null
}

const toInvitation = (row: Row): TeamInvitation => ({
  id: row.id,
  createdAt: row.createdAt,
  sender: { name: row.senderName, email: row.senderEmail },
  team: row.teamName === null ? null : { name: row.teamName, description: row.description ?? '' },
  type: row.role === 'MECHANIC' ? 'mechanic' : 'rider',
  recipient: { name: row.recipientName ?? '', email: row.recipientEmail, role: row.role },
})

const pending = `
  SELECT invitation.id, teamId, invitation.createdAt, invitation.role, permissions,
    sender.name AS senderName, sender.email AS senderEmail,
    recipient.name AS recipientName, recipientEmail, team.name AS teamName, team.description
  FROM teamInvitation AS invitation
  JOIN user AS sender ON sender.id = senderId
  LEFT JOIN user AS recipient ON recipient.email = recipientEmail
  LEFT JOIN team ON team.id = teamId
  WHERE status = 'PENDING'`

export type TeamInvitationStore = ReturnType<typeof teamInvitationStore>

export function teamInvitationStore(database: Database, clock: () => Date, members: MemberStore) {
  const invitations = table(
    database,
    'teamInvitation',
    invitationDraft.keyof().exclude(['email']).options,
  )

  /** The open invitations that a condition leaves, the newest first. */
  const read = (condition: string, values: object) =>
    database
      .prepare<object, Row>(`${pending} AND ${condition} ORDER BY invitation.createdAt DESC`)
      .all(values)

  /** Takes an invitation off the list, if it is on it. */
  function close(found: Row[], id: string, status: 'ACCEPTED' | 'REJECTED' | 'CANCELLED') {
    const invitation = found.find((row) => row.id === id)
    if (!invitation) throw new Refusal(404, 'This invitation is no longer open')
    database.prepare('UPDATE teamInvitation SET status = ? WHERE id = ?').run(status, id)
    return invitation
  }

  /** Whether somebody accepted it, and is in the team since. */
  const isInForce = database.prepare(
    `SELECT 1 FROM teamInvitation AS invitation
     JOIN user ON user.email = recipientEmail
     JOIN teamMember ON teamMember.userId = user.id AND teamMember.teamId = invitation.teamId
     WHERE user.id = ? AND invitation.id = ? AND status = 'ACCEPTED' AND terminatedAt IS NULL`,
  )

  const receivedBy = (userId: string) => read('recipient.id = @userId', { userId })
  const sentBy = (teamId: string) => read('teamId = @teamId', { teamId })

  return {
    received: (userId: string) => receivedBy(userId).map(toInvitation),
    sent: (teamId: string) => sentBy(teamId).map(toInvitation),

    /** Somebody invited twice has one invitation, with what was said last. */
    send({ userId, teamId }: Membership, { email, ...rights }: TeamInvitationDraft) {
      if (members.has(teamId, email)) throw new Refusal(400, 'User is already a team member')
      const chosen = {
        ...rights,
        permissions: rights.permissions ? withoutBlindEdits(rights.permissions) : null,
      }
      return transaction(database, () => {
        const [open] = read('teamId = @teamId AND recipientEmail = @email', { teamId, email })
        if (open) invitations.update(open.id, chosen)
        else {
          const ours = { teamId, senderId: userId, recipientEmail: email, status: 'PENDING' }
          invitations.insert(chosen, { ...ours, createdAt: clock().toISOString() })
        }
        return toInvitation(
          read('teamId = @teamId AND recipientEmail = @email', { teamId, email })[0]!,
        )
      })
    },

    accept: (userId: string, id: string) =>
      transaction(database, () => {
        if (isInForce.get(userId, id)) return // the answer to the first press may have got lost
        const { teamId, role, permissions } = close(receivedBy(userId), id, 'ACCEPTED')
        if (!teamId) return
        const granted = permissions ? JSON.parse(permissions) : rolePermissions[role]
        members.join(userId, teamId, { role, permissions: granted })
      }),

    reject: (userId: string, id: string) => void close(receivedBy(userId), id, 'REJECTED'),

    cancel: (teamId: string, id: string) => void close(sentBy(teamId), id, 'CANCELLED'),
  }
}
