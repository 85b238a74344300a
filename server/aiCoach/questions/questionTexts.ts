import deAsked from '@/client/i18n/de/aiCoach.json'
import deTraining from '@/client/i18n/de/raceReady.json'
import enAsked from '@/client/i18n/en/aiCoach.json'
import enTraining from '@/client/i18n/en/raceReady.json'
import esAsked from '@/client/i18n/es/aiCoach.json'
import esTraining from '@/client/i18n/es/raceReady.json'
import plAsked from '@/client/i18n/pl/aiCoach.json'
import plTraining from '@/client/i18n/pl/raceReady.json'
import { type AiCoachCategory, coachQuestions } from '@/contract/aiCoach'
import type { Language } from '@/contract/languages'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'

const asked: Record<Language, Record<AiCoachCategory, Record<string, string>>> = {
  en: enAsked.questions,
  pl: plAsked.questions,
  de: deAsked.questions,
  es: esAsked.questions,
}

/**
 * The text of a prepared question, taken from the client's translations so that the conversation
 * repeats it word for word.
 */
export function shown<Category extends AiCoachCategory>(
  category: Category,
  name: keyof (typeof coachQuestions)[Category],
): Texts {
  const key = String(coachQuestions[category][name])
  const textIn = (language: Language) => asked[language][category][key] ?? ''
  return { en: textIn('en'), pl: textIn('pl'), de: textIn('de'), es: textIn('es') }
}

const pages = [enTraining, plTraining, deTraining, esTraining]

/** For each prepared question, the topics and tips of the training page that it answers. */
const offers = {
  conditioning: ['physicalConditioning', 'aerobicEngine', 'hiitStart', 'heartRate'],
  strength: [
    'strengthTraining',
    'structural',
    'progressiveOverload',
    'neckGripRamp',
    'neckTraining',
  ],
  mobility: ['flexibility', 'mobilityRamp', 'mobilityFocus'],
  periodization: ['periodization'],
  training_race_week: ['raceWeek', 'reduceVolume', 'noNewStress', 'sleepPriority'],
  training_recovery: ['recovery', 'activeOnly'],
  training_endurance_prep: ['endurancePrep'],
  mental: ['mentalPrep', 'visualization'],
  training_nutrition: ['nutrition', 'carbLoading', 'preHydrate', 'refuel', 'hydration'],
  training_arm_pump: ['commonIssues', 'gripStrength'],
  review: ['review'],
}

/** Maps the text of each topic and tip, in every language, to its name. */
const offered = new Map(
  pages.flatMap(({ knowledgeBase, insights }) => {
    const tips = Object.values(insights).flatMap((group) =>
      typeof group === 'string' ? [] : Object.entries<string>(group),
    )
    const cards = Object.entries(knowledgeBase.cards)
    const questions = cards.map(([topic, { question }]) => [topic, question] as const)
    return [...questions, ...tips].map(([topic, text]) => [plain(text), topic] as const)
  }),
)

/** Returns the name of the prepared question that a text of the training page stands for. */
export function offeredQuestion(text: string) {
  const topic = offered.get(plain(text))
  return Object.entries(offers).find(([, topics]) => topic && topics.includes(topic))?.[0]
}
