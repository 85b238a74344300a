/** Names the race where a lap was ridden for the rider's team, mostly on its motorcycle. */

import type { Answer } from '../answer'
import { asSentence, type Formatter, plainly } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { lapTexts as texts } from './lapTexts'
import { isForTeam, type Ride } from './rides'
import { byPace, groupsOf, type TimedSession } from './sessionFigures'

/** What a text on a lap in a race of the team tells. */
export const figuresInRace = (
  { teamRace = '', day, bestLapTime }: Ride & TimedSession,
  formatter: Formatter,
) => ({
  race: teamRace,
  day: formatter.day(day),
  lap: formatter.lap(bestLapTime),
  bike: formatter.say(texts.forTeam),
})

export const lapInRace = (ride: TimedSession, formatter: Formatter) =>
  formatter.say(texts.inTeamRace, figuresInRace(ride, formatter))

/** Adds to what is told of gains which of their best laps were ridden for the team. */
export const withBestsOfTeam = (told: string, bests: TimedSession[], formatter: Formatter) =>
  [told, ...bests.filter(isForTeam).map((best) => lapInRace(best, formatter))].join(' ')

/** Names the race wherever an answer has a lap time from one of the team: beside it, or below for those in a table. */
export function withTeamLaps(records: RiderRecords, formatter: Formatter, answer: Answer): Answer {
  const { head, facts = [], rows = [], also } = answer
  const below = [...facts, ...rows.flat()].join(' ')
  const isUnnamedIn = (text: string) => (ride: Ride & TimedSession) =>
    text.includes(formatter.lap(ride.bestLapTime)) && !text.includes(plainly(ride.teamRace ?? ''))
  const raced = byPace(records.rides().filter(isForTeam))
  const told = raced.filter(isUnnamedIn(head)).map((ride) => lapInRace(ride, formatter))
  const bests = [...groupsOf(raced, ({ trackId }) => trackId).values()].map(([best]) => best!) // no group is empty
  const listed = bests
    .filter(isUnnamedIn(`${head} ${below}`))
    .map((ride) => lapInRace(ride, formatter))
  return {
    ...answer,
    head: told.length ? [asSentence(head), ...told].join(' ') : head,
    // the first facts belong to the lap in the head
    facts: [...facts, ...listed.filter((text) => !told.includes(text))],
    also: also?.map((one) => withTeamLaps(records, formatter, one)),
  }
}
