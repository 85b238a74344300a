/** One message to the coach with the conversation before it, read once for all that looks at it. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { hasBegun } from './answers/eventFigures'
import { isOnNow, occasionsOf } from './answers/occasions'
import { questionsIn } from './dangers/danger'
import type { ToldDanger } from './dangers/nextRide'
import { withoutRecovery } from './dangers/wellAgain'
import type { Formatter } from './formatter'
import { spellAirAsked, spellHeatAsked, spellPressure } from './questions/airInTires'
import { asksGapOnly, asksHotOrCold, asksWhenThat, asksWhy } from './questions/askingHow'
import { withoutAsker } from './questions/askedForOthers'
import { withoutBeatenBy } from './questions/beatenBy'
import { spellCorrection, spellOtherMeant } from './questions/corrections'
import { isAboutOccasion } from './questions/continuations'
import { classifiedQuestions } from './questions/classifiedQuestions'
import { isCourtesy } from './questions/courtesies'
import { spellDialect } from './questions/dialects'
import { withoutDoubt } from './questions/doubts'
import { spellFittedNow } from './questions/fittedNow'
import { longestUnderstood, type Reading } from './questions/followUps'
import { followingOf } from './questions/followingOf'
import { type Names, namesOf } from './questions/namedRecords'
import {
  clausesOf,
  type ParsedQuestion,
  parseQuestion,
  spellWhich,
  startsAsking,
  textOf,
  topicsOf,
  withoutRoughly,
} from './questions/parsedQuestion'
import { rankIntents } from './questions/rankIntents'
import { type Scope, scopeOf } from './questions/scope'
import type { ClassifiedQuestion } from './questions/sureness'
import { spellBikes, spellBySize, spellOdometer } from './questions/spelledBikes'
import { spellOtherSet, spellPartAsked } from './questions/spelledParts'
import { spellPlaces } from './questions/spelledPlaces'
import { spellSectors } from './questions/spelledSectors'
import { spellSessions, spellStep } from './questions/spelledSessions'
import { spellLastTime, spellOftenThere } from './questions/spelledVisits'
import { spellThanNow } from './questions/thanNow'
import { spellSettings } from './questions/spelledSettings'
import { withoutPurpose } from './questions/notesAsked'
import { onlyTells } from './questions/statements'
import { isGone, withoutComparingReason, withoutStory } from './questions/stories'
import { asksWholeLife } from './questions/tireLasts'
import { partsOf } from './questions/topics'
import { asksVerdict } from './questions/verdictWords'
import type { RiderRecords } from './riderRecords'
import { namedIn } from './stepsTold'

/** The number of earlier messages that a follow-up question can refer to. */
const mostFollowed = 8

function spelledOut(known: Names, text: string, category: AiCoachCategory) {
  const spelled = withoutRoughly(
    spellDialect(
      spellWhich(
        spellPressure(
          spellOtherMeant(
            known,
            spellCorrection(
              spellBikes(
                known,
                spellBySize(
                  known,
                  spellPlaces(
                    known,
                    withoutDoubt(
                      withoutAsker(
                        withoutBeatenBy(withoutPurpose(spellOtherSet(spellSectors(known, text)))),
                      ),
                    ),
                  ),
                ),
              ),
            ),
          ),
        ),
      ),
      category === 'tire',
    ),
  )
  if (category === 'setup' || category === 'motorcycle') return spellSettings(spelled)
  return category === 'session' ? spellSessions(withoutComparingReason(spelled)) : spelled
}

export type Talk = Reading & {
  records: RiderRecords
  formatter: Formatter
  question: CoachQuestion
  now: ParsedQuestion
  /** The records that the message names or that its page shows. */
  scope: Scope
  scopeOf: (parsed: ParsedQuestion) => Scope
  /** The dangers that the rider has told of and that still exist. */
  dangers: ToldDanger[]
  /** The earlier messages that this one can refer to. */
  before: string[]
  /** The heads of the answer to each of them. */
  told: string[]
  earlier: ParsedQuestion[]
  /** How the message follows those before it; undefined for a question by itself. */
  following: ReturnType<typeof followingOf>
}

/** The heads of an answer, without its facts. */
const headsOf = (answer: string) =>
  answer
    .split('\n')
    .filter((line, at) => !at || /^\*\*.*\*\*$/.test(line))
    .join(' ')
    .replace(/\s+/g, ' ')

/**
 * "Where did I finish, and what was my best lap?", "which lap was that?" goes on with the second question only. So does
 * "and on which bike was that?", because it came last.
 */
function questionMeant(
  read: Reading['read'],
  last: string,
  { now, following }: { now: ParsedQuestion; following: Talk['following'] },
) {
  const things = [...topicsOf(now)].filter((topic) => partsOf([topic]).includes('thing'))
  // "my best lap here, and when was it?" asks for one thing
  const asked = clausesOf(last).filter((clause) => startsAsking(clause) && !asksWhenThat(clause))
  if (!following || asked.length < 2) return undefined
  const meant = asked.filter((clause) => things.some((one) => topicsOf(read(clause)).has(one)))
  if (meant.length === 1) return meant[0]
  return !meant.length && following === 'reference' ? asked.at(-1) : undefined
}

/**
 * "My mate does his oil every weekend. When did I last do mine?", "and what did that cost?" goes on with the question as
 * it was understood, without the weekend of the story.
 */
