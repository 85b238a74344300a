import type { Database } from 'better-sqlite3'
import { isDeepStrictEqual } from 'node:util'
import type {
  CornerSuggestion,
  TelemetryDraft,
  TelemetryFilter,
  TelemetrySession,
  TelemetryUpload,
} from '@/contract/telemetry'
import type { CornerGeometry, GeometrySource, Sector } from '@/contract/tracks'
import type { Work } from '../work'
import { inSight, type Owner, scope } from '../lib/access'
import { beside } from '../lib/beside'
import { transaction } from '../lib/database'
import type { Json } from '../lib/largeBody'
import { NotReady, Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { Written } from '../lib/written'
import { riddenWith } from '../sessions/riddenWith'
import type { GeometryStore } from '../tracks/geometryStore'
import type { Apex } from './cornerPasses'
import { startFinishOf } from './lapTiming'
import type { RecordingRoom } from './recordingRoom'
import type { Ride } from './rideAnalysis'
import type { StoredRide } from './rideWork'
import { readRecordings, sentColumns, type TelemetryRow, toSummary } from './telemetryRecord'
import { texts } from './texts'

type TraceRow = { points: Buffer; laps: string; apexes: string }

const anyTime = { trackId: null, startDate: null, endDate: null }

const sources = {
  own: 'user_marked',
  official: 'admin_official',
  none: 'auto_detected_fallback',
} as const satisfies Record<GeometrySource, Ride['geometrySource']>

const toApex = (corner: CornerGeometry['corners'][number]): Apex => ({
  number: corner.cornerNumber,
  lat: corner.apexLat,
  lng: corner.apexLng,
  name: corner.cornerName,
})

export type TelemetryStore = ReturnType<typeof telemetryStore>

type Rooms = { geometry: GeometryStore; checkRoom: RecordingRoom }

export function telemetryStore(
  database: Database,
  clock: () => Date,
  { geometry, checkRoom }: Rooms,
) {
  const recordings = table(database, 'telemetrySession', sentColumns)
  const ridden = riddenWith(database)
  const traceOf = database.prepare<[string], TraceRow>(
    'SELECT points, laps, apexes FROM telemetryTrace WHERE sessionId = ?',
  )
  const notesOf = database
    .prepare<[string], string | null>('SELECT notes FROM telemetrySession WHERE id = ?')
    .pluck()
  /** Recordings whose laps are yet to be timed anew. */
  const toTime = {
    add: database.prepare('INSERT OR IGNORE INTO telemetryToTime (sessionId) VALUES (?)'),
    has: database.prepare('SELECT 1 FROM telemetryToTime WHERE sessionId = ?'),
    all: database.prepare<[], string>('SELECT sessionId FROM telemetryToTime').pluck(),
    remove: database.prepare('DELETE FROM telemetryToTime WHERE sessionId = ?'),
  }
  const now = () => clock().toISOString()

  function find(owner: Owner, id: string) {
    const row = database
      .prepare<object, TelemetryRow>(`${readRecordings} AND telemetrySession.id = @id`)
      .get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, texts.telemetryNotFound)
    return row
  }

  const get = (owner: Owner, id: string) => toSummary(find(owner, id))

  const lineOf = (trackId: string | null | undefined) =>
    startFinishOf(
      database
        .prepare<[string], NonNullable<TelemetrySession['track']>>(
          'SELECT * FROM track WHERE id = ?',
        )
        .get(trackId ?? ''),
    )

  /** Its laps at the line as it stands when they are timed: it may be moved meanwhile. */
  async function timeAtLine(
    trackId: string | null | undefined,
    ride: Omit<Parameters<Work['timeRecording']>[0], 'line'>,
  ): Promise<ReturnType<Work['timeRecording']>> {
    const line = lineOf(trackId)
    const timed = await beside('timeRecording', { ...ride, line })
    return isDeepStrictEqual(line, lineOf(trackId)) ? timed : timeAtLine(trackId, ride)
  }

  const measured = database.prepare<[string], { trackId: string; points: Buffer }>(
    `SELECT trackId, points FROM telemetryTrace JOIN telemetrySession ON id = sessionId
     WHERE sessionId = ? AND isTimedByPhone = 0`,
  )
  const keepLaps = database.prepare(
    'UPDATE telemetryTrace SET laps = ?, apexes = ? WHERE sessionId = ?',
  )

  async function timeOne(id: string) {
    const recorded = measured.get(id)
    const timed = recorded && (await timeAtLine(recorded.trackId, { points: recorded.points }))
    transaction(database, () => {
      toTime.remove.run(id)
      if (!timed) return
      keepLaps.run(JSON.stringify(timed.laps), JSON.stringify(timed.apexes), id)
      recordings.update(id, {}, timed.lapTotals)
    })
  }

  /** The rider's own lines, else the official track's, else those drawn with the track. */
  function sectorsAt(owner: Owner, trackId: string) {
    const { sectors } = geometry.sectors(owner, trackId)
    if (sectors.length) return sectors
    const drawn = database
      .prepare<[string], string | null>('SELECT sectors FROM track WHERE id = ?')
      .pluck()
      .get(trackId)
    return JSON.parse(drawn ?? '[]') as Sector[]
  }

  /** Measured once, looked at with the lines and apexes that the track has now. */
  function ride(owner: Owner, id: string): StoredRide {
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

  function tire(owner: Owner, id: string | null) {
    return (
      database
        .prepare<object, NonNullable<TelemetrySession['frontTire']>>(
          `SELECT id, make, model, compound, uniqueID FROM tire WHERE id = @id AND ${inSight('tires')}`,
        )
        .get({ ...scope(owner), id }) ?? null
    )
  }

  return {
    ride,
    get,

    /** For analyses, whose figures of laps that are about to change nobody needs. */
    timedRide(owner: Owner, id: string) {
      const timed = ride(owner, id)
      if (toTime.has.get(id)) throw new NotReady(1)
      return timed
    },

    /** Of the engine, as they are stored. */
    channels(owner: Owner, id: string) {
      find(owner, id)
      return database
        .prepare<[string], Buffer | null>('SELECT channels FROM telemetryTrace WHERE sessionId = ?')
        .pluck()
        .get(id)!
    },

    list: (owner: Owner, { limit, ...filter }: TelemetryFilter) =>
      database
        .prepare<object, TelemetryRow>(
          `${readRecordings}
             AND (@trackId IS NULL OR telemetrySession.trackId = @trackId)
             AND (@startDate IS NULL OR date >= @startDate)
             AND (@endDate IS NULL OR substr(date, 1, 10) <= @endDate)
           ORDER BY date DESC, telemetrySession.createdAt DESC LIMIT @limit`,
        )
        .all({ ...anyTime, ...filter, ...scope(owner), limit: limit ?? -1 })
        .map(toSummary),

    /** All of it. `inChanges` is the trajectory's quicker form. */
    async whole(owner: Owner, id: string, inChanges: boolean) {
      const row = find(owner, id)
      const facts = {
        ...toSummary(row),
        notes: notesOf.get(id) ?? null,
        frontTire: tire(owner, row.frontTireId),
        rearTire: tire(owner, row.rearTireId),
      }
      return new Written(
        await beside('writeSession', { stored: ride(owner, id), facts, inChanges }),
      )
    },

    async add(owner: Owner, authorId: string, json: Json<TelemetryUpload>) {
      checkRoom(owner.id)
      const upload = await beside('readRecording', json)
      const { points, channels, laps: timed, corners, device, ...draft } = upload
      const ride = await timeAtLine(draft.trackId, { points, timed, corners })
      return transaction(database, () => {
        checkRoom(owner.id, points.length + (channels?.length ?? 0))
        ridden.check(owner, draft)
        const at = now()
        const id = recordings.insert(draft, {
          ownerId: owner.id,
          createdById: authorId,
          ...ridden.motorcycle(draft.setupId),
          date: new Date(ride.startedAt).toISOString(),
          endTime: new Date(ride.endedAt).toISOString(),
          device: device?.nickname,
          ...ride.lapTotals,
          ...ride.totals,
          createdAt: at,
          updatedAt: at,
        })
        const { laps, apexes } = ride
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
        return get(owner, id)
      })
    },

    change: (owner: Owner, id: string, changes: Partial<TelemetryDraft>) =>
      transaction(database, () => {
        const { setupId } = find(owner, id)
        ridden.check(owner, changes)
        const motorcycle = changes.setupId === setupId ? {} : ridden.motorcycle(changes.setupId)
        recordings.update(id, changes, { updatedAt: now(), ...motorcycle })
        return get(owner, id)
      }),

    delete(owner: Owner, id: string) {
      find(owner, id)
      database.prepare('DELETE FROM telemetrySession WHERE id = ?').run(id)
    },

    /** The rider's recordings on a track, the latest first. */
    idsAt: (owner: Owner, trackId: string) =>
      database
        .prepare<object, string>(
          `SELECT id FROM telemetrySession WHERE ${inSight('telemetry')} AND trackId = @trackId
           ORDER BY date DESC`,
        )
        .pluck()
        .all({ ...scope(owner), trackId }),

    suggestions(owner: Owner, trackId: string): CornerSuggestion[] {
      const [latest] = this.idsAt(owner, trackId)
      const apexes: Apex[] = latest ? JSON.parse(traceOf.get(latest)!.apexes) : []
      return apexes.map(({ number, lat, lng }) => ({
        cornerNum: number,
        apexLat: lat,
        apexLng: lng,
      }))
    },

    /**
     * Does what moves the start/finish line of a track, and times the laps of all its recordings anew.
     * There may be seasons of them: what a restart interrupts is finished after it.
     */
    async moveLine<Moved>(owner: Owner, trackId: string, move: () => Moved) {
      const moved = transaction(database, () => {
        for (const id of this.idsAt(owner, trackId)) toTime.add.run(id)
        return move()
      })
      await this.timeAnew()
      return moved
    },

    async timeAnew() {
      for (const id of toTime.all.all()) {
        // another run may have been quicker, and the server may end
        if (database.open && toTime.has.get(id))
          await timeOne(id).catch((error: unknown) => {
            if (!database.open) return
            console.error(error)
            toTime.remove.run(id) // nobody waits for ever
          })
      }
    },
  }
}
