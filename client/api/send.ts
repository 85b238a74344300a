import { askerHeaders, csrfHeader, keepCsrfToken } from './asker'
import { env } from './env'
import { trace } from './log'
import { traceReply, traceRequest } from './requestTrace'

/*
 * One request on its way to the server, and its answer. What the first screen reads is asked for before
 * any library has arrived: none may be in here.
 */

export type ApiRequest = {
  method: string
  /** Below the address of the API. */
  path: string
  headers?: Record<string, string>
  body?: string | FormData | Blob
  /** Whose records it is about, if not those of the chosen rider; '' means whoever asks. */
  rider?: string
  /** After so many milliseconds the whole answer must be here. */
  timeout?: number
  /** The answer is a file, whatever is in it; a refusal is read all the same. */
  isFile?: boolean
  via?: Line
}

/** What takes a request to the server: `fetch`, or something that can tell more. */
export type Line = (url: string, letter: Letter) => Promise<Response>

export type Letter = Pick<ApiRequest, 'method' | 'headers' | 'body'> & {
  credentials: 'include'
  signal?: AbortSignal
}

/** An answer of the server, a refusal included: its status and its body. */
export type Answer<Reply = unknown> = { status: number; data: Reply; headers?: Headers }

/** Nobody answered: the line is gone, or too slow. */
export class NoLine extends Error {}

/** A captive portal answered with its own page, or something else that no server of ours would say. */
export class ForeignAnswer extends NoLine {}

/** The server, or what stands before it, asks for patience; the reply may say why. */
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

/** Sends a request once. All that the server says below status 500 is an answer. */
export async function send(request: ApiRequest): Promise<Answer> {
  const { method, path, rider } = request
  const headers = {
    Accept: 'application/json',
    ...askerHeaders(rider),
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
    const letter: Letter = { method, headers, body, credentials: 'include', signal }
    const reply = await via(baseUrl + path, letter)
    const isPage = reply.headers.get('content-type')?.startsWith('text/html') // no file of ours is one
    const sent = isFile && reply.ok && !isPage ? await reply.blob() : await reply.text()
    return { status: reply.status, headers: reply.headers, body: sent }
  } catch (cause) {
    const text = signal?.aborted ? 'Request timed out - please try again' : 'Network Error'
    trace(`API Error: ${text}`)
    throw new NoLine(text, { cause })
  }
}

/** Whatever our server says is JSON; only what stands before it fails in other words. */
function parsed(text: string, status: number): unknown {
  if (status === 204) return undefined
  try {
    return JSON.parse(text)
  } catch (cause) {
    if (status >= 500) return text
    throw new ForeignAnswer('The answer did not come from our server', { cause })
  }
}
