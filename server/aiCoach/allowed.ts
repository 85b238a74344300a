import { Refusal } from '../lib/refusal'
import type { Answer } from './answer'
import { garageTexts } from './answers/garageTexts'
import type { Reply } from './meanings'
import type { Talk } from './talk'

/** A mechanic hears the rest of what he asks, if one answer needs records that he may not see. */
export async function allowed(
  { records, formatter }: Pick<Talk, 'records' | 'formatter'>,
  reply: Pick<Reply, 'answer'>,
  mustNotRide?: boolean,
): Promise<Answer> {
  try {
    return await reply.answer(mustNotRide)
  } catch (error) {
    if (records.owner.grant && error instanceof Refusal)
      return { head: formatter.say(garageTexts.closed) }
    throw error
  }
}
