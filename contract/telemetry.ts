import type { Envelope, Outcome } from './api'
import type { Motorcycle } from './motorcycles'
import type { Setup } from './setups'
import type { Tire } from './tires'
import type { StartFinishLine, Track } from './tracks'

/** One sample of a recorded ride. */
export type TrajectoryPoint = {
  /** Milliseconds since the epoch. */
  timestamp: number
  lat: number
  lng: number
  /** km/h. */
  speed: number
  /** Degrees from north. */
  heading: number
  /** Degrees; to the right is positive. */
  lean: number
  /** g; to the right and forwards are positive. */
  gLateral: number
  gLongitudinal: number
  /** Metres from the start of the recording. */
  distance: number
  heartRateBpm: number | null
}

/**
 * The same at a sixth of its size: of each member how much it changed from one sample to the next, in
 * units of its last digit. What was not measured is null.
 */
export type TrajectoryChanges = Record<keyof TrajectoryPoint, (number | null)[]>

/** What the phone must know of a moment; the server works out the rest. */
export type RecordedSample = Pick<TrajectoryPoint, 'timestamp' | 'lat' | 'lng' | 'speed'> &
  Partial<TrajectoryPoint>

export type SectorNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9
/** Milliseconds in each sector of the track; null where no time was taken. */
export type SectorTimes = { [sector in SectorNumber as `sector${sector}Ms`]: number | null }

/** The reason why laps don't count that could not be timed at a new start/finish line. */
export const lineMoved = 'Timed at an earlier start/finish line'

/** A lap as the phone timed it. */
export type RecordedLap = Partial<SectorTimes> & {
  lapNumber: number
  lapTimeMs: number
  isValid?: boolean
  invalidReason?: string | null
  /** Degrees nose-up: the wheelie. */
  maxPitchUp?: number | null
  avgSatellites?: number | null
}

export type TelemetryLap = SectorTimes &
  Required<Omit<RecordedLap, keyof SectorTimes>> & {
    id: string
    /** The moment it began, on the clock of the trajectory. */
    startedAt: number
    /** km/h. */
    maxSpeedKmh: number
    /** Degrees, to either side. */
    maxLeanAngle: number
    /** g. */
    maxGLongBrake: number
    maxGLongAccel: number
    maxGLateral: number
    avgHeartRate: number | null
    maxHeartRate: number | null
  }

/** No figure is made of a lap that is marked as invalid: it was cut short, or led through the pits. */
export const lapsThatCount = <Lap extends { isValid: boolean }>(laps: Lap[]) =>
  laps.filter(({ isValid }) => isValid)

/** A corner as it was ridden on the best lap. */
export type TelemetryCorner = {
  id: string
  number: number
  direction: 'left' | 'right'
  apexLat: number
  apexLng: number
  /** km/h. */
  entrySpeed: number
  apexSpeed: number
  exitSpeed: number
  /** Degrees; to the right is positive. */
  maxLean: number
  /** g. */
  maxGLateral: number
  /** Metres. */
  radius: number
}

/** What the rider adds to a recording, whose times and places stay as they were measured. */
export type TelemetryDraft = {
  setupId: string | null
  frontTireId: string | null
  rearTireId: string | null
  /** Bar: before and after the ride. */
  tirePressureFrontIn: number | null
  tirePressureFrontOut: number | null
  tirePressureRearIn: number | null
  tirePressureRearOut: number | null
  isWet: boolean
  /** °C. */
  airTemperature: number | null
  trackTemperature: number | null
  /** Percent. */
  humidity: number | null
  notes: string | null
}

/** How well the phone saw the satellites. */
export type GpsQuality = {
  avgSatelliteCount: number | null
  minSatellites: number | null
  /** 0 to 100. */
  gps3dFixPercent: number | null
  avgHdop: number | null
}

/** Milliseconds and value, in the order of time. */
export type Channel = [number, number][]

/** What sensors on the motorcycle told the phone: turns a minute, and percent. */
export type EngineChannels = { rpm?: Channel; throttlePct?: Channel }

/** A ride as the phone sends it. Without laps they are timed at the track's start/finish line. */
export type TelemetryUpload = Partial<TelemetryDraft> &
  Partial<GpsQuality> & {
    trackId?: string | null
    device?: { nickname: string } | null
    /** In the order of time. */
    fusedTrajectory: RecordedSample[]
    laps?: RecordedLap[]
    corners?: CornerSuggestion[]
    /** On the clock of the trajectory. */
    channels?: EngineChannels
  }

