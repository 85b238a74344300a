/**
 * Answers a question to the coach in this order:
 * 1. Danger: if the question or an earlier message tells of an injury or a defect, the answer begins
 *    with a warning. Facts such as lap times are given below it, but no advice.
 * 2. Understanding: `replyTo` finds out what the rider asks. Questions that he chose on a page skip
 *    this step.
 * 3. Answer: it is computed from the rider's records. If a text model is configured, the model then
 *    writes the answer from the computed facts.
 */

import { languageNames } from '../lib/language'
import type { AskModel, ModelMessage } from '../lib/textModel'
import { painIn } from '../raceReady/painIn'
import { factsOf, toMarkdown } from './answer'
import { presentable } from './modelAnswer'
import { withYearAhead } from './questions/dayAhead'
import { spellLastRain } from './questions/lastRain'
import { withoutMonthShown } from './questions/monthShown'
import { namesOf } from './questions/namedRecords'
import { deniesPace, withoutOpinion } from './questions/opinions'
import { spellPartsOfMonth } from './questions/partsOfMonth'
import { saidWithPlaces, withPlaceTold } from './questions/placeTold'
import { questions } from './questions/questions'
import { spellRoundTimes } from './questions/roundTimes'
import { withoutSimile } from './questions/similes'
import { withoutSumOfPage } from './questions/sumOfPage'
import { recordComeTo } from './recordComeTo'
import type { RiderRecords } from './riderRecords'
import { type Formatter, turnedRound } from './formatter'
import type { CoachQuestion } from './answers/answerParts'
import { computedAnswer, type ComputedAnswer, withCorners } from './computedAnswer'

/** Longer messages are cut to this length. */
const longestMessage = 2000

/** Keeps both ends of a long message: what hurts may stand in its last sentence. */
const shortened = (text: string) =>
  text.length > longestMessage
    ? `${text.slice(0, longestMessage / 2)}\n${text.slice(1 - longestMessage / 2)}`
    : text

/** The greatest length of the facts in the prompt. */
const mostFacts = 12_000
/** The number of earlier messages that the text model gets. */
const mostHeard = 6

/**
 * The facts for the prompt: the answer to the question first, then the answers to all other
 * prepared questions about the record.
 */
async function allFacts(
  records: RiderRecords,
  question: CoachQuestion,
  { answer: computed, kind, formatter }: ComputedAnswer,
) {
  const sheets = kind === 'unknown' ? [] : [factsOf(computed, formatter)]
  const prepared = Object.values(questions[question.category]).filter((one) => !one.isPrivate)
  for (const answer of new Set(prepared.map((one) => one.answer)))
    sheets.push(factsOf(await answer(records, formatter, withCorners(question)), formatter))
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
 * Returns the coach's answer as Markdown, written by the text model if there is one. If the model
 * fails, the computed answer is used. Warnings, and advice for a rider in pain, are never left to
 * the model. `before` holds the latest messages of the conversation: the question may be a
 * follow-up to them, and a danger that they mention still counts.
 */
export async function answerFor(
  records: RiderRecords,
  words: Formatter,
  asked: CoachQuestion,
  { askModel, before }: { askModel?: AskModel; before: ModelMessage[] },
) {
  const known = namesOf(records)
  const answers = before.flatMap(({ role, content }) => (role === 'assistant' ? content : []))
  const ofPage = (message: string) =>
    spellPartsOfMonth(
      records,
      asked,
      spellRoundTimes(
        records,
        asked,
        withYearAhead(
          records,
          asked,
          withoutSumOfPage(
            records,
            asked,
            withoutMonthShown(
              records,
              asked,
              spellLastRain(records, asked, withoutOpinion(withoutSimile(shortened(message)))),
            ),
          ),
        ),
      ),
    )
  const said = saidWithPlaces(known, before).map((one) => ({ ...one, text: ofPage(one.text) }))
  const text = withPlaceTold(known, ofPage(asked.text), answers.at(-1) ?? '')
  const { id, followed } = recordComeTo(
    records,
    known,
    { ...asked, text },
    { before: said, formatter: words },
  )
  const question = { ...asked, id, text: shortened(asked.text) }
  const told = await computedAnswer(
    records,
    words,
    { ...question, text },
    { before: said.map((one) => one.text), followed, answers },
  )
  const { kind, formatter, noted } = told
  const isReversed = kind !== 'danger' && deniesPace(asked.text)
  const answer = isReversed
    ? { ...told.answer, head: turnedRound(told.answer.head, formatter) }
    : told.answer
  if (askModel && kind !== 'danger' && !answer.isWarning && !painIn(question.text)) {
    const facts = await allFacts(records, question, { ...told, answer })
    const system = `${rules(formatter.say(languageNames))}\n\nFacts:\n\n${facts}`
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
  return toMarkdown(answer, formatter)
}
