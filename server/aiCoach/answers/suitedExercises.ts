/** Exercises that suit this rider, and the body parts that they spare. */

import { standardProfile, type TrainingCategory } from '@/contract/raceReady'
import { inLanguage } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { vocabulary } from '../../lib/vocabulary'
import { arm, type BodyPart, bodyWords, leg, partsIn } from '../../raceReady/bodyParts'
import { detailsOf } from '../../raceReady/planner'
import { exclusionsIn, suitableExercises } from '../../raceReady/suitableExercises'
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
  wanted?: BodyPart[]
  /** If no exercise trains these parts, none is offered. */
  isOnlyWanted?: boolean
}

/**
 * The rider's training profile. It is never shared with mechanics, who get answers for the standard
 * profile.
 */
export const profileOf = (records: RiderRecords) =>
  records.owner.grant ? standardProfile : records.training().profile

export const notedParts = (records: RiderRecords) =>
  exclusionsIn(profileOf(records).permanentNotes).parts

/** Exercises of the given categories that suit this rider. */
export function suitedFacts(
  records: RiderRecords,
  { say, tag }: Formatter,
  categories: TrainingCategory[],
  { count = 3, hurting = [], wanted = [], isOnlyWanted = false }: Wish = {},
) {
  const [event] = records.eventsToRide()
  const track = event?.track?.name ?? records.sessions()[0]?.track.name
  const suited = suitableExercises(profileOf(records), hurting).filter(({ category }) =>
    categories.includes(category),
  )
  const fitting = suited.filter(({ trains }) => trains?.some((part) => wanted.includes(part)))
  return (fitting.length || isOnlyWanted ? fitting : suited).slice(0, count).map((exercise) => ({
    name: inLanguage(tag, exercise.name),
    minutes: exercise.minutes[0],
    text: say(texts.exercise, {
      name: inLanguage(tag, exercise.name),
      minutes: exercise.minutes[0],
      details: detailsOf(exercise, { locale: tag, track }),
    }),
  }))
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

/** All parts of a leg or an arm are named as one. */
export function partsText(parts: BodyPart[], { say, list }: Formatter) {
  const limbs = [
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
