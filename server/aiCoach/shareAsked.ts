/** "Was I quicker than this morning, and by how many percent?": a difference that was told gets its share of the lap time. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { gapIn } from './comparisons/figureTold'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'

const share: Texts = {
  en: 'That is {share}.',
  pl: 'To {share}.',
  de: 'Das sind {share}.',
  es: 'Es un {share}.',
}

const percent = anyOf([
  'per ?cent(age)?',
  'prozent\\w*',
  'procent\\w*',
  'por ?ciento|porcentaje|porcentual\\w*',
])

/** "Same number for Poznań?" wants the unit of the last answer, too. */
const sameAgain = anyOf([
  '^(and )?(the )?same (\\w+ )?(for|at|in)',
  '^(und )?(das|die|der)?(selbe|gleiche)\\w* (\\w+ )?(fur|in|am|auf)',
  '^(a |i )?(to samo|tak samo) (\\w+ )?(dla|w|na)',
  '^(y )?lo mismo (\\w+ )?(para|en|de)',
])

export function withShare(
  formatter: Formatter,
  { text: message, lastAnswer }: { text: string; lastAnswer: string },
  answer: Answer,
): Answer {
  const isAgain = sameAgain.test(plain(message)) && lastAnswer.includes('%')
  const isAsked = isAgain || percent.test(plain(message)) || /\d?\s?%/.test(message)
  const gap = isAsked && !answer.head.includes('%') ? gapIn(answer.head) : undefined
  return gap
    ? {
        ...answer,
        head: `${answer.head} ${formatter.say(share, { share: formatter.percent(gap.gapMs / gap.thanMs, 1) })}`,
      }
    : answer
}
