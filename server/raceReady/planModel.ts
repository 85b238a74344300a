/*
 * Lets a text model fill the training days of a week, and accepts the result only if it keeps the
 * limits it was given. `weekByModel` sends the suitable exercises and the open days as JSON, reads
 * a list from the answer, and passes it through `modelAnswer` for its shape and `checked` for its
 * content. An exercise is known to the model by its index in the pool, so the same pool in the
 * same order must serve both the question and the check.
 */
import { z } from 'zod'
import type { TrainingProfile } from '@/contract/raceReady'
import { type AskModel, listIn } from '../lib/textModel'
import { inLanguage, languageNames } from '../lib/language'
import type { Exercise } from './exercises'
import { type ChosenExercise, type PlanContext, toPlanDays, trainingSlots } from './planner'
import { suitableExercises } from './suitableExercises'

/**
 * The keys named here must match `modelAnswer`, and the limits those in `checked`. The order of
 * the exercises is left to the model and kept as it comes.
 */
const rules = (
  language: string,
) => `You plan a week of physical training for a motorcycle rider between his races.
Below are the phase he is in, where he rides next, his own notes, the days he trains on, and the exercises that suit him. Fill each of these days, and no other: choose from the exercises it names, put them into a good order, and give each its minutes, within its shortest and longest. Together they may not take longer than the day allows, and none comes twice in a day.
Answer with a JSON array alone, of one object for each day: {"day", "exercises": [{"id", "minutes", "reason"}]}. The reason may be left out; else it says in one short sentence why this exercise is for him. Never invent a figure or an injury.
Write in ${language}.`

/**
 * One value of the wrong shape rejects the whole week, for example half a minute, a day without
 * exercises, or a reason over 300 characters after trimming.
 */
const modelAnswer = z.array(
  z.object({
    day: z.int(),
    exercises: z
      .array(
        z.object({
          id: z.int(),
          minutes: z.int(),
          reason: z.string().trim().max(300).optional(),
        }),
      )
      .min(1),
  }),
)

type Slots = ReturnType<typeof trainingSlots>
type ModelAnswer = z.infer<typeof modelAnswer>

/**
 * Validates the answer of the text model. Throws if it breaks a rule of the profile or the phase.
 */
function checked(week: ModelAnswer, slots: Slots, pool: Exercise[]) {
  // Together with the lookup by day this rules out extra and doubled days: if Monday comes twice
  // among three, another day is missing and fails below.
  if (week.length !== slots.length) throw new Error(`It has ${week.length} days`)
  return new Map(
    slots.map(({ day, categories, minutes }) => {
      // A missing day becomes an empty list here, which the last check of the day rejects.
      const chosen = (week.find((one) => one.day === day)?.exercises ?? []).map(
        (one): ChosenExercise => {
          // An id outside the pool gives undefined; [0, 0] merely lets the next line unpack it
          // before the throw.
          const exercise = pool[one.id]
          const [shortest, longest] = exercise?.minutes ?? [0, 0]
          if (!exercise || !categories.includes(exercise.category))
            throw new Error(`Exercise ${one.id} is not for day ${day}`)
          if (one.minutes < shortest || one.minutes > longest)
            throw new Error(`Exercise ${one.id} takes ${one.minutes} minutes`)
          // Line breaks become spaces, because the reason is later joined to the instructions as
          // one line of its own.
          return { exercise, minutes: one.minutes, reason: one.reason?.replace(/\s+/g, ' ') }
        },
      )
      // The set compares objects by identity, which works because equal ids yield the same object
      // of the pool.
      const isTwice = new Set(chosen.map(({ exercise }) => exercise)).size < chosen.length
      const sum = chosen.reduce((total, one) => total + one.minutes, 0)
      // `minutes` already leaves out the warm-up. In the taper, 45 minutes * 0.65 are cut to 29,
      // less the warm-up; a sum equal to the rest is still allowed.
      if (!chosen.length || isTwice || sum > minutes) throw new Error(`Day ${day} is not kept to`)
      return [day, chosen] as const
    }),
  )
}

/** Lets a text model plan the week. Returns undefined if that fails: `planWeek` is used instead. */
export async function weekByModel(
  askModel: AskModel,
  profile: TrainingProfile,
  context: PlanContext,
) {
  const { phase, track, locale } = context
  // Unlike in `planWeek` the pool is not rotated by the seed.
  const pool = suitableExercises(profile)
  const slots = trainingSlots(profile, context)
  const offered = pool.map(({ name: { en: name }, category, minutes }, id) => {
    const [shortest, longest] = minutes
    return { id, name, category, shortest, longest }
  })
  const days = slots.map(({ day, categories, minutes }) => ({
    day,
    minutes,
    exercises: offered.filter(({ category }) => categories.includes(category)).map(({ id }) => id),
  }))
  const { raceType, permanentNotes: notes } = profile
  // A failed request, unreadable JSON and a broken rule all end in the same `catch`, so the caller
  // has one case to handle.
  try {
    const answer = await askModel([
      { role: 'system', content: rules(inLanguage(locale, languageNames)) },
      {
        role: 'user',
        content: JSON.stringify({ phase, track, raceType, notes, days, exercises: offered }),
      },
    ])
    return toPlanDays(checked(modelAnswer.parse(listIn(answer)), slots, pool), context)
  } catch (error) {
    console.error(`The training week is computed without the text model: ${String(error)}`)
    return undefined
  }
}
