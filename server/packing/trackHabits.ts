/*
 * Prepares three queries over the sessions and setups within an owner's scope, and returns a
 * function that runs them for one track. Distance per day and the latest pressures are read at
 * once, while other gearing waits for a setup to compare with, reusing the same owner and track.
 */
import type { Database } from 'better-sqlite3'
import type { Session } from '@/contract/sessions'
import type { Setup } from '@/contract/setups'
import { inSight, type Owner, scope } from '../lib/access'
import { lapCount } from '../sessions/countLaps'
import { dayAtTrack } from '../sessions/dayAtTrack'

export type Pressures = Pick<Session, 'tirePressureIn' | 'tirePressureRearIn'>
export type Gearing = Pick<Setup, 'name' | 'sprocketRear'>

const riddenThere = `${inSight('sessions')} AND trackId = @trackId`

export type TrackHabits = ReturnType<typeof trackHabits>

/**
 * Averages of a rider's past sessions at a track. Only aggregates are read, as there may be years
 * of sessions.
 */
export function trackHabits(database: Database) {
  const covered = database.prepare<object, { km: number; days: number }>(
    `SELECT coalesce(sum(${lapCount} * length), 0) / 1000.0 AS km,
       count(DISTINCT ${dayAtTrack('date')}) AS days
     FROM session JOIN track ON track.id = trackId WHERE ${riddenThere}`,
  )
  const pressures = database.prepare<object, Pressures>(
    `SELECT tirePressureIn, tirePressureRearIn FROM session
     WHERE ${riddenThere} AND isWet = 0 AND tirePressureIn > 0 AND tirePressureRearIn > 0
     ORDER BY date DESC, createdAt DESC, rowid DESC`,
  )
  // `IS` also matches setups whose motorcycleId is null when null is asked for, which `=` would
  // not.
  const gearing = database.prepare<object, Gearing>(
    `SELECT name, sprocketRear FROM setup
     WHERE ${inSight('setups')} AND isArchived = 0
       AND motorcycleId IS @motorcycleId AND sprocketRear <> @sprocketRear
       AND id IN (SELECT setupId FROM session WHERE ${riddenThere})
     ORDER BY createdAt DESC, rowid DESC`,
  )
  return (owner: Owner, trackId: string) => {
    const values = { ...scope(owner), trackId }
    // An aggregate without GROUP BY gives one row even when no session matches, hence the `!`.
    // Then km is 0, and the check below returns undefined instead of dividing 0 by 0.
    const { km, days } = covered.get(values)!
    return {
      kmPerDay: km > 0 ? km / days : undefined,
      lastPressures: pressures.get(values),
      otherGearing: ({ motorcycleId, sprocketRear }: Setup) =>
        gearing.all({ ...values, motorcycleId, sprocketRear }),
    }
  }
}
