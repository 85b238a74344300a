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
import { suitable } from './suitable'

/**
 * How much of a session a phase asks for, and what its days are about, in turn: after a hard one an easy
 * one, so that nobody does strength or intervals on two days in a row.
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

/** Riders tire in different ways: long races want more time at an even pulse. */
const forLongRaces: Partial<Record<TrainingCategory, TrainingCategory>> = { hiit: 'cardio' }

/** Monday is 0. */
const spread: Record<number, number[]> = {
  2: [1, 4],
  3: [0, 2, 4],
  4: [0, 1, 3, 5],
  5: [0, 1, 2, 4, 5],
  6: [0, 1, 2, 3, 4, 5],
}

const week = [0, 1, 2, 3, 4, 5, 6]

/**
 * The days to train on: as they usually lie, but clear of those that are ridden as far as others are left.
 * Nobody trains on a day gone by; of a week begun its share is left.
 */
function trainingDays(wanted: number, { ridden, today = 0 }: Circumstances) {
  const count = Math.max(1, Math.round((wanted * (week.length - today)) / week.length))
  const usual = spread[wanted] ?? []
  const others = week.filter((day) => !usual.includes(day))
  const isFree = (day: number) => !ridden.includes(day)
  const days = [...usual.filter(isFree), ...others.filter(isFree), ...usual, ...others]
  return [...new Set(days)]
    .filter((day) => day >= today)
    .slice(0, count)
    .sort((one, other) => one - other)
}

export type Chosen = {
  exercise: Exercise
  minutes: number
  /** In the words of a text model. */
  reason?: string
}

/** What needs fresh muscles comes first, what calms them last. */
const order: TrainingCategory[] = [
  'hiit',
  'strength',
  'sport_specific',
  'cardio',
  'mobility',
  'recovery',
  'mental',
]

/** Where an injury leaves little of a day's kind, these fill its time: none of them is hard. */
const substitutes: TrainingCategory[] = [
  'cardio',
  'mobility',
  'sport_specific',
  'recovery',
  'mental',
]

/** Fills the time with exercises of the categories in turn, then draws out those that can be longer. */
function fillDay(pool: Exercise[], categories: TrainingCategory[], minutes: number) {
  const chosen: Chosen[] = []
  const left = () => minutes - chosen.reduce((sum, one) => sum + one.minutes, 0)
  const next = (category: TrainingCategory) =>
    pool.find(
      (exercise) =>
        exercise.category === category &&
        exercise.minutes[0] <= left() &&
        !chosen.some((one) => one.exercise === exercise) &&
        // one long ride or run is enough for a day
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
  const placeOf = ({ exercise }: Chosen) => order.indexOf(exercise.category)
  return chosen.sort((one, other) => placeOf(one) - placeOf(other))
}

export type Circumstances = {
  phase: TrainingPhaseName
  /** Days of this week on which he rides, Monday being 0. */
  ridden: number[]
  /** The day on which the plan begins. */
  today?: number
  /** Where he goes next, else where he was last. */
  track?: string
  locale?: string
  /** Another number gives another mixture. */
  turn: number
}

/** How to do an exercise; the one for the head is done at a track. */
export const detailsOf = (
  { details }: Exercise,
  { locale, track }: Pick<Circumstances, 'locale' | 'track'>,
) => inLanguage(locale, details).replace(/: \{track\}/, track ? `: ${track}` : '')

const toExercise = (
  { exercise, minutes, reason }: Chosen,
  { locale, track }: Circumstances,
): TrainingExercise => ({
  name: inLanguage(locale, exercise.name),
  details: [detailsOf(exercise, { locale, track }), reason].filter(Boolean).join('\n'),
  category: exercise.category,
  duration: minutes,
  completed: false,
  skipped: false,
})

const turned = <Item>(items: Item[], by: number) => {
  const start = items.length ? by % items.length : 0
  return [...items.slice(start), ...items.slice(0, start)]
}

const [warmUpMinutes] = warmUp.minutes

const monday = Date.UTC(2026, 0, 5)

/** Days count from Monday. */
export const weekdayName = (day: number, locale?: string) =>
  new Intl.DateTimeFormat(languageOf(locale), {
    weekday: 'long',
    timeZone: 'UTC',
  }).format(monday + day * 86_400_000)

/** What is left for somebody who may load nothing; the last is for the head alone. */
const gentle: TrainingCategory[] = ['mobility', 'recovery', 'mental']

/** What a week keeps to: the days to train on, what each is for, and how long it may take. */
export function frameOf(profile: TrainingProfile, circumstances: Circumstances) {
  const { phase, ridden } = circumstances
  const { volume, days } = phaseRules[phase]
  const minutes = Math.floor(profile.sessionDurationMinutes * volume) - warmUpMinutes
  const possible = new Set(suitable(profile).map(({ category }) => category))
  const isPossible = (category: TrainingCategory) => possible.has(category)
  return trainingDays(profile.trainingDaysPerWeek, circumstances).map((day, place) => {
    const isBeforeRiding = ridden.includes(day) || ridden.includes(day + 1)
    const theme = isBeforeRiding ? phaseRules.race_week.days[0]! : days[place % days.length]!
    const categories = theme.map((category) =>
      profile.raceType === 'endurance' ? (forLongRaces[category] ?? category) : category,
    )
    const left = categories.filter(isPossible)
    return { day, categories: left.length ? left : gentle.filter(isPossible), minutes }
  })
}

/** Days without exercises are for rest, all others begin with a warm-up. */
export const toWeek = (chosen: Map<number, Chosen[]>, circumstances: Circumstances) =>
  week.map((day): TrainingPlanDay => {
    const exercises = chosen.get(day) ?? []
    const warmed = exercises.length
      ? [{ exercise: warmUp, minutes: warmUpMinutes }, ...exercises]
      : exercises
    return {
      name: weekdayName(day, circumstances.locale),
      isRestDay: !chosen.has(day),
      exercises: warmed.map((one) => toExercise(one, circumstances)),
    }
  })

/** A week of training for a rider: as many days as he wants, each within his time. */
export function planWeek(profile: TrainingProfile, circumstances: Circumstances) {
  const pool = suitable(profile)
  const chosen = frameOf(profile, circumstances).map(({ day, categories, minutes }, place) => {
    const inTurn = turned(pool, circumstances.turn + place * 5)
    return [day, fillDay(inTurn, categories, minutes)] as const
  })
  return toWeek(new Map(chosen), circumstances)
}
