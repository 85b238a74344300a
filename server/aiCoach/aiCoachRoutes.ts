/*
 * Takes questions to the coach over HTTP and returns the id of a conversation, not the advice
 * itself. Both POST routes end in `coach.ask`: one builds a fixed lap analysis question from a
 * session id, the other passes on a body of the shape that `query` describes. The health route
 * returns constants.
 */
import { z } from 'zod'
import { type AiCoachApi, aiCoachCategories } from '@/contract/aiCoach'
import { eventPhases } from '@/contract/events'
import { givenId } from '../lib/givenId'
import { message } from '../lib/checked'
import type { Handlers } from '../lib/routes'
import type { Coach } from './coach'
import { texts } from './texts'

const locale = z.string().max(35)

/**
 * `entityId`, `customQuestion` and `parameters` must be sent even when they are null.
 * `sourceEventId` may be null or left out, while `phase` may be left out but not be null.
 */
const query = z.object({
  category: z.enum(aiCoachCategories),
  entityId: givenId.nullable(),
  questionTemplate: z.string().max(100),
  customQuestion: z.string().max(2000, message(texts.questionTooLong)).nullable(),
  parameters: z.object({ focusCorners: z.array(z.int().min(1).max(99)).max(3) }).nullable(),
  sourceEventId: givenId.nullish(),
  locale,
  phase: z.enum(eventPhases).optional(),
})

const perMinute = 30

export const aiCoachRoutes = (coach: Coach): Handlers<AiCoachApi> => ({
  'POST /ai-coach/analyze/:sessionId': {
    perMinute,
    body: z.object({ locale }),
    run({ user, chosenRiderId, params, body }) {
      const start = performance.now()
      const conversationId = coach.ask(
        { user, chosenRiderId },
        {
          category: 'session',
          entityId: params.sessionId,
          questionTemplate: 'analyze_laps',
          customQuestion: null,
          parameters: null,
          locale: body.locale,
        },
        true,
      )
      // `performance.now()` counts in milliseconds, so 12 ms become 0.012 seconds. The span covers
      // just the call of `ask`.
      const processingTime = (performance.now() - start) / 1000
      return {
        success: true,
        conversationId,
        message: 'The analysis is on its way',
        processingTime,
      }
    },
  },
  'POST /ai-coach/query': {
    perMinute,
    body: query,
    run({ user, chosenRiderId, body }) {
      const conversationId = coach.ask({ user, chosenRiderId }, body)
      const redirectTo = `/messages?conversationId=${conversationId}`
      return { success: true, conversationId, redirectTo }
    },
  },
  'GET /ai-coach/health': {
    run: () => ({
      success: true,
      status: 'healthy',
      aiServerUrl: '',
      aiServerStatus: 'online', // without a text model, answers are computed from the rider's records
      message: 'The coach is ready',
    }),
  },
})
