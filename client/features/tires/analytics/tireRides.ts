import { distinct } from '@/client/features/garage/distinct'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { usualTrackLength } from '@/contract/tracks'

/** What a session was for one tire. */
export type TireSessionRow = {
  /** Counts from the tire's first session, whatever is filtered. */
  sessionNumber: number
  laps: number
  /** Kilometres. */
  distance: number
  /** All that the tire had run by then, with what it came with. */
  worn: Record<UsageView, number>
  /** Milliseconds; a time of 0 is none. */
  bestLapTime: number | null
  sessionType: Session['type']
  track: { id: string; name: string }
  motorcycle: { id: string; name: string } | null
  temperature: number | null
  isWet: boolean
}

export type UsageView = 'laps' | 'distance'

const lapKilometres = ({ track }: Session) => (track.length || usualTrackLength) / 1000

/**
 * The sessions on the tire, the oldest first; with it on both wheels a session counts once. Those out of
 * one timing file share a date: the list has what was entered last before the others.
 */
export function tireSessionRows(
  tire: Pick<Tire, 'id' | 'laps' | 'distance'>,
  sessions: Session[],
): TireSessionRow[] {
  const rides = sessions
    .filter(({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id))
    .toReversed()
    .sort((one, other) => Date.parse(one.date) - Date.parse(other.date))
  const usageOf = (ride: Session) => ({
    laps: ride.numberOfLaps,
    distance: ride.numberOfLaps * lapKilometres(ride),
  })
  const sum = (view: UsageView) => rides.reduce((total, ride) => total + usageOf(ride)[view], 0)
  const worn = {
    laps: Math.max(0, tire.laps - sum('laps')),
    distance: Math.max(0, tire.distance - sum('distance')),
  }
  return rides.map((session, index) => {
    const motorcycle = session.setup?.motorcycle
    const usage = usageOf(session)
    worn.laps += usage.laps
    worn.distance += usage.distance
    return {
      sessionNumber: index + 1,
      ...usage,
      worn: { ...worn },
      bestLapTime: session.bestLapTime || null,
      sessionType: session.type,
      track: { id: session.track.id, name: session.track.name },
      motorcycle: motorcycle ? { id: motorcycle.id, name: motorcycleName(motorcycle) } : null,
      temperature: session.airTemperature,
      isWet: session.isWet,
    }
  })
}

/** Best laps over what the tire had run by then. */
export const degradationPoints = (rows: TireSessionRow[], view: UsageView) =>
  rows.flatMap(({ bestLapTime, sessionType, track, worn }) =>
    bestLapTime ? [{ usage: worn[view], seconds: bestLapTime / 1000, sessionType, track }] : [],
  )

/** Best laps by the temperature of the air, from cold to warm. */
export const temperaturePoints = (rows: TireSessionRow[]) =>
  rows
    .flatMap(({ temperature, bestLapTime, isWet, track }) =>
      temperature === null || !bestLapTime
        ? []
        : [{ temperature, seconds: bestLapTime / 1000, isWet, track }],
    )
    .sort((one, other) => one.temperature - other.temperature)

type OnTrack = Pick<TireSessionRow, 'track'>

export const tracksOf = (rows: OnTrack[]) => distinct(rows.map(({ track }) => track))

/** A lap of one track says nothing about a lap of another: each has a line of its own, and a name. */
export function linesByTrack<Point extends OnTrack & { seconds: number }>(points: Point[]) {
  const tracks = tracksOf(points)
  return tracks.map(({ id, name }) => {
    const line = points.filter(({ track }) => track.id === id)
    return {
      id,
      line,
      valueOf: ({ track, seconds }: Point) => (track.id === id ? seconds : undefined),
      /** Stands at the first point, towards the middle of the chart. */
      nameAt: (point: Point) =>
        tracks.length > 1 && point === line[0]
          ? { name, isLate: points.indexOf(point) > points.length / 2 }
          : undefined,
    }
  })
}

/** From here on a tire is better changed, in laps. */
export const optimalChangePoint = 180

/** The same on the axis of a chart; nothing while nobody knows how long the laps of this tire are. */
export function changePointIn(view: UsageView, { laps, distance }: Pick<Tire, UsageView>) {
  if (view === 'laps') return optimalChangePoint
  return laps > 0 && distance > 0 ? (optimalChangePoint * distance) / laps : undefined
}

const lifeLaps = 200

/** What a tire costs as it is used up; nothing without a price. */
export function tireCost({ purchasePrice, laps, distance }: Tire) {
  if (purchasePrice === null) return undefined
  return {
    perLap: laps > 0 ? purchasePrice / laps : 0,
    perKm: distance > 0 ? purchasePrice / distance : 0,
    remaining: Math.max(0, purchasePrice * (1 - laps / lifeLaps)),
  }
}
