import type { Database } from 'better-sqlite3'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const megabyte = 1024 * 1024

/** The bytes that all recordings of an account take up, with their camera data. */
const used = `
  SELECT coalesce(sum(bytes), 0) FROM (
    SELECT length(points) + coalesce(length(channels), 0) AS bytes
    FROM telemetrySession JOIN telemetryTrace ON sessionId = telemetrySession.id
    WHERE telemetrySession.ownerId = @ownerId
    UNION ALL
    SELECT coalesce(length(gps), 0) + coalesce(length(imu), 0) + coalesce(length(orientation), 0)
      + coalesce(length(markers), 0) + pieceBytes
    FROM telemetrySource WHERE ownerId = @ownerId
  )`

export type RecordingQuota = ReturnType<typeof recordingQuota>

/** Storage quota: refuses an upload that would exceed `limit`, in megabytes for each account. */
export const recordingQuota =
  (database: Database, limit: number) =>
  (ownerId: string, bytes = 0) => {
    // the account may have been deleted during the upload
    if (!database.prepare('SELECT 1 FROM user WHERE id = ? AND NOT isGuest').get(ownerId))
      throw new Refusal(404, sharedTexts.accountGone)
    const taken = database.prepare<object, number>(used).pluck().get({ ownerId })!
    if (taken + bytes > limit * megabyte) throw new Refusal(413, texts.recordingsFull(limit))
  }
