/** What the rider rode in the races of his team, which stand in no session. */

import type { Formatter } from '../formatter'
import { isRidden } from '../raceResults'
import { extractNames, namesOf } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { amountTexts } from './amountTexts'
import { lapTexts as texts } from './lapTexts'
import { isAtWeekend } from './riddenDays'
import { daysOf, type TimedSession } from './sessionFigures'

const ofThings: Scope['category'][] = ['motorcycle', 'setup', 'tire', 'session']

/** The races at a track; those of a team may name it otherwise than the rider. */
function racesAt(records: RiderRecords, trackId: string | undefined) {
  const known = namesOf(records)
  return records
    .raceResults()
    .filter(
      ({ track }) =>
        trackId === undefined || extractNames(known, track ?? '').named.place?.id === trackId,
    )
}

/** Names the days on which the rider raced for his team and that no session of `scope` shows; nothing if a question is about less than all riding. */
export function racedForTeam(
  records: RiderRecords,
  { say, day, list }: Formatter,
  { category, past, place, sky, part, said, nuances, named, sessions }: Scope,
) {
  const isOfRaces = nuances.has('races') || said.has('raceRun')
  const isOfPart =
    !!sky ||
    (!!part && !isOfRaces && !nuances.has('atWeekends')) ||
    said.has('last') ||
    Object.keys(named).length > 0
  if (isOfPart || !['progress', 'track'].includes(category)) return undefined
  const entered = daysOf(sessions)
  const races = racesAt(records, place?.id).filter(
    (race) =>
      isRidden(race) &&
      (!nuances.has('atWeekends') || isAtWeekend(race)) &&
      !entered.includes(race.day) &&
      (!past || (race.day >= past.from && race.day <= past.to)),
  )
  return races.length
    ? say(amountTexts.withTeam, {
        days: new Set(races.map((race) => race.day)).size,
        races: list(races.toReversed().map((race) => `${race.race} (${day(race.day)})`)),
      })
    : undefined
}

/** A lap in a race of the team that beats `best`. */
export function raceLapBelow(
  records: RiderRecords,
  { say, lap, day }: Formatter,
  best: TimedSession,
) {
  const [quick] = racesAt(records, best.trackId)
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

/** The same where `best` is the best of all sessions at its track; nothing if only a part of them is asked about. */
export function quickerInRace(
  records: RiderRecords,
  formatter: Formatter,
  { category, past, sky, part, said, named, event }: Scope,
  best: TimedSession,
) {
  const isOfPart = !!past || !!sky || !!part || said.has('last') || Object.keys(named).length > 0
  const isOfEvent = category === 'event' && best.eventId === event?.id
  return isOfPart || ofThings.includes(category) || isOfEvent
    ? undefined
    : raceLapBelow(records, formatter, best)
}
