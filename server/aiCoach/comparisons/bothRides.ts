/** The two rides that a message sets against each other: by their days, by the page and a day, or as they were just told. */

import { plain } from '../../lib/plainText'
import { sessionsCompared } from '../answers/changedBetween'
import { figuresIn } from '../figuresIn'
import type { DateRange } from '../questions/dateRanges'
import { byPace, isTimed, type TimedSession } from '../answers/sessionFigures'
import { isForTeam, type Ride } from '../answers/rides'
import type { Scope } from '../questions/scope'
import type { Talk } from '../talk'

export type BothRides = { now: Ride; before: Ride }

const inOrder = (one: Ride, other: Ride): BothRides =>
  one.date > other.date ? { now: one, before: other } : { now: other, before: one }

/** The rides whose best laps the last answer set against each other. */
export function ridesTold({ records, told }: Pick<Talk, 'records' | 'told'>) {
  const head = told.at(-1) ?? ''
  const laps = new Set(
    figuresIn(head).flatMap(({ kind, amount }) => (kind === 'lap' ? amount : [])),
  )
  const [one, other, ...more] = [...laps].map((lap) =>
    records.rides().find(({ bestLapTime }) => bestLapTime === lap),
  )
  return one && other && !more.length && one.trackId === other.trackId
    ? inOrder(one, other)
    : undefined
}

/** "In July at 34 degrees" */
const degreesIn = (text: string) =>
  Number(/(\d{1,2})\s?(?:°|grad|degrees|stopni|grados)/iu.exec(text)?.[1]) || undefined

/** The quickest ride of a time, at the same track as another if there is one; the rider's own motorcycle first. */
function rideIn(rides: Ride[], { from, to }: DateRange, beside?: Ride): Ride | undefined {
  const then = rides.filter(({ day }) => day >= from && day <= to)
  const own = then.filter((ride) => !isForTeam(ride))
  const there = own.filter(({ trackId, isWet }) => trackId === beside?.trackId && !isWet)
  return [there, own, then].flatMap((some) => byPace(some)[0] ?? some[0] ?? [])[0]
}

/** The rides of the times that a question names; of one alone, beside that of the page or the latest. */
function ridesNamed({ records, category, question }: Talk, { times, place, id }: Scope) {
  const all: Ride[] = records.rides().filter(({ trackId }) => !place || trackId === place.id)
  const degrees = degreesIn(question.text)
  const isAsWarm = ({ airTemperature }: Ride) => degrees !== undefined && airTemperature === degrees
  const [first, second, ...more] = times
  if (!first || more.length) return undefined
  const during = ({ from, to }: DateRange) => all.filter(({ day }) => day >= from && day <= to)
  const ridesOf = (time: DateRange) =>
    during(time).some(isAsWarm) ? during(time).filter(isAsWarm) : during(time)
  const shown = all.filter((ride) => (category === 'event' ? ride.eventId : ride.id) === id)
  const latest = all.find((ride) => !isForTeam(ride))
  const own = second ? rideIn(ridesOf(second), second) : (byPace(shown)[0] ?? shown[0] ?? latest)
  const other = own && rideIn(ridesOf(first), first, own)
  return other && own.id !== other.id && own.day !== other.day ? inOrder(own, other) : undefined
}

export function bothRides(talk: Talk): BothRides | undefined {
  const { scope, before, read, scopeOf } = talk
  if (scope.times.length) return ridesNamed(talk, scope)
  // "August against May, what was different?", "and the pressures?"
  const last = before.length ? scopeOf(read(before.at(-1)!)) : undefined
  const told =
    last && (ridesTold(talk) ?? (last.times.length === 2 ? ridesNamed(talk, last) : undefined))
  if (told || talk.category !== 'session') return told
  // "why was this one slower than the one before?"
  const pair = sessionsCompared(talk.records, talk.question.id, plain(talk.question.text))
  return pair?.own && pair.before && inOrder(pair.own, pair.before)
}

export const isTimedPair = (pair: BothRides): pair is { now: TimedSession; before: TimedSession } =>
  isTimed(pair.now) && isTimed(pair.before)
