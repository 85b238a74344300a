/*
 * Computes race times in milliseconds from recorded ISO times. Running records have no end, so
 * each calculation takes the current time from its caller, and one `nowMs` must serve a whole
 * result. `clocksOf` finds the running stint and pit stop and turns their lengths into whole
 * seconds.
 */
import type { EnduranceRaceSummary, RaceClocks } from './enduranceRaces'
import type { RaceFacts, StintFact } from './raceFacts'
import { stintLimitMs } from './stintLength'

export const minuteMs = 60_000

type Run = { actualStartTime: string; actualEndTime: string | null }

export const isRunning = ({ actualEndTime }: Run) => !actualEndTime
export const startMs = ({ actualStartTime }: Run) => Date.parse(actualStartTime)
/**
 * A start later than `nowMs` yields a length of 0 for a running record, not a negative one.
 */
export const endMs = (run: Run, nowMs: number) =>
  run.actualEndTime ? Date.parse(run.actualEndTime) : Math.max(startMs(run), nowMs)
export const lengthMs = (run: Run, nowMs: number) => endMs(run, nowMs) - startMs(run)

type Timed = Pick<EnduranceRaceSummary, 'actualStartTime' | 'raceDurationMinutes'>

/**
 * A race without a start time gives NaN, which `finishMs` passes on.
 */
export const beginMs = ({ actualStartTime }: Timed) => Date.parse(actualStartTime ?? '')
export const finishMs = (race: Timed) => beginMs(race) + race.raceDurationMinutes * minuteMs

/** The time on the track until `untilMs`, without the time in the pits. */
export function riddenMs(stint: StintFact, { pitStops }: RaceFacts, untilMs: number) {
  const [from, to] = [startMs(stint), Math.min(endMs(stint, untilMs), untilMs)]
  // Counts only the overlap with the stint: for a stint from minute 0 to 60, a stop from 58 to 63
  // takes off 2 minutes.
  const stoodMs = pitStops.reduce((sum, stop) => {
    const stood = Math.min(to, endMs(stop, untilMs)) - Math.max(from, startMs(stop))
    return sum + Math.max(0, stood)
  }, 0)
  return Math.max(0, to - from - stoodMs)
}

/** At least 1, since 0 means "not running". */
const seconds = (ms: number) => Math.max(1, Math.floor(ms / 1000))

export function clocksOf(facts: RaceFacts, nowMs: number): RaceClocks {
  const [stint, pitStop] = [facts.stints.find(isRunning), facts.pitStops.find(isRunning)]
  const ridden = stint ? riddenMs(stint, facts, nowMs) : 0
  return {
    currentStintElapsed: stint ? seconds(ridden) : 0,
    currentPitStopElapsed: pitStop ? seconds(lengthMs(pitStop, nowMs)) : 0,
    isOverLimit: ridden > stintLimitMs,
  }
}
