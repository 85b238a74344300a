import { riddenWith } from './answers/riddenWith'
import { joined } from './fallbackAnswers'
import { replyWith } from './meanings'
import { classifyIntent } from './questions/intentClassifier'
import { ofRides } from './questions/labelsOfPast'
import { namesOnly } from './questions/namesOnly'
import { askedLast, clausesOf, type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { rankIntents } from './questions/rankIntents'
import { sure } from './questions/sureness'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

const tires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'front', 'rear']
const ofUse: Topic[] = ['use', 'ride', 'rode', 'mounted']

const joint = /^\s*(?:and|n|und|u|i|a|y|e)\s+/i

/** "And on which front?", but not "and how many laps had the front done?" */
function asksOnlyTires(asked: ParsedQuestion) {
  const said = topicsOf(asked)
  const asking = [...said].filter((topic) => partsOf([topic]).includes('asking'))
  return (
    said.has('which') &&
    asking.every((topic) => topic === 'which') &&
    tires.some((topic) => said.has(topic)) &&
    namesOnly(said, [...tires, ...ofUse])
  )
}

/** "How many laps did I do in qualifying, and on which front?" asks for both, of the same ride. */
export function figureAndTires(talk: Talk) {
  const { records, formatter, known, category, question, read, scopeOf } = talk
  const [asked = '', second = '', ...others] = clausesOf(question.text)
  const more = second.replace(joint, '') // "y que" is also one word for "and that"
  if (category !== 'session' || !more || others.length || !asksOnlyTires(read(more)))
    return undefined
  const parsed = read(asked)
  const guesses = classifyIntent(known, asked, category)
  const [guess] = rankIntents({ parsed, guesses }, scopeOf(parsed)).guesses
  const isCompared = nuancesIn(asked).has('than')
  // "I forgot, which tires did I have on?" asks once
  const isOfRide = !!guess && (isCompared || ofRides.has(guess.label))
  if (!isOfRide || guess.probability < sure || guess.label === 'ridden_with') return undefined
  const reply = replyWith(talk, parsed, guess)
  if (reply?.kind !== 'figure') return undefined
  // "was I quicker than last time, and which rear was on?" asks for no tire of last time
  const scope = scopeOf(isCompared ? read(more) : askedLast(parsed, read(more)))
  return async () =>
    joined([
      await reply.answer(),
      await riddenWith(records, formatter, { ...question, text: more, scope }),
    ])
}
