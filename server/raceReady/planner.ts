import { languageOf } from '@/contract/languages'
import type {
  TrainingCategory,
  TrainingExercise,
  TrainingPhaseName,
  TrainingPlanDay,
  TrainingProfile,
} from '@/contract/raceReady'
import { inLanguage } from '../lib/language'
import { type Exercise, warmUp } from './exercises'
import { suitableExercises } from './suitableExercises'

/**
 * The training of each phase. `volume`: the share of the rider's usual duration. `days`: the
 * categories of each training day, in rotation. Hard days (strength, intervals) alternate with easy
 * ones.
 */
export const phaseRules: Record<TrainingPhaseName, { volume: number; days: TrainingCategory[][] }> =
  {
    base: {
      volume: 1,
      days: [
        ['strength', 'mobility'],
        ['cardio'],
        ['strength', 'sport_specific'],
        ['cardio', 'mobility'],
      ],
    },
    build: {
      volume: 1,
      days: [
        ['strength', 'sport_specific'],
        ['cardio', 'mobility'],
        ['hiit', 'mobility'],
        ['cardio', 'sport_specific'],
      ],
    },
    taper: {
      volume: 0.65,
      days: [
        ['hiit', 'mobility'],
        ['mobility', 'sport_specific', 'mental'],
        ['strength', 'mobility'],
        ['mobility', 'mental'],
      ],
    },
    race_week: {
      volume: 0.5,
      days: [
        ['mobility', 'mental'],
        ['recovery', 'mental'],
      ],
    },
    recovery: { volume: 0.5, days: [['recovery', 'mobility']] },
  }

/** Endurance races need a steady pulse for a long time, which intervals do not train. */
const enduranceSubstitutes: Partial<Record<TrainingCategory, TrainingCategory>> = { hiit: 'cardio' }

/** The usual training days by their number in a week. Monday is 0. */
const usualDays: Record<number, number[]> = {
  2: [1, 4],
  3: [0, 2, 4],
  4: [0, 1, 3, 5],
  5: [0, 1, 2, 4, 5],
  6: [0, 1, 2, 3, 4, 5],
}

const week = [0, 1, 2, 3, 4, 5, 6]

/**
 * Selects the training days of the week. Avoids days with an event as far as possible, and past
 * days always: a plan made on a Thursday has about half as many days.
 */
function trainingDays(wanted: number, { eventDays, today = 0 }: PlanContext) {
  const count = Math.max(1, Math.round((wanted * (week.length - today)) / week.length))
  const usual = usualDays[wanted] ?? []
  const others = week.filter((day) => !usual.includes(day))
  const isFree = (day: number) => !eventDays.includes(day)
  const days = [...usual.filter(isFree), ...others.filter(isFree), ...usual, ...others]
  return [...new Set(days)]
    .filter((day) => day >= today)
    .slice(0, count)
    .sort((one, other) => one - other)
}

export type ChosenExercise = {
  exercise: Exercise
  minutes: number
  /** Written by a text model: why this exercise suits the rider. */
  reason?: string
}

/** The order within a day: exercises that need fresh muscles come first, calming ones last. */
const order: TrainingCategory[] = [
  'hiit',
  'strength',
  'sport_specific',
  'cardio',
  'mobility',
  'recovery',
  'mental',
]

/** Fill a day if an injury excludes most exercises of its own categories. None of them is hard. */
const substitutes: TrainingCategory[] = [
  'cardio',
  'mobility',
  'sport_specific',
  'recovery',
  'mental',
]

/**
 * Adds exercises of each category in turn until the time is full, then extends them to fill the
 * rest.
 */
function fillDay(pool: Exercise[], categories: TrainingCategory[], minutes: number) {
  const chosen: ChosenExercise[] = []
  const left = () => minutes - chosen.reduce((sum, one) => sum + one.minutes, 0)
  const next = (category: TrainingCategory) =>
    pool.find(
      (exercise) =>
        exercise.category === category &&
        exercise.minutes[0] <= left() &&
        !chosen.some((one) => one.exercise === exercise) &&
        // one cardio exercise is enough for a day
        !(category === 'cardio' && chosen.some((one) => one.exercise.category === 'cardio')),
    )
  function fill(kinds: TrainingCategory[]) {
    for (let round = 0, isFull = false; !isFull && round < 6; round++) {
      const before = chosen.length
      for (const category of kinds) {
        const exercise = next(category)
        if (exercise) chosen.push({ exercise, minutes: exercise.minutes[0] })
      }
      isFull = chosen.length === before
    }
    for (const one of chosen) one.minutes = Math.min(one.exercise.minutes[1], one.minutes + left())
  }
  fill(categories)
  if (left() > minutes / 3) fill(substitutes)
  const placeOf = ({ exercise }: ChosenExercise) => order.indexOf(exercise.category)
  return chosen.sort((one, other) => placeOf(one) - placeOf(other))
}

