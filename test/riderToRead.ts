/*
 * Prepares a rider with one track on a fresh in-memory server and gives tests a way to call
 * `riderRecords` directly, without a request. Rider and track are created through the API, while
 * the stores and team functions for the reading are built here over the same database.
 */
import type { TrackDraft } from '@/contract/tracks'
import { raceResults, racesOf } from '@/server/aiCoach/raceResults'
import { raceSheets } from '@/server/aiCoach/raceSheets'
import { riderNotes } from '@/server/aiCoach/riderNotes'
import { riderRecords } from '@/server/aiCoach/riderRecords'
import { readConfig } from '@/server/lib/config'
import { jobRunner } from '@/server/lib/jobs'
import { openStores } from '@/server/stores'
import { teamParts } from '@/server/teams/teamParts'
import { join, serve } from './serve'
import { brno } from './tracks'

/** A rider with a track, and a function that begins to read the rider's records. */
export async function riderToRead(at: Partial<TrackDraft> = {}, clock = () => new Date()) {
  // The server starts without `clock`: a test's fixed time reaches only the stores and functions
  // built below, not the requests.
  const rider = await join(await serve())
  const { database } = rider.app
  const trackId: string = (await rider.post('/tracks', { ...brno, ...at })).body.data.id
  const config = readConfig({ DATABASE: ':memory:' })
  const stores = openStores({ database, clock, config, jobs: jobRunner(database) })
  const read = () =>
    riderRecords(
      { id: rider.id },
      {
        ...stores,
        ...teamParts(database, clock, { fileLimit: 1, mailInvitation: () => undefined }),
        clock,
        // Listed after the spreads, so these win over members of the same name.
        teamOf: () => [],
        invitedTo: () => [],
        notesOf: riderNotes(database),
        resultsOf: raceResults(database),
        racesOf: racesOf(database),
        raceSheetsOf: raceSheets(database),
      },
    )
  return { rider, trackId, read }
}
