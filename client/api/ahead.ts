import { askerHeaders } from './asker'
import { type Answer, type ApiRequest, send } from './send'

/** Answers to what was asked for while the application was still on its way. */
const answers = new Map<string, Promise<Answer | undefined>>()

/** An answer is good only for the same person, in the same language and for the same rider. */
const keyOf = ({ path, rider }: ApiRequest) => JSON.stringify([path, askerHeaders(rider)])

/** Until the first screen is there, and nothing has been written. */
let isStarting = true

/** Asks now for what a screen will read in a moment. A failure is left to the proper request. */
export async function askAhead(path: string, timeout = 30_000) {
  if (!isStarting) return
  const request = { method: 'GET', path, timeout }
  const key = keyOf(request)
  const answer =
    answers.get(key) ??
    send(request).then(
      (reply) => (reply.status < 400 ? reply : undefined),
      () => undefined,
    )
  answers.set(key, answer)
  return answer
}

/** The answer that is on its way or here already, once. */
export function takeAhead(request: ApiRequest) {
  const key = keyOf(request)
  const answer = answers.get(key)
  answers.delete(key)
  return answer
}

/** What is read later, or after something was written, must be the newest. */
export function forgetAhead() {
  isStarting = false
  answers.clear()
}
