/*
 * Sends questions and analysis requests to the coach and checks whether it can be reached, with
 * React Query hooks around each call. Failed requests are logged and thrown again, with a readable
 * message if the server is unavailable. The health check turns failures into an ordinary result,
 * so its readers look at the content of the result and not at an error.
 */
import { useMutation, useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'
import { complain } from '@/client/api/log'
import { Unavailable } from '@/client/api/send'
import type { AiCoachHealth, AiCoachQuery } from '@/contract/aiCoach'

/**
 * The coach is starting or under maintenance. The server's own message is too technical to show.
 */
export class CoachUnavailable extends Error {
  /**
   * The original error is kept as `cause`, so the technical details are still there for debugging.
   */
  constructor(cause: unknown) {
    super('AI Racing Coach is currently unavailable. Please try again later.', { cause })
  }
}

/**
 * Returns `never`, so a `catch` that ends here adds nothing to the result type of its request.
 * Errors other than `Unavailable` pass through unchanged and keep their own message.
 */
function explained(error: unknown, what: string): never {
  complain(what, error)
  if (error instanceof Unavailable) throw new CoachUnavailable(error)
  throw error
}

/**
 * Anything thrown that is not an `Error` gives an empty text, which makes the health check use its
 * general message.
 */
const messageOf = (error: unknown) => (error instanceof Error ? error.message : '')

/**
 * Questions are answered asynchronously: the reply only names the conversation in which the answer
 * will appear.
 */
export const aiCoachService = {
  analyzeSession: ({ sessionId, locale }: { sessionId: string; locale: string }) =>
    call('POST /ai-coach/analyze/:sessionId', { params: { sessionId }, body: { locale } })
      .then((answer) => accepted(answer, 'Failed to start AI analysis'))
      .catch((error: unknown) => explained(error, 'Failed to request AI analysis:')),

  ask: (body: AiCoachQuery) =>
    call('POST /ai-coach/query', { body, timeout: 180_000 })
      .then((answer) => accepted(answer, 'Failed to submit query'))
      .catch((error: unknown) => explained(error, 'Failed to submit AI Coach query:')),

  /** Never rejects: a coach that can't be reached counts as offline. */
  health: (): Promise<AiCoachHealth> =>
    call('GET /ai-coach/health', { timeout: 5_000 }).then(
      ({ data }) => data,
      (error: unknown) => {
        complain('AI Coach health check failed:', error)
        return {
          success: false,
          status: 'unhealthy',
          aiServerUrl: '',
          aiServerStatus: 'offline',
          message: messageOf(error) || 'Health check failed',
        }
      },
    ),
}

export const useAiSessionAnalysis = () => useMutation({ mutationFn: aiCoachService.analyzeSession })

export const useAiCoachQuery = () => useMutation({ mutationFn: aiCoachService.ask })

/**
 * Asks again every 60 seconds while enabled, so a warning disappears by itself once the coach is
 * back.
 */
export const useAiCoachHealth = ({ enabled = true } = {}) =>
  useQuery({
    queryKey: ['ai-coach', 'health'],
    queryFn: aiCoachService.health,
    refetchInterval: 60_000,
    retry: false,
    enabled,
  })

/**
 * Also false while the first check is still running. To tell "not known yet" from "offline", check
 * first whether `health` is defined.
 */
export const isAvailable = (health: AiCoachHealth | undefined) =>
  health?.success === true && health.aiServerStatus === 'online'
