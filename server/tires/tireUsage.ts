import { lapCount } from '../sessions/figures'

/** A track whose length nobody entered counts four kilometres a lap. */
const trackMetres = `coalesce(nullif((SELECT length FROM track WHERE track.id = trackId), 0), 4000)`

const onTire = '(frontTireId = tire.id OR rearTireId = tire.id)'

/**
 * Summed over the rides on a row of `tire`, what was `typed` and what was `recorded` of them; with the
 * same tire on both wheels a ride counts once. `rides` speaks of both as of `session`.
 */
const ridden = (typed: string, recorded: string, rides: string) => `(
  coalesce((SELECT sum(${typed}) FROM session WHERE ${onTire} AND ${rides}), 0) +
  coalesce((SELECT sum(${recorded}) FROM telemetrySession AS session
    WHERE ${onTire} AND ${rides}), 0))`

const typedDistance = `${lapCount} * ${trackMetres} / 1000.0`

/**
 * `laps` and `distance` of a row of `tire`: what it came with and what it was ridden since. `rides`, a
 * condition on `session`, leaves some of them out.
 */
export const tireUsage = (rides = 'TRUE') => `
  initialLaps + ${ridden(lapCount, 'totalLaps', rides)} AS laps,
  round(initialDistance + ${ridden(typedDistance, 'totalDistance', rides)}, 3) AS distance`

/** For `tireUsage`: the rides before the one of @date that was entered at @createdAt. */
export const ridesBefore = '(session.date, session.createdAt) < (@date, @createdAt)'
