import { z } from 'zod'
import type { TrainingProfile } from '@/contract/raceReady'
import { type AskModel, listIn } from '../lib/textModel'
import { inLanguage, languageNames } from '../lib/language'
import type { Exercise } from './exercises'
import { type Chosen, type Circumstances, frameOf, toWeek } from './planner'
import { suitable } from './suitable'

const rules = (
  language: string,
) => `You plan a week of physical training for a motorcycle rider between his races.
Below are the phase he is in, where he rides next, his own notes, the days he trains on, and the exercises that suit him. Fill each of these days, and no other: choose from the exercises it names, put them into a good order, and give each its minutes, within its shortest and longest. Together they may not take longer than the day allows, and none comes twice in a day.
Answer with a JSON array alone, of one object for each day: {"day", "exercises": [{"id", "minutes", "reason"}]}. The reason may be left out; else it says in one short sentence why this exercise is for him. Never invent a figure or an injury.
Write in ${language}.`

const written = z.array(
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

type Frame = ReturnType<typeof frameOf>
type Written = z.infer<typeof written>

/** What was written, if it keeps to all that the rider and his phase ask for. */
function checked(week: Written, frame: Frame, pool: Exercise[]) {
  if (week.length !== frame.length) throw new Error(`It has ${week.length} days`)
  return new Map(
    frame.map(({ day, categories, minutes }) => {
      const chosen = (week.find((one) => one.day === day)?.exercises ?? []).map((one): Chosen => {
        const exercise = pool[one.id]
        const [shortest, longest] = exercise?.minutes ?? [0, 0]
        if (!exercise || !categories.includes(exercise.category))
          throw new Error(`Exercise ${one.id} is not for day ${day}`)
        if (one.minutes < shortest || one.minutes > longest)
          throw new Error(`Exercise ${one.id} takes ${one.minutes} minutes`)
        return { exercise, minutes: one.minutes, reason: one.reason?.replace(/\s+/g, ' ') }
      })
      const isTwice = new Set(chosen.map(({ exercise }) => exercise)).size < chosen.length
      const sum = chosen.reduce((total, one) => total + one.minutes, 0)
      if (!chosen.length || isTwice || sum > minutes) throw new Error(`Day ${day} is not kept to`)
      return [day, chosen] as const
    }),
  )
}

/** A week as a text model puts it together. Gives nothing where that breaks a rule: the computed one stands then. */
export async function weekByModel(
  askModel: AskModel,
  profile: TrainingProfile,
  circumstances: Circumstances,
) {
  const { phase, track, locale } = circumstances
  const pool = suitable(profile)
  const frame = frameOf(profile, circumstances)
  const known = pool.map(({ name: { en: name }, category, minutes }, id) => {
    const [shortest, longest] = minutes
    return { id, name, category, shortest, longest }
  })
  const days = frame.map(({ day, categories, minutes }) => ({
    day,
    minutes,
    exercises: known.filter(({ category }) => categories.includes(category)).map(({ id }) => id),
  }))
  const { raceType, permanentNotes: notes } = profile
  try {
    const answer = await askModel([
      { role: 'system', content: rules(inLanguage(locale, languageNames)) },
      {
        role: 'user',
        content: JSON.stringify({ phase, track, raceType, notes, days, exercises: known }),
      },
    ])
    return toWeek(checked(written.parse(listIn(answer)), frame, pool), circumstances)
  } catch (error) {
    console.error(`The training week is computed without the text model: ${String(error)}`)
    return undefined
  }
}