async function withoutStoryTold(
  reading: Reading,
  scopeIn: (parsed: ParsedQuestion) => Scope,
  message: string,
  before: string[],
): Promise<ParsedQuestion | undefined> {
  if (message.length > longestUnderstood) return undefined
  const clauses = clausesOf(message)
  if (clauses.length < 2 || clauses.filter(startsAsking).length !== 1) return undefined
  const hasOwnDays = reading.category === 'session' || reading.category === 'event'
  const rank = (one: ClassifiedQuestion) => rankIntents(one, scopeIn(one.parsed))
  const [only, ...more] = await classifiedQuestions(
    { ...reading, hasOwnDays, rank },
    message,
    before,
  )
  return only?.clause && !more.length ? only.parsed : undefined
}

const anHour = /\b\d\d?:\d\d\b/

/**
 * "When is my next ride?" may have been answered with a turn of today. On the page of an event that is on, the
 * conversation stays with that one whatever was told of today.
 */
function tellsToday(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, head }: Pick<CoachQuestion, 'category' | 'id'> & { head: string },
) {
  const isOfPage = category === 'event' && hasBegun(records, { id })
  const told =
    isOfPage || anHour.test(head) ? namedIn([head], occasionsOf(records, formatter)) : undefined
  return !!told && isOnNow(records)(told)
}

export async function talkOf(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { said, answers, dangers }: { said: string[]; answers: string[]; dangers: ToldDanger[] },
): Promise<Talk> {
  const known = namesOf(records)
  const parsedTexts = new Map<string, ParsedQuestion>()
  const read = (text: string) => {
    const parsed = parsedTexts.get(text) ?? parseQuestion(known, text)
    parsedTexts.set(text, parsed)
    return parsed
  }
  const reader = { known, read, category: asked.category }
  const before: string[] = []
  const earlier: ParsedQuestion[] = []
  const isOfBike = () =>
    asked.category === 'motorcycle' &&
    !earlier.some(
      ({ named, words }) => named.tire || words.some(({ topics }) => topics.includes('tire')),
    )
  const withTires = (message: string) =>
    asked.category === 'tire'
      ? spellFittedNow(records, asked.id, message)
      : isOfBike()
        ? spellOdometer(message)
        : message
  const spelledAfter = (message: string) =>
    spellPartAsked(
      spellAirAsked(spelledOut(known, withTires(message), asked.category), earlier.at(-1)),
      earlier.at(-1),
    )
  // a defect is the subject of the next message only: "what did the R6 cost?", "and the other one?"
  const isOldDanger = (message: string, at: number) =>
    at < said.length - 1 && !questionsIn(message) && dangers.some(({ text }) => text === message)
  // "what a lap that was", but not "June was great"
  const isBesideSubject = (message: string) =>
    onlyTells(known, message) &&
    !Object.keys(read(message).named).length &&
    !read(message).words.some(({ topics }) => partsOf(topics).includes('time'))
  // "why?", "by how much?", "hot or cold?", "is that a lot?", "thanks" and "the knee is fine again" change no subject
  const subjects = said.flatMap((message, at) =>
    asksWhy(message) ||
    asksGapOnly(message) ||
    asksHotOrCold(message) ||
    asksVerdict(message) ||
    isCourtesy(message) ||
    isBesideSubject(message) ||
    !withoutRecovery(message) ||
    isOldDanger(message, at)
      ? []
      : { message, answer: answers.at(at - said.length) ?? '' },
  )
  const told: string[] = []
  const toldToday = new Set<ParsedQuestion>()
  const spell = async (message: string) => {
    const said =
      asked.category === 'session'
        ? message
        : spellOftenThere(spellLastTime(message, earlier.at(-1)))
    const text = await withoutStory(reader, spelledAfter(spellThanNow(records, said)))
    return asked.category === 'session'
      ? spellStep(spellHeatAsked(text, earlier.at(-1)), earlier)
      : text
  }
  for (const { message, answer } of subjects.slice(-mostFollowed)) {
    const text = await spell(message)
    const parsed = read(text.slice(0, longestUnderstood))
    const head = headsOf(answer)
    before.push(text)
    earlier.push(parsed)
    told.push(head)
    if (isAboutOccasion(parsed) && tellsToday(records, formatter, { ...asked, head }))
      toldToday.add(parsed)
  }
  const text = await spell(asked.text)
  const now = read(text.slice(0, longestUnderstood))
  const following = before.length ? followingOf(text, now) : undefined
  const meant = questionMeant(read, before.at(-1) ?? '', { now, following })
  if (meant) {
    before.splice(-1, 1, meant)
    earlier.splice(-1, 1, read(meant))
  }
  const present = scopeOf(records, formatter, asked, { ...now, words: [], named: {} }).related
  const reading: Reading = {
    ...reader,
    present: { motorcycle: present.motorcycle, setup: present.setup },
    toldToday,
  }
  const scopeOfAsked = (parsed: ParsedQuestion) => scopeOf(records, formatter, asked, parsed)
  for (const [at, message] of before.entries()) {
    const understood = await withoutStoryTold(reading, scopeOfAsked, message, before.slice(0, at))
    if (!understood) continue
    const asText = textOf(understood)
    parsedTexts.set(asText, understood)
    if (toldToday.has(earlier[at]!)) toldToday.add(understood)
    before.splice(at, 1, asText)
    earlier.splice(at, 1, understood)
  }
  const question = {
    ...asked,
    text,
    isTireGone:
      asked.category === 'tire' &&
      (asked.isTireGone ||
        [...said, asked.text].some((one) => isGone.test(plain(one))) ||
        asksWholeLife(plain(asked.text))),
  }
  const scopeOfParsed = (parsed: ParsedQuestion) => scopeOf(records, formatter, question, parsed)
  return {
    ...reading,
    records,
    formatter,
    question,
    now,
    scope: scopeOfParsed(now),
    scopeOf: scopeOfParsed,
    dangers,
    before,
    told,
    earlier,
    following,
  }
}
