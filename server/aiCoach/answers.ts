import { setImmediate } from 'node:timers/promises'
import { languageNames } from '../lib/language'
import type { AskModel, ModelMessage } from '../lib/textModel'
import { painIn } from '../raceReady/painIn'
import { type Answer, factsOf, toMarkdown } from './answer'
import { presentable } from './modelAnswer'
import { namesOf, takeNames } from './names'
import { questions } from './questions'
import { kindOf, preparedQuestion, type Reply, replyTo } from './reply'
import type { RiderRecords } from './riderRecords'
import { cornersIn } from './rides'
import { type Speech, speech as speechFor } from './speech'
import { languageIn } from './topics'
import {
  dangersBefore,
  dangerTold,
  forbiddenTraining,
  notedDanger,
  under,
  warning,
} from './warnings'
import type { CoachQuestion } from './wording'

/** What follows in a longer message is not read. */
const longestMessage = 2000

/** Corners that the question itself names count like chosen ones. */
const withCorners = (question: CoachQuestion) => ({
  ...question,
  corners: question.corners.length ? question.corners : [...new Set(cornersIn(question.text))],
})

type Told = {
  answer: Answer
  kind: Reply['kind'] | 'danger'
  speech: Speech
  /** To be said whoever answers. */
  noted?: string
}

/** He is answered in the language in which he writes now; "wet?" alone tells none. */
function languageOf(records: RiderRecords, said: string[]) {
  const known = namesOf(records)
  for (const text of said.toReversed()) {
    const language = languageIn(takeNames(known, text).text)
    if (language) return language
  }
  return undefined
}

/** The answer that the rider's records give by themselves; danger comes before anything else. */
async function computedAnswer(
  records: RiderRecords,
  words: Speech,
  asked: CoachQuestion,
  before: string[],
): Promise<Told> {
  const question = withCorners(asked)
  const prepared = preparedQuestion(question)
  const speech = prepared
    ? words
    : speechFor(languageOf(records, [...before, question.text]) ?? words.tag, words.units)
  const now = prepared ? undefined : dangerTold(question)
  if (now) return { answer: warning(now, speech), kind: 'danger', speech }
  const past = await dangersBefore(question, before)
  await setImmediate() // others are answered in between

  const {
    answer: answering,
    kind,
    goesOn = false,
  }: Reply = prepared
    ? {
        kind: kindOf(question.category, prepared),
        answer: () => prepared.answer(records, speech, question),
      }
    : replyTo(records, speech, question, { before, ended: past.ended })
  const told = past.danger ?? (goesOn ? past.asked : undefined)
  // whoever sits on no motorcycle may train whatever is wrong with it
  const earlier = kind === 'training' && told?.things ? undefined : told
  if (earlier && kind !== 'figure')
    return { answer: warning(earlier, speech), kind: 'danger', speech }
  const answer = await answering()
  const danger = earlier ?? (kind === 'training' ? forbiddenTraining(records) : undefined)
  if (danger) return { answer: under(danger, answer, speech), kind: 'danger', speech }
  const noted = kind === 'advice' ? notedDanger(records, speech) : undefined
  return { answer: { ...answer, facts: [noted, ...(answer.facts ?? [])] }, kind, speech, noted }
}

const mostFacts = 12_000
/** So many of the last messages a text model hears. */
const mostHeard = 6

/** All that can be computed about a record, what the question is about first. */
async function allFacts(
  records: RiderRecords,
  question: CoachQuestion,
  { answer: computed, kind, speech }: Told,
) {
  const sheets = kind === 'unknown' ? [] : [factsOf(computed, speech)]
  for (const answer of new Set(
    Object.values(questions[question.category]).map((one) => one.answer),
  ))
    sheets.push(factsOf(await answer(records, speech, withCorners(question)), speech))
  return [...new Set(sheets)].join('\n\n').slice(0, mostFacts)
}

const rules = (
  language: string,
) => `You coach a motorcycle rider between two sessions on a race track.
Answer in ${language}, in Markdown, in at most 150 words.
Use only the facts below: they were computed from this rider's own records. Never invent a lap time, a pressure, a setting or a corner. If they don't answer the question, say so.
What his own notes say helped comes before any other advice, and is never turned round.
Name his corners, laps, temperatures and setups. End with one thing to do next.`

/**
 * By the text model where there is one; when that fails, what the records say is still true. What is
 * dangerous, and what to do with something that hurts, is left to no model. `before` are the last messages
 * of the conversation: what the rider told in them still counts, and a question may go on from them.
 */
export async function answerFor(
  records: RiderRecords,
  words: Speech,
  asked: CoachQuestion,
  { askModel, before }: { askModel?: AskModel; before: ModelMessage[] },
) {
  const question = { ...asked, text: asked.text.slice(0, longestMessage) }
  const ownWords = before
    .filter(({ role }) => role === 'user')
    .map(({ content }) => content.slice(0, longestMessage))
  const told = await computedAnswer(records, words, question, ownWords)
  const { answer, kind, speech, noted } = told
  if (askModel && kind !== 'danger' && !painIn(question.text)) {
    const facts = await allFacts(records, question, told)
    const system = `${rules(speech.say(languageNames))}\n\nFacts:\n\n${facts}`
    try {
      const written = presentable(
        await askModel([
          { role: 'system', content: system },
          ...before.slice(-mostHeard),
          { role: 'user', content: question.text },
        ]),
      )
      return noted ? `**${noted}**\n\n${written}` : written
    } catch (error) {
      console.error(`The coach answers without its text model: ${String(error)}`)
    }
  }
  return toMarkdown(answer, speech)
}
