import { type AiCoachCategory, type coachQuestions } from '@/contract/aiCoach'
import { type Texts } from '../../lib/language'
import { type Intent } from './topics'
import { type Answering } from '../answers/answerParts'

export type Question = Intent & {
  answer: Answering
  /** The question as the page shows it, and as it appears in the conversation. */
  text: Texts
  /** The answer only states facts, so it is given even if an earlier message told of a danger. */
  isFact?: true
  /** A text model gets the answer only if the rider asks for it, never as one of its facts. */
  isPrivate?: true
  /**
   * The answer looks back at what was ridden. After a message that told of a danger, its facts are
   * given without its advice.
   */
  looksBack?: true
}

/** The questions about a kind of record: the compiler demands an entry for each that a page offers. */
export type QuestionsOf<Category extends AiCoachCategory> = Record<string, Question> &
  Record<keyof (typeof coachQuestions)[Category], Question>
