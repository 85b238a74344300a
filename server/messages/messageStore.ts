/*
 * Stores messages and turns their rows into the contract's form. Reads go through one SELECT that
 * joins the sender and packs a quoted message as JSON, which toMessage unpacks. Access is left to
 * the conversation store: its `get` guards reading and its `demandSharing` guards writing. Posting
 * inserts the message, brings the conversation back from the archive, reads the message again and
 * tells the listener, in that order and in one transaction.
 */
import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Message, MessageDraft } from '@/contract/messages'
import { coachAccount } from '../lib/coachAccount'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import type { ConversationStore } from './conversationStore'
import { deletedUser } from './participants'
import { texts } from './texts'

/**
 * A row as SQLite returns it, with flags as 0 or 1. `senderId` is null for the coach, and `name`
 * and `email` are null if no user row matches. `quoted` holds JSON text, or null if the message
 * answers nothing.
 */
type Row = {
  id: string
  conversationId: string
  senderId: string | null
  isFromCoach: 0 | 1
  name: string | null
  email: string | null
  content: string
  createdAt: string
  isEdited: 0 | 1
  isDeleted: 0 | 1
  quoted: string | null
}

type Said = Pick<Row, 'isFromCoach' | 'name' | 'email'>

/**
 * The LEFT JOINs keep messages and quotes without a user row, such as those of the coach. A quote
 * is read from the quoted row each time and not copied, so later edits and deletions show in the
 * answers to it.
 */
const messages = `
  SELECT message.id, conversationId, senderId, isFromCoach, name, email, content,
    message.createdAt, isEdited, isDeleted,
    (SELECT json_object('isFromCoach', quoted.isFromCoach, 'name', author.name, 'email', author.email,
        'content', quoted.content, 'isDeleted', quoted.isDeleted)
      FROM message AS quoted LEFT JOIN user AS author ON author.id = quoted.senderId
      WHERE quoted.id = message.replyToId) AS quoted
  FROM message LEFT JOIN user ON user.id = senderId`

/**
 * The coach must be checked first: his messages have no user row either and would otherwise appear
 * under the name of a deleted user.
 */
function senderOf({ isFromCoach, name, email }: Said) {
  if (isFromCoach) return { name: coachAccount.name, email: coachAccount.email }
  return name && email ? { name, email } : deletedUser
}

function quoteOf(quoted: string | null): Message['replyTo'] {
  if (!quoted) return null
  const { content, isDeleted, ...author } = JSON.parse(quoted)
  return { sender: senderOf(author), content, isDeleted: isDeleted === 1 }
}

const toMessage = (row: Row): Message => ({
  id: row.id,
  conversationId: row.conversationId,
  senderId: row.isFromCoach ? coachAccount.id : (row.senderId ?? ''),
  sender: senderOf(row),
  content: row.content,
  createdAt: row.createdAt,
  isEdited: row.isEdited === 1,
  isDeleted: row.isDeleted === 1,
  replyTo: quoteOf(row.quoted),
})

/** The sender: a member or the coach. */
type Author = { id: string } | 'coach'

export type MessageStore = ReturnType<typeof messageStore>

export function messageStore(
  database: Database,
  conversations: ConversationStore,
  clock: () => Date,
) {
  const one = database.prepare<[string], Row>(`${messages} WHERE message.id = ?`)

  /** A message that the user has sent himself; otherwise throws. */
  function own(userId: string, id: string) {
    const row = one.get(id)
    // Someone else's message gets the same 404 as an unknown id, so the answer doesn't reveal that
    // it exists. Messages of the coach have a null sender and therefore match no user.
    if (!row || row.senderId !== userId) throw new Refusal(404, texts.messageNotFound)
    return row
  }

  return {
    /** One page of messages, the oldest first: the newest ones, or those before the message `before`. */
    page(userId: string, conversationId: string, { limit = 50, before = '' }) {
      // Throws 404 for anyone who isn't a member. The query then takes the newest rows below the
      // boundary and the result is turned round. With messages numbered 1 to 120 and a limit of
      // 50, `before` at number 71 gives 21 to 70. An unknown `before` falls back to 9e15 and gives
      // the newest page.
      conversations.get(userId, conversationId)
      return database
        .prepare<object, Row>(
          `${messages} WHERE conversationId = @conversationId
             AND number < coalesce((SELECT number FROM message
               WHERE id = @before AND conversationId = @conversationId), 9e15)
           ORDER BY number DESC LIMIT @limit`,
        )
        .all({ conversationId, before, limit })
        .map(toMessage)
        .reverse()
    },

    /** Unarchives the conversation for its other members. `hear` is called in the same transaction. */
    post: (
      author: Author,
      { conversationId, content, replyToId }: MessageDraft,
      hear?: (message: Message) => void,
    ) =>
      transaction(database, () => {
        const senderId = author === 'coach' ? null : author.id
        // Must come before the writes: a refused message may not bring the conversation out of
        // anyone's archive. The coach has no sender id and skips this check.
        if (senderId) conversations.demandSharing(senderId, conversationId)
        const isThere =
          !replyToId ||
          database
            .prepare('SELECT 1 FROM message WHERE id = ? AND conversationId = ?')
            .get(replyToId, conversationId)
        if (!isThere) throw new Refusal(400, texts.answeredElsewhere)
        const id = randomUUID()
        database
          .prepare(
            `INSERT INTO message (id, conversationId, senderId, isFromCoach, content, replyToId, createdAt)
             VALUES (?, ?, ?, ?, ?, ?, ?)`,
          )
          .run(
            id,
            conversationId,
            senderId,
            Number(!senderId),
            content,
            replyToId ?? null,
            clock().toISOString(),
          )
        // IS NOT also works with null: for the coach it matches each member with a user id,
        // whereas <> would match nobody.
        database
          .prepare(
            `UPDATE conversationMember SET archivedAt = NULL WHERE conversationId = ? AND userId IS NOT ?`,
          )
          .run(conversationId, senderId)
        // Read back from the database, since the sender's name and the quote come from the joins.
        const message = toMessage(one.get(id)!)
        hear?.(message)
        return message
      }),

    edit(userId: string, id: string, content: string) {
      // The order decides the answer: 404 for a message that isn't his, then 409 for a deleted
      // one, then 403 if the sharing has ended.
      const { isDeleted, conversationId } = own(userId, id)
      if (isDeleted) throw new Refusal(409, texts.messageDeleted)
      conversations.demandSharing(userId, conversationId)
      database.prepare('UPDATE message SET content = ?, isEdited = 1 WHERE id = ?').run(content, id)
      return toMessage(one.get(id)!)
    },

    /** Deletes the text, also in quotes. The empty message stays in the list (soft delete). */
    remove(userId: string, id: string) {
      // Sharing isn't demanded here, so a user can still delete his messages after it has ended.
      own(userId, id)
      database.prepare(`UPDATE message SET content = '', isDeleted = 1 WHERE id = ?`).run(id)
    },
  }
}
