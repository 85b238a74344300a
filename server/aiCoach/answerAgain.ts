/**
 * The same answer twice in a row is none: "by how much?" gets the difference of what was told, and what can't be told
 * from it the honest word that it wasn't understood.
 */

import { type Answer, factsOf } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { unanswered } from './fallbackAnswers'
import { asSentence, type Formatter } from './formatter'
import { type KindAsked, kindsAsked, tellsKind } from './kindsAsked'
import { type Reply, replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { moreOfIt } from './questions/followingOf'
import { classifyIntent } from './questions/intentClassifier'
import { unitAsked } from './questions/otherUnit'
import { sure } from './questions/sureness'
import { nuancesIn, type Part, partsOf, type Topic, topicsIn } from './questions/topics'
import { allowed } from './allowed'
import { asksNextWork } from './reply'
import type { RiderRecords } from './riderRecords'
import { type Talk, talkOf } from './talk'
import {
  asksDifferenceTold,
  differenceTold,
  mayAskDifference,
  tellsDifference,
  tellsGap,
} from './toldFigures'

const asSaid: Texts = {
  en: 'As I said just now.',
  pl: 'Tak jak przed chwilą.',
  de: 'Wie eben gesagt.',
  es: 'Como te acabo de decir.',
}

const again = anyOf([
  'again|repeat|once more|sure|really|seriously|what was (it|that)',
  'noch ?mal\\w*|wiederhol\\w*|sicher|echt|wirklich|ernsthaft',
  'jeszcze raz|powtorz\\w*|na pewno|naprawde|serio',
  'otra vez|de nuevo|repite\\w*|seguro|de verdad|en serio',
])

const howLong = anyOf([
  'how long',
  'wie lange?',
  'jak dlugo|ile (to )?trwa',
  'cuanto (dura|se tarda|tiempo)',
])

const mostShared = 0.7

/** Whether a message asks the last question once more, in whatever order of words. */
function isRepetition(text: string, last = '') {
  const words = plain(text).split(' ')
  const said = new Set(plain(last).split(' '))
  const shared = words.filter((word) => said.has(word)).length
  return again.test(plain(text)) || (words.length > 2 && shared / words.length >= mostShared)
}

/** What stands out in an answer. */
const headOf = (answer: string) =>
  plain((/^\*\*(.+?)\*\*/.exec(answer)?.[1] ?? answer).replaceAll('\\', ''))

const takesTime = (text: string) => nuancesIn(text).has('takesTime') || howLong.test(plain(text))
/** "In which direction?", "how far?" */
const stepAsked = anyOf([
  '(which|what) (way|direction)|how (far|many clicks|much)',
  'welche[rn]? richtung|wohin|wie (weit|viele? klicks?)',
  '(ktora|jaka|ktorym|jakim) (strone|kierunku)|ile klik\\w*|o ile',
  '(que|cual) (lado|sentido|direccion)|cuant[oa]s? (clics?|vueltas?)|cuanto',
])
const stepTold = anyOf([
  'one click|half a turn',
  'einen klick|halbe umdrehung',
  'jeden klik|pol obrotu',
  'un clic|media vuelta',
])
const amounts: Topic[] = ['count', 'howMuch']
const none =
  /(?<!\p{L})(no|not|nothing|never|kein\p{L}*|nicht|nichts|nie|brak|żad\p{L}+|ning\p{L}+|nada|nunca|sin)(?!\p{L})/iu

/** "And km?" after "7 laps, 38 km", "how many?" after a number, "front or rear?" after a front part, or whatever there is none of. */
function tellsAsked({ text, category }: CoachQuestion, head: string) {
  const kinds: KindAsked[] = kindsAsked(text, category)
  const told = { heads: head, text: head, isFollowUp: true, names: { motorcycles: [], tires: [] } }
  if (none.test(head) || (kinds.length && kinds.every((kind) => tellsKind(kind, told)))) return true
  if (asksDifferenceTold(text)) return tellsDifference(head)
  // "what time?", "until when?"
  if (moreOfIt.test(plain(text).trim())) return /\d/.test(head)
  if (takesTime(text)) return /\d min/.test(head)
  const said = [...topicsIn(text)]
  const inHead = topicsIn(head)
  const ofPart = (part: Part) => said.filter((topic) => partsOf([topic]).includes(part))
  // "front or rear?" has one answer
  const ends = ofPart('end')
  const things = [...ofPart('thing'), ...ofPart('heat')].filter((topic) => !ends.includes(topic))
  if (!ends.length && !things.length)
    return said.some((topic) => amounts.includes(topic)) && /\d/.test(head)
  return (
    (!ends.length || ends.some((topic) => inHead.has(topic))) &&
    things.every((topic) => inHead.has(topic))
  )
}

type Asked = {
  asks: CoachQuestion
  /** The rider's earlier messages. */
  before: string[]
  /** What the coach answered to them. */
  answers: string[]
  kind: Reply['kind']
  isUnsure: boolean
}

/** Whether the same answer is what the follow-up asks for by itself, or of a place that it names: "and at Brno?" */
async function isMeant(talk: Talk, answer: Answer) {
  const { known, question, category, now, following } = talk
  // a question by itself has that answer, whatever was told before
  if (!following || following === 'otherwise' || asksNextWork(now)) return true
  if (tellsAsked(question, answer.head)) return true
  // an advice tells its step again
  if (
    stepAsked.test(plain(question.text)) &&
    stepTold.test(plain(`${answer.head} ${answer.next ?? ''}`))
  )
    return true
  if (now.named.place && answer.head.includes(now.named.place.name)) return true
  const [own] = classifyIntent(known, question.text, category)
  const reply = own && own.probability > sure ? replyWith(talk, now, own) : undefined
  return reply?.kind === 'figure' && (await allowed(talk, reply)).head === answer.head
}

/** What a follow-up gets instead of the answer before it; undefined if it has an answer of its own. */
export async function insteadOfAgain(
  records: RiderRecords,
  formatter: Formatter,
  { asks, before, answers, kind, isUnsure }: Asked,
  answer: Answer,
): Promise<Answer | undefined> {
  const last = answers.at(-1)
  if (!last || answer.isWarning) return undefined
  const looksBack = kind === 'figure' || kind === 'review'
  const isSame =
    !isUnsure &&
    kind !== 'unknown' &&
    (looksBack
      ? headOf(last) === headOf(answer.head)
      : plain(last).startsWith(plain(factsOf(answer, formatter))))
  const talk = isSame
    ? await talkOf(records, formatter, asks, { said: before, answers, dangers: [] })
    : undefined
  if (talk && isRepetition(asks.text, before.at(-1))) return undefined
  const isShare = unitAsked(asks.text) === 'percent'
  const asksGap = talk ? mayAskDifference(asks.text) : asksDifferenceTold(asks.text)
  const isTold = talk ? tellsDifference(answer.head) : tellsGap(answer)
  const gap =
    isShare || (asksGap && !isTold)
      ? differenceTold(records, formatter, answers, { questions: before.slice(-2), isShare })
      : undefined
  if (gap || !talk) return gap
  return (await isMeant(talk, answer))
    ? {
        ...answer,
        head: asSentence(answer.head),
        more: [answer.more, formatter.say(asSaid)].filter(Boolean).join(' '),
      }
    : unanswered(asks.text, talk.now, talk.scope, formatter)
}
