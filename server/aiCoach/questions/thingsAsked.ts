/** Finds out what a message asks of a motorcycle that no field holds, and what else it asks. */

import { plain } from '../../lib/plainText'
import type { CoachQuestion } from '../answers/answerParts'
import { partKindsIn } from '../answers/partAnswers'
import { type BikeFigure, isNamed } from '../answers/bikeFigures/bikeFigure'
import { besideSheet, sheetFigures } from '../answers/bikeFigures/sheetFigures'
import { unrecordedFigures } from '../answers/bikeFigures/unrecordedFigures'
import { bikesIn } from '../twoBikes'
import { anyOf } from './askingHow'
import { isCourtesy } from './courtesies'
import { followingOf } from './followingOf'
import type { Names } from './namedRecords'
import { ofMoney } from './ofMoney'
import {
  clausesOf,
  hasInterrogative,
  type ParsedQuestion,
  parseQuestion,
  startsAsking,
  textOf,
  topicsOf,
} from './parsedQuestion'
import { onlyTells } from './statements'
import { type Nuance, nuancesIn, partsOf, type Topic, topicsIn } from './topics'

const ofShelf: Topic[] = ['stock', 'shortage', 'pack', 'own', 'where', 'left']
/** "Any coolant?" */
const anyLeft = /^(got )?any\b/
const ofTime: Topic[] = ['when', 'due', 'last', 'next', 'km']
const ofWorkTime: Topic[] = ['when', 'due', 'last']

/** "Valves are done", "the MOT is new" */
const isSettled = anyOf([
  'done|new|fresh|full|sorted|passed|fine|topped up',
  'gemacht|erledigt|neu|frisch|voll|bestanden|in ordnung',
  '(zrobion|wymienion|now|swiez|zalatwion)[aey]|pelny|w porzadku',
  '(hech|nuev|pasad|cambiad)[oa]s?|llen[oa]|acabo de',
])
/** "Valves ever been done?", which needs no question mark. */
const asksEver = anyOf([
  'ever|or (not|never)',
  'schon ?mal|schon einmal|oder (noch )?(nie|nicht)',
  'kiedys|kiedykolwiek|czy nie',
  'alguna vez|o (no|nunca)',
])
const whatElse = anyOf([
  '(what|anything) else',
  '(was|sonst) (\\w+ )?noch',
  '(co|cos) jeszcze',
  '(que|algo) mas',
])

/** "Were the valves ever done?" asks for none on the shelf. */
const workDone = anyOf([
  'done|changed|checked|serviced|adjusted',
  'gemacht|gewechselt|gepruft|eingestellt|getauscht|worden',
  '(z?robion|wymienian|wymienion|sprawdz|regulowan)\\w*',
  '(hech|cambiad|revisad|ajustad)\\w*',
])

/** "When did I last adjust the chain slack?" */
const asksForWork = (parsed: ParsedQuestion) =>
  ofWorkTime.some((topic) => topicsOf(parsed).has(topic))

type Asked = Pick<CoachQuestion, 'category' | 'text'>

/** What a clause names and no field holds. */
function thingsIn(category: Asked['category'], clause: string, parsed: ParsedQuestion) {
  const text = plain(clause)
  const said = topicsOf(parsed)
  const isOfTime = ofTime.some((topic) => said.has(topic)) || workDone.test(text)
  const isOfShelf = !isOfTime && (anyLeft.test(text) || ofShelf.some((topic) => said.has(topic)))
  const isOfBike =
    category === 'motorcycle' || !!parsed.named.motorcycle || said.has('bike') || said.has('spent')
  // an event has a technical inspection, and a tire its own valve and size
  const isOfPage = category === 'event' || category === 'tire'
  // "how many km on these tires?" and "what year did I buy it?" ask for something else
  const isOfSheet = [...said].every(
    (topic) => !partsOf([topic]).includes('thing') || besideSheet.includes(topic),
  )
  return [...(isOfSheet ? sheetFigures : []), ...unrecordedFigures].filter(
    (thing) =>
      isNamed(thing, clause) &&
      (isOfBike || !(thing.isOfAnything || isOfPage)) &&
      !(thing.isPart && isOfShelf) &&
      !(thing.isWork && asksForWork(parsed)),
  )
}

