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
  /** Without the time that the motorcycle stood in the pits. */
  actualDurationMinutes: number | null
  /** The same again. */
  actualDuration: number | null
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
  pitStopNumber: number
  startTime: string
  /** Seconds. */
  duration: number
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
  /** In the order of their places. */
  riders: EnduranceRaceRider[]
}

export type EnduranceRace = EnduranceRaceSummary & {
  stints: PlannedStint[]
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

/** Whole seconds since each began; 0: it does not run. */
export type TimerStatus = {
  currentStintElapsed: number
  currentPitStopElapsed: number
  /** The stint has passed two hours. */
  isOverLimit: boolean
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

export type StintStart = {
  riderId?: string
  /** A stint that was started already, on another device or by a lost reply, is not started again. */
  plannedStintId?: string
  /** When the rider really left, for somebody who could press only some minutes later. */
  actualStartTime?: string
  /** How long ago the button was pressed first, for somebody who found no line. */
  pressedSecondsAgo?: number
}

export type PitStopStart = {
  /** The stint that is to be interrupted; without it, the one that runs. */
  stintNumber?: number
  /** When the bike really stopped, for somebody who found no line when he pressed. */
  actualStartTime?: string
}

/** The form in which results were noted: sent again from there, they correct what it sent before. */
type Noted = { form?: string }

export type StintResults = Noted & {
  /** The stint that they were noted for; without it, the one that runs. */
  stintNumber?: number
  actualEndTime?: string
  actualLaps: number
  actualFuelUsedLiters?: number | null
  actualBestLapMs?: number | null
  notes?: string | null
}

export type PitStopResults = Noted & {
  /** The stop that they were noted for; without it, the one that runs. */
  pitStopNumber?: number
  actualDurationSeconds: number
  wasRefueling: boolean
  refuelAmountLiters?: number | null
  wasFrontTireChange: boolean
  wasRearTireChange: boolean
  wasBrakeService: boolean
  wasDiscChange: boolean
  actualTasks?: string[]
  /** As typed: the unique id of a tire, or any other name. */
  newFrontTireId?: string | null
  newRearTireId?: string | null
  notes?: string | null
  issues?: string | null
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

export type LiveRaceApi = {
  'POST /endurance-races/:id/start': { body: { actualStartTime?: string }; reply: EnduranceRace }
  'GET /endurance-races/:id/timer-status': { reply: TimerStatus }
  'POST /endurance-races/:id/stints/start': {
    body: StintStart
    reply: EnduranceRace
  }
  'POST /endurance-races/:id/stints/end': { body: StintResults; reply: EnduranceRace }
  'POST /endurance-races/:id/pit-stops/start': { body: PitStopStart; reply: EnduranceRace }
  'POST /endurance-races/:id/pit-stops/end': { body: PitStopResults; reply: EnduranceRace }
  'GET /endurance-races/:id/analytics': { reply: EnduranceRaceAnalytics }
}
