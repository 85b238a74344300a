import type { EnduranceRacePhase } from '@/contract/enduranceRaces'
import type { Texts } from '../lib/language'
import { Refusal } from '../lib/refusal'
import type { Memberships } from '../teams/membership'
import { raceAccess } from '../teams/raceAccess'
import type { RaceStore } from './raceStore'
import { texts } from './texts'

/** Why a step is refused in each phase. */
const refusalIn: Record<EnduranceRacePhase, Texts> = {
  PLANNING: texts.raceUnplanned,
  PRE_RACE: texts.racePlanned,
  IN_PROGRESS: texts.raceRunning,
  COMPLETED: texts.raceOver,
  ARCHIVED: texts.raceArchived,
}

/** The rules of `raceAccess`, and in which phases of a race it may be changed. */
export function enduranceRaceAccess(memberships: Memberships, races: RaceStore) {
  const { see, toChange } = raceAccess(memberships, races.find)
  return {
    see,

    toChange(userId: string, id: string, ...phases: EnduranceRacePhase[]) {
      const found = toChange(userId, id)
      if (!phases.includes(found.race.phase)) throw new Refusal(409, refusalIn[found.race.phase])
      return found
    },

    /** The race with its plan, its facts and the figures computed from them. */
    open: (userId: string, id: string) => races.withCourse(see(userId, id).race),
  }
}
