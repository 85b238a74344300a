import type { EnduranceRacePhase, EnduranceRaceSummary } from '@/contract/enduranceRaces'
import { Refusal } from '../lib/refusal'
import { demand, type Membership, type Memberships } from '../teams/membership'
import type { RaceStore } from './raceStore'

const words: Record<EnduranceRacePhase, string> = {
  PLANNING: 'while it is being planned',
  PRE_RACE: 'between its plan and its start',
  IN_PROGRESS: 'while it runs',
  COMPLETED: 'once it is over',
  ARCHIVED: 'while it is archived',
}

export type RaceDesk = ReturnType<typeof raceDesk>

/** Who may see and who may run which race; each step has its phases. */
export function raceDesk(memberships: Memberships, races: RaceStore) {
  /** To people of other teams a race does not exist. */
  function find(userId: string, id: string): { member: Membership; race: EnduranceRaceSummary } {
    const member = memberships.of(userId)
    const race = member && races.find(member.teamId, id)
    if (!race) throw new Refusal(404, 'Race not found')
    demand(member, 'canViewRaceStrategy')
    return { member, race }
  }

  return {
    see: find,

    toChange(userId: string, id: string, ...phases: EnduranceRacePhase[]) {
      const found = find(userId, id)
      demand(found.member, 'canEditRaceStrategy')
      if (!phases.includes(found.race.phase))
        throw new Refusal(
          409,
          `This can be done with a race only ${phases.map((phase) => words[phase]).join(' or ')}`,
        )
      return found
    },

    /** The whole race as it stands now. */
    open(userId: string, id: string) {
      return races.withCourse(find(userId, id).race)
    },
  }
}
