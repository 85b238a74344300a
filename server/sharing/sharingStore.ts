/*
 * Reads the pending invitations addressed to a user, newest first, and shapes each joined row into
 * the contract's form. An invitation stores only the recipient's e-mail address, so the account is
 * found by joining on it.
 */
import type { Database } from 'better-sqlite3'
import type { SharingInvitation } from '@/contract/sharing'

type Row = Omit<SharingInvitation, 'sender' | 'recipient'> & {
  senderId: string
  senderName: string
  senderEmail: string
  recipientId: string | null
  recipientName: string | null
  recipientEmail: string
}

/**
 * The LEFT JOIN keeps invitations to addresses without an account; a plain JOIN would drop them.
 */
const invitations = `
  SELECT invitation.id, type, status, invitation.createdAt, senderId, sender.name AS senderName,
    sender.email AS senderEmail, recipient.id AS recipientId, recipient.name AS recipientName, recipientEmail
  FROM sharingInvitation AS invitation
  JOIN user AS sender ON sender.id = senderId
  LEFT JOIN user AS recipient ON recipient.email = recipientEmail`

/**
 * Without an account the recipient has no id key at all and an empty name.
 */
const toInvitation = (row: Row): SharingInvitation => ({
  id: row.id,
  type: row.type,
  status: row.status,
  sender: { id: row.senderId, name: row.senderName, email: row.senderEmail },
  recipient: {
    ...(row.recipientId && { id: row.recipientId }),
    name: row.recipientName ?? '',
    email: row.recipientEmail,
  },
  createdAt: row.createdAt,
})

export type SharingStore = ReturnType<typeof sharingStore>

export const sharingStore = (database: Database) => ({
  /** Invitations that wait for this person's answer. */
  received: (userId: string) =>
    database
      .prepare<[string], Row>(
        `${invitations} WHERE recipient.id = ? AND status = 'PENDING' ORDER BY invitation.createdAt DESC`,
      )
      .all(userId)
      .map(toInvitation),
})
