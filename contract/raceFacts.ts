/** The recorded data of a stint. */
export type StintDraft = {
  riderId: string
  actualStartTime: string
  /** Null while it is running. */
  actualEndTime: string | null
  actualLaps: number | null
  actualFuelUsedLiters: number | null
  actualBestLapMs: number | null
  notes: string | null
}

/** The recorded data of a pit stop. */
export type PitStopDraft = {
  actualStartTime: string
  actualEndTime: string | null
  wasRefueling: boolean
  refuelAmountLiters: number | null
  wasFrontTireChange: boolean
  wasRearTireChange: boolean
  wasBrakeService: boolean
  wasDiscChange: boolean
  actualTasks: string[] | null
  /** As entered: the `uniqueID` of a tire, or any text. */
  newFrontTireId: string | null
  newRearTireId: string | null
  notes: string | null
  issues: string | null
}

export type StintFact = { id: string } & StintDraft
export type PitStopFact = { id: string } & PitStopDraft

/**
 * The recorded facts of a race, sorted by time. All other figures are computed from them and the plan,
 * see `pitWall.ts`.
 */
export type RaceFacts = { stints: StintFact[]; pitStops: PitStopFact[] }

/** When the button was pressed, if the request is sent later, for example after a lost connection. */
export type Pressed = { pressedAt?: string }

export type StintStart = Pressed & {
  riderId?: string
  /** If there is no `riderId`, the rider of this planned stint is used. */
  plannedStintId?: string
}

/** Ends the stint that was running at `pressedAt`. */
export type StintResults = Pressed &
  Partial<Omit<StintDraft, 'actualEndTime' | 'actualLaps'>> & {
    actualEndTime?: string
    actualLaps: number
  }

/** Ends the pit stop that was running at `pressedAt`. */
export type PitStopResults = Pressed &
  Partial<Omit<PitStopDraft, 'actualEndTime'>> & { actualDurationSeconds: number }

/** When a race started, and how long it takes. It may be cut short. */
export type RaceTimes = { actualStartTime: string; raceDurationMinutes: number }

/**
 * Corrects a fact, or the times of the race. `was`: the old values that the user saw. If somebody else has changed them since,
 * the correction is refused (optimistic locking).
 */
export type Correction<Draft> = Partial<Draft> & { was?: Partial<Draft> }

/** A fact that was not recorded during the race and is added later. */
export type Forgotten<Draft extends { actualStartTime: string }> = Partial<Draft> &
  Pick<Draft, 'actualStartTime'>
