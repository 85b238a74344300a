import { Refused } from '@/client/api/call'
import { changesOf } from './changesOf'
import { partialUpdater, type Update } from './partialUpdater'

type Service<Draft, Reply> = {
  create: (draft: Draft) => Promise<Reply>
  update: Update<Draft, Reply>
}

const idOf = (reply: unknown) =>
  typeof reply === 'object' && reply && 'id' in reply && typeof reply.id === 'string'
    ? reply.id
    : undefined

/**
 * Returns a function that creates one record, even if it has to be called again after a network error.
 * Without a reply it is unknown whether the record exists. So the first draft is sent again, which the
 * server recognises by its idempotency key, and later changes follow as an update.
 */
export function idempotentCreator<Draft extends object, Reply>() {
  let unanswered: Draft | undefined
  /** The record as created from an earlier draft. Later changes are still missing. */
  let created: { reply: Reply; record: ReturnType<typeof partialUpdater<Draft>> } | undefined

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

  /** Repeats the unanswered request, to find out whether its record exists. */
  async function repeatFirst(service: Service<Draft, Reply>, first: Draft) {
    try {
      const reply = await send(service, first)
      const id = idOf(reply)
      if (id) created = { reply, record: partialUpdater(id, first) }
    } catch (error) {
      // a refused draft has created no record, so the new draft can be sent
      if (!(error instanceof Refused)) throw error
    }
  }

  return async (service: Service<Draft, Reply>, draft: Draft) => {
    if (unanswered && Object.keys(changesOf(unanswered, draft)).length > 0)
      await repeatFirst(service, unanswered)
    if (!created) return send(service, draft)
    const { reply, record } = created
    const updated = record.isChanged(draft) ? await record.send(service.update, draft) : reply
    created = undefined
    return updated
  }
}
