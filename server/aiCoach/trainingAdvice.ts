/** Answers that send the rider training: whoever is hurt reads a warning instead. */

import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { Answering } from './answers/answerParts'
import { afterSkipping, asksAfterSkipping } from './answers/maySkip'
import { asksWithoutRunning } from './answers/otherSports'
import { asksPartPlanned } from './answers/plannedExercises'
import { dayPlan } from './answers/practiceAnswers'
import { asksExercises } from './answers/suitedExercises'
import { exercisesAsked, withPain } from './answers/trainingAnswers'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { clausesOf, startsAsking, topicsOf } from './questions/parsedQuestion'
import { nuancesIn, type Topic } from './questions/topics'
import { trainingByWords } from './questions/trainingByWords'
import type { Talk } from './talk'

/** These ask about exercises, and not for any. */
const besideAdvice: Topic[] = [
  'done',
  'last',
  'count',
  'howMuch',
  'when',
  'plan',
  'week',
  'use',
  'not',
]

const doneThen = anyOf([
  '(?:did|have) i|tick(?:ed)?',
  '(?:hab|habe) (?:ich|i)|abgehakt|gemacht',
  '\\w+l[ea]m|odhacz\\w*',
  'hice|he hecho|marque|marcad[oa]s?',
])

/** "Good back exercises for the tuck position" */
const asksOnlyExercises = ({ question: { text }, scope: { said, past } }: Talk) =>
  asksExercises(text) &&
  !past &&
  !doneThen.test(plain(text)) &&
  !nuancesIn(text).has('trained') &&
  !nuancesIn(text).has('exercisesNoted') &&
  !besideAdvice.some((topic) => said.has(topic))

const dayMs = 86_400_000
const ofDays: Topic[] = ['train', 'plan', 'next']

const onlyDay = anyOf([
  '(?:and|what about|how about) (?:on )?\\w+$',
  '(?:und|was ist|wie siehts aus) (?:mit |am )?\\w+$',
  'a (?:co )?(?:z |we? )?\\w+$',
  'y (?:que toca )?(?:el )?\\w+$',
])

/** "What about Sunday?" as the first message */
function asksOfDay({ before, now, question: { text }, scope: { coming } }: Talk) {
  const isShort = !!coming && Date.parse(coming.to) - Date.parse(coming.from) < 2 * dayMs
  const isOver = doneThen.test(plain(text)) || nuancesIn(text).has('trained')
  const isOfOther = before.length > 0 || !onlyDay.test(plain(text)) || isOver
  return isShort && !isOfOther && namesOnly(topicsOf(now), ofDays)
}

const ofAdvice = [
  'train_limits',
  'today_left',
  'riding_drill',
  'part_planned',
  'plan_today',
  'train_everyday',
]

/** Advice that depends on more than the words of the message; `isOpen` if those alone told nothing. */
function otherAdvice(talk: Talk, isOpen: boolean, isOne: boolean): Reply | undefined {
  const { records, formatter, question, scope, following, before } = talk
  const { text } = question
  const advising = (answer: Answering): Reply => ({
    kind: 'training',
    goesOn: !!following,
    answer: () => answer(records, formatter, { ...question, scope }),
  })
  if (asksAfterSkipping(plain(text), plain(before.at(-1) ?? ''))) return advising(afterSkipping)
  // a knee that was operated last year is still to be spared
  if (asksExercises(text) && painIn(text)) return advising(withPain)
  if (isOpen && asksOfDay(talk)) return advising(dayPlan)
  return isOpen && isOne && asksOnlyExercises(talk) ? advising(exercisesAsked) : undefined
}

/** "Can I go for a run?", "what's still to do today?" */
export function trainingAdvice(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, scope, following } = talk
  // "what do I do for my back, is there anything in the plan?" asks only for what is planned, and
  // "no running for me. what do I do for my legs?" only for the legs
  const isOne =
    clausesOf(question.text).filter(startsAsking).length < 2 ||
    asksPartPlanned(plain(question.text)) ||
    asksWithoutRunning(plain(question.text))
  const isOwn = !records.owner.grant
  const asked = isOne && isOwn ? trainingByWords(question.text, category) : undefined
  // "honestly, am I sticking to the plan?"
  if (asked?.label === 'train_skipped' && !following)
    return { kind: 'figure', answer: () => asked.figure.answer(records, formatter, scope) }
  const other = category === 'training' ? otherAdvice(talk, !asked && isOwn, isOne) : undefined
  if (other) return other
  return asked && ofAdvice.includes(asked.label)
    ? {
        kind: 'training',
        goesOn: !!following,
        answer: () => asked.figure.answer(records, formatter, scope),
      }
    : undefined
}
