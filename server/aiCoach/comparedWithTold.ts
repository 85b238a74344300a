/** "How often was I here?", "is that more than at Poznań?": the same of the other, and how far apart both are. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../lib/plainText'
import { factsOf } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import type { Conversation, ReplyTo } from './replyByWords'
import type { RiderRecords } from './riderRecords'
import { differenceTold } from './toldFigures'

/**
 * The pattern that fits is cut off the front of the raw message and the short opening beside it
 * put there instead. "Is that more than at Poznań?" becomes "and at Poznań?". The text still has
 * its accents here, so the Polish pattern takes letters with and without them.
 */
const thanOther: [RegExp, string][] = [
  [
    /^(?:and |so )?(?:is|was|are|were) (?:that|it|this|those|they) (?:more|less|fewer|dearer|cheaper) than /i,
    'and ',
  ],
  [
    /^(?:und )?(?:ist|war|sind|waren) (?:das|es|die) (?:mehr|weniger|teurer|billiger) als /i,
    'und ',
  ],
  [
    /^(?:a |i )?(?:czy )?(?:to )?(?:jest |by[łl]o )?(?:wi[ęe]cej|mniej|dro[żz]ej|taniej) ni[żz] /i,
    'a ',
  ],
  [/^(?:y )?(?:eso )?(?:es|fue|son|eran) (?:más|mas|menos) que /i, 'y '],
]
/**
 * What is usual names no other place or time of which the same could be asked. The words have no
 * accents because they are tested on plain text.
 */
const usual = anyOf([
  'usual\\w*|normal\\w*|(the )?average|most',
  'sonst|ublich\\w*|im schnitt|durchschnitt\\w*',
  'zwykle|zazwyczaj|srednio|srednia',
  'de costumbre|habitual\\w*|la media|siempre',
])

/** Tires and events have comparisons of their own. */
const pages: AiCoachCategory[] = ['track', 'progress', 'motorcycle']

/** Nothing unless both told figures of one kind. */
export async function comparedWithTold(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { conversation, replyTo }: { conversation: Conversation; replyTo: ReplyTo },
): Promise<Reply | undefined> {
  const last = conversation.answers.at(-1)
  const [than, opening] = thanOther.find(([way]) => way.test(asked.text)) ?? []
  if (!last || !than || conversation.dangers?.length || !pages.includes(asked.category))
    return undefined
  const other = asked.text.replace(than, '')
  if (usual.test(plain(other))) return undefined
  // Only the text changes: the rest of the question and the conversation go through the ordinary
  // reply. One that isn't a figure, or is unsure, gives nothing to measure against.
  const reply = await replyTo(records, formatter, { ...asked, text: opening + other }, conversation)
  if (reply.kind !== 'figure' || reply.isUnsure) return undefined
  const told = factsOf(await reply.answer(), formatter)
  // The earlier answer comes first, the new one second. Without a difference between them there is
  // no reply either.
  const gap = differenceTold(records, formatter, [last, told], {
    questions: conversation.before.slice(-1),
    isOfBoth: true,
  })
  return gap && { kind: 'figure', goesOn: true, answer: () => gap }
}
