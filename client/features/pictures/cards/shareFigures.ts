import type { Session } from '@/contract/sessions'
import { isWithin, type ShareTimeframe } from './timeframe'

type Ride = Pick<Session, 'date' | 'day' | 'type' | 'trackId' | 'bestLapTime' | 'numberOfLaps'> & {
  track: Pick<Session['track'], 'length'> | null
}

const sum = <Item>(items: Item[], valueOf: (item: Item) => number) =>
  items.reduce((total, item) => total + valueOf(item), 0)

export function seasonFigures(sessions: Ride[], timeframe: ShareTimeframe, now?: Date) {
  const rides = sessions.filter((ride) => isWithin(ride, timeframe, now))
  return {
    sessions: rides.length,
    tracks: new Set(rides.map(({ trackId }) => trackId)).size,
    laps: sum(rides, ({ numberOfLaps }) => numberOfLaps),
    kilometres: sum(rides, ({ track, numberOfLaps }) => (track?.length ?? 0) * numberOfLaps) / 1000,
    races: rides.filter(({ type }) => type === 'race').length,
  }
}

/** Of the sessions at one track; `length` in metres. */
export function trackShareFigures(
  length: number | null | undefined,
  sessions: Ride[],
  timeframe: ShareTimeframe,
  now?: Date,
) {
  const rides = sessions.filter((ride) => isWithin(ride, timeframe, now))
  const laps = sum(rides, ({ numberOfLaps }) => numberOfLaps)
  const best = Math.min(...rides.map(({ bestLapTime }) => bestLapTime || Infinity))
  return {
    sessions: rides.length,
    laps,
    bestLap: Number.isFinite(best) ? best : undefined,
    kilometres: ((length ?? 0) * laps) / 1000,
    circuitKilometres: (length ?? 0) / 1000,
  }
}
