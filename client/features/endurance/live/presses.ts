import type { EnduranceRace } from '@/contract/enduranceRaces'
import type {
  PitStopDraft,
  PitStopFact,
  PitStopResults,
  Pressed,
  StintDraft,
  StintFact,
  StintResults,
  StintStart,
} from '@/contract/raceFacts'
import { leftAt } from '@/contract/raceAhead'
import { isRunning, lengthMs } from '@/contract/raceClocks'
import { enduranceRaceService } from '../enduranceRaceService'

type Said =
  | { action: 'startStint'; body: StintStart & { riderId: string } }
  | { action: 'endStint'; body: StintResults }
  | { action: 'startPitStop'; body: Pressed }
  | { action: 'endPitStop'; body: PitStopResults }

/** An entry made with a button on the live screen, with the time of the click. */
export type Press = Said & { body: Required<Pressed> }

/** An entry in the offline queue. */
export type QueuedPress = Press & {
  raceId: string
  key: string
  /** True after an attempt failed because the device is offline. */
  isDelayed?: boolean
  /** The server's error message, if it refused the entry after a delay. */
  refusal?: string
}

/** Idempotent: an entry with the same key is saved only once, however often it is sent. */
export function sendPress({ raceId, key, ...press }: QueuedPress): Promise<EnduranceRace> {
  switch (press.action) {
    case 'startStint':
      return enduranceRaceService.startStint(raceId, press.body, key)
    case 'endStint':
      return enduranceRaceService.endStint(raceId, press.body, key)
    case 'startPitStop':
      return enduranceRaceService.startPitStop(raceId, press.body, key)
    case 'endPitStop':
      return enduranceRaceService.endPitStop(raceId, press.body, key)
  }
}

/** Rider and start time are sent only if they were corrected in the dialog. */
export function stintEnd(draft: StintDraft, shown: StintFact, pressedAt: string): Press {
  const { riderId, actualStartTime, actualEndTime, actualLaps, ...results } = draft
  const corrected = {
    ...(riderId !== shown.riderId && { riderId }),
    ...(actualStartTime !== shown.actualStartTime && { actualStartTime }),
  }
  const end = { actualEndTime: actualEndTime ?? pressedAt, actualLaps: actualLaps ?? 0 }
  return { action: 'endStint', body: { ...results, ...corrected, ...end, pressedAt } }
}

export function pitStopEnd(draft: PitStopDraft, shown: PitStopFact, pressedAt: string): Press {
  const { actualStartTime, actualEndTime: _, ...work } = draft
  const actualDurationSeconds = Math.floor(lengthMs(draft, Date.parse(pressedAt)) / 1000)
  const corrected = actualStartTime !== shown.actualStartTime && { actualStartTime }
  return {
    action: 'endPitStop',
    body: { ...work, ...corrected, actualDurationSeconds, pressedAt },
  }
}

export const noStint: Omit<StintFact, 'id' | 'riderId' | 'actualStartTime'> = {
  actualEndTime: null,
  actualLaps: null,
  actualFuelUsedLiters: null,
  actualBestLapMs: null,
  notes: null,
}

export const noPitStop: Omit<PitStopFact, 'id' | 'actualStartTime'> = {
  actualEndTime: null,
  wasRefueling: false,
  refuelAmountLiters: null,
  wasFrontTireChange: false,
  wasRearTireChange: false,
  wasBrakeService: false,
  wasDiscChange: false,
  actualTasks: null,
  newFrontTireId: null,
  newRearTireId: null,
  notes: null,
  issues: null,
}

/** Optimistic update: the race with an entry that the server has not confirmed yet. */
export function withPress(race: EnduranceRace, press: Press): EnduranceRace {
  const { stints, pitStops } = race.facts
  const { pressedAt } = press.body
  const facts = (changes: Partial<EnduranceRace['facts']>) => ({
    ...race,
    facts: { stints, pitStops, ...changes },
  })
  switch (press.action) {
    case 'startStint': {
      if (stints.some(isRunning)) return race // the server has saved the entry, but its reply was lost
      const { riderId } = press.body
      const started = { id: pressedAt, riderId, actualStartTime: leftAt(race, pressedAt) }
      return facts({ stints: [...stints, { ...noStint, ...started }] })
    }
    case 'endStint': {
      const { pressedAt: _, ...results } = press.body
      const end = { actualEndTime: pressedAt, ...results }
      return facts({
        stints: stints.map((stint) => (isRunning(stint) ? { ...stint, ...end } : stint)),
      })
    }
    case 'startPitStop':
      if (pitStops.some(isRunning)) return race
      return facts({
        pitStops: [...pitStops, { ...noPitStop, id: pressedAt, actualStartTime: pressedAt }],
      })
    case 'endPitStop': {
      const { pressedAt: _, actualDurationSeconds: seconds, ...work } = press.body
      const ended = (stop: PitStopFact) => {
        const start = work.actualStartTime ?? stop.actualStartTime
        const actualEndTime = new Date(Date.parse(start) + seconds * 1000).toISOString()
        return { ...stop, ...work, actualEndTime }
      }
      return facts({ pitStops: pitStops.map((stop) => (isRunning(stop) ? ended(stop) : stop)) })
    }
  }
}
