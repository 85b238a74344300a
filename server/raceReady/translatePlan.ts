import type { TrainingExercise, TrainingPlan } from '@/contract/raceReady'
import { inLanguage, type Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { exercises, warmUp } from './exercises'
import { detailsOf, weekdayName } from './planner'

const trackPlaceholder = ': {track}'

/** Finds the name of the track that was inserted in the details of an exercise. */
function trackIn(details: string, texts: Texts) {
  const [start = details] = Object.values(texts)
    .map((text) => text.replace(trackPlaceholder, ''))
    .filter((text) => details.startsWith(text))
  return details.slice(start.length).replace(/^: /, '') || undefined
}

/** The exercise that a plan names in any language; undefined if a text model made it up. */
export const exerciseNamed = (said: string) =>
  [warmUp, ...exercises].find(({ name }) => Object.values(name).includes(said))

/** What all forms of a name begin with. */
const stemOf = (name: string) =>
  plain(name).length > 5 ? ` ${plain(name).slice(0, -1)}` : ` ${plain(name)} `

/** The exercise whose name a text holds, in any language, as in "did I do my push-ups?". */
export const exerciseIn = (text: string) =>
  [warmUp, ...exercises].find(({ name }) =>
    Object.values(name).some((one) => ` ${plain(text)} `.includes(stemOf(one))),
  )

function translateExercise(exercise: TrainingExercise, locale: string): TrainingExercise {
  const known = exerciseNamed(exercise.name)
  if (!known) return exercise
  const [details = ''] = exercise.details.split('\n')
  const track = trackIn(details, known.details)
  const translated = {
    name: inLanguage(locale, known.name),
    details: detailsOf(known, { locale, track }),
  }
  // the details may end with a reason by a text model, which exists only in the original language
  const isInLanguage = translated.name === exercise.name && translated.details === details
  return isInLanguage ? exercise : { ...exercise, ...translated }
}

/**
 * Translates a stored plan, since the rider may have changed the language after it was generated.
 */
export const translatePlan = <Plan extends TrainingPlan | null>(plan: Plan, locale: string): Plan =>
  plan && {
    ...plan,
    days: plan.days.map((day, index) => ({
      ...day,
      name: weekdayName(index, locale),
      exercises: day.exercises.map((exercise) => translateExercise(exercise, locale)),
    })),
  }
