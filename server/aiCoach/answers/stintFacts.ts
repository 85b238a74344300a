/** Tells who rides when and how far in an endurance race: as it went, else as it is planned. */

import { anyOf } from '../questions/askingHow'
import { asksEachRider, type EnduranceFacet } from '../questions/enduranceFacets'
import type { RaceEntry, RaceStint } from '../raceSheets'
import type { TeamRaceSheet } from '../riderRecords'
import { isOnDays } from './eventAsked'
import {
  entryAsked,
  isOwn,
  nextPlanned,
  personText,
  type RaceAsked,
  type Telling,
} from './raceEntries'
import { dayOfRace, isOfPast, isOver, namesNext } from './racesMeant'
import { eventText } from './recordNames'
import { evenness, pace } from './stintPace'
import { isOfWhole, meantOf, ofPerson, planAsked, stintsLeft, sumOf } from './stintsMeant'
import { stintTexts as texts } from './stintTexts'
import { fuel, plans, stops, tireChanges } from './stopFacts'
import { hourIn, whyWaiting } from './teamRacesAhead'

/**
 * Puts facts about an endurance race into words: turns, neighbours, laps, breaks, delays and
 * changes. Each function takes the race and the question and gives a text, or in some cases
 * undefined if the question leads to no rider. Two lists carry the data: `planned` holds the
 * stints as intended and `driven` those that were begun, and the length of `driven` marks how far
 * the plan has been worked off. At the end `ofStints` gathers the functions under the names of
 * their facets, together with those for pace, fuel and stops that are imported.
 */
const turn: Telling = (race, asked) => {
  const { records, formatter, text } = asked
  const { say, list } = formatter
  const entry = entryAsked(race, asked)
  if (!entry || !race.planned.length) return undefined
  const person = personText(entry, asked)
  const left = stintsLeft(race, entry, text)
  const meant = meantOf(left, text)
  const [hour, ...hours] = meant.map(({ from }) => hourIn(records, race, from))
  const waiting = meant[0] && whyWaiting(records, formatter, { race, date: meant[0].from })
  if (!hour) return say(texts.noTurnLeft, { person })
  const turns = [
    isOwn(records)(entry) ? say(texts.yourTurn, { hour }) : say(texts.turn, { person, hour }),
    hours.length > 0 && say(texts.laterTurns, { hours: list(hours) }),
  ]
    .filter(Boolean)
    .join(', ')
  // the sentence about the race ends by itself
  return waiting ? `${turns}. ${waiting.replace(/\.$/, '')}` : turns
}

/** Who rides after the one who is out now, whatever the rider's own turn is. */
const nextStint: Telling = (race, asked) => {
  const { records, formatter } = asked
  const { say } = formatter
  if (!race.planned.length) return say(texts.noPlan)
  const next = nextPlanned(race)
  const entry = race.entries.find(({ riderId }) => riderId === next?.riderId)
  // Covers both a plan that has no further stint and a next rider who isn't among the entries.
  if (!next || !entry) return say(texts.noneNext)
  const told = say(texts.next, {
    person: personText(entry, asked),
    hour: hourIn(records, race, next.from),
    laps: next.laps ?? 0,
  })
  // If the race is still waiting for something, that is told as a second sentence, without its
  // closing full stop.
  const waiting = whyWaiting(records, formatter, { race, date: next.from })
  return waiting ? `${told}. ${waiting.replace(/\.$/, '')}` : told
}

/**
 * Decides the direction in which `neighbour` looks; without a match it looks for who comes after.
 */
const beforeHim = anyOf([
  'before (me|\\w+)|relieve',
  'vor (mir|\\w+)|lose ich',
  'przed\\w* (mna|\\w+)',
  'antes (de|d|que)',
])

/** Who rides after somebody, however many stints that one rides in a row. */
const neighbour: Telling = (race, asked) => {
  const { say } = asked.formatter
  const entry = entryAsked(race, asked)
  if (!entry) return undefined
  // Without a plan, the order of the entries stands in for the order of riding.
  const order = race.planned.length ? race.planned : race.entries
  const done = race.driven.length
  const isHis = ({ riderId }: { riderId: string }) => riderId === entry.riderId
  const isBefore = beforeHim.test(asked.text)
  // The first stint of this rider that hasn't been begun, so that a turn he has already had isn't
  // taken for the one meant. With the plan A, B, B, C and one stint driven, B is found at 1; after
  // him comes C, as his own second stint is skipped, and before him comes A.
  const from = order.findIndex((one, at) => isHis(one) && at >= done)
  // For a rider with no stint left `from` is -1, which `slice` would count from the end; cut at 0,
  // nothing comes before him and the answer names nobody. The part before him is reversed so that
  // the nearest rider is found first.
  const others = isBefore ? order.slice(0, Math.max(0, from)).toReversed() : order.slice(from + 1)
  const next = others.find((one) => !isHis(one))
  const name = race.entries.find(({ riderId }) => riderId === next?.riderId)?.name
  return say(isBefore ? texts.before : texts.after, {
    person: personText(entry, asked),
    name: name ?? say(texts.nobody),
  })
}

