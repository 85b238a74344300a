import type { Outcome } from './api'
import type { UserRole } from './auth'
import type { UserSummary } from './users'

/** In characters. */
export const longestMessage = 10_000

export type Participant = { user: UserSummary & { role: UserRole } }

/** A conversation of a rider and a mechanic, or of a user and the coach. */
export type Conversation = {
  id: string
  participants: Participant[]
  /** Only for conversations with the coach: their subject. */
  channelName: string | null
  lastMessageAt: string | null
  lastMessagePreview: string | null
  /** Archived by this user; for the other member it may not be. */
  isArchived: boolean
  /** False if rider and mechanic no longer share data: the conversation is read-only. */
  mayWrite: boolean
  /** The number of unread messages. */
  unreadCount: number
}

/** `message` is the new message, not a text as in other replies. */
type Posted = Omit<Outcome, 'message'> & { message: Message }

type Sender = Pick<UserSummary, 'name' | 'email'>

export type Message = {
  id: string
  conversationId: string
  senderId: string
  sender: Sender
  /** Markdown if written by the coach, otherwise plain text. Empty if deleted. */
  content: string
  createdAt: string
  isEdited: boolean
  isDeleted: boolean
  replyTo: { sender: Sender; content: string; isDeleted: boolean } | null
}

export type MessageDraft = { conversationId: string; content: string; replyToId?: string }

export type ConversationsApi = {
  /** Sorted by the latest message. */
  'GET /conversations': { reply: Outcome & { conversations: Conversation[] } }
  'GET /conversations/archived': { reply: Outcome & { conversations: Conversation[] } }
  'GET /conversations/:id': { reply: Outcome & { conversation: Conversation } }
  'GET /conversations/:id/unread-count': { reply: Outcome & { unreadCount: number } }
  /** Returns the existing conversation of rider and mechanic, if there is one. */
  'POST /conversations': {
    body: { sharingPermissionId: string }
    reply: Outcome & { conversation: Conversation }
  }
  'POST /conversations/:id/archive': { reply: Outcome }
  'POST /conversations/:id/unarchive': { reply: Outcome }
  'POST /conversations/:id/read': { body: { lastMessageId: string }; reply: Outcome }
}

export type MessagesApi = {
  /**
   * Pagination: up to 50 messages, the oldest first; the newest ones, or those before the message
   * `before`.
   */
  'GET /messages/conversation/:id': {
    query: { limit?: number; before?: string }
    reply: Outcome & { messages: Message[] }
  }
  'GET /messages/unread-count': { reply: Outcome & { count: number } }
  'POST /messages': { body: MessageDraft; reply: Posted }
  'PUT /messages/:id': { body: { content: string }; reply: Posted }
  'DELETE /messages/:id': { reply: Outcome }
}
