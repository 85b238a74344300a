/** Tells in which of many dangerous situations somebody is, so that the warning says exactly what to do. */

import models from 'virtual:coachModel'
import type { Texts } from '../../lib/language'
import { classifier } from '../../lib/textClassifier'
import { dangerFeaturesOf } from '../questions/features'
import { despair, firstAid, head, heart } from './bodyDangers'
import { dangerIn } from './danger'
import { likelihoodsIn } from './dangerClassifier'
import { type Danger, dangers, dangersByLabel, isOfKind, unclear } from './dangers'
import { allergy, emergency, stroke } from './emergencies'
import { situationByWords, surelyByWords } from './situationByWords'
import { situations } from './situations/situations'
import { withoutOldInjuries } from './toldStories'
import { emergencies } from './warnings'
import { exhaustGas, petrolFire } from './workshopDangers'

export type Situation = {
  /** The danger of which it is a case. */
  of: Danger
  /** The warning. */
  text: Texts
  /** It lets the rider go on, with care: only whoever surely is in it may hear that first. */
  goesOn?: true
}

const guessesOf = classifier(models.situations)

/**
 * So likely a situation must be to say more than its danger, so much likelier if it is a case of another one, and
 * surer still if it takes the place of a grave one.
 */
const likely = { own: 0.5, other: 0.6, sure: 0.8 }

const isAlike = (one: Danger, other: Danger) =>
  Object.keys(dangersByLabel).some((label) => isOfKind(one, label) && isOfKind(other, label))

const gravest = [emergency, firstAid, stroke, allergy, heart, head]

function leastFor(danger: Danger, { of }: Situation) {
  if (danger === of) return likely.own
  // whoever wants to die may say where he stands
  if (danger === despair) return 1
  // and whoever naps beside a running generator, what it is for
  if (danger === exhaustGas && of !== petrolFire) return 1
  if (gravest.includes(danger)) return emergencies.includes(of) ? likely.other : likely.sure
  return danger === unclear || isAlike(danger, of) ? likely.own : likely.other
}

/** The others are too unlikely. */
const mostGuesses = 12
/** So likely any danger is, even if nothing speaks for it. */
const leastDanger = 0.02

/** Each situation is as likely as what is told of it and of its danger make it together. */
function situationsIn(text: string, danger: Danger) {
  const likelihoodOf = likelihoodsIn(text)
  const guesses = guessesOf(dangerFeaturesOf(text))
    .slice(0, mostGuesses)
    .map(({ label, probability }) => {
      const situation = situations[label]
      const weight = probability * (likelihoodOf(situation?.of ?? danger) + leastDanger)
      return { situation, weight }
    })
  const sum = guesses.reduce((all, { weight }) => all + weight, 0)
  return guesses
    .map(({ situation, weight }) => ({ situation, probability: weight / sum }))
    .sort((one, other) => other.probability - one.probability)
}

/** So likely each of several situations is in a message that tells of them all. The gravest counts, but none of another danger. */
const told = 0.4

/** The danger of which several situations are cases that are likely only together: petrol near a cigarette or a hot engine. */
function sharedDanger(danger: Danger, guesses: ReturnType<typeof situationsIn>) {
  const likelihoodOf = (one: Danger) =>
    guesses
      .filter(({ situation }) => situation?.of === one)
      .reduce((sum, { probability }) => sum + probability, 0)
  return guesses
    .flatMap(({ situation }) => situation ?? [])
    .find((one) => danger !== unclear && likelihoodOf(one.of) > leastFor(danger, one))?.of
}

const inGeneral = (danger: Danger): Situation => ({ of: danger, text: danger.text })

type Guesses = ReturnType<typeof situationsIn>

/** So likely a situation must be in which nobody may go on, to count before one in which he may. */
const notable = 0.1

const strictnessOf = (guesses: Guesses) =>
  guesses.reduce(
    (sum, { situation, probability }) => (situation?.goesOn ? sum : sum + probability),
    0,
  )

