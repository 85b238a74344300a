/** Compares two rides of one day: "am I quicker in the second session than in the first?" */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { comparisonTexts as texts } from './comparisonTexts'
import { partTexts } from './figureTexts'
import { capitalized, type Formatter } from '../formatter'
import { type ComparedRides, comparedRidesIn, type NamedRide } from '../questions/comparedRides'
import type { DateRange } from '../questions/dateRanges'
import type { Scope } from '../questions/scope'
import { lastOfDay } from '../questions/sessionOrder'
import type { RiderRecords } from '../riderRecords'
import { whenRidden } from './partOfDay'
import { quickerThenText } from './quickerThen'
import { withReasons } from './rideDifferences'
import { groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'
import { yesOrNo } from './yesOrNo'

/** The ride of the other day: "than in the race in July", or just "and in the race in July?" on the page of a session. */
export const otherNamed = ({ compared, category, nuances }: Scope) =>
  compared?.before ??
  (category === 'session' && !nuances.has('than') ? { type: compared?.now?.type } : {})

/** Whether a ride is of the kind and the half of its day that a question names for the other day. */
export function isOtherNamed(records: RiderRecords, scope: Scope) {
  const { type, half } = otherNamed(scope)
  return (ride: Session) =>
    (!type || ride.type === type) &&
    (!half || records.clocks().hourOf(ride) < 12 === (half === 'morning'))
}

type Day = { rides: Session[]; own?: Session; isMorning: (ride: Session) => boolean }

/** The ride that a question names, of one day; `other` is the one that it is compared with. */
function rideNamed(
  records: RiderRecords,
  { rides, own, isMorning }: Day,
  { order, type, half, step, isThis, isOthers }: NamedRide,
  other?: Session,
): Session | undefined {
  if (isThis && (own || order === undefined)) return own
  if (isOthers) return quickest(rides.filter(({ id }) => id !== other?.id))
  const ids = new Set(records.sessions().map(({ id }) => id))
  const entered = rides.filter(({ id }) => ids.has(id))
  if (order !== undefined) return entered.toReversed().at(order === lastOfDay ? -1 : order - 1)
  // nobody says of a recording what it was
  if (type) return quickest(entered.filter((ride) => ride.type === type))
  if (half) {
    const others = rides.filter(
      (ride) => ride.id !== other?.id && isMorning(ride) === (half === 'morning'),
    )
    // late in the morning, "this morning" means what was ridden before
    return quickest(others.filter(({ date }) => date < (other?.date ?? ''))) ?? quickest(others)
  }
  const there = records.rides().filter((ride) => ride.trackId === own?.trackId && isTimed(ride))
  return own && step === 'before'
    ? there.find(({ date }) => date < own.date)
    : there.findLast(({ date }) => date > (own?.date ?? ''))
}

/** The session that a message names by its number in the day of another one, or by its kind: "how did the first one go?" */
export function sessionNamedBeside(records: RiderRecords, id: string, text: string) {
  const own = records.sessions().find((session) => session.id === id)
  const { now, before } = comparedRidesIn(text) ?? {}
  if (!own || !now || before || (now.order === undefined && !now.type)) return undefined
  const rides = records
    .rides()
    .filter(({ day, trackId }) => day === own.day && trackId === own.trackId)
  return rideNamed(records, { rides, own, isMorning: () => false }, now)?.id
}

/** "Was the first run better than last time here?" is about that ride, whichever of its day is `shown`. */
export function rideCompared<Ride extends Session>(
  records: RiderRecords,
  { rideNamed: named }: Pick<Scope, 'rideNamed'>,
  { rides, shown }: { rides: Ride[]; shown: Ride | undefined },
): Ride | undefined {
  const ofDay = shown && named ? rides.filter((ride) => isSameDay(ride, shown)) : []
  const meant = named && rideNamed(records, { rides: ofDay, isMorning: () => false }, named)
  return ofDay.find(({ id }) => id === meant?.id) ?? shown
}

/** With what a ride is compared if the question names only that one. */
function otherSide(records: RiderRecords, day: Day, named: NamedRide, now: Session | undefined) {
  const { own } = day
  if (
    own &&
    own.id !== now?.id &&
    !(named.half && day.isMorning(own) === day.isMorning(now ?? own))
  )
    return own
  return named.half
    ? rideNamed(records, day, { half: named.half === 'morning' ? 'afternoon' : 'morning' })
    : now && records.rides().find(({ date, trackId }) => date < now.date && trackId === now.trackId)
}

const firstAndLast: ComparedRides = { now: { order: lastOfDay }, before: { order: 1 } }

/** "Better than my last race?" on the page of a race means the one before it, on whatever day. */
export const isOfKindBefore = ({ type }: Session, { category, compared }: Scope) =>
  category === 'session' &&
  type !== 'practice' &&
  compared?.before?.type === type &&
  !compared.now?.type &&
  !compared.isEither

export type Sides = { now?: Session; before?: Session; ofDay: Session[] }

const isSameDay = (one: Session, other: Session) =>
  one.day === other.day && one.trackId === other.trackId

/** "Quicker than this morning?", "since lunch?" Without a session of its own, a page means what was ridden after noon. */
function sinceMorning(records: RiderRecords, scope: Scope): Sides | undefined {
  const { category, related, place, past, said } = scope
  const { now: named, before: other, isEither } = scope.compared ?? {}
  if (category === 'session' || isEither || (past && past.to < records.today)) return undefined
  // "am I quicker in the morning than in the afternoon?" is about all days
  const isBoth = !!named?.half && !!other?.half && (said.has('today') || category === 'event')
  if (!isBoth && (named || other?.half !== 'morning')) return undefined
  const isMeant = ({ eventId, trackId }: Session) =>
    category === 'event' ? eventId === related.event : !place || trackId === place.id
  const latest = records.rides().find(isMeant)
  const ofDay = records.rides().filter((ride) => latest && isSameDay(latest, ride))
  const isReversed = other?.half === 'afternoon'
  const [before, now] = [!isReversed, isReversed].map((isEarly) =>
    quickest(ofDay.filter((ride) => records.clocks().hourOf(ride) < 12 === isEarly)),
  )
  if (now && before) return { now, before, ofDay }
  if (isBoth) return undefined
  // before noon, "this morning" means what was ridden before the latest ride
  const [last, ...earlier] = ofDay.filter(isTimed)
  const quickestBefore = quickest(earlier)
  return last && quickestBefore && { now: last, before: quickestBefore, ofDay }
}

/** The two rides that a question compares; nothing if it names none by their part of the day. */
export function sidesInDay(records: RiderRecords, scope: Scope): Sides | undefined {
  const { category, related, past, place, home, nuances, said } = scope
  const isOfPage = category === 'session' || category === 'event'
  // "better than the time before?" compares the whole day with another one
  const isOfDay = isOfPage && said.has('day') && !nuances.has('than')
  // "did I get quicker during the day?"
  const compared = scope.compared ?? (isOfDay ? firstAndLast : undefined)
  const isPace = nuances.has('quicker') || nuances.has('slower') || nuances.has('moreThan')
  // "how far off my best was the second session?"
  const isOfGap = said.has('far') || said.has('lose')
  const isToBest = scope.isToBest || (isOfGap && (said.has('best') || said.has('record')))
  const isOne = !!compared && !compared.before
  if (!compared || (isOne && (isToBest || (!isPace && compared.now?.order === undefined))))
    return undefined
  const ofHalves = sinceMorning(records, scope)
  if (ofHalves) return ofHalves
  // "better than the one before?", asked about an event, means the visit before
  const isOfPageOnly = !compared.now || (!!compared.now.isThis && compared.now.order === undefined)
  const isOfVisits = category === 'event' && isOfPageOnly && !said.has('session')
  if (isOfVisits && compared.before?.step === 'before') return undefined
  // "was this better than the qualifying in July?" is about two days
  if (past && compared.now?.isThis && compared.now.order === undefined) return undefined
  // and so are "quicker this morning than in the race in July?" and "did I beat my June time this morning?"
  const isOfOtherDay = ({ from, to }: DateRange) => to < records.today || from > records.today
  const isOfTwoDays = !!compared.before || !!compared.now?.half
  if (said.has('today') && isOfTwoDays && scope.times.some(isOfOtherDay)) return undefined
  const isHome = category === 'session' && !past && place?.id === home?.id
  // "how much quicker than in the first?", asked about an event, is about its best ride
  const isOneDayNamed = !!past && past.from === past.to && category !== 'session'
  const ofPage =
    category === 'event' && !past
      ? records.rides().filter(({ eventId }) => eventId === related.event)
      : isOneDayNamed && compared.before
        ? scope.withRecordings().sessions
        : []
  const ofEvent = compared.now ? [] : ofPage
  const isOneDay = new Set(ofEvent.map(({ day }) => day)).size === 1
  const own = isHome
    ? records.rides().find(({ id }) => id === related.session)
    : isOneDay
      ? quickest(ofEvent)
      : undefined
  if (own && isOfKindBefore(own, scope)) return undefined
  // without a session of its own, a page needs both sides named
  if (!own && !(compared.now && compared.before)) return undefined
  const isMorning = (ride: Session) => records.clocks().hourOf(ride) < 12
  const all = own
    ? records.rides().filter(({ trackId }) => trackId === own.trackId)
    : scope.withRecordings()[past ? 'sessions' : 'whenever']
  // on the page of an earlier ride, "than in today's qualifying" means the day that it is now
  const isOfToday = !!own && own.day !== records.today && said.has('today') && !scope.isFromToday
  const ofToday = isOfToday ? all.filter((ride) => ride.day === records.today) : []
  for (const rides of groupsOf(all, ({ day, trackId }) => `${day} ${trackId}`).values()) {
    if (own && rides[0]?.day !== own.day) continue
    // "better than the one before" is about the ride that is named first
    const first = own ?? (compared.now && rideNamed(records, { rides, isMorning }, compared.now))
    const day = { rides, own: first, isMorning }
    // "after lunch than in the morning" names both, whichever the page shows
    const isToOthers = !!compared.before?.isOthers && !!compared.now
    const other = isToOthers
      ? rideNamed(records, day, compared.now!)
      : compared.now?.half
        ? undefined
        : first
    // "the last one" is compared with the one before it, whichever the page shows
    const numbered =
      compared.now?.order !== undefined && compared.before?.step
        ? rideNamed(records, day, compared.now)
        : undefined
    const known =
      compared.before &&
      (rideNamed(records, { rides: ofToday, isMorning }, compared.before, other) ??
        rideNamed(records, numbered ? { ...day, own: numbered } : day, compared.before, other))
    const now = compared.now ? rideNamed(records, day, compared.now, known) : own
    const before = compared.before ? known : otherSide(records, day, compared.now!, now)
    if (own || (now && before)) return { now, before, ofDay: rides }
  }
  // another day than that of the event would not be what was asked for
  return ofPage.length ? { ofDay: ofPage } : undefined
}

/** "Was the race or the qualifying quicker?" gets the quicker one by its time of day. */
export function quickerOfTwo(
  records: RiderRecords,
  formatter: Formatter,
  rides: [TimedSession, TimedSession],
): Answer {
  const [quick, slow] = rides.toSorted((one, other) => one.bestLapTime - other.bestLapTime)
  const when = (ride: Session | undefined) =>
    ride ? `${whenRidden(records, ride, formatter)}, ${formatter.say(partTexts[ride.type])}` : ''
  return {
    head: formatter.say(texts.quickerOn, {
      day: when(quick),
      gap: formatter.seconds((slow?.bestLapTime ?? 0) - (quick?.bestLapTime ?? 0)),
      lap: formatter.lap(quick?.bestLapTime ?? 0),
      past: formatter.lap(slow?.bestLapTime ?? 0),
      other: when(slow),
    }),
  }
}

/** "Why was I slower in the afternoon?" of an event with rides in one half of its days only. */
function onlyHalf(records: RiderRecords, { category, related, past, compared }: Scope) {
  if (category !== 'event' || past || !compared?.now?.half || compared.before) return undefined
  const rides = records.rides().filter(({ eventId }) => eventId === related.event)
  const halves = new Set(rides.map((ride) => records.clocks().hourOf(ride) < 12))
  return halves.size === 1 ? rides : undefined
}

/** "Quicker than in the first?" of a day whose first ride was the quickest, or the only one. */
function besideNext(
  records: RiderRecords,
  formatter: Formatter,
  ride: Session,
  ofDay: Session[],
): Answer | undefined {
  if (!isTimed(ride)) return undefined
  const next = quickest(ofDay.filter(({ id }) => id !== ride.id))
  const when = `${formatter.day(ride.day)}, ${records.clocks().timeOf(ride)}`
  return next
    ? quickerOfTwo(records, formatter, [ride, next])
    : { head: formatter.say(texts.onlySession, { where: `${ride.track.name}, ${when}` }) }
}

/** Nothing if the question names no two rides of a day. */
export function comparedInDay(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { say, lap, seconds, day } = formatter
  const ofHalf = onlyHalf(records, scope)
  const sides = ofHalf ? { ofDay: ofHalf } : sidesInDay(records, scope)
  if (!sides) return undefined
  const { now, before, ofDay }: Sides = sides
  const [latest] = ofDay
  // the words of two questions may name one ride twice
  if (now && now.id === before?.id)
    return scope.compared?.now ? undefined : besideNext(records, formatter, now, ofDay)
  if (!now || !before)
    return (
      latest && {
        head: say(texts.fewSessions, {
          where: `${latest.track.name}, ${day(latest.day)}`,
          count: records.sessions().filter((one) => one.day === latest.day).length,
        }),
      }
    )
  if (!isTimed(now) || !isTimed(before)) return undefined
  if (scope.compared?.isEither) return quickerOfTwo(records, formatter, [now, before])
  const gapMs = now.bestLapTime - before.bestLapTime
  // "the first or the second?" can't be answered with yes
  const isOneOfTwo = scope.order.length > 1 && !scope.nuances.has('than')
  const answer = isOneOfTwo ? undefined : yesOrNo(gapMs, { ...scope, isInOrder: true })
  const hourOf = (session: typeof now) => records.clocks().timeOf(session)
  const whenOf = (ride: Session) => whenRidden(records, ride, formatter)
  const told = {
    head:
      quickerThenText({ now, before }, whenOf, formatter, scope) ??
      capitalized(
        say(gapMs > 0 ? texts.slower : texts.quicker, {
          answer: answer ? say(answer) : '',
          gap: seconds(gapMs),
          lap: lap(now.bestLapTime),
          now: `${now.track.name}, ${day(now.day)}, ${hourOf(now)}`,
          past: lap(before.bestLapTime),
          other: say(texts.sessionAt, { hour: hourOf(before), day: day(before.day) }),
        }),
      ),
    facts: [
      before.isWet && !now.isWet && say(texts.wasWet),
      now.isWet && !before.isWet && say(texts.isWet),
    ],
  }
  return withReasons(records, formatter, { told, pair: { now, before }, scope })
}
