import type { Database } from 'better-sqlite3'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const megabyte = 1024 * 1024

/** What an account's recordings take up, with those of the cameras. */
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

export type RecordingRoom = ReturnType<typeof recordingRoom>

/** `limit`: how many megabytes the recordings of one person may take up together. */
export const recordingRoom =
  (database: Database, limit: number) =>
  (ownerId: string, bytes = 0) => {
    // what is still arriving would outlive its owner
    if (!database.prepare('SELECT 1 FROM user WHERE id = ? AND NOT isGuest').get(ownerId))
      throw new Refusal(404, sharedTexts.accountGone)
    const taken = database.prepare<object, number>(used).pluck().get({ ownerId })!
    if (taken + bytes > limit * megabyte) throw new Refusal(413, texts.recordingsFull(limit))
  }
