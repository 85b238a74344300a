import type {
  SprintRace,
  SprintRaceDraft,
  SprintRaceRider,
  SprintRiderDraft,
} from '@/contract/sprintRaces'
import type { Access, FamilyName } from '../lib/access'
import { Refusal } from '../lib/refusal'
import type { Caller } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { demand, type Memberships } from '../teams/membership'
import type { SprintRaceStore } from './sprintRaceStore'
import { texts } from './texts'

/** What a rider brings to a race, and whose family it is of. */
const equipment = {
  motorcycleId: 'motorcycles',
  setupId: 'setups',
  frontTireId: 'tires',
  rearTireId: 'tires',
} as const

export function checkLength({ numberOfLaps, raceDuration }: Partial<SprintRaceDraft>) {
  if (!numberOfLaps === !raceDuration) throw new Refusal(400, texts.lapsOrDuration)
}

export type SprintParts = { memberships: Memberships; sprintRaces: SprintRaceStore; access: Access }

/** Who may see and who may change which race, and what he may name in it. */
export function raceOffice({ memberships, sprintRaces: races, access }: SprintParts) {
  /** To people of other teams a race does not exist. */
  function see(user: Caller, id: string | undefined) {
    const member = memberships.of(user.id)
    const race = member && id && races.find(member.teamId, id)
    if (!race) throw new Refusal(404, sharedTexts.raceNotFound)
    demand(member, 'canViewRaceStrategy')
    return { member, race }
  }

  function toChange(user: Caller, id: string | undefined) {
    const found = see(user, id)
    demand(found.member, 'canEditRaceStrategy')
    return found.race
  }

  function demandPreparation({ phase }: SprintRace) {
    if (phase !== 'PREPARATION') throw new Refusal(409, texts.onlyResultsChange)
  }

  /** A record that the caller cannot read would tell its name through the race. */
  function checkReadable(user: Caller, family: FamilyName, id: string) {
    try {
      access.ownerFor({ user, family, need: 'read', record: { id, family } })
    } catch {
      throw new Refusal(400, texts.chooseOwnOrShared)
    }
  }

  /** What somebody else chose from his own stays as it is. */
  function checkRace(
    user: Caller,
    teamId: string,
    draft: Partial<SprintRaceDraft>,
    old?: SprintRace,
  ) {
    const { trackId, calendarEventId } = draft
    if (trackId && trackId !== old?.trackId) checkReadable(user, 'tracks', trackId)
    if (calendarEventId && !races.hasEvent(teamId, calendarEventId))
      throw new Refusal(400, sharedTexts.eventNotOfTeam)
  }

  function checkRider(
    user: Caller,
    teamId: string,
    draft: Partial<SprintRiderDraft>,
    old?: SprintRaceRider,
  ) {
    const { riderId } = draft
    if (riderId && riderId !== old?.riderId && !races.hasMember(teamId, riderId))
      throw new Refusal(400, sharedTexts.ridersMustBeMembers)
    for (const [name, family] of Object.entries(equipment)) {
      const member = name as keyof typeof equipment // its own names
      const id = draft[member]
      if (id && id !== old?.[member]) checkReadable(user, family, id)
    }
  }

  return { see, toChange, demandPreparation, checkRace, checkRider }
}
