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

/** The prepared questions in their order: the names under which they are sent, each with the key of its words. */
export const coachQuestions = {
  motorcycle: {
    oil_change_due: 'oilChangeDue',
    what_oil: 'whatOil',
    parts_attention: 'partsAttention',
    pre_event_check: 'preEventCheck',
    bike_characteristics: 'bikeCharacteristics',
  },
  setup: {
    adapt_for_track: 'adaptForTrack',
    compare_setups: 'compareSetups',
    conditions_suit: 'conditionsSuit',
    diagnose_problem: 'diagnoseProblem',
    explain_settings: 'explainSettings',
  },
  track: {
    track_tips: 'trackTips',
    track_progress: 'trackProgress',
    best_setup_here: 'bestSetupHere',
    key_corners: 'keyCorners',
    best_conditions_track: 'bestConditionsTrack',
  },
  tire: {
    should_replace: 'shouldReplace',
    best_pressures: 'bestPressures',
    tire_life_left: 'tireLifeLeft',
    compound_conditions: 'compoundConditions',
    compare_tires: 'compareTires',
  },
  session: {
    analyze_laps: 'analyzeLaps',
    compare_sessions: 'compareSessions',
    session_track_tips: 'trackTips',
    conditions_effect: 'conditionsEffect',
  },
  event: {
    prepare_event: 'prepareEvent',
    event_setup: 'eventSetup',
    event_tires_ready: 'tiresReady',
    event_maintenance: 'maintenance',
    event_history: 'history',
  },
  progress: {
    lap_time_progress: 'lapTimeProgress',
    consistency_evolution: 'consistencyEvolution',
    where_improved: 'whereImproved',
    when_perform_best: 'whenPerformBest',
    riding_frequency: 'ridingFrequency',
  },
  training: {
    training_weekly_plan: 'weeklyPlan',
    training_race_week: 'raceWeek',
    training_recovery: 'recovery',
    training_endurance_prep: 'endurancePrep',
    training_nutrition: 'nutrition',
    training_arm_pump: 'armPump',
  },
} as const satisfies Record<AiCoachCategory, Record<string, string>>

/** Asked with one press at an event, beside those that the coach's own page offers. */
export type EventQuestion =
  | keyof typeof coachQuestions.event
  | 'analyze_last_session'
  | 'what_to_adjust'
  | 'compare_to_best'
  | 'generate_debrief'
  | 'key_learnings'
  | 'focus_next'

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
