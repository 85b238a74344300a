import type { ExcludedExercise, TrainingProfile } from '@/contract/raceReady'
import { dangerIn } from '../aiCoach/dangers/danger'
import { gentle, injury } from '../aiCoach/dangers/bodyDangers'
import { plain } from '../lib/plainText'
import { type BodyPart, partsIn } from './bodyParts'
import { type Exercise, exercises } from './exercises'
import { painIn } from './painIn'

/** Negations in a rider's notes, normalized by `plain`. */
const negation =
  /\b(never|no|not|without|avoid|cant|cannot|don t|skip|nie|nigdy|bez|unikam|zadn\w*|kein\w*|nicht|nie|niemals|ohne|nunca|sin|evit\w*|jamas)\b/
/** A part of the body that a rider wants to train is not injured. */
const wanted =
  /\b(strong\w*|strength\w*|improve|focus|work on|more|wzmocn\w*|silniejsz\w*|wiecej|skup\w*|stark\w*|kraft\w*|mehr|fokus|fortalec\w*|fuerza|mejorar|mas)\b/

const kindWords: Record<ExcludedExercise, RegExp> = {
  running:
    /\b(run|running|jog\w*|(po)?bieg\w*|przebiezk\w*|lauf\w*|joggen|corr\w*|carrera|trot\w*|footing)\b/,
  heavy_squats: /\b(squats?|przysiad\w*|kniebeug\w*|sentadill\w*)\b/,
  overhead_pressing: /\b(overhead|press\w*|nad glow\w*|uberkopf\w*|press)\b/,
  swimming: /\b(swim\w*|plywa\w*|basen\w*|schwimm\w*|nad(ar|o|ando)|natacion|piscina)\b/,
  high_impact: /\b(jump\w*|impact|skok\w*|skaka\w*|spring\w*|sprung\w*|salt\w*|burpees?)\b/,
  pull_ups: /\b(pull ?ups?|podciag\w*|klimmz\w*|dominad\w*)\b/,
}

const kindsIn = <Name extends string>(words: Record<Name, RegExp>, text: string) =>
  (Object.keys(words) as Name[]).filter((name) => words[name].test(text)) // typed as string[]

/** The kinds of exercise that a text names. */
export const exercisesIn = (text: string) => kindsIn(kindWords, plain(text))

/**
 * The kinds of exercise and the parts of the body that a rider's notes exclude. "never running due
 * to knee" excludes running, and everything that loads the knee. Every part in the notes counts as
 * injured unless the rider wants to train it.
 */
export function exclusionsIn(notes: string | null) {
  const clauses = (notes ?? '').split(/[.,;!\n]+/).map(plain)
  return {
    kinds: clauses
      .filter((clause) => negation.test(clause))
      .flatMap((clause) => kindsIn(kindWords, clause)),
    parts: clauses.filter((clause) => painIn(clause) ?? !wanted.test(clause)).flatMap(partsIn),
  }
}

/**
 * The exercises that a rider has the equipment for, has not excluded, and that do not load an
 * injured part.
 */
export function suitableExercises(
  { equipment, excludedExercises, permanentNotes }: TrainingProfile,
  hurting: BodyPart[] = [],
) {
  const { kinds, parts } = exclusionsIn(permanentNotes)
  const danger = dangerIn(permanentNotes ?? '')
  // an injury that the notes don't place, as in "in a cast", may be anywhere
  const allowed = danger === injury && !parts.length ? gentle : danger?.training
  const spared = [...parts, ...hurting]
  const excluded = [...excludedExercises, ...kinds]
  const isIndoorsOnly = equipment.length === 1 && equipment[0] === 'home_only'
  const has = (needs: Exercise['needs']) =>
    !needs || (needs === 'outdoors' ? !isIndoorsOnly : equipment.includes(needs))
  return exercises.filter(
    (exercise) =>
      (!allowed || allowed.includes(exercise.category)) &&
      has(exercise.needs) &&
      !exercise.kinds?.some((kind) => excluded.includes(kind)) &&
      !exercise.loads.some((part) => spared.includes(part)),
  )
}
