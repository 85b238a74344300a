import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import { promisify } from 'node:util'
import { gunzip, type InputType } from 'node:zlib'
import type {
  CameraSeries,
  Channel,
  OverlayData,
  TelemetrySourceSummary,
  TelemetrySummary,
} from '@/contract/telemetry'
import type { Owner } from '../lib/access'
import { beside } from '../lib/beside'
import { transaction } from '../lib/database'
import type { Json } from '../lib/largeBody'
import { Refusal } from '../lib/refusal'
import { forcesOf } from './forces'
import type { RecordingRoom } from './recordingRoom'
import type { SentSource } from './recordingWork'
import type { TelemetryStore } from './telemetryStore'

const expand = promisify<InputType, Buffer>(gunzip)

type Row = Omit<TelemetrySourceSummary, 'summaryStats' | 'syncMethod' | 'syncOffsetMs'> & {
  summaryStats: string
  startedAt: string | null
}

type Ride = Pick<TelemetrySummary, 'startTime' | 'endTime'>

/** When the camera began to film the ride; nothing for a video of another day. */
function filmedFrom({ startedAt, summaryStats }: Row, { startTime, endTime }: Ride) {
  if (startedAt === null) return undefined
  const start = Date.parse(startedAt)
  const { duration_ms: duration }: TelemetrySourceSummary['summaryStats'] = JSON.parse(summaryStats)
  return start < Date.parse(endTime) && start + duration > Date.parse(startTime) ? start : undefined
}

const toSummary = (row: Row, ride: Ride): TelemetrySourceSummary => {
  const { startedAt: _, summaryStats, ...facts } = row
  return {
    ...facts,
    syncMethod: filmedFrom(row, ride) === undefined ? null : 'gps_time',
    syncOffsetMs: 0, // a camera's data begin with its video
    summaryStats: JSON.parse(summaryStats),
  }
}

const facts = 'id, sourceType, fileName, startedAt, summaryStats, uploadedAt'

export type SourceStore = ReturnType<typeof sourceStore>

/** What cameras measured during a recording. */
export function sourceStore(
  database: Database,
  clock: () => Date,
  { recordings, checkRoom }: { recordings: TelemetryStore; checkRoom: RecordingRoom },
) {
  const one = database.prepare<[string], Row>(`SELECT ${facts} FROM telemetrySource WHERE id = ?`)
  const all = database.prepare<[string], Row>(
    `SELECT ${facts} FROM telemetrySource WHERE sessionId = ? ORDER BY uploadedAt DESC`,
  )
  const forget = database.prepare(
    `DELETE FROM telemetrySource
     WHERE sessionId = @sessionId AND fileName = @fileName AND fileSize = @fileSize`,
  )
  const keep = database.prepare(
    `INSERT INTO telemetrySource (id, sessionId, ownerId, sourceType, fileName, fileSize,
       startedAt, device, summaryStats, gps, imu, orientation, markers, uploadedAt)
     VALUES (@id, @sessionId, @ownerId, @sourceType, @fileName, @fileSize, @startedAt,
       @device, @summaryStats, @gps, @imu, @orientation, @markers, @uploadedAt)`,
  )
  const ownerOf = database
    .prepare<[string], string>('SELECT ownerId FROM telemetrySession WHERE id = ?')
    .pluck()

  return {
    list(owner: Owner, sessionId: string) {
      const ridden = recordings.get(owner, sessionId)
      return all.all(sessionId).map((row) => toSummary(row, ridden))
    },

    async add(owner: Owner, sessionId: string, json: Json<SentSource>) {
      const ridden = recordings.get(owner, sessionId)
      const { sourceType, metadata, summaryStats, series } = await beside('readCamera', json)
      // the recording may have been deleted while this was read
      const ownerId = ownerOf.get(sessionId)
      if (!ownerId) throw new Refusal(404, 'Telemetry session not found')
      const id = randomUUID()
      const file = {
        sessionId,
        fileName: metadata.original_filename,
        fileSize: metadata.original_size_bytes,
      }
      transaction(database, () => {
        forget.run(file) // sent again, it takes its own place
        checkRoom(ownerId, Object.values(series))
        keep.run({
          ...series,
          ...file,
          id,
          ownerId,
          sourceType,
          startedAt: metadata.recording_started_at ?? null,
          device: metadata.device,
          summaryStats: JSON.stringify(summaryStats),
          uploadedAt: clock().toISOString(),
        })
      })
      return toSummary(one.get(id)!, ridden)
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

    /** What pushed the motorcycle; only where the satellites were out of sight, what the camera felt. */
    async forces(owner: Owner, id: string) {
      const ridden = forcesOf(await this.channel(owner, id, 'gps'))
      return ridden.length > 0 ? ridden : this.channel(owner, id, 'imu')
    },

    /** What the phone itself measured, on the clock of its recording, for the video of one of the cameras. */
    overlay(owner: Owner, sessionId: string, video?: string): OverlayData {
      const { points, laps } = recordings.ride(owner, sessionId)
      const start = points[0]!.timestamp
      const ridden = recordings.get(owner, sessionId)
      const cameras = all.all(sessionId)
      const own = cameras.filter(({ fileName }) => fileName === video)
      const [camera = start] = [...own, ...cameras].flatMap((row) => filmedFrom(row, ridden) ?? [])
      const { rpm = [], throttlePct = [] } = recordings.channels(owner, sessionId)
      const hr = points.flatMap(({ timestamp, heartRateBpm }): Channel =>
        heartRateBpm === null ? [] : [[timestamp, heartRateBpm]],
      )
      const measured = Object.entries({ hr, rpm, throttlePct })
        .filter(([, channel]) => channel.length > 0)
        .map(([name, channel]) => [name, channel.map(([moment, value]) => [moment - start, value])])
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
        syncOffsetMs: camera - start,
        ...(measured.length > 0 && { channels: Object.fromEntries(measured) }),
      }
    },
  }
}
