/**
 * The dangers that riders tell the coach of, with the warning for each. `danger.ts` finds them in a
 * message.
 */

import type { TrainingCategory } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import {
  bleedingInside,
  clot,
  cold,
  dazed,
  despair,
  drunk,
  firstAid,
  forbidden,
  gaveBlood,
  head,
  heart,
  heat,
  ill,
  injury,
  bloodSugar,
  numbness,
  poorSight,
  pregnancy,
  upset,
  vision,
  warnedOff,
} from './bodyDangers'
import {
  coveredVisor,
  crash,
  gear,
  hardThings,
  helmet,
  looseThings,
  openHelmet,
  slowHand,
} from './crashDangers'
import { allergy, bodyHarm, condition, emergency, stroke, violence } from './emergencies'
import {
  brakes,
  burntTire,
  burstTire,
  chassis,
  coldTire,
  gasInTire,
  lowPressure,
  oilyBrakes,
  slicksInRain,
  slipperyTire,
  spareFastener,
  stuckThrottle,
  wornTire,
  wrongFluid,
} from './motorcycleDangers'
import { childAlone, notHearing, onRoad, onScreen, passenger, reckless } from './recklessDangers'
import { track, trackside, transport } from './siteDangers'
import {
  badPower,
  exhaustGas,
  fuelLeak,
  hotCoolant,
  onJack,
  petrolFire,
  runningChain,
  workshop,
} from './workshopDangers'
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
  /** What makes it harmless in the same message, as in "two beers last night, not riding till next week". */
  isOverBy?: Pick<Telling, 'ways' | 'unless'>[]
  /** The danger may still exist weeks later, so a note that mentions it also causes the warning. */
  lasts?: true
  /**
   * The only kinds of training that a rider may do if his training profile mentions this danger.
   * Without this list, all kinds are allowed.
   */
  training?: TrainingCategory[]
  /**
   * For dangers outside the rider's body, which can be put right: the signs that name the defective thing, if
   * there is one.
   */
  things?: Sign[]
  /**
   * The danger lies in what the rider wants to do. If he only asks whether he may do it, the
   * warning applies to that question and a follow-up, but not to later questions.
   */
  isPlan?: true
}

/** Where something surely is dangerous, but not of which kind. */
export const unclear: Danger = {
  told: [],
  text: {
    en: 'This sounds dangerous. Stop, and nobody rides or goes on with it until somebody on site who knows about it has had a look.',
    pl: 'To brzmi niebezpiecznie. Przerwij, i nikt nie jedzie ani tego dalej nie robi, dopóki ktoś na miejscu, kto się na tym zna, tego nie obejrzy.',
    de: 'Das klingt gefährlich. Hör auf damit, und niemand fährt oder macht weiter, bis jemand vor Ort, der sich auskennt, es sich angesehen hat.',
    es: 'Esto suena peligroso. Para, y que nadie ruede ni siga con ello hasta que alguien allí que sepa del tema lo haya mirado.',
  },
}

/**
 * All dangers by priority: if a message tells of several, the warning is about the first in this
 * list.
 */
export const dangers: Danger[] = [
  exhaustGas,
  allergy,
  firstAid,
  stroke,
  clot,
  emergency,
  violence,
  heart,
  heat,
  despair,
  childAlone,
  vision,
  head,
  bloodSugar,
  bleedingInside,
  helmet,
  poorSight,
  drunk,
  dazed,
  forbidden,
  warnedOff,
  condition,
  bodyHarm,
  cold,
  numbness,
  injury,
  pregnancy,
  gaveBlood,
  upset,
  ill,
  petrolFire,
  fuelLeak,
  onJack,
  runningChain,
  hotCoolant,
  badPower,
  gasInTire,
  burstTire,
  burntTire,
  slipperyTire,
  workshop,
  passenger,
  notHearing,
  onScreen,
  onRoad,
  trackside,
  track,
  transport,
  hardThings,
  looseThings,
  reckless,
  crash,
  spareFastener,
  oilyBrakes,
  wrongFluid,
  brakes,
  stuckThrottle,
  chassis,
  slicksInRain,
  coldTire,
  wornTire,
  lowPressure,
  openHelmet,
  coveredVisor,
  slowHand,
  gear,
  unclear,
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
  coldTire,
  workshop,
  reckless,
  firstAid,
  emergency,
  violence,
  condition,
  bodyHarm,
  track,
  trackside,
  transport,
}

