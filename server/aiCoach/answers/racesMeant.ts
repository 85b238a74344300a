/** Which races of the team a question is about: those that it names, those of its days or its page, else the nearest ones. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import { isOfEndurance, namesTeam, type RaceFacet } from '../questions/raceFacets'
import { namesPlan } from '../questions/enduranceFacets'
import type { Place } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import { knows, topicsIn } from '../questions/topics'
import type { RiderRecords, TeamRaceSheet } from '../riderRecords'
import { dayOf } from './eventAsked'
import { momentOf } from './teamRacesAhead'

const numbers: Record<string, number> = Object.fromEntries(
  Object.entries({
    4: 'four vier cztery cztero czterech cuatro',
    6: 'six sechs szesc szesciu szescio seis',
    8: 'eight acht osiem osmiu osmio ocho',
    12: 'twelve zwolf dwanascie dwunastu dwunasto doce',
  }).flatMap(([count, words]) => words.split(' ').map((word) => [word, Number(count)])),
)
const inHours = new RegExp(
  `\\b(\\d+|${Object.keys(numbers).join('|')}) ?(h|hrs?|hours?|std|stunden\\w*|godzin\\w*|horas?)\\b`,
)

/** "The 6 hours at Brno" names a race by its length. */
export function minutesIn(text: string) {
  const said = inHours.exec(text)?.[1]
  return said ? (numbers[said] ?? Number(said)) * 60 : undefined
}

const linking = /^(of|the|at|in|de|del|la|von|der|w|na|and|und|y|i)$/

/** The races of whose titles a question has two words beside each other: "the night sprint", "sprint 3". */
export function titledIn(races: TeamRaceSheet[], text: string) {
  const shared = ({ title, place }: TeamRaceSheet) => {
    const places = plain(place?.name ?? '').split(' ')
    const words = plain(title)
      .split(' ')
      .filter((word) => !places.includes(word) && !linking.test(word))
    return words.filter((word, at) => at && ` ${text} `.includes(` ${words[at - 1]} ${word} `))
      .length
  }
  const most = Math.max(0, ...races.map(shared))
  if (most) return races.filter((race) => shared(race) === most)
  // "the Poznań Cup", where the heat has a name of its own
  return races.filter(({ title }) => {
    const series = plain(title.split(',')[0]!)
    return title.includes(',') && series.includes(' ') && ` ${text} `.includes(` ${series} `)
  })
}

/** "Das Nachtrennen" may be called a "Night Race". */
const atNight = /\b(night|nacht|noc(n\w+|y)?|noche|nocturn[oa])(?=\b|rennen|sprint)/

const atNightIn = (races: TeamRaceSheet[], text: string) =>
  atNight.test(text) ? races.filter(({ title }) => atNight.test(plain(title))) : []

/** "The race on the 29th" where no month is named: "la carrera del 29". */
const dayAlone =
  /\b(?:the|del?|el|el dia|am|vom|zum|dnia|na) (\d\d?)(?:th|st|nd|rd|go|ego)?\b(?! (?:h|hours?|stunden|godzin\w*|horas?|laps|runden|okrazen|kolek|vueltas)\b)/

export const namesDayAlone = (text: string) => dayAlone.test(text)

/** "The 6 hours" alone, but not "at 6 hours" or "I slept 6 hours". */
const theHours = new RegExp(
  `\\b(?:the|our|das|die|beim|zum|im|fur die|bei den|(?<!a )l[ao]s) (?:\\d+|${Object.keys(numbers).join('|')}) ?(?:h|hours?|stunden\\w*|horas)\\b`,
)
export const namesTheHours = (text: string) => theHours.test(text)

/** Those that a question names by their title, their length or the night. */
export function racesNamed(races: TeamRaceSheet[], text: string) {
  const minutes = minutesIn(text)
  const ofLength = races.filter((race) => race.minutes === minutes)
  return [titledIn(races, text), ofLength, atNightIn(races, text)].find((some) => some.length) ?? []
}

const ofEndurance = anyOf([
  'endurance|enduro|langstrecke\\w*|ausdauerrennen|stundenrennen|dlugodystans\\w*|dlugim dystansie|resistencia',
  'stint\\w*|stincie|relevos?|zmian\\w*',
])
const ofSprint = anyOf(['sprints?|sprin(cie|tu)|sprintrennen?'])

/** Only an endurance race has these. */
const ofStints: RaceFacet[] = ['order', 'orderInRace', 'stints', 'now']

