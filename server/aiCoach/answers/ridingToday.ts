/** How the day is going so far. */

import { riddenThen } from './amountAnswers'
import type { FigureAnswering } from './figureAnswers'
import { lapTexts } from './lapTexts'
import type { Scope } from '../questions/scope'
import { raceResult } from './resultAnswers'
import type { Ride } from './rides'
import type { RiderRecords } from '../riderRecords'
import { quickest } from './sessionFigures'
import { ridesAt } from './trackAnswers'

/** Whether the day brought the best lap at its track in that weather. */
function hasRecord(records: RiderRecords, rides: Ride[]) {
  // Without a timed ride there is no best, the lists below stay empty and the result is false.
  const best = quickest(rides)
  const there = best ? ridesAt(records, best.trackId) : []
  const alike = there.filter(({ isWet }) => isWet === best?.isWet)
  // There must be more rides in that weather than the day itself has, so at least one is from
  // another day. With three rides today and three alike, a first visit is no record.
  return alike.length > rides.length && quickest(alike)?.id === best?.id
}

const hasResult = (records: RiderRecords, day: string, rides: Ride[]) =>
  records.raceResults().some((race) => race.day === day && race.finished !== null) ||
  records
    .notes()
    .some(({ sessionId }) => rides.some(({ id, type }) => type === 'race' && id === sessionId))

/** "How am I doing today?" On the page of a session, "today" is its day. */
export const ridingToday: FigureAnswering = async (records, formatter, scope) => {
  const day = (scope.category === 'session' && scope.sessions[0]?.day) || records.today
  // If the sessions can't be seen, the list is empty, which also rules out a record.
  const sessions = records.sees('sessions')
    ? records.rides().filter((ride) => ride.day === day)
    : []
  const ridden = { sessions, whenever: sessions, name: formatter.day(day) }
  // The later keys override the scope: the place is dropped and the period shrinks to this one
  // day, so that riddenThen and raceResult both answer for the day alone.
  const ofDay: Scope = {
    ...scope,
    ...ridden,
    category: 'progress',
    place: undefined,
    past: { from: day, to: day },
    // Gives the same rides again, so asking for recordings can't widen the day.
    withRecordings: () => ridden,
  }
  const told = await riddenThen(records, formatter, ofDay)
  const record = hasRecord(records, sessions) && `${formatter.say(lapTexts.isBestHere)}.`
  return {
    ...told,
    head: [told.head, record].filter(Boolean).join(' '),
    also: hasResult(records, day, sessions) ? [await raceResult(records, formatter, ofDay)] : [],
  }
}
