/*
 * Computes the numbers shown on shared images, for a whole period or for one track. Both functions
 * first filter the sessions with `isWithin` and then add up what is left, so they agree on what
 * belongs to a period.
 */
import type { Session } from '@/contract/sessions'
import { isWithin, type ShareTimeframe } from './timeframe'

type SessionRow = Pick<
  Session,
  'date' | 'day' | 'type' | 'trackId' | 'bestLapTime' | 'numberOfLaps'
> & {
  track: Pick<Session['track'], 'length'> | null
}

const sum = <Item>(items: Item[], valueOf: (item: Item) => number) =>
  items.reduce((total, item) => total + valueOf(item), 0)

/**
 * Distance is summed session by session because the tracks differ in length; a session without a
 * track or length still counts its laps, but adds 0 km.
 */
export function seasonFigures(sessions: SessionRow[], timeframe: ShareTimeframe, now?: Date) {
  const counted = sessions.filter((session) => isWithin(session, timeframe, now))
  return {
    sessions: counted.length,
    tracks: new Set(counted.map(({ trackId }) => trackId)).size,
    laps: sum(counted, ({ numberOfLaps }) => numberOfLaps),
    kilometres:
      sum(counted, ({ track, numberOfLaps }) => (track?.length ?? 0) * numberOfLaps) / 1000,
    races: counted.filter(({ type }) => type === 'race').length,
  }
}

/** Statistics of the sessions at one track; `length` is in metres. */
export function trackShareFigures(
  length: number | null | undefined,
  sessions: SessionRow[],
  timeframe: ShareTimeframe,
  now?: Date,
) {
  const counted = sessions.filter((session) => isWithin(session, timeframe, now))
  const laps = sum(counted, ({ numberOfLaps }) => numberOfLaps)
  // A missing or zero lap time becomes Infinity and so can't win the minimum. Without a timed lap
  // the result stays Infinity, which is returned as undefined.
  const best = Math.min(...counted.map(({ bestLapTime }) => bestLapTime || Infinity))
  return {
    sessions: counted.length,
    laps,
    bestLap: Number.isFinite(best) ? best : undefined,
    kilometres: ((length ?? 0) * laps) / 1000,
    circuitKilometres: (length ?? 0) / 1000,
  }
}