/** A recording, as lists have it. */
export type TelemetrySummary = Omit<TelemetryDraft, 'notes'> &
  GpsQuality & {
    id: string
    trackId: string | null
    track: (Pick<Track, 'id' | 'name' | 'location'> & StartFinishLine) | null
    /** When the recording began. */
    date: string
    /** The day it was at the track, like "2026-06-14". */
    day: string
    startTime: string
    endTime: string
    device: { nickname: string } | null
    bestLapTimeMs: number | null
    bestLapNumber: number | null
    /** Those that count. */
    totalLaps: number
    avgLapTimeMs: number | null
    /** Kilometres. */
    totalDistance: number
    maxSpeedKmh: number
    maxLeanAngle: number
    maxPitchUp: number | null
    avgHeartRate: number | null
    maxHeartRate: number | null
    setup: Pick<Setup, 'id' | 'name' | 'motorcycleId'> | null
    motorcycle: Pick<Motorcycle, 'id' | 'nickname' | 'bikeMake' | 'bikeModel'> | null
  }

type RiddenTire = Pick<Tire, 'id' | 'make' | 'model' | 'compound' | 'uniqueID'>

/** A recording with all that was measured. */
export type TelemetrySession = TelemetrySummary &
  Pick<TelemetryDraft, 'notes'> & {
    frontTire: RiddenTire | null
    rearTire: RiddenTire | null
    laps: TelemetryLap[]
    fusedTrajectory: TrajectoryPoint[]
    corners: TelemetryCorner[]
    geometrySource: CornerGeometrySource
  }

/** A recording on its way to whoever reads it. */
export type SentSession = Omit<TelemetrySession, 'fusedTrajectory'> & {
  fusedTrajectory: TrajectoryPoint[] | TrajectoryChanges
}

/** Whose apexes the corners are measured at. */
export type CornerGeometrySource = 'user_marked' | 'admin_official' | 'auto_detected_fallback'

/** One corner in one lap: the same stretch of road in each. */
export type CornerFact = {
  cornerNum: number
  lapNumber: number
  /** Seconds. */
  cornerTimeS: number | null
  vMinKmh: number | null
  entrySpeedKmh: number | null
  exitSpeedKmh: number | null
  maxLeanAngleDeg: number | null
  maxGLat: number | null
  peakGLonBrake: number | null
  brakeStartDistToApexM: number | null
  cornerType: 'slow_corner' | 'medium_corner' | 'fast_corner' | null
  /** "low_confidence_phone_rate", "auto_detected_geometry", with a comma between. */
  calculationNotes: string | null
  geometrySource: CornerGeometrySource
}

/** What a corner's times are held against: the best pass through it, or the best lap's. */
export const issueBaselines = ['per_corner_best', 'session_best'] as const
export type IssueBaseline = (typeof issueBaselines)[number]

export type TopIssueLabel =
  | 'brakes_too_early'
  | 'weak_brake'
  | 'slow_apex'
  | 'slow_entry'
  | 'slow_exit'
  | 'inconsistent'
  | 'mixed'

/** A corner where time is lost, in seconds. */
export type TopIssue = {
  cornerNum: number
  primaryLabel: TopIssueLabel
  /** The part that speed does not explain is more than 30 % of the loss. */
  lowConfidenceResidual: boolean
  avgLossPerLapS: number
  sumLossTotalS: number
  sampleSize: number
  /** These add up to the average loss. */
  attribution: { brakeS: number; apexS: number; entryS: number; exitS: number; residualS: number }
  geometrySource: CornerGeometrySource
}

export type TopIssues = {
  issues: TopIssue[]
  baseline: IssueBaseline
  totalCorners: number
  sampleSize: number
  includeAll: boolean
}

export type CornerDriver =
  | 'apex_speed'
  | 'exit_speed'
  | 'brake_aggression'
  | 'lean_angle'
  | 'corner_time'

type ComparedSession = Pick<TelemetrySummary, 'date' | 'bestLapTimeMs' | 'bestLapNumber'>

export type CornerDelta = {
  cornerNum: number
  cornerName: string | null
  cornerTimeDeltaMs: number
  apexSpeedDeltaKmh: number
  vMinDeltaKmh: number
  peakBrakeDeltaG: number
  leanAngleDeltaDeg: number
  primaryDriver: CornerDriver
}

/** The best laps of two recordings, always B minus A: what is negative, B did quicker. */
export type TelemetryComparison = {
  sessionA: ComparedSession
  sessionB: ComparedSession
  totalDeltaMs: number | null
  warnings: string[]
  sectorDeltas: { sectorNum: number; deltaMs: number }[]
  topGains: CornerDelta[]
  topLosses: CornerDelta[]
  cornerDeltas: CornerDelta[]
}

/** A corner that the rider's latest recording on the track shows. */
export type CornerSuggestion = { cornerNum: number; apexLat: number; apexLng: number }

/** What a camera beside the phone measured; times are milliseconds from the start of its video. */
export type CameraGps = {
  t: number
  lat: number
  lng: number
  /** Metres. */
  alt?: number
  speed_kmh?: number
  fix_quality?: 'none' | '2d' | '3d'
}
/** m/s² and rad/s, in the camera's frame. */
export type CameraImu = {
  t: number
  ax_ms2: number
  ay_ms2: number
  az_ms2: number
  gx_rads?: number
  gy_rads?: number
  gz_rads?: number
}
export type CameraOrientation = { t: number; quaternion: [number, number, number, number] }
export type TelemetryMarker = { t: number; type: 'lap' | 'hilight' }

