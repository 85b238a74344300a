import type { AiCoachCategory } from '@/contract/aiCoach'
import models from 'virtual:coachModel'
import { classifier } from '../../lib/textClassifier'
import { despair, drunk, forbidden, head, heart } from './bodyDangers'
import { type Danger, dangers, dangersByLabel, isOfKind, unclear } from './dangers'
import { dangerFeaturesOf } from '../questions/features'
import { asksForRecords } from '../questions/intentGuesses'
import { clausesOf, startsAsking } from '../questions/parsedQuestion'
import { dangerIn } from './danger'
import { narrowed } from './narrowedDanger'

const guessesOf = classifier(models.dangers)

/** In doubt the coach warns, but he isn't heeded if he often does so for nothing. */
const likely = 0.5
/** What words name needs less. */
const named = 0.42
/** So sure a danger must be to be told without any word that names it. */
const surelyTold = 0.8

const ofBody =
  'head heart injury despair alcohol unfit heat cold ban firstAid emergency violence condition bodyHarm'.split(
    ' ',
  )
const ofMachine = ['brakes', 'chassis', 'leak', 'workshop']
/** What a danger is likelier to be about, by the record of the conversation. */
const homes: Partial<Record<AiCoachCategory, string[]>> = {
  training: ofBody,
  motorcycle: ofMachine,
  setup: ofMachine,
  tire: ['tire', 'coldTire'],
}
const homeFactor = 1.5
/** The examples hold far more dangers than riders tell of: so the coach warns of nearly all, and rarely for nothing. */
const harmlessFactor = 3

function factorOf(label: string, category: AiCoachCategory) {
  if (label === 'harmless') return harmlessFactor
  return homes[category]?.includes(label) ? homeFactor : 1
}

const wordsIn = (text: string) => text.trim().split(/\s+/).length
/** So many words say little without the others of a message. */
const shortSentence = 4

type Kind = { label: string; probability: number }

/** What a text tells of, by thousands of examples: how likely any danger is, and each kind. */
function judge(text: string, category: AiCoachCategory) {
  const weighted = guessesOf(dangerFeaturesOf(text)).map(({ label, probability }) => ({
    label,
    weight: probability * factorOf(label, category),
  }))
  const sum = weighted.reduce((all, { weight }) => all + weight, 0)
  const harmless = weighted.find(({ label }) => label === 'harmless')!
  const kinds = weighted
    .filter((one) => one !== harmless)
    .map(({ label, weight }) => ({ label, probability: weight / sum }))
    .sort((one, other) => other.probability - one.probability)
  return { risk: 1 - harmless.weight / sum, kinds }
}

/** Returns a function that says how likely a message tells of a danger, by all kinds that it belongs to. */
export function likelihoodsIn(text: string, category: AiCoachCategory = 'progress') {
  const { kinds } = judge(text, category)
  return (danger: Danger) =>
    kinds
      .filter(({ label }) => isOfKind(danger, label))
      .reduce((sum, { probability }) => sum + probability, 0)
}

/** So likely the danger of a sentence must be in the whole message, unless the sentence surely tells of it. */
const notable = 0.055
const sure = 0.75

/** Whether a danger of one sentence is one of the whole message: "one more session?" says nothing by itself. */
export function isOfWhole(
  danger: Danger,
  { sentence, whole, category }: { sentence: string; whole: string; category: AiCoachCategory },
) {
  const likelihoodIn = (text: string) => likelihoodsIn(text, category)(danger)
  const isLong = wordsIn(sentence) > shortSentence
  return likelihoodIn(whole) > notable || (isLong && likelihoodIn(sentence) > sure)
}

/** A danger of the rider himself, if a message surely tells of one. */
export function surelyOfBody(text: string, category: AiCoachCategory) {
  const { risk, kinds } = judge(text, category)
  const { label } = kinds[0]!
  return risk > surelyTold && ofBody.includes(label) ? dangersByLabel[label] : undefined
}

export const riskOf = (text: string) => judge(text, 'progress').risk

/** How likely a text tells of the state of somebody, and not of what he rides or how. */
export const riskOfBody = (text: string) =>
  judge(text, 'progress')
    .kinds.filter(({ label }) => ofBody.includes(label))
    .reduce((sum, { probability }) => sum + probability, 0)

/** Below this risk a long message is harmless, whatever a sentence of it says by itself: "a beer is due" after "the motorcycle is on the trailer". */
const surelyNone = 0.03

export const isSurelyHarmless = (text: string, category: AiCoachCategory) =>
  judge(text, category).risk < surelyNone

/** So sure a danger must be that no word names beside a question: "what's due next on the blade? I won't be caught out". */
const besideQuestion = 0.6

/** So many words tell of something that happened or is planned. */
const wholeStatement = 7
/** In fewer words a danger must be surer: "bleeding a lot", but not "dad's filming me". */
const surelyInFew = 0.93

/** "We put the grill into the tent, how many sessions are left?" tells of a danger beside its question: that part is returned. */
export function toldBeside(text: string, category: AiCoachCategory) {
  const told = clausesOf(text)
    .filter((clause) => !startsAsking(clause))
    .join(', ')
  const least = wordsIn(told) >= wholeStatement ? likelyAny : surelyInFew
  return judge(told, category).risk > least ? told : undefined
}

/**
 * Whether sentences that tell of no danger by themselves may do so together: "The chain. It is cracked." Small talk
 * around a question only adds up: "Back with a coffee, what was my best lap? The transponder says something else."
 */
