import type { Envelope, Outcome } from './api'
import type { Motorcycle } from './motorcycles'
import type { Setup } from './setups'
import type { Tire } from './tires'
import type { StartFinishLine, Track } from './tracks'

/** One sample of a recording. */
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
 * The same in a sixth of the size (delta encoding): for each member the differences between samples, as
 * integers in units of the last digit. Null if not measured.
 */
export type TrajectoryChanges = Record<keyof TrajectoryPoint, (number | null)[]>

/** What a phone has to send for each sample. The server computes the rest. */
export type RecordedSample = Pick<TrajectoryPoint, 'timestamp' | 'lat' | 'lng' | 'speed'> &
  Partial<TrajectoryPoint>

export type SectorNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9
/** Milliseconds in each sector of the track; null where no time was taken. */
export type SectorTimes = { [sector in SectorNumber as `sector${sector}Ms`]: number | null }

/** Set as the reason of invalid laps that could not be timed again after the start/finish line was moved. */
export const lineMoved = 'Timed at an earlier start/finish line'

/** A lap as the phone timed it. */
export type RecordedLap = Partial<SectorTimes> & {
  lapNumber: number
  lapTimeMs: number
  isValid?: boolean
  invalidReason?: string | null
  /** In degrees, nose up (wheelie). */
  maxPitchUp?: number | null
  avgSatellites?: number | null
}

