/** An answer of another kind than the question asks for is none: the next likely meaning that tells it takes its place. */

import { type Answer, factsOf } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { bikeName } from './answers/recordNames'
import { tireName } from './answers/tireRecords'
import { possibly, unanswered } from './fallbackAnswers'
import { type Formatter, withoutYesOrNo } from './formatter'
import { isEnd, type KindAsked, kindsAsked, tellsKind } from './kindsAsked'
import { replyWith } from './meanings'
import { classifyIntent } from './questions/intentClassifier'
import { askedLast, clausesOf, startsAsking } from './questions/parsedQuestion'
import { sure } from './questions/sureness'
import { allowed } from './allowed'
import type { RiderRecords } from './riderRecords'
import { type Talk, talkOf } from './talk'

/** What is less likely isn't even mentioned. */
const possible = 0.12
const mostMentioned = 2

/** In the words of the answers: "no crash is noted", but not that a tire must not be ridden. */
const tellsNone =
  /(?<!\p{L})(no(?! ruedes)|not(?! ride)|isn[’']t|don[’']t|nothing|never|kein\p{L}*|nicht(?! mehr damit)|nichts|nie(?! jed)|nigdy|brak|sin anotar|żad\p{L}+|ning\p{L}+|nada|nunca)(?!\p{L})/iu

/** The advice to turn a setting, in the words of the answers. */
const oneClick = /one click|einen Klick|jeden klik|un clic/

/** "Close the rebound by one click", "how many clicks?", "up or down?": the step that was just told is meant. */
const stepTold = (kinds: KindAsked[], lastAnswer = '') =>
  kinds.every((kind) => kind === 'clicks' || kind === 'way')
    ? lastAnswer
        .split('\n')
        .findLast((line) => oneClick.test(line))
        ?.replace(/^\*\*[^*:]+:\*\* /, '')
        .replaceAll('**', '')
    : undefined

/** Which of the things that a question asks for an answer leaves open. */
function openOf(
  records: RiderRecords,
  formatter: Formatter,
  { kinds, isFollowUp }: { kinds: KindAsked[]; isFollowUp: boolean },
) {
  const names = {
    motorcycles: records.allMotorcycles().flatMap((one) => [bikeName(one), one.bikeModel]),
    tires: records.tires().flatMap((one) => [tireName(one), one.model]),
  }
  return (answer: Answer, isUnsure = false) => {
    const { facts = [], also = [] } = answer
    const all = isUnsure && facts.length ? facts : [answer, ...also].map(({ head }) => head)
    const heads = all.map((head) => withoutYesOrNo(head || '')).join(' ')
    const told = { heads, text: factsOf(answer, formatter), isFollowUp, names }
    return tellsNone.test(heads) ? [] : kinds.filter((kind) => !tellsKind(kind, told))
  }
}

/** The answers to what else a question may mean, if they tell what it asks for. */
async function othersMeant(talk: Talk, isAnswer: (answer: Answer) => boolean) {
  const { known, question, category, now, earlier, following } = talk
  const parsed = following ? askedLast(earlier.at(-1) ?? now, now) : now
  const others: (Answer & { isSure: boolean })[] = []
  for (const guess of classifyIntent(known, question.text, category)) {
    if (guess.probability < possible || others.length === mostMentioned) break
    const reply = replyWith(talk, parsed, guess)
    if (reply?.kind !== 'figure') continue
    const answer = await allowed(talk, reply)
    if (isAnswer(answer)) others.push({ ...answer, isSure: guess.probability >= sure })
  }
  return others
}

const joins = /(\S+\s+){3}(and|und|oraz|y|[ia] (ile|jak\p{L}*|co|kt\p{L}+|kiedy|gdzie))\s/iu

/** Of "what pressures did I have, and my best lap?" one part may be answered. */
const asksMore = (text: string) =>
  joins.test(text) || clausesOf(text).filter(startsAsking).length > 1

type Asked = {
  asks: CoachQuestion
  /** The rider's earlier messages. */
  before: string[]
  /** What the coach answered to them. */
  answers: string[]
  /** The answer only tells what the question may mean. */
  isUnsure: boolean
}

/** What a question gets whose answer doesn't tell what it surely asks for; undefined if it does. */
export async function insteadOfOtherKind(
  records: RiderRecords,
  formatter: Formatter,
  { asks, before, answers, isUnsure }: Asked,
  answer: Answer,
): Promise<Answer | undefined> {
  const kinds = kindsAsked(asks.text, asks.category)
  if (!kinds.length || answer.isWarning || (answer.isGeneral && !isUnsure)) return undefined
  const openIn = openOf(records, formatter, { kinds, isFollowUp: before.length > 0 })
  const open = openIn(answer, isUnsure)
  const isPartly = (open.length < kinds.length || asksMore(asks.text)) && !open.some(isEnd)
  if (!open.length || isPartly) return undefined
  const step = stepTold(kinds, answers.at(-1))
  if (step) return { head: step }
  const talk = await talkOf(records, formatter, asks, { said: before, answers, dangers: [] })
  const others = await othersMeant(talk, (other) => !openIn(other).length)
  if (others[0]?.isSure) return others[0]
  return others.length
    ? possibly(others, formatter)
    : unanswered(asks.text, talk.now, talk.scope, formatter)
}
