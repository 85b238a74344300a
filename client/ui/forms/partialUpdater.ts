import { Refused } from '@/client/api/call'
import { changesOf, mergeChanges } from './changesOf'

type Change<Draft> = {
  id: string
  /** Only the changed fields. */
  data: Partial<Draft>
  /** All fields. */
  draft: Draft
}

export type Update<Draft, Reply> = (change: Change<Draft>) => Promise<Reply>

/**
 * Updates one record by sending only the changed fields. After a lost reply the server may have the old or
 * the new draft. The next request then contains all fields that differ from either of them, even if the
 * user has restored the old value.
 */
export function partialUpdater<Draft extends object>(id: string, opened: Draft) {
  let possible = [opened]
  const changes = (draft: Draft) =>
    possible.map((stored) => changesOf(stored, draft)).reduce(mergeChanges<Draft>)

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
