import { plain } from '../lib/plainText'
import { asksWhenThrownAway, whenThrownAway } from './answers/tireNotRecorded'
import { type Reply, replyWith } from './meanings'
import { moreOfToldTires } from './moreOfToldTires'
import { clausesOf, startsAsking, topicsOf } from './questions/parsedQuestion'
import { ofTireItself, ofWornTires } from './questions/tireItself'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

const ends: Topic[] = ['front', 'rear', 'frontTire', 'rearTire', 'otherEnd']
/** "And the rear", but not "it's getting black in the rear" */
const onlyName =
  /^((and|und|a|i|y) )?((the|my|der|den|die|das|mein\w*|ten|ta|moj\w*|el|la|mi) )?\w+( (tire|tyre|one|reifen|opona|guma))?$/

/** A clause without a subject of its own asks nothing. */
const goesOnTelling =
  /^(and|but) (won|can|couldn|wouldn|doesn|didn|isn|hasn) t (?!(i|it|he|she|we|you|they|this|that|the|my)\b)/

/** "What rear was on with it?" asks the same after any other question, and "this is a slick, no?" is more than a remark. */
export function askedOfTire(talk: Talk): Reply | undefined {
  const { category, question, read, scopeOf, following } = talk
  const ofTold = moreOfToldTires(talk)
  if (ofTold) return ofTold
  // "and why?" belongs to it
  if (category === 'tire' && asksWhenThrownAway(plain(question.text)))
    return {
      kind: 'figure',
      goesOn: !!following,
      answer: () => whenThrownAway(talk.records, talk.formatter, talk.scope),
    }
  const clauses = clausesOf(question.text)
  // "stuffing the van, which of my tires are wets?" asks once
  // "my mate bought the same one and won't stop going on about it" tells of him
  const isTold = (clause: string) =>
    goesOnTelling.test(plain(clause)) || !!read(clause).words[0]?.topics.includes('otherRider')
  const asking =
    clauses.length > 1
      ? clauses.filter((one) => startsAsking(one) && !isTold(one))
      : [question.text]
  const [said = ''] = asking
  // "and the rear, how many laps has it done?" names another tire first
  const namesOther = clauses.some(
    (one) =>
      !asking.includes(one) &&
      onlyName.test(plain(one).trim()) &&
      ends.some((end) => topicsOf(read(one)).has(end)),
  )
  if (asking.length !== 1 || (clauses.length > 1 && namesOther)) return undefined
  const now = said === question.text ? talk.now : read(said)
  const scope = said === question.text ? talk.scope : scopeOf(now)
  const text = plain(said)
  const asked = category === 'tire' ? ofTireItself(scope, text) : ofWornTires(scope, text)
  const meant = asked && { figure: asked.figure }
  const reply = asked && replyWith(talk, now, { label: asked.label, probability: 1, meant })
  return reply && { ...reply, goesOn: !!following }
}
