/** Answers what a message asks about the races of the team: "who goes first on Sunday, and how long is it?" */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { dayOf } from './answers/eventAsked'
import { raceFacts } from './answers/raceFacts'
import { isOver, type RacesMeant, racesMeant } from './answers/racesMeant'
import { joined, restUnclear } from './fallbackAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { meansRace } from './meansRace'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { facetsIn, mayGoOn, type RaceFacet } from './questions/raceFacets'
import { type Scope, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

const dayMs = 86_400_000

/** What a rider must not hear while he must not ride. */
const ofNextRide: RaceFacet[] = ['start', 'order', 'orderInRace', 'stints', 'aim']

/** The races that the answer before this message named, if they were asked for. */
function toldBefore(records: RiderRecords, { lastMessage = '', lastAnswer = '' }: Said) {
  if (!clausesOf(lastMessage).some((clause) => facetsIn(clause).length)) return []
  const head = ` ${plain(lastAnswer.split('\n')[0]!)} `
  return records.raceSheets().filter(({ title }) => head.includes(` ${plain(title)} `))
}

type Said = {
  /** The message before this one, and what the coach said to it. */
  lastMessage?: string
  lastAnswer?: string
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

/** The reply to a message that asks about races of the team; undefined for all others. */
export async function ofTeamRaces(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { replyTo, ...said }: Asks,
): Promise<Reply | undefined> {
  const clauses = clausesOf(asked.text)
  if (!clauses.some((clause) => facetsIn(clause).length)) return undefined
  const told = mayGoOn(plain(asked.text)) ? toldBefore(records, said) : []
  let scope: Scope | undefined
  const readScope = () =>
    (scope ??= scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text)))
  const isMeant = meansRace(records, asked, { told, scopeOf: readScope })
  const asking = clauses.map((clause) => ({ clause, facets: facetsIn(clause).filter(isMeant) }))
  const facets = [...new Set(asking.flatMap((one) => one.facets))]
  if (!facets.length) return undefined
  const text = plain(asked.text)
  const meant = racesMeant(records, readScope(), { text, facets, told })
  if (!isTold(records, meant, facets)) return undefined
  if (facets.includes('start') && (await isOtherFirst(records, meant))) return undefined
  const reply: Reply = {
    kind: 'figure',
    goesOn: told.length > 0,
    isForNextRide:
      facets.some((facet) => ofNextRide.includes(facet)) &&
      meant.races.some((race) => !isOver(race, records.now)),
    answer: () => raceFacts(meant, facets, { records, formatter, text }),
  }
  const rest = asking.filter((one) => !one.facets.length && startsAsking(one.clause))
  if (!rest.length) return reply
  const isRestFirst = asking.find((one) => one.facets.length || rest.includes(one)) === rest[0]
  const other = await replyTo(rest.map(({ clause }) => clause).join(', '))
  return withRest(reply, other, { isRestFirst, formatter })
}