/** What a question may say about a thing that was named before it. */
const ofOpen: Topic[] = [
  ...(['due', 'next', 'last', 'closing', 'change', 'replace', 'mounted', 'bike'] as const),
  ...ofMoney,
]

/** "Need doing", but neither "last ride" nor "service". */
const isOfNothing = (topics: Topic[]) =>
  topics.every(
    (topic) =>
      !partsOf([topic]).includes('thing') ||
      ofOpen.includes(topic) ||
      (topic === 'service' && topics.includes('due')),
  )

/** "When did I last ride it?" */
const riding = anyOf([
  'ride|rode|ridden|been out|go out|went out',
  '(ge)?fahren|fuhr|draussen',
  '(po)?(jezdzi|jecha)\\w*',
  'rod(e|ar|ado)|sal(i|ir|ido)|monte',
])

const papers: Nuance[] = ['otherPaper', 'licence', 'registration']

/**
 * Whether a clause names no thing of its own: "how long till they need doing?", "and on the Fireblade?", "and what for the
 * pinch bolts?"
 */
function isOpen(parsed: ParsedQuestion, more?: RegExp) {
  const { words, named } = parsed
  const text = textOf(parsed)
  const isMore = !!more?.test(text)
  return (
    !named.place &&
    !named.setup &&
    !named.tire &&
    !riding.test(text) &&
    !papers.some((paper) => nuancesIn(text).has(paper)) &&
    words.some(
      ({ topics }) =>
        topics.some((topic) => topic === 'which' || ofOpen.includes(topic)) ||
        partsOf(topics).some((part) => part === 'asking' || part === 'end'),
    ) &&
    words.every(({ topics }) => (topics.length ? isOfNothing(topics) : isMore))
  )
}

/** "What did the bike cost?" is about no thing that was named before it. */
const isOfBikeOnly = (parsed: ParsedQuestion) =>
  topicsOf(parsed).has('bike') && ofMoney.some((topic) => topicsOf(parsed).has(topic))

/** "My mechanic asks for the valves" asks for no other work. */
const mechanics = /\b(mechani[ck]\w*|mecanic\w*|schrauber\w*|serwisant\w*)/g

const ofWork: Topic[] = ['oil', 'oilChange', 'brakes', 'service']

/** "When are the oil and the valves due?" asks for the oil, too. */
function besideThings(clause: string, things: BikeFigure[]) {
  const left = things
    .filter(({ found }) => found === 'maintenance')
    .reduce((text, { words }) => text.replace(words, ''), plain(clause).replace(mechanics, ''))
  const isOther =
    things.some(({ found }) => found === 'maintenance') &&
    (partKindsIn(left).length > 0 || ofWork.some((topic) => topicsIn(left).has(topic)))
  return isOther ? [{ text: left, isAsked: true }] : []
}

export type ThingsAsked = {
  /** Each with the motorcycles that are named beside it. */
  asked: { thing: BikeFigure; bikes: string[] }[]
  /** What else the message asks, if anything. */
  rest: string
  /** The things are named before the rest. */
  isFirst: boolean
}

type Clause = { text: string; parsed: ParsedQuestion; isAsked: boolean; things: BikeFigure[] }

/** "He wants to buy my R6, …" asks nothing. */
const tellsOfBuyer = anyOf([
  '(wants?|looking|keen|interested|offers?) (\\w+ )?(to buy|in buying)',
  '(will|mochte) (\\w+ ){1,3}kaufen',
  'chce (\\w+ ){0,2}kupic',
  'quiere (\\w+ )?comprar\\w*',
])

/** "…, tell me" adds nothing to what stands before it. */
const onlyRequests = anyOf([
  '^((please|pls|tell|give|me|quick|quickly|thanks)( |$))+$',
  '^((bitte|sag|sags|gib|mal|mir|schnell|danke)( |$))+$',
  '^((prosze|podaj|napisz|powiedz|daj|mi|szybko|dzieki)( |$))+$',
  '^((por|favor|dime|dame|dimelo|damelo|pasame|pasamelo|rapido|gracias)( |$))+$',
])