/**
 * Words that point to what is already ridden. `asksRidden` needs them, or a past tense, only while
 * the race isn't over: afterwards the ridden laps count in any case.
 */
const soFar = anyOf([
  'done|so far|already|has|have|yet',
  'schon|bisher|hat|haben|habe?|geschafft',
  'juz|dotad|do tej pory',
  'llev\\w+|ya|hasta ahora|ha|han|hemos',
])
/** "How many laps has Lea done?", but not "how many are there in my next stint?" */
const asksRidden = (race: TeamRaceSheet, { records, text, follows }: RaceAsked) =>
  isOver(race, records.now) ||
  (!follows &&
    race.driven.some(({ laps }) => laps !== null) &&
    !namesNext(text) &&
    (isOfPast(text) || soFar.test(text)))

/**
 * Counts laps, from one of three sources: the stints ridden, the rider's next stint, or the whole
 * plan. From the same stints it then tells the sum of each rider, the sum of the team, or the
 * stints of one person.
 */
const stintLaps: Telling = (race, asked) => {
  const { records, formatter, text } = asked
  const { say, list } = formatter
  const isRidden = asksRidden(race, asked)
  const entry = entryAsked(race, asked)
  const isNext = namesNext(text) || !!asked.follows
  // "Next" means one stint, the first of those that the rider still has in the plan.
  const left = entry && isNext ? stintsLeft(race, entry, text).slice(0, 1) : undefined
  // An empty `left` is kept and leads to "no plan" below; only if there is no `left` at all does
  // the whole plan count.
  const stints: RaceStint[] = isRidden ? race.driven : (left ?? planAsked(race, text)?.stints ?? [])
  if (!stints.length) return say(texts.noPlan)
  if (asksEachRider(text)) {
    // A rider without a stint in the list is still told, with 0 laps.
    const lapsOf = (riderId: string) =>
      sumOf(stints.filter((one) => one.riderId === riderId).map(({ laps }) => laps))
    const ofRider = (one: RaceEntry) =>
      say(texts.ofPerson, {
        person: personText(one, asked),
        told: say(texts.lapSum, { laps: lapsOf(one.riderId) }),
      })
    return race.entries.map(ofRider).join(', ')
  }
  if (!entry || isOfWhole(text))
    return say(isRidden ? texts.riddenLaps : texts.plannedLaps, {
      laps: sumOf(stints.map(({ laps }) => laps)),
      distance: formatter.distance(sumOf(stints.map(({ laps }) => laps)) * (race.lapKm ?? 0)),
    })
  // A stint whose laps aren't known is left out instead of being told as 0 laps.
  const own = stints.filter(({ riderId, laps }) => riderId === entry.riderId && laps !== null)
  const laps = meantOf(own, text).map((stint) =>
    say(texts.lapsFrom, { laps: stint.laps ?? 0, hour: hourIn(records, race, stint.from) }),
  )
  // The sum covers all of the rider's counted stints, but is told only if more than one is listed.
  // Stints of 20 and 22 laps give 42 with both behind it; if the question means the second one,
  // just its 22 laps are told.
  const sum = say(texts.lapSum, { laps: sumOf(own.map(({ laps: count }) => count)) })
  const told = laps.length > 1 ? `${sum}: ${list(laps)}` : list(laps)
  return laps.length ? ofPerson(entry, told, asked) : undefined
}

const minuteMs = 60_000

/** The time between the stints of a rider. */
const pause: Telling = (race, asked) => {
  const { say, list } = asked.formatter
  const entry = entryAsked(race, asked)
  const own = (race.planned.length ? race.planned : race.driven).filter(
    ({ riderId }) => riderId === entry?.riderId,
  )
  // `slice(1)` shifts the index by one, so that `own[at]` is the stint before the one in hand:
  // three stints give two breaks. A stint with no end known gives no break after it.
  const breaks = own.slice(1).flatMap(({ from }, at) => {
    const { until } = own[at]! // the stint before it
    if (!until) return []
    const minutes = Math.round((Date.parse(from) - Date.parse(until)) / minuteMs)
    return say(texts.pause, {
      minutes,
      from: hourIn(asked.records, race, until),
      until: hourIn(asked.records, race, from),
    })
  })
  return breaks.length ? say(texts.pauses, { breaks: list(breaks) }) : say(texts.noPlan)
}

/** Who rides how often in a row. */
const doubleStints: Telling = (race, asked) => {
  const { say, list } = asked.formatter
  // Joins neighbouring stints of the same rider into one turn, while a later return starts a new
  // one: A, A, B, A becomes A ×2, B, A.
  const turns = race.planned.reduce<{ riderId: string; count: number }[]>(
    (all, { riderId }) =>
      all.at(-1)?.riderId === riderId
        ? [...all.slice(0, -1), { riderId, count: all.at(-1)!.count + 1 }] // just found
        : [...all, { riderId, count: 1 }],
    [],
  )
  const textOf = ({ riderId, count }: (typeof turns)[number]) => {
    const name = race.entries.find((entry) => entry.riderId === riderId)?.name ?? ''
    return count > 1 ? `${name} ×${count}` : name
  }
  if (!turns.length) return say(texts.noPlan)
  const isDouble = turns.some(({ count }) => count > 1)
  return say(isDouble ? texts.double : texts.single, { turns: list(turns.map(textOf)) })
}

