import { lapCount } from '../sessions/figures'

/** A track whose length nobody entered counts four kilometres a lap. */
const trackMetres = `coalesce(nullif((SELECT length FROM track WHERE track.id = trackId), 0), 4000)`

const onTire = '(frontTireId = tire.id OR rearTireId = tire.id)'

/**
 * Summed over the rides on a row of `tire`, typed and recorded ones; with the same tire on both
 * wheels a ride counts once. `rides` speaks of both as of `session`.
 */
const ridden = (perLap: string, rides: string) => `(
  coalesce((SELECT sum(${lapCount}${perLap}) FROM session WHERE ${onTire} AND ${rides}), 0) +
  coalesce((SELECT sum(totalLaps${perLap}) FROM telemetrySession AS session
    WHERE ${onTire} AND ${rides}), 0))`

/**
 * `laps` and `distance` of a row of `tire`: what it came with and what it was ridden since. `rides`, a
 * condition on `session`, leaves some of them out.
 */
export const tireUsage = (rides = 'TRUE') => `
  initialLaps + ${ridden('', rides)} AS laps,
  round(initialDistance + ${ridden(` * ${trackMetres} / 1000.0`, rides)}, 3) AS distance`

/** For `tireUsage`: the rides before the one of @date that was entered at @createdAt. */
export const ridesBefore = '(session.date, session.createdAt) < (@date, @createdAt)'
