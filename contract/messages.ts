import type { Outcome } from './api'
import type { UserRole } from './auth'
import type { UserSummary } from './users'

/** In characters. */
export const longestMessage = 10_000

export type Participant = { user: UserSummary & { role: UserRole } }

/** What a rider and a mechanic write to each other, or somebody and the coach. */
export type Conversation = {
  id: string
  participants: Participant[]
  /** Conversations with the coach are called after what they are about. */
  channelName: string | null
  lastMessageAt: string | null
  lastMessagePreview: string | null
  /** Put aside by the reader; the other one may still have it before him. */
  isArchived: boolean
  /** A rider and a mechanic write to each other while they share; what was said stays to be read. */
  mayWrite: boolean
  /** Messages of others that the reader has not seen. */
  unreadCount: number
}

/** The message itself stands where other replies have a text. */
type Posted = Omit<Outcome, 'message'> & { message: Message }

type Sender = Pick<UserSummary, 'name' | 'email'>

export type Message = {
  id: string
  conversationId: string
  senderId: string
  sender: Sender
  /** Markdown of the coach, plain text of everybody else; empty once it was deleted. */
  content: string
  createdAt: string
  isEdited: boolean
  isDeleted: boolean
  replyTo: { sender: Sender; content: string; isDeleted: boolean } | null
}

export type MessageDraft = { conversationId: string; content: string; replyToId?: string }

export type ConversationsApi = {
  /** The one with the newest message first. */
  'GET /conversations': { reply: Outcome & { conversations: Conversation[] } }
  'GET /conversations/archived': { reply: Outcome & { conversations: Conversation[] } }
  'GET /conversations/:id': { reply: Outcome & { conversation: Conversation } }
  'GET /conversations/:id/unread-count': { reply: Outcome & { unreadCount: number } }
  /** The two of a permission have one conversation: it is given again. */
  'POST /conversations': {
    body: { sharingPermissionId: string }
    reply: Outcome & { conversation: Conversation }
  }
  'POST /conversations/:id/archive': { reply: Outcome }
  'POST /conversations/:id/unarchive': { reply: Outcome }
  'POST /conversations/:id/read': { body: { lastMessageId: string }; reply: Outcome }
}

export type MessagesApi = {
  /** At most 50, the oldest first: the newest of all, or those before the message named. */
  'GET /messages/conversation/:id': {
    query: { limit?: number; before?: string }
    reply: Outcome & { messages: Message[] }
  }
  'GET /messages/unread-count': { reply: Outcome & { count: number } }
  'POST /messages': { body: MessageDraft; reply: Posted }
  'PUT /messages/:id': { body: { content: string }; reply: Posted }
  'DELETE /messages/:id': { reply: Outcome }
}
