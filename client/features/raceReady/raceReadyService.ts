import { useMutation, useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf } from '@/client/api/call'
import type { SkipReason, TrainingProfile } from '@/contract/raceReady'

const key = 'race-ready'
const historyLimit = 10

type Settling = {
  planId: string
  dayIndex: number
  exerciseIndex: number
  status: 'completed' | 'skipped'
  skipReason?: SkipReason
}

export const raceReadyService = {
  profile: async () =>
    dataOf(await call('GET /race-ready/profile'), 'Failed to load training profile'),
  phase: async () => dataOf(await call('GET /race-ready/phase'), 'Failed to load training phase'),
  stats: async () => dataOf(await call('GET /race-ready/stats'), 'Failed to load training data'),
  currentPlan: async () =>
    accepted(await call('GET /race-ready/plans/current'), 'Failed to load training plan').data ??
    null,
  history: async () =>
    dataOf(
      await call('GET /race-ready/plans/history', { query: { limit: historyLimit } }),
      'Failed to load past plans',
    ),
  saveProfile: async (body: TrainingProfile) =>
    dataOf(await call('PUT /race-ready/profile', { body }), 'Failed to save profile'),
  /** A new week of training, in the language of the screen. */
  generate: async (language: string) =>
    dataOf(
      await call('POST /race-ready/plans/generate', {
        body: { locale: language.split('-')[0] || 'en' },
        timeout: 180_000,
      }),
      'Failed to generate plan',
    ),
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

export const useCurrentTrainingPlan = () =>
  useQuery({ queryKey: [key, 'plan', 'current'], queryFn: raceReadyService.currentPlan })

export const useTrainingPlanHistory = () =>
  useQuery({
    queryKey: [key, 'plan', 'history', historyLimit],
    queryFn: raceReadyService.history,
  })

export const useUpdateTrainingProfile = () =>
  useMutation({ mutationFn: raceReadyService.saveProfile })

export const useGenerateTrainingPlan = () => useMutation({ mutationFn: raceReadyService.generate })

export const useUpdateExerciseStatus = () => useMutation({ mutationFn: raceReadyService.settle })
