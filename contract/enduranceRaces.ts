import type {
  Correction,
  Forgotten,
  PitStopDraft,
  PitStopResults,
  Pressed,
  RaceFacts,
  RaceTimes,
  StintDraft,
  StintResults,
  StintStart,
} from './raceFacts'
import type { StrategyConfig } from './strategyConfig'

/** In chronological order. Only the server changes the phase. */
export const enduranceRacePhases = [
  'PLANNING',
  'PRE_RACE',
  'IN_PROGRESS',
  'COMPLETED',
  'ARCHIVED',
] as const
export type EnduranceRacePhase = (typeof enduranceRacePhases)[number]

export type EnduranceRaceDraft = {
  raceName: string
  trackId: string
  /** The planned start. */
  raceDate: string
  raceDurationMinutes: number
  trackLengthKm: number
  calendarEventId?: string | null
  /** A `StrategyConfig` as JSON; old races have plain text. */
  strategyNotes?: string | null
}

export type EnduranceRiderDraft = {
  /** The user id of a team member or guest rider. */
  riderId: string
  motorcycleId?: string | null
  /** The position in the rotation, from 1. */
  orderPosition: number
  riderNumber?: string | null
  averageLapTimeMs: number
  /** How long the rider can keep his pace. */
  stintDurationMinutes: number
  fuelConsumptionL100km: number
}

/** `id`: the id of this entry. A rider may be entered twice. */
export type EnduranceRaceRider = EnduranceRiderDraft & { id: string; rider: { name: string } }

export type PlannedStint = {
  id: string
  /** From 1. */
  stintNumber: number
  riderId: string
  rider: { name: string }
  plannedStartTime: string
  plannedEndTime: string
  plannedDurationMinutes: number
  /** The same value under a second name. */
  plannedDuration: number
  plannedLaps: number
  plannedFuelUsedLiters: number
}

export type PlannedPitStop = {
  pitStopNumber: number
  afterStintNumber: number
  plannedTime: string
  plannedDurationSeconds: number
  isRefueling: boolean
  isFrontTireChange: boolean
  isRearTireChange: boolean
  isBrakePadsChange: boolean
}

/** A stint as it was ridden. The running one has no `endTime` and no results. */
export type ActualStint = {
  id: string
  stintNumber: number
  riderId: string
  actualStartTime: string
  endTime: string | null
  /** Without the time in the pits. */
  actualDurationMinutes: number | null
  /** The same value under a second name. */
  actualDuration: number | null
  /** Null if the plan has no such stint. */
  plannedDurationMinutes: number | null
  actualLaps: number | null
  actualBestLapMs: number | null
  actualAverageLapMs: number | null
  /** The same value under a second name. */
  avgLapTime: number | null
  /** Positive: ahead of the plan. */
  timeDeviationMinutes: number | null
}

/** A finished pit stop. */
export type ActualPitStop = {
  id: string
  pitStopNumber: number
  startTime: string
  /** Seconds. */
  duration: number
  wasRefueling: boolean
  refuelAmount: number | null
  frontTireChanged: boolean
  rearTireChanged: boolean
}

/** A race, as in lists. */
export type EnduranceRaceSummary = {
  id: string
  raceName: string
  /** Empty if the track was deleted. */
  trackId: string
  track: { name: string } | null
  raceDate: string
  raceDurationMinutes: number
  trackLengthKm: number
  calendarEventId: string | null
  strategyNotes: string | null
  phase: EnduranceRacePhase
  isBenchmarkApproved: boolean
  /** When the race was started. */
  actualStartTime: string | null
  /** Changes whenever anything in the race is changed. */
  updatedAt: string
  /** Sorted by `orderPosition`. */
  riders: EnduranceRaceRider[]
}

export type EnduranceRace = EnduranceRaceSummary & {
  stints: PlannedStint[]
  plannedPitStops: PlannedPitStop[]
  facts: RaceFacts
  /** Including the running one. */
  actualStints: ActualStint[]
  actualPitStops: ActualPitStop[]
  /** The number of the stint that started last. */
  currentStintNumber: number | null
  /** The rider on the track. */
  currentRiderId: string | null
  /** In minutes, positive: ahead of the plan. Null before the first stint has ended. */
  totalDeviation: number | null
}

/** In whole seconds; 0 if it is not running. */
export type RaceClocks = {
  /** Without the time in the pits. */
  currentStintElapsed: number
  currentPitStopElapsed: number
  /** The rider has exceeded the limit of two hours. */
  isOverLimit: boolean
}

export type TimerStatus = RaceClocks & {
  /** The server's clock, on which all times of a race are based. */
  now: string
  /** If it differs from the loaded race, the client loads the race again. */
  updatedAt: string
}

/** The totals of a plan. */
export type PlanSummary = {
  estimatedStints: number
  estimatedPitStops: number
  estimatedLaps: number
  totalPitTimeMinutes: number
}