export const telemetrySourceTypes = ['GOPRO_GPMF', 'OTHER'] as const
export type TelemetrySourceType = (typeof telemetrySourceTypes)[number]

/** Series that the file lacks are left out. */
export type CameraSeries = {
  gps?: CameraGps[]
  imu?: CameraImu[]
  orientation?: CameraOrientation[]
  markers?: TelemetryMarker[]
}

/** Fewer samples of the same, for drawing. */
export type DisplaySeries = Required<Omit<CameraSeries, 'orientation'>> &
  Pick<CameraSeries, 'orientation'> & { channels: [] }

export type CanonicalTelemetrySource = CameraSeries & {
  schemaVersion: 1
  /** The server makes do with the whole series. */
  displayDownsampled?: DisplaySeries
  summaryStats: {
    duration_ms: number
    /** Of the whole series that there are. */
    samplesCount?: { [series in keyof CameraSeries]: number }
    maxSpeed_kmh?: number
    maxGLongAccel?: number
  }
  metadata: {
    device: string
    original_filename: string
    original_size_bytes: number
    /** By the satellites' clock, when the video began. */
    recording_started_at?: string
    parser: { name: string; version: string }
    notes?: string
  }
}

export type TelemetrySourceSummary = {
  id: string
  sourceType: TelemetrySourceType
  /** How it was laid beside the recording; missing where the camera knew no time. */
  syncMethod: 'gps_time' | null
  /** From the video's time to the source's: they begin together. */
  syncOffsetMs: number
  summaryStats: CanonicalTelemetrySource['summaryStats']
  fileName: string
  uploadedAt: string
}

/** What is drawn over a video. */
export type OverlayData = {
  gps: Pick<CameraGps, 't' | 'speed_kmh'>[]
  imu: Pick<CameraImu, 't' | 'ax_ms2' | 'ay_ms2'>[]
  markers: TelemetryMarker[]
  /** Added to the video's time gives the source's. */
  syncOffsetMs: number
  channels?: EngineChannels & { hr?: Channel }
}

export type TelemetryFilter = {
  trackId?: string
  /** The first and the last day, like "2026-06-14". */
  startDate?: string
  endDate?: string
  limit?: number
}

export type TelemetryApi = {
  /** The latest come first. */
  'GET /telemetry/sessions': { query: TelemetryFilter; reply: Envelope<TelemetrySummary[]> }
  'POST /telemetry/sessions': { body: TelemetryUpload; reply: Envelope<TelemetrySummary> }
  /** With `trajectory` it comes in a form that is quick to send. */
  'GET /telemetry/sessions/:id': {
    query: { trajectory?: 'changes' }
    reply: Envelope<SentSession>
  }
  'PATCH /telemetry/sessions/:id': {
    body: Partial<TelemetryDraft>
    reply: Envelope<TelemetrySummary>
  }
  'DELETE /telemetry/sessions/:id': { reply: Outcome }
  'GET /telemetry/sessions/:id/laps': { reply: Envelope<TelemetryLap[]> }
  /** This and the next are 425 while the laps are timed anew, and `Retry-After` says when to come back. */
  'GET /telemetry/sessions/:id/corner-facts': { reply: Envelope<CornerFact[]> }
  /** Below three valid laps the status is 422, and `sampleSize` says how many there are. */
  'GET /telemetry/sessions/:id/top-issues': {
    query: { baseline?: IssueBaseline; topN?: number; includeAll?: 'true' }
    reply: Outcome & TopIssues
  }
  /** The same file again takes the place of its first upload. */
  'POST /telemetry/sessions/:id/sources': {
    body: CanonicalTelemetrySource & { sourceType: TelemetrySourceType; parserVersion?: string }
    reply: Outcome & { source: TelemetrySourceSummary }
  }
  'GET /telemetry/sessions/:id/sources': {
    reply: Outcome & { sources: TelemetrySourceSummary[] }
  }
  /** `video` is the name of the file that is drawn on: each camera began at a moment of its own. */
  'GET /telemetry/sessions/:id/overlay-data': {
    query: { video?: string }
    reply: Envelope<OverlayData>
  }
  'GET /telemetry/sessions/:id/compare/:otherId': { reply: Envelope<TelemetryComparison> }
  'GET /telemetry/tracks/:id/corner-suggestions': {
    reply: Envelope<{ suggestions: CornerSuggestion[] }>
  }
}

/** Whole series of a camera's source, for their owner. */
export type TelemetrySourcesApi = {
  'GET /telemetry/sources/:id/full-channel/gps': { reply: Envelope<CameraGps[]> }
  /** The forces on the motorcycle, as its way shows them; the camera's own only where no satellite saw it. */
  'GET /telemetry/sources/:id/full-channel/imu': { reply: Envelope<CameraImu[]> }
  'GET /telemetry/sources/:id/full-channel/markers': { reply: Envelope<TelemetryMarker[]> }
}
