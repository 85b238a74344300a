import { usualTrackLength } from '@/contract/tracks'
import { lapCount } from '../sessions/figures'

const trackMetres = `coalesce(nullif((SELECT length FROM track WHERE track.id = trackId), 0), ${usualTrackLength})`

/**
 * For a WITH: the rides that meet a condition on `session`, summed up by what was on the wheels.
 * Hundreds of them share a few tires.
 */
const ride = (rides: string) => `ride AS (
  SELECT frontTireId, rearTireId, laps, laps * ${trackMetres} / 1000.0 AS km
  FROM (SELECT frontTireId, rearTireId, trackId, sum(${lapCount}) AS laps
    FROM session WHERE ${rides} GROUP BY frontTireId, rearTireId, trackId)
  UNION ALL
  SELECT frontTireId, rearTireId, sum(totalLaps), sum(totalDistance)
  FROM telemetrySession AS session WHERE ${rides} GROUP BY frontTireId, rearTireId)`

/** With the same tire on both wheels a ride counts once. */
const used = `used AS (
  SELECT tireId, sum(laps) AS laps, sum(km) AS km
  FROM (SELECT frontTireId AS tireId, laps, km FROM ride
    UNION ALL SELECT rearTireId, laps, km FROM ride WHERE rearTireId IS NOT frontTireId)
  GROUP BY tireId)`

/**
 * Tires with these columns, and with `laps` and `distance`: what each came with and what it was ridden
 * since. `rides`, a condition on `session`, says which rides may have been on them.
 */
export const tiresWithUsage = (columns: string, rides: string) => `
  WITH ${ride(rides)}, ${used}
  SELECT ${columns}, initialLaps + coalesce(used.laps, 0) AS laps,
    round(initialDistance + coalesce(km, 0), 3) AS distance
  FROM tire LEFT JOIN used ON tireId = tire.id`

/** The rides on one tire. */
export const onTire = '(frontTireId = @id OR rearTireId = @id)'

/** The rides before the one of @date that was entered at @createdAt. */
export const ridesBefore = '(session.date, session.createdAt) < (@date, @createdAt)'
