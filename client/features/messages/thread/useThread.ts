import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { complain } from '@/client/api/log'
import type { Message } from '@/contract/messages'
import { messageKeys } from '../messageKeys'
import { conversationService, messageService } from '../messageService'
import {
  type LoadedMessages,
  isAwaited,
  withNewestPage,
  withOlder,
  withSent,
} from './loadedMessages'

const pollEveryMs = 10_000
const awaitEveryMs = 5_000

/**
 * Fast polling at first: answers computed from the records arrive within seconds, those of a text
 * model take longer.
 */
const soon = { everyMs: 1_000, forMs: 8_000 }

function awaitMs({ messages }: LoadedMessages) {
  const asked = Date.parse(messages.at(-1)?.createdAt ?? '')
  return Math.abs(Date.now() - asked) < soon.forMs ? soon.everyMs : awaitEveryMs
}

type Talk = { conversationId: string; userId: string; isWithCoach: boolean }

/** The messages of a conversation, with polling while it is visible. */
export function useThread({ conversationId, userId, isWithCoach }: Talk) {
  const cache = useQueryClient()
  const key = messageKeys.thread(conversationId)
  const isAwaiting = (loaded: LoadedMessages | undefined) =>
    isWithCoach && !!loaded && isAwaited(loaded, userId)
  const reads = useQuery({
    queryKey: key,
    queryFn: async () =>
      withNewestPage(
        cache.getQueryData<LoadedMessages>(key),
        await messageService.page(conversationId),
      ),
    refetchInterval: ({ state: { data } }) =>
      data && isAwaiting(data) ? awaitMs(data) : pollEveryMs,
  })
  useReadMark(conversationId, userId, reads.data?.messages.at(-1))

  /**
   * Changes the cached messages. Cancels a running refetch first, whose reply would not contain the
   * change.
   */
  async function change(to: (loaded: LoadedMessages) => LoadedMessages) {
    await cache.cancelQueries({ queryKey: key })
    cache.setQueryData<LoadedMessages>(key, (loaded) => loaded && to(loaded))
  }

  return {
    reads,
    isAwaiting: isAwaiting(reads.data),
    append: (message: Message) => change((loaded) => withSent(loaded, message)),
    replace: (message: Message) =>
      change((loaded) => ({
        ...loaded,
        messages: loaded.messages.map((one) => (one.id === message.id ? message : one)),
      })),
    loadOlder: async () => {
      const older = await messageService.page(conversationId, reads.data?.messages[0]?.id)
      await change((loaded) => withOlder(loaded, older))
    },
  }
}

/** Marks visible messages as read, and refetches the unread counts. */
function useReadMark(conversationId: string, userId: string, newest: Message | undefined) {
  const cache = useQueryClient()
  const unread = newest && newest.senderId !== userId ? newest.id : undefined
  useEffect(() => {
    if (!unread) return
    conversationService
      .markRead(conversationId, unread)
      .then(() => cache.invalidateQueries({ queryKey: messageKeys.conversations }))
      .catch((error: unknown) => complain('Failed to mark as read:', error))
  }, [cache, conversationId, unread])
}
