/** Exercises that suit this rider, and the body parts that they spare. */

import { standardProfile, type TrainingCategory } from '@/contract/raceReady'
import { inLanguage, type Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { vocabulary } from '../../lib/vocabulary'
import { arm, type BodyPart, bodyWords, leg, partsIn } from '../../raceReady/bodyParts'
import type { Exercise, TrainedPart } from '../../raceReady/exercises'
import { detailsOf } from '../../raceReady/planner'
import { exclusionsIn, suitableExercises } from '../../raceReady/suitableExercises'
import { anyOf } from '../questions/askingHow'
import { languageIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Formatter } from '../formatter'
import { partNames, trainingTexts as texts } from './trainingTexts'

type Wish = {
  count?: number
  /** Body parts to spare, in addition to those in the rider's notes. */
  hurting?: BodyPart[]
  /**
   * Body parts that the rider wants to train. If no exercise trains them, all suitable ones are
   * offered.
   */
  wanted?: TrainedPart[]
  /** If no exercise trains these parts, none is offered. */
  isOnlyWanted?: boolean
  /** The wanted parts are sore, so what only loosens them fits as well. */
  isSore?: boolean
  /** Also those that load what the rider's notes spare. */
  isAgainstNotes?: boolean
}

/**
 * The rider's training profile. It is never shared with mechanics, who get answers for the standard
 * profile.
 */
export const profileOf = (records: RiderRecords) =>
  records.owner.grant ? standardProfile : records.training().profile

export const notedParts = (records: RiderRecords) =>
  exclusionsIn(profileOf(records).permanentNotes).parts

/** An exercise with its minutes and how to do it. */
export function exerciseFact(records: RiderRecords, { say, tag }: Formatter, exercise: Exercise) {
  const [event] = records.eventsToRide()
  const track = event?.track?.name ?? records.sessions()[0]?.track.name
  const name = inLanguage(tag, exercise.name)
  const [minutes] = exercise.minutes
  const details = detailsOf(exercise, { locale: tag, track })
  return { exercise, name, minutes, text: say(texts.exercise, { name, minutes, details }) }
}

/** Exercises of the given categories that suit this rider. */
export function suitedFacts(
  records: RiderRecords,
  formatter: Formatter,
  categories: TrainingCategory[],
  wish: Wish = {},
) {
  const { count = 3, hurting = [], wanted = [], isOnlyWanted, isSore, isAgainstNotes } = wish
  const profile = profileOf(records)
  const suited = suitableExercises(
    isAgainstNotes ? { ...profile, permanentNotes: null } : profile,
    hurting,
  ).filter(({ category }) => categories.includes(category))
  const fitting = suited.filter(({ trains = [], eases = [] }) =>
    [...trains, ...(isSore ? eases : [])].some((part) => wanted.includes(part)),
  )
  return (fitting.length || isOnlyWanted ? fitting : suited)
    .slice(0, count)
    .map((exercise) => exerciseFact(records, formatter, exercise))
}

const { readAll: readBody } = vocabulary({ body: bodyWords })

/** The parts of the body that a question names in its own language: Spanish feet are "pies", English ones are baked. */
export function partsNamed(text: string) {
  const language = languageIn(text)
  const others = readBody(text)
    .filter(({ topics, languages }) => topics.length && language && !languages.includes(language))
    .map((word) => word.text)
  const own = plain(text)
    .split(' ')
    .filter((word) => !others.includes(word))
  return partsIn(own.join(' '))
}

const core = anyOf([
  'core|abs|abdominals?|trunk|midsection|six ?pack|(stomach|tummy|belly) (muscles|exercises)',
  'rumpf\\w*|bauch\\w*|korpermitte|tiefenmuskulatur',
  'brzuch\\w*|brzuszk\\w*|tulow\\w*|miesni\\w* glebok\\w*',
  'abdominales|abdomen|tronco|faja abdominal|barriga',
])
const grip = anyOf([
  'forearms?|(hand )?grip( strength)?|arm ?pump',
  'unterarme?n?|griff(kraft|starke)?|greifkraft|handkraft',
  'przedramion\\w*|chwyt\\w*|uscisk\\w*',
  'antebrazos?|agarre',
])

/** The parts of the body that a question wants to train: forearms are no whole arms then. */
export function partsToTrain(text: string): TrainedPart[] {
  const said = plain(text)
    .replace(/\b(nogach|nogami|udach)\b/g, 'nogi')
    .replace(/\b(rekach|rekami|ramionach)\b/g, 'rece')
  const muscles: TrainedPart[] = [
    ...(core.test(said) ? (['core'] as const) : []),
    ...(grip.test(said) ? (['grip'] as const) : []),
  ]
  const others = said.replace(new RegExp(grip.source, 'g'), ' ')
  // in Polish, exercises for the hands are those for the arms
  const arms = /\brece\b/.test(others) ? arm : []
  return [...new Set([...muscles, ...arms, ...partsNamed(others)])]
}

const exercising = anyOf([
  'exercises?|work ?outs?',
  '\\w*ubung(en)?',
  'cwiczeni\\w*',
  'ejercicios?',
])

/** "Good back exercises for the tuck?" */
export const asksExercises = (text: string) =>
  exercising.test(plain(text)) && partsToTrain(text).length > 0

/** All parts of a leg or an arm are named as one. */
export function partsText(parts: TrainedPart[], { say, list }: Formatter) {
  const limbs: { name: Texts; of: TrainedPart[] }[] = [
    { name: texts.legs, of: leg },
    { name: texts.arms, of: arm },
  ].filter(({ of }) => of.every((part) => parts.includes(part)))
  const others = parts.filter((part) => !limbs.some(({ of }) => of.includes(part)))
  return {
    parts: list([
      ...limbs.map(({ name }) => say(name)),
      ...others.map((part) => say(partNames[part])),
    ]),
  }
}