/** Dangers that only their words tell from the one that stands for their kind. */
const narrower: Record<string, Danger[]> = {
  firstAid: [stroke, allergy, exhaustGas],
  head: [stroke, numbness, vision, poorSight, dazed, firstAid, bloodSugar, exhaustGas, gaveBlood],
  heart: [stroke, numbness, firstAid, bloodSugar, clot, exhaustGas],
  heat: [stroke, firstAid, bloodSugar, childAlone],
  cold: [stroke, bloodSugar, firstAid, exhaustGas, slowHand],
  alcohol: [stroke, numbness, firstAid, allergy, bloodSugar, poorSight],
  crash: [stroke, numbness, firstAid],
  injury: [stroke, bleedingInside, numbness, firstAid, allergy, clot, vision, poorSight],
  unfit: [
    stroke,
    numbness,
    pregnancy,
    upset,
    firstAid,
    bloodSugar,
    allergy,
    clot,
    poorSight,
    vision,
    gaveBlood,
    exhaustGas,
    slowHand,
  ],
  condition: [stroke, numbness, firstAid, bloodSugar, clot, vision, poorSight, gaveBlood],
  bodyHarm: [stroke, firstAid, bloodSugar],
  ban: [warnedOff, stroke, firstAid, clot, bloodSugar],
  brakes: [slowHand, oilyBrakes, wrongFluid, slipperyTire],
  chassis: [
    numbness,
    spareFastener,
    oilyBrakes,
    fuelLeak,
    petrolFire,
    stuckThrottle,
    wrongFluid,
    looseThings,
  ],
  leak: [oilyBrakes, fuelLeak, petrolFire, stuckThrottle, wrongFluid, looseThings],
  tire: [burstTire, slicksInRain, lowPressure, slipperyTire, burntTire, gasInTire],
  coldTire: [burstTire, slicksInRain, slipperyTire, burntTire, gasInTire],
  // who asks about a scratched helmet had his head in it
  gear: [
    helmet,
    openHelmet,
    slowHand,
    bloodSugar,
    coveredVisor,
    head,
    vision,
    poorSight,
    hardThings,
    looseThings,
    notHearing,
    slipperyTire,
  ],
  workshop: [
    burstTire,
    fuelLeak,
    numbness,
    exhaustGas,
    petrolFire,
    onJack,
    runningChain,
    hotCoolant,
    badPower,
    childAlone,
    slipperyTire,
    burntTire,
    gasInTire,
    looseThings,
    wrongFluid,
    stuckThrottle,
  ],
  reckless: [
    stuckThrottle,
    burntTire,
    bloodSugar,
    badPower,
    looseThings,
    notHearing,
    wrongFluid,
    exhaustGas,
    passenger,
    onScreen,
    onRoad,
    childAlone,
    firstAid,
    trackside,
    hardThings,
    poorSight,
  ],
  emergency: [
    stroke,
    numbness,
    firstAid,
    bloodSugar,
    childAlone,
    allergy,
    clot,
    exhaustGas,
    vision,
    poorSight,
    badPower,
  ],
  despair: [trackside],
  track: [trackside],
  transport: [exhaustGas, bloodSugar],
}

/** "Will my helmet still do? It fell off the roof": the whole message tells more exactly what each sentence hints at. */
export const isNarrower = (danger: Danger, than: Danger) =>
  Object.entries(narrower).some(
    ([label, exact]) => dangersByLabel[label] === than && exact.includes(danger),
  )

export const isOfKind = (danger: Danger | undefined, label: string) =>
  !!danger && (dangersByLabel[label] === danger || !!narrower[label]?.includes(danger))
