/** Compares averages, even laps and what recordings hold with another time: "more lean than in June?" */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { comparedFigureTexts as texts, figureNames } from './comparedFigureTexts'
import { isOtherNamed, otherNamed, rideCompared, sidesInDay } from './comparedInDay'
import { capitalized, type Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import { type Figured, figureSaid, isComparing } from '../questions/figureSaid'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { recordingTexts } from './recordingTexts'
import { betweenTracks } from './betweenTracks'
import { type FigureRide as Ride, type Measure, measures, valueOfAll } from './measuredFigures'

const isIn =
  ({ from, to }: DateRange) =>
  ({ day }: Pick<Ride, 'day'>) =>
    day >= from && day <= to

/** "Less lean in the rain?": the latest day in the weather that is named, and in the other. */
function inBothSkies(rides: Ride[], isOfWet: boolean) {
  const latestIn = (isWet: boolean) => {
    const there = rides.filter((one) => one.isWet === isWet)
    return there.filter(({ day }) => day === there[0]?.day)
  }
  return { now: latestIn(isOfWet), before: latestIn(!isOfWet) }
}

/** The day of the session or the event that a question is asked about. */
function dayOfPage(records: RiderRecords, { category, related }: Scope) {
  if (category !== 'session' && category !== 'event') return undefined
  const isOwn = ({ id, eventId }: { id: string; eventId: string | null }) =>
    category === 'session' ? id === related.session : eventId === related.event
  return records.rides().find(isOwn)?.day
}

/** The rides that are compared, the later ones first. */
function sidesOf(
  rides: Ride[],
  { times, category, related, said, nuances }: Scope,
  dayMeant: string | undefined,
) {
  if (!times.length && (said.has('wet') || said.has('dry')))
    return inBothSkies(rides, said.has('wet'))
  const [first, second] = times
  if (first && second) {
    const [then, now] = first.from < second.from ? [first, second] : [second, first]
    return { now: rides.filter(isIn(now)), before: rides.filter(isIn(then)) }
  }
  const own = category === 'session' ? rides.find(({ id }) => id === related.session) : undefined
  const latest = own ?? rides.find(({ day }) => !dayMeant || day === dayMeant)
  const ofDay = rides.filter(({ day }) => day === latest?.day)
  const earlier = rides.filter(({ date }) => date < (latest?.date ?? ''))
  if (first && latest && !isIn(first)(latest))
    return { now: own ? [own] : ofDay, before: rides.filter(isIn(first)) }
  const onDay = earlier.filter(({ day }) => day === latest?.day)
  const isFirst = said.has('first') || nuances.has('morning')
  const now = latest ? [latest] : []
  if (isFirst && onDay.length) return { now, before: onDay.slice(-1) }
  if (isFirst || nuances.has('sessionBefore') || said.has('session') || own)
    return { now, before: isFirst ? earlier.slice(-1) : earlier.slice(0, 1) }
  const onOtherDays = earlier.filter(({ day }) => day !== latest?.day)
  return { now: ofDay, before: onOtherDays.filter(({ day }) => day === onOtherDays[0]?.day) }
}

/** The ride with the figure that stands for a session or a recording. */
const ridesLike = (rides: Ride[], one: Session | undefined) =>
  rides.filter(({ id }) => id === one?.id)

type Sides = { now: Ride[]; before: Ride[]; meant?: Session }

/** "Was I steadier in the first run than last time here?", or "… than in June?" */
function againstOtherDay(records: RiderRecords, scope: Scope, all: Ride[]): Sides | undefined {
  const rides = records.rides()
  const shown = rides.find(({ id }) => id === scope.related.session)
  const meant = scope.rideNamed && rideCompared(records, scope, { rides, shown })
  if (!meant) return undefined
  const there = all.filter(({ trackId, day }) => trackId === meant.trackId && day !== meant.day)
  const time = scope.times.find((one) => !isIn(one)(meant))
  const earlier = there.filter(({ day }) => day < meant.day)
  const before = time
    ? there.filter(isIn(time))
    : earlier.filter(({ day }) => day === earlier[0]?.day)
  return { now: ridesLike(all, meant), before, meant }
}

/** The rides with the figure that a question compares. */
function sidesMeant(records: RiderRecords, scope: Scope, { ridesOf }: Measure): Sides {
  const all = ridesOf(records, scope)
    .filter(({ trackId }) => !scope.place || trackId === scope.place.id)
    .toSorted((one, other) => other.date.localeCompare(one.date))
  const toOtherDay = againstOtherDay(records, scope, all)
  if (toOtherDay) return toOtherDay
  const inDay = sidesInDay(records, scope)
  // "more even than in the other sessions?" is about all of that day
  const isToOthers = !!scope.compared?.before?.isOthers
  const others = all.filter(({ id, day }) => day === inDay?.now?.day && id !== inDay.now.id)
  if (inDay)
    return {
      now: ridesLike(all, inDay.now),
      before: isToOthers ? others : ridesLike(all, inDay.before),
      meant: inDay.now,
    }
  const dayMeant = dayOfPage(records, scope)
  const [meant] = sidesOf(all, scope, dayMeant).now
  const there = all.filter(({ trackId }) => trackId === meant?.trackId)
  const sides = sidesOf(there, scope, dayMeant)
  // "than in the race in July"
  const isNamed = isOtherNamed(records, scope)
  const named = new Set(records.rides().flatMap((ride) => (isNamed(ride) ? ride.id : [])))
  return scope.times.length
    ? { ...sides, before: sides.before.filter(({ id }) => named.has(id)) }
    : sides
}

/** A wet session says nothing of how even or quick the dry ones were, if there are any to compare with. */
function inLikeWeather({ now, before, meant }: Sides, { said }: Scope): Sides {
  const alike = before.filter(({ isWet }) => isWet === now[0]?.isWet)
  const isAnyWeather = !said.has('wet') && !said.has('dry')
  return { now, before: isAnyWeather && alike.length ? alike : before, meant }
}

/** "Was it higher than in the morning?", of a day with one such figure only. */
function nothingBeside(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  name: Figured,
): Answer | undefined {
  const shown = dayOfPage(records, scope)
  const [only, ...others] = measures[name]
    .ridesOf(records, scope)
    .filter((ride) => ride.day === shown && ride.valueOf() !== undefined)
  const value = only?.valueOf()
  if (!only || others.length || value === undefined) return undefined
  return {
    head: formatter.say(texts.onlyOne, {
      where: `${only.track}, ${formatter.day(only.day)}, ${records.clocks().timeOf(placed(records, only))}`,
      what: formatter.say(figureNames[name]),
      value: measures[name].textOf(value, formatter),
    }),
  }
}

/** "More even than last year?": a year that is over is compared like a month. */
function withYear(scope: Scope, today: string): Scope {
  const { past, times } = scope
  if (!past || times.length || past.to >= today) return scope
  const isYear = past.from.endsWith('-01-01') && past.to.endsWith('-12-31')
  return isYear ? { ...scope, times: [past] } : scope
}

/** Of these, nobody says that they are quick. */
const besidePace: Figured[] = ['consistent', 'lean', 'heartRate']

/** Nothing if the question compares no such figure, or none is known of either time. */
export function comparedFigure(
  records: RiderRecords,
  formatter: Formatter,
  asked: Scope,
): Answer | undefined {
  const scope = withYear(asked, records.today)
  const { say, day } = formatter
  const name = figureSaid(scope.said)
  // "more even than in the session before?" has no word of its own in every language
  // nor has "my average against the race in July"
  const isOfRides =
    !!scope.compared?.before &&
    (name === 'consistent' || (name === 'average' && scope.nuances.has('than')))
  // "was I steady?", "quicker than in June?"
  const isOfPace = scope.nuances.has('quicker') || scope.nuances.has('slower')
  if (isOfPace && name && besidePace.includes(name)) return undefined
  if (!name || !(isComparing(scope.nuances) || scope.times.length > 1 || isOfRides))
    return undefined
  const ofTracks = betweenTracks(records, formatter, scope, name)
  if (ofTracks) return ofTracks
  const measure = measures[name]
  const what = say(figureNames[name])
  const { now, before, meant } = inLikeWeather(sidesMeant(records, scope, measure), scope)
  const [value, past] = [valueOfAll(now, measure), valueOfAll(before, measure)]
  const [latest, last] = [now[0], before[0]]
  if (!latest && last && meant && past !== undefined)
    return {
      head: say(texts.nothingThen, {
        where: `${last.track}, ${day(last.day)}, ${records.clocks().timeOf(placed(records, last))}`,
        what,
        value: measure.textOf(past, formatter),
        when: records.clocks().timeOf(meant),
      }),
    }
  if (!latest || value === undefined) return nothingBeside(records, formatter, scope, name)
  const isSameDay = latest.day === last?.day
  const whenOf = (ride: Ride) =>
    [
      day(ride.day),
      (isSameDay || scope.rideNamed || (ride === last && otherNamed(scope).type)) &&
        records.clocks().timeOf(placed(records, ride)),
    ]
      .filter(Boolean)
      .join(', ')
  const valueText = measure.textOf(value, formatter)
  if (!last || past === undefined) {
    const [time] = scope.times
    const when = time ? dateRangeText(time, formatter) : ''
    const where = `${latest.track}, ${day(latest.day)}`
    return {
      head: say(when ? texts.nothingThen : texts.nothingBefore, {
        where,
        what,
        value: valueText,
        when,
      }),
    }
  }
  const pastText = measure.textOf(past, formatter)
  const isOfOthers = !!scope.compared?.before?.isOthers && isSameDay && before.length > 1
  const different = value > past ? measure.more : measure.less
  const told = capitalized(
    say(valueText === pastText ? (measure.same ?? texts.same) : different, {
      gap: (measure.gapOf ?? measure.textOf)(Math.abs(value - past), formatter),
      what,
      value: valueText,
      now: `${latest.track}, ${whenOf(latest)}`,
      past: pastText,
      other: isOfOthers ? say(texts.others, { count: before.length }) : whenOf(last),
    }),
  )
  const values = before.flatMap((ride) => {
    const own = ride.valueOf()
    const hour = records.clocks().timeOf(placed(records, ride))
    return own === undefined ? [] : `${hour}: ${measure.textOf(own, formatter)}`
  })
  return {
    head: `${otherRideOf(records, formatter, scope, latest)}${told}`,
    facts: isOfOthers ? values : [],
  }
}

/** Names the ride that stands for a session without the figure. */
function otherRideOf(records: RiderRecords, { say }: Formatter, scope: Scope, ride: Ride) {
  const isOther =
    scope.category === 'session' &&
    !scope.compared &&
    !scope.rideNamed &&
    ride.id !== scope.related.session &&
    records.rides().some(({ id }) => id === ride.id)
  const when = isOther && records.clocks().timeOf(placed(records, ride))
  return when ? `${say(recordingTexts.otherRide, { when })}: ` : ''
}

/** A ride with its track, whose clock tells when it was. */
const placed = (records: RiderRecords, { date, trackId }: Ride) => ({
  date,
  track: records.sessions().find((one) => one.trackId === trackId)?.track ?? {
    id: trackId ?? '',
    latitude: null,
    longitude: null,
  },
})
