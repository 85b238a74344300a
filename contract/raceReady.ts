import type { Envelope, Outcome } from './api'

/** The phase of training before and after a race. */
export type TrainingPhaseName = 'base' | 'build' | 'taper' | 'race_week' | 'recovery'

export type TrainingPhase = {
  phase: TrainingPhaseName
  daysToEvent: number | null
  /** The next event. `name`: its organiser, may be empty. */
  event: { name: string; trackName: string } | null
}

export const raceTypes = ['sprint', 'endurance', 'both'] as const
export type RaceType = (typeof raceTypes)[number]

export const trainingEquipment = ['gym', 'bicycle', 'pool', 'motocross', 'home_only'] as const
export type TrainingEquipment = (typeof trainingEquipment)[number]

export const excludedExercises = [
  'running',
  'heavy_squats',
  'overhead_pressing',
  'swimming',
  'high_impact',
  'pull_ups',
] as const
export type ExcludedExercise = (typeof excludedExercises)[number]

/** How long a rider can train on a day, in minutes. */
export const sessionDurations = [30, 45, 60, 90] as const

export type TrainingProfile = {
  raceType: RaceType
  equipment: TrainingEquipment[]
  /** 2 to 6. */
  trainingDaysPerWeek: number
  /** One of `sessionDurations`. */
  sessionDurationMinutes: number
  excludedExercises: ExcludedExercise[]
  permanentNotes: string | null
}

/** The default profile. Clients show a profile that equals it as "not set up". */
export const standardProfile: TrainingProfile = {
  raceType: 'sprint',
  equipment: [],
  trainingDaysPerWeek: 4,
  sessionDurationMinutes: 45,
  excludedExercises: [],
  permanentNotes: null,
}

export type TrainingCategory =
  | 'strength'
  | 'cardio'
  | 'mobility'
  | 'hiit'
  | 'sport_specific'
  | 'mental'
  | 'recovery'

export const skipReasons = ['no_time', 'injury', 'no_equipment', 'other'] as const
export type SkipReason = (typeof skipReasons)[number]

/** The results of an exercise. */
export const exerciseOutcomes = ['completed', 'skipped'] as const
export type ExerciseOutcome = {
  status: (typeof exerciseOutcomes)[number]
  skipReason?: SkipReason
}

export type TrainingExercise = {
  name: string
  details: string
  category: TrainingCategory
  /** In minutes; 0 if it has no duration. */
  duration?: number
  completed: boolean
  skipped: boolean
  skipReason?: SkipReason
}

export type TrainingPlanDay = {
  name: string
  isRestDay: boolean
  exercises: TrainingExercise[]
}

export type TrainingPlan = {
  id: string
  /** The Monday, as midnight UTC. */
  weekStartDate: string
  phase: TrainingPhaseName
  completedCount: number
  totalCount: number
  /** Monday to Sunday. */
  days: TrainingPlanDay[]
}

export type TrainingStats = {
  completedThisWeek: number
  totalThisWeek: number
  /** The share of exercises completed in the last 8 weeks. */
  consistencyPercent: number
  /** Consecutive weeks with at least half of the exercises completed. */
  streakWeeks: number
}

/** By default the language in which the plan was made. */
type InLanguage = { locale?: string }

/** The day on the rider's calendar, like "2026-06-15": his week begins in the night before his Monday. */
type OnDay = { today?: string }

export type RaceReadyApi = {
  'GET /race-ready/profile': { reply: Envelope<TrainingProfile> }
  'PUT /race-ready/profile': { body: TrainingProfile; reply: Envelope<TrainingProfile> }
  'GET /race-ready/phase': { query: OnDay; reply: Envelope<TrainingPhase> }
  /** Null if there is no plan for this week. */
  'GET /race-ready/plans/current': {
    query: InLanguage & OnDay
    reply: Outcome & { data: TrainingPlan | null }
  }
  /** Replaces the plan of this week. */
  'POST /race-ready/plans/generate': {
    body: { locale: string } & OnDay
    reply: Envelope<TrainingPlan>
  }
  /** The newest first, this week's included. */
  'GET /race-ready/plans/history': {
    query: InLanguage & { limit?: number }
    reply: Envelope<TrainingPlan[]>
  }
  /** Days and exercises count from 0. */
  'PATCH /race-ready/plans/:planId/exercises/:dayIndex/:exerciseIndex': {
    body: ExerciseOutcome
    reply: Outcome
  }
  'GET /race-ready/stats': { query: OnDay; reply: Envelope<TrainingStats> }
}