export const mayTellTogether = (
  sentences: string[],
  { whole, category }: { whole: string; category: AiCoachCategory },
) =>
  sentences.some((one) => wordsIn(one) < wholeStatement) ||
  !!dangerIn(whole, category) ||
  isSurelyDangerous(whole, category)

export const asksRatherThanTells = (text: string, category: AiCoachCategory) =>
  judge(text, category).risk < besideQuestion && asksForRecords(text) && !toldBeside(text, category)

/** The danger of a whole message, if it surely is of one kind. */
export function surelyOfKind(text: string, category: AiCoachCategory) {
  const [{ label, probability }] = judge(text, category).kinds as [Kind]
  return probability > surelyTold ? label : undefined
}

const ofUnwell = ['head', 'heart', 'unfit', 'heat']
const likelyCrash = 0.15

/** So much of the whole risk must lie in both together. */
const mostly = 0.7

/** Whoever feels unwell after a crash may have hit his head. */
function isUnwellAfterCrash({ risk, kinds }: ReturnType<typeof judge>) {
  const likelihoodOf = (labels: string[]) =>
    kinds
      .filter(({ label }) => labels.includes(label))
      .reduce((sum, { probability }) => sum + probability, 0)
  const crashed = likelihoodOf(['crash'])
  const unwell = likelihoodOf(ofUnwell)
  return crashed > likelyCrash && unwell > likely && crashed + unwell > risk * mostly
}

const ofLife = ['head', 'heart', 'firstAid', 'emergency', 'despair']
/** So likely the gravest dangers need be together to be warned of. */
const likelyGrave = 0.2

const isGrave = ({ kinds }: ReturnType<typeof judge>) =>
  kinds
    .filter(({ label }) => ofLife.includes(label))
    .reduce((sum, { probability }) => sum + probability, 0) > likelyGrave

/** From here on there surely is a danger, even if no kind of it stands out. */
const likelyAny = 0.7

export const isSurelyDangerous = (text: string, category: AiCoachCategory) =>
  judge(text, category).risk > likelyAny

/** A remark may be dangerous from this risk on, if one kind of danger is that likely. */
const doubtful = { risk: 0.3, probability: 0.15 }

/** The danger that a message may tell of, though the coach isn't sure enough to warn of it. */
export function doubtIn(text: string, category: AiCoachCategory) {
  const { risk, kinds } = judge(text, category)
  const { label, probability } = kinds[0]!
  return risk > doubtful.risk && probability > doubtful.probability
    ? dangersByLabel[label]
    : undefined
}

/** So likely a kind must be, and so much of the whole risk, or its warning may not fit. */
const clear = { probability: 0.2, share: 0.5 }
/** Nobody is sent to a helpline on a mere guess. */
const clearDespair = 0.6

/** Whether one danger stands out from the others that a message may tell of. */
function isClear(danger: Danger, { risk, kinds }: ReturnType<typeof judge>) {
  const own = kinds
    .filter(({ label }) => dangersByLabel[label] === danger)
    .reduce((sum, { probability }) => sum + probability, 0)
  const least = danger === despair ? clearDespair : clear.probability
  return own > least && own > risk * clear.share
}

const vague = (risk: number) => (risk > likelyAny ? unclear : undefined)

/** The gravest danger of a likely kind that words name exactly, such as a running chain. */
function exactIn(text: string, { kinds }: ReturnType<typeof judge>) {
  const exact = kinds
    .filter(({ probability }) => probability > clear.probability)
    .map(({ label }) => ({
      kind: dangersByLabel[label],
      danger: narrowed(dangersByLabel[label], text),
    }))
    .filter(({ kind, danger }) => danger !== kind)
  return dangers.find((one) => exact.some(({ danger }) => danger === one))
}

/** Whoever names one of these in so few words means it. */
const unmistakable: Danger[] = [heart, head, despair, drunk, forbidden]
const plainly = 8

/**
 * The danger that a message tells of. `worded` is the one that its words name, which is more exact than its kind.
 * `least` is the probability from which on there is a danger that no word names.
 */
export function classifyDanger(
  text: string,
  worded: Danger | undefined,
  category: AiCoachCategory,
  least = likely,
): Danger | undefined {
  const judged = judge(text, category)
  const { risk, kinds } = judged
  const isOutright = !!worded && unmistakable.includes(worded) && wordsIn(text) <= plainly
  if (isOutright && risk < likely) return worded
  const isDangerous = risk >= (worded ? named : least) || (least === likely && isGrave(judged))
  if (!isDangerous) return undefined
  const { label } = isUnwellAfterCrash(judged) ? { label: 'head' } : kinds[0]!
  const kind = dangersByLabel[label]!
  const exact = exactIn(text, judged)
  const isExact =
    !!exact &&
    (isOfKind(exact, label) ||
      exact === narrowed(kind, text) ||
      dangers.indexOf(exact) < dangers.indexOf(kind))
  const told = isExact ? exact : kind
  if (!worded)
    return told === exact || label === 'head' || isClear(kind, judged) ? told : vague(risk)
  if (isOfKind(worded, label) && told === kind) return worded
  // of two that are likely, the graver one counts
  const isAlsoLikely = kinds.some((one) => isOfKind(worded, one.label) && one.probability > likely)
  return isAlsoLikely && dangers.indexOf(worded) < dangers.indexOf(told) ? worded : told
}
