import type { ExcludedExercise, TrainingProfile } from '@/contract/raceReady'
import { dangerIn } from '../aiCoach/dangers/danger'
import { gentle, injury } from '../aiCoach/dangers/bodyDangers'
import { plain } from '../lib/plainText'
import { type BodyPart, leg, partsIn } from './bodyParts'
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

/** All that a note may say besides a kind of exercise and a joint of the leg, if it tells of no injury. */
const besideReason =
  /\b(i|due|because|of|to|the|my|any|at all|do|with|left|right|knees?|hips?|ankles?|ich|wegen|mein(e[mnrs]?)?|des|de[mr]|linken?|rechten?|knies?|hufte|przez|ze|wzgledu|na|z|powodu|moje|mojego|lewe(go)?|prawe(go)?|kolan[aoe]?|biodr[ao]|kostk[aei]|por|la|el|las|mis?|culpa|de|causa|debido|a|izquierda|derecha|rodillas?|caderas?|tobillos?)\b/g

/** "Never running due to knee" rules out running, but not all that moves the knee; "… due to knee surgery" does. */
function isOnlyReason(clause: string) {
  const kinds = kindsIn(kindWords, clause)
  const words = [negation, ...kinds.map((kind) => kindWords[kind]), besideReason]
  const rest = words.reduce((left, one) => left.replace(new RegExp(one, 'g'), ' '), clause)
  return kinds.length > 0 && !rest.trim() && partsIn(clause).every((part) => leg.includes(part))
}

/**
 * The kinds of exercise and the parts of the body that a rider's notes exclude. Every part in the
 * notes counts as injured unless the rider wants to train it; the `delicate` ones among them are
 * only the reason why he leaves out a kind of exercise.
 */
export function exclusionsIn(notes: string | null) {
  const clauses = (notes ?? '').split(/[.,;!\n]+/).map(plain)
  const spared = clauses.filter((clause) => painIn(clause) ?? !wanted.test(clause))
  // "never running due to knee, operated in May": the injury may stand beside the part
  const isInjured = !!painIn(notes ?? '')
  const injured = spared.filter((clause) => isInjured || !isOnlyReason(clause)).flatMap(partsIn)
  const parts = spared.flatMap(partsIn)
  return {
    kinds: clauses
      .filter((clause) => negation.test(clause))
      .flatMap((clause) => kindsIn(kindWords, clause)),
    parts,
    delicate: parts.filter((part) => !injured.includes(part)),
  }
}

/** Whether an exercise loads what the notes spare; gentle ones may load what is only delicate. */
export const isTooMuchFor = (
  { parts, delicate }: Pick<ReturnType<typeof exclusionsIn>, 'parts' | 'delicate'>,
  { loads, isGentle }: Exercise,
) => loads.some((part) => parts.includes(part) && !(isGentle && delicate.includes(part)))

/**
 * The exercises that a rider has the equipment for, has not excluded, and that do not load an
 * injured part.
 */
export function suitableExercises(
  { equipment, excludedExercises, permanentNotes }: TrainingProfile,
  hurting: BodyPart[] = [],
) {
  const noted = exclusionsIn(permanentNotes)
  const danger = dangerIn(permanentNotes ?? '')
  // an injury that the notes don't place, as in "in a cast", may be anywhere
  const allowed = danger === injury && !noted.parts.length ? gentle : danger?.training
  const excluded = [...excludedExercises, ...noted.kinds]
  const isIndoorsOnly = equipment.length === 1 && equipment[0] === 'home_only'
  const has = (needs: Exercise['needs']) =>
    !needs || (needs === 'outdoors' ? !isIndoorsOnly : equipment.includes(needs))
  return exercises.filter(
    (exercise) =>
      (!allowed || allowed.includes(exercise.category)) &&
      has(exercise.needs) &&
      !exercise.kinds?.some((kind) => excluded.includes(kind)) &&
      !isTooMuchFor(noted, exercise) &&
      !exercise.loads.some((part) => hurting.includes(part)),
  )
}
