/**
 * The last look at an answer: "did I beat my June time this morning?" isn't answered by a comparison with another day.
 * What a question names and its answer passes over is said before it.
 */

import { plain } from '../lib/plainText'
import type { Texts } from '../lib/language'
import type { Session } from '@/contract/sessions'
import { type Answer, factsOf } from './answer'
import { type CoachQuestion, weatherWord } from './answers/answerParts'
import { rideCompared } from './answers/comparedInDay'
import { figureTexts, partTexts } from './answers/figureTexts'
import { asksRaceGap } from './answers/raceGaps'
import { isCalled, titledIn } from './answers/racesMeant'
import { trackName } from './answers/recordNames'
import { ridesOfDay, whenRidden } from './answers/partOfDay'
import { isForTeam } from './answers/rides'
import { isTimed, lastCorner } from './answers/sessionFigures'
import { type Formatter, withoutYesOrNo } from './formatter'
import type { DateRange } from './questions/dateRanges'
import { spellDialect } from './questions/dialects'
import { withoutDoubt } from './questions/doubts'
import { namesOf } from './questions/namedRecords'
import { ofMoney } from './questions/ofMoney'
import { anyOf } from './questions/askingHow'
import { countsSpans, dayShown } from './questions/pageDay'
import { clausesOf, parseQuestion, startsAsking, topicsOf } from './questions/parsedQuestion'
import { plannedAmounts } from './questions/plannedAmounts'
import { dateRangeText, nameOf, type Scope, scopeOf } from './questions/scope'
import { withoutComplaint } from './questions/stories'
import { type Part, partsOf, skies, type Topic, topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const leftOutText: Texts = {
  en: 'This does not take {what} into account:',
  pl: 'To nie uwzględnia: {what}.',
  de: 'Das berücksichtigt nicht: {what}.',
  es: 'Esto no tiene en cuenta: {what}.',
}

const dayMs = 86_400_000

/** A longer range names a year, which an answer needn't repeat. */
const mostDays = 100

function daysIn({ from, to }: DateRange) {
  const count = (Date.parse(to) - Date.parse(from)) / dayMs + 1
  return Array.from({ length: count }, (_, at) =>
    new Date(Date.parse(from) + at * dayMs).toISOString(),
  )
}

/** What stands beside a question tells no days that it asks of: "broke my wrist in 2015. How old is this bike?" */
function askedIn(message: string) {
  // "what must I order before it goes on in January?" names only the time left for it
  const text = message.replace(
    /\b(?:before (?:i|we|it) |bevor |zanim |antes de que )[^,.?!]*/giu,
    '',
  )
  const clauses = clausesOf(text)
  const asking = clauses.filter(startsAsking)
  return asking.length ? asking.join(', ') : (clauses.at(-1) ?? text)
}

/** In the words of the answers: what isn't recorded needs no more said. */
const notRecorded =
  /\brecord(ed|s)\b|\bno note\b|keine notiz|nie ma notatki|ninguna nota|notiert|eingetragen|deinen? aufzeichnungen|zapis|anota(d|r)|registros/i

/** A time of day, but not a lap time. */
const clockTime = /\b([01]?\d|2[0-3]):[0-5]\d\b(?![.,]\d)/

type Told = { head: string; text: string; today: string; shown?: string; formatter: Formatter }

/** Days that neither the answer nor the page tells. */
function daysLeftOut({ times, coming, said, isInWeeks }: Scope, told: Told) {
  const { formatter, shown, today, text } = told
  const isIn = (day: string | undefined, { from, to }: DateRange) =>
    !!day && day >= from && day <= to
  const isTold = (range: DateRange) =>
    isIn(shown, range) ||
    isIn(today, range) ||
    Date.parse(range.to) - Date.parse(range.from) > mostDays * dayMs ||
    [dateRangeText(range, formatter), ...daysIn(range).map((day) => formatter.day(day))].some(
      (name) => text.includes(name),
    )
  // "on Monday" may be the next one
  const isAhead = !!coming && coming.to > today && isTold(coming)
  if (said.has('since') || isInWeeks || isAhead) return []
  return times.filter((one) => !isTold(one)).map((one) => dateRangeText(one, formatter))
}

function halfLeftOut(records: RiderRecords, scope: Scope, { text, formatter }: Told) {
  const { nuances, category, id } = scope
  const isMorning = nuances.has('morning')
  // "this morning" on the page of a session of that morning is this one
  const own = category === 'session' && records.rides().find((one) => one.id === id)
  const isOfPage =
    own &&
    isTimed(own) &&
    records.clocks().hourOf(own) < 12 === isMorning &&
    text.includes(formatter.lap(own.bestLapTime))
  if (isOfPage) return []
  const isNamed = isMorning !== nuances.has('afternoon')
  return !isNamed || topicsIn(text).has('dayPart') || clockTime.test(text)
    ? []
    : [formatter.say(partTexts[isMorning ? 'morning' : 'afternoon'])]
}

/** "The first run" of a day, where the answer tells only of another one. */
function rideLeftOut(
  records: RiderRecords,
  { rideNamed, related }: Scope,
  { text, formatter }: Told,
) {
  const shown = records.rides().find(({ id }) => id === related.session)
  if (!rideNamed || !shown) return []
  const rides = ridesOfDay(records.rides(), shown)
  const meant = rideCompared(records, { rideNamed }, { rides, shown })
  const isTold = (ride: Session) =>
    new RegExp(`(?<!\\d)${records.clocks().timeOf(ride)}`).test(text) ||
    (isTimed(ride) && text.includes(formatter.lap(ride.bestLapTime)))
  return meant && !isTold(meant) && rides.some(isTold)
    ? [whenRidden(records, meant, formatter)]
    : []
}

/** The rides that the first line tells by their lap or hour, else all of the days that it names. */
function ridesTold(records: RiderRecords, { head, formatter }: Told) {
  const says = (one: string) =>
    new RegExp(`(?<!\\d)${one.replaceAll('.', '\\.')}(?!\\d)`).test(head)
  const ofDays = records.rides().filter(({ day }) => says(formatter.day(day)))
  const single = ofDays.filter(
    (ride) =>
      says(records.clocks().timeOf(ride)) ||
      (isTimed(ride) && says(formatter.lap(ride.bestLapTime))),
  )
  return single.length ? single : ofDays
}

/** "How many laps in the rain?" needs no word of it if the ride that is told was wet. */
function isSkyOfRides(records: RiderRecords, scope: Scope, isWet: boolean, told: Told) {
  const rides = ridesTold(records, told)
  const isOfPage = scope.category === 'session' && !scope.past
  const meant = rides.length || !isOfPage ? rides : scope.sessions
  return meant.length > 0 && meant.every((ride) => !isForTeam(ride) && ride.isWet === isWet)
}

function skyLeftOut(records: RiderRecords, scope: Scope, told: Told) {
  const { said } = scope
  const { text, formatter } = told
  const isWet = said.has('wet')
  // a wet setup is one for the wet
  const isNamed = isWet !== said.has('dry') && !said.has('setup')
  const isTold = skies.some((sky) => topicsIn(text).has(sky))
  return isNamed && !isTold && !isSkyOfRides(records, scope, isWet, told)
    ? [weatherWord({ isWet }, formatter)]
    : []
}

/** "R4" tells the end as well as "rear" does. */
const namesOfEnds = { front: /\bF\d/, rear: /\bR\d/ }

/** "How far behind my best was I?", "wie weit hinter meiner Bestzeit?" */
const behindThat =
  /\b(?:(?:behind|hint(?:er|a|e)m?) (?:the|my|that|me|mein\w*|mei|mi|mir|d(?:em|er|en|ie|as))|(?:detras|atras) de(?:l| la| mi)?)(?= )/g

function endLeftOut({ said }: Scope, asked: string, { text, formatter }: Told) {
  // "the guy in front" is no wheel
  if (said.has('otherRider') || asksRaceGap(plain(asked))) return []
  const end = said.has('front') ? 'front' : 'rear'
  if (!topicsIn(plain(asked).replace(behindThat, '')).has(end)) return []
  const isNamed = said.has('front') !== said.has('rear')
  const isTold = topicsIn(text).has(end) || namesOfEnds[end].test(text)
  return isNamed && !isTold ? [formatter.say(figureTexts[end])] : []
}

/** Corners of which the answer says nothing, though its first line tells of others. */
const cornersLeftOut = ({ corners }: Scope, { head, text }: Told) =>
  /\bT\d/.test(head)
    ? corners.flatMap((one) =>
        one === lastCorner || new RegExp(`\\b${one}\\b|T${one}\\b`).test(text) ? [] : `T${one}`,
      )
    : []

const ofNeeds: Topic[] = ['fuel', 'drink', ...ofMoney]
const people: Texts = {
  en: '{people:person}',
  pl: '{people:person}',
  de: '{people:person}',
  es: '{people:person}',
}

/** "What does it cost for 2 people?" is more than the rider's own price. */
function peopleLeftOut({ said }: Scope, asked: string, { text, formatter }: Told) {
  const count = plannedAmounts(asked).people ?? 0
  const told = formatter.say(people, { people: count })
  const isNeeded = ofNeeds.some((topic) => said.has(topic))
  return count > 1 && isNeeded && !text.includes(told) ? [told] : []
}

const amount =
  /(?<![\d:.,-])(?<!(?:last|first|best|letzten|ersten|besten|ostatnich|pierwszych|[uú]ltimas|primeras|mejores) )(\d+(?:[.,]\d+)?)\s?(?:°\s?[cf]?|degrees|grad|stopni|grados|laps|runden|okr[aą][żz]e[nń]\p{L}*|vueltas|l|lit(?:er|re)s?|litr[óoyae]\p{L}*)(?!\p{L})/giu

/** "It's 5 °C, what pressures do I run?": those of another heat are no answer to it. */
function amountsLeftOut(asked: string, { text }: Told) {
  const told = new Set(text.replaceAll(',', '.').match(/\d+(?:\.\d+)?/g))
  return [...asked.matchAll(amount)].flatMap(([said, figure]) =>
    told.has(figure!.replace(',', '.')) ? [] : said,
  )
}

/** How loud one may be and when it begins is the same for every motorcycle. */
const ofPlaceAlone: Topic[] = ['noise', 'timetable', 'pitBox']

/** "Jan says …" and "Lea wants to know …" only tell who asks, and "since Jan" names a month. */
const onlyAsks = anyOf([
  'says?|said|wants?|asks?|reckons?|thinks?|wonders',
  'sagt|fragt|meint|will|mochte|glaubt',
  'mowi|pyta|chce|mysli|twierdzi',
  'dice|pregunta|quiere|cree|opina',
])
const ofDate = anyOf(['in|since|until|till|from|by|im|seit|bis|ab|od|do|desde|hasta|en|\\d+'])

/** "What did I pay Jan?" isn't answered by all that was paid, nor "my average against Lea's" by the own one. */
function matesLeftOut(records: RiderRecords, asked: string, { text }: Told) {
  const said = plain(asked).split(' ')
  const told = plain(text).split(' ')
  return records.teamMembers().flatMap(({ userId, name }) => {
    const at = said.findIndex((word) => isCalled(name, word))
    const isMeant =
      at >= 0 && !onlyAsks.test(said[at + 1] ?? '') && !ofDate.test(said[at - 1] ?? '')
    const isTold = told.some((word) => isCalled(name, word))
    return isMeant && !isTold && userId !== records.owner.id ? name : []
  })
}

/** "The quickest lap of the Night Race" is none of the track day beside it. */
function raceLeftOut(records: RiderRecords, asked: string, { text }: Told) {
  const [race, ...others] = titledIn(records.raceSheets(), plain(asked))
  return race && !others.length && !plain(text).includes(plain(race.title)) ? [race.title] : []
}

type LeftOut = Partial<Record<Part, string[]>>

/** What a question names and its answer says nothing of, by its role in the question. */
function leftOutOf(records: RiderRecords, question: CoachQuestion, told: Told): LeftOut {
  const known = namesOf(records)
  const text = spellDialect(withoutDoubt(question.text))
  const asked = askedIn(withoutComplaint({ known, category: question.category }, text))
  const parsed = parseQuestion(known, asked)
  const { named, otherPlaces, dates } = parsed
  const scope = scopeOf(records, told.formatter, question, parsed)
  // "and the month before?"
  const isRelative = !!dates.before || !!dates.ago?.isFromPage
  const isSilentOn = (name: string) => !plain(told.text).includes(plain(name))
  const isOfOtherTrack = records.tracks().some(({ id }) => !isSilentOn(trackName(records, id)))
  return {
    time: [
      ...(countsSpans(asked) || isRelative ? [] : daysLeftOut(scope, told)),
      ...halfLeftOut(records, scope, told),
      ...rideLeftOut(records, scope, told),
    ],
    end: endLeftOut(scope, asked, told),
    asking: [
      ...cornersLeftOut(scope, told),
      ...peopleLeftOut(scope, asked, told),
      ...matesLeftOut(records, asked, told),
      ...raceLeftOut(records, asked, told),
      ...amountsLeftOut(asked, told),
    ],
    weather: skyLeftOut(records, scope, told),
    place: [named.place, ...otherPlaces].flatMap((one) =>
      one && one.id !== scope.home?.id && isOfOtherTrack && isSilentOn(one.name) ? one.name : [],
    ),
    thing: (['motorcycle', 'setup', 'tire'] as const).flatMap((kind) => {
      const id = ofPlaceAlone.some((topic) => scope.said.has(topic)) ? undefined : named[kind]
      const name = id && id !== question.id ? nameOf[kind]!(records, id) : undefined
      return name && isSilentOn(name) ? name : []
    }),
  }
}

/** What a follow-up takes over: "and in the wet?" after "how quick was I at Brno?" is about Brno. */
const takenOver = ['time', 'weather', 'place'] as const
const ofAll: Topic[] = ['altogether', 'season', 'best', 'record']

function leftOutBefore(
  records: RiderRecords,
  { before, ...question }: CoachQuestion & { before: string },
  told: Told,
) {
  const said = topicsOf(parseQuestion(namesOf(records), spellDialect(question.text)))
  if (ofAll.some((topic) => said.has(topic))) return []
  const parts = partsOf([...said])
  const earlier = leftOutOf(records, { ...question, text: before }, told)
  return takenOver.flatMap((part) => (parts.includes(part) ? [] : (earlier[part] ?? [])))
}

/**
 * The answer, which begins with what the question names and it says nothing of. `before` is the message that a
 * follow-up refers to.
 */
export function withLeftOut(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion & { before?: string },
  answer: Answer,
): Answer {
  if (answer.isOfAll || answer.isGeneral || notRecorded.test(answer.head)) return answer
  const { before } = question
  const told: Told = {
    head: answer.head,
    text: factsOf(answer, formatter),
    today: records.today,
    shown: dayShown(records, question),
    formatter,
  }
  const what = [
    ...Object.values(leftOutOf(records, question, told)).flat(),
    ...(before ? leftOutBefore(records, { ...question, before }, told) : []),
  ]
  return what.length
    ? {
        ...answer,
        head: formatter.say(leftOutText, { what: what.join(', ') }),
        facts: [withoutYesOrNo(answer.head), ...(answer.facts ?? [])],
      }
    : answer
}
