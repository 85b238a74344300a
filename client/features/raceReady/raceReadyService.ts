/*
 * Wraps the race-ready endpoints in async functions and offers them to components as React Query
 * hooks. Each function pairs a call with the message for its failure, and the hooks add the cache
 * keys. Components use the hooks, while the service object holds the requests themselves. Reads
 * that depend on the calendar send the client's current day, worked out at the time of the call.
 */
import { useMutation, useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { accepted, call, dataOf } from '@/client/api/call'
import { today } from '@/client/ui/formats/calendarDay'
import type { ExerciseOutcome, TrainingProfile } from '@/contract/raceReady'

/**
 * First part of all query keys here. React Query matches keys by prefix, so invalidating this one
 * part reaches the profile, phase, stats and both kinds of plan.
 */
const key = 'race-ready'
/**
 * Sent to the server and also part of the history key, so lists of different lengths never share a
 * cache entry.
 */
const historyLimit = 10

/**
 * The three members declared here address the exercise and go into the path; what remains is the
 * outcome, sent as the body.
 */
type Settling = ExerciseOutcome & {
  planId: string
  dayIndex: number
  exerciseIndex: number
}

export const raceReadyService = {
  profile: async () =>
    dataOf(await call('GET /race-ready/profile'), 'Failed to load training profile'),
  phase: async () =>
    dataOf(
      await call('GET /race-ready/phase', { query: { today: today() } }),
      'Failed to load training phase',
    ),
  stats: async () =>
    dataOf(
      await call('GET /race-ready/stats', { query: { today: today() } }),
      'Failed to load training data',
    ),
  // Having no current plan is a normal answer, so missing data becomes null. React Query treats
  // undefined from a query function as an error.
  currentPlan: async (locale: string) =>
    accepted(
      await call('GET /race-ready/plans/current', { query: { locale, today: today() } }),
      'Failed to load training plan',
    ).data ?? null,
  history: async (locale: string) =>
    dataOf(
      await call('GET /race-ready/plans/history', { query: { limit: historyLimit, locale } }),
      'Failed to load past plans',
    ),
  saveProfile: async (body: TrainingProfile) =>
    dataOf(await call('PUT /race-ready/profile', { body }), 'Failed to save profile'),
  /** Generates a weekly plan in the user's language. */
  generate: async (language: string) =>
    dataOf(
      await call('POST /race-ready/plans/generate', {
        body: { locale: language.split('-')[0] || 'en', today: today() },
        timeout: 180_000,
      }),
      'Failed to generate plan',
    ),
  // Path parameters are passed as text, so day 0 and exercise 2 become '0' and '2'.
  settle: async ({ planId, dayIndex, exerciseIndex, ...body }: Settling) =>
    accepted(
      await call('PATCH /race-ready/plans/:planId/exercises/:dayIndex/:exerciseIndex', {
        params: { planId, dayIndex: String(dayIndex), exerciseIndex: String(exerciseIndex) },
        body,
      }),
      'Failed to update exercise status',
    ),
}

export const useTrainingProfile = () =>
  useQuery({ queryKey: [key, 'profile'], queryFn: raceReadyService.profile })

export const useTrainingPhase = () =>
  useQuery({ queryKey: [key, 'phase'], queryFn: raceReadyService.phase })

export const useTrainingStats = () =>
  useQuery({ queryKey: [key, 'stats'], queryFn: raceReadyService.stats })

/** The language is part of the query key, since plans contain texts. */
export function useCurrentTrainingPlan() {
  const { language } = useTranslation().i18n
  return useQuery({
    queryKey: [key, 'plan', 'current', language],
    // The arrow function is needed: passed directly, currentPlan would receive React Query's
    // context object as its locale.
    queryFn: () => raceReadyService.currentPlan(language),
  })
}

export function useTrainingPlanHistory() {
  const { language } = useTranslation().i18n
  return useQuery({
    queryKey: [key, 'plan', 'history', historyLimit, language],
    queryFn: () => raceReadyService.history(language),
  })
}

export const useUpdateTrainingProfile = () =>
  useMutation({ mutationFn: raceReadyService.saveProfile })

/**
 * The variable given to mutate is the language. Its region is cut off, so 'pl-PL' is sent as 'pl',
 * and an empty language becomes 'en'.
 */
export const useGenerateTrainingPlan = () => useMutation({ mutationFn: raceReadyService.generate })

export const useUpdateExerciseStatus = () => useMutation({ mutationFn: raceReadyService.settle })
