import type { Outcome } from '@/contract/api'
import { detectLanguage } from '@/client/i18n/languages'
import { trace } from './log'
import { stored } from './stored'

/** The id of the rider whom a mechanic has chosen; '' for none. */
export const chosenRider = () => stored('selectedRiderId', 'sessionStorage') ?? ''

/** The headers for language, session token and chosen rider. */
export function requestHeaders(rider = chosenRider()) {
  const token = stored('token')
  return {
    'Accept-Language': detectLanguage(), // the language of the server's messages
    ...(token && { Authorization: `Bearer ${token}` }),
    ...(rider && { 'X-On-Behalf-Of-Rider': rider }),
  }
}

/** The CSRF token, which the server demands for writes. */
export function csrfHeader() {
  const [, cookie = ''] = /(?:^|;)\s*x-csrf-token=([^;]*)/.exec(document.cookie) ?? []
  // the cookie is newer if another tab has signed in since
  const token = decodeURIComponent(cookie) || stored('csrfToken', 'sessionStorage')
  return token && { 'x-csrf-token': token }
}

export function keepCsrfToken(reply: unknown) {
  const { csrfToken } = (reply ?? {}) as Partial<Outcome> // any reply may carry one
  if (!csrfToken) return
  sessionStorage.setItem('csrfToken', csrfToken)
  trace('CSRF token updated')
}