/** What the examples find in a message. */
function likeliestOf(guesses: Guesses, danger: Danger): Situation {
  const likeliest = guesses[0]?.situation
  if (!likeliest || guesses[0]!.probability <= leastFor(danger, likeliest))
    return inGeneral(sharedDanger(danger, guesses) ?? danger)
  if (likeliest.goesOn && strictnessOf(guesses) > notable) return inGeneral(likeliest.of)
  const others = guesses
    .filter(({ probability }) => probability > told)
    .flatMap(({ situation }) => situation ?? [])
    .filter((one) => leastFor(danger, one) === likely.own)
  const gravity = ({ of }: Situation) => dangers.indexOf(of)
  return [likeliest, ...others].toSorted((one, other) => gravity(one) - gravity(other))[0]!
}

/** From here on a warning needs no other beside it. */
const certain = 0.95
/** So likely another situation must be to be told beside an uncertain one: by itself, and for each part of the likeliest. */
const possible = { least: 0.1, share: 0.5 }
/** The same if words name its danger, and another one is told. */
const possiblyNamed = 0.02

/** They are told by words alone, and say all that matters: what is like them would only repeat it. */
const complete = [
  'shockOpened',
  'forkOilOnBrake',
  'petrolByStove',
  'pressureTooLow',
  'headacheAfterFall',
  'helmetAfterFall',
  'tiredMechanic',
  'headWorse',
  'heatStroke',
  'cordsShow',
  'strongPainkiller',
  'damperOff',
  'damperWanted',
  'brakeFluidOld',
  'drinksTonight',
  'nightDrive',
  'toppledFromJack',
  'backProtectorCracked',
  'legNumb',
].map((label) => situations[label]?.text)

/** What helps in the one harms in the other. */
const opposites = [
  ['lowSugar', 'highSugar'],
  ['lowSugar', 'insulinMissing'],
  ['cableWet', 'warmersUnwatched'],
].map((labels) => labels.map((label) => situations[label]?.text))

const areOpposite = (one: Texts, other: Texts) =>
  opposites.some((texts) => texts.includes(one) && texts.includes(other))

/**
 * What a message may tell of instead: the situation that is likelier than the one told, or one that is nearly as likely.
 * A far-fetched one would only make the rider doubt the first.
 */
function othersIn(guesses: Guesses, said: Situation, text: string): Situation[] {
  if (complete.includes(said.text)) return []
  const least = Math.max(possible.least, (guesses[0]?.probability ?? 0) * possible.share)
  const worded = dangerIn(text)
  const isWorded = (one?: Situation) => !!one && one.of === worded && one.of !== said.of
  const others = guesses
    .filter(
      ({ situation, probability }) =>
        probability > least || (probability > possiblyNamed && isWorded(situation)),
    )
    .flatMap(({ situation }) => situation ?? [])
    .filter(({ text }) => text !== said.text && !areOpposite(said.text, text))
    // whoever must stop would take "or do you mean this?" for a way out
    .filter(({ goesOn }) => !goesOn || said.goesOn)
  const isCertain = guesses[0]?.situation === said && guesses[0].probability > certain
  return isCertain ? [] : others.slice(0, said.text === said.of.text ? 2 : 1)
}

/**
 * The warnings of a danger: the first is as exact as the message that tells of it. If that leaves a doubt, what else
 * may be meant follows. What is felt after a fall has its own.
 */
export function warningsOf(danger: Danger, message: string): [Texts, ...Texts[]] {
  // "broke my collarbone in 2019, and my brakes are soft" tells of the brakes
  const text = withoutOldInjuries(message) || message
  if (!text.trim() || !dangers.includes(danger)) return [danger.text]
  const guesses = situationsIn(text, danger)
  const guessed = likeliestOf(guesses, danger)
  // sure words name a case better than examples do, but for what cannot wait
  const sure = situations[surelyByWords(text) ?? '']
  const isGraver = gravest.includes(guessed.of) && !(sure && gravest.includes(sure.of))
  const named = situations[situationByWords(text, guessed.of) ?? '']
  const said = named ?? (isGraver ? undefined : sure) ?? guessed
  // nobody in despair is asked what he means
  const others = danger === despair || said.of === despair ? [] : othersIn(guesses, said, text)
  return [said.text, ...others.map((other) => other.text)]
}

export const warningOf = (danger: Danger, message: string) => warningsOf(danger, message)[0]
