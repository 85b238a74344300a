import type { TrainingExercise, TrainingPlan } from '@/contract/raceReady'
import { inLanguage, type Texts } from '../lib/language'
import { exercises, warmUp } from './exercises'
import { detailsOf, weekdayName } from './planner'

const place = ': {track}'

/** What follows on the details of an exercise that is done at a track. */
function trackIn(details: string, texts: Texts) {
  const [start = details] = Object.values(texts)
    .map((text) => text.replace(place, ''))
    .filter((text) => details.startsWith(text))
  return details.slice(start.length).replace(/^: /, '') || undefined
}

function spoken(exercise: TrainingExercise, locale: string): TrainingExercise {
  const known = [warmUp, ...exercises].find(({ name }) =>
    Object.values(name).includes(exercise.name),
  )
  if (!known) return exercise
  const [details = ''] = exercise.details.split('\n')
  const track = trackIn(details, known.details)
  const told = {
    name: inLanguage(locale, known.name),
    details: detailsOf(known, { locale, track }),
  }
  // a text model's reason follows on the details, in the language of that day alone
  const isToldSo = told.name === exercise.name && told.details === details
  return isToldSo ? exercise : { ...exercise, ...told }
}

/** A plan as its reader speaks now; he may have had another language when it was made. */
export const spokenPlan = <Plan extends TrainingPlan | null>(plan: Plan, locale: string): Plan =>
  plan && {
    ...plan,
    days: plan.days.map((day, index) => ({
      ...day,
      name: weekdayName(index, locale),
      exercises: day.exercises.map((exercise) => spoken(exercise, locale)),
    })),
  }
