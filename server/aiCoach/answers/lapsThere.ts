/** All single laps of the rides that a question means, entered or recorded by a phone. */

import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { withRides } from './figureAnswers'
import { isForTeam, type Ride } from './rides'

export type LapThere = { time: number; lapNumber: number; ride: Ride }

/** Reading a recording takes time. */
const mostRead = 40

/** The quickest first; `races` counts those for the team, whose laps are not all recorded. */
export async function lapsThere(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const meant = new Set(withRides(records, formatter, scope).sessions.map(({ id }) => id))
  const all = records.rides().filter(({ id }) => meant.has(id))
  // laps of different tracks can't be compared
  const there = all.filter(({ trackId }) => trackId === all[0]?.trackId)
  const laps: LapThere[] = []
  for (const ride of there.filter((one) => !isForTeam(one)).slice(0, mostRead))
    for (const one of await records.lapsOfAll([ride])) laps.push({ ...one, ride })
  return {
    track: all[0]?.track.name ?? '',
    laps: laps.toSorted((one, other) => one.time - other.time),
    races: new Set(there.filter(isForTeam).map(({ teamRace }) => teamRace)).size,
  }
}
