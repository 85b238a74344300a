import type { AiCoachCategory } from '@/contract/aiCoach'
import { motorcycleQuestions } from './motorcycleQuestions'
import { setupQuestions } from './setupQuestions'
import { trackQuestions } from './trackQuestions'
import { tireQuestions } from './tireQuestions'
import { sessionQuestions } from './sessionQuestions'
import { eventQuestions } from './eventQuestions'
import { progressQuestions } from './progressQuestions'
import { trainingQuestions } from './trainingQuestions'
import type { QuestionsOf } from './question'

/** All questions by the name under which they are sent; those that no page shows are asked in words only. */
export const questions: { [Category in AiCoachCategory]: QuestionsOf<Category> } = {
  motorcycle: motorcycleQuestions,
  setup: setupQuestions,
  track: trackQuestions,
  tire: tireQuestions,
  session: sessionQuestions,
  event: eventQuestions,
  progress: progressQuestions,
  training: trainingQuestions,
}
