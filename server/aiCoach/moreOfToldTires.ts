/** "Do I have any wets?", "how old are they?", "which make?" goes on with the tires just told of, not with that of the page. */

import type { Tire } from '@/contract/tires'
import { plain } from '../lib/plainText'
import { asksMake, makeOf } from './answers/tireMake'
import { usageOf } from './answers/tireAnswers'
import { tireName } from './answers/tireRecords'
import { ageOf } from './answers/tireSheet'
import { tireTexts } from './answers/tireTexts'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import type { Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

const howOld = anyOf([
  'how old|(what|which) year|what age|when (was|were) (it|they|these|those) made',
  '(wie|wia) (alt|oid)|baujahr|welche[mns]? jahr|von wann',
  'ile (\\w+ )?(ma|maja) (\\w+ )?lat|jak star\\w+|(ktorego|jakiego) roku|rocznik',
  'cuantos anos|que edad|(como|cuanto) de viej\\w*|(que|q) ano',
])
const howFar = anyOf([
  'how many (laps|km|miles)|how far',
  '(wie ?viele?|wia ?vui) (runden|km|kilometer)',
  'ile (\\w+ )?(okrazen|kolek|km|kilometrow)',
  'cuant[oa]s (vueltas|km|kilometros)',
])
/** "And how old is this one?" means the tire of the page again. */
const ofPage = anyOf([
  '(this|that) (one|tire|tyre|rear|front)|is (it|this|that)|has (it|this|that)',
  '(dieser|der) (hier|reifen)|(ist|hat) (der|er|dieser)',
  '(ta|tej) (opona|opony|guma|tutaj|tu)',
  '(este|esta) (neumatico|goma|de aqui|rueda)?',
])
/** "And how old is the chain?" is about no tire. */
const ofOthers: Topic[] = [
  ...(['pressure', 'bike', 'setup', 'setups', 'track', 'event', 'session', 'part', 'oil'] as const),
  ...(['fee', 'priced', 'spent', 'left', 'best', 'record', 'front', 'rear'] as const),
]
/** A longer message asks for more. */
const mostWords = 8

const ageOrNone = (tire: Tire, formatter: Formatter) =>
  ageOf(tire, formatter) || formatter.say(tireTexts.noSheet, { tire: tireName(tire) })

/** What a message asks of each of them. */
const facetOf = (text: string) =>
  asksMake(text) ? makeOf : howOld.test(text) ? ageOrNone : howFar.test(text) ? usageOf : undefined

export function moreOfToldTires(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, told } = talk
  const text = plain(question.text)
  // a ride tells more of what its tires had run by then
  const isMeant = category === 'tire' || (category === 'session' && howOld.test(text))
  const facet = isMeant && records.sees('tires') ? facetOf(text) : undefined
  const said = topicsOf(now)
  const isOfOther =
    Object.values(now.named).some(Boolean) ||
    ofOthers.some((topic) => said.has(topic)) ||
    text.split(' ').length > mostWords
  if (!facet || isOfOther || ofPage.test(text)) return undefined
  const head = told.at(-1) ?? ''
  const ids = recordsTold(records, 'tire', formatter)(head)
  const tires = records
    .tires()
    .filter(({ id }) => ids.includes(id))
    .toSorted((one, other) => head.indexOf(tireName(one)) - head.indexOf(tireName(other)))
  // that of the page has a fuller answer
  const isOfOthers = tires.some(({ id }) => id !== question.id)
  return isOfOthers
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => ({
          head: tires.map((tire) => facet(tire, formatter)).join(' '),
          isOfAll: true,
        }),
      }
    : undefined
}