const wasThen = anyOf([
  // in German, "was" is "what"
  'did|were|went|rode|started|had|took|made|last (\\w+ )?(race|endurance|sprint|one|time)|was (the|it|that|this|i|our)|(when|long|it|that|race|who) was',
  'war|waren|gefahren|gestartet|letzte[ns] (?!stint|turn|teil)|dauerte|begann|fuhr',
  'ge?habt|ge?macht|ge?dauert|geworden|gewesen|ge?braucht|(nach)?ge?tankt|gestanden|hatten?',
  'byl\\w*|\\w*jechal\\w*|trwal\\w*|startowal\\w*|ostatni\\w* (wyscig|zawod|sprin|dlugo|\\w+godzinn)\\w*|zaczal|zaczynal\\w*|\\w{3,}l[iey]smy|mial\\w*',
  'hicimos|tuvimos|dimos|gastamos|paramos|tardamos|fuimos|tuve|hice',
  'fue|era|duro|corri\\w*|salio|empezo|ultim[oa] (de )?(carrera|resistencia|sprint)|pasad[oa]|hicimos',
])
const nextOne = anyOf([
  'next|upcoming|nachste[nrs]?|kommende[nrs]?|nastepn\\w+|najblizsz\\w+|proxim[oa]|siguiente',
])

const lastOne = anyOf(['last', 'letzte\\w*', 'ostatni\\w*|poprzedni\\w*', 'ultim[oa]|pasad[oa]'])

const lastRace = anyOf([
  'last (\\w+ )?(races?|endurance|sprint)',
  '(letzte|vergangene)[nrsm]? (\\w+ )?(\\w*rennens?|langstrecke|sprint)',
  '(ostatni|poprzedni)\\w* (\\w+ )?(wyscig\\w*|zawod\\w*|sprin\\w+|dlugodystans\\w*)',
  'ultim[oa] (\\w+ )?(carrera|resistencia|sprint)|(carrera|resistencia) (\\w+ )?pasada',
])

export const namesLastRace = (text: string) => lastRace.test(text)

/** "How are we doing?" */
const goingOn = anyOf(['are (we|they) doing', 'lauft', 'idzie', 'vamos|va'])

/** "My next stint" belongs to the race that is on. */
const nextInRace =
  /\b(next|nachste[nrs]?|nastepn\w+|kolejn\w+|proxim[oa]|siguiente) (\w+ )?(stints?|stop|stopp|boxenstopp|pit ?stop|turn|go|zmian\w*|posto\w*|relevo|parada)\b/g
const raceToCome = anyOf([
  'next (\\w+ )?(races?|endurance|sprint)',
  'nachste[nrs]? (\\w+ )?(\\w*rennen|langstrecke|sprint)',
  'nastepn\\w+ (\\w+ )?(wyscig\\w*|zawod\\w*)',
  '(proxim[oa]|siguiente) (\\w+ )?(carrera|resistencia|sprint)',
])
/** "Who is next?" and "who's next after Lea?" ask of the race that is on. */
const ofTurns: RaceFacet[] = ['turn', 'nextStint', 'neighbour']
const namesNextRace = (text: string, facets: RaceFacet[]) =>
  facets.some((facet) => ofTurns.includes(facet))
    ? raceToCome.test(text)
    : namesNext(text.replace(nextInRace, ''))

export const isOfPast = (text: string) => wasThen.test(text)

export const namesNext = (text: string) => nextOne.test(text)

/** Whoever says one of these means a race wherever it is. */
const ofAnyRace = [namesNext, (text: string) => ofSprint.test(text), namesTeam]

export const isOver = ({ isFinished, until }: TeamRaceSheet, now: Date) =>
  isFinished || until < now.toISOString()

export const isRunning = (race: TeamRaceSheet, now: Date) =>
  !isOver(race, now) && race.startDate <= now.toISOString()

/** The calendar day of a race at its track. */
export const dayOfRace = (records: RiderRecords, race: TeamRaceSheet) =>
  records.clocks().dayAt(momentOf(records, { race, date: race.startDate }))

const isDuring = (records: RiderRecords, ranges: DateRange[]) => (race: TeamRaceSheet) => {
  const day = dayOfRace(records, race)
  return ranges.some(({ from, to }) => day >= from && day <= to)
}

/** After these words, a first name that is an ordinary word, too, is a name: "the number of Will". */
const beforeName =
  /^(after|before|nach|vor|po|przed|de|es|ist|and|und|y|or|oder|o|than|als|que|niz|a|con|mit|with|der|die|da|hat|has|does|is|s|of|for|fur|von|para|dla|ma|tiene|lleva|hace|jedzie|startuje|fahrt)$/

