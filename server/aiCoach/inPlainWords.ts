/** Puts a message that surely means one of the plain questions into its plain words. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { CoachQuestion } from './answers/answerParts'
import { asksOpeningHours } from './answers/besideRecords'
import { symptomIn } from './answers/handling'
import { isForTeam } from './answers/rides'
import { cornersIn } from './answers/sessionFigures'
import { asksNotRecorded } from './answers/trackNotRecorded'
import { placeOfLap } from './answers/nthLap'
import { mustOrder } from './answers/stockAnswers'
import { asksSeasonAim } from './answers/ownAims'
import type { Formatter } from './formatter'
import { anyOf, asksUntilThen } from './questions/askingHow'
import { spellDialect } from './questions/dialects'
import { withoutDoubt } from './questions/doubts'
import { eventByWords } from './questions/eventByWords'
import { unrecordedCostsIn } from './questions/costsOfRiding'
import { followingOf } from './questions/followingOf'
import { longestUnderstood } from './questions/followUps'
import { lapFiguresIn } from './questions/lapFigures'
import { type Names, namesOf } from './questions/namedRecords'
import {
  clausesOf,
  isKnown,
  type ParsedQuestion,
  parseQuestion,
  startsAsking,
  textOf,
  topicsOf,
} from './questions/parsedQuestion'
import { dateRangeText, homeOf, scopeOf } from './questions/scope'
import { ofMoney } from './questions/ofMoney'
import { asksOwnChange } from './questions/ownChanges'
import { spellPlaces } from './questions/spelledPlaces'
import { namesAllTracks } from './questions/pageCosts'
import { dayShown } from './questions/pageDay'
import { rateOfPrice } from './questions/rates'
import { namesSector } from './questions/spelledSectors'
import { adjustsForRain, asksSwitch } from './questions/switchedSetups'
import {
  languageIn,
  monthNames,
  nuancesIn,
  type Topic,
  topicsIn,
  weekdayNames,
} from './questions/topics'
import { praisesLap } from './questions/praisedLaps'
import { organizerBeside } from './questions/organizerBeside'
import { trainingByWords } from './questions/trainingByWords'
import { spellPitLaps } from './questions/pitLaps'
import { asksAsphalt, asksSpread } from './questions/ridesByWords'
import { onlyTells, surelyTells } from './questions/statements'
import { isGone } from './questions/stories'
import { asksUntilWorn } from './questions/tireItself'
import { likely, plainQuestion } from './questions/wholeQuestion'
import type { RiderRecords } from './riderRecords'

/** What restricts a question to more than its page: the plain words must say it, too. */
const restricting: Topic[] = [
  // "how warm was the asphalt?" isn't answered with the weather
  'asphalt',
  ...(['yesterday', 'tomorrow', 'dayAfterTomorrow', 'week', 'month', 'dayPart'] as const),
  ...(['wet', 'dry', 'cold', 'front', 'rear'] as const),
  ...monthNames,
  ...weekdayNames,
]
/** A ride or an event has its own day and hour. */
const ofOwnDay: Topic[] = ['dayPart', ...weekdayNames]

/** Whether a message names another record than that of the page, or a figure. */
function namesMore(
  records: RiderRecords,
  { category, id, text }: CoachQuestion,
  { named: { place, ...things }, otherPlaces, words }: ParsedQuestion,
) {
  const isOfOther = Object.values(things).some((one) => one !== id)
  const home = homeOf(records, category, id)
  const isElsewhere = !!place && (!home || place.id !== home.id)
  const hasFigure = cornersIn(text).length > 0 || lapFiguresIn(words).timeMs !== undefined
  return isOfOther || isElsewhere || otherPlaces.length > 0 || hasFigure
}

/** Whether a message names days by their dates or count; the current year restricts nothing. */
const namesDays = ({ dates: { year, ...others } }: ParsedQuestion, today: string) =>
  (!!year && !today.startsWith(year)) ||
  Object.entries(others).some(
    ([name, value]) => name !== 'isCurrent' && [value].flat().some(Boolean),
  )

const ofToday = ['nextTurn', 'lastTurn']
const ofPrice = ['price', 'nextPrice']
const ofSpares = ['frontPads', 'oilEnough', 'spareChain']

const namesRace = (text: string) =>
  topicsIn(text).has('raceRun') ||
  /\b(rac(e|es|ed|ing)|renn\w*|wyscig\w*|sciga\w*|zawod\w*|carrera\w*|compet\w*)\b/.test(
    plain(text),
  )

/** The month of the last race before a session at its track. */
function raceBefore(records: RiderRecords, { id }: CoachQuestion, formatter: Formatter) {
  const shown = records.sessions().find((session) => session.id === id)
  const race = records
    .rides()
    .find(
      (ride) =>
        ride.type === 'race' &&
        !isForTeam(ride) &&
        ride.trackId === shown?.trackId &&
        ride.date < shown.date,
    )
  return race && formatter.month(race.day)
}

/** One question alone: several are each understood by themselves. */
const asksOnce = (text: string) => clausesOf(text).filter(startsAsking).length < 2

