/*
 * Turns a rider's plans into numbers: how many exercises are done, on which Monday a day's week
 * begins, and how steadily he has trained. `trainingStats` finds weeks by their Monday, so the
 * order of `weeks` doesn't matter.
 */
import type { TrainingExercise, TrainingPlan, TrainingStats } from '@/contract/raceReady'

const weekMs = 7 * 86_400_000
const weeksCounted = 8

const isDone = ({ completed, skipped }: TrainingExercise) => completed && !skipped

export function countsOf(days: TrainingPlan['days']) {
  const exercises = days.flatMap((day) => day.exercises)
  return { completedCount: exercises.filter(isDone).length, totalCount: exercises.length }
}

/** The Monday of a day's week, like "2026-06-15". */
export function weekOf(day: string) {
  const date = new Date(day)
  // `getUTCDay` gives 0 for Sunday; the shift makes Monday 0 and Sunday 6, so Sunday 2026-06-21
  // goes back six days to 2026-06-15.
  const sinceMonday = (date.getUTCDay() + 6) % 7
  return new Date(date.getTime() - sinceMonday * 86_400_000).toISOString().slice(0, 10)
}

type Week = Pick<TrainingPlan, 'weekStartDate' | 'completedCount' | 'totalCount'>

/**
 * Half is enough: 2 of 4 keeps a week, 1 of 3 doesn't. An empty plan would pass as 0 >= 0, hence
 * the check of its total.
 */
const isKept = (week: Week | undefined) =>
  !!week && week.totalCount > 0 && week.completedCount * 2 >= week.totalCount

/** How a rider keeps to his plans, by the weeks he has had; `thisWeek` is its Monday. */
export function trainingStats(weeks: Week[], thisWeek: string): TrainingStats {
  const begin = Date.parse(thisWeek)
  const weekBefore = (count: number) =>
    weeks.find(({ weekStartDate }) => Date.parse(weekStartDate) === begin - count * weekMs)
  const recent = Array.from({ length: weeksCounted }, (_, count) => weekBefore(count))
  // A week without a plan adds 0 to both sums, so it doesn't lower the percentage.
  const sum = (name: 'completedCount' | 'totalCount') =>
    recent.reduce((total, week) => total + (week?.[name] ?? 0), 0)
  const current = weekBefore(0)
  // a week that still runs can't break a streak
  const first = isKept(current) ? 0 : 1
  let streak = 0
  while (isKept(weekBefore(first + streak))) streak++
  return {
    completedThisWeek: current?.completedCount ?? 0,
    totalThisWeek: current?.totalCount ?? 0,
    consistencyPercent: Math.round((100 * sum('completedCount')) / (sum('totalCount') || 1)),
    streakWeeks: streak,
  }
}
