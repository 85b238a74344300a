/** "How many sessions has it done?", "which ones was it in?" asks for the rides on the tire just told of. */

import { plain } from '../lib/plainText'
import { ridden } from './answers/amountAnswers'
import { scopeOn } from './answers/tireRides'
import { costOfThisTire } from './answers/tireCosts'
import { tireOf } from './answers/tireRecords'
import { type Reply, replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { isPerLap } from './questions/costsByWords'
import { ofMoney } from './questions/ofMoney'
import { askedBefore } from './questions/toldBefore'
import { partsOf, type Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

const whichRides = anyOf([
  '^(and |so )?((in|on|for|at) )?(which|what) (sessions?|days?|ones|events?) (was|were|did|have|has) (it|they|that|this|i) ?(been )?(use |run |have )?(it|them|that)?( (in|on|for|used|at|fitted|out))*$',
  '^(und )?(in|an|bei|auf)? ?welche[nmr]? (sessions?|tagen?|turns?|events?) (war|waren|ist|bin|hab|habe|hatte) (ich )?(er|der|die|sie|den|ihn|das|mit dem)( (drauf|drin|dabei|montiert|im einsatz|gefahren|benutzt))*$',
  '^(a |i )?(w|na|podczas)? ?(ktor\\w+|jaki\\w+) (sesj\\w+|dni\\w*|wyjazd\\w+|eventach) (ona|on|to|je|go|ja|jej)? ?(byl\\w*|jezdzil\\w*|uzywal\\w*|mial\\w*)( (ona|on|to|na niej|na nim|je|go|ja|jej|zalozon\\w+))*$',
  '^(y )?(en )?(que|cuales) (tandas?|sesion(es)?|dias?|eventos?) (lo|la|los|las)? ?(estuvo|estuvieron|lleve|use|monte|tuve|puse|fue)( (puest[oa]s?|montad[oa]s?))*$',
])

const besidePrice: Topic[] = ['lap', 'count', 'howMuch', 'rate', 'each', ...ofMoney]

/** "What did this one set me back?", "and per lap?" */
function priceOfLap(talk: Talk): Reply | undefined {
  const { category, question, now, before } = talk
  const isOnly = now.words.every(
    ({ topics }) => !partsOf(topics).length || topics.some((topic) => besidePrice.includes(topic)),
  )
  if (category !== 'tire' || !isOnly || !isPerLap(plain(question.text))) return undefined
  const label = 'tire_price'
  if (askedBefore(talk, before)?.label !== label) return undefined
  const meant = { figure: { answer: costOfThisTire(true), means: [] } }
  const reply = replyWith(talk, now, { label, probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

function ridesOnIt({ records, formatter, question, told, scopeOf, now }: Talk) {
  if (!whichRides.test(plain(question.text))) return undefined
  const head = told.at(-1) ?? ''
  const [tire] = recordsTold(records, 'tire', formatter)(head)
  if (!tire || recordsTold(records, 'motorcycle', formatter)(head).length) return undefined
  const scope = scopeOn(records, formatter, scopeOf({ ...now, named: {} }), tireOf(records, tire))
  const reply: Reply = {
    kind: 'figure',
    goesOn: true,
    answer: () => ridden(records, formatter, scope),
  }
  return reply
}

export const moreOfTires = (talk: Talk): Reply | undefined => priceOfLap(talk) ?? ridesOnIt(talk)
