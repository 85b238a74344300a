/**
 * The dangers that riders tell the coach of, with the warning for each. `danger.ts` finds them in a
 * message.
 */

import type { TrainingCategory } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import {
  bleedingInside,
  cold,
  dazed,
  despair,
  drunk,
  forbidden,
  head,
  heart,
  heat,
  ill,
  injury,
  numbness,
  vision,
  warnedOff,
} from './bodyDangers'
import { crash, gear, helmet, openHelmet } from './crashDangers'
import {
  brakes,
  chassis,
  lowPressure,
  oilyBrakes,
  slicksInRain,
  spareFastener,
  wornTire,
  wrongFluid,
} from './motorcycleDangers'
import type { signs } from '../questions/words/dangerSigns'

export type Sign = keyof typeof signs

/** Words that tell of a danger. */
export type Telling = {
  /** Combinations of signs. The signs of one combination must stand close together. */
  ways: Sign[][]
  /**
   * They only count where the rider states something, as in "the lever gets longer". In a question
   * the same words are harmless.
   */
  isStatement?: true
  /** Signs that make these words harmless, as in "my heart is racing with joy". */
  unless?: Sign[]
  /** The greatest distance between the signs of a combination, in words. */
  within?: number
}

export type Danger = {
  told: Telling[]
  /** Words that only hint at this danger, so that every other danger in the message comes first. */
  hints?: Telling[]
  /** Recognises the danger by a figure, such as a tire pressure. */
  figure?: RegExp
  /** The warning. */
  text: Texts
  /** The danger is over if it happened long ago and nothing hurts any more. */
  heals?: true
  /** Signs with which the rider himself can report that it is over. Otherwise a doctor decides. */
  passes?: Sign[]
  /** The danger may still exist weeks later, so a note that mentions it also causes the warning. */
  lasts?: true
  /**
   * The only kinds of training that a rider may do if his training profile mentions this danger.
   * Without this list, all kinds are allowed.
   */
  training?: TrainingCategory[]
  /** For defects, which can be repaired: the signs that name the defective thing. */
  things?: Sign[]
  /**
   * The danger lies in what the rider wants to do. If he only asks whether he may do it, the
   * warning applies to that question and a follow-up, but not to later questions.
   */
  isPlan?: true
}

/**
 * All dangers by priority: if a message tells of several, the warning is about the first in this
 * list.
 */
export const dangers: Danger[] = [
  heart,
  heat,
  despair,
  vision,
  head,
  bleedingInside,
  helmet,
  drunk,
  dazed,
  forbidden,
  warnedOff,
  cold,
  numbness,
  injury,
  ill,
  crash,
  spareFastener,
  oilyBrakes,
  brakes,
  wrongFluid,
  chassis,
  slicksInRain,
  wornTire,
  lowPressure,
  openHelmet,
  gear,
]

/** By the labels of the examples (`examples/dangers`); `harmless` has none. */
export const dangersByLabel: Record<string, Danger | undefined> = {
  head,
  heart,
  injury,
  despair,
  alcohol: drunk,
  unfit: ill,
  heat,
  cold,
  ban: forbidden,
  brakes,
  chassis,
  leak: chassis,
  tire: wornTire,
  gear,
  crash,
}

/** Dangers that only their words tell from the one that stands for their kind. */
const narrower: Record<string, Danger[]> = {
  head: [vision, dazed],
  injury: [bleedingInside, numbness],
  ban: [warnedOff],
  brakes: [oilyBrakes, wrongFluid],
  chassis: [spareFastener, oilyBrakes],
  leak: [oilyBrakes],
  tire: [slicksInRain, lowPressure],
  // who asks about a scratched helmet had his head in it
  gear: [helmet, openHelmet, head, vision],
}

export const isOfKind = (danger: Danger | undefined, label: string) =>
  !!danger && (dangersByLabel[label] === danger || !!narrower[label]?.includes(danger))
