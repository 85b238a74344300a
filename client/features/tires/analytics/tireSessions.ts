import { distinct } from '@/client/features/garage/distinct'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { usualTrackLength } from '@/contract/tracks'

/** A session as a row of the tire's history. */
export type TireSessionRow = {
  /** Counted from the tire's first session, regardless of filters. */
  sessionNumber: number
  laps: number
  /** In kilometres. */
  distance: number
  /** Total usage after this session, including initial usage. */
  worn: Record<UsageView, number>
  /** In milliseconds; null if unknown. */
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
 * The sessions with this tire, oldest first; a session with it on both wheels counts once. Sessions
 * imported from one file have the same date. The input has the latest first, so it is reversed
 * before the (stable) sorting.
 */
export function tireSessionRows(
  tire: Pick<Tire, 'id' | 'laps' | 'distance'>,
  sessions: Session[],
): TireSessionRow[] {
  const onTire = sessions
    .filter(({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id))
    .toReversed()
    .sort((one, other) => Date.parse(one.date) - Date.parse(other.date))
  const usageOf = (session: Session) => ({
    laps: session.numberOfLaps,
    distance: session.numberOfLaps * lapKilometres(session),
  })
  const sum = (view: UsageView) =>
    onTire.reduce((total, session) => total + usageOf(session)[view], 0)
  const worn = {
    laps: Math.max(0, tire.laps - sum('laps')),
    distance: Math.max(0, tire.distance - sum('distance')),
  }
  return onTire.map((session, index) => {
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

/** Points for the chart: best lap by total usage of the tire. */
export const degradationPoints = (rows: TireSessionRow[], view: UsageView) =>
  rows.flatMap(({ bestLapTime, sessionType, track, worn }) =>
    bestLapTime ? [{ usage: worn[view], seconds: bestLapTime / 1000, sessionType, track }] : [],
  )

/** Points for the chart: best lap by air temperature, sorted by temperature. */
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

/** One line for each track, because lap times can't be compared between tracks. */
export function linesByTrack<Point extends OnTrack & { seconds: number }>(points: Point[]) {
  const tracks = tracksOf(points)
  return tracks.map(({ id, name }) => {
    const line = points.filter(({ track }) => track.id === id)
    return {
      id,
      line,
      valueOf: ({ track, seconds }: Point) => (track.id === id ? seconds : undefined),
      /**
       * The label of the line is at its first point, and extends towards the middle of the chart.
       */
      nameAt: (point: Point) =>
        tracks.length > 1 && point === line[0]
          ? { name, isLate: points.indexOf(point) > points.length / 2 }
          : undefined,
    }
  })
}

/** Recommended number of laps before a tire is replaced. */
export const optimalChangePoint = 180

/** The same on the chart's axis; undefined if the average lap length of this tire is unknown. */
export function changePointIn(view: UsageView, { laps, distance }: Pick<Tire, UsageView>) {
  if (view === 'laps') return optimalChangePoint
  return laps > 0 && distance > 0 ? (optimalChangePoint * distance) / laps : undefined
}

const lifeLaps = 200

/** Cost by usage, and remaining value; undefined without a price. */
export function tireCost({ purchasePrice, laps, distance }: Tire) {
  if (purchasePrice === null) return undefined
  return {
    perLap: laps > 0 ? purchasePrice / laps : 0,
    perKm: distance > 0 ? purchasePrice / distance : 0,
    remaining: Math.max(0, purchasePrice * (1 - laps / lifeLaps)),
  }
}
