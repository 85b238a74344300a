import { Refused } from '@/client/api/call'
import { changesOf, joined } from './changesOf'

type Change<Draft> = {
  id: string
  /** What was changed, and the whole of it. */
  data: Partial<Draft>
  draft: Draft
}

export type Update<Draft, Reply> = (change: Change<Draft>) => Promise<Reply>

/**
 * Sends of one record what was changed. While an answer is missing nobody knows which draft the server
 * holds: what differs from any of them goes again, an old value put back as well.
 */
export function updater<Draft extends object>(id: string, opened: Draft) {
  let possible = [opened]
  const changes = (draft: Draft) =>
    possible.map((stored) => changesOf(stored, draft)).reduce(joined<Draft>)

  async function send<Reply>(update: Update<Draft, Reply>, draft: Draft) {
    const data = changes(draft)
    const before = possible
    possible = [...before, draft]
    try {
      const reply = await update({ id, data, draft })
      possible = [draft]
      return reply
    } catch (error) {
      if (error instanceof Refused) possible = before
      throw error
    }
  }

  return { id, isChanged: (draft: Draft) => Object.keys(changes(draft)).length > 0, send }
}
