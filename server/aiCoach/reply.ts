import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
import { painIn } from '../raceReady/body'
import type { Answer } from './answer'
import { offeredQuestion } from './catalogue'
import { isDelicate, namesFastener } from './danger'
import { symptomIn } from './handling'
import { meantBy, nearest } from './meaning'
import { type Names, namesOf } from './names'
import { type Question, questions } from './questions'
import {
  askedLast,
  clausesOf,
  continued,
  goesOn,
  isKnown,
  type Reading,
  readQuestion,
  textOf,
} from './reading'
import type { RiderRecords } from './riderRecords'
import { type Scope, scopeOf } from './scope'
import { whatToAdjust } from './sessionAnswers'
import { diagnoseProblem } from './setupAnswers'
import type { Speech } from './speech'
import { isAsking } from './topics'
import { withPain } from './trainingAnswers'
import type { Answering, CoachQuestion } from './wording'

const texts = {
  unknown: {
    en: 'I do not understand this question well enough to answer it. Ask me “{one}” or “{other}”',
    pl: 'Nie rozumiem tego pytania na tyle, by odpowiedzieć. Zapytaj: „{one}” albo „{other}”',
    de: 'Ich verstehe diese Frage nicht gut genug, um sie zu beantworten. Frag mich „{one}“ oder „{other}“',
    es: 'No entiendo esta pregunta lo bastante bien para contestarla. Pregúntame «{one}» o «{other}»',
  },
  unsure: {
    en: 'I do not understand this for sure, but it may be about your safety: if anything about you or the motorcycle is not as it should be, do not ride until a doctor or a mechanic has looked at it.',
    pl: 'Nie rozumiem tego na pewno, ale może chodzić o Twoje bezpieczeństwo: jeśli z Tobą lub z motocyklem coś jest nie tak, nie jedź, dopóki nie obejrzy tego lekarz albo mechanik.',
    de: 'Ich verstehe das nicht sicher, aber es kann um deine Sicherheit gehen: Wenn an dir oder am Motorrad etwas nicht stimmt, fahr nicht, bis ein Arzt oder ein Mechaniker es angesehen hat.',
    es: 'No lo entiendo con seguridad, pero puede tratarse de tu seguridad: si algo no está bien en ti o en la moto, no ruedes hasta que lo vea un médico o un mecánico.',
  },
} satisfies Record<string, Texts>

export type Reply = {
  answer: () => Answer | Promise<Answer>
  /** Figures tell what was; all else advises what to do. */
  kind: 'figure' | 'advice' | 'training' | 'unknown'
}

/** One that pages offer, whether it was pressed or its words were sent. */
export function preparedQuestion({
  category,
  template,
  text,
}: CoachQuestion): Question | undefined {
  if (Object.hasOwn(questions[category], template)) return questions[category][template]
  const offered = category === 'training' ? offeredQuestion(text) : undefined
  return offered ? questions.training[offered] : undefined
}

function unanswered(text: string, reading: Reading, scope: Scope, { say }: Speech): Answer {
  // whoever asks nothing tells what happened
  const isAsked = text.includes('?') || reading.words.some(({ topics }) => topics.some(isAsking))
  if (!isAsked || isDelicate(text)) return { head: say(texts.unsure), isGeneral: true }
  const [one, other] = nearest(reading.words, scope).map((question) => say(question.text))
  return { head: say(texts.unknown, { one: one ?? '', other: other ?? '' }), isGeneral: true }
}

/** Nobody asks so long a question that a table of words understands it as a whole. */
const longestUnderstood = 400

/** The ways in which a message may be a question: by itself, after what it tells, or after the one before. */
function* readingsOf(known: Names, text: string, now: Reading, before: string[]) {
  const read = (said: string) => readQuestion(known, said)
  const whole = () => [...before.map(read), now].reduce(continued)
  const isFollowing = before.length > 0 && goesOn(text)
  if (isFollowing) yield whole()
  yield now
  yield clausesOf(text).map(read).reduce(askedLast, { words: [], named: {} })
  if (before.length > 0 && !isFollowing) yield whole()
}

/** The answer to a question in the rider's own words. */
export function replyTo(
  records: RiderRecords,
  speech: Speech,
  question: CoachQuestion,
  before: string[],
): Reply {
  const { category, text } = question
  // whatever else he asks: what hurts must not be made worse
  if (painIn(text)) return { kind: 'training', answer: () => withPain(records, speech, question) }

  const about = (scope: Scope, other: AiCoachCategory, answer: Answering, said = text): Reply => ({
    kind: other === 'training' ? 'training' : 'advice',
    answer: () =>
      answer(records, speech, { ...question, text: said, id: scope.related[other] ?? '' }),
  })
  const known = namesOf(records)
  const now = readQuestion(known, text.slice(0, longestUnderstood))
  const scope = scopeOf(records, speech, question, now)
  const [of, remedy] =
    category === 'session'
      ? (['session', whatToAdjust] as const)
      : (['setup', diagnoseProblem] as const)
  if (symptomIn(text) && !namesFastener(text) && scope.related[of] !== undefined)
    return about(scope, of, remedy)

  if (text.length <= longestUnderstood)
    for (const reading of readingsOf(known, text, now, before)) {
      if (!isKnown(reading)) continue
      const meantScope = reading === now ? scope : scopeOf(records, speech, question, reading)
      const meant = meantBy(reading.words, meantScope)
      if (meant && 'figure' in meant)
        return { kind: 'figure', answer: () => meant.figure.answer(records, speech, meantScope) }
      if (meant) return about(meantScope, meant.category, meant.question.answer, textOf(reading))
    }
  return { kind: 'unknown', answer: () => unanswered(text, now, scope, speech) }
}
