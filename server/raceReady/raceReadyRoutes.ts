/*
 * Connects the training requests to the store: bodies are checked by zod schemas, the store does
 * the work, and plans are translated on their way out if the query has a `locale`. Generating is
 * the one route that may wait for a text model; its result is handed to the store, which computes
 * a week itself if there is none.
 */
import { z } from 'zod'
import {
  exerciseOutcomes,
  type RaceReadyApi,
  skipReasons,
  type TrainingPlan,
} from '@/contract/raceReady'
import { sharedTexts } from '../lib/sharedTexts'
import type { AskModel } from '../lib/textModel'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { weekByModel } from './planModel'
import { translatePlan } from './translatePlan'
import { trainingProfile } from './trainingFields'
import type { TrainingStore } from './trainingStore'

const longestHistory = 52

const translated = <Plan extends TrainingPlan | null>(
  plan: Plan,
  { locale }: { locale?: string },
) => (locale ? translatePlan(plan, locale) : plan)

/** These routes always use the signed-in user's own data, even if a mechanic works for a rider. */
export const raceReadyRoutes = (
  training: TrainingStore,
  askModel: AskModel | undefined,
): Handlers<RaceReadyApi> => ({
  'GET /race-ready/profile': { run: ({ user }) => ok(training.profile(user.id)) },
  'PUT /race-ready/profile': {
    body: trainingProfile,
    run: ({ user, body }) => ok(training.saveProfile(user.id, body)),
  },
  'GET /race-ready/phase': { run: ({ user, query }) => ok(training.phase(user.id, query.today)) },
  'GET /race-ready/plans/current': {
    // Having no plan this week is a success with `data: null`, not a 404.
    run: ({ user, query }) => ({
      success: true,
      data: translated(training.currentPlan(user.id, query.today), query),
    }),
  },
  'POST /race-ready/plans/generate': {
    body: z.object({ locale: z.string().max(35), today: z.iso.date().optional() }),
    perMinute: 30,
    async run({ user: { id }, body: { locale, today }, write }) {
      // The model is awaited before `write`, whose callback then only makes the synchronous call
      // to the store. If `byModel` is undefined, the default parameter of `generate` plans the
      // week; null would not trigger that default.
      const byModel =
        askModel &&
        (await weekByModel(askModel, training.profile(id), training.planContext(id, locale, today)))
      return write(() => ok(training.generate(id, locale, today, byModel)))
    },
  },
  'GET /race-ready/plans/history': {
    run({ user, query }) {
      const { limit = '10' } = query
      // Digits only, so "0.5" and "-1" are refused; SQLite takes a negative LIMIT as no limit at
      // all. A large number is no error: "100" is cut to 52.
      if (!/^\d+$/.test(limit)) throw new Refusal(400, sharedTexts.unknownValue('limit'))
      const plans = training.plans(user.id, Math.min(Number(limit), longestHistory))
      return ok(plans.map((plan) => translated(plan, query)))
    },
  },
  'PATCH /race-ready/plans/:planId/exercises/:dayIndex/:exerciseIndex': {
    body: z.object({
      status: z.enum(exerciseOutcomes),
      skipReason: z.enum(skipReasons).optional(),
    }),
    run({ user, params, body }) {
      // The indexes arrive as strings and are converted in the store, which throws a 404 if they
      // lead to no exercise of this user's plan.
      training.setOutcome(user.id, params, body)
      return { success: true }
    },
  },
  'GET /race-ready/stats': { run: ({ user, query }) => ok(training.stats(user.id, query.today)) },
})