/** Polish declines names: "Lei", "Samem". */
const ending = /^(a|i|y|e|o|u|s|em|ie|owi|om)$/

/** Whether a word is the first name of a rider, as the languages write it within a sentence. */
export function isCalled(name: string, word: string) {
  const first = plain(name).split(' ')[0]!
  if (word === first) return true
  const stem = first.replace(/[aeiou]$/, '')
  const isWhole = stem === first
  return (
    !knows(word) &&
    [stem, first].some((one) => word.startsWith(one) && ending.test(word.slice(one.length))) &&
    (isWhole || word.length >= first.length)
  )
}

/** And before these: "Sam wants to swap". */
const afterName =
  /^(ab|wants?|is|has|does|says|said|did|asks|or|und|oder|hat|sagt|fragt|mochte|fahrt|quiere|dice|pregunta|va|o|chce|pyta|mowi|jedzie)$/

/** The rider of the team whom a question names, otherwise the one who asks. */
export function riderAsked({ owner }: RiderRecords, races: TeamRaceSheet[], text: string) {
  const words = text.split(' ')
  const names = words.filter(
    (word, at) =>
      !knows(word) ||
      topicsIn(word).has('otherRider') ||
      beforeName.test(words[at - 1] ?? '') ||
      afterName.test(words[at + 1] ?? ''),
  )
  const named = races
    .flatMap(({ entries }) => entries)
    .find(({ name }) => names.some((word) => isCalled(name, word)))
  return { riderId: named?.riderId ?? owner.id, isNamed: !!named }
}

const ofSelf = anyOf([
  'i|me|mine|my',
  'ich|mich|mir|mein\\w*',
  'ja|mnie|mna|moj\\w*|\\w{3,}l[ae]m',
  'yo|mi|mio|mia|mis|hice|hago',
])
export const asksOfSelf = (text: string) => ofSelf.test(text)

type Asked = Pick<Scope, 'category' | 'id' | 'place' | 'places' | 'past' | 'coming'>

/** The days of the event or the ride that a page shows. */
function daysOfPage(
  records: RiderRecords,
  { category, id }: Pick<Asked, 'category' | 'id'>,
): DateRange | undefined {
  const event = category === 'event' ? records.event(id) : undefined
  if (event?.startDate)
    return { from: dayOf(event.startDate), to: dayOf(event.endDate ?? event.startDate) }
  const ride = category === 'session' ? records.sessions().find((one) => one.id === id) : undefined
  return ride && { from: ride.day, to: ride.day }
}

/** The races of the team on those days. */
export function racesOfPage(records: RiderRecords, page: Pick<Asked, 'category' | 'id'>) {
  const days = daysOfPage(records, page)
  return days ? racesDuring(records, [days]) : []
}

export const racesDuring = (records: RiderRecords, ranges: DateRange[]) =>
  records.raceSheets().filter(isDuring(records, ranges))

const yearBefore = (day: string) => `${Number(day.slice(0, 4)) - 1}${day.slice(4)}`

/** "The November race" is the last one, if the team has none in the November to come. */
function lastYearInstead(records: RiderRecords, range: DateRange, text: string): DateRange {
  const before = { from: yearBefore(range.from), to: yearBefore(range.to) }
  const isOpen = range.from > records.today && !/\b20\d\d\b/.test(text)
  return isOpen && !racesDuring(records, [range]).length && racesDuring(records, [before]).length
    ? before
    : range
}

export type RacesMeant = {
  /** Those that answer the question. */
  races: TeamRaceSheet[]
  /** What else is running or comes next. */
  others: TeamRaceSheet[]
  /** All that fit the question, whenever they are. */
  possible: TeamRaceSheet[]
  /** Where or when the question means a race, but the team has none. */
  missing?: { place?: Place; days?: DateRange }
}

/** Of races that are over, the latest counts; of the others, those of the nearest day. */
function nearest(
  records: RiderRecords,
  possible: TeamRaceSheet[],
  { isOfPast, isOfNext }: { isOfPast: boolean; isOfNext: boolean },
): RacesMeant {
  const { now } = records
  const ahead = possible.filter((race) => !isOver(race, now))
  const running = ahead.filter((race) => isRunning(race, now))
  const [last, ...earlier] = possible.filter((race) => isOver(race, now)).toReversed()
  if (last && (isOfPast || !ahead.length))
    return { races: [last], others: [...running, ...earlier], possible }
  const toCome = ahead.filter((race) => !running.includes(race))
  const meant = isOfNext && toCome.length ? toCome : ahead
  const isFirstDay = (race: TeamRaceSheet) =>
    dayOfRace(records, race) === dayOfRace(records, meant[0]!) // it is one of them
  const races = meant.filter(isFirstDay)
  return { races, others: ahead.filter((race) => !races.includes(race)), possible }
}

