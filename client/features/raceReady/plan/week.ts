import { today } from '@/client/ui/formats/calendarDay'
import type { TrainingPlan, TrainingPlanDay } from '@/contract/raceReady'

const dayMs = 86_400_000

export const weekdays = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const

/**
 * "15 Jun – 21 Jun". The start date is midnight UTC on Monday, which must not be shown as Sunday
 * west of Greenwich.
 */
export function weekRange(weekStartDate: string, locale: string) {
  const format = new Intl.DateTimeFormat(locale, {
    month: 'short',
    day: 'numeric',
    timeZone: 'UTC',
  })
  const start = Date.parse(weekStartDate)
  return `${format.format(start)} – ${format.format(start + 6 * dayMs)}`
}

/** 0 is Monday; uses the local calendar. */
export const todayIndex = (now = new Date()) => (now.getDay() + 6) % 7

/** Plans of the weeks before this one. */
export function pastPlans<Plan extends Pick<TrainingPlan, 'weekStartDate'>>(
  plans: Plan[],
  now = new Date(),
) {
  const monday = Date.parse(today(now)) - todayIndex(now) * dayMs
  return plans.filter(({ weekStartDate }) => Date.parse(weekStartDate) < monday)
}

type Counts = Pick<TrainingPlan, 'completedCount' | 'totalCount'>

export const percentOf = ({ completedCount, totalCount }: Counts) =>
  totalCount ? Math.round((completedCount / totalCount) * 100) : 0

export const completedIn = ({ exercises }: Pick<TrainingPlanDay, 'exercises'>) =>
  exercises.filter(({ completed }) => completed).length

export const minutesOf = ({ exercises }: Pick<TrainingPlanDay, 'exercises'>) =>
  exercises.reduce((sum, { duration = 0 }) => sum + duration, 0)
