import type { Session } from '@/contract/sessions'
import { type Clocks, clocksOf } from '../lib/localTime'
import { timeZoneAt } from '../lib/towns'

/** A moment at a track. */
type Moment = { date: string; track: Pick<Session['track'], 'id' | 'latitude' | 'longitude'> }

/**
 * The time of day at the tracks of some sessions, the latest first. A track without coordinates has that of the
 * latest one with them, as riders mostly stay in one time zone.
 */
export async function trackClocks(sessions: Moment[]) {
  const tracks = new Map(sessions.map(({ track }) => [track.id, track]))
  const ofTracks = new Map<string, Clocks>()
  for (const { id, latitude, longitude } of tracks.values())
    if (latitude !== null && longitude !== null)
      ofTracks.set(id, clocksOf(await timeZoneAt({ latitude, longitude })))
  const [usual = clocksOf('UTC')] = ofTracks.values()
  const wallTime = ({ date, track }: Moment) =>
    new Date((ofTracks.get(track.id) ?? usual).toWall(Date.parse(date)))

  return {
    /** The calendar day where the rider rode last. */
    dayOf: (now: Date) => new Date(usual.toWall(now.getTime())).toISOString().slice(0, 10),
    /** The hour where the rider rode last. */
    hourNow: (now: Date) => new Date(usual.toWall(now.getTime())).getUTCHours(),
    dayAt: (moment: Moment) => wallTime(moment).toISOString().slice(0, 10),
    hourOf: (moment: Moment) => wallTime(moment).getUTCHours(),
    /** Like "9:05". */
    timeOf: (moment: Moment) => wallTime(moment).toISOString().slice(11, 16).replace(/^0/, ''),
  }
}

export type TrackClocks = Awaited<ReturnType<typeof trackClocks>>