/** "Cuánto más lenta anduve que en seco": in Spanish, "más lenta" alone also means the slowest. */
const thanInDry = /\bmas lent[oa]s? (\w+ ){0,4}(que|q) en (lo )?seco\b/

/** After other messages, a shorter one like "better than in June?" goes on with them. */
const fewestWords = 6

/** "How many laps did I ride on them?" */
const ofThingTold =
  /\b(it|them|those|that|denen|damit|darauf|drauf|dem|ihm|ihr|nich|nim|niej|tym|tamtym|eso|esa|ese|ell[ao]s?)\b/

/** "Za ile dni jadę?": in Polish, "za ile" alone asks for a price. */
const inHowManyDays = /\bza ile (dni|tygodni|godzin)\b/

/** "On tires, workshop and entry fees" */
const listed =
  /(?<!\p{L})(?:on|for|für|fürs|na|en) (?:\p{L}+ ){0,2}\p{L}+, (?:\p{L}+ ){1,2}(?:and|und|i|y|e) /iu

const asksWhichLap =
  /\b(which|what) lap\b|\bwelche[rn]? runde\b|\b(ktor|jak)\w+ (okrazeni[eu]|kolk[ou])\b|\b(que|cual) vuelta\b/

/** One question in plain words, if it surely means just that. */
function plainly(
  records: RiderRecords,
  formatter: Formatter,
  { least, ...asked }: CoachQuestion & { least?: number },
): string | undefined {
  const known = namesOf(records)
  const { category, text } = asked
  const parsed = parseQuestion(known, text)
  const meant = plainQuestion(known, asked, least)
  if (!meant || namesMore(records, asked, parsed)) return undefined
  // "how many laps until it is done?" asks for more than those ridden, and the asphalt isn't the weather
  if (asksUntilWorn(plain(text)) || asksAsphalt(plain(text))) return undefined
  // "on which lap did I just miss my best?" asks for one lap, not for how even they were
  if (meant.name === 'even' && asksWhichLap.test(plain(text))) return undefined
  // "did I beat my July time?" compares with no race alone
  if (meant.name === 'toRace' && !namesRace(text)) return undefined
  // "what did I change here since July?" and "from dry to wet?" ask for more than how two setups differ
  const scope = scopeOf(records, formatter, asked, parsed)
  if (meant.name === 'difference' && (asksSwitch(plain(text)) || asksOwnChange(scope, text)))
    return undefined
  if (ofPrice.includes(meant.name) && inHowManyDays.test(plain(text))) return undefined
  // "any pads left, or do I have to order?" wants to know whether to order
  if (ofSpares.includes(meant.name) && mustOrder.test(plain(text))) return undefined
  // "when is my first turn?" asks of another day than today
  if (ofToday.includes(meant.name) && dayShown(records, asked) !== records.today) return undefined
  // "how much will it run me all in?" and "with diesel?" ask for more than the price
  const isForMore = nuancesIn(text).has('everything') || unrecordedCostsIn(plain(text)).length > 0
  if (meant.name === 'price' && isForMore) return undefined
  const timeOf: Record<string, () => string | undefined> = {
    toRace: () => raceBefore(records, asked, formatter),
    toTime: () => {
      const { past } = scope
      return past && dateRangeText(past, formatter)
    },
  }
  const time = (timeOf[meant.name] ?? (() => ''))()
  if (time === undefined) return undefined
  const words = formatter.say(meant.texts, { time })
  // "the rear bottoms out" is near "the rear pumps", and needs another cure
  const problem = symptomIn(text)
  if (problem && symptomIn(words) && symptomIn(words)?.name !== problem.name) return undefined
  const said = topicsIn(words)
  const hasOwnDay = category === 'session' || category === 'event'
  // "how far has this rear gone?" on its own page
  const ownEnd =
    category === 'tire' &&
    records
      .tires()
      .find(({ id }) => id === asked.id)
      ?.orientation?.toLowerCase()
  const isRestricted = [...topicsOf(parsed)].some(
    (topic) =>
      restricting.includes(topic) &&
      !said.has(topic) &&
      topic !== ownEnd &&
      !(hasOwnDay && ofOwnDay.includes(topic)),
  )
  const isMore = isRestricted || asksUntilThen(text) || (!time && namesDays(parsed, records.today))
  return isMore || plain(words) === plain(text) ? undefined : words
}

/** What the words of a question about an event surely ask needs no guess. */
function isOfEventByWords(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  clause: string,
) {
  const parsed = parseQuestion(namesOf(records), clause)
  return !!eventByWords(scopeOf(records, formatter, asked, parsed), textOf(parsed))
}

const joint = /[,.;?!]?\s+(?:and|n|und|u|i|a|y|e|oraz|also|außerdem)\s+|[,.;?!]+\s+/giu

/** "What differs from the stiff one, just the front end" narrows what was asked. */
const narrowsRest = /^(just|only|nur|blos\w*|tylko|solo|solamente) /

