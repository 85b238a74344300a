/*
 * Estimates the stints and the parts used by dividing the race duration by the riders' mean stint.
 */
import type { EnduranceWizardData } from './wizardData'

/** A rough estimate before there is a plan. Ignores pit stops and fuel. */
export function raceEstimate({ riders, raceDurationMinutes, strategy }: EnduranceWizardData) {
  // Without riders the mean would be 0 / 0, and NaN would spread to the results.
  if (riders.length === 0) return { stints: 0, frontTires: 0, rearTires: 0, brakePads: 0 }
  const stamina = riders.reduce((sum, row) => sum + row.stintDurationMinutes, 0) / riders.length
  const stints = Math.ceil(raceDurationMinutes / stamina)
  const { tireStrategy: every } = strategy
  // The added one is the set in use at the start: 14 stints with an interval of 3 give 4 + 1 = 5.
  const sets = (interval: number) => Math.floor(stints / interval) + 1
  return {
    stints,
    frontTires: sets(every.frontChangeInterval),
    rearTires: sets(every.rearChangeInterval),
    brakePads: sets(every.brakePadsInterval),
  }
}
