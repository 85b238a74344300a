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
import type { RecordingQuota } from './recordingQuota'
import type { SentSource } from './uploadWork'
import type { TelemetryStore } from './telemetryStore'
import { texts } from './texts'

type Row = Omit<TelemetrySourceSummary, 'summaryStats' | 'syncMethod' | 'syncOffsetMs'> & {
  summaryStats: string
  startedAt: string | null
}

type Recording = Pick<TelemetrySummary, 'startTime' | 'endTime'>

/** The time at which the video began; undefined if it does not overlap with the recording. */
function filmedFrom({ startedAt, summaryStats }: Row, { startTime, endTime }: Recording) {
  if (startedAt === null) return undefined
  const start = Date.parse(startedAt)
  const { duration_ms: duration }: TelemetrySourceSummary['summaryStats'] = JSON.parse(summaryStats)
  return start < Date.parse(endTime) && start + duration > Date.parse(startTime) ? start : undefined
}

const toSummary = (row: Row, recording: Recording): TelemetrySourceSummary => {
  const { startedAt: _, summaryStats, ...facts } = row
  return {
    ...facts,
    syncMethod: filmedFrom(row, recording) === undefined ? null : 'gps_time',
    syncOffsetMs: 0, // camera data starts with its video, so there is nothing to shift
    summaryStats: JSON.parse(summaryStats),
  }
}

const facts = 'id, sourceType, fileName, startedAt, summaryStats, uploadedAt'

type Sent = { owner: Owner; sessionId: string; json: Json<SentSource> }

type Parts = { recordings: TelemetryStore; checkQuota: RecordingQuota; jobs: Jobs }

export type SourceStore = ReturnType<typeof sourceStore>

/** Data that cameras measured during a recording. */
export function sourceStore(
  database: Database,
  clock: () => Date,
  { recordings, checkQuota, jobs }: Parts,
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

  /** A compressed series in chunks. Sources of earlier releases have it in a single column. */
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
    inOne() // throws if the source was deleted meanwhile, as the last chunks would be missing
    return found
  }

  return {
    list(owner: Owner, sessionId: string) {
      const recording = recordings.get(owner, sessionId)
      return all.all(sessionId).map((row) => toSummary(row, recording))
    },

    /** `write` must run everything that it is given in one transaction. */
    async add<Reply>(
      { owner, sessionId, json }: Sent,
      write: (add: () => TelemetrySourceSummary) => Promise<Reply>,
    ) {
      const recording = recordings.get(owner, sessionId)
      const { sourceType, metadata, summaryStats, series } = await runInWorker('readCamera', json)
      const id = randomUUID()
      const file = {
        sessionId,
        fileName: metadata.original_filename,
        fileSize: metadata.original_size_bytes,
      }
      // the recording may be deleted during the upload
      const findOwner = () => {
        const ownerId = ownerOf.get(sessionId)
        if (!ownerId) throw new Refusal(404, texts.telemetryNotFound)
        return ownerId
      }
      return pieces.keep({ sourceId: id, ownerId: findOwner() }, series, (pieceBytes) =>
        write(() => {
          const ownerId = findOwner()
          forget.run(file) // the same file, uploaded again, replaces the first
          checkQuota(ownerId, pieceBytes)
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
          return toSummary(one.get(id)!, recording)
        }),
      )
    },

    /** A complete series; empty if the camera did not record it. */
    async channel<Name extends keyof CameraSeries>(owner: Owner, id: string, name: Name) {
      const packed = await packedSeries(owner, id, name)
      const text: Text<Envelope<NonNullable<CameraSeries[Name]>>> = await runInWorker(
        'writeSeries',
        packed,
      )
      return new Written(text)
    },

    /**
     * Acceleration computed from GPS; without reception, as measured by the camera's own sensor.
     */
    async forces(owner: Owner, id: string) {
      const recording = await runInWorker('writeForces', await packedSeries(owner, id, 'gps'))
      return recording ? new Written(recording) : this.channel(owner, id, 'imu')
    },

    /**
     * The phone's own measurements, shifted to the start of a video if that camera filmed the
     * recording.
     */
    async overlay(owner: Owner, sessionId: string, video?: string) {
      const recording = recordings.get(owner, sessionId)
      const cameras = all.all(sessionId)
      const own = cameras.filter(({ fileName }) => fileName === video)
      const [camera] = [...own, ...cameras].flatMap((row) => filmedFrom(row, recording) ?? [])
      const stored = recordings.recording(owner, sessionId)
      const channels = recordings.channels(owner, sessionId)
      return new Written(
        await runInWorker('writeOverlay', { stored, channels, filmedFrom: camera }),
      )
    },
  }
}
