/*
 * Stores recordings in two tables: the facts and totals for lists in `telemetrySession`, the
 * packed samples, laps and apexes in `telemetryTrace`. An upload is parsed and timed in workers
 * first and then written in one synchronous step. Reads go through the owner's scope before the
 * trace is fetched by id, and combine the stored samples with the track's current corners and
 * sectors. A background job times recordings again after the start/finish line has moved, and
 * analyses are refused until it is done.
 */
import type { Database } from 'better-sqlite3'
import { isDeepStrictEqual } from 'node:util'
import {
  type CornerSuggestion,
  lineMoved,
  type TelemetryDraft,
  type TelemetryFilter,
  type TelemetrySession,
  type TelemetrySummary,
  type TelemetryUpload,
} from '@/contract/telemetry'
import type { CornerGeometry, GeometrySource, Sector } from '@/contract/tracks'
import { inSight, type Owner, scope } from '../lib/access'
import { runInWorker } from '../lib/workerPool'
import { transaction } from '../lib/database'
import type { Jobs } from '../lib/jobs'
import type { Json } from '../lib/largeBody'
import { LongList } from '../lib/longList'
import { NotReady, Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { Written } from '../lib/written'
import { sessionReferences } from '../sessions/sessionReferences'
import type { GeometryStore } from '../tracks/geometryStore'
import type { Apex } from './cornerPasses'
import { startFinishOf, type TimedLap } from './lapTiming'
import type { RecordingQuota } from './recordingQuota'
import type { Recording } from './recordingAnalysis'
import type { StoredRecording } from './analysisWork'
import { readRecordings, sentColumns, type TelemetryRow, toSummary } from './telemetryRecord'
import { texts } from './texts'

type TraceRow = { points: Buffer; laps: string; apexes: string }

/**
 * Defaults for the named parameters of the list query. better-sqlite3 throws if one is missing,
 * and null switches the condition off.
 */
const anyTime = { trackId: null, startDate: null, endDate: null }

const sources = {
  own: 'user_marked',
  official: 'admin_official',
  none: 'auto_detected_fallback',
} as const satisfies Record<GeometrySource, Recording['geometrySource']>

const toApex = (corner: CornerGeometry['corners'][number]): Apex => ({
  number: corner.cornerNumber,
  lat: corner.apexLat,
  lng: corner.apexLng,
  name: corner.cornerName,
})

type Sent = { owner: Owner; authorId: string; json: Json<TelemetryUpload> }

export type TelemetryStore = ReturnType<typeof telemetryStore>

type Parts = { geometry: GeometryStore; checkQuota: RecordingQuota; jobs: Jobs }

export function telemetryStore(
  database: Database,
  clock: () => Date,
  { geometry, checkQuota, jobs }: Parts,
) {
  const recordings = table(database, 'telemetrySession', sentColumns)
  const references = sessionReferences(database)
  // Looks up by id alone, without checking the owner. Callers on behalf of a rider must get the id
  // through `find` or `idsAt` first.
  const traceOf = database.prepare<[string], TraceRow>(
    'SELECT points, laps, apexes FROM telemetryTrace WHERE sessionId = ?',
  )
  const notesOf = database
    .prepare<[string], string | null>('SELECT notes FROM telemetrySession WHERE id = ?')
    .pluck()
  const now = () => clock().toISOString()

  // The access check for a single recording: the owner's scope is part of the query, and no
  // matching row means a 404. Other methods call it before they use statements that know only the
  // id.
  function find(owner: Owner, id: string) {
    const row = database
      .prepare<object, TelemetryRow>(`${readRecordings} AND telemetrySession.id = @id`)
      .get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, texts.telemetryNotFound)
    return row
  }

  const get = (owner: Owner, id: string) => toSummary(find(owner, id))

  // Reads the track anew on each call, so `add` can compare the line before and after its timing.
  const lineOf = (trackId: string | null | undefined) =>
    startFinishOf(
      database
        .prepare<[string], NonNullable<TelemetrySession['track']>>(
          'SELECT * FROM track WHERE id = ?',
        )
        .get(trackId ?? ''),
    )

  // Recordings with laps timed by the phone are excluded, so the job leaves their laps as they
  // were sent.
  const measured = database.prepare<[string], { trackId: string; points: Buffer }>(
    `SELECT trackId, points FROM telemetryTrace JOIN telemetrySession ON id = sessionId
     WHERE sessionId = ? AND isTimedByPhone = 0`,
  )
  const keepLaps = database.prepare(
    'UPDATE telemetryTrace SET laps = ?, apexes = ? WHERE sessionId = ?',
  )

  /**
   * Background job: recalculates lap times after the start/finish line of a track has been moved.
   */
  const timings = jobs.kind('lapTiming', {
    mostTries: 5, // until it succeeds, analyses of the recording are not available
    // Returns the writes as a function, because the calculation in the worker is awaited and a
    // better-sqlite3 transaction cannot span an await. If the recording is gone or was timed by
    // the phone, there is nothing to write.
    async run(id) {
      const recorded = measured.get(id)
      if (!recorded) return undefined
      const { points, trackId } = recorded
      const { laps, apexes, lapTotals } = await runInWorker('timeRecording', {
        points,
        line: lineOf(trackId), // if the line is moved again, another job is queued
      })
      // The laps and the totals derived from them are written together; otherwise lists would show
      // a best lap that the trace does not contain.
      return () => {
        keepLaps.run(JSON.stringify(laps), JSON.stringify(apexes), id)
        recordings.update(id, {}, lapTotals)
      }
    },
    /** Without a start/finish line, the old lap times are invalid. */
    giveUp(id) {
      // The laps stay in the trace, marked as invalid with the reason, and the apexes are kept.
      // Only the totals are cleared, so lists no longer show times for the old line.
      const trace = traceOf.get(id)
      if (!trace) return
      const laps = (JSON.parse(trace.laps) as TimedLap[]).map((lap) => ({
        ...lap,
        isValid: false,
        invalidReason: lineMoved,
      }))
      keepLaps.run(JSON.stringify(laps), trace.apexes, id)
      const none = { bestLapTimeMs: null, bestLapNumber: null, avgLapTimeMs: null, totalLaps: 0 }
      recordings.update(id, {}, none)
    },
  })

  /**
   * Sector lines in order of priority: the rider's own, those of the official track, those of the
   * rider's copy of the track.
   */
  function sectorsAt(owner: Owner, trackId: string) {
    // An empty list from the geometry store counts as no sectors and leads to those drawn on the
    // track itself. A missing row and an empty column both end as an empty list.
    const { sectors } = geometry.sectors(owner, trackId)
    if (sectors.length) return sectors
    const drawn = database
      .prepare<[string], string | null>('SELECT sectors FROM track WHERE id = ?')
      .pluck()
      .get(trackId)
    return JSON.parse(drawn ?? '[]') as Sector[]
  }

  /** The stored samples with the track's current sector lines and corners. */
  function recording(owner: Owner, id: string): StoredRecording {
    // `find` comes first as the access check. The trace can then be expected to exist, since `add`
    // inserts both rows in the same write. Corners of the track replace the stored apexes; those
    // serve only when the track has none or the recording has no track.
    const { trackId } = find(owner, id)
    const { points, laps, apexes } = traceOf.get(id)!
    const { source, corners } = trackId
      ? geometry.corners(owner, trackId)
      : { source: 'none' as const, corners: [] }
    return {
      id,
      packed: points,
      laps: JSON.parse(laps),
      sectors: trackId ? sectorsAt(owner, trackId) : [],
      apexes: corners.length ? corners.map(toApex) : JSON.parse(apexes),
      geometrySource: sources[source],
    }
  }

  // A null id matches no row in SQL, so a recording without a tire gets null, as does a tire out
  // of the owner's sight.
  function tire(owner: Owner, id: string | null) {
    return (
      database
        .prepare<object, NonNullable<TelemetrySession['frontTire']>>(
          `SELECT id, make, model, compound, uniqueID FROM tire WHERE id = @id AND ${inSight('tires')}`,
        )
        .get({ ...scope(owner), id }) ?? null
    )
  }

  /** The ids of the rider's recordings on a track, newest first. */
  const idsAt = (owner: Owner, trackId: string) =>
    database
      .prepare<object, string>(
        `SELECT id FROM telemetrySession WHERE ${inSight('telemetry')} AND trackId = @trackId
         ORDER BY date DESC`,
      )
      .pluck()
      .all({ ...scope(owner), trackId })

  // Fetches only the ids at first; the rows follow in portions as the list is read. `date` holds a
  // full timestamp, so its first ten characters are compared with the end date: "2024-05-10T14:00"
  // sorts after "2024-05-10", and that day would be missing otherwise. A missing limit becomes -1,
  // which means no limit in SQLite, while 0 gives an empty list.
  function longList(owner: Owner, { limit, ...filter }: TelemetryFilter) {
    const order = 'ORDER BY date DESC, telemetrySession.createdAt DESC, telemetrySession.rowid'
    const ids = database
      .prepare<object, string>(
        `SELECT id FROM (${readRecordings}
           AND (@trackId IS NULL OR telemetrySession.trackId = @trackId)
           AND (@startDate IS NULL OR date >= @startDate)
           AND (@endDate IS NULL OR substr(date, 1, 10) <= @endDate)
         ${order} LIMIT @limit)`,
      )
      .pluck()
      .all({ ...anyTime, ...filter, ...scope(owner), limit: limit ?? -1 })
    // `IN` does not keep the order of the ids, so each portion is sorted by the same clause as the
    // ids. The rowid settles ties, which keeps both orders the same.
    const rowsOf = database.prepare<object, TelemetryRow>(
      `${readRecordings} AND telemetrySession.id IN (SELECT value FROM json_each(@ids)) ${order}`,
    )
    return new LongList(ids, (some) =>
      rowsOf.all({ ...scope(owner), ids: JSON.stringify(some) }).map(toSummary),
    )
  }

  return {
    recording,
    get,

    /** For analyses: refuses while the laps are being recalculated. */
    timedRecording(owner: Owner, id: string) {
      // Loaded before the job is checked, so a recording that the owner cannot see gives a 404
      // rather than a request to wait.
      const timed = recording(owner, id)
      if (timings.has(id)) throw new NotReady(1)
      return timed
    },

    /** Engine data (RPM, throttle) as stored: compressed JSON. */
    channels(owner: Owner, id: string) {
      find(owner, id)
      return database
        .prepare<[string], Buffer | null>('SELECT channels FROM telemetryTrace WHERE sessionId = ?')
        .pluck()
        .get(id)!
    },

    /** The latest come first. */
    longList,
    // Loads all matching rows at once, unlike `longList`.
    list: (owner: Owner, filter: TelemetryFilter) => [...longList(owner, filter)],

    /** The complete recording. `inChanges` sends the trajectory delta-encoded, which is smaller. */
    async whole(owner: Owner, id: string, inChanges: boolean) {
      const row = find(owner, id)
      const facts = {
        ...toSummary(row),
        notes: notesOf.get(id) ?? null,
        frontTire: tire(owner, row.frontTireId),
        rearTire: tire(owner, row.rearTireId),
      }
      return new Written(
        await runInWorker('writeSession', { stored: recording(owner, id), facts, inChanges }),
      )
    },

    checkQuota: (owner: Owner) => checkQuota(owner.id),

    /** `write` must run everything that it is given in one transaction. */
    async add<Reply>(
      { owner, authorId, json }: Sent,
      write: (add: () => TelemetrySummary) => Promise<Reply>,
    ) {
      // Everything slow happens before `write`: parsing and timing are awaited, and the
      // transaction must stay synchronous.
      const upload = await runInWorker('readRecording', json)
      const { points, channels, laps: timed, corners, device, ...draft } = upload
      const line = lineOf(draft.trackId)
      const timing = await runInWorker('timeRecording', { points, timed, corners, line })
      return write(() => {
        // Checked again with the compressed size, since another upload may have been stored while
        // this one was parsed.
        checkQuota(owner.id, points.length + (channels?.length ?? 0))
        references.check(owner, draft)
        const at = now()
        // `date` and `endTime` come from the first and last sample, `createdAt` from the clock at
        // the time of storing.
        const id = recordings.insert(draft, {
          ownerId: owner.id,
          createdById: authorId,
          ...references.motorcycle(draft.setupId),
          date: new Date(timing.startedAt).toISOString(),
          endTime: new Date(timing.endedAt).toISOString(),
          device: device?.nickname,
          ...timing.lapTotals,
          ...timing.totals,
          createdAt: at,
          updatedAt: at,
        })
        // The trace refers to the id of the session, so it is inserted second. An empty list of
        // laps from the phone counts as not timed, just as in `timeRecording`, so the job may time
        // such a recording again.
        const { laps, apexes } = timing
        database
          .prepare(
            `INSERT INTO telemetryTrace (sessionId, points, laps, isTimedByPhone, apexes, channels)
             VALUES (?, ?, ?, ?, ?, ?)`,
          )
          .run(
            id,
            points,
            JSON.stringify(laps),
            timed?.length ? 1 : 0,
            JSON.stringify(apexes),
            channels,
          )
        if (!isDeepStrictEqual(line, lineOf(draft.trackId))) timings.add(id) // the line was moved during the upload
        return get(owner, id)
      })
    },

    change: (owner: Owner, id: string, changes: Partial<TelemetryDraft>) =>
      transaction(database, () => {
        const { setupId } = find(owner, id)
        references.check(owner, changes)
        // Sending the stored setup again leaves the motorcycle untouched. A change without a setup
        // takes the other path, with undefined as the argument.
        const motorcycle = changes.setupId === setupId ? {} : references.motorcycle(changes.setupId)
        recordings.update(id, changes, { updatedAt: now(), ...motorcycle })
        return get(owner, id)
      }),

    delete(owner: Owner, id: string) {
      // Needed for its 404: the statement below deletes by id without looking at the owner.
      find(owner, id)
      database.prepare('DELETE FROM telemetrySession WHERE id = ?').run(id)
    },

    idsAt,

    // Takes the apexes stored with the newest recording on the track, not the corners of the
    // track. Without a recording there, the list is empty.
    suggestions(owner: Owner, trackId: string): CornerSuggestion[] {
      const [latest] = idsAt(owner, trackId)
      const apexes: Apex[] = latest ? JSON.parse(traceOf.get(latest)!.apexes) : []
      return apexes.map(({ number, lat, lng }) => ({
        cornerNum: number,
        apexLat: lat,
        apexLng: lng,
      }))
    },

    /**
     * Resolves once the recordings on this track have been recalculated: whoever has moved the line
     * looks at them next. Stops waiting after ten seconds; the rest is recalculated in the
     * background.
     */
    timed: (owner: Owner, trackId: string) => timings.settled(idsAt(owner, trackId)),
  }
}
