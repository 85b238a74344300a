import { Refused } from '@/client/api/call'
import { changesOf } from './changesOf'
import { type Update, updater } from './updater'

type Service<Draft, Reply> = {
  create: (draft: Draft) => Promise<Reply>
  update: Update<Draft, Reply>
}

const idOf = (reply: unknown) =>
  typeof reply === 'object' && reply && 'id' in reply && typeof reply.id === 'string'
    ? reply.id
    : undefined

/**
 * Creates the record of one form, once. When a reply was lost, nobody knows whether the record is there:
 * the first draft goes again, which counts once, and what was typed since follows as a change of that record.
 */
export function creator<Draft extends object, Reply>() {
  let unanswered: Draft | undefined
  /** The record of a first draft, which lacks what was typed since. */
  let made: { reply: Reply; record: ReturnType<typeof updater<Draft>> } | undefined

  async function send(service: Service<Draft, Reply>, draft: Draft) {
    unanswered = draft
    try {
      const reply = await service.create(draft)
      unanswered = undefined
      return reply
    } catch (error) {
      if (error instanceof Refused) unanswered = undefined
      throw error
    }
  }

  /** Whether an earlier draft was stored after all. */
  async function askAgain(service: Service<Draft, Reply>, first: Draft) {
    try {
      const reply = await send(service, first)
      const id = idOf(reply)
      if (id) made = { reply, record: updater(id, first) }
    } catch (error) {
      if (!(error instanceof Refused)) throw error // it never was stored
    }
  }

  return async (service: Service<Draft, Reply>, draft: Draft) => {
    if (unanswered && Object.keys(changesOf(unanswered, draft)).length > 0)
      await askAgain(service, unanswered)
    if (!made) return send(service, draft)
    const { reply, record } = made
    const last = record.isChanged(draft) ? await record.send(service.update, draft) : reply
    made = undefined
    return last
  }
}
