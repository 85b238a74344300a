/*
 * Connects the HTTP routes for endurance races to the race store. Access is settled first in every
 * handler, because the store checks no rights itself. Changes to a race or its riders name
 * PLANNING as the phase they need, archiving names COMPLETED and unarchiving ARCHIVED. Handlers
 * that create or change a race answer with the race read anew.
 */
import type { EnduranceRacesApi } from '@/contract/enduranceRaces'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { demand } from '../teams/membership'
import { raceDraft, riderDraft } from './raceFields'
import type { RaceParts } from './raceParts'
import { texts } from './texts'

export const raceRoutes = ({
  memberships,
  races,
  raceAccess,
}: RaceParts): Handlers<EnduranceRacesApi> => ({
  'GET /endurance-races': {
    run({ user, query }) {
      const member = memberships.of(user.id)
      // Someone without a team gets an empty list, while creating a race is refused with 403.
      if (!member) return []
      demand(member, 'canViewRaceStrategy')
      return races.list(member.teamId, query.includeArchived === 'true')
    },
  },
  'POST /endurance-races': {
    body: raceDraft,
    run({ user, body }) {
      const member = memberships.of(user.id)
      if (!member) throw new Refusal(403, texts.notInTeamYet)
      demand(member, 'canEditRaceStrategy')
      // The store's add returns the id of the new race, which open then reads in full.
      return raceAccess.open(user.id, races.add(member, body))
    },
  },
  'GET /endurance-races/:id': { run: ({ user, params }) => raceAccess.open(user.id, params.id) },
  'PATCH /endurance-races/:id': {
    body: raceDraft.partial(),
    run({ user, params, body }) {
      const { member, race } = raceAccess.toChange(user.id, params.id, 'PLANNING')
      // The race as it was goes along, so that the store can tell whether the track is a new one.
      races.change(member, race, body)
      return raceAccess.open(user.id, params.id)
    },
  },
  'DELETE /endurance-races/:id': {
    run({ user, params }) {
      raceAccess.toChange(user.id, params.id, 'PLANNING')
      races.remove(params.id)
      return { id: params.id }
    },
  },
  'PUT /endurance-races/:id/archive': {
    run({ user, params }) {
      raceAccess.toChange(user.id, params.id, 'COMPLETED')
      races.enter(params.id, 'ARCHIVED')
      return raceAccess.open(user.id, params.id)
    },
  },
  'PUT /endurance-races/:id/unarchive': {
    run({ user, params }) {
      raceAccess.toChange(user.id, params.id, 'ARCHIVED')
      races.enter(params.id, 'COMPLETED')
      return raceAccess.open(user.id, params.id)
    },
  },
  'POST /endurance-races/:id/riders': {
    body: riderDraft,
    run({ user, params, body }) {
      const { member } = raceAccess.toChange(user.id, params.id, 'PLANNING')
      return races.addRider(member.teamId, params.id, body)
    },
  },
  'DELETE /endurance-races/:id/riders/:raceRiderId': {
    run({ user, params }) {
      raceAccess.toChange(user.id, params.id, 'PLANNING')
      // The race id is passed too, so a rider entry that belongs to another race is not deleted.
      races.removeRider(params.id, params.raceRiderId)
      return { id: params.raceRiderId }
    },
  },
})
