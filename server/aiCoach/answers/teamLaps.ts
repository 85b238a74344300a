/** The rider's laps in the races of his team, which stand in no session. */

import type { Formatter } from '../formatter'
import { extractNames, namesOf } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { lapTexts as texts } from './lapTexts'
import type { TimedSession } from './sessionFigures'

const ofThings: Scope['category'][] = ['motorcycle', 'setup', 'tire', 'session']

/** A lap that beats `best`, which is the best of all sessions at its track; nothing if only a part of them is asked about. */
export function quickerInRace(
  records: RiderRecords,
  { say, lap, day }: Formatter,
  { category, past, sky, part, said, named }: Scope,
  best: TimedSession,
) {
  const isOfPart = !!past || !!sky || !!part || said.has('last') || Object.keys(named).length > 0
  if (isOfPart || ofThings.includes(category) || category === 'event') return undefined
  const known = namesOf(records)
  const [quick] = records
    .raceResults()
    // a team's track may have another name than the rider's
    .filter(({ track }) => extractNames(known, track ?? '').named.place?.id === best.trackId)
    .flatMap(({ race, day: date, qualifyingLap, raceLap }) =>
      [qualifyingLap, raceLap].flatMap((time) =>
        time ? { race, date, time: Math.round(time * 1000) } : [],
      ),
    )
    .toSorted((one, other) => one.time - other.time)
  return quick && quick.time < best.bestLapTime
    ? say(texts.inTeamRace, { lap: lap(quick.time), race: quick.race, day: day(quick.date) })
    : undefined
}
