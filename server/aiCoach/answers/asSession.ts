import type { TelemetrySummary } from '@/contract/telemetry'
import type { Ride } from './rides'

/** A recording in the form of a session, for what both of them hold. */
export const asSession = (recording: TelemetrySummary): Ride => ({
  ...recording,
  eventId: null,
  type: 'practice',
  trackId: recording.trackId ?? '',
  track: {
    id: recording.trackId ?? '',
    name: recording.track?.name ?? '',
    location: recording.track?.location ?? '',
    country: null,
    latitude: null,
    longitude: null,
    length: null,
    isArchived: false,
  },
  setup: recording.setup && { ...recording.setup, isArchived: false, motorcycle: null },
  motorcycleId: recording.motorcycle?.id ?? null,
  bestLapTime: recording.bestLapTimeMs,
  numberOfLaps: recording.totalLaps,
  tirePressureIn: recording.tirePressureFrontIn,
  tirePressureOut: recording.tirePressureFrontOut,
  lapStats: { min: null, max: null, avg: null, stddev: null, count: 0 },
})
