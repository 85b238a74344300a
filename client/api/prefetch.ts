import { requestHeaders } from './requestHeaders'
import { type Answer, type ApiRequest, send } from './send'

/** Replies that were requested while the application was still loading. */
const answers = new Map<string, Promise<Answer | undefined>>()

/** The key of a reply: it depends on the user, the language and the chosen rider. */
const keyOf = ({ path, rider }: ApiRequest) => JSON.stringify([path, requestHeaders(rider)])

/** True until the first screen has loaded or something was written. */
let isStarting = true

/** Requests what the first screen will need. Failures are ignored: the screen makes the request again. */
export async function prefetch(path: string, timeout = 30_000) {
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

/** Returns a prefetched reply, also a pending one. Each is used only once. */
export function takePrefetched(request: ApiRequest) {
  const key = keyOf(request)
  const answer = answers.get(key)
  answers.delete(key)
  return answer
}

/** Drops all prefetched replies. Later reads, and reads after a write, need current data. */
export function forgetPrefetched() {
  isStarting = false
  answers.clear()
}
