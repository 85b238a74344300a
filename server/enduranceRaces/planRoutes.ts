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
import type { RaceParts } from './races'
import { texts } from './texts'

const percent = z.number().min(0).max(100)
const calculation = z.object({
  benchmarkSessionId: givenId.optional(),
  weatherConditions: z
    .object({ dryPercent: percent, dampPercent: percent, wetPercent: percent })
    .optional(),
})
const name = z.object({
  name: z
    .string(message(texts.planNameRequired))
    .trim()
    .min(1, message(texts.planNameRequired))
    .max(200, message(sharedTexts.nameTooLong)),
})

export const settingsOf = ({ strategyNotes }: EnduranceRaceSummary) =>
  fillStrategy(storedStrategy(strategyNotes))

/** The race as the planner takes it. */
export const toPlan = (race: EnduranceRaceSummary) => ({
  durationMs: race.raceDurationMinutes * 60_000,
  trackLengthKm: race.trackLengthKm,
  riders: race.riders,
  settings: settingsOf(race),
})

export function planRoutes(parts: RaceParts): Handlers<RacePlanApi> {
  const { database, races, plans, desk } = parts

  /** The plan goes, and with it the word that it was good. */
  function planAnew(userId: string, id: string) {
    transaction(database, () => {
      plans.drop(id)
      races.enter(id, 'PLANNING', { isBenchmarkApproved: false })
    })
    return desk.open(userId, id)
  }

  return {
    'POST /endurance-races/:id/calculate-stints': {
      body: calculation,
      run({ user, params, body }) {
        const { race } = desk.toChange(user.id, params.id, 'PLANNING')
        const riders = withBenchmark(parts, user, race.riders, body.benchmarkSessionId)
        const plan = planRace({ ...toPlan(race), riders, weather: body.weatherConditions })
        transaction(database, () => {
          plans.replace(race.id, plan, Date.parse(race.raceDate))
          races.enter(race.id, 'PRE_RACE', { isBenchmarkApproved: false })
        })
        return desk.open(user.id, race.id)
      },
    },
    'POST /endurance-races/:id/approve-benchmark': {
      run({ user, params }) {
        desk.toChange(user.id, params.id, 'PRE_RACE')
        if (plans.stintsOf(params.id).some(({ riderId }) => !riderId))
          throw new Refusal(409, texts.riderOfPlanLeft)
        races.enter(params.id, 'PRE_RACE', { isBenchmarkApproved: true })
        return desk.open(user.id, params.id)
      },
    },
    'POST /endurance-races/:id/reject-benchmark': {
      run({ user, params }) {
        desk.toChange(user.id, params.id, 'PRE_RACE')
        return planAnew(user.id, params.id)
      },
    },
    'DELETE /endurance-races/:id/delete-stints': {
      run({ user, params }) {
        desk.toChange(user.id, params.id, 'PLANNING', 'PRE_RACE')
        return planAnew(user.id, params.id)
      },
    },
    'GET /endurance-races/:id/planned-stints': {
      run: ({ user, params }) => plans.stintsOf(desk.see(user.id, params.id).race.id),
    },
    'GET /endurance-races/:id/pit-stops/planned': {
      run: ({ user, params }) => ({
        pitStops: plans.pitStopsOf(desk.see(user.id, params.id).race.id),
      }),
    },
    'GET /endurance-races/:id/saved-plans': {
      run: ({ user, params }) => plans.saved(desk.see(user.id, params.id).race.id),
    },
    'POST /endurance-races/:id/saved-plans': {
      body: name,
      run({ user, params, body }) {
        const { race } = desk.toChange(user.id, params.id, 'PRE_RACE')
        return plans.save(race.id, body.name, settingsOf(race))
      },
    },
    'DELETE /endurance-races/:id/saved-plans/:planId': {
      run({ user, params }) {
        desk.toChange(user.id, params.id, 'PLANNING', 'PRE_RACE')
        plans.remove(params.id, params.planId)
        return { id: params.planId }
      },
    },
    'POST /endurance-races/:id/saved-plans/:planId/apply': {
      run({ user, params }) {
        const { race } = desk.toChange(user.id, params.id, 'PLANNING', 'PRE_RACE')
        const riderIds = race.riders.map(({ riderId }) => riderId)
        transaction(database, () => {
          const settings = plans.apply(race.id, params.planId, riderIds)
          const strategyNotes = strategyText({ ...settings, notes: notesOf(race.strategyNotes) })
          races.enter(race.id, 'PRE_RACE', { isBenchmarkApproved: false, strategyNotes })
        })
        return desk.open(user.id, race.id)
      },
    },
  }
}

/** The average lap of a session that the caller may read stands for the dry time of its rider. */
function withBenchmark(
  { access, sessions }: RaceParts,
  user: Caller,
  riders: EnduranceRaceRider[],
  id?: string,
) {
  if (!id) return riders
  const family = 'sessions'
  const owner = access.ownerFor({ user, family, need: 'read', record: { id, family } })
  const laps = sessions.laps(owner, id)
  if (!laps.length) throw new Refusal(400, texts.noLaps)
  const averageLapTimeMs = laps.reduce((sum, { time }) => sum + time, 0) / laps.length
  return riders.map((rider) =>
    rider.riderId === owner.id ? { ...rider, averageLapTimeMs } : rider,
  )
}
