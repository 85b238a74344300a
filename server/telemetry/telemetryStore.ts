import type { Database } from 'better-sqlite3'
import { gunzipSync, gzipSync } from 'node:zlib'
import type {
  CornerSuggestion,
  EngineChannels,
  TelemetryDraft,
  TelemetryFilter,
  TelemetrySession,
  TelemetryUpload,
  TrajectoryPoint,
} from '@/contract/telemetry'
import type { CornerGeometry, GeometrySource, Sector } from '@/contract/tracks'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { NotReady, Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { riddenWith } from '../sessions/riddenWith'
import type { GeometryStore } from '../tracks/geometryStore'
import { type Apex, detectApexes } from './cornerPasses'
import {
  bestOf,
  heartRates,
  lapTraces,
  peaks,
  placeLaps,
  startFinishOf,
  type TimedLap,
  timeLaps,
} from './lapTiming'
import { pack, unpack } from './packedTrace'
import { cornersOf, lapsOf, type Ride } from './rideAnalysis'
import { readRecordings, sentColumns, type TelemetryRow, toSummary } from './telemetryRecord'
import { completed } from './trace'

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

/** What lists say of the laps. */
function lapTotals(laps: TimedLap[]) {
  const counted = laps.filter(({ isValid }) => isValid)
  const best = bestOf(laps)
  const sum = counted.reduce((total, { lapTimeMs }) => total + lapTimeMs, 0)
  return {
    bestLapTimeMs: best?.lapTimeMs ?? null,
    bestLapNumber: best?.lapNumber ?? null,
    totalLaps: laps.length,
    avgLapTimeMs: counted.length ? Math.round(sum / counted.length) : null,
  }
}

function totals(points: TrajectoryPoint[], laps: TimedLap[]) {
  const pitches = laps.flatMap(({ maxPitchUp }) => maxPitchUp ?? [])
  return {
    ...lapTotals(laps),
    totalDistance: (points.at(-1)!.distance - points[0]!.distance) / 1000,
    ...peaks(points),
    maxPitchUp: pitches.length ? Math.max(...pitches) : null,
    ...heartRates(points),
  }
}

export type TelemetryStore = ReturnType<typeof telemetryStore>

export function telemetryStore(database: Database, clock: () => Date, geometry: GeometryStore) {
  const recordings = table(database, 'telemetrySession', sentColumns)
  const ridden = riddenWith(database)
  const traceOf = database.prepare<[string], TraceRow>(
    'SELECT points, laps, apexes FROM telemetryTrace WHERE sessionId = ?',
  )
  const notesOf = database
    .prepare<[string], string | null>('SELECT notes FROM telemetrySession WHERE id = ?')
    .pluck()
  /** What was measured never changes, and a screen asks for it several times in a row. */
  const recent = new Map<string, TrajectoryPoint[]>()
  function pointsOf(id: string, packed: Buffer) {
    const points = recent.get(id) ?? unpack(packed)
    recent.delete(id)
    recent.set(id, points)
    const [oldest] = recent.keys()
    if (recent.size > 3 && oldest) recent.delete(oldest)
    return points
  }
  /** Recordings whose laps are just being timed anew. */
  const waiting = new Set<string>()
  const now = () => clock().toISOString()

  function find(owner: Owner, id: string) {
    const row = database
      .prepare<object, TelemetryRow>(`${readRecordings} AND telemetrySession.id = @id`)
      .get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, 'Telemetry session not found')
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
  function ride(owner: Owner, id: string): Ride {
    const { trackId } = find(owner, id)
    const { points, laps, apexes } = traceOf.get(id)!
    const { source, corners } = trackId
      ? geometry.corners(owner, trackId)
      : { source: 'none' as const, corners: [] }
    return {
      points: pointsOf(id, points),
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
      if (waiting.has(id)) throw new NotReady(1)
      return timed
    },

    channels(owner: Owner, id: string): EngineChannels {
      find(owner, id)
      const packed = database
        .prepare<[string], Buffer | null>('SELECT channels FROM telemetryTrace WHERE sessionId = ?')
        .pluck()
        .get(id)
      return packed ? JSON.parse(String(gunzipSync(packed))) : {}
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

    whole(owner: Owner, id: string): TelemetrySession {
      const row = find(owner, id)
      const recorded = ride(owner, id)
      return {
        ...toSummary(row),
        notes: notesOf.get(id) ?? null,
        frontTire: tire(owner, row.frontTireId),
        rearTire: tire(owner, row.rearTireId),
        laps: lapsOf(recorded),
        fusedTrajectory: recorded.points,
        corners: cornersOf(recorded),
      }
    },

    add(owner: Owner, authorId: string, upload: TelemetryUpload) {
      const { fusedTrajectory, laps: timed, corners, device, channels, ...draft } = upload
      const points = completed(fusedTrajectory)
      const line = lineOf(draft.trackId)
      const laps = timed?.length ? placeLaps(points, timed, line) : timeLaps(points, line)
      const apexes = corners?.map(fromSuggestion) ?? apexesIn(points, laps)
      return transaction(database, () => {
        ridden.check(owner, draft)
        const at = now()
        const id = recordings.insert(draft, {
          ownerId: owner.id,
          createdById: authorId,
          ...ridden.motorcycle(draft.setupId),
          date: new Date(points[0]!.timestamp).toISOString(),
          endTime: new Date(points.at(-1)!.timestamp).toISOString(),
          device: device?.nickname,
          ...totals(points, laps),
          createdAt: at,
          updatedAt: at,
        })
        database
          .prepare(
            `INSERT INTO telemetryTrace (sessionId, points, laps, isTimedByPhone, apexes, channels)
             VALUES (?, ?, ?, ?, ?, ?)`,
          )
          .run(
            id,
            pack(points),
            JSON.stringify(laps),
            timed?.length ? 1 : 0,
            JSON.stringify(apexes),
            channels && gzipSync(JSON.stringify(channels)),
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
     * The laps of all recordings on a track whose start/finish line was drawn anew. There may be
     * seasons of them: between two, others are answered.
     */
    async timeAnew(owner: Owner, trackId: string) {
      const measured = database
        .prepare<[string], Buffer>(
          'SELECT points FROM telemetryTrace WHERE sessionId = ? AND isTimedByPhone = 0',
        )
        .pluck()
      const keep = database.prepare(
        'UPDATE telemetryTrace SET laps = ?, apexes = ? WHERE sessionId = ?',
      )
      const timeOne = (id: string, points: TrajectoryPoint[]) =>
        transaction(database, () => {
          const laps = timeLaps(points, lineOf(trackId)) // it may have been moved once more
          keep.run(JSON.stringify(laps), JSON.stringify(apexesIn(points, laps)), id)
          recordings.update(id, {}, lapTotals(laps))
        })
      const ids = this.idsAt(owner, trackId)
      for (const id of ids) waiting.add(id)
      try {
        for (const id of ids) {
          const packed = measured.get(id)
          if (packed) timeOne(id, unpack(packed))
          waiting.delete(id)
          await new Promise(setImmediate)
        }
      } finally {
        for (const id of ids) waiting.delete(id) // after a failure nobody waits for ever
      }
    },
  }
}

/** The corners that the best lap shows. */
function apexesIn(points: TrajectoryPoint[], laps: TimedLap[]) {
  const best = bestOf(laps)
  const [trace] = best ? lapTraces(points, [best]) : []
  return trace ? detectApexes(trace) : []
}

const fromSuggestion = ({ cornerNum, apexLat, apexLng }: CornerSuggestion): Apex => ({
  number: cornerNum,
  lat: apexLat,
  lng: apexLng,
})
