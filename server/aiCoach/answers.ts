import type { AiCoachCategory } from '@/contract/aiCoach'
import { languageNames, type Texts } from '../lib/language'
import { type Answer, factsOf, toMarkdown } from './answer'
import { complaintOf } from '../raceReady/body'
import { symptomIn } from './handling'
import { meantBy } from './meaning'
import { presentable } from './modelAnswer'
import { questions } from './questions'
import type { RiderRecords } from './riderRecords'
import { cornersIn } from './rides'
import { scopeOf } from './scope'
import { whatToAdjust } from './sessionAnswers'
import { diagnoseProblem } from './setupAnswers'
import type { Speech } from './speech'
import type { AskModel, ModelMessage } from '../lib/textModel'
import { keyCorners } from './trackAnswers'
import { withPain } from './trainingAnswers'
import type { Answering, Asked } from './wording'

const texts = {
  unknown: {
    en: 'Your records do not answer this question.',
    pl: 'Twoje zapisy nie odpowiadają na to pytanie.',
    de: 'Diese Frage beantworten deine Aufzeichnungen nicht.',
    es: 'Tus registros no responden a esta pregunta.',
  },
  instead: {
    en: 'Ask one of these: they are answered from your own data.',
    pl: 'Zadaj jedno z tych pytań: odpowiedź pochodzi z Twoich danych.',
    de: 'Stell eine dieser Fragen: Sie werden aus deinen eigenen Daten beantwortet.',
    es: 'Haz una de estas preguntas: se responden con tus propios datos.',
  },
} satisfies Record<string, Texts>

export type CoachQuestion = Asked & {
  category: AiCoachCategory
  /** The name of a prepared question, or "custom". */
  template: string
}

type Reply = () => Answer | Promise<Answer>

/** The answer to a question in the rider's own words, if there is one. */
function replyTo(
  records: RiderRecords,
  speech: Speech,
  question: CoachQuestion,
): Reply | undefined {
  const { category, text } = question
  // whatever else he asks: what hurts must not be made worse
  if (complaintOf(text)) return () => withPain(records, speech, question)
  const scope = scopeOf(records, category, question)
  const about = (other: AiCoachCategory, answer: Answering) => {
    const id = scope.related[other]
    return id === undefined ? undefined : () => answer(records, speech, { ...question, id })
  }
  if (symptomIn(text))
    return category === 'session' ? about('session', whatToAdjust) : about('setup', diagnoseProblem)

  const meaning = meantBy(category, text, scope)
  if (!meaning) return question.corners.length ? about('track', keyCorners) : undefined
  return 'figure' in meaning
    ? () => meaning.figure.answer(records, speech, scope)
    : about(meaning.category, meaning.question.answer)
}

function answerTo(records: RiderRecords, speech: Speech, question: CoachQuestion) {
  const { category, template } = question
  const prepared = Object.hasOwn(questions[category], template)
    ? questions[category][template]
    : undefined
  return prepared
    ? () => prepared.answer(records, speech, question)
    : replyTo(records, speech, question)
}

/** Corners that the question itself names count like chosen ones. */
const withCorners = (question: CoachQuestion) => ({
  ...question,
  corners: question.corners.length ? question.corners : [...new Set(cornersIn(question.text))],
})

function unanswered({ category }: CoachQuestion, { say }: Speech): Answer {
  return {
    head: say(texts.unknown),
    facts: Object.values(questions[category]).map(({ text }) => say(text)),
    next: say(texts.instead),
  }
}

/** The answer that the rider's records give by themselves. */
export async function computedAnswer(
  records: RiderRecords,
  speech: Speech,
  asked: CoachQuestion,
): Promise<Answer> {
  const question = withCorners(asked)
  return answerTo(records, speech, question)?.() ?? unanswered(question, speech)
}

const mostFacts = 12_000

/** All that can be computed about a record, what the question is about first. */
async function allFacts(
  records: RiderRecords,
  speech: Speech,
  question: CoachQuestion,
  computed: Answer,
) {
  const sheets = [factsOf(computed, speech)]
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
 * By the text model where there is one; when that fails, what the records say is still true. What to do
 * with something that hurts is left to no model.
 */
export async function answerFor(
  records: RiderRecords,
  speech: Speech,
  question: CoachQuestion,
  { askModel, before }: { askModel?: AskModel; before: ModelMessage[] },
) {
  const computed = await computedAnswer(records, speech, question)
  if (askModel && !complaintOf(question.text)) {
    const facts = await allFacts(records, speech, question, computed)
    const system = `${rules(speech.say(languageNames))}\n\nFacts:\n\n${facts}`
    try {
      return presentable(
        await askModel([
          { role: 'system', content: system },
          ...before,
          { role: 'user', content: question.text },
        ]),
      )
    } catch (error) {
      console.error(`The coach answers without its text model: ${String(error)}`)
    }
  }
  return toMarkdown(computed, speech)
}
