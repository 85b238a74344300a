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
import type { Memberships } from '../teams/membership'
import { raceAccess } from '../teams/raceAccess'
import type { SprintRaceStore } from './sprintRaceStore'
import { texts } from './texts'

/** The members of a race entry that name records, and the family of each. */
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

/** The rules of `raceAccess`, and which records of others may be chosen in a race. */
export function sprintRaceAccess({ memberships, sprintRaces: races, access }: SprintParts) {
  const { see, toChange } = raceAccess(memberships, (teamId, id) => races.find(teamId, id))

  function demandPreparation({ phase }: SprintRace) {
    if (phase !== 'PREPARATION') throw new Refusal(409, texts.onlyResultsChange)
  }

  /** The race shows the names of its records, so only those that the caller may read can be chosen. */
  function checkReadable(user: Caller, family: FamilyName, id: string) {
    try {
      access.ownerFor({ user, family, need: 'read', record: { id, family } })
    } catch {
      throw new Refusal(400, texts.chooseOwnOrShared)
    }
  }

  /** Checks only what changed: a record chosen by another member may be hidden from the caller. */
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
      const member = name as keyof typeof equipment // the keys of `equipment`
      const id = draft[member]
      if (id && id !== old?.[member]) checkReadable(user, family, id)
    }
  }

  return { see, toChange, demandPreparation, checkRace, checkRider }
}
