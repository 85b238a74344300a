/** Which tire pressures were measured, in sessions and recordings. */

import type { Session } from '@/contract/sessions'
import { sessionText, words } from './answerParts'
import { asSession } from './asSession'
import { type FigureAnswering, ofSessions, whereText, withRides } from './figureAnswers'
import { figureTexts as texts } from './figureTexts'
import { capitalized, type Formatter } from '../formatter'
import { whenRidden } from './partOfDay'
import { pressuresOfEquipment } from './pressuresWith'
import { otherRides, recordingsOf, toldOf } from './recordingAnswers'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { isTimed, quickest } from './sessionFigures'

export const wheels = [
  [texts.front, 'tirePressureIn', 'tirePressureOut'],
  [texts.rear, 'tirePressureRearIn', 'tirePressureRearOut'],
] as const

type Wheels = { text: string; isAsked: boolean }[]

/** Cold and hot, the one that the question asks for first: "cold, before I went out?" */
function wheelsOf(ride: Session, { said }: Scope, { say, pressure }: Formatter): Wheels {
  const textOf = (bar: number | null) => (bar === null ? say(texts.notMeasured) : pressure(bar))
  function stateText(cold: number | null, hot: number | null) {
    if (said.has('cold') === said.has('hot')) return `${textOf(cold)} → ${textOf(hot)}`
    const states = [`${say(texts.cold)} ${textOf(cold)}`, `${say(texts.hot)} ${textOf(hot)}`]
    const [asked, other] = said.has('hot') ? states.toReversed() : states
    return `${asked} (${other})`
  }
  return wheels
    .filter(([, cold, hot]) => ride[cold] !== null || ride[hot] !== null)
    .map(([wheel, cold, hot]) => ({
      text: `${say(wheel)} ${stateText(ride[cold], ride[hot])}`,
      isAsked: said.has(wheel === texts.front ? 'front' : 'rear'),
    }))
}

const isMeasured = (ride: Session) =>
  wheels.some(([, ...names]) => names.some((name) => ride[name]))

const isOfRain = ({ said }: Scope) =>
  (['rainTire', 'rainKind', 'wet'] as const).some((topic) => said.has(topic))

/** The ride whose pressures answer a question: one of those in question, else another one. */
export function rideToTell(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const isOfRecording = scope.said.has('recording')
  const recordings = new Set(records.recordings().map(({ id }) => id))
  // what slicks are ridden with is dangerous in rain tires
  const isMeant = (ride: Session) =>
    isMeasured(ride) &&
    (!isOfRain(scope) || ride.isWet) &&
    (!isOfRecording || recordings.has(ride.id))
  // a recording of a session's own laps may have what was not entered
  const measuredIn = (rides: Session[]) =>
    [...rides, ...recordingsOf(records, rides).map(asSession)].filter(isMeant)
  // "last time" is the last time that they were measured
  const isLast =
    (isOfRecording || scope.said.has('last')) && !scope.past && scope.category !== 'session'
  const [last] = isLast
    ? measuredIn(scope.withRecordings().whenever).toSorted((one, other) =>
        other.date.localeCompare(one.date),
      )
    : []
  if (last) return { ride: last, isLast }
  const rides = withRides(records, formatter, scope).sessions
  const measured = measuredIn(rides)
  const shown = scope.category === 'session' ? rides.find(({ id }) => id === scope.id) : undefined
  const own =
    (shown && measuredIn([shown])[0]) ??
    quickest(measured.filter(({ isWet }) => !isWet)) ??
    quickest(measured) ??
    measured[0]
  // "this morning" is more than the ride of the page, whose pressures the rider expects
  if (own && shown && rides.length > 1 && !measuredIn([shown]).length)
    return { ride: own, isOther: true, shown }
  // the lap is only a record if there are other rides and none of them was quicker
  return own
    ? {
        ride: own,
        isRecord: rides.length > 1 && own.id === quickest(rides)?.id,
        isOneOfDay: scope.category === 'session' && rides.length > 1,
      }
    : { ride: measuredIn(otherRides(records, scope))[0], isOther: true }
}

type Told = ReturnType<typeof rideToTell>

/** Where no pressure is recorded: in the ride of the page, if the one that is told is another. */
export const noPressuresIn = (
  records: RiderRecords,
  formatter: Formatter,
  { scope, shown }: { scope: Scope; shown: Told['shown'] },
) => {
  const where = shown
    ? `${shown.track.name}, ${whenRidden(records, shown, formatter)}`
    : whereText(scope, formatter)
  return formatter.say(texts.noPressures, {
    where: isOfRain(scope) && !scope.sky ? `${where}, ${formatter.say(words.wet)}` : where,
  })
}

export const pressures: FigureAnswering = ofSessions((records, formatter, scope) => {
  const ofEquipment = pressuresOfEquipment(records, formatter, scope)
  if (ofEquipment) return ofEquipment
  const { say, list } = formatter
  const { ride, isLast, isRecord, isOther, isOneOfDay, shown } = rideToTell(
    records,
    formatter,
    scope,
  )
  const missing = noPressuresIn(records, formatter, { scope, shown })
  // "pressures for this afternoon?" may go by what was measured in the morning
  const { nuances } = scope
  const isOfHalf = nuances.has('morning') || nuances.has('afternoon')
  const anyPart = new Set([...nuances].filter((one) => one !== 'morning' && one !== 'afternoon'))
  if (!ride && isOfHalf && scope.category === 'event')
    return pressures(records, formatter, { ...scope, nuances: anyPart, part: undefined })
  if (!ride) return { head: missing, next: say(texts.measure) }
  const told = wheelsOf(ride, scope, formatter)
  const asked = told.filter(({ isAsked }) => isAsked)
  const first = asked.length ? asked : told
  const isOfState = scope.said.has('cold') !== scope.said.has('hot')
  const tell = (there: string) =>
    say(isOfState ? texts.pressuresOf : texts.pressures, {
      where: there,
      wheels: list(first.map(({ text }) => text)),
    })
  const session = isTimed(ride) && sessionText(ride, formatter)
  const rideName = `${ride.track.name}, ${whenRidden(records, ride, formatter)}`
  // without a track or a thing, a question names no ride
  const isOpen = !scope.place && (scope.category === 'progress' || scope.category === 'training')
  const isNamed = isLast || isOneOfDay || (isOpen && !isOther)
  const thing = isLast || isOneOfDay || scope.past ? '' : scope.name
  return {
    head: isNamed
      ? tell([thing, rideName].filter(Boolean).join(', '))
      : toldOf(records, formatter, scope, { other: isOther && ride, missing, tell }),
    facts: [
      ...told.filter((one) => !first.includes(one)).map(({ text }) => capitalized(text)),
      session &&
        say(isRecord ? texts.thatDay : isOther ? texts.thatOther : texts.thatSession, { session }),
    ],
    next: say(texts.measure),
  }
})
