import { isAxiosError } from 'axios'
import { Refused } from '@/client/api/call'

/** What the server wrote into the reply that a failure carries; most carry none. */
export function saidBy(failure: unknown) {
  const reply: unknown = failure instanceof Refused ? failure.reply : replyOf(failure)
  const message = reply && typeof reply === 'object' && 'message' in reply && reply.message
  return typeof message === 'string' && message ? message : undefined
}

const replyOf = (failure: unknown) =>
  isAxiosError<unknown>(failure) ? failure.response?.data : undefined

/** The same, or else the failure's own words. */
export const messageOf = (failure: unknown) =>
  saidBy(failure) || (failure instanceof Error && failure.message) || undefined
