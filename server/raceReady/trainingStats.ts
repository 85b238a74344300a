import type { TrainingExercise, TrainingPlan, TrainingStats } from '@/contract/raceReady'

const weekMs = 7 * 86_400_000
const weeksCounted = 8

const isDone = ({ completed, skipped }: TrainingExercise) => completed && !skipped

export function countsOf(days: TrainingPlan['days']) {
  const exercises = days.flatMap((day) => day.exercises)
  return { completedCount: exercises.filter(isDone).length, totalCount: exercises.length }
}

/** The Monday of the week of a day, like "2026-06-15". */
export function weekOf(day: string) {
  const date = new Date(day)
  const sinceMonday = (date.getUTCDay() + 6) % 7
  return new Date(date.getTime() - sinceMonday * 86_400_000).toISOString().slice(0, 10)
}

type Week = Pick<TrainingPlan, 'weekStartDate' | 'completedCount' | 'totalCount'>

const isFollowed = (week: Week | undefined) =>
  !!week && week.totalCount > 0 && week.completedCount * 2 >= week.totalCount

/** Statistics of how well a rider follows his plans. `thisWeek`: the Monday of the current week. */
export function trainingStats(weeks: Week[], thisWeek: string): TrainingStats {
  const begin = Date.parse(thisWeek)
  const weekBefore = (count: number) =>
    weeks.find(({ weekStartDate }) => Date.parse(weekStartDate) === begin - count * weekMs)
  const recent = Array.from({ length: weeksCounted }, (_, count) => weekBefore(count))
  const sum = (name: 'completedCount' | 'totalCount') =>
    recent.reduce((total, week) => total + (week?.[name] ?? 0), 0)
  const current = weekBefore(0)
  // the current week can extend a streak, but not end it
  const first = isFollowed(current) ? 0 : 1
  let streak = 0
  while (isFollowed(weekBefore(first + streak))) streak++
  return {
    completedThisWeek: current?.completedCount ?? 0,
    totalThisWeek: current?.totalCount ?? 0,
    consistencyPercent: Math.round((100 * sum('completedCount')) / (sum('totalCount') || 1)),
    streakWeeks: streak,
  }
}
