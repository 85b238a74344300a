import type { Session, SessionType } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'

/** A ride of the event, typed or recorded. */
export type EventRide = {
  id: string
  /** Where it opens. */
  to: string
  date: string
  /** At the track. */
  day: string
  /** Recordings have none. */
  type?: SessionType
  /** Milliseconds. */
  bestLapTime: number | null
  numberOfLaps: number
}

export const fromSession = ({ id, ...ride }: Session): EventRide => ({
  id,
  to: `/sessions/${id}`,
  date: ride.date,
  day: ride.day,
  type: ride.type,
  bestLapTime: ride.bestLapTime,
  numberOfLaps: ride.numberOfLaps,
})

export const fromRecording = ({ id, ...ride }: TelemetrySummary): EventRide => ({
  id,
  to: `/telemetry/sessions/${id}`,
  date: ride.date,
  day: ride.day,
  bestLapTime: ride.bestLapTimeMs,
  numberOfLaps: ride.totalLaps,
})

/** The days that were ridden, the first one first, with how often. */
export function ridesByDay(rides: { day: string }[]) {
  const days = [...new Set(rides.map(({ day }) => day))].sort()
  return days.map((day) => ({ day, count: rides.filter((ride) => ride.day === day).length }))
}
