import { comparisonTexts as texts } from './comparisonTexts'
import type { Scope } from '../questions/scope'

type Asked = Pick<Scope, 'said' | 'nuances' | 'isEitherWay'> & {
  /** The gap is that of the ride which the question names first. */
  isInOrder?: boolean
}

/** "Yes, " or "No, " where the question asks for one. */
export function yesOrNo(gapMs: number, { said, nuances, isInOrder, isEitherWay }: Asked) {
  const [isQuicker, isSlower] = [nuances.has('quicker'), nuances.has('slower')]
  if (
    isQuicker === isSlower ||
    isEitherWay ||
    said.has('count') ||
    said.has('far') ||
    said.has('why') ||
    // "I wasn't quicker than in June, was I?"
    said.has('not')
  )
    return undefined
  const isSo = gapMs < 0 === isQuicker
  // "this morning" may be an earlier session of today
  const isReversed = !isInOrder && nuances.has('thanNow') && !nuances.has('morning')
  return isSo === isReversed ? texts.no : texts.yes
}
