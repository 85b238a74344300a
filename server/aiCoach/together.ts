import { joined } from './fallbackAnswers'
import type { Reply } from './meanings'

/** Of several answers, the first of these kinds decides what a danger does to the message. */
const mostCareful = ['training', 'advice', 'review'] as const

export const kindOfAll = (replies: Reply[]) =>
  mostCareful.find((kind) => replies.some((reply) => reply.kind === kind)) ?? 'figure'

/** The replies to the questions of one message as a single one. */
export const together = (replies: Reply[]): Reply =>
  replies.length === 1
    ? replies[0]!
    : {
        kind: kindOfAll(replies),
        isForNextRide: replies.every((reply) => reply.isForNextRide),
        async answer(mustNotRide) {
          const told = mustNotRide ? replies.filter((reply) => !reply.isForNextRide) : replies
          return joined(await Promise.all(told.map(async (reply) => reply.answer(mustNotRide))))
        },
      }
