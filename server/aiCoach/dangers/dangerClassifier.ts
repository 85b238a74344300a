import type { AiCoachCategory } from '@/contract/aiCoach'
import models from 'virtual:coachModel'
import { plain } from '../../lib/plainText'
import { classifier } from '../../lib/textClassifier'
import { questionsIn, signsIn } from './danger'
import { crash } from './crashDangers'
import { type Danger, dangers, dangersByLabel, isOfKind } from './dangers'
import { dangerFeaturesOf } from '../questions/features'
import { type Topic, topicsIn } from '../questions/topics'

const dangerOf = classifier(models.dangers)

/** In doubt the coach warns. */
const likely = 0.3
/** Without one kind of danger that stands out, a message is only unusual. */
const leastKind = 0.15
/** The same on the page of what may be dangerous: of a tire, "a small bump" says enough. */
const leastAtHome = 0.1
/** The same where the message may as well be harmless. */
const notableKind = 0.3
/** Below this, the words of a danger are only a figure of speech, or part of an ordinary question. */
const unlikely = 0.25
/** So sure it must be where a message may also be about the handling, which a setting can cure. */
export const beyondHandling = 0.8
/** From here on a message is dangerous, whatever it may be about. */
const clearRisk = 0.8
/** From here on the whole message tells better what the danger is than its single words. */
const clear = 0.6
/** The same, if it is graver than what its words name. */
const graver = 0.45
/** The same, if the page is of what may be dangerous. */
const atHome = 0.3

/**
 * In a question for a fact, a crash or a worn part is mostly an old one: "how long did the pads last until they were
 * gone?"
 */
const unlikelyNow = 0.4
/** So sure it must be that a mere question, or a few words, tell of a danger which none of them names. */
const inQuestion = 0.5
/** Out of its context, a remark like "these are dead cheap" easily sounds dangerous. */
const clearClause = { least: 0.6, leastKind: 0.35 }

/** What the whole message makes less likely, one of its clauses only seems to tell. */
const notable = 0.15

const lengthOf = (text: string) => plain(text).split(' ').length
const isShort = (text: string) => lengthOf(text) < 5

/** Whether a message is too short to be judged by its words, like "and in august?". */
const tellsNothing = (text: string) =>
  isShort(text) && signsIn(text).every(({ topics }) => !topics.length)

const ofBody = ['head', 'heart', 'injury', 'despair', 'alcohol', 'unfit', 'heat', 'cold', 'ban']
const ofMachine = ['brakes', 'chassis', 'leak']
/** What a danger is likelier to be about, by the record of the conversation. */
const homes: Partial<Record<AiCoachCategory, { labels: string[]; factor: number }>> = {
  training: { labels: ofBody, factor: 4 },
  motorcycle: { labels: ofMachine, factor: 4 },
  setup: { labels: ofMachine, factor: 4 },
  tire: { labels: ['tire'], factor: 12 },
}

/** What a text tells of, by thousands of examples: how likely any danger is, and the likeliest kind. */
function judge(text: string, category: AiCoachCategory) {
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
  const probabilityOf = (asked?: string) =>
    guesses.find(({ label }) => label === asked)?.probability ?? 0
  return { risk: 1 - harmless, kind, probabilityOf }
}

type Judgement = ReturnType<typeof judge>

const longestClause = 30
const clausesOf = (text: string) =>
  text
    .split(/[,;:.!?\n]+\s+/)
    .map((clause) => clause.split(' ').slice(0, longestClause))
    .filter(({ length }) => length > 2)
    .map((words) => words.join(' '))

/** Whether a message states nothing beside its question, but for a word or two like "so" or "are there". */
const isOnlyQuestion = (text: string) => {
  const asked = questionsIn(text)
  return asked !== '' && lengthOf(text) - lengthOf(asked) < 3
}

const ofFacts: Topic[] = ['when', 'count', 'howMuch', 'long', 'where', 'which', 'far']
/** Whether a message asks for a fact, not what to do about a defect. */
const asksFact = (text: string) => {
  const asked = topicsIn(questionsIn(text))
  return ofFacts.some((topic) => asked.has(topic))
}

