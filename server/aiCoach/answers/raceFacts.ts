/** Tells of the races of the team what a question asks: one sentence a race, which names it and its day. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RaceFacet } from '../questions/raceFacets'
import { dateRangeText } from '../questions/scope'
import type { RaceEntry } from '../raceSheets'
import type { TeamRaceSheet } from '../riderRecords'
import {
  entryAsked,
  isOwn,
  nextPlanned,
  personText,
  type RaceAsked,
  type Telling,
} from './raceEntries'
import { dayOfRace, isOver, isRunning, type RacesMeant } from './racesMeant'
import { raceTexts as texts } from './raceTexts'
import { ofStints } from './stintFacts'
import { hourIn } from './teamRacesAhead'

/** "8 hours", "20 minutes" or "12 laps" */
function lengthText({ minutes, laps }: Pick<TeamRaceSheet, 'minutes' | 'laps'>, words: Formatter) {
  // A race without minutes is measured in laps; if those are missing too, it counts as 0 laps.
  if (minutes === null)
    return words.say(
      { en: '{laps:lap}', pl: '{laps:lap}', de: '{laps:lap}', es: '{laps:lap}' },
      { laps: laps ?? 0 },
    )
  // Hours only from two full ones on: 480 minutes become 8 hours, while 60, 90 and 150 stay
  // minutes.
  const isHours = minutes >= 120 && minutes % 60 === 0
  return new Intl.NumberFormat(words.tag, {
    style: 'unit',
    unit: isHours ? 'hour' : 'minute',
    unitDisplay: 'long',
    maximumFractionDigits: 0,
  }).format(isHours ? minutes / 60 : minutes)
}

/**
 * Before, during and after the race the same hour is told, only in other words.
 */
const start: Telling = (race, { records, formatter }) => {
  const { now } = records
  const text = isRunning(race, now)
    ? texts.running
    : isOver(race, now)
      ? texts.started
      : texts.starts
  return formatter.say(text, { hour: hourIn(records, race, race.startDate) })
}

const end: Telling = (race, { records, formatter }) => {
  const { say } = formatter
  // A race over laps has no fixed hour to end at, so that the number of laps is told in place of
  // one.
  if (race.laps !== null) return say(texts.endsAfter, { laps: race.laps })
  return say(isOver(race, records.now) ? texts.ended : texts.ends, {
    hour: hourIn(records, race, race.until),
  })
}

/**
 * The words stand in lower case and without accents, as in "okrazen", so that the text has to come
 * in that form to match.
 */
const inLaps = /\b(laps|runden|okrazen|kolek|vueltas)\b/

const stint = /\b(stint\w*|stincie|zmian\w*|relevos?)\b/

/**
 * Goes from the narrowest meaning to the widest: the next stint if the question follows on from
 * it, then the rider's own stint if the text names one, else the race with whatever adds to it.
 */
const length: Telling = (race, asked) => {
  const { records, formatter, text } = asked
  const { say } = formatter
  // "who has the next stint?", "and for how long?"
  const next = asked.follows === 'nextStint' ? nextPlanned(race) : undefined
  // A next stint without an end has no length, and the question falls through to the answers
  // below. One from 10:00 to 10:45 gives 45 minutes.
  if (next?.until) {
    const minutes = Math.round((Date.parse(next.until) - Date.parse(next.from)) / 60_000)
    return lengthText({ minutes, laps: null }, formatter)
  }
  // Missing or zero minutes leave ofStint false, which the filter at the end drops.
  const stintMinutes = race.entries.find(isOwn(records))?.stintMinutes
  const ofStint =
    !!stintMinutes &&
    say(texts.stintLength, {
      length: lengthText({ minutes: stintMinutes, laps: null }, formatter),
    })
  if (ofStint && stint.test(text)) return ofStint
  return [
    say(texts.length, { length: lengthText(race, formatter) }),
    race.minutes !== null && inLaps.test(text) && say(texts.ofTime),
    isRunning(race, records.now) && end(race, asked),
    ofStint,
  ]
    .filter(Boolean)
    .join('; ')
}

