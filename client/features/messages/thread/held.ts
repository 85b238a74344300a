import type { Message } from '@/contract/messages'
import { pageSize } from '../messageService'

/** What one has of a conversation, the oldest first. */
export type Held = { messages: Message[]; hasOlder: boolean }

/** The newest page laid over what is held: older pages stay, changes of the last messages come along. */
export function joined(held: Held | undefined, newest: Message[]): Held {
  const start = held?.messages.findIndex(({ id }) => id === newest[0]?.id) ?? -1
  // more came in than a page has: what lies between is fetched again when somebody pages back
  if (!held || start < 0) return { messages: newest, hasOlder: newest.length === pageSize }
  return { ...held, messages: [...held.messages.slice(0, start), ...newest] }
}

/** One's own message, as soon as it is sent: reading the page again may have brought it already. */
export const withSent = (held: Held, sent: Message): Held =>
  held.messages.some(({ id }) => id === sent.id)
    ? held
    : { ...held, messages: [...held.messages, sent] }

export const withOlder = (held: Held, older: Message[]): Held => ({
  messages: [...older, ...held.messages],
  hasOlder: older.length === pageSize,
})

/** Whether the coach still owes an answer. */
export function isAwaited({ messages }: Held, userId: string) {
  const newest = messages.at(-1)
  if (!newest) return true
  return newest.senderId === userId && !newest.isDeleted && !newest.content.startsWith('⚠️')
}
