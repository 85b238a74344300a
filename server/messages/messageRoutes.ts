/*
 * Connects the HTTP routes for conversations and messages to the two stores. A handler takes the
 * user from the session, ids from the path and values from the checked body, calls a store and
 * puts the result beside the success flag. Membership and ownership are checked in the stores,
 * which throw a Refusal that passes through here uncaught. Posting is the route where order
 * matters: first the limit for the coach, then his own admission, then storing.
 */
import { z } from 'zod'
import {
  type ConversationsApi,
  longestMessage,
  type Message,
  type MessagesApi,
} from '@/contract/messages'
import { message } from '../lib/checked'
import { givenId } from '../lib/givenId'
import type { rateLimit } from '../lib/rateLimit'
import type { Caller, Handlers } from '../lib/routes'
import type { ConversationStore } from './conversationStore'
import type { MessageStore } from './messageStore'
import { texts } from './texts'

const done = { success: true }

/** Conversations always belong to the signed-in user: a rider chosen by a mechanic changes nothing here. */
export const conversationRoutes = (
  conversations: ConversationStore,
): Handlers<ConversationsApi> => ({
  'GET /conversations': {
    run: ({ user }) => ({ ...done, conversations: conversations.list(user.id, false) }),
  },
  'GET /conversations/archived': {
    run: ({ user }) => ({ ...done, conversations: conversations.list(user.id, true) }),
  },
  'GET /conversations/:id': {
    run: ({ user, params }) => ({ ...done, conversation: conversations.get(user.id, params.id) }),
  },
  'GET /conversations/:id/unread-count': {
    run: ({ user, params }) => ({
      ...done,
      unreadCount: conversations.get(user.id, params.id).unreadCount,
    }),
  },
  'POST /conversations': {
    body: z.object({ sharingPermissionId: givenId }),
    run: ({ user, body }) => ({
      ...done,
      conversation: conversations.open(user.id, body.sharingPermissionId),
    }),
  },
  'POST /conversations/:id/archive': {
    run({ user, params }) {
      conversations.archive(user.id, params.id, true)
      return done
    },
  },
  'POST /conversations/:id/unarchive': {
    run({ user, params }) {
      conversations.archive(user.id, params.id, false)
      return done
    },
  },
  'POST /conversations/:id/read': {
    body: z.object({ lastMessageId: givenId }),
    run({ user, params, body }) {
      conversations.markRead(user.id, params.id, body.lastMessageId)
      return done
    },
  },
})

/**
 * Used for posting and for editing. The blank check trims a copy, so a text such as " hi " is
 * stored with its blanks, while " \n " is refused.
 */
const content = z
  .string()
  .max(longestMessage, message(texts.messageTooLong))
  .refine((text) => text.trim() !== '', message(texts.writeMessage))

const pageSize = 50

/** Of the coach, who takes longer to answer than people to read. */
const questionsPerMinute = 30

type Listener = {
  /** Throws if the user has reached the limit of questions to the coach. */
  admit: (user: Caller, conversationId: string) => void
  /** Called for every message of a user, in its transaction. */
  hear: (message: Message) => void
}

export const messageRoutes = (
  conversations: ConversationStore,
  messages: MessageStore,
  coach: Listener,
  limit: ReturnType<typeof rateLimit>,
): Handlers<MessagesApi> => ({
  'GET /messages/conversation/:id': {
    // The pattern accepts 1 to 9999 without a leading zero, and its one-element match converts to
    // a number. A missing limit, "0", "-5" or "abc" gives 50, "20" gives 20, and "500" is cut to
    // 50.
    run: ({ user, params, query }) => ({
      ...done,
      messages: messages.page(user.id, params.id, {
        limit: Math.min(Number(/^[1-9]\d{0,3}$/.exec(query.limit ?? '') ?? pageSize), pageSize),
        before: query.before,
      }),
    }),
  },
  'GET /messages/unread-count': {
    run: ({ user }) => ({ ...done, count: conversations.unreadTotal(user.id) }),
  },
  'POST /messages': {
    body: z.object({ conversationId: givenId, content, replyToId: givenId.optional() }),
    run({ user, body }) {
      // A conversation between people has no topic, so its messages don't use up the limit for
      // questions to the coach.
      if (conversations.topicOf(body.conversationId))
        limit(user.id, 'question to the coach', questionsPerMinute)
      // Called for conversations between people too, and before anything is stored: if it throws,
      // no message is left behind.
      coach.admit(user, body.conversationId)
      return { ...done, message: messages.post(user, body, coach.hear) }
    },
  },
  'PUT /messages/:id': {
    body: z.object({ content }),
    run: ({ user, params, body }) => ({
      ...done,
      message: messages.edit(user.id, params.id, body.content),
    }),
  },
  'DELETE /messages/:id': {
    run({ user, params }) {
      messages.remove(user.id, params.id)
      return done
    },
  },
})