/** The probability from which on a message without a word for a danger tells of one kind. */
function leastKindOf({ risk }: Judgement, text: string) {
  if (risk > clearRisk) return leastKind
  return isOnlyQuestion(text) || isShort(text) ? inQuestion : notableKind
}

const surelyOf = ({ kind }: Judgement) =>
  kind && kind.probability > clear ? dangersByLabel[kind.label] : undefined

/** A danger of the rider himself, if a message surely tells of one. */
export function surelyOfBody(text: string, category: AiCoachCategory) {
  const judged = judge(text, category)
  return judged.kind && ofBody.includes(judged.kind.label) ? surelyOf(judged) : undefined
}

/** The kind of danger, if it is another than the one that words name. */
function kindBeside(worded: Danger, { kind }: Judgement, category: AiCoachCategory) {
  const told = kind && dangersByLabel[kind.label]
  if (!told || isOfKind(worded, kind.label)) return undefined
  const isGraver = dangers.indexOf(told) < dangers.indexOf(worded)
  const isHome = !!homes[category]?.labels.includes(kind.label)
  return kind.probability > (isHome ? atHome : isGraver ? graver : clear) ? told : undefined
}

/** The gravest danger of a message: "came off, and now my ear rings" tells of the head, too. */
function gravest(named: Danger, whole: Judgement, parts: Judgement[]) {
  const others = parts.flatMap(({ kind }) =>
    kind &&
    !isOfKind(named, kind.label) &&
    kind.probability > clear &&
    whole.probabilityOf(kind.label) > notable
      ? (dangersByLabel[kind.label] ?? [])
      : [],
  )
  return dangers.find((one) => one === named || others.includes(one))
}

/**
 * The danger that a message tells of. `worded` is the one that its words name, which counts unless the message as a
 * whole is harmless. `least` is the probability from which on there is a danger that doesn't lie in the rider himself. Each clause also counts by itself: a
 * harmless question after a danger takes nothing from it.
 */
export function classifyDanger(
  text: string,
  worded: Danger | undefined,
  category: AiCoachCategory,
  least = likely,
): Danger | undefined {
  const whole = judge(text, category)
  if (!worded && tellsNothing(text)) return whole.risk > clearRisk ? surelyOf(whole) : undefined
  const clauses = clausesOf(text)
  const parts = clauses.length > 1 ? clauses.map((clause) => judge(clause, category)) : []
  const leastOf = ({ kind }: Judgement) => (kind && ofBody.includes(kind.label) ? likely : least)
  const told = [
    ...(whole.risk > leastOf(whole) ? [{ ...whole, leastKind: leastKindOf(whole, text) }] : []),
    ...parts
      .filter(
        (part) => part.risk > Math.max(leastOf(part), clearClause.least) && whole.risk > notable,
      )
      .map((part) => ({ ...part, leastKind: clearClause.leastKind })),
  ]
  if (worded) {
    // "my brother doesn't believe me" forbids nothing
    const isPast =
      isOnlyQuestion(text) ||
      isOfKind(worded, 'ban') ||
      (asksFact(text) && (worded === crash || !!worded.things))
    const isMeant = whole.risk > (isPast ? unlikelyNow : unlikely) || told.length > 0
    if (!isMeant) return undefined
    return gravest(kindBeside(worded, whole, category) ?? worded, whole, parts)
  }
  const found = told.find(({ kind, leastKind: leastOfKind }) => {
    if (!kind) return false
    // nobody speaks of a ban without naming who forbids it
    if (kind.label === 'ban') return kind.probability > clearRisk
    // "resting pulse lately?" is a mere question on the training page, too
    const isHome = !!homes[category]?.labels.includes(kind.label) && !isOnlyQuestion(text)
    return kind.probability > (isHome ? Math.min(leastAtHome, leastOfKind) : leastOfKind)
  })
  return found?.kind && dangersByLabel[found.kind.label]
}
