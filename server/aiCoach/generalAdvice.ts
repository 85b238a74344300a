/** Advice that holds for every rider, where a message names what it wants: a rule of riding, a sprocket, the cure of a torn tire. */

import { plain } from '../lib/plainText'
import type { Answering } from './answers/answerParts'
import { gearingFor, gearingWanted } from './answers/gearingAdvice'
import { ridingRule } from './answers/ridingKnowledge'
import { wantsRemedy } from './answers/settingWanted'
import { tornTireAdvice } from './answers/tornTire'
import type { Reply } from './meanings'
import { looksBack } from './questions/switchedSetups'
import type { Talk } from './talk'

export function generalAdvice(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, scope, before } = talk
  const { text } = question
  if (looksBack.test(plain(text))) return undefined
  const rule = wantsRemedy(text) ? undefined : ridingRule(text)
  const wanted = gearingWanted(text, before.at(-1))
  const answer: Answering | undefined = rule
    ? () => ({ head: formatter.say(rule), isGeneral: true })
    : wanted
      ? gearingFor(wanted)
      : category === 'tire' || scope.said.has('tire')
        ? tornTireAdvice(text, before.at(-1))
        : undefined
  return (
    answer && {
      kind: 'advice',
      isForNextRide: true,
      answer: () => answer(records, formatter, { ...question, id: scope.related.setup ?? '' }),
    }
  )
}
