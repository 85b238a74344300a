import { detectLanguage } from '@/client/i18n/languages'
import { env } from './env'
import { stored } from './stored'

/*
 * Reads that are asked for while the application is still on its way. No library may be in here: this
 * arrives before them.
 */

export const baseUrl = () => env().API_BASE_URL || '/api'

/** What a request says of who asks, in which language, and for which rider. */
const asker = {
  Authorization: () => stored('token') && `Bearer ${stored('token')}`,
  'Accept-Language': detectLanguage, // on the first visit nothing is stored yet
  'X-On-Behalf-Of-Rider': () => stored('selectedRiderId', 'sessionStorage'),
}

const askerHeaders = () =>
  Object.fromEntries(
    Object.entries(asker).flatMap(([name, read]) => {
      const value = read()
      return value ? [[name, value]] : []
    }),
  )

export type EarlyReply = { status: number; headers: Record<string, string>; body: string }

type Asked = { headers: Record<string, string>; reply: Promise<EarlyReply | undefined> }
const replies = new Map<string, Asked>()

/** Asks now for what a screen will read in a moment. A failure is left to the proper request. */
export function askAhead(path: string) {
  const url = baseUrl() + path
  const asked = replies.get(url)
  if (asked) return asked.reply
  const headers = askerHeaders()
  const reply = fetch(url, { headers, credentials: 'include' })
    .then(async (answer) => {
      const { status, ok } = answer
      const body = await answer.text() // left unread, it would hold one of the browser's few lines
      return ok ? { status, headers: Object.fromEntries(answer.headers), body } : undefined
    })
    .catch(() => undefined)
  replies.set(url, { headers, reply })
  return reply
}

/** The reply that is on its way or here already: once, and only for a request that says the same. */
export function takeAhead(url: string, headerOf: (name: string) => unknown) {
  const early = replies.get(url)
  const isSame = Object.keys(asker).every(
    (name) => (headerOf(name) ?? '') === (early?.headers[name] ?? ''),
  )
  if (!early || !isSame) return undefined
  replies.delete(url)
  return early.reply
}

/** What is read later, or after something was written, must be the newest. */
export const forgetAhead = () => replies.clear()
