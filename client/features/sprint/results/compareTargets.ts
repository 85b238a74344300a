import type { SprintRace, SprintRaceRider } from '@/contract/sprintRaces'

type Figure = number | null | undefined

export type Outcome = 'beaten' | 'met' | 'missed'

/** `reached` and the outcome are undefined until there is a result. */
export type Comparison = {
  target: number
  reached?: number
  outcome?: Outcome
  difference?: string
}

/** Lower is better, for both positions and times. */
export function compare(target: Figure, reached: Figure): Comparison | undefined {
  if (!target) return undefined
  if (!reached) return { target }
  const gained = target - reached
  if (gained === 0) return { target, reached, outcome: 'met', difference: '0' }
  return {
    target,
    reached,
    outcome: gained > 0 ? 'beaten' : 'missed',
    difference: gained > 0 ? `+${gained}` : String(gained),
  }
}

export const mainRiderOf = (riders: SprintRaceRider[]) =>
  riders.find(({ isMainRider }) => isMainRider)

type Race = Pick<
  SprintRace,
  | 'targetQualifyingPosition'
  | 'targetRacePosition'
  | 'actualQualifyingPosition'
  | 'actualFinishPosition'
>
type Main = Pick<SprintRaceRider, 'qualifyingPosition' | 'finishPosition'>

/**
 * Compares all targets of a race with its results. A target that is met exactly counts as met, not
 * as beaten.
 */
export function compareTargets(race: Race, main?: Main) {
  const qualified = race.actualQualifyingPosition || main?.qualifyingPosition
  const finished = race.actualFinishPosition || main?.finishPosition
  const qualifying = compare(race.targetQualifyingPosition, qualified)
  const finish = compare(race.targetRacePosition, finished)
  const set = [qualifying, finish].filter((target) => target !== undefined)
  const beaten = set.filter(({ outcome }) => outcome === 'beaten').length
  return {
    hasResults: !!(qualified || finished),
    qualifying,
    finish,
    set: set.length,
    beaten,
    rate: set.length ? Math.round((beaten / set.length) * 100) : 0,
  }
}
