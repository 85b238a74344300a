/*
 * Builds the query that reads recordings and turns its rows into the summaries that clients get.
 * SQLite returns joined records as JSON text and booleans as 0 or 1, which `TelemetryRow`
 * describes and `toSummary` undoes. The joins are outer joins, so a recording stays listed when
 * its track, setup or motorcycle is absent, and a setup that the caller may not see reads as null.
 */
import type { TelemetrySummary } from '@/contract/telemetry'
import { inSight } from '../lib/access'
import { dayOfSession } from '../sessions/dayAtTrack'
import { telemetryUpload } from './telemetryFields'

/** Samples are stored compressed in `telemetryTrace`; of the device only the name is stored. */
export const sentColumns = telemetryUpload
  .keyof()
  .exclude(['device', 'fusedTrajectory', 'laps', 'corners', 'channels']).options

const figures = [
  'bestLapTimeMs',
  'bestLapNumber',
  'totalLaps',
  'avgLapTimeMs',
  'totalDistance',
  'maxSpeedKmh',
  'maxLeanAngle',
  'maxPitchUp',
  'avgHeartRate',
  'maxHeartRate',
] as const

type Joined = 'track' | 'setup' | 'motorcycle'

/**
 * `startTime` is left out because the table has it as `date`.
 */
export type TelemetryRow = Omit<TelemetrySummary, Joined | 'device' | 'isWet' | 'startTime'> &
  Record<Joined | 'device', string | null> & { isWet: 0 | 1 }

/**
 * Notes are kept out of the summaries. `device` is named here because `sentColumns` excludes it.
 */
const listed = [
  'date',
  'endTime',
  'device',
  ...sentColumns.filter((column) => column !== 'notes'),
  ...figures,
]

/**
 * SQL for recordings that the caller may see, with the current names of the records they refer to.
 */
export const readRecordings = `
  SELECT telemetrySession.id, ${dayOfSession('telemetrySession')} AS day,
    ${listed.map((column) => `telemetrySession.${column}`).join()},
    iif(track.id IS NULL, NULL, json_object('id', track.id, 'name', track.name,
      'location', track.location, 'startFinishLat1', startFinishLat1,
      'startFinishLng1', startFinishLng1, 'startFinishLat2', startFinishLat2,
      'startFinishLng2', startFinishLng2)) AS track,
    iif(setup.id IS NULL, NULL, json_object('id', setup.id, 'name', setup.name,
      'motorcycleId', setup.motorcycleId)) AS setup,
    iif(motorcycle.id IS NULL, NULL, json_object('id', motorcycle.id, 'nickname', nickname,
      'bikeMake', bikeMake, 'bikeModel', bikeModel)) AS motorcycle
  FROM telemetrySession
    LEFT JOIN track ON track.id = telemetrySession.trackId
    LEFT JOIN setup ON setup.id = telemetrySession.setupId AND ${inSight('setups')}
    LEFT JOIN motorcycle ON motorcycle.id = telemetrySession.motorcycleId
  WHERE ${inSight('telemetry')}`

/**
 * The spread comes first so that the converted members replace the raw ones. A join without a
 * match gives NULL, and parsing the text 'null' in its place yields null.
 */
export const toSummary = (row: TelemetryRow): TelemetrySummary => ({
  ...row,
  startTime: row.date,
  isWet: row.isWet === 1,
  device: row.device === null ? null : { nickname: row.device },
  track: JSON.parse(row.track ?? 'null'),
  setup: JSON.parse(row.setup ?? 'null'),
  motorcycle: JSON.parse(row.motorcycle ?? 'null'),
})