const riders: Telling = ({ entries }, { records, formatter: { say, list } }) => {
  // The owner is left out by id, not by name, so that a namesake in the team is still listed.
  const others = entries.filter((one) => !isOwn(records)(one)).map(({ name }) => name)
  // Has to come before the check of the others: an empty list of entries has no others either and
  // would be told as riding alone.
  if (!entries.length) return say(texts.noRiders)
  if (!others.length) return say(texts.alone)
  // More entries than others means that the owner is entered too.
  return say(entries.length > others.length ? texts.withYou : texts.riders, { names: list(others) })
}

/** "Who rides last?", but not "who went first in the last race?" */
const atLast =
  /\b(last|final|letzte[nr]?|schluss|ostatni\w*|ultim[oa])\b(?! (\w+ )?(race|endurance|sprint|\w*rennen|langstrecke|wyscig\w*|zawod\w*|carrera|resistencia))/

/** As they rode, or as the plan has it, else as they are entered. */
const order: Telling = (race, asked) => {
  const { isEndurance, entries, driven } = race
  const { say, list } = asked.formatter
  if (!isEndurance) return say(texts.atOnce)
  // Only a race that is over goes by the stints ridden, and only if any were recorded; while it
  // runs, the plan still tells who comes later.
  const planned = isOver(race, asked.records.now) && driven.length ? driven : race.planned
  // With no stints at all the id is undefined and matches no entry, which leads to the text about
  // missing stints.
  const last = entries.find(({ riderId }) => riderId === planned.at(-1)?.riderId)
  if (atLast.test(asked.text))
    return last ? say(texts.last, { name: personText(last, asked) }) : say(texts.noStints)
  // A rider counts from the first stint: A, B, A, C gives the order A, B, C.
  const turns = [...new Set(planned.map(({ riderId }) => riderId))]
  // Riders without a stint get the position after the last turn. The sort is stable, so that they
  // keep the order of the entries; without any stints, that order holds for all.
  const at = ({ riderId }: RaceEntry) =>
    turns.includes(riderId) ? turns.indexOf(riderId) : turns.length
  const [first, ...then] = entries
    .toSorted((one, other) => at(one) - at(other))
    .map((entry) => personText(entry, asked))
  if (!first) return say(texts.noRiders)
  return then.length ? say(texts.order, { first, names: list(then) }) : say(texts.alone)
}

const stints: Telling = (race, asked) => {
  const { records, formatter } = asked
  const { say, list } = formatter
  if (!race.isEndurance) return say(texts.atOnce)
  const entry = entryAsked(race, asked)
  // If the rider meant isn't entered, the question still gets an answer: who rides.
  if (!entry) return riders(race, asked)
  const person = personText(entry, asked)
  const ofPerson = ({ riderId }: { riderId: string }) => riderId === entry.riderId
  const count = race.driven.filter(ofPerson).length
  // Once the race is over only the stints ridden count, and the plan isn't told any more.
  if (isOver(race, records.now)) return say(texts.driven, { person, count })
  const planned = race.planned.filter(ofPerson)
  const hours = list(planned.map(({ from }) => hourIn(records, race, from)))
  const plan = planned.length
    ? say(texts.stints, { person, count: planned.length, hours })
    : say(texts.noStints)
  // During a race both are told, the whole plan and how many stints are already recorded. Before
  // the first of them the plan stands alone.
  return count ? `${plan}; ${say(texts.drivenOfThem, { count })}` : plan
}

const onTrack: Telling = (race, asked) => {
  const { records, formatter } = asked
  const { say } = formatter
  // Nobody can be on track before or after the race, so that its start is told instead.
  if (!isRunning(race, records.now)) return start(race, asked)
  // Renamed to isOut because isRunning is already the imported check of a whole race.
  const stint = race.driven.find(({ isRunning: isOut }) => isOut)
  const rider = race.entries.find((entry) => entry.riderId === stint?.riderId)
  const hour = stint ? hourIn(asked.records, race, stint.from) : ''
  // Without a running stint no entry is found, so that the empty hour never reaches a text.
  return rider ? say(texts.onTrack, { name: rider.name, hour }) : say(texts.nobodyOn)
}

/** "Which place did we finish in?" */
const whichPlace =
  /\b(place|position|platz|wievielte\w*|miejsc\w+|pozycj\w+|puesto|posicion|lugar)\b/

