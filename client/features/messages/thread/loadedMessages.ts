import type { Message } from '@/contract/messages'
import { pageSize } from '../messageService'

/** The loaded messages of a conversation, oldest first. */
export type LoadedMessages = { messages: Message[]; hasOlder: boolean }

/**
 * Merges a refetched newest page into the loaded messages. Older pages are kept, and edits of the
 * latest messages are applied.
 */
export function withNewestPage(
  loaded: LoadedMessages | undefined,
  newest: Message[],
): LoadedMessages {
  const start = loaded?.messages.findIndex(({ id }) => id === newest[0]?.id) ?? -1
  // more messages have arrived than fit on a page: drop the old ones, which are loaded again when
  // the user scrolls back
  if (!loaded || start < 0) return { messages: newest, hasOlder: newest.length === pageSize }
  return { ...loaded, messages: [...loaded.messages.slice(0, start), ...newest] }
}

/** Adds the user's own message after sending, unless a refetch has brought it already. */
export const withSent = (loaded: LoadedMessages, sent: Message): LoadedMessages =>
  loaded.messages.some(({ id }) => id === sent.id)
    ? loaded
    : { ...loaded, messages: [...loaded.messages, sent] }

export const withOlder = (loaded: LoadedMessages, older: Message[]): LoadedMessages => ({
  messages: [...older, ...loaded.messages],
  hasOlder: older.length === pageSize,
})

/** Whether the coach has not answered yet. */
export function isAwaited({ messages }: LoadedMessages, userId: string) {
  const newest = messages.at(-1)
  if (!newest) return true
  return newest.senderId === userId && !newest.isDeleted && !newest.content.startsWith('⚠️')
}
