/*
 * Keeps sharing invitations in SQLite through synchronous better-sqlite3 calls. The reads share
 * one SELECT, so they return the same row shape with sender and recipient already joined in. A row
 * starts as PENDING in `add` and moves on through `setStatus` or `closeBetween`. Nothing here
 * looks for duplicates or asks who the caller is; `pending` and `pendingBetween` exist to be asked
 * before a write.
 */
import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { SharingInvitation, SharingInvitationType } from '@/contract/sharing'

/**
 * `recipientId` and `recipientName` are null while no user has the address in `recipientEmail`.
 */
type Row = {
  id: string
  type: SharingInvitationType
  status: string
  createdAt: string
  senderId: string
  senderName: string
  senderEmail: string
  recipientId: string | null
  recipientName: string | null
  recipientEmail: string
  permissions: string
  motorcycleIds: string
}

export type Invitation = Row

/**
 * The recipient is matched by address on each read, so an invitation can precede the account, and
 * the LEFT JOIN keeps it until then. The inner JOIN drops an invitation whose sender has no user
 * row. `type`, `status`, `permissions` and `motorcycleIds` are unqualified: a column of the same
 * name in `user` would make them ambiguous.
 */
const rows = `
  SELECT invitation.id, type, status, invitation.createdAt, permissions, motorcycleIds,
    senderId, sender.name AS senderName, sender.email AS senderEmail,
    recipient.id AS recipientId, recipient.name AS recipientName, recipientEmail
  FROM sharingInvitation AS invitation
  JOIN user AS sender ON sender.id = senderId
  LEFT JOIN user AS recipient ON recipient.email = recipientEmail`

/**
 * The name of the recipient is hidden until he accepts, so that invitations do not reveal who has an
 * account.
 */
export const toInvitation = (row: Row): SharingInvitation => ({
  id: row.id,
  type: row.type,
  status: row.status,
  sender: { id: row.senderId, name: row.senderName, email: row.senderEmail },
  recipient: {
    name: row.status === 'ACCEPTED' ? (row.recipientName ?? '') : '',
    email: row.recipientEmail,
  },
  createdAt: row.createdAt,
})

type NewInvitation = Pick<
  Row,
  'type' | 'senderId' | 'recipientEmail' | 'permissions' | 'motorcycleIds'
>

export const invitationStore = (database: Database, clock: () => Date) => ({
  /**
   * Open invitations to a user. They count only while sender and recipient still have the roles that
   * the invitation is for.
   */
  received: (userId: string) =>
    database
      .prepare<[string], Row>(
        `${rows} WHERE recipient.id = ? AND status = 'PENDING'
         AND (sender.role, recipient.role) =
           (SELECT 'RIDER', 'MECHANIC' WHERE type = 'RIDER_TO_MECHANIC'
            UNION ALL SELECT 'MECHANIC', 'RIDER' WHERE type = 'MECHANIC_TO_RIDER')
         ORDER BY invitation.createdAt DESC`,
      )
      .all(userId),

  /** Without cancelled ones. */
  sent: (userId: string) =>
    database
      .prepare<[string], Row>(
        `${rows} WHERE senderId = ? AND status <> 'CANCELLED' ORDER BY invitation.createdAt DESC`,
      )
      .all(userId),

  // Undefined both for an unknown id and for an invitation that has already been answered or
  // cancelled.
  pending: (id: string) =>
    database
      .prepare<[string], Row>(`${rows} WHERE invitation.id = ? AND status = 'PENDING'`)
      .get(id),

  // Looks in one direction only: an invitation from the recipient back to the sender is not found.
  pendingBetween: (senderId: string, recipientEmail: string) =>
    database
      .prepare<[string, string], Row>(
        `${rows} WHERE senderId = ? AND recipientEmail = ? AND status = 'PENDING'`,
      )
      .get(senderId, recipientEmail),

  // `id` and `now` come after the spread, so the caller cannot override them. ISO timestamps in
  // UTC sort as text in order of time, which the ORDER BY of the lists relies on.
  add(invitation: NewInvitation) {
    const id = randomUUID()
    database
      .prepare(
        `INSERT INTO sharingInvitation
           (id, type, status, senderId, recipientEmail, permissions, motorcycleIds, createdAt)
         VALUES (@id, @type, 'PENDING', @senderId, @recipientEmail, @permissions, @motorcycleIds, @now)`,
      )
      .run({ ...invitation, id, now: clock().toISOString() })
    return id
  },

  // Matches on the id alone, whatever the status was before; an unknown id changes no row.
  setStatus: (id: string, status: 'ACCEPTED' | 'REJECTED' | 'CANCELLED') =>
    database.prepare('UPDATE sharingInvitation SET status = ? WHERE id = ?').run(status, id),

  /** Closes the accepted invitations when sharing ends; otherwise they would be listed as active. */
  closeBetween: (people: { riderId: string; mechanicId: string }) =>
    database
      .prepare(
        `UPDATE sharingInvitation SET status = 'CANCELLED' WHERE status = 'ACCEPTED'
         AND senderId IN (@riderId, @mechanicId)
         AND recipientEmail IN (SELECT email FROM user WHERE id IN (@riderId, @mechanicId))`,
      )
      .run(people),

  // Replaces both values as a whole and leaves `createdAt` alone, so the invitation keeps its
  // place in the lists.
  setTerms: (id: string, permissions: string, motorcycleIds: string) =>
    database
      .prepare('UPDATE sharingInvitation SET permissions = ?, motorcycleIds = ? WHERE id = ?')
      .run(permissions, motorcycleIds, id),
})
