/** Answers from the recordings of phones: speed, lean angle, heart rate, asphalt. */

import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import { comparedFigure } from './comparedFigures'
import { asSession } from './asSession'
import { type FigureAnswering, ofSessions, whereText, withRides } from './figureAnswers'
import { capitalized, type Formatter } from '../formatter'
import { whenRidden } from './partOfDay'
import { airOf, skyText } from './pastWeather'
import { recordingTexts as texts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import { isSameRide } from './rides'
import { ridesMeant } from './ridesMeant'

/** The recordings of some rides, the latest first. */
export const recordingsOf = (records: RiderRecords, rides: Session[]) =>
  records
    .recordings()
    .filter((one) =>
      rides.some((ride) => ride.day === one.day && (ride.id === one.id || isSameRide(one, ride))),
    )

/** The recordings that a question is about, the latest first: of one session only its own. */
export const recordingsIn = (records: RiderRecords, formatter: Formatter, scope: Scope) =>
  recordingsOf(records, withRides(records, formatter, scope).sessions)

/** The single session that a question is about: that of its page, or "the qualifying". */
const onlySession = ({ category, sessions, part }: Scope) =>
  (category === 'session' || part) && sessions.length === 1 ? sessions[0] : undefined

/** The other rides of a session's day, the nearest first, or those before "the last time". */
export function otherRides(records: RiderRecords, scope: Scope): Session[] {
  const session = onlySession(scope)
  if (!session) return scope.said.has('last') && !scope.past ? scope.withRecordings().whenever : []
  const distanceTo = ({ date }: Session) => Math.abs(Date.parse(date) - Date.parse(session.date))
  return records
    .rides()
    .filter(({ id, day, trackId }) => {
      const isThere = day === session.day && trackId === session.trackId
      return isThere && id !== session.id
    })
    .toSorted((one, other) => distanceTo(one) - distanceTo(other))
}

/** "The last session" names the last one that was entered, and a recording may be later. */
const isOfNamed = (scope: Scope, recording: TelemetrySummary) => {
  const session = onlySession(scope)
  return !!session && (session.id === recording.id || isSameRide(recording, session))
}

type Recorded = { recorded: TelemetrySummary[]; isOther: boolean }

/** The recordings that have a figure: those of the rides in question, else of the nearest other ride. */
export function recordingsWith(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  hasFigure: (recording: TelemetrySummary) => boolean,
): Recorded {
  const own = recordingsIn(records, formatter, scope).filter(hasFigure)
  if (own.length) return { recorded: own, isOther: false }
  const others = otherRides(records, scope).flatMap((ride) =>
    recordingsOf(records, [ride]).filter(hasFigure),
  )
  return { recorded: others.slice(0, 1), isOther: true }
}

/**
 * Tells a figure. That of another ride than the one in question only comes after what is missing there,
 * and with its name.
 */
export function toldOf(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  {
    other,
    missing,
    tell,
  }: { other?: Session | false; missing: string; tell: (where: string) => string },
) {
  if (other) return `${missing} ${tell(otherText(records, formatter, scope, other))}`
  // "and the session after?" is about another ride than that of the page
  const [ride, ...more] =
    scope.category === 'session' && !scope.past ? withRides(records, formatter, scope).sessions : []
  const isBeside = !!ride && !more.length && ride.id !== scope.id
  return tell(
    isBeside
      ? `${ride.track.name}, ${whenRidden(records, ride, formatter)}`
      : whereText(scope, formatter),
  )
}

export function otherText(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  other: Session,
) {
  const isSameDay = onlySession(scope)?.day === other.day
  const when = isSameDay ? records.clocks().timeOf(other) : whenRidden(records, other, formatter)
  return formatter.say(texts.otherRide, { when })
}

/** The hour tells the recording from others of its day. */
export const whenRecorded = (
  records: RiderRecords,
  recording: TelemetrySummary,
  formatter: Formatter,
) => whenRidden(records, asSession(recording), formatter)

export const sourceOf = (
  records: RiderRecords,
  recording: TelemetrySummary,
  formatter: Formatter,
) => formatter.say(texts.fromRecording, { day: whenRecorded(records, recording, formatter) })

/** "The top speed I've ever had", asked about one day, is that of all; with "here", that of all at the track. */
function everRidden(records: RiderRecords, scope: Scope): Scope {
  const { category, nuances, past, sky, said, place, places } = scope
  const isOfPage = category === 'session' || category === 'event'
  if (!isOfPage || !nuances.has('allTime') || past || sky) return scope
  const isThere = places.length > 0 || said.has('here') || said.has('track')
  const rides = records.rides().filter(({ trackId }) => !isThere || trackId === place?.id)
  const name = isThere ? (place?.name ?? '') : ''
  const ridden = { sessions: rides, whenever: rides, name }
  return {
    ...scope,
    ...ridden,
    category: isThere ? 'track' : 'progress',
    place: isThere ? place : undefined,
    part: undefined,
    withRecordings: () => ridden,
  }
}

/** The highest speed or lean angle. Sessions with lap times only don't contain them. */
export const highestRecorded = (highest: 'maxSpeedKmh' | 'maxLeanAngle'): FigureAnswering =>
  ofSessions((records, formatter, asked) => {
    const { say, speed, number, day } = formatter
    const scope = everRidden(records, asked)
    // "the highest ever" compares no days
    const isEver = scope.nuances.has('allTime') && !scope.nuances.has('than') && !scope.past
    const compared = isEver ? undefined : comparedFigure(records, formatter, scope)
    if (compared) return compared
    const where = whereText(scope, formatter)
    const { recorded, isOther } = recordingsWith(
      records,
      formatter,
      scope,
      (one) => one[highest] > 0,
    )
    const [top] = recorded.toSorted((one, other) => other[highest] - one[highest])
    const isSpeed = highest === 'maxSpeedKmh'
    const missing = say(isSpeed ? texts.noSpeed : texts.noLean, { where })
    if (!top) return { head: missing, next: say(texts.record) }
    const isNamed = isOther || isOfNamed(scope, top)
    const value = isSpeed ? speed(top.maxSpeedKmh) : `${number(top.maxLeanAngle)}°`
    return {
      head: toldOf(records, formatter, scope, {
        other: isOther ? asSession(top) : undefined,
        missing,
        tell: (there) =>
          say(isSpeed ? texts.topSpeed : texts.topLean, {
            where: isNamed ? there : (top.track?.name ?? there),
            value,
            day: isNamed ? day(top.day) : whenRecorded(records, top, formatter),
          }),
      }),
      facts: [recorded.length > 1 && say(texts.ofRecordings, { count: recorded.length })],
    }
  })

/** "My top speed and how far I leaned?" */
export const speedAndLean: FigureAnswering = async (records, formatter, scope) => {
  const [ofSpeed, ofLean] = await Promise.all(
    (['maxSpeedKmh', 'maxLeanAngle'] as const).map(async (highest) =>
      highestRecorded(highest)(records, formatter, scope),
    ),
  )
  return {
    head: `${ofSpeed!.head} ${ofLean!.head}`,
    facts: [...new Set([...(ofSpeed!.facts ?? []), ...(ofLean!.facts ?? [])])],
    next: ofSpeed!.next ?? ofLean!.next,
  }
}

/** From the session itself, else from its recording. */
export const heartRate = ofSessions((records, formatter, scope) => {
  const { say } = formatter
  const compared = comparedFigure(records, formatter, scope)
  if (compared) return compared
  const missing = say(texts.noHeart, { where: whereText(scope, formatter) })
  const isMeasured = ({ avgHeartRate }: Session) => !!avgHeartRate
  const measuredIn = (rides: Session[]) => {
    const unmeasured = rides.filter((one) => !isMeasured(one))
    const recorded = recordingsOf(records, unmeasured).map(asSession)
    return [...rides, ...recorded].filter(isMeasured)
  }
  const rides = withRides(records, formatter, scope).sessions
  const own = measuredIn(rides)
  const mostOf = ({ maxHeartRate, avgHeartRate }: Session) => maxHeartRate ?? avgHeartRate ?? 0
  const [highest] = own.toSorted((one, other) => mostOf(other) - mostOf(one))
  const found = highest ?? measuredIn(otherRides(records, scope))[0]
  if (!found) return { head: missing, next: say(texts.record) }
  // of several rides, the figures are those of one, and "the last session" may be a recording
  const isOther = rides.some(({ id }) => !scope.sessions.some((session) => session.id === id))
  const name =
    (rides.length > 1 || isOther) && `${found.track.name}, ${whenRidden(records, found, formatter)}`
  return {
    head: toldOf(records, formatter, scope, {
      other: !highest && found,
      missing,
      tell: (where) =>
        say(texts.heart, {
          where: name || where,
          average: found.avgHeartRate ?? '',
          most: mostOf(found),
        }),
    }),
    facts: [own.length > 1 && say(texts.ofMeasured, { count: own.length })],
  }
})

/** What only recordings hold of the conditions. */
export const surroundings = (name: 'trackTemperature' | 'humidity'): FigureAnswering =>
  ofSessions((records, formatter, scope) => {
    const { say, temperature, percent } = formatter
    const found = recordingsWith(records, formatter, scope, (one) => one[name] !== null)
    const [recorded] = found.recorded
    const isAsphalt = name === 'trackTemperature'
    const value = recorded?.[name]
    // the air of the ride whose asphalt is told, else of that on whose page "that day" is said
    const own = found.isOther ? undefined : recorded
    const ride = own
      ? (scope.sessions.find((one) => one.id === own.id || isSameRide(own, one)) ?? asSession(own))
      : (scope.sessions.find(({ id }) => id === scope.id) ?? scope.sessions[0])
    const air = ride?.airTemperature ?? own?.airTemperature ?? null
    const sky = ride && skyText([{ ...ride, airTemperature: air }], formatter)
    const airLine =
      isAsphalt && ride && sky && `${capitalized(sky)} (${records.clocks().timeOf(ride)})`
    const missing = say(isAsphalt ? texts.noAsphalt : texts.noHumidity, {
      where: whereText(scope, formatter),
    })
    if (!recorded || typeof value !== 'number') return { head: missing, facts: [airLine] }
    const track = recorded.track?.name
    const shown = scope.category === 'session' && records.rides().find(({ id }) => id === scope.id)
    // "in July it was hot, and the asphalt?" may find another day than that of the page
    const isOtherDay = !found.isOther && !!track && !!shown && shown.day !== recorded.day
    const isLater = !found.isOther && !!track && !!onlySession(scope) && !isOfNamed(scope, recorded)
    const told = toldOf(records, formatter, scope, {
      other: found.isOther ? asSession(recorded) : undefined,
      missing,
      tell: (where) =>
        say(isAsphalt ? texts.asphalt : texts.humidity, {
          where:
            isOtherDay || isLater
              ? `${track}, ${whenRecorded(records, recorded, formatter)}`
              : where,
          value: isAsphalt ? temperature(value) : percent(value / 100),
        }),
    })
    // whoever asks on the page of another day may mean that one
    const shownDay = shown && `${shown.track.name}, ${whenRidden(records, shown, formatter)}`
    const isMissing = isOtherDay && isAsphalt && !recordingsOf(records, [shown]).length
    return {
      head: isMissing ? `${told} ${say(texts.noAsphalt, { where: shownDay || '' })}` : told,
      facts: [airLine, sourceOf(records, recorded, formatter)],
    }
  })

/** "How warm were the asphalt and the air?" */
export const asphaltAndAir: FigureAnswering = async (records, formatter, scope) => {
  const told = await surroundings('trackTemperature')(records, formatter, scope)
  const [ride, ...others] = ridesMeant(records, formatter, { id: '', scope })
  return ride && !others.length
    ? { ...told, head: `${told.head} ${airOf(records, formatter, ride)}` }
    : told
}

export const recordingsThere = ofSessions((records, formatter, scope) => {
  const { say, lap, day, speed } = formatter
  const where = whereText(scope, formatter)
  const recorded = recordingsIn(records, formatter, scope)
  const [latest] = recorded
  if (!latest) return { head: say(texts.none, { where }), next: say(texts.record) }
  const best = Math.min(...recorded.flatMap(({ bestLapTimeMs }) => bestLapTimeMs ?? []))
  return {
    head: say(texts.recordings, { where, count: recorded.length, day: day(latest.day) }),
    facts: [
      Number.isFinite(best) && say(texts.bestLap, { lap: lap(best) }),
      say(texts.topSpeed, {
        where: latest.track?.name ?? where,
        value: speed(latest.maxSpeedKmh),
        day: day(latest.day),
      }),
    ],
  }
})
