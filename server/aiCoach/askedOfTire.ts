import { plain } from '../lib/plainText'
import { type Reply, replyWith } from './meanings'
import { clausesOf } from './questions/parsedQuestion'
import { ofTireItself, ofWornTires } from './questions/tireItself'
import type { Talk } from './talk'

/** "What rear was on with it?" asks the same after any other question, and "this is a slick, no?" is more than a remark. */
export function askedOfTire(talk: Talk): Reply | undefined {
  const { category, question, now, scope, following } = talk
  if (clausesOf(question.text).length > 1) return undefined
  const text = plain(question.text)
  const asked = category === 'tire' ? ofTireItself(scope, text) : ofWornTires(scope, text)
  const meant = asked && { figure: asked.figure }
  const reply = asked && replyWith(talk, now, { label: asked.label, probability: 1, meant })
  return reply && { ...reply, goesOn: !!following }
}
