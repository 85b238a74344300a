import type { Outcome } from '@/contract/api'
import { detectLanguage } from '@/client/i18n/languages'
import { trace } from './log'
import { stored } from './stored'

/** The rider whom a mechanic works for. */
export const chosenRider = () => stored('selectedRiderId', 'sessionStorage') ?? ''

/** What a request says of who asks, in which language, and for which rider. */
export function askerHeaders(rider = chosenRider()) {
  const token = stored('token')
  return {
    'Accept-Language': detectLanguage(), // what the server says is read here
    ...(token && { Authorization: `Bearer ${token}` }),
    ...(rider && { 'X-On-Behalf-Of-Rider': rider }),
  }
}

/** Proves that a write comes from our own page. */
export function csrfHeader() {
  const [, cookie = ''] = /(?:^|;)\s*x-csrf-token=([^;]*)/.exec(document.cookie) ?? []
  // the cookie is newer when another tab has signed in since
  const token = decodeURIComponent(cookie) || stored('csrfToken', 'sessionStorage')
  return token && { 'x-csrf-token': token }
}

export function keepCsrfToken(reply: unknown) {
  const { csrfToken } = (reply ?? {}) as Partial<Outcome> // any reply may carry one
  if (!csrfToken) return
  sessionStorage.setItem('csrfToken', csrfToken)
  trace('CSRF token updated')
}
