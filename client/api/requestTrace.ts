/*
 * Writes each request and its reply to the debug output of `trace`. `send` calls `traceRequest`
 * before the exchange and `traceReply` after parsing the body but before it throws for a status of
 * 500 or more, so server errors are logged too. A network error or a reply that cannot be parsed
 * skips `traceReply`.
 */
import type { Envelope } from '@/contract/api'
import { trace } from './log'

/** Removes one-time tokens from a path. */
const readable = (path: string) => path.replace(/(reset-password|verify-email)\/.+/, '$1/…')

export function traceRequest(method: string, path: string, headers: Record<string, string>) {
  const { Authorization: token, 'X-On-Behalf-Of-Rider': rider } = headers
  trace(`API Request: ${method} ${readable(path)}`)
  trace(token ? 'Token added to request headers' : 'No token available for request')
  if (headers['x-csrf-token']) trace('CSRF token added to request headers')
  if (rider) trace(`Mechanic context header added: X-On-Behalf-Of-Rider = ${rider}`)
}

export function traceReply(path: string, status: number, reply: unknown) {
  trace(`API Response: ${status} ${readable(path)}`)
  if (path.includes('/documents/')) traceImage(reply as Envelope<{ imageData?: unknown }>)
}

/** Logs whether an image is valid Base64, to tell a damaged file from a display error. */
function traceImage(reply?: Envelope<{ imageData?: unknown }>) {
  const image = reply?.data?.imageData
  if (typeof image !== 'string') return
  // Tests the characters only, not length or padding: an empty text passes, while a `data:` prefix
  // fails because of its colon.
  const isClean = /^[A-Za-z0-9+/=]*$/.test(image)
  trace(
    `Image: ${image.length} characters, ${image.slice(0, 20)}…${image.slice(-20)}, ` +
      (isClean ? 'all Base64' : 'some not Base64'),
  )
}
