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

/** In the order of a race's life. Only the server moves a race on. */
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
  /** When it starts. */
  raceDate: string
  raceDurationMinutes: number
  trackLengthKm: number
  calendarEventId?: string | null
  /** JSON of a `StrategyConfig`; old races hold plain text. Kept as it was sent. */
  strategyNotes?: string | null
}

export type EnduranceRiderDraft = {
  /** An account of the team; guests have one too. */
  riderId: string
  motorcycleId?: string | null
  /** His place in the rotation, from 1. */
  orderPosition: number
  riderNumber?: string | null
  averageLapTimeMs: number
  /** How long he keeps his pace. */
  stintDurationMinutes: number
  fuelConsumptionL100km: number
}

/** Somebody may stand in a race twice; `id` is that of the row. */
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
  /** The same again. */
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

/** A stint as it was driven. While it runs it has no `endTime` and no results. */
export type ActualStint = {
  id: string
  stintNumber: number
  riderId: string
  actualStartTime: string
  endTime: string | null
  /** Without the time that the motorcycle stood. */
  actualDurationMinutes: number | null
  /** The same again. */
  actualDuration: number | null
  /** How long this rider was to ride; none where the plan has no such stint. */
  plannedDurationMinutes: number | null
  actualLaps: number | null
  actualBestLapMs: number | null
  actualAverageLapMs: number | null
  /** The same again. */
  avgLapTime: number | null
  /** Above 0: ahead of the plan. */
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

/** A race as lists show it. */
export type EnduranceRaceSummary = {
  id: string
  raceName: string
  /** Empty once the track is deleted. */
  trackId: string
  track: { name: string } | null
  raceDate: string
  raceDurationMinutes: number
  trackLengthKm: number
  calendarEventId: string | null
  strategyNotes: string | null
  phase: EnduranceRacePhase
  isBenchmarkApproved: boolean
  /** When it was started; its time runs from here. */
  actualStartTime: string | null
  /** Changes with whatever is noted. */
  updatedAt: string
  /** In the order of their places. */
  riders: EnduranceRaceRider[]
}

export type EnduranceRace = EnduranceRaceSummary & {
  stints: PlannedStint[]
  plannedPitStops: PlannedPitStop[]
  facts: RaceFacts
  /** The running one included. */
  actualStints: ActualStint[]
  actualPitStops: ActualPitStop[]
  /** Of the stint started last. */
  currentStintNumber: number | null
  /** Who is on the track now. */
  currentRiderId: string | null
  /** Minutes; above 0: ahead of the plan. None before the first stint has ended. */
  totalDeviation: number | null
}

/** Whole seconds; 0: it does not run. */
export type RaceClocks = {
  /** What the rider has ridden: a motorcycle that stands uses up nothing. */
  currentStintElapsed: number
  currentPitStopElapsed: number
  /** The rider has ridden for more than two hours. */
  isOverLimit: boolean
}

export type TimerStatus = RaceClocks & {
  /** By the clock of the server, which all moments of a race are told in. */
  now: string
  /** Of the race: another one than before tells to read it again. */
  updatedAt: string
}

/** What a plan comes to. */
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

/** Shares of the race in percent. */
export type WeatherConditions = { dryPercent: number; dampPercent: number; wetPercent: number }

export type StintCalculation = {
  /** A session whose laps stand for the dry time of its rider. */
  benchmarkSessionId?: string
  weatherConditions?: WeatherConditions
}

/** Laps in milliseconds; figures that do not exist are left out. */
export type EnduranceRaceAnalytics = {
  totalLaps: number
  /** Minutes. */
  totalRaceTime: number
  totalStints: number
  totalPitStops: number
  fastestLap?: number
  avgLapTime?: number
  /** Only laps that were timed one by one could tell. */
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
    /** None while it is fitted. */
    removedAtStint?: number
    postRaceCondition?: string
  }[]
}

/** The races of the caller's team. Records and lists come bare, refusals as an `Outcome`. */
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
  /** Of a race that has started, it corrects its times. */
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

/** What was noted in a race can be put right until it is archived. */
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
