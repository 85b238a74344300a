/*
 * Stores team invitations and moves them from PENDING to ACCEPTED, REJECTED or CANCELLED. Listing,
 * closing and the check for duplicates all go through `read`, which drops invitations that no
 * longer pass `stands`. A void invitation therefore keeps its status in the database, yet it can
 * be neither seen nor accepted and does not block a new one. Accepting also hands the user to the
 * member store, in the same transaction.
 */
import type { Database } from 'better-sqlite3'
import {
  type GivenRole,
  rolePermissions,
  teamFlags,
  type TeamInvitation,
  type TeamInvitationDraft,
  type TeamMemberPermissions,
} from '@/contract/teams'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import type { InvitationMails } from '../mail/invitationMails'
import type { MemberStore } from './memberStore'
import { isManager, type Membership, type Memberships } from './membership'
import { invitationDraft } from './teamFields'
import { texts } from './texts'
import { effectivePermissions } from './effectivePermissions'

/**
 * The joined columns of `pending`. `teamName` is null when no team matches, and null `permissions`
 * mean those of the role.
 */
type Row = {
  id: string
  senderId: string
  teamId: string | null
  createdAt: string
  role: GivenRole
  permissions: string | null
  senderName: string
  senderEmail: string
  recipientEmail: string
  teamName: string | null
  description: string | null
}

/**
 * The name of the recipient is hidden until he accepts, so that invitations do not reveal who has an
 * account.
 */
const toInvitation = (row: Row): TeamInvitation => ({
  id: row.id,
  createdAt: row.createdAt,
  sender: { name: row.senderName, email: row.senderEmail },
  team: row.teamName === null ? null : { name: row.teamName, description: row.description ?? '' },
  type: row.role.toLowerCase(),
  recipient: { name: '', email: row.recipientEmail, role: row.role },
})

/**
 * The inner join leaves out invitations whose sender has no account any more. The left joins keep
 * those whose recipient has not signed up yet, which the team must still see in its list. The text
 * ends inside the WHERE clause, so that `read` can append its condition with AND.
 */
const pending = `
  SELECT invitation.id, senderId, teamId, invitation.createdAt, invitation.role, permissions,
    sender.name AS senderName, sender.email AS senderEmail,
    recipientEmail, team.name AS teamName, team.description
  FROM teamInvitation AS invitation
  JOIN user AS sender ON sender.id = senderId
  LEFT JOIN user AS recipient ON recipient.email = recipientEmail
  LEFT JOIN team ON team.id = teamId
  WHERE status = 'PENDING'`

const givenBy = ({ role, permissions }: Pick<Row, 'role' | 'permissions'>): TeamMemberPermissions =>
  permissions ? JSON.parse(permissions) : rolePermissions[role]

/** A member can grant only permissions that he has himself. */
const mayGive = (sender: Membership, given: TeamMemberPermissions) =>
  isManager(sender) || teamFlags.every((flag) => !given[flag] || sender.permissions[flag])

type Parts = { memberships: Memberships; members: MemberStore; mailInvitation: InvitationMails }

export type TeamInvitationStore = ReturnType<typeof teamInvitationStore>

