/**
 * Builds the query keys; lists and single conversations share a prefix, so invalidating it reaches
 * both.
 */
export const messageKeys = {
  conversations: ['conversations'] as const,
  list: (isArchived: boolean) => [...messageKeys.conversations, { isArchived }] as const,
  conversation: (id: string) => [...messageKeys.conversations, id] as const,
  thread: (conversationId: string) => ['messages', conversationId] as const,
}
