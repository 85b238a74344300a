/** What is noted of a stint, while it runs or when it is put right. */
export type StintDraft = {
  riderId: string
  actualStartTime: string
  /** None while it runs. */
  actualEndTime: string | null
  actualLaps: number | null
  actualFuelUsedLiters: number | null
  actualBestLapMs: number | null
  notes: string | null
}

/** The same of a pit stop: from when to when the motorcycle stood, and what was done. */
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
  /** As typed: the unique id of a tire, or any other name. */
  newFrontTireId: string | null
  newRearTireId: string | null
  notes: string | null
  issues: string | null
}

export type StintFact = { id: string } & StintDraft
export type PitStopFact = { id: string } & PitStopDraft

/**
 * What happened in a race, in its order. With the start and the plan all its other figures follow from
 * these, see `pitWall.ts`; their numbers are their places.
 */
export type RaceFacts = { stints: StintFact[]; pitStops: PitStopFact[] }

/** When a button was pressed, which may have found no line; without it, now. */
export type Pressed = { pressedAt?: string }

export type StintStart = Pressed & {
  riderId?: string
  /** Names its rider where `riderId` does not. */
  plannedStintId?: string
}

/** Ends the stint that ran when the button was pressed. */
export type StintResults = Pressed &
  Partial<Omit<StintDraft, 'actualEndTime' | 'actualLaps'>> & {
    actualEndTime?: string
    actualLaps: number
  }

/** Ends the pit stop that ran when the button was pressed. */
export type PitStopResults = Pressed &
  Partial<Omit<PitStopDraft, 'actualEndTime'>> & { actualDurationSeconds: number }

/** When a race started, and how long it takes. It may be cut short. */
export type RaceTimes = { actualStartTime: string; raceDurationMinutes: number }

/**
 * A fact put right, or the times of the race. `was` holds what stood in the place of each change: what
 * somebody else has corrected meanwhile is not overwritten unseen.
 */
export type Correction<Draft> = Partial<Draft> & { was?: Partial<Draft> }

/** Something that nobody pressed. */
export type Forgotten<Draft extends { actualStartTime: string }> = Partial<Draft> &
  Pick<Draft, 'actualStartTime'>
