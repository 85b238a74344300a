import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Conversation } from '@/contract/messages'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { type MemberRow, participantsOf } from './participants'
import { previewOf } from './preview'
import { texts } from './texts'

type Row = Omit<Conversation, 'participants' | 'isArchived' | 'mayWrite' | 'lastMessagePreview'> & {
  isArchived: 0 | 1
  mayWrite: 0 | 1
  category: string | null
  content: string | null
  isFromCoach: 0 | 1 | null
  members: string
}

/** The subject of a conversation with the coach. */
export type Topic = {
  askerId: string
  ownerId: string
  category: string
  /** Empty if the question is about all records of the owner. */
  entityId: string
  locale: string
}

/** SQL: the number of unread messages of a member; `own` is the alias of his membership. */
const unread = `
  message.conversationId = own.conversationId AND message.number > readUpTo
  AND message.isDeleted = 0 AND message.senderId IS NOT own.userId`

/**
 * SQL: whether messages can be sent: rider and mechanic still share data, or it is a conversation with
 * the coach.
 */
const isOpen = `(category IS NOT NULL OR EXISTS (
  SELECT 1 FROM sharingGrant WHERE status = 'ACCEPTED'
    AND riderId IN (SELECT userId FROM conversationMember WHERE conversationId = conversation.id)
    AND mechanicId IN (SELECT userId FROM conversationMember WHERE conversationId = conversation.id)))`

const conversations = `
  SELECT conversation.id, name AS channelName, category, archivedAt IS NOT NULL AS isArchived,
    ${isOpen} AS mayWrite,
    last.createdAt AS lastMessageAt, last.content, last.isFromCoach,
    (SELECT count(*) FROM message WHERE ${unread}) AS unreadCount,
    (SELECT json_group_array(json_object('id', user.id, 'name', name, 'email', email, 'role', role))
      FROM conversationMember AS member LEFT JOIN user ON user.id = member.userId
      WHERE member.conversationId = conversation.id) AS members
  FROM conversationMember AS own
  JOIN conversation ON conversation.id = own.conversationId
  LEFT JOIN message AS last ON last.number = (
    SELECT number FROM message WHERE conversationId = conversation.id AND isDeleted = 0
    ORDER BY number DESC LIMIT 1)
  WHERE own.userId = @userId`

const toConversation = ({
  members,
  category,
  content,
  isFromCoach,
  ...row
}: Row): Conversation => ({
  ...row,
  isArchived: row.isArchived === 1,
  mayWrite: row.mayWrite === 1,
  participants: participantsOf(JSON.parse(members) as MemberRow[], category !== null),
  lastMessagePreview: content === null ? null : previewOf(content, isFromCoach === 1),
})

export type ConversationStore = ReturnType<typeof conversationStore>

/** Conversations and their members. Each member archives and reads a conversation for himself. */
export function conversationStore(database: Database, clock: () => Date) {
  const now = () => clock().toISOString()

  const read = (userId: string, more: string, values = {}) =>
    database
      .prepare<object, Row>(
        `${conversations} AND ${more} ORDER BY coalesce(last.createdAt, conversation.createdAt) DESC`,
      )
      .all({ userId, ...values })
      .map(toConversation)

  /** For others than its members, a conversation answers 404. */
  function get(userId: string, id: string) {
    const [conversation] = read(userId, 'conversation.id = @id', { id })
    if (!conversation) throw new Refusal(404, texts.conversationNotFound)
    return conversation
  }

  const addMember = database.prepare(
    'INSERT INTO conversationMember (conversationId, userId) VALUES (?, ?)',
  )

  const setArchived = (userId: string, id: string, archivedAt: string | null) =>
    database
      .prepare(
        'UPDATE conversationMember SET archivedAt = ? WHERE conversationId = ? AND userId = ?',
      )
      .run(archivedAt, id, userId)

  const shared = database.prepare<[string], { riderId: string; mechanicId: string }>(
    `SELECT riderId, mechanicId FROM sharingGrant WHERE id = ? AND status = 'ACCEPTED'`,
  )
  const between = database
    .prepare<object, string>(
      `SELECT id FROM conversation WHERE category IS NULL
       AND id IN (SELECT conversationId FROM conversationMember WHERE userId = @riderId)
       AND id IN (SELECT conversationId FROM conversationMember WHERE userId = @mechanicId)`,
    )
    .pluck()

  return {
    get,

    /** Refuses new messages once rider and mechanic no longer share data. Old ones stay readable. */
    demandSharing(userId: string, id: string) {
      if (!get(userId, id).mayWrite) throw new Refusal(403, texts.sharingEnded)
    },

    list: (userId: string, isArchived: boolean) =>
      read(userId, '(own.archivedAt IS NOT NULL) = @isArchived', {
        isArchived: Number(isArchived),
      }),

    /**
     * Returns the conversation of a rider and his mechanic, and creates it if there is none. Unarchives
     * it for the caller.
     */
    open: (userId: string, permissionId: string) =>
      transaction(database, () => {
        const pair = shared.get(permissionId)
        if (!pair || ![pair.riderId, pair.mechanicId].includes(userId))
          throw new Refusal(404, texts.notSharing)
        const id = between.get(pair) ?? randomUUID()
        const isNew = database
          .prepare('INSERT OR IGNORE INTO conversation (id, createdAt) VALUES (?, ?)')
          .run(id, now()).changes
        if (isNew) for (const member of Object.values(pair)) addMember.run(id, member)
        setArchived(userId, id, null)
        return get(userId, id)
      }),

    /** Returns the user's conversation with the coach about a topic, and creates it if there is none. */
    about: (topic: Topic, name: string) =>
      transaction(database, () => {
        const id = database
          .prepare<object, string>(
            `INSERT INTO conversation (id, createdAt, name, askerId, ownerId, category, entityId, locale)
             VALUES (@id, @now, @name, @askerId, @ownerId, @category, @entityId, @locale)
             ON CONFLICT (askerId, ownerId, category, entityId)
               DO UPDATE SET name = excluded.name, locale = excluded.locale
             RETURNING id`,
          )
          .pluck()
          .get({ ...topic, name, id: randomUUID(), now: now() })!
        const isNew = !database
          .prepare('SELECT 1 FROM conversationMember WHERE conversationId = ?')
          .get(id)
        if (isNew) addMember.run(id, topic.askerId)
        setArchived(topic.askerId, id, null)
        return id
      }),

    /** Undefined for a conversation between users. */
    topicOf: (id: string) =>
      database
        .prepare<[string], Topic>(
          `SELECT askerId, ownerId, category, entityId, locale FROM conversation
           WHERE id = ? AND category IS NOT NULL`,
        )
        .get(id),

    archive(userId: string, id: string, isArchived: boolean) {
      get(userId, id)
      setArchived(userId, id, isArchived ? now() : null)
    },

    /** Marks messages as read up to this one; later ones that are read already stay read. */
    markRead(userId: string, id: string, messageId: string) {
      get(userId, id)
      database
        .prepare(
          `UPDATE conversationMember SET readUpTo = max(readUpTo, coalesce(
             (SELECT number FROM message WHERE id = @messageId AND conversationId = @id), 0))
           WHERE conversationId = @id AND userId = @userId`,
        )
        .run({ userId, id, messageId })
    },

    unreadTotal: (userId: string) =>
      database
        .prepare<[string], number>(
          `SELECT count(*) FROM conversationMember AS own JOIN message ON ${unread}
           WHERE own.userId = ?`,
        )
        .pluck()
        .get(userId)!,
  }
}
