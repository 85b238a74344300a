import { onTestFinished } from 'vitest'

type Asked = {
  method: string
  /** Below the address of the API, without its query. */
  path: string
  headers: Headers
  /** What was sent, if it is JSON. */
  body?: Record<string, unknown>
}

type Reply = Response | undefined

/**
 * Stands between the client and the server until the test is over, or the function that comes back is
 * called: what gets no reply here goes on.
 */
export function intercept(reply: (asked: Asked) => Reply | Promise<Reply>) {
  const further = window.fetch
  let isOver = false
  window.fetch = async (url, letter) => {
    const path = typeof url === 'string' && /^\/api([^?]*)/.exec(url)?.[1]
    const asked = path && !isOver && (await reply({ path, ...read(letter) }))
    letter?.signal?.throwIfAborted() // as a reply that comes too late
    return asked || further(url, letter)
  }
  onTestFinished(() => void (window.fetch = further))
  return () => void (isOver = true)
}

const read = ({ method = 'GET', headers, body }: RequestInit = {}): Omit<Asked, 'path'> => ({
  method,
  headers: new Headers(headers),
  body: typeof body === 'string' ? JSON.parse(body) : undefined,
})
