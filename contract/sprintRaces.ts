import type { Outcome } from './api'

/** In the order of a race's life; a race moves on one step at a time, and never back. */
export const sprintRacePhases = [
  'PREPARATION',
  'QUALIFYING',
  'GRID_FORMATION',
  'RACE',
  'COMPLETED',
] as const
export type SprintRacePhase = (typeof sprintRacePhases)[number]

/** Positions count from 1, durations are whole minutes. */
export type SprintRaceDraft = {
  raceName: string
  trackId: string
  /** When it starts. */
  raceDate: string
  calendarEventId?: string | null
  qualifyingDuration?: number | null
  /** A race is as long as its laps or its minutes say: one of the two is set. */
  numberOfLaps?: number | null
  raceDuration?: number | null
  targetQualifyingPosition?: number | null
  targetRacePosition?: number | null
  preRaceNotes?: string | null
}

export type SprintRaceResults = {
  actualQualifyingPosition: number | null
  /** Penalties move somebody back after the qualifying. */
  actualGridPosition: number | null
  actualFinishPosition: number | null
  postRaceDebrief: string | null
}

export type SprintRace = Required<SprintRaceDraft> &
  SprintRaceResults & {
    id: string
    teamId: string
    phase: SprintRacePhase
    /** None once it is deleted; `trackId` is empty then. */
    track: { name: string; location: string } | null
    calendarEvent: { title: string } | null
    createdAt: string
    updatedAt: string
  }

/** Times are decimal seconds here, with up to three decimals. */
export type SprintRiderDraft = {
  /** An account of the team; guests have one too. */
  riderId: string
  /** His results stand for the race. Of several the first counts. */
  isMainRider: boolean
  riderNumber?: string | null
  motorcycleId?: string | null
  setupId?: string | null
  frontTireId?: string | null
  rearTireId?: string | null
  qualifyingStrategy?: string | null
  targetQualifyingTime?: number | null
  raceStrategy?: string | null
  targetRaceTime?: number | null
}

export type SprintRiderResults = {
  qualifyingPosition: number | null
  actualBestQualifyingTime: number | null
  qualifyingNotes: string | null
  finishPosition: number | null
  actualBestRaceTime: number | null
  raceNotes: string | null
}

type TireName = { make: string; model: string; uniqueID: string }

/** Somebody may stand in a race twice; `id` is that of the entry. */
export type SprintRaceRider = Required<SprintRiderDraft> &
  SprintRiderResults & {
    id: string
    rider: { name: string }
    motorcycle: { bikeMake: string; bikeModel: string } | null
    setup: { name: string } | null
    frontTire: TireName | null
    rearTire: TireName | null
  }

export type SprintRaceFilter = {
  /** Without it, the caller's own. */
  teamId?: string
  phase?: string
  trackId?: string
  /** Days like "2026-06-14", both included, or moments of Greenwich. */
  startDate?: string
  endDate?: string
}

/** The races of the caller's team, the earliest first. */
export type SprintRacesApi = {
  'GET /sprint-races': {
    query: SprintRaceFilter
    reply: Outcome & { sprintRaces: (SprintRace & { riders: SprintRaceRider[] })[] }
  }
  'POST /sprint-races': {
    body: SprintRaceDraft & { teamId: string }
    reply: Outcome & { sprintRace: SprintRace }
  }
  'GET /sprint-races/:id': { reply: Outcome & { sprintRace: SprintRace } }
  /** Once the race has begun, only its results can be changed. */
  'PUT /sprint-races/:id': {
    body: Partial<SprintRaceDraft & SprintRaceResults>
    reply: Outcome & { sprintRace: SprintRace }
  }
  'PUT /sprint-races/:id/phase': { body: { phase: SprintRacePhase }; reply: Outcome }
  'DELETE /sprint-races/:id': { reply: Outcome }
  /** In the order in which they were added. */
  'GET /sprint-races/:id/riders': { reply: Outcome & { riders: SprintRaceRider[] } }
  'POST /sprint-races/:id/riders': {
    body: SprintRiderDraft
    reply: Outcome & { rider: SprintRaceRider }
  }
  /** The id is that of the entry. */
  'PUT /sprint-races/riders/:raceRiderId': {
    body: Partial<SprintRiderDraft & SprintRiderResults>
    reply: Outcome & { rider: SprintRaceRider }
  }
}
