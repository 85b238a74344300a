import type { Outcome } from './api'
import type { EventPhase } from './events'

export const aiCoachCategories = [
  'motorcycle',
  'setup',
  'track',
  'tire',
  'session',
  'event',
  'progress',
  'training',
] as const
export type AiCoachCategory = (typeof aiCoachCategories)[number]

/**
 * The emoji with which the names of the coach's conversations begin. Clients group conversations by it.
 * The escapes are variation selectors, which some editors remove.
 */
export const topicSigns: Record<AiCoachCategory, string> = {
  motorcycle: '\u{1F3CD}\uFE0F',
  setup: '\u2699\uFE0F',
  track: '\u{1F3DF}\uFE0F',
  tire: '\u{1F6DE}',
  session: '\u{1F4CA}',
  event: '\u{1F4C5}',
  progress: '\u{1F4C8}',
  training: '\u{1F4AA}',
}

/** The names of session analyses begin with this text instead. */
export const analysisSign = 'AI Analysis:'

/** A question about the user's own records, or those of a rider who shares them. */
export type AiCoachQuery = {
  category: AiCoachCategory
  /** The record that the question is about; null for progress and training. */
  entityId: string | null
  /** The name of a prepared question, or "custom". */
  questionTemplate: string
  customQuestion: string | null
  parameters: { focusCorners: number[] } | null
  /** The event from which a question about a session is asked. */
  sourceEventId?: string | null
  /** A language tag, such as "de-AT". */
  locale: string
  /** If set, the answer is also saved as a note of the event, in this phase. */
  phase?: EventPhase
}

/** Names the conversation in which the answer will appear. */
export type AiSessionAnalysisReply = Outcome & {
  conversationId?: string
  /** In seconds, until the question was accepted. */
  processingTime?: number
}

export type AiCoachQueryReply = Outcome & {
  conversationId?: string
  /** The path of the conversation in the client. */
  redirectTo?: string
}

export type AiCoachHealth = {
  success: boolean
  status: string
  /** Always empty: internal addresses are not published. */
  aiServerUrl: string
  aiServerStatus: string
  message: string
}

export type AiCoachApi = {
  'POST /ai-coach/analyze/:sessionId': { body: { locale: string }; reply: AiSessionAnalysisReply }
  'POST /ai-coach/query': { body: AiCoachQuery; reply: AiCoachQueryReply }
  'GET /ai-coach/health': { reply: AiCoachHealth }
}
