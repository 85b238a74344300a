import type { Session, SessionType } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'

/** A ride of the event, typed or recorded. */
export type EventRide = {
  id: string
  /** Where it opens. */
  to: string
  date: string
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
  type: ride.type,
  bestLapTime: ride.bestLapTime,
  numberOfLaps: ride.numberOfLaps,
})

export const fromRecording = ({ id, ...ride }: TelemetrySummary): EventRide => ({
  id,
  to: `/telemetry/sessions/${id}`,
  date: ride.date,
  bestLapTime: ride.bestLapTimeMs,
  numberOfLaps: ride.totalLaps,
})

/** The day on which it counts for the event: that of Greenwich, like those the server compares. */
export const dayOf = ({ date }: { date: string | Date }) =>
  new Date(date).toISOString().slice(0, 10)

/** The days that were ridden, the first one first, with how often. */
export function ridesByDay(rides: { date: string }[]) {
  const days = [...new Set(rides.map(dayOf))].sort()
  return days.map((day) => ({ day, count: rides.filter((ride) => dayOf(ride) === day).length }))
}
