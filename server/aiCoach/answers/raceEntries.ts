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

/** The entry of the rider whom a question names, otherwise of the one who asks. */
export function entryAsked({ entries }: TeamRaceSheet, { records, who }: RaceAsked) {
  const { riderId } = riderAsked(records, records.raceSheets(), who)
  return entries.find((entry) => entry.riderId === riderId)
}
