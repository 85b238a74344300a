/*
 * Reads and writes races and their riders in SQLite. Reading goes through one column list, in
 * which the phase is worked out from the time and the driven stints instead of being taken as
 * stored. toSummary turns such a row into the contract's shape, and withCourse adds the plan and
 * what was driven. Writing first checks that track, event, rider and motorcycle fit the team, then
 * goes through the table helpers.
 */
import type { Database } from 'better-sqlite3'
import type {
  EnduranceRace,
  EnduranceRaceDraft,
  EnduranceRacePhase,
  EnduranceRaceRider,
  EnduranceRaceSummary,
  EnduranceRiderDraft,
} from '@/contract/enduranceRaces'
import { courseOf } from '@/contract/pitWall'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import type { Membership } from '../teams/membership'
import type { TeamResources } from '../teams/teamResources'
import type { DrivenStore } from './drivenStore'
import type { PlanStore } from './planStore'
import { raceDraft, riderDraft } from './raceFields'
import { texts } from './texts'

/**
 * A race as SQLite returns it: the track is JSON text and the flag a number, both converted by
 * toSummary.
 */
type Row = Omit<EnduranceRaceSummary, 'track' | 'isBenchmarkApproved' | 'riders'> & {
  track: string | null
  isBenchmarkApproved: number
}
type RiderRow = Omit<EnduranceRaceRider, 'rider'> & { riderName: string }

const riderColumns = riderDraft.keyof().options

/**
 * The inner query names enduranceRace.id, so it works only inside a query that has a table or
 * alias of that name.
 */
const isGoingOn = (what: string) =>
  `EXISTS (SELECT 1 FROM ${what} WHERE raceId = enduranceRace.id AND actualEndTime IS NULL)`

/**
 * SQL for the phase: a race is completed when its time is over and the last rider is in the pits, at
 * the latest after a day.
 */
const phase = `iif(
  phase = 'IN_PROGRESS' AND (
    finishedAt <= @dayBefore
    OR finishedAt <= @now AND NOT ${isGoingOn('drivenStint')} AND NOT ${isGoingOn('drivenPitStop')}
      AND EXISTS (SELECT 1 FROM drivenStint WHERE raceId = enduranceRace.id)),
  'COMPLETED', phase)`

/**
 * The subquery lets the phase use finishedAt like a column and keeps the rowid available as entry.
 * The format gives the same text form as toISOString, with milliseconds and Z, so times can be
 * compared as strings. Without a start time finishedAt is NULL, no comparison holds and the stored
 * phase stands.
 */
const races = `(
  SELECT *, rowid AS entry, strftime('%Y-%m-%dT%H:%M:%fZ', actualStartTime, raceDurationMinutes || ' minutes')
    AS finishedAt
  FROM enduranceRace) AS enduranceRace`

/**
 * The name comes from the track itself as long as it exists, otherwise from the copy in trackThen.
 * Latitude and longitude are cut out of that copy, so a summary does not reveal the location.
 */
const columns = `id, ${raceDraft.keyof().exclude(['trackId']).options.join()},
  coalesce(trackId, '') AS trackId,
  coalesce((SELECT json_object('name', name) FROM track WHERE id = trackId),
    json_remove(trackThen, '$.latitude', '$.longitude')) AS track,
  ${phase} AS phase, isBenchmarkApproved, actualStartTime, updatedAt`

const dayMs = 86_400_000

type Parts = { plans: PlanStore; driven: DrivenStore; resources: TeamResources }

export type RaceStore = ReturnType<typeof raceStore>