/** What else the rider has on the day of the race. */
const clash: Telling = (race, asked) => {
  const { records, formatter } = asked
  const day = dayOfRace(records, race)
  // Both ends of the span are the day of the race, so what is on any other day drops out.
  const events = records
    .comingEvents()
    .filter((event) => isOnDays(event, { from: day, to: day }))
    .map((event) => eventText(event, formatter))
  // Other races count only if the rider himself is entered in them, and this race is kept out by
  // its id.
  const others = records
    .raceSheets()
    .filter(
      (one) =>
        one.id !== race.id && one.entries.some(isOwn(records)) && dayOfRace(records, one) === day,
    )
    .map(({ title }) => title)
  const same = [...events, ...others]
  return same.length
    ? formatter.say(texts.sameDay, { names: formatter.list(same) })
    : formatter.say(texts.freeDay)
}

const bike: Telling = (race, asked) => {
  const name = entryAsked(race, asked)?.bike
  return name ? name : asked.formatter.say(texts.noBike)
}

/**
 * Positive if `until` is the later one. It takes a `Date` too, as `delay` compares a planned
 * change with the present moment.
 */
const minutesBetween = (from: string, until: string | Date) =>
  Math.round((new Date(until).getTime() - Date.parse(from)) / minuteMs)

/** How far the race that is on has come away from its plan: by the last change, and by the one that is due. */
const delay: Telling = (race, asked) => {
  const { records, formatter } = asked
  const { say } = formatter
  const done = race.driven.length
  // The stint begun last stands at `done - 1` in the plan and the change that is due at `done`.
  // With three stints driven, the third is compared with `planned[2]`, and `planned[3]` comes
  // next. Before the first stint there is no last one, and the line below ends the matter.
  const [last, planned, next] = [race.driven.at(-1), race.planned[done - 1], race.planned[done]]
  if (!last || !planned) return say(race.planned.length ? texts.noneRidden : texts.noPlan)
  // Starts are compared, not ends: a stint planned for 14:00 and begun at 14:07 is 7 minutes late,
  // one begun at 13:55 gives -5 and is told as 5 minutes early.
  const minutes = minutesBetween(planned.from, last.from)
  // A change can be overdue only while the last stint is still running; between stints it counts
  // as 0 and isn't mentioned.
  const overdue = next && last.isRunning ? minutesBetween(next.from, records.now) : 0
  const entry = race.entries.find(({ riderId }) => riderId === last.riderId)
  const text = minutes > 0 ? texts.late : minutes < 0 ? texts.early : texts.onTime
  return [
    next &&
      overdue > 0 &&
      say(texts.overdue, { hour: hourIn(records, race, next.from), minutes: overdue }),
    say(text, {
      minutes: Math.abs(minutes),
      person: entry ? personText(entry, asked) : '',
      hour: hourIn(records, race, last.from),
      planned: hourIn(records, race, planned.from),
    }),
  ]
    .filter(Boolean)
    .join('; ')
}

/**
 * The first change is the first stint of another rider, so a double stint at the start counts as
 * one: with A, A, B the minutes run from the first start of A to the start of B. If one rider has
 * all the stints, there is no change to tell.
 */
const firstChange: Telling = (race, { records, formatter: { say } }) => {
  const [first] = race.planned
  const next = race.planned.find(({ riderId }) => riderId !== first?.riderId)
  if (!first || !next) return say(texts.noPlan)
  const minutes = minutesBetween(first.from, next.from)
  return say(texts.firstChange, { minutes, hour: hourIn(records, race, next.from) })
}

/** When the rider has ridden all that is planned for him. */
const doneRiding: Telling = (race, { records, formatter: { say } }) => {
  // The last one in the plan counts, whether or not the race has got that far.
  const last = race.planned.findLast(isOwn(records))
  return last?.until
    ? say(texts.doneAt, { hour: hourIn(records, race, last.until) })
    : say(texts.noPlan)
}

/**
 * Compared with null on purpose: a swap time of 0 seconds is a value and is told.
 */
const swapTime: Telling = ({ swapSeconds }, { formatter: { say } }) =>
  swapSeconds === null ? say(texts.noPlan) : say(texts.swapTime, { seconds: swapSeconds })

/**
 * `satisfies` has each name checked against the facets and still lets some of them be absent.
 */
export const ofStints = {
  evenness,
  swapTime,
  delay,
  firstChange,
  doneRiding,
  doubleStints,
  clash,
  bike,
  pause,
  turn,
  nextStint,
  neighbour,
  stintLaps,
  fuel,
  stops,
  tireChanges,
  pace,
  plans,
} satisfies Partial<Record<EnduranceFacet, Telling>>
