/** What a rider hears whose message the coach doesn't understand. */

import { retiredFirst } from './answers/tireMeant'
import { isAskingLeave, leave, unanswered } from './fallbackAnswers'
import type { Reply } from './meanings'
import type { Talk } from './talk'

export function notUnderstood({
  records,
  formatter,
  question: { text },
  now,
  scope,
  following,
}: Talk): Reply {
  return {
    kind: 'unknown',
    goesOn: !!following,
    // The order decides: what retiredFirst returns wins, and the text is looked at when it has
    // nothing to say. Asking leave is checked before the general reply for messages without an
    // answer.
    answer: () =>
      retiredFirst(records, formatter, scope) ??
      (isAskingLeave(text, now) ? leave(formatter) : unanswered(text, now, scope, formatter)),
  }
}