/** "I build a table out of it" */
const becomesOther = anyOf([
  '(build|make|making|turn|turning) (\\w+ ){1,5}(out of|into) \\w+',
  '(bau|mach|bastel)\\w* (\\w+ ){0,5}(draus|daraus)',
  '(zrobie|robie|zrobimy) (\\w+ ){0,3}z (niej|tego|niego)',
  '(hago|hare|haremos) (\\w+ ){1,4}con (ella|el|esto|eso)',
])

/** "It went in the bin, how many km did it do?" asks only for the km. */
const tellsEndOfTire = ({ category, text }: CoachQuestion) =>
  category === 'tire' && (isGone.test(plain(text)) || becomesOther.test(plain(text)))

/** In English, "where do I start?" has the Polish word for "and". */
const isPronoun = (between: string, text: string) =>
  between.trim().toLowerCase() === 'i' && languageIn(text) === 'en'

/** "Ese día iba genial, cuánto marqué?" tells how it went, and asks once. */
const tellsFirst = (known: Names, [first, between, later]: [string, string, string]) =>
  !/[\p{L}?]/u.test(between) &&
  clausesOf(later).some(startsAsking) &&
  onlyTells(known, spellDialect(first))

/** Both halves of a message that asks two things: "wos muass i do zoin und hob i scho ois eipackt". */
function bothPlainly(records: RiderRecords, formatter: Formatter, asked: CoachQuestion) {
  if (tellsEndOfTire(asked)) return []
  for (const { index, 0: between } of asked.text.matchAll(joint)) {
    if (isPronoun(between, asked.text)) continue
    const later = asked.text.slice(index + between.length)
    if (ofThingTold.test(plain(later)) || narrowsRest.test(plain(later))) continue
    const first = asked.text.slice(0, index)
    if (tellsFirst(namesOf(records), [first, between, later])) continue
    const half = (text: string) => plainly(records, formatter, { ...asked, text, least: likely })
    const one = half(first)
    const other = one && half(later)
    if (other && other !== one) return [one, other]
  }
  return []
}

const ofRates: AiCoachCategory[] = ['tire', 'event', 'session']

/**
 * What a message asks, in plain words: one question or two, or none that is surely meant. `isFirst` tells whether no other
 * message came before: a follow-up means more than it says.
 */
export function inPlainWords(
  records: RiderRecords,
  formatter: Formatter,
  { isFirst, ...asked }: CoachQuestion & { isFirst: boolean },
): string[] {
  const known = namesOf(records)
  const text = spellPlaces(known, withoutDoubt(asked.text))
  // nobody waits while each half of a long story is read
  if (text.length > longestUnderstood || surelyTells(text)) return []
  const both = asked.category === 'event' ? organizerBeside(text) : []
  if (both.length) return both
  const parsed = parseQuestion(known, text)
  const isWhole =
    plain(text).split(' ').length >= fewestWords &&
    !followingOf(text, parsed) &&
    !ofThingTold.test(plain(text))
  // what the vocabulary knows word by word is understood with all that it says
  const isRead = isKnown(parsed) && !thanInDry.test(plain(text))
  if (isRead || (!isFirst && !isWhole)) return []
  // "is the baker open on Tuesday?" doesn't ask when to be at the track
  if (asksOpeningHours(plain(text)) || praisesLap(plain(text))) return []
  // "how far is it from home?" doesn't ask how long the track is, nor "my best S2?" for a lap
  if (asksNotRecorded(plain(text)) || namesSector(known, text)) return []
  // "what did one lap on it come to?" counts no laps, and "at all tracks" is more than here
  const isOfRate = ofRates.includes(asked.category) && !!rateOfPrice(plain(text))
  if (isOfRate || namesAllTracks(plain(text))) return []
  // "what do I turn if it pours?" asks for the setup for the rain
  if (asked.category === 'setup' && adjustsForRain(plain(text))) return []
  // "everything aches, what's in my plan?" asks for more than the plan
  if (asked.category === 'training' && painIn(text)) return []
  // "how often did I go running?" doesn't count all exercises
  if (trainingByWords(text, asked.category)) return []
  // "what should I aim for next season?" asks for its goals, too
  if (asksSeasonAim(plain(text))) return []
  // "what did I spend on tires, workshop and fees?" asks for each of them
  if (listed.test(text) && ofMoney.some((topic) => topicsOf(parsed).has(topic))) return []
  // "which parts are on order?" asks for none that are still to be bought
  if (nuancesIn(text).has('onOrder')) return []
  // "how far apart were the best and the slowest lap?" is one question
  if (asksSpread(topicsOf(parsed), plain(text))) return []
  // "my third slowest lap" isn't the slowest
  if (placeOfLap(plain(text))) return []
  // and "was the last one slower than the first flying one?" names two laps
  if (spellPitLaps(text) !== text) return []
  if (clausesOf(text).some((clause) => isOfEventByWords(records, formatter, asked, clause)))
    return []
  const question = { ...asked, text }
  const one = asksOnce(text) ? plainly(records, formatter, question) : undefined
  return one ? [one] : bothPlainly(records, formatter, question)
}