/** Checks no rights: callers go through `enduranceRaceAccess` first. */
export function raceStore(database: Database, clock: () => Date, parts: Parts) {
  const { plans, driven, resources } = parts
  const rows = table(database, 'enduranceRace', raceDraft.keyof().options)
  const riders = table(database, 'enduranceRider', riderColumns)
  // Riders with the same position stay in the order in which they were added.
  const ridersOf = database.prepare<[string], RiderRow>(
    `SELECT id, ${riderColumns.join()}, (SELECT name FROM user WHERE id = riderId) AS riderName
     FROM enduranceRider WHERE raceId = ? ORDER BY orderPosition, rowid`,
  )
  const now = () => clock().toISOString()
  // Every statement that selects `columns` has to bind both values, because the phase compares
  // finishedAt with them.
  const moments = () => ({
    now: now(),
    dayBefore: new Date(clock().getTime() - dayMs).toISOString(),
  })

  // Runs one more query per race for its riders.
  const toSummary = ({ track, ...row }: Row): EnduranceRaceSummary => ({
    ...row,
    track: track === null ? null : JSON.parse(track),
    isBenchmarkApproved: !!row.isBenchmarkApproved,
    riders: ridersOf
      .all(row.id)
      .map(({ riderName, ...rider }) => ({ ...rider, rider: { name: riderName } })),
  })

  function withCourse(race: EnduranceRaceSummary): EnduranceRace {
    const record = {
      ...race,
      stints: plans.stintsOf(race.id),
      plannedPitStops: plans.pitStopsOf(race.id),
      facts: driven.facts(race.id),
    }
    // Pace and lead are dropped; the remaining fields of the course are laid over the record and
    // win where names coincide. The result depends on the clock, so it holds only for the moment
    // of the call.
    const { pace: _, ahead: __, ...course } = courseOf(record, clock().getTime())
    return { ...record, ...course }
  }

  function find(teamId: string, id: string) {
    // The team is part of the condition, so a race of another team gives undefined just like an
    // unknown id.
    const row = database
      .prepare<object, Row>(`SELECT ${columns} FROM ${races} WHERE teamId = @teamId AND id = @id`)
      .get({ teamId, id, ...moments() })
    return row && toSummary(row)
  }

  const isThere = (query: string, ...values: string[]) => !!database.prepare(query).get(values)

  /** Track and calendar event must belong to the team, or the track to the user himself. */
  function check({ userId, teamId }: Membership, draft: Partial<EnduranceRaceDraft>) {
    // A missing track or event passes, which lets a partial change through with only the fields it
    // contains.
    const { trackId, calendarEventId } = draft
    const hasTrack =
      !trackId ||
      resources.tracks(teamId).some(({ id }) => id === trackId) ||
      isThere('SELECT 1 FROM track WHERE id = ? AND ownerId = ?', trackId, userId)
    if (!hasTrack) throw new Refusal(400, texts.chooseOwnOrTeamTrack)
    const hasEvent =
      !calendarEventId ||
      isThere('SELECT 1 FROM calendarEvent WHERE id = ? AND teamId = ?', calendarEventId, teamId)
    if (!hasEvent) throw new Refusal(400, sharedTexts.eventNotOfTeam)
  }

  function checkRider(teamId: string, { riderId, motorcycleId }: EnduranceRiderDraft) {
    // Ends in an open comparison that each use completes, once with the rider and once with the
    // owner of the motorcycle. Former members do not count. An unknown motorcycle gives NULL as
    // its owner, which equals no one, so it is refused.
    const member = 'SELECT 1 FROM teamMember WHERE teamId = ? AND terminatedAt IS NULL AND userId ='
    if (!isThere(`${member} ?`, teamId, riderId))
      throw new Refusal(400, sharedTexts.ridersMustBeMembers)
    const owner = '(SELECT ownerId FROM motorcycle WHERE id = ?)'
    if (motorcycleId && !isThere(`${member} ${owner}`, teamId, motorcycleId))
      throw new Refusal(400, texts.chooseTeamMotorcycle)
  }

  return {
    /** The latest first. */
    list(teamId: string, includeArchived: boolean) {
      return database
        .prepare<object, Row>(
          `SELECT ${columns} FROM ${races}
           WHERE teamId = @teamId AND (@includeArchived OR phase <> 'ARCHIVED')
           ORDER BY raceDate DESC, createdAt DESC, entry DESC`,
        )
        .all({ teamId, includeArchived: Number(includeArchived), ...moments() })
        .map(toSummary)
    },

    find,
    withCourse,

    add(member: Membership, draft: EnduranceRaceDraft) {
      check(member, draft)
      const ours = { teamId: member.teamId, createdById: member.userId }
      return rows.insert(draft, { ...ours, createdAt: now(), updatedAt: now() })
    },

    change(member: Membership, race: EnduranceRaceSummary, changes: Partial<EnduranceRaceDraft>) {
      // a track that another member chose from his own stays valid
      const isNewTrack = changes.trackId !== race.trackId
      // Only the check goes without the unchanged track; the update below still receives all
      // changes.
      check(member, { ...changes, ...(!isNewTrack && { trackId: undefined }) })
      rows.update(race.id, changes, { updatedAt: now() })
    },

    remove: (id: string) => database.prepare('DELETE FROM enduranceRace WHERE id = ?').run(id),

    // Writes the phase without checking which one the race is in; callers have to do that. A race
    // whose time has run out may still be stored as IN_PROGRESS while it reads as COMPLETED.
    enter: (
      id: string,
      phase: EnduranceRacePhase,
      more: {
        isBenchmarkApproved?: boolean
        actualStartTime?: string
        raceDurationMinutes?: number
        strategyNotes?: string
      } = {},
    ) => rows.update(id, {}, { ...more, phase, updatedAt: now() }),

    addRider(teamId: string, raceId: string, draft: EnduranceRiderDraft) {
      checkRider(teamId, draft)
      const id = riders.insert(draft, { raceId })
      // Read back through the list query because the rider's name comes from the user table. The
      // row was just inserted, so it is found.
      const { riderName, ...rider } = ridersOf.all(raceId).find((row) => row.id === id)!
      return { ...rider, rider: { name: riderName } }
    },

    removeRider(raceId: string, id: string) {
      const { changes } = database
        .prepare('DELETE FROM enduranceRider WHERE raceId = ? AND id = ?')
        .run(raceId, id)
      // Nothing deleted means that this race has no such rider entry.
      if (!changes) throw new Refusal(404, texts.riderNotFound)
    },

    /** The location of a track, also of one that the user may not read. */
    placeOf: (id: string) =>
      database
        .prepare<[string], { latitude: number; longitude: number }>(
          `SELECT * FROM (
             SELECT iif(trackId IS NULL, trackThen ->> 'latitude', track.latitude) AS latitude,
               iif(trackId IS NULL, trackThen ->> 'longitude', track.longitude) AS longitude
             FROM enduranceRace LEFT JOIN track ON track.id = trackId WHERE enduranceRace.id = ?
           ) WHERE latitude IS NOT NULL AND longitude IS NOT NULL`,
        )
        .get(id),

    /**
     * Returns a function that shows a tire: its name if the team has a tire with this id, otherwise the
     * text as entered.
     */
    nameOfTire(teamId: string) {
      // Loaded once, so use the returned function for all tires of a request instead of calling
      // nameOfTire for each.
      const shown = resources.tires(teamId)
      return (typed: string) => {
        // If two tires share the id, the choice would be arbitrary, so the text stays as typed.
        const found = shown.filter(({ uniqueID }) => uniqueID === typed)
        return found.length === 1 ? `${found[0]!.make} ${found[0]!.model}` : typed
      }
    },
  }
}
