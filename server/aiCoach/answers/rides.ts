import type { Event } from '@/contract/events'
import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import { type Track, usualTrackLength } from '@/contract/tracks'
import { trackCalled } from '../questions/namedRecords'
import type { RaceResult } from '../raceResults'
import { asSession } from './asSession'
import { groupsOf, isDuring } from './sessionFigures'

/** A session, or a recording or a race of the rider's team in its form. */
export type Ride = Session & {
  isRecording?: true
  /** What a recording has measured. */
  totalDistance?: number
  /** The name of the race that the rider rode for his team. */
  teamRace?: string
  /** What the motorcycle of somebody else is called that he rode it on. */
  lentMotorcycle?: string | null
  /** The laps of each of his stints in it. */
  stintLaps?: number[]
}

/** Each time that the rider went out: in an endurance race, others ride between his stints. */
export const stintsOf = (ride: Ride): Ride[] =>
  ride.stintLaps?.length
    ? ride.stintLaps.map((numberOfLaps, at) => ({
        ...ride,
        id: `${ride.id} ${at}`,
        numberOfLaps,
        stintLaps: undefined,
      }))
    : [ride]

/** The distance of a ride, as the usage of its tires counts it. */
export const kmOf = ({ totalDistance, numberOfLaps, track }: Ride) =>
  totalDistance ?? (numberOfLaps * (track.length || usualTrackLength)) / 1000

/** Of a race of the team, nobody notes the weather, the setup or single laps. */
export const isForTeam = ({ teamRace }: Ride) => teamRace !== undefined

/** A date without a time of day stands for the whole day. */
export const isWholeDay = ({ date }: Session) => /^.{10}(T00:00:00\.000Z)?$/.test(date)

/** Whether a session of the same day tells of the same laps as a recording. */
export const isSameRide = (recording: TelemetrySummary, session: Session) =>
  isDuring(recording, session) ||
  (recording.trackId === session.trackId &&
    (isWholeDay(session) ||
      (!!session.bestLapTime && session.bestLapTime === recording.bestLapTimeMs)))

/** A race of the team in the form of sessions, at the rider's own track if he has it. */
function asRides(race: RaceResult, tracks: Track[]): Ride[] {
  const name = race.track ?? race.race
  const track = trackCalled(tracks, name) ?? {
    id: name,
    name,
    location: '',
    country: null,
    latitude: null,
    longitude: null,
    length: race.trackLength,
    isArchived: false,
  }
  const ride = (type: Session['type'], lap: number | null, laps: number): Ride => ({
    id: `${race.id} ${type}`,
    date: race.date,
    day: race.day,
    teamRace: race.race,
    stintLaps: type === 'race' ? race.stintLaps?.split(',').map(Number) : undefined,
    type,
    trackId: track.id,
    track,
    motorcycleId: race.motorcycleId,
    lentMotorcycle: race.lentMotorcycle,
    bestLapTime: lap && Math.round(lap * 1000),
    numberOfLaps: laps,
    isWet: false,
    eventId: null,
    setupId: null,
    setup: null,
    frontTireId: null,
    rearTireId: null,
    airTemperature: null,
    tirePressureIn: null,
    tirePressureOut: null,
    tirePressureRearIn: null,
    tirePressureRearOut: null,
    avgHeartRate: null,
    maxHeartRate: null,
    lapStats: { min: null, max: null, avg: null, stddev: null, count: 0 },
  })
  const { finished, raceLap, laps, qualifyingLap } = race
  const isRaced = finished !== null || raceLap !== null || !!laps
  return [
    ...(isRaced ? [ride('race', raceLap, laps ?? 0)] : []),
    ...(qualifyingLap === null ? [] : [ride('qualifying', qualifyingLap, 0)]),
  ]
}

/** Whether the rider entered a race of his team as a session, too. */
const isEntered = (race: Ride, session: Session) =>
  race.day === session.day &&
  race.trackId === session.trackId &&
  (session.type === race.type ||
    isWholeDay(session) ||
    (!!session.bestLapTime && session.bestLapTime === race.bestLapTime))

/** Whether a recording was made in a race: between the stints, the rider has none. */
function isOfRace(recording: TelemetrySummary, race: Ride, { minutes }: RaceResult) {
  if (recording.trackId !== race.trackId) return false
  if (minutes === null || isWholeDay(race)) return isSameRide(recording, race)
  // the start of an endurance race is known to the second: what ended before it is another ride
  const start = Date.parse(race.date)
  const isMeanwhile =
    Date.parse(recording.endTime) > start && Date.parse(recording.date) < start + minutes * 60_000
  return isMeanwhile || (!!race.bestLapTime && race.bestLapTime === recording.bestLapTimeMs)
}

/**
 * All that was ridden at tracks, the latest first: the sessions, the races for the team, and the
 * recordings of other laps than theirs. No lap counts twice.
 */
export function ridesOf(
  sessions: Session[],
  recordings: TelemetrySummary[],
  { tracks, events, races }: { tracks: Track[]; events: Event<string>[]; races: RaceResult[] },
): Ride[] {
  const ofDays = groupsOf(sessions, ({ day }) => day)
  const raced = races
    .flatMap((race) => asRides(race, tracks).map((ride) => ({ race, ride })))
    .filter(({ ride }) => !ofDays.get(ride.day)?.some((session) => isEntered(ride, session)))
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
    if (raced.some(({ race, ride }) => isOfRace(recording, ride, race))) return []
    const ride = asSession(recording)
    const neighbour = sameDay.find(({ trackId }) => trackId === recording.trackId)
    const eventId = neighbour ? neighbour.eventId : eventOf(recording)
    const track = known.get(recording.trackId) ?? ride.track
    return [{ ...ride, eventId, track, isRecording: true }]
  })
  const others = [...alone, ...raced.map(({ ride }) => ride)]
  return others.length
    ? [...sessions, ...others].sort((one, other) => other.date.localeCompare(one.date))
    : sessions
}
