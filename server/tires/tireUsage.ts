import { usualTrackLength } from '@/contract/tracks'
import { lapCount } from '../sessions/countLaps'

const trackMetres = `coalesce(nullif((SELECT length FROM track WHERE track.id = trackId), 0), ${usualTrackLength})`

/**
 * SQL for a WITH clause: laps and kilometres of the sessions and recordings that match the
 * condition, grouped by tires first, because hundreds of sessions share a few tires.
 */
const ridden = (condition: string) => `ridden AS (
  SELECT frontTireId, rearTireId, laps, laps * ${trackMetres} / 1000.0 AS km
  FROM (SELECT frontTireId, rearTireId, trackId, sum(${lapCount}) AS laps
    FROM session WHERE ${condition} GROUP BY frontTireId, rearTireId, trackId)
  UNION ALL
  SELECT frontTireId, rearTireId, sum(totalLaps), sum(totalDistance)
  FROM telemetrySession AS session WHERE ${condition} GROUP BY frontTireId, rearTireId)`

/** Usage by tire. A session with the same tire on both wheels counts once. */
const used = `used AS (
  SELECT tireId, sum(laps) AS laps, sum(km) AS km
  FROM (SELECT frontTireId AS tireId, laps, km FROM ridden
    UNION ALL SELECT rearTireId, laps, km FROM ridden WHERE rearTireId IS NOT frontTireId)
  GROUP BY tireId)`

/**
 * SQL for tires with these columns and with `laps` and `distance`: initial usage plus all sessions.
 * `condition`, on the `session` row, restricts the sessions that are counted.
 */
export const tiresWithUsage = (columns: string, condition: string) => `
  WITH ${ridden(condition)}, ${used}
  SELECT ${columns}, initialLaps + coalesce(used.laps, 0) AS laps,
    round(initialDistance + coalesce(km, 0), 3) AS distance
  FROM tire LEFT JOIN used ON tireId = tire.id`

/** Condition: sessions with this tire. */
export const onTire = '(frontTireId = @id OR rearTireId = @id)'

/** Condition: sessions before the one with @date and @createdAt. */
export const sessionsBefore = '(session.date, session.createdAt) < (@date, @createdAt)'
