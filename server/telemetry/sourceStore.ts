import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import { promisify } from 'node:util'
import { gunzip, gzip, type InputType, type ZlibOptions } from 'node:zlib'
import type {
  CameraSeries,
  CanonicalTelemetrySource,
  OverlayData,
  TelemetrySourceSummary,
  TelemetrySourceType,
} from '@/contract/telemetry'
import type { Owner } from '../lib/access'
import { Refusal } from '../lib/refusal'
import type { TelemetryStore } from './telemetryStore'

const compress = promisify<InputType, ZlibOptions, Buffer>(gzip)
const expand = promisify<InputType, Buffer>(gunzip)

const series = ['gps', 'imu', 'orientation', 'markers'] as const

type Row = Omit<TelemetrySourceSummary, 'summaryStats' | 'syncMethod' | 'syncOffsetMs'> & {
  summaryStats: string
  startedAt: string | null
}

const toSummary = ({ startedAt, summaryStats, ...row }: Row): TelemetrySourceSummary => ({
  ...row,
  syncMethod: startedAt === null ? null : 'gps_time',
  syncOffsetMs: 0, // a camera's data begin with its video
  summaryStats: JSON.parse(summaryStats),
})

const facts = 'id, sourceType, fileName, startedAt, summaryStats, uploadedAt'

export type SourceStore = ReturnType<typeof sourceStore>

/** What cameras measured during a recording. */
export function sourceStore(database: Database, clock: () => Date, recordings: TelemetryStore) {
  const one = database.prepare<[string], Row>(`SELECT ${facts} FROM telemetrySource WHERE id = ?`)
  const all = database.prepare<[string], Row>(
    `SELECT ${facts} FROM telemetrySource WHERE sessionId = ? ORDER BY uploadedAt DESC`,
  )
  const ownerOf = database
    .prepare<[string], string>('SELECT ownerId FROM telemetrySession WHERE id = ?')
    .pluck()

  function list(owner: Owner, sessionId: string) {
    recordings.get(owner, sessionId)
    return all.all(sessionId)
  }

  return {
    list: (owner: Owner, sessionId: string) => list(owner, sessionId).map(toSummary),

    async add(
      owner: Owner,
      sessionId: string,
      source: CanonicalTelemetrySource & { sourceType: TelemetrySourceType },
    ) {
      recordings.get(owner, sessionId)
      const packed: Partial<Record<keyof CameraSeries, Buffer>> = {}
      for (const name of series)
        if (source[name]) packed[name] = await compress(JSON.stringify(source[name]), { level: 1 })
      const id = randomUUID()
      const { metadata } = source
      // the recording may have been deleted while this was packed
      const ownerId = ownerOf.get(sessionId)
      if (!ownerId) throw new Refusal(404, 'Telemetry session not found')
      database
        .prepare(
          `REPLACE INTO telemetrySource (id, sessionId, ownerId, sourceType, fileName, fileSize,
             startedAt, device, summaryStats, gps, imu, orientation, markers, uploadedAt)
           VALUES (@id, @sessionId, @ownerId, @sourceType, @fileName, @fileSize, @startedAt,
             @device, @summaryStats, @gps, @imu, @orientation, @markers, @uploadedAt)`,
        )
        .run({
          gps: null,
          imu: null,
          orientation: null,
          markers: null,
          ...packed,
          id,
          sessionId,
          ownerId,
          sourceType: source.sourceType,
          fileName: metadata.original_filename,
          fileSize: metadata.original_size_bytes,
          startedAt: metadata.recording_started_at ?? null,
          device: metadata.device,
          summaryStats: JSON.stringify(source.summaryStats),
          uploadedAt: clock().toISOString(),
        })
      return toSummary(one.get(id)!)
    },

    /** A whole series; one that the camera lacked is empty. */
    async channel<Name extends keyof CameraSeries>(owner: Owner, id: string, name: Name) {
      const packed = database
        .prepare<[string, string], Buffer | null>(
          `SELECT ${name} FROM telemetrySource WHERE id = ? AND ownerId = ?`,
        )
        .pluck()
        .get(id, owner.id)
      if (packed === undefined) throw new Refusal(404, 'Telemetry source not found')
      const samples = packed ? JSON.parse(String(await expand(packed))) : []
      return samples as NonNullable<CameraSeries[Name]> // checked when it was stored
    },

    /** What the phone itself measured, on the clock of its recording. */
    overlay(owner: Owner, sessionId: string): OverlayData {
      const { points, laps } = recordings.ride(owner, sessionId)
      const start = points[0]!.timestamp
      const camera = list(owner, sessionId).find(({ startedAt }) => startedAt !== null)
      const beats = points.flatMap(({ timestamp, heartRateBpm }): [number, number][] =>
        heartRateBpm === null ? [] : [[timestamp - start, heartRateBpm]],
      )
      const starts = laps.map(({ startedAt }) => startedAt)
      const last = laps.at(-1)
      return {
        gps: points.map(({ timestamp, speed }) => ({ t: timestamp - start, speed_kmh: speed })),
        imu: points.map(({ timestamp, gLateral, gLongitudinal }) => ({
          t: timestamp - start,
          ax_ms2: gLongitudinal * 9.81,
          ay_ms2: gLateral * 9.81,
        })),
        markers: [...starts, ...(last ? [last.startedAt + last.lapTimeMs] : [])].map((moment) => ({
          t: Math.round(moment - start),
          type: 'lap',
        })),
        syncOffsetMs: camera?.startedAt ? Date.parse(camera.startedAt) - start : 0,
        ...(beats.length > 0 && { channels: { hr: beats } }),
      }
    },
  }
}
