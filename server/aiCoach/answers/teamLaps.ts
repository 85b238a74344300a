/** What the rider rode in the races of his team, which stand in no session. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { isRidden } from '../raceResults'
import type { DateRange } from '../questions/dateRanges'
import { extractNames, namesOf } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { amountTexts } from './amountTexts'
import { lapTexts as texts } from './lapTexts'
import { isAtWeekend } from './riddenDays'
import { daysOf, isTimed, type TimedSession } from './sessionFigures'

const ofThings: Scope['category'][] = ['motorcycle', 'setup', 'tire']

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

/** Says below an answer about all riding that there were races for the team, unless it tells of them itself. */
export function withTeamRaces(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  answer: Answer,
): Answer {
  const said = new Set([...scope.said].filter((topic) => topic !== 'last'))
  const races = racedForTeam(records, formatter, { ...scope, said })?.replace(/\.$/, '')
  const isTold =
    !races || [answer.head, ...(answer.facts ?? [])].some((text) => text && text.includes(races))
  return isTold ? answer : { ...answer, facts: [races, ...(answer.facts ?? [])] }
}

/** The quickest lap in a race of the team that beats `best`, in a span of days if there is one. */
export function teamLapBelow(records: RiderRecords, best: TimedSession, span?: DateRange) {
  const [quick] = racesAt(records, best.trackId)
    .filter(({ day }) => !span || (day >= span.from && day <= span.to))
    .flatMap(({ race, day: date, qualifyingLap, raceLap }) =>
      [qualifyingLap, raceLap].flatMap((time) =>
        time ? { race, date, time: Math.round(time * 1000) } : [],
      ),
    )
    .toSorted((one, other) => one.time - other.time)
  return quick && quick.time < best.bestLapTime ? quick : undefined
}

/** The same in words. */
export function raceLapBelow(
  records: RiderRecords,
  { say, lap, day }: Formatter,
  best: TimedSession,
  span?: DateRange,
) {
  const quick = teamLapBelow(records, best, span)
  return quick
    ? say(texts.inTeamRace, { lap: lap(quick.time), race: quick.race, day: day(quick.date) })
    : undefined
}

/** The quickest lap in any other race at the track of a session, those of the team included. */
export function quickestRaceLap(records: RiderRecords, own: TimedSession) {
  const ofTeam = racesAt(records, own.trackId).flatMap(({ race, day, raceLap }) =>
    raceLap ? { race, date: day, time: Math.round(raceLap * 1000) } : [],
  )
  const entered = records
    .sessions()
    .filter(isTimed)
    .filter(({ id, trackId, type }) => id !== own.id && trackId === own.trackId && type === 'race')
    .map(({ track, day, bestLapTime }) => ({ race: track.name, date: day, time: bestLapTime }))
  return [...ofTeam, ...entered].toSorted((one, other) => one.time - other.time)[0]
}

/** A quicker lap in a race of the team, where `best` is the best of all sessions at its track; nothing if only a part of them is asked about. */
export function quickerInRace(
  records: RiderRecords,
  formatter: Formatter,
  { category, past, sky, part, said, named, event, related, sessions }: Scope,
  best: TimedSession,
) {
  const isOfPart = !!sky || !!part || said.has('last') || Object.keys(named).length > 0
  const isOfPage =
    (category === 'event' && best.eventId === event?.id) ||
    (category === 'session' && sessions.every(({ id }) => id === related.session))
  return isOfPart || ofThings.includes(category) || isOfPage
    ? undefined
    : raceLapBelow(records, formatter, best, past)
}