/** "Has Lea finished her stint?" is about the race that is on. */
const asksOfNow = (
  { now }: RiderRecords,
  races: TeamRaceSheet[],
  { text, facets }: { text: string; facets: RaceFacet[] },
) =>
  facets.some(isOfEndurance) &&
  !namesNextRace(text, facets) &&
  !lastOne.test(text) &&
  races.some((race) => isRunning(race, now))

/** `told` are the races that the last answer named, if the question goes on with them. */
export function racesMeant(
  records: RiderRecords,
  scope: Asked,
  { text, facets, told }: { text: string; facets: RaceFacet[]; told: TeamRaceSheet[] },
): RacesMeant {
  const isOfStints =
    facets.some((one) => ofStints.includes(one) || isOfEndurance(one)) || ofEndurance.test(text)
  const isOfKind = ({ isEndurance }: TeamRaceSheet) =>
    ofSprint.test(text) ? !isEndurance : isEndurance || !isOfStints
  const all = records.raceSheets()
  const rider = riderAsked(records, all, text)
  const isEntered = ({ entries }: TeamRaceSheet) =>
    entries.some(({ riderId }) => riderId === rider.riderId)
  /** Whoever rides for the team means his own races. */
  const fitting = (some: TeamRaceSheet[]) => {
    const ofKind = some.filter(isOfKind)
    return ofKind.some(isEntered) ? ofKind.filter(isEntered) : ofKind
  }
  const [place = scope.category === 'track' ? scope.place : undefined] = scope.places
  const named = racesNamed(all, text)
  const days = [scope.coming, scope.past]
    .flatMap((range) => range ?? [])
    .map((range) => lastYearInstead(records, range, text))
  const dayOfMonth = days.length ? undefined : dayAlone.exec(text)?.[1]
  const isOpen = !named.length && !place && !days.length && !dayOfMonth
  const isNext = namesNextRace(text, facets)
  const ofPage = isNext ? [] : racesOfPage(records, scope)
  // "our last endurance race" isn't the one that is on
  const isLast = namesLastRace(text)
  const isShown = (race: TeamRaceSheet) => !isLast || isOver(race, records.now)
  const shown = isOpen
    ? [told, ofPage].map((some) => fitting(some.filter(isShown))).find((some) => some.length)
    : undefined
  if (shown) return { races: shown, others: [], possible: shown }
  const isThere = (race: TeamRaceSheet) => !place || race.place?.id === place.id
  const isThen = (race: TeamRaceSheet) =>
    days.length
      ? isDuring(records, days)(race)
      : !dayOfMonth || Number(dayOfRace(records, race).slice(8)) === Number(dayOfMonth)
  const possible = fitting(named.length ? named : all)
  const isPlanned = ({ plans }: TeamRaceSheet) => plans.some(({ name }) => name !== null)
  const there = possible.filter((race) => isThere(race) && isThen(race))
  // plans are compared where there are several
  const isOfPlan = facets.includes('plans') || namesPlan(text)
  const fits = isOfPlan && there.some(isPlanned) ? there.filter(isPlanned) : there
  // "the race", on the page of an event or a ride where the team has none
  const isOfPage =
    !!daysOfPage(records, scope) &&
    isOpen &&
    !isLast &&
    !isOfStints &&
    !ofAnyRace.some((way) => way(text))
  const isMissing = isOfPage || !fits.length
  const isOnNow = asksOfNow(records, fits, { text, facets })
  const meant = nearest(records, isMissing ? possible : fits, {
    isOfPast:
      facets.some((one) => one === 'aimReached' || one === 'evenness') ||
      (facets.includes('result') && !goingOn.test(text)) ||
      (isOfPast(text) && !isOnNow),
    isOfNext: isNext,
  })
  return {
    ...meant,
    // whoever asks how the race goes that is on wants to hear of no other
    others: isOnNow && !place ? [] : meant.others,
    missing: isMissing
      ? { place, days: isOfPage ? daysOfPage(records, scope) : days[0] }
      : undefined,
  }
}
