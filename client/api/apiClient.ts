import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios'
import type { Outcome } from '@/contract/api'
import { env } from './env'
import { logger, since, trace } from './log'
import { loadPage } from './pageLoad'
import { traceFailure, traceReply, traceRequest } from './requestTrace'
import { stored } from './stored'

declare global {
  interface Window {
    /** When requests were refused for want of a session, in milliseconds since the epoch. */
    _recentUnauthorizedErrors?: number[]
  }
}

/** `isRetry`: sent a second time, after the session was renewed. */
type Request = InternalAxiosRequestConfig & { isRetry?: boolean }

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

/** The session is built on this client, so it hands in by itself how it is renewed. */
export function renewSessionBy(renewal: Renewal) {
  renew = renewal
}

function baseUrl() {
  const { API_BASE_URL } = env()
  if (!API_BASE_URL) console.warn('Runtime API_BASE_URL not found, falling back to default')
  return API_BASE_URL || '/api'
}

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
apiClient.interceptors.response.use(takeCsrfToken, recover)

/** Says who asks, and for whom. */
function sign(request: Request) {
  const { headers, url } = request
  const method = (request.method ?? 'get').toUpperCase()
  traceRequest(method, url)

  const token = tokenManager.getAccessToken()
  if (token) headers.set('Authorization', `Bearer ${token}`)
  trace(token ? 'Token added to request headers' : 'No token available for request')

  if (['POST', 'PUT', 'PATCH', 'DELETE'].includes(method)) {
    // the cookie is newer when another tab has signed in since
    const proof = cookie('x-csrf-token') || csrfToken
    if (proof) headers.set('x-csrf-token', proof)
    if (proof) trace('CSRF token added to request headers')
  }
  nameRider(headers)
  return request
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

function takeCsrfToken(response: AxiosResponse<Partial<Outcome> | undefined>) {
  traceReply(response)
  const next = response.data?.csrfToken
  if (next) {
    csrfToken = next
    sessionStorage.setItem('csrfToken', next)
    trace('CSRF token updated')
  }
  return response
}

/** The browser stopped the request, as it does when the page is left; the session may be in order. */
export const isBrokenOff = (error: unknown) =>
  axios.isAxiosError(error) && error.message === 'Request aborted'

/** Decides what a caller hears of a request that got no answer he would accept. */
async function recover(error: unknown) {
  if (!axios.isAxiosError(error)) {
    trace('Request interceptor error:', error)
    throw error
  }
  traceFailure(error)
  const request: Request | undefined = error.config
  const status = error.response?.status ?? 0
  if (status === 401 && request && !request.isRetry && !request.url?.startsWith('/auth/'))
    return retry(request)
  if (status === 404) throw new Error('The requested resource was not found')
  if (status >= 500 && status !== 503)
    throw new Error('An unexpected server error occurred. Please try again later.')
  throw error
}

async function retry(request: Request) {
  log.info('401 error detected, attempting to refresh token')
  if (isFlooded()) {
    log.warn('Too many 401 errors in a short period, forcing logout')
    tokenManager.logout()
    loadPage('/login?error=too_many_auth_failures')
    throw new Error('Too many authentication failures')
  }
  await renewOrLeave()
  log.info('Token refresh successful, retrying original request')
  // for the same rider as before, or again for nobody else
  const rider = { [riderHeader]: request.headers.get(riderHeader) ?? '' }
  const again: Request = { ...request, headers: request.headers.concat(rider), isRetry: true }
  return apiClient.request(again)
}

/** A server that refuses every token would have us renew in circles. */
function isFlooded() {
  const now = Date.now()
  const recent = (window._recentUnauthorizedErrors ?? []).filter((time) => now - time < 60_000)
  window._recentUnauthorizedErrors = [...recent, now]
  return recent.length >= 4
}

async function renewOrLeave() {
  const start = performance.now()
  try {
    await renew()
    log.info(`Token refresh completed in ${since(start)}`)
  } catch (error) {
    if (isBrokenOff(error)) throw error
    log.error('Token refresh failed, logging out user', error)
    tokenManager.logout()
    if (!window.location.pathname.includes('/login')) loadPage('/login?error=session_expired')
    throw error
  }
}
