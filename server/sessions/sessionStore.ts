/*
 * Reads and writes sessions together with their laps, within what an owner may see. Writes that
 * touch several rows run in one transaction: they check first, store the session and its laps,
 * have `countLaps` renew the totals, and read the result back. Lists work in two steps, first
 * choosing the ids and then reading rows for the ids asked for. SQL column lists come from the zod
 * schemas, so the schemas and the tables have to agree.
 */
import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type {
  LapDraft,
  LapTime,
  NewSession,
  SessionFilter,
  SessionRecord,
  SessionsApi,
} from '@/contract/sessions'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import type { UsageStore } from '../spareParts/usageStore'
import type { TireStore } from '../tires/tireStore'
import { changedLaps } from './changedLaps'
import { isOfEvent } from './eventOfSession'
import { countLaps } from './countLaps'
import { sessionReferences } from './sessionReferences'
import { dayOfSession } from './dayAtTrack'
import { lapDraft, newSession } from './sessionFields'
import {
  namedRecords,
  sessionColumns,
  type SessionRow,
  toPartUsage,
  toSession,
} from './sessionRecord'
import { texts } from './texts'

type SessionChange = SessionsApi['PUT /sessions/:id']['body']
type FullRow = SessionRow & Pick<SessionRecord, 'notes' | 'createdAt' | 'updatedAt'>

/**
 * The imported laps are rows of `lapTime` and no column of `session`.
 */
const draftColumns = newSession.keyof().exclude(['importedLapTimes']).options
const lapColumns = lapDraft.keyof().exclude(['id']).options

const mostOfDay = 100

/**
 * Every named parameter of the list query needs a value, or better-sqlite3 throws. Null switches a
 * condition off. `isWet` and `limit` are missing here because the query sets them itself.
 */
const anything = {
  trackId: null,
  motorcycleId: null,
  eventId: null,
  type: null,
  startDate: null,
  endDate: null,
}

export type SessionStore = ReturnType<typeof sessionStore>

type Stores = { tires: TireStore; usages: UsageStore }

