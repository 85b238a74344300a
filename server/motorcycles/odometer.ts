import { lapCount } from '../sessions/figures'

/** Kilometres of the rides in a table that came for the motorcycle after its reading was typed. */
const kilometres = (table: string, laps: string) => `coalesce((
  SELECT sum(${laps} * track.length / 1000.0)
  FROM ${table} AS session JOIN track ON track.id = trackId
  WHERE session.motorcycleId = motorcycle.id AND session.createdAt > odometerAt), 0)`

const riddenSince = `${kilometres('session', lapCount)} + ${kilometres('telemetrySession', 'totalLaps')}`

/** Kilometres on a row of `motorcycle` now: the reading typed last and what was ridden since. */
export const currentOdometer = `(motorcycle.odometer + ${riddenSince})`

/** The newest oil change that names a reading, as the id of its record. */
export const lastOilChange = `(
  SELECT record.id FROM maintenanceRecord AS record
  WHERE record.motorcycleId = motorcycle.id AND record.ownerId = motorcycle.ownerId
    AND record.type = 'OIL_CHANGE' AND record.odometer > 0
  ORDER BY record.date DESC, record.createdAt DESC LIMIT 1)`

/** Where the running oil interval began, km: at that change, else when the motorcycle was entered. */
export const lastOilOdometer = `coalesce(
  (SELECT odometer FROM maintenanceRecord WHERE id = ${lastOilChange}), enteredOdometer, 0)`