export type TelemetryLap = SectorTimes &
  Required<Omit<RecordedLap, keyof SectorTimes>> & {
    id: string
    /** The start of the lap, on the clock of the trajectory. */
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

/** Invalid laps count in no figure: they were cut short, or led through the pits. */
export const lapsThatCount = <Lap extends { isValid: boolean }>(laps: Lap[]) =>
  laps.filter(({ isValid }) => isValid)

/** A corner on the best lap. */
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

/** The fields that a rider can edit. The measured data never change. */
export type TelemetryDraft = {
  setupId: string | null
  frontTireId: string | null
  rearTireId: string | null
  /** In bar: before and after the session. */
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

/** The quality of the GPS reception. */
export type GpsQuality = {
  avgSatelliteCount: number | null
  minSatellites: number | null
  /** 0 to 100. */
  gps3dFixPercent: number | null
  avgHdop: number | null
}

/** Pairs of milliseconds and value, sorted by time. */
export type Channel = [number, number][]

/** Data of sensors on the motorcycle: engine speed (rpm), throttle (percent). */
export type EngineChannels = { rpm?: Channel; throttlePct?: Channel }

/**
 * A recording as sent by the phone. If `laps` are missing, the server times them at the track's
 * start/finish line.
 */
export type TelemetryUpload = Partial<TelemetryDraft> &
  Partial<GpsQuality> & {
    trackId?: string | null
    device?: { nickname: string } | null
    /** Sorted by time. */
    fusedTrajectory: RecordedSample[]
    laps?: RecordedLap[]
    corners?: CornerSuggestion[]
    /** On the clock of the trajectory. */
    channels?: EngineChannels
  }

/** A recording, as in lists. */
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

/** A recording with all its data. */
export type TelemetrySession = TelemetrySummary &
  Pick<TelemetryDraft, 'notes'> & {
    frontTire: RiddenTire | null
    rearTire: RiddenTire | null
    laps: TelemetryLap[]
    fusedTrajectory: TrajectoryPoint[]
    corners: TelemetryCorner[]
    geometrySource: CornerGeometrySource
  }

/** A recording in the compact form of the API. */
export type SentSession = Omit<TelemetrySession, 'fusedTrajectory'> & {
  fusedTrajectory: TrajectoryPoint[] | TrajectoryChanges
}

/** The source of the corners. */
export type CornerGeometrySource = 'user_marked' | 'admin_official' | 'auto_detected_fallback'

/** The figures of one corner in one lap. */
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
  /** A comma-separated list of "low_confidence_phone_rate" and "auto_detected_geometry". */
  calculationNotes: string | null
  geometrySource: CornerGeometrySource
}

/** The reference for corner times: the best time in each corner, or the best lap. */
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

/** A corner where the rider loses time, in seconds. */
export type TopIssue = {
  cornerNum: number
  primaryLabel: TopIssueLabel
  /** Whether more than 30 % of the loss is not explained by the speed. */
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

/** Compares the best laps of two recordings. Differences are B minus A: negative if B was faster. */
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

/** A corner detected in the rider's latest recording on the track. */
export type CornerSuggestion = { cornerNum: number; apexLat: number; apexLng: number }

/** GPS data of a camera. Times are milliseconds since the start of its video. */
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

/** Missing if the file does not contain the series. */
export type CameraSeries = {
  gps?: CameraGps[]
  imu?: CameraImu[]
  orientation?: CameraOrientation[]
  markers?: TelemetryMarker[]
}

/** Downsampled series for charts. */
export type DisplaySeries = Required<Omit<CameraSeries, 'orientation'>> &
  Pick<CameraSeries, 'orientation'> & { channels: [] }

export type CanonicalTelemetrySource = CameraSeries & {
  schemaVersion: 1
  /** Optional: the server computes it from the whole series. */
  displayDownsampled?: DisplaySeries
  summaryStats: {
    duration_ms: number
    /** The number of samples in each series. */
    samplesCount?: { [series in keyof CameraSeries]: number }
    maxSpeed_kmh?: number
    maxGLongAccel?: number
  }
  metadata: {
    device: string
    original_filename: string
    original_size_bytes: number
    /** The start of the video, by GPS time. */
    recording_started_at?: string
    parser: { name: string; version: string }
    notes?: string
  }
}

export type TelemetrySourceSummary = {
  id: string
  sourceType: TelemetrySourceType
  /** How the video was synchronised with the recording; null if the camera had no GPS time. */
  syncMethod: 'gps_time' | null
  /** The offset between the times of video and source. */
  syncOffsetMs: number
  summaryStats: CanonicalTelemetrySource['summaryStats']
  fileName: string
  uploadedAt: string
}

/** The data for the overlay of a video. */
export type OverlayData = {
  gps: Pick<CameraGps, 't' | 'speed_kmh'>[]
  imu: Pick<CameraImu, 't' | 'ax_ms2' | 'ay_ms2'>[]
  markers: TelemetryMarker[]
  /** Source time = video time + offset. */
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
  /** With `trajectory`, it is sent in its compact form. */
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
  /** Status 425 with `Retry-After` while the laps are being timed again. The same for `top-issues`. */
  'GET /telemetry/sessions/:id/corner-facts': { reply: Envelope<CornerFact[]> }
  /** Status 422 with fewer than three valid laps; `sampleSize` says how many there are. */
  'GET /telemetry/sessions/:id/top-issues': {
    query: { baseline?: IssueBaseline; topN?: number; includeAll?: 'true' }
    reply: Outcome & TopIssues
  }
  /** A second upload of the same file replaces the first. */
  'POST /telemetry/sessions/:id/sources': {
    body: CanonicalTelemetrySource & { sourceType: TelemetrySourceType; parserVersion?: string }
    reply: Outcome & { source: TelemetrySourceSummary }
  }
  'GET /telemetry/sessions/:id/sources': {
    reply: Outcome & { sources: TelemetrySourceSummary[] }
  }
  /** `video`: the name of the video file, since each camera started at a different time. */
  'GET /telemetry/sessions/:id/overlay-data': {
    query: { video?: string }
    reply: Envelope<OverlayData>
  }
  'GET /telemetry/sessions/:id/compare/:otherId': { reply: Envelope<TelemetryComparison> }
  'GET /telemetry/tracks/:id/corner-suggestions': {
    reply: Envelope<{ suggestions: CornerSuggestion[] }>
  }
}

/** The full series of a camera file, for its owner only. */
export type TelemetrySourcesApi = {
  'GET /telemetry/sources/:id/full-channel/gps': { reply: Envelope<CameraGps[]> }
  /**
   * Accelerations computed from the GPS track; from the camera's own sensors only where there was no
   * GPS signal.
   */
  'GET /telemetry/sources/:id/full-channel/imu': { reply: Envelope<CameraImu[]> }
  'GET /telemetry/sources/:id/full-channel/markers': { reply: Envelope<TelemetryMarker[]> }
}