const result: Telling = (race, { records, text, formatter: { say, list } }) => {
  const { isEndurance, entries, driven, startDate } = race
  // Compares the dates as text, which gives the right order only while startDate has the same UTC
  // format as toISOString.
  if (startDate > records.now.toISOString()) return say(texts.notYet)
  const running = isRunning(race, records.now) && say(texts.unfinished)
  // One text for each rider with a place; those without one add nothing to the list.
  const places = entries.flatMap(({ name, finished }) =>
    finished === null ? [] : say(texts.place, { name, place: finished }),
  )
  // A stint without a count of laps adds 0, so that the sum stays a number.
  const laps = driven.reduce((sum, stint) => sum + (stint.laps ?? 0), 0)
  const ridden = isEndurance && say(texts.laps, { laps })
  // A missing place is worth telling only after the race; while it runs, "unfinished" already says
  // why there is none.
  const noPlace = !running && !places.length && say(texts.noPlace)
  return [
    running,
    ...(whichPlace.test(text) ? [noPlace, ridden] : [ridden, noPlace]),
    places.length > 0 && list(places),
  ]
    .filter(Boolean)
    .join('; ')
}

const grid: Telling = (race, asked) => {
  const { say } = asked.formatter
  const entry = entryAsked(race, asked)
  // The place on the grid goes before the one from qualifying, which is told only together with
  // the remark that no grid place is known.
  if (entry?.started) return say(texts.grid, { place: entry.started })
  return entry?.qualified
    ? `${say(texts.noGrid)}; ${say(texts.qualified, { place: entry.qualified })}`
    : say(texts.noGrid)
}

/**
 * The aimed place is that of the team, the lap time that of the owner alone; either can be
 * missing, and only with neither is there no aim to tell.
 */
const aim: Telling = (race, { records, formatter: { say, lap } }) => {
  const aimMs = race.entries.find(isOwn(records))?.aimMs
  const told = [
    race.aimedPlace !== null && say(texts.aimedPlace, { place: race.aimedPlace }),
    !!aimMs &&
      say(race.isEndurance ? texts.plannedLap : texts.aimedLap, { lap: lap(Math.round(aimMs)) }),
  ].filter(Boolean)
  return told.length ? told.join('; ') : say(texts.noAim)
}

/** The best place of the team against the one that it aimed at. */
const aimReached: Telling = (race, asked) => {
  const { say } = asked.formatter
  const places = race.entries.flatMap(({ finished }) => finished ?? [])
  // With no aim to measure against, the result is told all the same.
  if (race.aimedPlace === null) return `${say(texts.noAim)}; ${result(race, asked)}`
  // The best rider decides: an aim of 3 with places 5 and 2 is reached, as 2 <= 3. Without places
  // Math.min gives Infinity, but then the sentence is left out below.
  const isReached = Math.min(...places) <= race.aimedPlace
  return [
    places.length > 0 && say(isReached ? texts.reached : texts.missed, { aim: race.aimedPlace }),
    result(race, asked),
  ]
    .filter(Boolean)
    .join('; ')
}

/**
 * The spread comes first so that the entries after it replace those of the same name, as turn does
 * while still calling the one from ofStints. A facet without an entry here isn't told race by
 * race; raceFacts handles the numbers and the count itself.
 */
const tellings: Partial<Record<RaceFacet, Telling>> = {
  ...ofStints,
  // without a plan of the stints, the start and the order still tell something
  turn: (race, asked) =>
    ofStints.turn(race, asked) ?? `${start(race, asked)}; ${order(race, asked)}`,
  onBike: onTrack,
  starter: order,
  takesPlace: (race, asked) => `${start(race, asked)}; ${asked.formatter.say(texts.notCancelled)}`,
  start,
  end,
  length,
  riders,
  order,
  orderInRace: order,
  stints,
  now: onTrack,
  result,
  grid,
  aim,
  aimReached,
}

const raceAndDay = (race: TeamRaceSheet, { records, formatter }: RaceAsked) =>
  `${race.title} (${formatter.day(dayOfRace(records, race))})`

