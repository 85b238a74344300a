import { onTestFinished } from 'vitest'

type Asked = {
  method: string
  /** Relative to the base URL of the API, without the query string. */
  path: string
  headers: Headers
  /** The parsed body, if it is JSON. */
  body?: Record<string, unknown>
}

type Reply = Response | undefined

/**
 * Mocks replies of the server, until the test is over or the returned function is called. Requests for
 * which `reply` returns nothing go on to the server.
 */
export function intercept(reply: (asked: Asked) => Reply | Promise<Reply>) {
  const further = window.fetch
  let isOver = false
  window.fetch = async (url, letter) => {
    const path = typeof url === 'string' && /^\/api([^?]*)/.exec(url)?.[1]
    const asked = path && !isOver && (await reply({ path, ...read(letter) }))
    letter?.signal?.throwIfAborted() // like a real reply after a timeout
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
