/** Tells in which of many dangerous situations somebody is, so that the warning says exactly what to do. */

import models from 'virtual:coachModel'
import type { Texts } from '../../lib/language'
import { classifier } from '../../lib/textClassifier'
import { dangerFeaturesOf } from '../questions/features'
import { despair, firstAid, heart } from './bodyDangers'
import { mayTellOf } from './dangerClassifier'
import { type Danger, dangers, dangersByLabel, isOfKind, unclear } from './dangers'
import { allergy, emergency, stroke } from './emergencies'
import { situations } from './situations/situations'
import { emergencies } from './warnings'

export type Situation = {
  /** The danger of which it is a case. */
  of: Danger
  /** The warning. */
  text: Texts
}

const guessesOf = classifier(models.situations)

/** So likely a situation must be to say more than its danger, and so much likelier if it is a case of another one. */
const likely = { own: 0.5, other: 0.85 }

const isAlike = (one: Danger, other: Danger) =>
  Object.keys(dangersByLabel).some((label) => isOfKind(one, label) && isOfKind(other, label))

/** Only what is as grave takes their place. */
const gravest = [emergency, firstAid, stroke, allergy, heart]

function leastFor(danger: Danger, { of }: Situation, text: string) {
  if (danger === of) return likely.own
  // whoever wants to die may say where he stands
  if (danger === despair) return 1
  if (gravest.includes(danger)) return emergencies.includes(of) ? likely.other : 1
  if (danger === unclear || isAlike(danger, of)) return likely.own
  return mayTellOf(of, text) ? likely.other : 1
}

/** So likely each of several situations is in a message that tells of them all; the gravest counts. */
const told = 0.25

/** The warning of a danger, as exact as the message that tells of it. What is felt after a fall has its own. */
export function warningOf(danger: Danger, text: string): Texts {
  const guesses = dangers.includes(danger) ? guessesOf(dangerFeaturesOf(text)) : []
  const likeliest = guesses[0] && situations[guesses[0].label]
  if (!likeliest || guesses[0]!.probability <= leastFor(danger, likeliest, text)) return danger.text
  const all = guesses
    .filter(({ probability }) => probability > told)
    .flatMap(({ label }) => situations[label] ?? [])
    .filter((one) => leastFor(danger, one, text) < 1)
  const gravity = ({ of }: Situation) => dangers.indexOf(of)
  return all.toSorted((one, other) => gravity(one) - gravity(other))[0]!.text
}
