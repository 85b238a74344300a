/*
 * Answers a question whose last clause asks how far the rider went on parts named earlier. The
 * guard reads distance and pronoun from that last clause alone, while the parts come from the
 * clauses before it or, failing those, from the previous question. The result is a deferred
 * answer, or undefined when the question has another shape.
 */
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { partKindsIn } from './answers/partAnswers'
import { workSince } from './answers/partLifeAnswers'
import { joined } from './fallbackAnswers'
import { replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { classifyIntent } from './questions/intentClassifier'
import { clausesOf } from './questions/parsedQuestion'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * Tested against plain(last), so the patterns carry no accents or capitals.
 */
const onThem = anyOf([
  '(on|with) (them|those|these)|(have|do|did) they (\\w+ )?(have|done|do|got|run)?',
  '(bin|hab|habe) ich (\\w+ )*(drauf|damit|(mit|auf) denen)|(mit|auf) denen|(haben|hat) (die|sie|der)',
  '(na|z) (nich|nimi|tych|tymi)|(one |juz )?(maja|przejechaly|zrobily)',
  '(con|en) (ell[ao]s|es[ao]s|est[ao]s)|llevan|tienen|han hecho',
])
const ofDistance: Topic[] = ['km', 'odometer', 'lap', 'far', 'rode']
/**
 * One of these in the last clause rules the question out, even beside a distance topic.
 */
const ofOthers: Topic[] = ['tire', 'tires', 'best', 'fast', 'fee', 'spent', 'left']

/** "When did I fit the front pads, and how many km have I done on them?" asks for no odometer. */
export function riddenOnParts(talk: Talk): (() => Promise<Answer>) | undefined {
  const { records, formatter, known, category, question, before, read, scopeOf } = talk
  const clauses = clausesOf(question.text)
  const last = clauses.at(-1) ?? ''
  const scope = scopeOf(read(last))
  const isAsked =
    category === 'motorcycle' &&
    onThem.test(plain(last)) &&
    ofDistance.some((topic) => scope.said.has(topic)) &&
    !ofOthers.some((topic) => scope.said.has(topic))
  const first = clauses.slice(0, -1).join(', ')
  // A lone "how many km on them?" leaves first empty, so the latest entry of before names the
  // parts.
  const parts = first || (before.at(-1) ?? '')
  if (!isAsked || !partKindsIn(parts).length || partKindsIn(last).length) return undefined
  const [guess] = first ? classifyIntent(known, first, category) : []
  const told = guess && replyWith(talk, read(first), guess)
  // Without an earlier clause, told is undefined and only the distance is given.
  return async () =>
    joined([
      ...(told ? [await told.answer()] : []),
      await workSince(records, formatter, { ...question, text: parts, scope }),
    ])
}
