/** The riders of a race for the team, as a question means them. */

import type { Formatter } from '../formatter'
import type { RaceEntry } from '../raceSheets'
import type { RiderRecords, TeamRaceSheet } from '../riderRecords'
import { riderAsked } from './racesMeant'
import { raceTexts as texts } from './raceTexts'

export type RaceAsked = {
  records: RiderRecords
  formatter: Formatter
  text: string
  /** What names the rider whom the question means. */
  who: string
  /** The question goes on about the next stint, of whoever has it or of the rider who asks. */
  follows?: 'nextStint' | 'ownTurn'
}

/** What is told of one race; nothing if that isn't recorded. */
export type Telling = (race: TeamRaceSheet, asked: RaceAsked) => string | undefined

export const isOwn =
  ({ owner }: RiderRecords) =>
  ({ riderId }: { riderId: string }) =>
    riderId === owner.id

/** "Mira Lang (you)" */
export const personText = (entry: RaceEntry, { records, formatter }: RaceAsked) =>
  isOwn(records)(entry) ? formatter.say(texts.you, { name: entry.name }) : entry.name

/** In the plan, so many stints are over or running as were ridden. */
export const nextPlanned = ({ planned, driven }: TeamRaceSheet) => planned[driven.length]

/** The entry of the rider whom a question names, otherwise of the one who asks. */
export function entryAsked(race: TeamRaceSheet, { records, who, follows }: RaceAsked) {
  const { entries } = race
  const next = follows === 'nextStint' ? nextPlanned(race)?.riderId : undefined
  const riderId = next ?? riderAsked(records, records.raceSheets(), who).riderId
  return entries.find((entry) => entry.riderId === riderId)
}