/** "What year is it, and how many miles?": after one figure of the sheet, a short question means another. */
function withBrief(clauses: Clause[]) {
  const isOfSheet = clauses.some(({ things }) => things.some(({ value }) => value))
  return clauses.map((clause) =>
    isOfSheet && !clause.things.length
      ? {
          ...clause,
          things: sheetFigures.filter(({ brief }) => brief?.test(plain(clause.text))),
        }
      : clause,
  )
}

const clausesIn = (known: Names, { category, text: message }: Asked) =>
  clausesOf(message)
    .filter((text) => !onlyRequests.test(plain(text)))
    .map((text): Clause => {
      const parsed = parseQuestion(known, text)
      const isAsked =
        !tellsOfBuyer.test(plain(text)) &&
        (startsAsking(text) ||
          hasInterrogative(parsed) ||
          message.includes(`${text.trim()}?`) ||
          asksEver.test(plain(text)))
      return { text, parsed, isAsked, things: thingsIn(category, text, parsed) }
    })

/** Whether a clause asks for the things that it names: "valve clearances, how long till they need doing?" */
function asksForThem(known: Names, clauses: Clause[], at: number) {
  const { text, things, isAsked } = clauses[at]!
  const next = clauses[at + 1]
  if (!things.length || isAsked) return things.length > 0
  const isHeading =
    !!next?.isAsked &&
    !next.things.length &&
    isOpen(next.parsed) &&
    !whatElse.test(plain(next.text))
  const isBeside = clauses.length > 1 && isSettled.test(plain(text))
  return isHeading || !(isBeside || onlyTells(known, text))
}

/** What a message asks of such things; `told` are those that the message before it was about. */
export function thingsAskedIn(
  known: Names,
  message: Asked,
  told: ThingsAsked['asked'],
): ThingsAsked {
  const clauses = withBrief(clausesIn(known, message))
  const asked: ThingsAsked['asked'] = []
  const rest: Pick<Clause, 'text' | 'isAsked'>[] = []
  let isFirst = true
  let current = told.map(({ thing }) => thing)
  for (const [at, { text, parsed, isAsked, things }] of clauses.entries()) {
    const isNamed = asksForThem(known, clauses, at)
    const isMore =
      !things.length &&
      !isOfBikeOnly(parsed) &&
      current.some(
        ({ more, after, value }) => !value && (after?.test(plain(text)) || isOpen(parsed, more)),
      )
    // "what is the chain slack supposed to be, and when did I last adjust it?"
    const work = isMore && asksForWork(parsed) && current.find(({ isWork }) => isWork)
    const [job] = (work && work.words.exec(plain(message.text))) || []
    if (isNamed) current = things
    if (job) rest.push({ text: `${text} ${job}`, isAsked })
    else if (isNamed || isMore) {
      const bikes = bikesIn(known, text)
      asked.push(...current.map((thing) => ({ thing, bikes })))
      rest.push(...besideThings(text, things))
    } else {
      isFirst &&= !isAsked || asked.length > 0
      rest.push({ text, isAsked })
      current = []
    }
  }
  const left = rest.map(({ text }) => text).join(', ')
  const isRestAsked = rest.some((one) => one.isAsked) && !onlyTells(known, left)
  return { asked, rest: isRestAsked ? left : '', isFirst }
}

/** What "when are they due again?" says, which names no work. */
const ofNextTime: Topic[] = [
  ...(['when', 'next', 'nextOne', 'due', 'service', 'which', 'rate', 'filler'] as const),
  ...(['change', 'replace'] as const),
]

const asksWhenAgain = ({ words }: ParsedQuestion, text: string) =>
  nuancesIn(text).has('again') &&
  words.some(({ topics }) => topics.includes('when')) &&
  words.every(({ topics }) => topics.length && topics.every((topic) => ofNextTime.includes(topic)))

/** "And on the Fireblade?", "till when?" */
export function followsOn(known: Names, text: string) {
  const parsed = parseQuestion(known, text)
  return (
    !isCourtesy(text) &&
    (!!followingOf(text, parsed) ||
      asksWhenAgain(parsed, text) ||
      !!parsed.named.motorcycle ||
      nuancesIn(text).has('validity'))
  )
}
