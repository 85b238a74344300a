import type { Event } from '@/contract/events'
import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import type { Track } from '@/contract/tracks'
import { asSession } from './asSession'
import { groupsOf, isDuring } from './sessionFigures'

/** A session, or a recording in its form. */
export type Ride = Session & { isRecording?: true }

/** A date without a time of day stands for the whole day. */
const isWholeDay = ({ date }: Session) => /^.{10}(T00:00:00\.000Z)?$/.test(date)

/** Whether a session of the same day tells of the same laps as a recording. */
export const isSameRide = (recording: TelemetrySummary, session: Session) =>
  isDuring(recording, session) ||
  (recording.trackId === session.trackId &&
    (isWholeDay(session) ||
      (!!session.bestLapTime && session.bestLapTime === recording.bestLapTimeMs)))

/**
 * All that was ridden at tracks, the latest first: the sessions, and the recordings of other laps
 * than theirs. No lap counts twice.
 */
export function ridesOf(
  sessions: Session[],
  recordings: TelemetrySummary[],
  { tracks, events }: { tracks: Track[]; events: Event<string>[] },
): Ride[] {
  const ofDays = groupsOf(sessions, ({ day }) => day)
  const known = new Map(
    [...tracks, ...sessions.map(({ track }) => track)].map((one) => [one.id, one]),
  )
  const eventOf = ({ day, trackId }: TelemetrySummary) =>
    events.find(
      (event) =>
        event.trackId === trackId &&
        (event.startDate ?? '').slice(0, 10) <= day &&
        (event.endDate ?? event.startDate ?? '').slice(0, 10) >= day,
    )?.id ?? null
  const alone = recordings.flatMap((recording): Ride[] => {
    const sameDay = ofDays.get(recording.day) ?? []
    if (!recording.trackId || sameDay.some((session) => isSameRide(recording, session))) return []
    const ride = asSession(recording)
    const neighbour = sameDay.find(({ trackId }) => trackId === recording.trackId)
    const eventId = neighbour ? neighbour.eventId : eventOf(recording)
    const track = known.get(recording.trackId) ?? ride.track
    return [{ ...ride, eventId, track, isRecording: true }]
  })
  return alone.length
    ? [...sessions, ...alone].sort((one, other) => other.date.localeCompare(one.date))
    : sessions
}
