/** Answers what a message asks about the races of the team: "who goes first on Sunday, and how long is it?" */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { dayOf } from './answers/eventAsked'
import { raceFacts } from './answers/raceFacts'
import {
  asksOfSelf,
  isOver,
  namesNext,
  type RacesMeant,
  racesMeant,
  riderAsked,
} from './answers/racesMeant'
import { isOfWhole } from './answers/stintsMeant'
import { joined, restUnclear } from './fallbackAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { type Asking, namesEnduranceRace } from './enduranceNamed'
import { meansRace } from './meansRace'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { asksHowTo } from './questions/askingHow'
import { spellDialect } from './questions/dialects'
import { exactOnly } from './questions/enduranceFacets'
import {
  asksWhatToTell,
  facetsIn,
  isOfEndurance,
  mayGoOn,
  namesOnlyRace,
  type RaceFacet,
} from './questions/raceFacets'
import { type Scope, scopeOf } from './questions/scope'
import type { RiderRecords, TeamRaceSheet } from './riderRecords'

const dayMs = 86_400_000

/** What a rider must not hear while he must not ride. */
const ofNextRide: RaceFacet[] = [
  'turn',
  'nextStint',
  'starter',
  'start',
  'order',
  'orderInRace',
  'stints',
  'aim',
]

type Said = {
  /** The rider's messages before this one, and what the coach said to the last. */
  before: string[]
  lastAnswer?: string
}

const asksOfRace = (message: string) =>
  clausesOf(message).some((clause) => facetsIn(clause, true).length > 0)

/** An answer about races begins with one and its day: "Brno 6 Hours, 9 Jan 2027: …". */
function isAnswerAbout({ title }: TeamRaceSheet, answer: string) {
  const head = answer.replace(/^\**/, '')
  return head.startsWith(`${title}, `) && /^[^,:\n]+:/.test(head.slice(title.length + 2))
}

/** The races that the answer before this message named, if they were asked for. */
function toldBefore(records: RiderRecords, { before, lastAnswer = '' }: Said) {
  const races = records.raceSheets()
  const isAsked = clausesOf(before.at(-1) ?? '')
    .flatMap((clause) => facetsIn(clause))
    .some((facet) => !isOfEndurance(facet))
  if (isAsked) {
    const head = ` ${plain(lastAnswer.split('\n')[0]!)} `
    return races.filter(({ title }) => head.includes(` ${plain(title)} `))
  }
  return before.slice(-mostFollowed).some(asksOfRace)
    ? races.filter((race) => isAnswerAbout(race, lastAnswer))
    : []
}

/** So many messages in a row may go on about a race. */
const mostFollowed = 3

const goesOn = /^(and|what about|how about|und|was ist mit|a|i|co z|y|que tal) /
const longestFragment = 5

/** "How many laps did I do?", "and Lea?" asks the same of another rider or stint. */
function askedOf(message: string, { before }: Said) {
  const text = plain(message)
  const isFragment = goesOn.test(text) && text.split(' ').length <= longestFragment
  return isFragment && !asksOfRace(message) ? (before.findLast(asksOfRace) ?? message) : message
}

/** Where the team has no race, an event of the rider's own may answer these. */
const ofOwnEvents: RaceFacet[] = ['start', 'result']

/** Whether anything can be told: that no start number is recorded, too, unless the rider may not open the races. */
function isTold(records: RiderRecords, { possible, missing }: RacesMeant, facets: RaceFacet[]) {
  const isOpen = records.seesRaces() || (!records.owner.grant && !records.teamMembers().length)
  return possible.length
    ? !missing || !facets.every((facet) => ofOwnEvents.includes(facet))
    : isOpen && facets.includes('number')
}

/** Some races stand in the calendar of the team only, and come before all others. */
async function isOtherFirst(records: RiderRecords, { races: [first] }: RacesMeant) {
  if (!first || first.startDate <= records.now.toISOString()) return false
  const days = records.raceSheets().map(({ startDate }) => dayOf(startDate))
  const until = Math.ceil((Date.parse(first.startDate) - records.now.getTime()) / dayMs)
  const dates = await records.teamCalendar(until)
  return dates.some(
    ({ type, startDate }) =>
      type === 'RACE' && startDate < first.startDate && !days.includes(dayOf(startDate)),
  )
}

type Asks = Said & {
  /** Answers what else the message asks. */
  replyTo: (text: string) => Promise<Reply>
}

/** The answer about the races, with that to the rest of the message. */
const withRest = (
  reply: Reply,
  rest: Reply,
  { isRestFirst, formatter }: { isRestFirst: boolean; formatter: Formatter },
): Reply => ({
  ...reply,
  kind: rest.kind === 'unknown' ? reply.kind : rest.kind,
  isForNextRide: reply.isForNextRide && rest.isForNextRide,
  async answer(mustNotRide) {
    const isUnclear = rest.kind === 'unknown' || rest.isUnsure
    const other = isUnclear ? restUnclear(formatter) : await rest.answer(mustNotRide)
    if (mustNotRide && reply.isForNextRide) return other
    const own = await reply.answer()
    return joined(isRestFirst ? [other, own] : [own, other])
  },
})

const inOtherWords = /^(tzn|to znaczy|i mean|that is|das heisst|also|o sea|es decir) /

