import { requestHeaders, csrfHeader, keepCsrfToken } from './requestHeaders'
import { env } from './env'
import { trace } from './log'
import { traceReply, traceRequest } from './requestTrace'

/*
 * Sends a single HTTP request. The first script of the page uses this file before any library has
 * loaded, so it must not import one.
 */

export type ApiRequest = {
  method: string
  /** Relative to the base URL of the API. */
  path: string
  headers?: Record<string, string>
  body?: string | FormData | Blob
  /** The rider whose records are requested, instead of the chosen one; '' for the user himself. */
  rider?: string
  /** In milliseconds, for the whole reply. */
  timeout?: number
  /** The reply is a file and is returned as a `Blob`; refusals are parsed as JSON. */
  isFile?: boolean
  via?: Transport
}

/** `fetch`, or a replacement with upload progress. */
export type Transport = (url: string, letter: TransportRequest) => Promise<Response>

export type TransportRequest = Pick<ApiRequest, 'method' | 'headers' | 'body'> & {
  credentials: 'include'
  signal?: AbortSignal
}

/** Status and body of a reply, also of a refusal. */
export type Answer<Reply = unknown> = { status: number; data: Reply; headers?: Headers }

/** Network error: no connection, or a timeout. */
export class NoLine extends Error {}

/** A captive portal, or another proxy, answered with its own page instead of our server. */
export class ForeignAnswer extends NoLine {}

/** Status 503: the server or a proxy is overloaded. The reply may say why. */
export class Unavailable extends Error {
  readonly reply: unknown

  constructor(reply: unknown) {
    super('Request failed with status code 503')
    this.reply = reply
  }
}

const baseUrl = env().API_BASE_URL || '/api'
if (!env().API_BASE_URL) console.warn('Runtime API_BASE_URL not found, falling back to default')
trace(`API Client initializing with determined base URL: ${baseUrl}`)

/** Sends a request once. Replies with a status below 500 are returned, others throw. */
export async function send(request: ApiRequest): Promise<Answer> {
  const { method, path, rider } = request
  const headers = {
    Accept: 'application/json',
    ...requestHeaders(rider),
    ...request.headers,
    ...(method !== 'GET' && csrfHeader()),
  }
  traceRequest(method, path, headers)
  const { body, ...answer } = await exchange({ ...request, headers })
  const { status } = answer
  const data = typeof body === 'string' ? parsed(body, status) : body
  traceReply(path, status, data)
  if (status === 503) throw new Unavailable(data)
  if (status >= 500) throw new Error('An unexpected server error occurred. Please try again later.')
  keepCsrfToken(data)
  return { ...answer, data }
}

async function exchange({ method, path, headers, body, ...way }: ApiRequest) {
  const { timeout, isFile, via = fetch } = way
  const signal = timeout ? AbortSignal.timeout(timeout) : undefined
  try {
    const letter: TransportRequest = { method, headers, body, credentials: 'include', signal }
    const reply = await via(baseUrl + path, letter)
    // a page of a captive portal: we serve no HTML files here
    const isPage = reply.headers.get('content-type')?.startsWith('text/html')
    const sent = isFile && reply.ok && !isPage ? await reply.blob() : await reply.text()
    return { status: reply.status, headers: reply.headers, body: sent }
  } catch (cause) {
    const text = signal?.aborted ? 'Request timed out - please try again' : 'Network Error'
    trace(`API Error: ${text}`)
    throw new NoLine(text, { cause })
  }
}

/** Our server answers in JSON. Anything else comes from a proxy in between. */
function parsed(text: string, status: number): unknown {
  if (status === 204) return undefined
  try {
    return JSON.parse(text)
  } catch (cause) {
    if (status >= 500) return text
    throw new ForeignAnswer('The answer did not come from our server', { cause })
  }
}
