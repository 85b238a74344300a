/*
 * Wraps the requests for conversations and messages, and offers two polling queries on top of
 * them. Each reply passes through a checking helper together with the text for a failure, and
 * callers get the unwrapped content where there is any.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type { MessageDraft } from '@/contract/messages'
import { messageKeys } from './messageKeys'

/** Page size; a page with fewer messages is the last. */
export const pageSize = 50

/** Polling interval of the conversation list. */
const listEveryMs = 15_000

export const conversationService = {
  // The two views have separate endpoints. A reply without conversations becomes an empty list.
  list: async (isArchived: boolean) =>
    accepted(
      await call(isArchived ? 'GET /conversations/archived' : 'GET /conversations'),
      isArchived ? 'Failed to fetch archived conversations' : 'Failed to fetch conversations',
    ).conversations ?? [],
  get: async (id: string) =>
    accepted(
      await call('GET /conversations/:id', { params: { id } }),
      'Failed to fetch conversation',
    ).conversation,
  open: async (sharingPermissionId: string) =>
    accepted(
      await call('POST /conversations', { body: { sharingPermissionId } }),
      'Failed to start conversation',
    ).conversation,
  archive: async (id: string) =>
    accepted(
      await call('POST /conversations/:id/archive', { params: { id } }),
      'Failed to archive conversation',
    ),
  unarchive: async (id: string) =>
    accepted(
      await call('POST /conversations/:id/unarchive', { params: { id } }),
      'Failed to unarchive conversation',
    ),
  markRead: async (id: string, lastMessageId: string) =>
    accepted(
      await call('POST /conversations/:id/read', { params: { id }, body: { lastMessageId } }),
      'Failed to mark as read',
    ),
}

/**
 * Paging back works by passing the oldest known message as before. Of 60 messages the first page
 * holds 11 to 60 and the next 1 to 10; being shorter than pageSize, that one is the last.
 */
export const messageService = {
  /**
   * A page of messages, oldest first: the newest ones, or those before a given message (cursor
   * pagination).
   */
  page: async (id: string, before?: string) =>
    accepted(
      await call('GET /messages/conversation/:id', {
        params: { id },
        query: { limit: pageSize, before },
      }),
      'Failed to fetch messages',
    ).messages ?? [],
  send: async (body: MessageDraft) =>
    accepted(await call('POST /messages', { body }), 'Failed to send message').message,
  edit: async ({ id, content }: { id: string; content: string }) =>
    accepted(
      await call('PUT /messages/:id', { params: { id }, body: { content } }),
      'Failed to edit message',
    ).message,
  delete: async (id: string) =>
    deleted(await call('DELETE /messages/:id', { params: { id } }), 'Failed to delete message'),
}

/**
 * The view is part of the key, so active and archived lists are cached apart.
 */
export const useConversations = (isArchived: boolean) =>
  useQuery({
    queryKey: messageKeys.list(isArchived),
    queryFn: () => conversationService.list(isArchived),
    refetchInterval: listEveryMs,
  })

/**
 * Can be called without an id, as hooks must not be called conditionally: the id then becomes
 * empty and the query stays disabled, so nothing is requested or polled.
 */
export const useConversation = (id = '') =>
  useQuery({
    queryKey: messageKeys.conversation(id),
    queryFn: () => conversationService.get(id),
    enabled: id !== '',
    refetchInterval: listEveryMs, // the other person may stop sharing while the conversation is open
  })
