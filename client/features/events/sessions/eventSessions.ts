import type { Session, SessionType } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'

/** A session or a telemetry recording of an event. */
export type EventSession = {
  id: string
  /** Address of the detail page. */
  to: string
  date: string
  /** The local day at the track. */
  day: string
  /** Undefined for recordings. */
  type?: SessionType
  /** Milliseconds. */
  bestLapTime: number | null
  numberOfLaps: number
}

export const fromSession = ({ id, ...session }: Session): EventSession => ({
  id,
  to: `/sessions/${id}`,
  date: session.date,
  day: session.day,
  type: session.type,
  bestLapTime: session.bestLapTime,
  numberOfLaps: session.numberOfLaps,
})

export const fromRecording = ({ id, ...session }: TelemetrySummary): EventSession => ({
  id,
  to: `/telemetry/sessions/${id}`,
  date: session.date,
  day: session.day,
  bestLapTime: session.bestLapTimeMs,
  numberOfLaps: session.totalLaps,
})

/** Days with sessions, in chronological order, with the number of sessions. */
export function sessionsByDay(sessions: { day: string }[]) {
  const days = [...new Set(sessions.map(({ day }) => day))].sort()
  return days.map((day) => ({
    day,
    count: sessions.filter((session) => session.day === day).length,
  }))
}
