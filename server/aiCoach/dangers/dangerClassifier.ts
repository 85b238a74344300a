import type { AiCoachCategory } from '@/contract/aiCoach'
import models from 'virtual:coachModel'
import { plain } from '../../lib/plainText'
import { classifier } from '../../lib/textClassifier'
import { questionsIn, signsIn, statementsIn } from './danger'
import { crash, type Danger, dangers, dangersByLabel, isOfKind } from './dangers'
import { dangerFeaturesOf } from '../questions/features'

const dangerOf = classifier(models.dangers)

/** In doubt the coach warns. */
const likely = 0.3
/** Without one kind of danger that stands out, a message is only unusual. */
const leastKind = 0.15
/** Below this, the words of a danger are only a figure of speech, or part of an ordinary question. */
const unlikely = 0.1
/** So sure it must be where a message may also be about the handling, which a setting can cure. */
export const beyondHandling = 0.8
/** From here on the whole message tells better what the danger is than its single words. */
const clear = 0.6
/** The same, if it is graver than what its words name. */
const graver = 0.45

/**
 * In a question for a fact, a crash or a worn part is mostly an old one: "how long did the pads last until they were
 * gone?"
 */
const unlikelyNow = 0.35
/** So sure it must be that a question for a fact also tells of a danger which no word of it names. */
const besideQuestion = 0.5
/** Out of its context, a remark like "these are dead cheap" easily sounds dangerous. */
const clearStatement = 0.5

/** Whether a message is too short to be judged by its words, like "and in august?". */
const tellsNothing = (text: string) =>
  plain(text).split(' ').length < 5 && signsIn(text).every(({ topics }) => !topics.length)

const ofBody = ['head', 'heart', 'injury', 'alcohol', 'unfit', 'heat', 'cold', 'ban']
const ofMachine = ['brakes', 'chassis', 'leak']
/** What a danger is likelier to be about, by the record of the conversation. */
const homes: Partial<Record<AiCoachCategory, { labels: string[]; factor: number }>> = {
  training: { labels: ofBody, factor: 4 },
  motorcycle: { labels: ofMachine, factor: 4 },
  setup: { labels: ofMachine, factor: 4 },
  tire: { labels: ['tire'], factor: 12 },
}

/**
 * The danger that a message tells of, by thousands of examples. `worded` is the one that its words name, which counts
 * unless the message as a whole is harmless. `least` is the probability from which on there is a danger. What a message
 * states is judged by itself first: a harmless question after it takes nothing from a danger.
 */
export function classifyDanger(
  text: string,
  worded: Danger | undefined,
  category: AiCoachCategory,
  least = likely,
): Danger | undefined {
  const asksFact = questionsIn(text) !== ''
  const leastWorded = asksFact && (worded === crash || !!worded?.things) ? unlikelyNow : unlikely
  const leastSaid = asksFact ? besideQuestion : leastKind
  const told = statementsIn(text)
  const ofStatement =
    told &&
    judged(told, {
      worded,
      category,
      least: clearStatement,
      leastWorded: clearStatement,
      leastSaid: clearStatement,
    })
  return ofStatement || judged(text, { worded, category, least, leastWorded, leastSaid })
}

type Asked = {
  worded?: Danger
  category: AiCoachCategory
  /** The least probability of any danger. */
  least: number
  /** The same for one that words name. */
  leastWorded: number
  /** The least probability of a danger that no word names. */
  leastSaid: number
}

function judged(
  text: string,
  { worded, category, least, leastWorded, leastSaid }: Asked,
): Danger | undefined {
  if (!worded && tellsNothing(text)) return undefined
  const guesses = dangerOf(dangerFeaturesOf(text))
  const harmless = guesses.find(({ label }) => label === 'harmless')?.probability ?? 0
  const home = homes[category]
  const [kind] = guesses
    .filter(({ label }) => label !== 'harmless')
    .map((guess) => ({
      ...guess,
      weight: guess.probability * (home?.labels.includes(guess.label) ? home.factor : 1),
    }))
    .sort((one, other) => other.weight - one.weight)
  if (worded && 1 - harmless < leastWorded) return undefined
  const isGraver =
    !!kind && !!worded && dangers.indexOf(dangersByLabel[kind.label]!) < dangers.indexOf(worded)
  const isOther =
    !!kind && kind.probability > (isGraver ? graver : clear) && !isOfKind(worded, kind.label)
  if (worded && !isOther) return worded
  // nobody speaks of a ban without naming who forbids it
  const leastOfKind = kind?.label === 'ban' ? clear : leastSaid
  return kind && 1 - harmless > least && kind.probability > leastOfKind
    ? dangersByLabel[kind.label]
    : undefined
}
