import type { EnduranceRacePhase, EnduranceRaceSummary } from '@/contract/enduranceRaces'
import type { Texts } from '../lib/language'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { demand, type Membership, type Memberships } from '../teams/membership'
import type { RaceStore } from './raceStore'
import { texts } from './texts'

/** Why something cannot be done with a race now. */
const standing: Record<EnduranceRacePhase, Texts> = {
  PLANNING: texts.raceUnplanned,
  PRE_RACE: texts.racePlanned,
  IN_PROGRESS: texts.raceRunning,
  COMPLETED: texts.raceOver,
  ARCHIVED: texts.raceArchived,
}

export type RaceDesk = ReturnType<typeof raceDesk>

/** Who may see and who may run which race; each step has its phases. */
export function raceDesk(memberships: Memberships, races: RaceStore) {
  /** To people of other teams a race does not exist. */
  function find(userId: string, id: string): { member: Membership; race: EnduranceRaceSummary } {
    const member = memberships.of(userId)
    const race = member && races.find(member.teamId, id)
    if (!race) throw new Refusal(404, sharedTexts.raceNotFound)
    demand(member, 'canViewRaceStrategy')
    return { member, race }
  }

  return {
    see: find,

    toChange(userId: string, id: string, ...phases: EnduranceRacePhase[]) {
      const found = find(userId, id)
      demand(found.member, 'canEditRaceStrategy')
      if (!phases.includes(found.race.phase)) throw new Refusal(409, standing[found.race.phase])
      return found
    },

    /** The whole race as it stands now. */
    open(userId: string, id: string) {
      return races.withCourse(find(userId, id).race)
    },
  }
}
