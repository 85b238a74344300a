/** What answers add to a lap: what it was ridden on, and the rider's best at the track. */

import { weatherWord } from './answerParts'
import { equipmentOf } from './equipment'
import type { Formatter } from '../formatter'
import { lapTexts as texts } from './lapTexts'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import type { Ride } from './rides'
import { quickest, readLaps, type TimedSession } from './sessionFigures'
import { ridesAt } from './trackAnswers'

/** The lap's number, what it was ridden on, and the weather. */
export function lapFacts(
  records: RiderRecords,
  session: TimedSession,
  formatter: Formatter,
  said?: Scope['said'],
) {
  const { say, list, temperature } = formatter
  const { bike, setup, tires } = equipmentOf(records, session)
  const laps = records.lapsOf(session.id)
  const told = laps.find(({ time }) => time === session.bestLapTime) ?? readLaps(laps)?.best
  const things = [bike, setup, ...tires].flatMap((thing) => thing ?? [])
  return [
    (said?.has('clock') || (said?.has('session') && said.has('day'))) &&
      say(texts.at, { hour: records.clocks().timeOf(session) }),
    told && say(texts.numberOf, { number: told.lapNumber, laps: laps.length }),
    things.length > 0 && say(texts.riddenOn, { things: list(things) }),
    session.airTemperature !== null &&
      say(texts.air, {
        air: temperature(session.airTemperature),
        weather: weatherWord(session, formatter),
      }),
  ]
}

/** The rider's best at the track, where an event or a session had a slower one. */
export function everBest(
  records: RiderRecords,
  { id, trackId, isWet, bestLapTime }: TimedSession,
  formatter: Formatter,
) {
  const { say, lap, day } = formatter
  const there = ridesAt(records, trackId).filter((one) => one.isWet === isWet)
  const best: (Ride & TimedSession) | undefined = quickest(there)
  return (
    best &&
    best.id !== id &&
    best.bestLapTime < bestLapTime &&
    say(texts.bestHere, {
      lap: lap(best.bestLapTime),
      day: [best.teamRace, day(best.day)].filter(Boolean).join(', '),
    })
  )
}