export function teamInvitationStore(
  database: Database,
  clock: () => Date,
  { memberships, members, mailInvitation }: Parts,
) {
  const invitations = table(
    database,
    'teamInvitation',
    invitationDraft.keyof().exclude(['email']).options,
  )

  /** An invitation is void once its sender could no longer send it: he has left, or lost permissions. */
  function stands(invitation: Row) {
    // The sender is looked up at every read, not when the invitation is made. If he loses a
    // permission and gets it back while the status is still PENDING, the invitation stands again.
    // A sender without a team fails the first comparison, so the later ones can rely on `sender`.
    const sender = memberships.of(invitation.senderId)
    return (
      sender?.teamId === invitation.teamId &&
      (isManager(sender) || !!sender.permissions.canInviteMembers) &&
      mayGive(sender, givenBy(invitation))
    )
  }

  /** Open invitations that meet a condition, the newest first. */
  const read = (condition: string, values: object) =>
    database
      .prepare<object, Row>(`${pending} AND ${condition} ORDER BY invitation.createdAt DESC`)
      .all(values)
      .filter(stands)

  /** Closes an invitation from the list `found`, or throws 404. */
  function close(found: Row[], id: string, status: 'ACCEPTED' | 'REJECTED' | 'CANCELLED') {
    // The list decides who may close what: `receivedBy` for the recipient, `sentBy` for the team.
    // An id outside that list gives the same 404 as one that does not exist.
    const invitation = found.find((row) => row.id === id)
    if (!invitation) throw new Refusal(404, sharedTexts.invitationClosed)
    database.prepare('UPDATE teamInvitation SET status = ? WHERE id = ?').run(status, id)
    return invitation
  }

  /** Whether the user has accepted this invitation and is still in the team. */
  const isInForce = database.prepare(
    `SELECT 1 FROM teamInvitation AS invitation
     JOIN user ON user.email = recipientEmail
     JOIN teamMember ON teamMember.userId = user.id AND teamMember.teamId = invitation.teamId
     WHERE user.id = ? AND invitation.id = ? AND status = 'ACCEPTED' AND terminatedAt IS NULL`,
  )

  // The match is by account, through its email address, so an invitation sent before the recipient
  // signed up appears once an account has that address.
  const receivedBy = (userId: string) => read('recipient.id = @userId', { userId })
  const sentBy = (teamId: string) => read('teamId = @teamId', { teamId })

  return {
    received: (userId: string) => receivedBy(userId).map(toInvitation),
    sent: (teamId: string) => sentBy(teamId).map(toInvitation),

    send(sender: Membership, { email, role, ...draft }: TeamInvitationDraft, locale?: string) {
      const { userId, teamId } = sender
      if (members.has(teamId, email)) throw new Refusal(400, texts.memberAlready)
      // Without explicit permissions the role supplies them. The result is both what `mayGive`
      // compares with the sender's own permissions and what is stored.
      const permissions = effectivePermissions(draft.permissions ?? rolePermissions[role])
      if (!mayGive(sender, permissions)) throw new Refusal(403, texts.onlyOwnPermissions)
      return transaction(database, () => {
        // Called twice: before the insert to find an open invitation for the same address, and
        // after it to read the new row with the names joined in. The second call finds just that
        // row, as the first found none.
        const sentTo = () => read('teamId = @teamId AND recipientEmail = @email', { teamId, email })
        // any member may have sent it
        if (sentTo().length) throw new Refusal(409, texts.alreadyInvited)
        const ours = { teamId, senderId: userId, recipientEmail: email, status: 'PENDING' }
        invitations.insert({ role, permissions }, { ...ours, createdAt: clock().toISOString() })
        const invitation = toInvitation(sentTo()[0]!)
        // The mail knows only two kinds of account here: MECHANIC stays as it is, while ADMIN,
        // OBSERVER and the other roles become RIDER.
        const account = role === 'MECHANIC' ? role : 'RIDER'
        mailInvitation(
          { ...invitation, kind: 'toTeam', role: account, team: invitation.team?.name },
          locale,
        )
        return invitation
      })
    },

    accept: (userId: string, id: string) =>
      transaction(database, () => {
        // This must come before `close`, which finds only pending invitations and would answer the
        // repeated request with 404.
        if (isInForce.get(userId, id)) return // a repeated request, after a lost reply
        // Closing and joining share the transaction: if `join` refuses, because the user is in
        // another team for instance, the invitation stays open.
        const invitation = close(receivedBy(userId), id, 'ACCEPTED')
        const { teamId, role } = invitation
        if (teamId) members.join(userId, teamId, { role, permissions: givenBy(invitation) })
      }),

    reject: (userId: string, id: string) => void close(receivedBy(userId), id, 'REJECTED'),

    cancel: (teamId: string, id: string) => void close(sentBy(teamId), id, 'CANCELLED'),
  }
}
