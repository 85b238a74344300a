import type {
  CanonicalTelemetrySource,
  EngineChannels,
  RecordedSample,
  TelemetrySourceType,
} from '@/contract/telemetry'

type Point = [latitude: number, longitude: number]

type Ride = {
  outline: Point[]
  startsAt: string
  laps?: number
  /** In g. */
  grip?: number
  seed?: number
  /** Samples a second. */
  hertz?: number
  /** In which lap, how many metres into it, and how many metres too early somebody braked. */
  mistakes?: { lap: number; at: number; early: number }[]
  /** In which lap, and how many metres into it, somebody ran wide. */
  slides?: { lap: number; at: number }[]
  hasPulse?: boolean
}

export function record(ride: Ride): {
  samples: RecordedSample[]
  /** Milliseconds, exactly. */
  lapTimes: number[]
  /** Milliseconds from one metre of a lap to another, exactly; the first lap is 1. */
  timeBetween: (lap: number, from: number, to: number) => number
  /** Of a lap, in metres. */
  length: number
  lineAcross: (metre: number) => [Point, Point]
}
export function engineOf(ride: { samples: RecordedSample[] }): EngineChannels
export function filmed(
  ride: { samples: RecordedSample[] },
  minutes: number,
): CanonicalTelemetrySource & { sourceType: TelemetrySourceType }
export function drawn(shape: Point[], centre: Point, metres: number): Point[]
export const circuit: Point[]