/** "When can the kids come, I mean when am I done?" asks the second only. */
function lastSaid(clauses: string[]) {
  const at = clauses.findLastIndex((clause) => inOtherWords.test(plain(clause)))
  return at > 0 && facetsIn(clauses[at]!, true).length ? clauses.slice(at) : clauses // just found
}

const onlyWhen =
  /^((and|und|a|i|y) )?(when|(at )?what time|wann|um wie ?viel uhr|kiedy|o ktorej|cuando|a que hora)$/

/** What each clause of a message asks of the races, as far as it means one. */
function facetsAsked(
  records: RiderRecords,
  asked: CoachQuestion,
  asking: Asking & { isOther: boolean },
) {
  const isMeant = meansRace(records, asked, asking)
  const isSure = namesEnduranceRace(records, plain(asked.text), asking)
  // "plan A or plan B: in which do we get more laps?" is one question
  const ofWhole = isSure ? facetsIn(asked.text, true) : []
  const isOne = ofWhole.includes('plans') || ofWhole.includes('swapTime')
  const all = isOne ? [asked.text] : lastSaid(clausesOf(asked.text))
  // "in long stints my pace drops, how do I train that?" asks nothing of a race
  const isStory = all.some(startsAsking)
  // "wie viel muss getankt werden?" asks for an amount, not for advice
  const isHowTo = asksHowTo(asked.text.replace(/wie ?viele?/i, ''))
  // "when is the next race, and who is riding?" isn't about the one that is on
  const isOfLater = namesNext(plain(asked.text))
  const isAsked = (clause: string, facet: RaceFacet) =>
    !(facet === 'now' && isOfLater) &&
    (!isOfEndurance(facet) ||
      // "the slowest stop today, what was done there?" tells no story
      ((startsAsking(clause) || !isStory || namesOnlyRace(clause)) && !isHowTo))
  const clauses = all.map((clause) => ({
    clause,
    facets: facetsIn(clause, isSure).filter((facet) => isMeant(facet) && isAsked(clause, facet)),
  }))
  // "who takes over next, and when?" is one question
  const isOfNext = clauses.some(({ facets }) => facets.includes('nextStint'))
  // "and which was the longest?" goes on about the race
  const isOfRace = (clause: string) =>
    isSure && (asking.isOther || namesOnlyRace(clause) || asksWhatToTell(plain(clause)))
  return {
    facets: exactOnly([...new Set(clauses.flatMap((one) => one.facets))]),
    rest: clauses.filter(
      ({ clause, facets }) =>
        !facets.length &&
        startsAsking(clause) &&
        !isOfRace(clause) &&
        !(isOfNext && onlyWhen.test(plain(clause))),
    ),
    isFirst: (rest: { clause: string }) =>
      clauses.find((one) => one.facets.length || one.clause === rest.clause)?.clause ===
      rest.clause,
  }
}

/** "Who has the next stint?" or "when is my next stint?", before "and how many laps is that?" */
function nextStintIn(messages: string[]) {
  const ofStint = (message: string) =>
    facetsIn(message).every((facet) => facet === 'stintLaps' || facet === 'length')
  const last = messages.slice(-mostFollowed).findLast((message) => !ofStint(message)) ?? ''
  const facets = facetsIn(last)
  if (facets.includes('nextStint')) return 'nextStint'
  return facets.includes('turn') && namesNext(plain(last)) ? 'ownTurn' : undefined
}

/** The reply to a message that asks about races of the team; undefined for all others. */
export async function ofTeamRaces(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  { replyTo, ...said }: Asks,
): Promise<Reply | undefined> {
  const message = askedOf(question.text, said)
  // a dialect may call a stint a session
  const spelled = (said: string) => (asksOfRace(said) ? said : spellDialect(said))
  const asked = { ...question, text: spelled(message) }
  if (!asksOfRace(asked.text)) return undefined
  const text = plain(spelled(question.text))
  const told = mayGoOn(text) ? toldBefore(records, said) : []
  const isOther = message !== question.text
  if (isOther && !told.length) return undefined
  let scope: Scope | undefined
  const scopeNow = () =>
    (scope ??= scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text)))
  const { facets, rest, isFirst } = facetsAsked(records, asked, {
    told,
    scopeOf: scopeNow,
    isOther,
  })
  if (!facets.length) return undefined
  const meant = isOther
    ? { races: told, others: [], possible: told }
    : racesMeant(records, scopeNow(), { text, facets, told })
  if (!isTold(records, meant, facets)) return undefined
  if (facets.includes('start') && (await isOtherFirst(records, meant))) return undefined
  // "how many laps did Lea do?", "and her best one?"
  const isOfSame = told.length > 0 && !asksOfSelf(text) && !riderAsked(records, told, text).isNamed
  const who = isOfSame ? plain(said.before.at(-1) ?? '') : text
  const follows = isOfSame && !isOfWhole(text) ? nextStintIn(said.before) : undefined
  const reply: Reply = {
    kind: 'figure',
    goesOn: told.length > 0,
    isForNextRide:
      facets.some((facet) => ofNextRide.includes(facet)) &&
      meant.races.some((race) => !isOver(race, records.now)),
    answer: () => raceFacts(meant, facets, { records, formatter, text, who, follows }),
  }
  if (!rest[0]) return reply
  const other = await replyTo(rest.map(({ clause }) => clause).join(', '))
  return withRest(reply, other, { isRestFirst: isFirst(rest[0]), formatter })
}
