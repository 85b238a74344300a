import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios'
import type { Outcome } from '@/contract/api'
import { baseUrl, forgetAhead, takeAhead } from './ahead'
import { env } from './env'
import { logger, since, trace } from './log'
import { loadPage } from './pageLoad'
import { traceFailure, traceReply, traceRequest } from './requestTrace'
import { sessionCount } from './sessionCount'
import { stored } from './stored'

declare global {
  interface Window {
    /** When requests were refused for want of a session, in milliseconds since the epoch. */
    _recentUnauthorizedErrors?: number[]
  }
}

type Request = InternalAxiosRequestConfig & {
  /** Whose request it is. */
  session?: number
  /** Sent a second time, with a new token. */
  isRetry?: boolean
}

const log = logger('apiClient')
const riderHeader = 'X-On-Behalf-Of-Rider'

let csrfToken = stored('csrfToken', 'sessionStorage')

export const tokenManager = {
  getAccessToken: () => stored('token'),

  /** Ends the session on this device alone, for when the server no longer listens. */
  logout() {
    localStorage.removeItem('token')
    localStorage.removeItem('user')
    sessionStorage.removeItem('csrfToken')
    csrfToken = null
    log.info('Tokens removed')
  },
}

type Renewal = () => Promise<unknown>
let renew: Renewal = () => Promise.reject(new Error('Nobody is signed in'))

/** The session is built on this client, so it hands in by itself how it is renewed. It ends there, too. */
export function renewSessionBy(renewal: Renewal) {
  renew = renewal
}

if (!env().API_BASE_URL) console.warn('Runtime API_BASE_URL not found, falling back to default')

export const apiClient = axios.create({
  baseURL: baseUrl(),
  headers: { Accept: 'application/json' },
  withCredentials: true,
  timeout: 30_000,
  timeoutErrorMessage: 'Request timed out - please try again',
  validateStatus: (status) => status >= 200 && status < 500, // a refusal is an answer too
})
trace(`API Client initializing with determined base URL: ${apiClient.defaults.baseURL}`)

apiClient.interceptors.request.use(sign)
apiClient.interceptors.response.use(take, recover)

/** Says who asks, and for whom. */
function sign(request: Request) {
  const { headers, url } = request
  const method = (request.method ?? 'get').toUpperCase()
  traceRequest(method, url)

  request.session ??= sessionCount()
  const language = stored('uiLanguage')
  if (language) headers.set('Accept-Language', language) // what the server says is read here
  const token = tokenManager.getAccessToken()
  if (token) headers.set('Authorization', `Bearer ${token}`)
  trace(token ? 'Token added to request headers' : 'No token available for request')

  if (['POST', 'PUT', 'PATCH', 'DELETE'].includes(method)) {
    // the cookie is newer when another tab has signed in since
    const proof = cookie('x-csrf-token') || csrfToken
    if (proof) headers.set('x-csrf-token', proof)
    if (proof) trace('CSRF token added to request headers')
    forgetAhead()
  }
  nameRider(headers)
  if (method === 'GET') takeEarlyReply(request)
  return request
}

/** Of what was asked while the page was starting the answer is here, or nearly. */
function takeEarlyReply(request: Request) {
  const early = takeAhead(apiClient.getUri(request), (name) => request.headers.get(name))
  if (!early) return
  const ask = axios.getAdapter(request.adapter)
  request.adapter = async (config) => {
    const reply = await early
    return reply ? { ...reply, data: reply.body, statusText: '', config } : ask(config)
  }
}

function cookie(name: string) {
  const pairs = document.cookie.split(';').map((pair) => pair.trim().split('='))
  return decodeURIComponent(pairs.find(([key]) => key === name)?.[1] ?? '')
}

/** A mechanic asks for the rider he has chosen; an empty header asks for his own data instead. */
function nameRider(headers: Request['headers']) {
  if (headers.get(riderHeader)) return
  if (headers.has(riderHeader)) {
    headers.delete(riderHeader)
    return trace('Mechanic context header explicitly skipped')
  }
  const riderId = stored('selectedRiderId', 'sessionStorage')
  if (!riderId) return
  headers.set(riderHeader, riderId)
  trace(`Mechanic context header added: ${riderHeader} = ${riderId}`)
}

async function take(response: AxiosResponse<Partial<Outcome> | undefined>) {
  traceReply(response)
  const next = response.data?.csrfToken
  if (next) {
    csrfToken = next
    sessionStorage.setItem('csrfToken', next)
    trace('CSRF token updated')
  }
  const isRefused = response.status === 401 && !!tokenManager.getAccessToken()
  return isRefused && mayRetry(response.config) ? retry(response.config) : response
}

/** Decides what a caller hears of a request that got no answer he would accept. */
async function recover(error: unknown) {
  if (!axios.isAxiosError(error)) {
    trace('Request interceptor error:', error)
    throw error
  }
  traceFailure(error)
  const request: Request | undefined = error.config
  const status = error.response?.status ?? 0
  if (status === 401 && request && mayRetry(request)) return retry(request)
  if (status === 404) throw new Error('The requested resource was not found')
  if (status >= 500 && status !== 503)
    throw new Error('An unexpected server error occurred. Please try again later.')
  throw error
}

/** Whether a new token may help: not for long, not on the calls that give one, and nobody else's. */
const mayRetry = ({ isRetry, url, session }: Request) =>
  !isRetry && !url?.startsWith('/auth/') && session === sessionCount()

let renewal: Promise<void> | undefined

async function retry(request: Request) {
  const token = tokenManager.getAccessToken()
  const isNewest = !token || request.headers.get('Authorization') === `Bearer ${token}`
  // a screen that reads six things at once needs one new token
  if (isNewest) await (renewal ??= renewSession().finally(() => (renewal = undefined)))
  if (request.session !== sessionCount()) throw new Error('You are no longer signed in')
  log.info('Token refresh successful, retrying original request')
  // for the same rider as before, or again for nobody else
  const rider = { [riderHeader]: request.headers.get(riderHeader) ?? '' }
  const again: Request = { ...request, headers: request.headers.concat(rider), isRetry: true }
  return apiClient.request(again)
}

async function renewSession() {
  log.info('401 error detected, attempting to refresh token')
  if (isFlooded()) {
    log.warn('Too many 401 errors in a short period, forcing logout')
    tokenManager.logout()
    loadPage('/login?error=too_many_auth_failures')
    throw new Error('Too many authentication failures')
  }
  const start = performance.now()
  await renew()
  log.info(`Token refresh completed in ${since(start)}`)
}

/** A server that refuses every token would have us renew in circles. */
function isFlooded() {
  const now = Date.now()
  const recent = (window._recentUnauthorizedErrors ?? []).filter((time) => now - time < 60_000)
  window._recentUnauthorizedErrors = [...recent, now]
  return recent.length >= 4
}
