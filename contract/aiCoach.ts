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
 * How the names of conversations with the coach begin: pages sort them by it. Some signs need the
 * selector after them, which editors like to drop.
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

/** So instead begins the name of one that analyses a session. */
export const analysisSign = 'AI Analysis:'

/** A question about the asker's own records, or those of a rider who shares them. */
export type AiCoachQuery = {
  category: AiCoachCategory
  /** The record asked about; progress and training have none. */
  entityId: string | null
  /** The name of a prepared question, or "custom". */
  questionTemplate: string
  customQuestion: string | null
  parameters: { focusCorners: number[] } | null
  /** The event from which a question about a session is asked. */
  sourceEventId?: string | null
  /** A language tag. */
  locale: string
  /** With it the answer also becomes a note of the event, in this phase. */
  phase?: EventPhase
}

/** The conversation named is the one in which the answer arrives. */
export type AiSessionAnalysisReply = Outcome & {
  conversationId?: string
  /** Seconds until the question was taken. */
  processingTime?: number
}

export type AiCoachQueryReply = Outcome & {
  conversationId?: string
  /** A path of this application that shows the conversation. */
  redirectTo?: string
}

export type AiCoachHealth = {
  success: boolean
  status: string
  /** Always empty: an address inside the installation is nobody's business. */
  aiServerUrl: string
  aiServerStatus: string
  message: string
}

export type AiCoachApi = {
  'POST /ai-coach/analyze/:sessionId': { body: { locale: string }; reply: AiSessionAnalysisReply }
  'POST /ai-coach/query': { body: AiCoachQuery; reply: AiCoachQueryReply }
  'GET /ai-coach/health': { reply: AiCoachHealth }
}