export type PlanContext = {
  phase: TrainingPhaseName
  /** The days of this week with an event. Monday is 0. */
  eventDays: number[]
  /** The day on which the plan begins. Monday is 0. */
  today?: number
  /** The track of the next event, otherwise of the last session. */
  track?: string
  locale?: string
  /** Another seed selects other exercises. */
  seed: number
}

/** The instructions for an exercise. Mental exercises name a track. */
export const detailsOf = (
  { details }: Exercise,
  { locale, track }: Pick<PlanContext, 'locale' | 'track'>,
) => inLanguage(locale, details).replace(/: \{track\}/, track ? `: ${track}` : '')

const toExercise = (
  { exercise, minutes, reason }: ChosenExercise,
  { locale, track }: PlanContext,
): TrainingExercise => ({
  name: inLanguage(locale, exercise.name),
  details: [detailsOf(exercise, { locale, track }), reason].filter(Boolean).join('\n'),
  category: exercise.category,
  duration: minutes,
  completed: false,
  skipped: false,
})

const rotated = <Item>(items: Item[], by: number) => {
  const start = items.length ? by % items.length : 0
  return [...items.slice(start), ...items.slice(0, start)]
}

const [warmUpMinutes] = warmUp.minutes

const monday = Date.UTC(2026, 0, 5)

/** Monday is 0. */
export const weekdayName = (day: number, locale?: string) =>
  new Intl.DateTimeFormat(languageOf(locale), {
    weekday: 'long',
    timeZone: 'UTC',
  }).format(monday + day * 86_400_000)

/** For riders whose injuries exclude all categories of a day. */
const gentle: TrainingCategory[] = ['mobility', 'recovery', 'mental']

/** The training days of a week, with the categories and the available minutes of each. */
export function trainingSlots(profile: TrainingProfile, context: PlanContext) {
  const { phase, eventDays } = context
  const { volume, days } = phaseRules[phase]
  const minutes = Math.floor(profile.sessionDurationMinutes * volume) - warmUpMinutes
  const possible = new Set(suitableExercises(profile).map(({ category }) => category))
  const isPossible = (category: TrainingCategory) => possible.has(category)
  return trainingDays(profile.trainingDaysPerWeek, context).map((day, place) => {
    const isNearEvent = eventDays.includes(day) || eventDays.includes(day + 1)
    const wanted = isNearEvent ? phaseRules.race_week.days[0]! : days[place % days.length]!
    const categories = wanted.map((category) =>
      profile.raceType === 'endurance' ? (enduranceSubstitutes[category] ?? category) : category,
    )
    const left = categories.filter(isPossible)
    return { day, categories: left.length ? left : gentle.filter(isPossible), minutes }
  })
}

/** Completes the week with rest days, and adds a warm-up to each training day. */
export const toPlanDays = (chosen: Map<number, ChosenExercise[]>, context: PlanContext) =>
  week.map((day): TrainingPlanDay => {
    const exercises = chosen.get(day) ?? []
    const warmed = exercises.length
      ? [{ exercise: warmUp, minutes: warmUpMinutes }, ...exercises]
      : exercises
    return {
      name: weekdayName(day, context.locale),
      isRestDay: !chosen.has(day),
      exercises: warmed.map((one) => toExercise(one, context)),
    }
  })

/** Plans the training of a week by fixed rules, without a text model. */
export function planWeek(profile: TrainingProfile, context: PlanContext) {
  const pool = suitableExercises(profile)
  const chosen = trainingSlots(profile, context).map(({ day, categories, minutes }, place) => {
    const inTurn = rotated(pool, context.seed + place * 5)
    return [day, fillDay(inTurn, categories, minutes)] as const
  })
  return toPlanDays(new Map(chosen), context)
}
