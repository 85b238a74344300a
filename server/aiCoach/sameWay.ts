/** Keeps a "yes" from answering the opposite of what was asked. */

import { capitalized, withoutYesOrNo } from './formatter'
import type { Reply } from './meanings'
import { nuancesIn } from './questions/topics'

/** Whether two questions compare in the same direction, so that a "yes" to one is true of the other. */
const asksSameWay = (one: string, other: string) =>
  (['quicker', 'slower'] as const).some(
    (nuance) => nuancesIn(one).has(nuance) && nuancesIn(other).has(nuance),
  )

/** "Am I stuck?" gets no "yes" for being quicker. */
const withoutVerdict = (reply: Reply): Reply => ({
  ...reply,
  async answer(mustNotRide) {
    const told = await reply.answer(mustNotRide)
    return { ...told, head: capitalized(withoutYesOrNo(told.head)) }
  },
})

/** The reply to a question that was put in other words. */
export const sameWay = (asked: string, words: string, reply: Reply) =>
  asksSameWay(asked, words) ? reply : withoutVerdict(reply)
