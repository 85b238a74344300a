import { env } from '@/client/api/env'
import { stored } from '@/client/api/stored'
import { detectLanguage, fetchTexts } from '@/client/i18n/languages'
import { pageAt } from './pageAt'
import { preload } from './preload'
import { publicPages } from './routes'

/*
 * Runs while the libraries are still on their way, so that all that the first screen needs travels
 * with them. Whatever this file imports has to arrive before: no library but React may be in it.
 */

// the forms' checker would try to build code from text, which our content policy forbids and reports
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } })

const homes = new Map([
  ['MECHANIC', '/mechanic/dashboard'],
  ['TEAM_MANAGER', '/team-manager/dashboard'],
  ['ADMIN', '/admin'],
])

/** Where somebody will end who opens an address; a wrong guess only costs time. */
function endOf(path: string) {
  const page = pageAt(path)
  if (page && publicPages.includes(page)) return path
  if (!stored('token')) return '/login'
  const [, role = ''] = /"role":"(\w+)"/.exec(stored('user') ?? '') ?? []
  return !page || path === '/dashboard' ? (homes.get(role) ?? '/dashboard') : path
}

/** Whether the server knows the stored session; whatever else it says is left to the proper check. */
async function askForSession() {
  const token = stored('token')
  if (!token) return false
  const headers = { authorization: `Bearer ${token}` }
  const reply = await fetch(`${env().API_BASE_URL || '/api'}/auth/me`, { headers })
  await reply.text() // left unread, it would hold one of the browser's few lines
  return reply.ok
}

void fetchTexts(detectLanguage()).catch(() => {}) // `learn` asks again
export const firstScreen = preload(endOf(location.pathname))
export const isSessionKnown = askForSession().catch(() => false)
