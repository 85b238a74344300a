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

export function withShare(formatter: Formatter, message: string, answer: Answer): Answer {
  const isAsked = percent.test(plain(message)) || /\d?\s?%/.test(message)
  const gap = isAsked && !answer.head.includes('%') ? gapIn(answer.head) : undefined
  return gap
    ? {
        ...answer,
        head: `${answer.head} ${formatter.say(share, { share: formatter.percent(gap.gapMs / gap.thanMs, 1) })}`,
      }
    : answer
}