export function sessionStore(database: Database, clock: () => Date, { tires, usages }: Stores) {
  const sessions = table(database, 'session', draftColumns)
  const references = sessionReferences(database)
  const lapsOf = database.prepare<[string], LapTime>(
    `SELECT id, ${lapColumns.join()} FROM lapTime
     WHERE sessionId = ? ORDER BY position`,
  )
  const isLap = database.prepare<[string]>('SELECT 1 FROM lapTime WHERE id = ?')
  // The values are bound by position: id, session, position, then `lapColumns` in the same order
  // in which `writeLaps` maps them.
  const addLap = database.prepare(
    `INSERT INTO lapTime (id, sessionId, position, ${lapColumns.join()})
     VALUES (?, ?, ?, ${lapColumns.map(() => '?').join()})`,
  )
  const count = countLaps(database)
  const ofDay = database
    .prepare<[string, string, string], number>(
      'SELECT count(*) FROM session WHERE ownerId = ? AND date BETWEEN ? AND ?',
    )
    .pluck()

  // The key of `json_each` is the index in the array, so sorting by it returns the rows in the
  // order of the ids. CROSS JOIN makes SQLite start from the ids and look up each session, instead
  // of scanning the table.
  const listed = database.prepare<object, SessionRow>(
    `SELECT ${sessionColumns}
     FROM (SELECT key AS place, value AS wanted FROM json_each(@ids)) CROSS JOIN session ON id = wanted
     WHERE ${inSight('sessions')} ORDER BY place`,
  )

  // A session that exists but is out of the owner's sight gives the same 404 as one that doesn't
  // exist. Other methods call this just for that check.
  function find(owner: Owner, id: string) {
    const row = database
      .prepare<object, FullRow>(
        `SELECT ${sessionColumns}, notes, createdAt, updatedAt FROM session
         WHERE ${inSight('sessions')} AND id = @id`,
      )
      .get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, sharedTexts.sessionNotFound)
    return row
  }

  /** The tire's current data, with the usage that it had before this session. */
  function tireAt(owner: Owner, id: string | null, session: FullRow) {
    // Without a tire, or without any usage found, both figures are 0.
    const { laps = 0, distance = 0 } = (id && tires.usageBefore(owner, id, session)) || {}
    return { tire: id ? tires.get(owner, id) : null, laps, distance }
  }

  function get(owner: Owner, id: string): SessionRecord {
    const row = find(owner, id)
    const front = tireAt(owner, row.frontTireId, row)
    const rear = tireAt(owner, row.rearTireId, row)
    return {
      ...toSession(row, namedRecords(database, owner)),
      notes: row.notes,
      createdAt: row.createdAt,
      updatedAt: row.updatedAt,
      frontTire: front.tire,
      rearTire: rear.tire,
      frontTireLapsAtSession: front.laps,
      rearTireLapsAtSession: rear.laps,
      frontTireDistanceAtSession: front.distance,
      rearTireDistanceAtSession: rear.distance,
      lapTimes: lapsOf.all(id),
      sparePartUsages: usages.atSession(owner, id).map(toPartUsage),
    }
  }

  /** Which of them a part was used at is found by going through the sessions of a day. */
  function checkDay(owner: Owner, date: string | undefined) {
    // For 2026-06-14T08:20:00.000Z the range runs from '2026-06-14' to '2026-06-14T99', and every
    // hour sorts before T99. With 100 sessions in it, the next is refused. A change that names no
    // date skips the check.
    const day = date?.slice(0, 10)
    const isFull = day && ofDay.get(owner.id, day, `${day}T99`)! >= mostOfDay // ended by its last hour
    if (isFull) throw new Refusal(409, texts.dayFull(mostOfDay))
  }

  function writeLaps(sessionId: string, laps: LapDraft[]) {
    // The old laps have to go before the ids are checked: only then are their ids free, so that a
    // lap that is sent again keeps its own. An id that occurs twice in the list stays with the
    // first lap, as that one is already inserted when the second is checked.
    database.prepare('DELETE FROM lapTime WHERE sessionId = ?').run(sessionId)
    for (const [position, lap] of laps.entries()) {
      const id = lap.id && !isLap.get(lap.id) ? lap.id : randomUUID() // an id that is already used by another lap is replaced
      // The position comes from the order of the list, because lap numbers may repeat or run
      // backwards. Optional members may be undefined, which can't be bound, hence null.
      addLap.run(id, sessionId, position, ...lapColumns.map((column) => lap[column] ?? null))
    }
    // The totals in the session's row would otherwise still describe the laps just deleted.
    count(sessionId)
  }

  const now = () => clock().toISOString()

  /**
   * Newest first. Sessions imported from one file have the same date; of these, the one entered
   * last comes first.
   */
  function longList(owner: Owner, { isWet, limit, order, ...filter }: SessionFilter) {
    // A direction can't be a bound parameter, so one of two fixed words goes into the SQL.
    const direction = order === 'asc' ? 'ASC' : 'DESC'
    const values = scope(owner)
    // The owner's scope is spread after the filter, so no filter can replace its values. `isWet`
    // becomes 0 or 1, as SQLite has no booleans.
    const ids = database
      .prepare<object, string>(
        `SELECT id FROM session WHERE ${inSight('sessions')}
           AND (@trackId IS NULL OR trackId = @trackId)
           AND (@motorcycleId IS NULL OR motorcycleId = @motorcycleId)
           AND (@eventId IS NULL OR ${isOfEvent})
           AND (@type IS NULL OR type = @type)
           AND (@isWet IS NULL OR isWet = @isWet)
           AND (@startDate IS NULL OR ${dayOfSession('session')} >= @startDate)
           AND (@endDate IS NULL OR ${dayOfSession('session')} <= @endDate)
         ORDER BY date ${direction}, createdAt ${direction}, rowid ${direction}
         LIMIT @limit`,
      )
      .pluck()
      .all({
        ...anything,
        ...filter,
        ...values,
        isWet: isWet === undefined ? null : Number(isWet),
        limit: limit ?? -1, // -1 means no limit
      })
    // Shared by all rows of this list, so a track or setup that many sessions name is looked up
    // once.
    const records = namedRecords(database, owner)
    return new LongList(ids, (some) =>
      listed.all({ ...values, ids: JSON.stringify(some) }).map((row) => toSession(row, records)),
    )
  }

  return {
    get,
    longList,
    // Spreading reads all the rows at once, for callers that need a plain array.
    list: (owner: Owner, filter: SessionFilter) => [...longList(owner, filter)],

    add: (owner: Owner, authorId: string, { importedLapTimes = [], ...draft }: NewSession) =>
      transaction(database, () => {
        // The checks come before the first write. A refusal thrown later would still roll back the
        // whole transaction.
        references.check(owner, draft)
        checkDay(owner, draft.date)
        const at = now()
        const ours = { ownerId: owner.id, createdById: authorId, createdAt: at, updatedAt: at }
        const id = sessions.insert(draft, { ...ours, ...references.motorcycle(draft.setupId) })
        writeLaps(id, importedLapTimes)
        return get(owner, id)
      }),

    change: (owner: Owner, id: string, { laps, ...changes }: SessionChange) =>
      transaction(database, () => {
        // Read before the update, since the next steps need the setup as it was.
        const { setupId } = find(owner, id)
        references.check(owner, changes)
        checkDay(owner, changes.date)
        // Sending the same setup again keeps the stored motorcycle, even if the setup has moved to
        // another one since. Choosing null clears the motorcycle, and leaving the setup out
        // changes nothing.
        const motorcycle = changes.setupId === setupId ? {} : references.motorcycle(changes.setupId)
        // a session that moved to another day or track no longer belongs to the event it was
        // entered for
        const isElsewhere = !!(changes.date ?? changes.trackId)
        // An event named in the same change takes precedence over the clearing.
        const event = isElsewhere && changes.eventId === undefined ? { eventId: null } : {}
        sessions.update(id, changes, { updatedAt: now(), ...motorcycle, ...event })
        // The changes are merged with the stored laps into a full list, which is then written
        // anew. Without lap changes the totals are still counted again.
        if (laps) writeLaps(id, changedLaps(lapsOf.all(id), laps))
        else count(id)
        return get(owner, id)
      }),

    laps(owner: Owner, id: string) {
      // `lapsOf` knows only the session's id, so access has to be checked here.
      find(owner, id)
      return lapsOf.all(id)
    },

    replaceLaps: (owner: Owner, id: string, laps: LapDraft[]) =>
      transaction(database, () => {
        find(owner, id)
        writeLaps(id, laps)
        // No column of the draft changes, but new laps count as an update of the session.
        sessions.update(id, {}, { updatedAt: now() })
        return lapsOf.all(id)
      }),

    /** Deletes the laps, too. Spare parts that were used stay used. */
    delete(owner: Owner, id: string) {
      find(owner, id)
      database.prepare('DELETE FROM session WHERE id = ?').run(id)
    },
  }
}