export type SavedPlan = {
  id: string
  name: string
  createdAt: string
  summary: PlanSummary
  settings: StrategyConfig
}

/** In percent of the race. */
export type WeatherConditions = { dryPercent: number; dampPercent: number; wetPercent: number }

export type StintCalculation = {
  /** The average lap of this session replaces the dry lap time of its rider. */
  benchmarkSessionId?: string
  weatherConditions?: WeatherConditions
}

/** Lap times in milliseconds. Unknown figures are left out. */
export type EnduranceRaceAnalytics = {
  totalLaps: number
  /** Minutes. */
  totalRaceTime: number
  totalStints: number
  totalPitStops: number
  fastestLap?: number
  avgLapTime?: number
  /** Never set: single laps of a race are not timed. */
  slowestLap?: number
  riderStats: {
    riderId: string
    riderName: string
    stintCount: number
    /** Minutes. */
    totalStintTime: number
    avgLapTime?: number
    fastestLap?: number
  }[]
  /** Seconds. */
  avgPitStopDuration: number
  totalPitTime: number
  /** Minutes. */
  avgStintDuration: number
  tireUsage: {
    tireName: string
    position: 'Front' | 'Rear'
    usedAtStint: number
    /** Missing while the tire is still fitted. */
    removedAtStint?: number
    postRaceCondition?: string
  }[]
}

/** The races of the user's team. Replies have no envelope, refusals are an `Outcome`. */
export type EnduranceRacesApi = {
  'GET /endurance-races': {
    query: { includeArchived?: 'true' | 'false' }
    reply: EnduranceRaceSummary[]
  }
  'POST /endurance-races': { body: EnduranceRaceDraft; reply: EnduranceRace }
  'GET /endurance-races/:id': { reply: EnduranceRace }
  'PATCH /endurance-races/:id': { body: Partial<EnduranceRaceDraft>; reply: EnduranceRace }
  'DELETE /endurance-races/:id': { reply: { id: string } }
  'PUT /endurance-races/:id/archive': { reply: EnduranceRace }
  'PUT /endurance-races/:id/unarchive': { reply: EnduranceRace }
  'POST /endurance-races/:id/riders': { body: EnduranceRiderDraft; reply: EnduranceRaceRider }
  'DELETE /endurance-races/:id/riders/:raceRiderId': { reply: { id: string } }
}

export type RacePlanApi = {
  'POST /endurance-races/:id/calculate-stints': { body: StintCalculation; reply: EnduranceRace }
  'POST /endurance-races/:id/approve-benchmark': { reply: EnduranceRace }
  'POST /endurance-races/:id/reject-benchmark': { reply: EnduranceRace }
  'DELETE /endurance-races/:id/delete-stints': { reply: EnduranceRace }
  'GET /endurance-races/:id/planned-stints': { reply: PlannedStint[] }
  'GET /endurance-races/:id/pit-stops/planned': { reply: { pitStops: PlannedPitStop[] } }
  'GET /endurance-races/:id/saved-plans': { reply: SavedPlan[] }
  'POST /endurance-races/:id/saved-plans': { body: { name: string }; reply: SavedPlan }
  'DELETE /endurance-races/:id/saved-plans/:planId': { reply: { id: string } }
  'POST /endurance-races/:id/saved-plans/:planId/apply': { reply: EnduranceRace }
}

export type LiveRaceApi = RaceFactsApi & {
  /** If the race has started already, this corrects its times. */
  'POST /endurance-races/:id/start': {
    body: Correction<RaceTimes>
    reply: EnduranceRace
  }
  'GET /endurance-races/:id/timer-status': { reply: TimerStatus }
  'POST /endurance-races/:id/stints/start': { body: StintStart; reply: EnduranceRace }
  'POST /endurance-races/:id/stints/end': { body: StintResults; reply: EnduranceRace }
  'POST /endurance-races/:id/pit-stops/start': { body: Pressed; reply: EnduranceRace }
  'POST /endurance-races/:id/pit-stops/end': { body: PitStopResults; reply: EnduranceRace }
  'GET /endurance-races/:id/analytics': { reply: EnduranceRaceAnalytics }
}

/** Corrections of the recorded facts, possible until the race is archived. */
type RaceFactsApi = {
  'POST /endurance-races/:id/stints': { body: Forgotten<StintDraft>; reply: EnduranceRace }
  'PATCH /endurance-races/:id/stints/:stintId': {
    body: Correction<StintDraft>
    reply: EnduranceRace
  }
  'DELETE /endurance-races/:id/stints/:stintId': { reply: EnduranceRace }
  'POST /endurance-races/:id/pit-stops': { body: Forgotten<PitStopDraft>; reply: EnduranceRace }
  'PATCH /endurance-races/:id/pit-stops/:pitStopId': {
    body: Correction<PitStopDraft>
    reply: EnduranceRace
  }
  'DELETE /endurance-races/:id/pit-stops/:pitStopId': { reply: EnduranceRace }
}