/** "Which start number do I have?" is mostly the same in all races. */
function numberTold(races: TeamRaceSheet[], asked: RaceAsked) {
  const { say, list } = asked.formatter
  // Races in which the rider meant isn't entered drop out; an entry without a number stays, so
  // that its rider can still be named when no number is found.
  const entries = races.flatMap((race) => {
    const entry = entryAsked(race, asked)
    return entry ? { race, entry, number: entry.number } : []
  })
  const entered = entries.flatMap(({ number, ...one }) => (number ? { ...one, number } : []))
  // Each number gets one sentence, however many races share it.
  const numbers = [...new Set(entered.map(({ number }) => number))]
  if (!numbers.length)
    return entries[0]
      ? say(texts.noNumberOf, { person: personText(entries[0].entry, asked) })
      : say(texts.noNumber)
  return numbers
    .map((number) => {
      const own = entered.filter((one) => one.number === number)
      const titles = list(own.map(({ race }) => race.title))
      // With number 27 in three races and no other number, the titles are replaced by the words
      // for every race; a second number, or a single race, brings the titles back.
      const isEverywhere = numbers.length === 1 && own.length > 1
      return say(texts.number, {
        person: personText(own[0]!.entry, asked), // each number is that of an entry
        number,
        races: isEverywhere ? say(texts.everyRace) : titles,
      })
    })
    .join(' ')
}

/** "How many races have I ridden with the team?" */
function countTold(races: TeamRaceSheet[], asked: RaceAsked) {
  const { records, formatter } = asked
  const { say, list } = formatter
  // Only races with the owner among the entries count. Those still to come are neither over nor
  // running and so aren't told.
  const own = races.filter(({ entries }) => entries.some(isOwn(records)))
  const over = own.filter((race) => isOver(race, records.now))
  const running = own.filter((race) => isRunning(race, records.now))
  const named = (some: TeamRaceSheet[]) => list(some.map((race) => raceAndDay(race, asked)))
  return [
    over.length ? say(texts.count, { count: over.length, races: named(over) }) : say(texts.noCount),
    running.length > 0 && say(texts.countRunning, { race: named(running) }),
  ]
    .filter(Boolean)
    .join(' ')
}

/** More would hide what was asked for. */
const mostOthers = 2

/** "No race of your team is recorded for Slovakia Ring." */
function missingText({ missing }: RacesMeant, formatter: Formatter) {
  const { place, days } = missing ?? {}
  // Either part may be absent; without both the text is empty, which raceFacts takes as nothing
  // missing.
  const where = [place?.name, days && dateRangeText(days, formatter)].filter(Boolean).join(', ')
  return where && formatter.say(texts.missing, { where })
}

export function raceFacts(meant: RacesMeant, facets: RaceFacet[], asked: RaceAsked): Answer {
  const { formatter, records } = asked
  const sentenceOf = (race: TeamRaceSheet) => {
    // A telling gives one text, a list of none or nothing at all; flatMap with the empty list
    // drops the last case. Facets that share a telling, such as order and orderInRace, give the
    // same text twice, which the Set below reduces to one.
    const told = facets.flatMap((facet) => tellings[facet]?.(race, asked) ?? [])
    return formatter.say(texts.race, {
      race: race.title,
      day: formatter.day(dayOfRace(records, race)),
      told: [...new Set(told)].join('; '),
    })
  }
  // False if only the numbers or the count are asked for, so that no race gets a sentence without
  // content.
  const isOfRaces = facets.some((facet) => tellings[facet])
  const races = isOfRaces ? meant.races.map(sentenceOf) : []
  const others = isOfRaces ? meant.others.slice(0, mostOthers).map(sentenceOf) : []
  const missing = isOfRaces && missingText(meant, formatter)
  const isNumber = facets.includes('number') || facets.includes('numberOfOther')
  // If the races asked for aren't recorded, the head says so and the races that were found move to
  // the facts, in place of the others.
  return {
    head: [
      isNumber && numberTold(meant.possible, asked),
      facets.includes('count') && countTold(meant.possible, asked),
      ...(missing ? [missing] : races),
    ]
      .filter(Boolean)
      .join(' '),
    facts: missing ? races : others,
    // it names each race with its day, whatever days were asked for
    isOfAll: true,
  }
}
