import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { demand, type Memberships } from './membership'

/** Who may view and who may edit a race of a team. Sprint and endurance races share these rules. */
export function raceAccess<Race>(
  memberships: Memberships,
  find: (teamId: string, id: string) => Race | undefined,
) {
  /** A race of another team is answered with 404, like one that does not exist. */
  function see(userId: string, id: string) {
    const member = memberships.of(userId)
    const race = member && find(member.teamId, id)
    if (!race) throw new Refusal(404, sharedTexts.notInTeam)
    demand(member, 'canViewRaceStrategy')
    return { member, race }
  }

  function toChange(userId: string, id: string) {
    const found = see(userId, id)
    demand(found.member, 'canEditRaceStrategy')
    return found
  }

  return { see, toChange }
}
