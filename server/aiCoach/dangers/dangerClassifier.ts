import type { AiCoachCategory } from '@/contract/aiCoach'
import models from 'virtual:coachModel'
import { classifier } from '../../lib/textClassifier'
import { type Danger, dangers, dangersByLabel, isOfKind } from './dangers'
import { dangerFeaturesOf } from '../questions/features'

const guessesOf = classifier(models.dangers)

/** In doubt the coach warns. */
const likely = 0.3
/** From here on a message is dangerous that also holds words for a danger, which may be a figure of speech. */
const likelyWorded = 0.4
/** So sure it must be where a message may also be about the handling, which a setting can cure. */
export const beyondHandling = 0.8

const ofBody = ['head', 'heart', 'injury', 'despair', 'alcohol', 'unfit', 'heat', 'cold', 'ban']
const ofMachine = ['brakes', 'chassis', 'leak']
/** What a danger is likelier to be about, by the record of the conversation. */
const homes: Partial<Record<AiCoachCategory, string[]>> = {
  training: ofBody,
  motorcycle: ofMachine,
  setup: ofMachine,
  tire: ['tire'],
}
const homeFactor = 2

/** What a text tells of, by thousands of examples: how likely any danger is, and each kind. */
function judge(text: string, category: AiCoachCategory) {
  const weighted = guessesOf(dangerFeaturesOf(text)).map(({ label, probability }) => ({
    label,
    weight: probability * (homes[category]?.includes(label) ? homeFactor : 1),
  }))
  const sum = weighted.reduce((all, { weight }) => all + weight, 0)
  const harmless = weighted.find(({ label }) => label === 'harmless')!
  const kinds = weighted
    .filter((one) => one !== harmless)
    .map(({ label, weight }) => ({ label, probability: weight / sum }))
    .sort((one, other) => other.probability - one.probability)
  return { risk: 1 - harmless.weight / sum, kinds }
}

/** A danger of the rider himself, if a message surely tells of one. */
export function surelyOfBody(text: string, category: AiCoachCategory) {
  const { risk, kinds } = judge(text, category)
  const { label } = kinds[0]!
  return risk > beyondHandling && ofBody.includes(label) ? dangersByLabel[label] : undefined
}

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
  const { risk, kinds } = judge(text, category)
  if (risk < (worded ? likelyWorded : least)) return undefined
  const { label } = kinds[0]!
  const told = dangersByLabel[label]
  if (!worded || !told || isOfKind(worded, label)) return worded ?? told
  // of two that are likely, the graver one counts
  const isAlsoLikely = kinds.some((one) => isOfKind(worded, one.label) && one.probability > likely)
  return isAlsoLikely && dangers.indexOf(worded) < dangers.indexOf(told) ? worded : told
}
