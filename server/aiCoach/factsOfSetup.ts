/** "From when is this setup, and for which bike?": both halves ask for a fact of the setup itself, and the second may have no word that asks. */

import { plain } from '../lib/plainText'
import { whatCameOfIt } from './answers/whatCameOfIt'
import { joined } from './fallbackAnswers'
import { textOf, topicsOf } from './questions/parsedQuestion'
import { factOfSetup, goodTime } from './questions/setupFacts'
import { special } from './questions/special'
import type { Talk } from './talk'

const joint = /[,.;?!]?\s+(?:and|n|und|u|i|a|y|e|oraz)\s+|[,.;?!]+\s+/giu
/** Nobody waits while each word of a long message is tried. */
const mostJoints = 12

const onlyWhen = /^(when|wann|kiedy|cuando)$/

/** "Did I do any good laps?" */
const mostWords = 6

export function factsOfSetup(talk: Talk) {
  const { records, formatter, category, question, now, scope: asked, read, scopeOf } = talk
  if (category !== 'setup') return undefined
  // "how did I get on with it?", "any good laps?" still means all rides with it
  const isShort = now.words.length <= mostWords
  if (talk.before.length && isShort && goodTime.test(textOf(now)) && !asked.past)
    return () => whatCameOfIt(records, formatter, asked)
  const factIn = (text: string) => {
    const parsed = read(text)
    const scope = scopeOf(parsed)
    const said = textOf(parsed)
    // "how did I get on with it, any good laps?" is one question
    const isOfTimes = goodTime.test(said)
    const fact = isOfTimes ? special('ridden_result', whatCameOfIt) : factOfSetup(scope, said)
    return (
      fact && { label: fact.label, answer: () => fact.figure.answer(records, formatter, scope) }
    )
  }
  for (const { index, 0: between } of [...question.text.matchAll(joint)].slice(0, mostJoints)) {
    const [half, rest] = [
      question.text.slice(0, index),
      question.text.slice(index + between.length),
    ]
    const one = factIn(half)
    const other = factIn(rest)
    // "why did I go so hard on the rear, any note?" only asks for the note
    if (!one && other?.label === 'setup_notes' && topicsOf(read(half)).has('why'))
      return other.answer
    // "who set it up, and when?"
    if (one && onlyWhen.test(plain(rest))) return one.answer
    if (!one || !other) continue
    return one.label === other.label
      ? one.answer
      : async () => joined([await one.answer(), await other.answer()])
  }
  return undefined
}
