/**
 * Recognises what general advice a message asks for, however it is put: "had a guy on my tail all session, do i just pull
 * over?" asks whether to let others past. The advice is then told as it stands, or as if it were asked for in plain words.
 */

import models from 'virtual:coachModel'
import type { Texts } from '../../lib/language'
import { classifier } from '../../lib/textClassifier'
import { featuresOf, nothingKnown } from './features'
import { brakes } from '../knowledge/brakes'
import { chassis } from '../knowledge/chassis'
import { clothing } from '../knowledge/clothing'
import { corners } from '../knowledge/corners'
import { engine } from '../knowledge/engine'
import { fitness } from '../knowledge/fitness'
import { gear } from '../knowledge/gear'
import { gearing } from '../knowledge/gearing'
import { geometry } from '../knowledge/geometry'
import { learning } from '../knowledge/learning'
import { mind } from '../knowledge/mind'
import { race } from '../knowledge/race'
import { recording } from '../knowledge/recording'
import { technique } from '../knowledge/technique'
import { tires } from '../knowledge/tires'
import { trackDay } from '../knowledge/trackDay'
import { workshop } from '../knowledge/workshop'
import { body } from './plainAdvice/body'
import { day } from './plainAdvice/day'
import { garage } from './plainAdvice/garage'
import { handling } from './plainAdvice/handling'
import { riding } from './plainAdvice/riding'
import { ridingOn } from './plainAdvice/ridingOn'

/** By the labels of the examples (`examples/advice`). */
const plainAdvice: Record<string, Record<string, Texts>> = {
  riding: { ...riding, ...ridingOn },
  day,
  body,
  garage,
  handling,
}

/** What is told at once, whatever the records say. */
const knowledge: Record<string, Record<string, Texts>> = {
  technique: { ...technique, ...corners },
  race: { ...race, ...trackDay },
  chassis: { ...chassis, ...geometry, ...gearing },
  tires: { ...tires, ...brakes },
  workshop: { ...workshop, ...engine },
  fitness: { ...fitness, ...mind },
  gear: { ...gear, ...clothing },
  learning: { ...learning, ...recording },
}

/** The label of all that asks for no general advice. */
const other = 'other'

const guessesOf = classifier(models.advice)

function textsOf(label: string) {
  const [group = '', name = ''] = label.split('/')
  return { group, name, told: knowledge[group]?.[name], asked: plainAdvice[group]?.[name] }
}

/** So likely it must be that a message asks for no figure. */
const surelyWanted = 0.95
/** So likely it may be about the body. */
const possiblyOfBody = 0.2

export type AdviceMeant = {
  group: string
  name: string
  /** The advice itself, in the words of the coach. */
  told?: Texts
  /** The plain question that asks for it. */
  asked?: Texts
  probability: number
  /** Whether the message surely asks for general advice, even if it isn't clear for which. */
  isWanted: boolean
  /** Whether it may ask for exercises or food. */
  isOfBody: boolean
}

/** The general advice that a message most likely means. */
export function adviceMeant(text: string): AdviceMeant {
  const guesses = guessesOf(featuresOf(nothingKnown, text))
  const likelihoodOf = (isMeant: (label: string) => boolean) =>
    guesses
      .filter(({ label }) => isMeant(label))
      .reduce((sum, { probability }) => sum + probability, 0)
  const advice = guesses.find(({ label }) => label !== other)!
  const meant = textsOf(advice.label)
  return {
    ...meant,
    // some ask for the same in the end
    probability: likelihoodOf(
      (label) =>
        label === advice.label || (!!meant.asked && textsOf(label).asked?.en === meant.asked.en),
    ),
    isWanted: likelihoodOf((label) => label !== other) > surelyWanted,
    isOfBody: likelihoodOf((label) => /^(body|fitness)\//.test(label)) > possiblyOfBody,
  }
}

/** So likely one kind of advice must be among all, if little tells that any is wanted. */
const hardlyOther = 0.8
const likelyMore = 0.6
const leastWanted = 5e-4
const possiblyWanted = 0.05

/**
 * The general advice that a follow-up asks for, after a message `before` that asked for some: "and how often do I lube it?"
 * doesn't say that it means any chain. One that `isWhole` may as well ask for a figure.
 */
export function moreAdviceMeant(
  text: string,
  { before, isWhole }: { before: string; isWhole: boolean },
): AdviceMeant | undefined {
  const sharesIn = (said: string) => {
    const advice = guessesOf(featuresOf(nothingKnown, said)).filter(({ label }) => label !== other)
    const sum = advice.reduce((all, { probability }) => all + probability, 0)
    return { sum, shares: new Map(advice.map((one) => [one.label, one.probability / sum])) }
  }
  const { sum, shares } = sharesIn(text)
  const both = sharesIn(`${before}, ${text}`).shares
  const weights = [...shares].map(([label, share]) => ({
    label,
    weight: share * Math.sqrt(1e-3 + both.get(label)!),
  }))
  const all = weights.reduce((total, { weight }) => total + weight, 0)
  if (isWhole && sum < possiblyWanted) return undefined
  const first = weights.reduce((most, one) => (one.weight > most.weight ? one : most))
  const probability = first.weight / all
  return probability > (sum > leastWanted ? likelyMore : hardlyOther)
    ? { ...textsOf(first.label), probability, isWanted: true, isOfBody: false }
    : undefined
}
