import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Envelope } from '@/contract/api'
import type { CameraSeries, TelemetrySourceSummary, TelemetrySummary } from '@/contract/telemetry'
import type { Owner } from '../lib/access'
import { runInWorker } from '../lib/workerPool'
import type { Jobs } from '../lib/jobs'
import type { Json } from '../lib/largeBody'
import { Refusal } from '../lib/refusal'
import { type Text, Written } from '../lib/written'
import { pieceStore } from './pieceStore'
import type { RecordingRoom } from './recordingRoom'
import type { SentSource } from './recordingWork'
import type { TelemetryStore } from './telemetryStore'
import { texts } from './texts'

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

type Sent = { owner: Owner; sessionId: string; json: Json<SentSource> }

type Parts = { recordings: TelemetryStore; checkRoom: RecordingRoom; jobs: Jobs }

export type SourceStore = ReturnType<typeof sourceStore>

/** What cameras measured during a recording. */
export function sourceStore(
  database: Database,
  clock: () => Date,
  { recordings, checkRoom, jobs }: Parts,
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
       startedAt, device, summaryStats, pieceBytes, uploadedAt)
     VALUES (@id, @sessionId, @ownerId, @sourceType, @fileName, @fileSize, @startedAt,
       @device, @summaryStats, @pieceBytes, @uploadedAt)`,
  )
  const ownerOf = database
    .prepare<[string], string>('SELECT ownerId FROM telemetrySession WHERE id = ?')
    .pluck()

  const pieces = pieceStore(database, jobs)

  /** In pieces; of earlier files it is one. */
  async function packedSeries(owner: Owner, id: string, name: keyof CameraSeries) {
    const inOne = () => {
      const packed = database
        .prepare<[string, string], Buffer | null>(
          `SELECT ${name} FROM telemetrySource WHERE id = ? AND ownerId = ?`,
        )
        .pluck()
        .get(id, owner.id)
      if (packed === undefined) throw new Refusal(404, texts.sourceNotFound)
      return packed
    }
    const whole = inOne()
    if (whole) return [whole]
    const found = await pieces.read(id, name)
    inOne() // deleted meanwhile, it would lack its end
    return found
  }

  return {
    list(owner: Owner, sessionId: string) {
      const ridden = recordings.get(owner, sessionId)
      return all.all(sessionId).map((row) => toSummary(row, ridden))
    },

    /** `write` does all of what it is given, or nothing. */
    async add<Reply>(
      { owner, sessionId, json }: Sent,
      write: (add: () => TelemetrySourceSummary) => Promise<Reply>,
    ) {
      const ridden = recordings.get(owner, sessionId)
      const { sourceType, metadata, summaryStats, series } = await runInWorker('readCamera', json)
      const id = randomUUID()
      const file = {
        sessionId,
        fileName: metadata.original_filename,
        fileSize: metadata.original_size_bytes,
      }
      // the recording may be deleted while all this is read and written
      const findOwner = () => {
        const ownerId = ownerOf.get(sessionId)
        if (!ownerId) throw new Refusal(404, texts.telemetryNotFound)
        return ownerId
      }
      return pieces.keep({ sourceId: id, ownerId: findOwner() }, series, (pieceBytes) =>
        write(() => {
          const ownerId = findOwner()
          forget.run(file) // sent again, it takes its own place
          checkRoom(ownerId, pieceBytes)
          keep.run({
            ...file,
            id,
            ownerId,
            sourceType,
            startedAt: metadata.recording_started_at ?? null,
            device: metadata.device,
            summaryStats: JSON.stringify(summaryStats),
            pieceBytes,
            uploadedAt: clock().toISOString(),
          })
          return toSummary(one.get(id)!, ridden)
        }),
      )
    },

    /** A whole series; one that the camera lacked is empty. */
    async channel<Name extends keyof CameraSeries>(owner: Owner, id: string, name: Name) {
      const packed = await packedSeries(owner, id, name)
      const text: Text<Envelope<NonNullable<CameraSeries[Name]>>> = await runInWorker(
        'writeSeries',
        packed,
      )
      return new Written(text)
    },

    /** What pushed the motorcycle; only where the satellites were out of sight, what the camera felt. */
    async forces(owner: Owner, id: string) {
      const ridden = await runInWorker('writeForces', await packedSeries(owner, id, 'gps'))
      return ridden ? new Written(ridden) : this.channel(owner, id, 'imu')
    },

    /** What the phone itself measured, on the clock of its recording, for the video of one of the cameras. */
    async overlay(owner: Owner, sessionId: string, video?: string) {
      const ridden = recordings.get(owner, sessionId)
      const cameras = all.all(sessionId)
      const own = cameras.filter(({ fileName }) => fileName === video)
      const [camera] = [...own, ...cameras].flatMap((row) => filmedFrom(row, ridden) ?? [])
      const stored = recordings.ride(owner, sessionId)
      const channels = recordings.channels(owner, sessionId)
      return new Written(
        await runInWorker('writeOverlay', { stored, channels, filmedFrom: camera }),
      )
    },
  }
}
