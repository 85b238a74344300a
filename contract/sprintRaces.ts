import type { Outcome } from './api'

/** In chronological order. A race moves to the next phase only, never back. */
export const sprintRacePhases = [
  'PREPARATION',
  'QUALIFYING',
  'GRID_FORMATION',
  'RACE',
  'COMPLETED',
] as const
export type SprintRacePhase = (typeof sprintRacePhases)[number]

/** Positions start at 1, durations are in whole minutes. */
export type SprintRaceDraft = {
  raceName: string
  trackId: string
  /** The planned start. */
  raceDate: string
  calendarEventId?: string | null
  qualifyingDuration?: number | null
  /** Either `numberOfLaps` or `raceDuration` is set. */
  numberOfLaps?: number | null
  raceDuration?: number | null
  targetQualifyingPosition?: number | null
  targetRacePosition?: number | null
  preRaceNotes?: string | null
}

export type SprintRaceResults = {
  actualQualifyingPosition: number | null
  /** May differ from the qualifying position because of penalties. */
  actualGridPosition: number | null
  actualFinishPosition: number | null
  postRaceDebrief: string | null
}

export type SprintRace = Required<SprintRaceDraft> &
  SprintRaceResults & {
    id: string
    teamId: string
    phase: SprintRacePhase
    /** Null if the track was deleted; then `trackId` is empty. */
    track: { name: string; location: string } | null
    calendarEvent: { title: string } | null
    createdAt: string
    updatedAt: string
  }

/** Times are in seconds, with up to three decimals. */
export type SprintRiderDraft = {
  /** The user id of a team member or guest rider. */
  riderId: string
  /** The results of this rider are shown for the race. If several are marked, the first counts. */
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

/** `id`: the id of this entry. A rider may be entered twice. */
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
  /** By default the user's own team. */
  teamId?: string
  phase?: string
  trackId?: string
  /** Days like "2026-06-14", both included, or UTC timestamps. */
  startDate?: string
  endDate?: string
}

/** The races of the user's team, the earliest first. */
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
  /** After the phase PREPARATION, only results can be changed. */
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
  /** `raceRiderId`: the id of the entry, not of the user. */
  'PUT /sprint-races/riders/:raceRiderId': {
    body: Partial<SprintRiderDraft & SprintRiderResults>
    reply: Outcome & { rider: SprintRaceRider }
  }
}
