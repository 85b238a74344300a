import type { ExcludedExercise, TrainingProfile } from '@/contract/raceReady'
import { dangerIn } from '../aiCoach/danger'
import { plain } from '../lib/plainText'
import { type BodyPart, painIn, partsIn } from './body'
import { type Exercise, exercises } from './exercises'

/** How riders write what they do not want, as `plain` leaves it. */
const never =
  /\b(never|no|not|without|avoid|cant|cannot|don t|skip|nie|nigdy|bez|unikam|zadn\w*|kein\w*|nicht|nie|niemals|ohne|nunca|sin|evit\w*|jamas)\b/
/** Whoever wants more of it isn't hurt there. */
const wanted =
  /\b(strong\w*|strength\w*|improve|focus|work on|more|wzmocn\w*|silniejsz\w*|wiecej|skup\w*|stark\w*|kraft\w*|mehr|fokus|fortalec\w*|fuerza|mejorar|mas)\b/

const kindsSaid: Record<ExcludedExercise, RegExp> = {
  running: /\b(run|running|jog\w*|bieg\w*|lauf\w*|joggen|corr\w*|carrera)\b/,
  heavy_squats: /\b(squats?|przysiad\w*|kniebeug\w*|sentadill\w*)\b/,
  overhead_pressing: /\b(overhead|press\w*|nad glow\w*|uberkopf\w*|press)\b/,
  swimming: /\b(swim\w*|plywa\w*|basen\w*|schwimm\w*|nad\w*|natacion|piscina)\b/,
  high_impact: /\b(jump\w*|impact|skok\w*|skaka\w*|spring\w*|sprung\w*|salt\w*|burpees?)\b/,
  pull_ups: /\b(pull ?ups?|podciag\w*|klimmz\w*|dominad\w*)\b/,
}

const namesIn = <Name extends string>(said: Record<Name, RegExp>, text: string) =>
  (Object.keys(said) as Name[]).filter((name) => said[name].test(text)) // it has no other keys

/**
 * What a rider's notes rule out: "never running due to knee" takes running, and all that loads the knee.
 * Few write down a part of the body that is well: each one named is spared.
 */
export function ruledOut(notes: string | null) {
  const clauses = (notes ?? '').split(/[.,;!\n]+/).map(plain)
  return {
    kinds: clauses
      .filter((clause) => never.test(clause))
      .flatMap((clause) => namesIn(kindsSaid, clause)),
    parts: clauses.filter((clause) => painIn(clause) ?? !wanted.test(clause)).flatMap(partsIn),
  }
}

/** The exercises that a rider can do, wants to do, and that don't load what hurts. */
export function suitable(
  { equipment, excludedExercises, permanentNotes }: TrainingProfile,
  hurting: BodyPart[] = [],
) {
  const { kinds, parts } = ruledOut(permanentNotes)
  const allowed = dangerIn(permanentNotes ?? '')?.training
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
