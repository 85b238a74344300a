import { Refused } from '@/client/api/call'
import { changesOf } from './changesOf'

type Service<Draft, Reply> = {
  create: (draft: Draft) => Promise<Reply>
  update: (change: { id: string; data: Partial<Draft> }) => Promise<Reply>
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

  return async (service: Service<Draft, Reply>, draft: Draft) => {
    const data = unanswered && changesOf(unanswered, draft)
    if (!unanswered || !data || Object.keys(data).length === 0) return send(service, draft)
    const first = await send(service, unanswered).catch((error: unknown) => {
      if (error instanceof Refused) return undefined // it never was stored
      throw error
    })
    const id = idOf(first)
    return id ? service.update({ id, data }) : send(service, draft)
  }
}
