import { lapCount } from '../sessions/figures'

/** A track whose length nobody entered counts four kilometres a lap. */
const trackMetres = `coalesce(nullif((SELECT length FROM track WHERE track.id = trackId), 0), 4000)`

/** Summed over the rides on a row of `tire`; with the same tire on both wheels a ride counts once. */
const ridden = (figure: string, rides: string) => `coalesce((
  SELECT sum(${figure}) FROM session
  WHERE (frontTireId = tire.id OR rearTireId = tire.id) AND ${rides}), 0)`

/**
 * `laps` and `distance` of a row of `tire`: what it came with and what it was ridden since. `rides`, a
 * condition on `session`, leaves some of them out.
 */
export const tireUsage = (rides = 'TRUE') => `
  initialLaps + ${ridden(lapCount, rides)} AS laps,
  round(initialDistance + ${ridden(`${lapCount} * ${trackMetres} / 1000.0`, rides)}, 3) AS distance`

/** For `tireUsage`: the rides before the one of @date that was entered at @createdAt. */
export const ridesBefore = '(session.date, session.createdAt) < (@date, @createdAt)'
