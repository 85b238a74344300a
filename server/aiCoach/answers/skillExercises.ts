/** The exercises off the motorcycle that serve a part of riding: wringing a towel teaches nobody to look ahead. */

import type { Texts } from '../../lib/language'
import { exercises } from '../../raceReady/exercises'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { drillTexts } from './drillTexts'
import { practiceTexts } from './practiceTexts'
import type { Skill } from './ridingSkills'
import { suitedFacts } from './suitedExercises'

const inHead = 'Laps in your head'
const ofBraking = ['Grip: wring a towel', 'Push-ups', inHead]
const ofPosition = [
  'Hip openers',
  'Side to side in the tuck',
  'Turn the upper back',
  'Hip bridges',
  'Dead bug',
]
const ofSight = ['Turn the upper back', inHead]

/** By their English names, the most useful first. */
const served: Record<Skill, string[]> = {
  braking: ofBraking,
  brakingLater: ofBraking,
  trailBraking: ofBraking,
  shifting: [inHead],
  throttle: [inHead],
  looking: ofSight,
  line: ofSight,
  cornering: ofSight,
  runningWide: ofSight,
  crests: ofSight,
  firstCorner: [inHead, 'Calm breathing'],
  starting: [inHead, 'Calm breathing'],
  overtaking: [inHead],
  wet: [inHead],
  leaning: ofPosition,
  body: ofPosition,
  changingSides: ['Side to side in the tuck', 'Dead bug', 'Plank', 'Hip bridges'],
  carPark: [inHead],
  smallBike: [inHead],
}

const eyesAhead: Texts = {
  en: 'In these laps, let your eyes run ahead: from the braking marker to the apex, from there to the exit',
  pl: 'Na tych okrążeniach prowadź wzrok do przodu: z punktu hamowania na apeks, stamtąd na wyjście',
  de: 'Lass in diesen Runden die Augen vorauslaufen: vom Bremspunkt zum Scheitel, von dort zum Ausgang',
  es: 'En esas vueltas, lleva la vista por delante: de la referencia de frenada al vértice, de ahí a la salida',
}

const most = 3

/** The exercises for a riding skill that suit this rider. */
export function exercisesOfSkill(records: RiderRecords, formatter: Formatter, skill: Skill) {
  const kinds = [...new Set(exercises.map(({ category }) => category))]
  const suited = suitedFacts(records, formatter, kinds, { count: exercises.length })
  return served[skill]
    .flatMap((name) => suited.find(({ exercise }) => exercise.name.en === name) ?? [])
    .slice(0, most)
}

/** How to practise a riding skill without the motorcycle. */
export function practiceOffTheBike(
  records: RiderRecords,
  formatter: Formatter,
  skill: Skill,
): Answer {
  const { say, list } = formatter
  const suited = exercisesOfSkill(records, formatter, skill)
  const drill = say(drillTexts[skill])
  if (!suited.length) return { head: drill, isGeneral: true }
  return {
    head: say(practiceTexts.offTheBike, { names: list(suited.map(({ name }) => name)) }),
    facts: [
      ...suited.map(({ text }) => text),
      suited.some(({ exercise }) => exercise.name.en === inHead) && say(eyesAhead),
    ],
    next: drill,
  }
}
