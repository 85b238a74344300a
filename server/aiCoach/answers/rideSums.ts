/** What some rides add up to. */

import { amountTexts as texts } from './amountTexts'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { isForTeam, kmOf, type Ride } from './rides'
import { daysOf } from './sessionFigures'

export const sumOf = (rides: Ride[], { say, list, distance }: Formatter) => {
  const metres = 1000 * rides.reduce((sum, ride) => sum + kmOf(ride), 0)
  const recordings = rides.filter(({ isRecording }) => isRecording).length
  const sessions = rides.filter((ride) => !ride.isRecording && !isForTeam(ride)).length
  const races = new Set(
    rides.flatMap(({ teamRace, day }) => (teamRace ? `${teamRace} ${day}` : [])),
  )
  return {
    days: daysOf(rides).length,
    count: rides.length,
    sessions,
    /** Like "3 sessions, 1 recording and 1 race for your team". */
    rides: list([
      ...(sessions || !(recordings || races.size) ? [say(texts.sessions, { sessions })] : []),
      ...(recordings ? [say(texts.recordings, { recordings })] : []),
      ...(races.size ? [say(texts.teamRaces, { races: races.size })] : []),
    ]),
    laps: rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
    metres,
    distance: distance(metres / 1000),
  }
}

/** Names the races for the team among some rides. */
export function teamRacesText(rides: Ride[], { say, list, day }: Formatter) {
  const races = rides.flatMap((ride) =>
    ride.teamRace ? `${ride.teamRace} (${day(ride.day)})` : [],
  )
  return races.length > 0 && say(texts.withTeam, { races: list([...new Set(races)].toReversed()) })
}

/** A race for the team that was ridden on the motorcycle of somebody else, or nobody noted on which. */
export const isOnOther = ({ teamRace, motorcycleId }: Ride) => !!teamRace && !motorcycleId

/** The races for the team that don't count for a motorcycle. */
export const racesNotCounted = (records: RiderRecords, scope: Scope, formatter: Formatter) =>
  scope.category === 'motorcycle' || scope.named.motorcycle
    ? racesOnOthers(records, scope, formatter)
    : []

export function racesOnOthers(
  records: RiderRecords,
  { past, place, sky }: Pick<Scope, 'past' | 'place' | 'sky'>,
  { say, list, day }: Formatter,
) {
  const others = records
    .rides()
    .filter((ride) => !sky && isOnOther(ride))
    .filter(({ day: one }) => !past || (one >= past.from && one <= past.to))
    .filter(({ trackId }) => !place || trackId === place.id)
  return [texts.onLent, texts.onUnknown].map((text) => {
    const races = others
      .filter(({ lentMotorcycle }) => !!lentMotorcycle === (text === texts.onLent))
      .map((ride) => `${ride.teamRace} (${day(ride.day)})`)
    return races.length > 0 && say(text, { races: list([...new Set(races)].toReversed()) })
  })
}
