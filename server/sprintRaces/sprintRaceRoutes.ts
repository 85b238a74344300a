/*
 * Handles sprint races, their phases and their rider entries for members of a team. Handlers for
 * an existing race first pass through `see` or `toChange`, which yield the race that later steps
 * rely on. Plans can change only in the preparation phase, while results are accepted in any
 * phase. Checks come before the write, and the answer is read from the store again afterwards.
 */
import { z } from 'zod'
import { type SprintRacePhase, sprintRacePhases, type SprintRacesApi } from '@/contract/sprintRaces'
import { message } from '../lib/checked'
import { chosenId } from '../lib/givenId'
import { gathered } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import type { Caller, Handlers } from '../lib/routes'
import { demand } from '../teams/membership'
import { checkLength, sprintRaceAccess, type SprintParts } from './sprintRaceAccess'
import { raceDraft, raceResults, riderDraft, riderResults } from './sprintRaceFields'
import { texts } from './texts'

/**
 * Tells whether an update touches a field of the schema. Null counts as a change, undefined does
 * not: `{ actualFinishPosition: 3 }` names nothing in `raceDraft`, but `{ preRaceNotes: null }`
 * does.
 */
const names = (changes: object, schema: z.ZodObject) =>
  Object.entries(changes).some(([name, value]) => value !== undefined && name in schema.shape)

/** Races belong to the team of the signed-in user: a rider chosen by a mechanic changes nothing here. */
export function sprintRaceRoutes(parts: SprintParts): Handlers<SprintRacesApi> {
  const { memberships, sprintRaces: races } = parts
  const raceAccess = sprintRaceAccess(parts)
  const shown = (user: Caller, id: string) => ({
    success: true,
    sprintRace: raceAccess.see(user.id, id).race,
  })
  // The entry must belong to this race; callers pass an id just added to it or one whose race was
  // looked up.
  const entry = (raceId: string, id: string) => races.ridersOf(raceId).find((row) => row.id === id)!

  return {
    'GET /sprint-races': {
      async run({ user, query }) {
        const member = query.teamId
          ? memberships.in(user.id, query.teamId)
          : memberships.of(user.id)
        // A user without a matching team gets an empty list, not a refusal.
        if (!member) return { success: true, sprintRaces: [] }
        demand(member, 'canViewRaceStrategy')
        return { success: true, sprintRaces: await gathered([races.list(member.teamId, query)]) }
      },
    },
    'POST /sprint-races': {
      body: raceDraft.extend({ teamId: chosenId(message(texts.teamRequired)) }),
      run({ user, body }) {
        const member = memberships.in(user.id, body.teamId)
        demand(member, 'canEditRaceStrategy')
        checkLength(body)
        raceAccess.checkRace(user, member.teamId, body)
        return shown(user, races.add(member.teamId, body))
      },
    },
    'GET /sprint-races/:id': { run: ({ user, params }) => shown(user, params.id) },
    'PUT /sprint-races/:id': {
      body: raceDraft.extend(raceResults.shape).partial(),
      run({ user, params, body }) {
        const { race } = raceAccess.toChange(user.id, params.id)
        // A body with results alone skips these checks, so results can still be entered once the
        // race has begun.
        if (names(body, raceDraft)) {
          raceAccess.demandPreparation(race)
          // Checks the merged race: if 12 laps are stored, sending only a duration of 20 would
          // leave both set and is refused. The same request must set the laps to null.
          checkLength({ ...race, ...body })
          raceAccess.checkRace(user, race.teamId, body, race)
        }
        races.change(race.id, body)
        return shown(user, race.id)
      },
    },
    'PUT /sprint-races/:id/phase': {
      body: z.object({ phase: z.enum(sprintRacePhases, message(texts.noSuchPhase)) }),
      run({ user, params, body }) {
        const { race } = raceAccess.toChange(user.id, params.id)
        // Undefined after the last phase. As the body always holds a valid phase, the comparison
        // below then refuses, just as it refuses staying, skipping or going back.
        const next: SprintRacePhase | undefined =
          sprintRacePhases[sprintRacePhases.indexOf(race.phase) + 1]
        if (body.phase !== next) throw new Refusal(409, texts.onePhaseAtATime)
        races.enter(race.id, next)
        return { success: true }
      },
    },
    'DELETE /sprint-races/:id': {
      run({ user, params }) {
        const { race } = raceAccess.toChange(user.id, params.id)
        // Once past preparation, a race can no longer be deleted.
        if (race.phase !== 'PREPARATION') throw new Refusal(409, texts.begunRaceStays)
        races.remove(race.id)
        return { success: true }
      },
    },
    'GET /sprint-races/:id/riders': {
      run: ({ user, params }) => ({
        success: true,
        riders: races.ridersOf(raceAccess.see(user.id, params.id).race.id),
      }),
    },
    'POST /sprint-races/:id/riders': {
      body: riderDraft,
      run({ user, params, body }) {
        const { race } = raceAccess.toChange(user.id, params.id)
        raceAccess.demandPreparation(race)
        raceAccess.checkRider(user, race.teamId, body)
        return { success: true, rider: entry(race.id, races.addRider(race.id, body)) }
      },
    },
    'PUT /sprint-races/riders/:raceRiderId': {
      body: riderDraft.extend(riderResults.shape).partial(),
      run({ user, params, body }) {
        // The path names only the entry, so its race is looked up first; permission depends on the
        // race.
        const raceId = races.raceOf(params.raceRiderId) ?? ''
        const { race } = raceAccess.toChange(user.id, raceId)
        if (names(body, riderDraft)) {
          raceAccess.demandPreparation(race)
          // The stored entry is passed along so that a rider, motorcycle, setup or tire that stays
          // the same is not checked again.
          raceAccess.checkRider(user, race.teamId, body, entry(race.id, params.raceRiderId))
        }
        races.changeRider(params.raceRiderId, body)
        return { success: true, rider: entry(race.id, params.raceRiderId) }
      },
    },
  }
}
