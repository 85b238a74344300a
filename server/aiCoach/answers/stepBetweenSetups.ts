/** "What do I change from dry to wet?": which setup is left, and which one is gone to. */

import type { Setup } from '@/contract/setups'
import { plain } from '../../lib/plainText'
import { setupsNamed } from '../questions/setupsNamed'
import { stepNamed } from '../questions/switchedSetups'
import type { Asked } from './answerParts'

/**
 * The two setups in the order in which a question goes from one to the other, whichever the page shows. The one that it
 * doesn't name is that of the page or, if the page shows the one that it names, `other`.
 */
export function stepBetween(
  own: Setup,
  { setups, other }: { setups: Setup[]; other: Setup },
  { text, message = text }: Pick<Asked, 'text' | 'message'>,
) {
  const step = stepNamed(plain(message))
  if (!step) return undefined
  const motorcycle = own.motorcycleId ?? undefined
  const find = (words?: string) =>
    words ? setupsNamed(setups, words, { motorcycle, isOfSettings: true })[0] : undefined
  const besideOf = (one: Setup) => (one.id === own.id ? other : own)
  const from = step.isFromThis ? own : find(step.from)
  const to = find(step.to)
  if (from) return { from, to: to && to.id !== from.id ? to : besideOf(from) }
  return to && { from: besideOf(to), to }
}
