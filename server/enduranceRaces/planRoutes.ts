/*
 * Handles the requests that make, approve, drop, save and apply the plan of an endurance race.
 * Each handler first goes through `raceAccess`, with `see` for reading and `toChange` for
 * changing, the latter with the phases the request is meant for. Calculating or applying a plan
 * moves the race to PRE_RACE, and dropping it moves the race back to PLANNING. Plan and phase are
 * written in one transaction, and most changes answer with the race as opened afterwards.
 */
import { z } from 'zod'
import type {
  EnduranceRaceRider,
  EnduranceRaceSummary,
  RacePlanApi,
} from '@/contract/enduranceRaces'
import { fillStrategy, notesOf, storedStrategy, strategyText } from '@/contract/strategyConfig'
import { message } from '../lib/checked'
import { transaction } from '../lib/database'
import { givenId } from '../lib/givenId'
import { Refusal } from '../lib/refusal'
import type { Caller, Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { planRace } from './planner'
import type { RaceParts } from './raceParts'
import { texts } from './texts'

const percent = z.number().min(0).max(100)
/**
 * Both fields may be left out. The riders then keep their own lap times, and the planner gets no
 * weather.
 */
const calculation = z.object({
  benchmarkSessionId: givenId.optional(),
  weatherConditions: z
    .object({ dryPercent: percent, dampPercent: percent, wetPercent: percent })
    .optional(),
})
/**
 * Trimming comes before the length checks, so a name of blanks counts as empty, and blanks at the
 * ends do not count towards the 200 characters. A missing name gets the same message as an empty
 * one.
 */
const name = z.object({
  name: z
    .string(message(texts.planNameRequired))
    .trim()
    .min(1, message(texts.planNameRequired))
    .max(200, message(sharedTexts.nameTooLong)),
})

/**
 * The settings are stored within the text of `strategyNotes`, together with the notes;
 * `fillStrategy` completes what was stored.
 */
export const settingsOf = ({ strategyNotes }: EnduranceRaceSummary) =>
  fillStrategy(storedStrategy(strategyNotes))

/** The input for `planRace`. */
export const toPlan = (race: EnduranceRaceSummary) => ({
  durationMs: race.raceDurationMinutes * 60_000,
  trackLengthKm: race.trackLengthKm,
  riders: race.riders,
  settings: settingsOf(race),
})

export function planRoutes(parts: RaceParts): Handlers<RacePlanApi> {
  const { database, races, plans, raceAccess } = parts

  /** Deletes the plan and the approval of its benchmark. */
  function dropPlan(userId: string, id: string) {
    // Both writes belong together: with only the first, the race would stay in PRE_RACE without a
    // plan to follow.
    transaction(database, () => {
      plans.drop(id)
      races.enter(id, 'PLANNING', { isBenchmarkApproved: false })
    })
    return raceAccess.open(userId, id)
  }

  return {
    'POST /endurance-races/:id/calculate-stints': {
      body: calculation,
      run({ user, params, body }) {
        // Only PLANNING is given here, so a race that already has a plan goes back through a
        // rejection or deletion first.
        const { race } = raceAccess.toChange(user.id, params.id, 'PLANNING')
        const riders = withBenchmark(parts, user, race.riders, body.benchmarkSessionId)
        // The riders come after the spread so that the benchmark time replaces the stored one.
        // Planning can throw, and it runs before the transaction, so a refused race has nothing
        // written.
        const plan = planRace({ ...toPlan(race), riders, weather: body.weatherConditions })
        transaction(database, () => {
          plans.replace(race.id, plan, Date.parse(race.raceDate))
          races.enter(race.id, 'PRE_RACE', { isBenchmarkApproved: false })
        })
        return raceAccess.open(user.id, race.id)
      },
    },
    'POST /endurance-races/:id/approve-benchmark': {
      run({ user, params }) {
        raceAccess.toChange(user.id, params.id, 'PRE_RACE')
        // A stint whose rider's account was deleted comes back with an empty id, and such a plan
        // cannot be approved.
        if (plans.stintsOf(params.id).some(({ riderId }) => !riderId))
          throw new Refusal(409, texts.riderOfPlanLeft)
        // The phase stays as it is; only the approval changes.
        races.enter(params.id, 'PRE_RACE', { isBenchmarkApproved: true })
        return raceAccess.open(user.id, params.id)
      },
    },
    'POST /endurance-races/:id/reject-benchmark': {
      run({ user, params }) {
        raceAccess.toChange(user.id, params.id, 'PRE_RACE')
        return dropPlan(user.id, params.id)
      },
    },
    'DELETE /endurance-races/:id/delete-stints': {
      run({ user, params }) {
        raceAccess.toChange(user.id, params.id, 'PLANNING', 'PRE_RACE')
        return dropPlan(user.id, params.id)
      },
    },
    'GET /endurance-races/:id/planned-stints': {
      run: ({ user, params }) => plans.stintsOf(raceAccess.see(user.id, params.id).race.id),
    },
    'GET /endurance-races/:id/pit-stops/planned': {
      run: ({ user, params }) => ({
        pitStops: plans.pitStopsOf(raceAccess.see(user.id, params.id).race.id),
      }),
    },
    'GET /endurance-races/:id/saved-plans': {
      run: ({ user, params }) => plans.saved(raceAccess.see(user.id, params.id).race.id),
    },
    'POST /endurance-races/:id/saved-plans': {
      body: name,
      run({ user, params, body }) {
        // PRE_RACE is entered only after a plan was written, so there is a current plan to copy.
        const { race } = raceAccess.toChange(user.id, params.id, 'PRE_RACE')
        return plans.save(race.id, body.name, settingsOf(race))
      },
    },
    'DELETE /endurance-races/:id/saved-plans/:planId': {
      run({ user, params }) {
        raceAccess.toChange(user.id, params.id, 'PLANNING', 'PRE_RACE')
        plans.remove(params.id, params.planId)
        return { id: params.planId }
      },
    },
    'POST /endurance-races/:id/saved-plans/:planId/apply': {
      run({ user, params }) {
        const { race } = raceAccess.toChange(user.id, params.id, 'PLANNING', 'PRE_RACE')
        transaction(database, () => {
          const settings = plans.apply(race, params.planId)
          // The plan brings its own settings, but the notes are those the race has now. Both share
          // one text, so the notes have to be put back in.
          const strategyNotes = strategyText({ ...settings, notes: notesOf(race.strategyNotes) })
          races.enter(race.id, 'PRE_RACE', { isBenchmarkApproved: false, strategyNotes })
        })
        return raceAccess.open(user.id, race.id)
      },
    },
  }
}

/** Replaces a rider's dry lap time by the average lap of a session, if the user may read that session. */
function withBenchmark(
  { access, sessions }: RaceParts,
  user: Caller,
  riders: EnduranceRaceRider[],
  id?: string,
) {
  // Without a session the riders go to the planner unchanged.
  if (!id) return riders
  const family = 'sessions'
  const owner = access.ownerFor({ user, family, need: 'read', record: { id, family } })
  const laps = sessions.laps(owner, id)
  // This also keeps the average below from dividing by zero.
  if (!laps.length) throw new Refusal(400, texts.noLaps)
  const averageLapTimeMs = laps.reduce((sum, { time }) => sum + time, 0) / laps.length
  // Only the owner of the session gets the new time: laps of 100 000 and 110 000 ms give him 105
  // 000. If he does not ride in this race, nobody's time changes.
  return riders.map((rider) =>
    rider.riderId === owner.id ? { ...rider, averageLapTimeMs } : rider,
  )
}
