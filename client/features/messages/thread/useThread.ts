import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { complain } from '@/client/api/log'
import type { Message } from '@/contract/messages'
import { messageKeys } from '../messageKeys'
import { conversationService, messageService } from '../messageService'
import { type Held, isAwaited, joined, withOlder, withSent } from './held'

const pollEveryMs = 10_000
const awaitEveryMs = 5_000

/** Answers out of the records come within moments, those of a text model take their time. */
const soon = { everyMs: 1_000, forMs: 8_000 }

function awaitMs({ messages }: Held) {
  const asked = Date.parse(messages.at(-1)?.createdAt ?? '')
  return Math.abs(Date.now() - asked) < soon.forMs ? soon.everyMs : awaitEveryMs
}

type Talk = { conversationId: string; userId: string; isWithCoach: boolean }

/** The messages of one conversation, kept up to date while it is on the screen. */
export function useThread({ conversationId, userId, isWithCoach }: Talk) {
  const cache = useQueryClient()
  const key = messageKeys.thread(conversationId)
  const isAwaiting = (held: Held | undefined) => isWithCoach && !!held && isAwaited(held, userId)
  const reads = useQuery({
    queryKey: key,
    queryFn: async () =>
      joined(cache.getQueryData<Held>(key), await messageService.page(conversationId)),
    refetchInterval: ({ state: { data } }) =>
      data && isAwaiting(data) ? awaitMs(data) : pollEveryMs,
  })
  useReadMark(conversationId, userId, reads.data?.messages.at(-1))

  /** A page that is on its way knows nothing of the change: it is called off. */
  async function change(to: (held: Held) => Held) {
    await cache.cancelQueries({ queryKey: key })
    cache.setQueryData<Held>(key, (held) => held && to(held))
  }

  return {
    reads,
    isAwaiting: isAwaiting(reads.data),
    append: (message: Message) => change((held) => withSent(held, message)),
    replace: (message: Message) =>
      change((held) => ({
        ...held,
        messages: held.messages.map((one) => (one.id === message.id ? message : one)),
      })),
    loadOlder: async () => {
      const older = await messageService.page(conversationId, reads.data?.messages[0]?.id)
      await change((held) => withOlder(held, older))
    },
  }
}

/** What is on the screen counts as read, and the numbers beside the list follow. */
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
