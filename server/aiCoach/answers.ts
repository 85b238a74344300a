import type { AiCoachCategory } from '@/contract/aiCoach'
import { languageNames, type Texts } from '../lib/language'
import { type Answer, factsOf, toMarkdown } from './answer'
import { symptomIn } from './handling'
import { nearestQuestion, questions } from './questions'
import type { RiderRecords } from './riderRecords'
import { cornersIn } from './rides'
import type { Speech } from './speech'
import type { AskModel, ModelMessage } from './textModel'
import type { Asked } from './wording'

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

/** What a question about a corner is answered with, where nothing else in it is known. */
const aboutCorners: Partial<Record<AiCoachCategory, string>> = {
  track: 'key_corners',
  session: 'session_track_tips',
  event: 'prepare_event',
}

/** What a complaint about the motorcycle is answered with. */
const aboutHandling: Partial<Record<AiCoachCategory, string>> = {
  setup: 'diagnose_problem',
  session: 'what_to_adjust',
}

function meant({ category, template, text, corners }: CoachQuestion) {
  const known = questions[category]
  const complaint = template === 'custom' && symptomIn(text) && aboutHandling[category]
  if (complaint) return known[complaint]
  const prepared = Object.hasOwn(known, template)
    ? known[template]
    : nearestQuestion(category, text)
  return prepared ?? (corners.length ? known[aboutCorners[category] ?? ''] : undefined)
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
  return meant(question)?.answer(records, speech, question) ?? unanswered(question, speech)
}

const mostFacts = 12_000

/** All that can be computed about a record, what the question is about first. */
async function allFacts(records: RiderRecords, speech: Speech, asked: CoachQuestion) {
  const question = withCorners(asked)
  const answering = Object.values(questions[question.category]).map(({ answer }) => answer)
  const first = meant(question)?.answer
  const sheets: string[] = []
  for (const answer of new Set(first ? [first, ...answering] : answering))
    sheets.push(factsOf(await answer(records, speech, question), speech))
  return sheets.join('\n\n').slice(0, mostFacts)
}

const rules = (
  language: string,
) => `You coach a motorcycle rider between two sessions on a race track.
Answer in ${language}, in Markdown, in at most 150 words.
Use only the facts below: they were computed from this rider's own records. Never invent a lap time, a pressure, a setting or a corner. If they don't answer the question, say so.
Name his corners, laps, temperatures and setups. End with one thing to do next.`

/** By the text model where there is one; when that fails, what the records say is still true. */
export async function answerFor(
  records: RiderRecords,
  speech: Speech,
  question: CoachQuestion,
  { askModel, before }: { askModel?: AskModel; before: ModelMessage[] },
) {
  const computed = await computedAnswer(records, speech, question)
  if (askModel) {
    const facts = await allFacts(records, speech, question)
    const system = `${rules(speech.say(languageNames))}\n\nFacts:\n\n${facts}`
    try {
      return await askModel([
        { role: 'system', content: system },
        ...before,
        { role: 'user', content: question.text },
      ])
    } catch (error) {
      console.error(`The coach answers without its text model: ${String(error)}`)
    }
  }
  return toMarkdown(computed, speech)
}
