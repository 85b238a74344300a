/**
 * Messages that ask for something of a motorcycle which no field holds: it gets its own sentence, and what else the message
 * asks its own answer. Read as a whole, such a message would get what is recorded of a neighbour.
 */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { purchaseOf } from './answers/bikeSheet'
import { namesOtherBike } from './answers/otherBikes'
import {
  howToDoIt,
  isNoted,
  type UnrecordedAsked,
  unrecordedOf,
  whyUnrecorded,
} from './answers/unrecorded'
import { isNamed as isFigureNamed } from './answers/bikeFigures/bikeFigure'
import { sheetFigures } from './answers/bikeFigures/sheetFigures'
import { unrecordedFigures } from './answers/bikeFigures/unrecordedFigures'
import { restUnclear } from './fallbackAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf, asksWhy } from './questions/askingHow'
import { isCourtesy } from './questions/courtesies'
import { asksItsPrice } from './questions/costsOfRiding'
import { longestUnderstood } from './questions/followUps'
import { type Names, namesOf } from './questions/namedRecords'
import { saysOther } from './questions/otherRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { spellBikes, spellBySize } from './questions/spelledBikes'
import { followsOn, thingsAskedIn, type ThingsAsked } from './questions/thingsAsked'
import type { Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/** "How do I check the valves?" */
const asksForSteps = anyOf([
  'how (do|can|should) (i|you|we|one)|how to',
  'wie (stell|spann|pruf|mess|wechs|mach|kontrollier|zieh)\\w* (ich|man)',
  'jak (sie )?(ustawic|naciagnac|sprawdzic|wymienic|zrobic|zmierzyc|wyregulowac)',
  'como (se )?(ajust|tens|cambi|mid|revis|hag|hac|comprueb)\\w*',
])

/** The motorcycles that a page is about: all of the rider's, if it is about none. */
function bikesOfPage(records: RiderRecords, formatter: Formatter, asked: CoachQuestion) {
  const parsed = parseQuestion(namesOf(records), '')
  const isOfRides = ['setup', 'session', 'event', 'tire'].includes(asked.category)
  const { motorcycle } = isOfRides ? scopeOf(records, formatter, asked, parsed).related : {}
  const own = asked.category === 'motorcycle' ? asked.id : motorcycle
  return own ? [own] : records.motorcycles().map(({ id }) => id)
}

/** What the messages before were about, if the last of them was about nothing else. */
const toldBefore = (known: Names, category: CoachQuestion['category'], before: string[]) =>
  before.reduce((told: ThingsAsked['asked'], text) => {
    if (isCourtesy(text)) return told
    const follows = followsOn(known, text) ? told : []
    const { asked, rest } = thingsAskedIn(known, { category, text }, follows)
    return rest ? [] : asked
  }, [])

const ofNextTime: Topic[] = ['next', 'due']

/** "And when again?" */
const asksNextTime = (known: Names, text: string) =>
  parseQuestion(known, text).words.some(
    ({ topics }) =>
      !topics.includes('filler') && topics.some((topic) => ofNextTime.includes(topic)),
  )

const namesAny = (text: string) =>
  [...unrecordedFigures, ...sheetFigures].some((thing) => isFigureNamed(thing, text))

/** "And the other one?", of a rider with two motorcycles. */
function otherThan(records: RiderRecords, text: string, bikes: string[]) {
  const others = records.motorcycles().filter(({ id }) => !bikes.includes(id))
  const isOther = parseQuestion(namesOf(records), text).words.some((word) =>
    saysOther.test(word.text),
  )
  return isOther && others.length === 1 ? others.map(({ id }) => id) : bikes
}

/** The replies to a message that asks for such things, in its order. `replyToRest` answers what else it asks. */
export async function unrecordedAsked(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  { before, replyToRest }: { before: string[]; replyToRest: (rest: string) => Promise<Reply> },
): Promise<Reply[] | undefined> {
  const isNamed = [question.text, ...before].some(namesAny)
  if (question.text.length > longestUnderstood || !isNamed || !records.sees('motorcycles'))
    return undefined
  const known = namesOf(records)
  const { category } = question
  const [text = '', ...earlier] = [question.text, ...before].map((said) =>
    spellBikes(known, spellBySize(known, said)),
  )
  const told = followsOn(known, text) ? toldBefore(known, category, earlier) : []
  const isFound = () =>
    told.some(({ thing, bikes }) =>
      (bikes.length ? bikes : bikesOfPage(records, formatter, question)).some((bikeId) =>
        isNoted(records, formatter, { thing, bikeId }),
      ),
    )
  if (told.length && asksWhy(text))
    return isFound()
      ? undefined
      : [{ kind: 'figure', goesOn: true, answer: () => whyUnrecorded(formatter) }]
  const { asked, rest, isFirst } = thingsAskedIn(known, { category, text }, told)
  if (!asked.length || namesOtherBike(known, text)) return undefined
  // one figure of the sheet alone has its own answer
  const things = new Set(asked.map(({ thing }) => thing))
  if (!rest && things.size === 1 && sheetFigures.some((figure) => things.has(figure)))
    return undefined
  const named = [asked, told].map((some) => some.flatMap(({ bikes }) => bikes))
  const meant = named.find((bikes) => bikes.length) ?? bikesOfPage(records, formatter, question)
  const others = otherThan(records, text, meant)
  const all = asked.flatMap(({ thing, bikes }) =>
    (bikes.length ? bikes : others).map((bikeId): UnrecordedAsked => ({ thing, bikeId })),
  )
  const different = all.filter(
    ({ thing, bikeId }, at) =>
      at === all.findIndex((one) => one.thing === thing && one.bikeId === bikeId),
  )
  const own: Reply = {
    kind: 'figure',
    answer: () =>
      asksForSteps.test(plain(text))
        ? howToDoIt(formatter)
        : unrecordedOf(records, formatter, different, asksNextTime(known, text)),
  }
  // "when were the valves done, and what did it cost?" asks for no other price
  if (!rest || asksItsPrice(plain(rest))) {
    // "what year is it, and what did I pay for it?" asks for the price of the motorcycle
    const isOfSheet = !!rest && asked.every(({ thing }) => sheetFigures.includes(thing))
    const bought = () => ({
      head: others.map((id) => purchaseOf(records.motorcycle(id), formatter)).join(' '),
    })
    return isOfSheet ? [own, { kind: 'figure', answer: bought }] : [own]
  }
  const reply = await replyToRest(rest)
  const isClear = reply.kind !== 'unknown' && !reply.isUnsure
  const other: Reply = isClear ? reply : { kind: 'figure', answer: () => restUnclear(formatter) }
  return isFirst ? [own, other] : [other, own]
}
