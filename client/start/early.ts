import { prefetch } from '@/client/api/prefetch'
import { stored } from '@/client/api/stored'
import { isPublic } from '@/client/app/routes'
import { detectLanguage, fetchTexts } from '@/client/i18n/languages'
import type { AuthApi } from '@/contract/auth'
import { regional } from '@/client/ui/formats/regional'
import { askFirstReads } from './firstReads'
import { pageAt } from './pageAt'
import { fetchCode } from './screenCode'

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
  if (isPublic(page)) return path
  if (!stored('token')) return '/login'
  const [, role = ''] = /"role":"(\w+)"/.exec(stored('user') ?? '') ?? []
  return !page || path === '/dashboard' ? (homes.get(role) ?? '/dashboard') : path
}

/** Asks for what the first screen reads; the answer tells whose the stored session is, if it still stands. */
async function readAhead(path: string) {
  const page = pageAt(path)
  const token = stored('token')
  if (!page || !token) return
  const answer = prefetch('/auth/me')
  askFirstReads(path, page.path)
  const reply = (await answer)?.data as AuthApi['GET /auth/me']['reply'] | undefined
  return stored('token') === token ? reply?.user : undefined // somebody else may have come in another tab
}

const first = endOf(location.pathname)
const isInside = !isPublic(pageAt(first))

/** What has to be ready for the first screen: where the address leads, and what stands there until then. */
export const firstPaths = isInside ? [first, location.pathname] : [first]

void fetchTexts(detectLanguage(), isInside).catch(() => {}) // they are asked for again
export const knownUser = readAhead(first)
// last: on a slow line the libraries keep it busy, and what is small comes by beside them
void Promise.resolve().then(() => Promise.all(firstPaths.map(fetchCode)))

/** A browser takes a while to open its calendar; now it has nothing else to do. */
function openCalendar() {
  const day = new Intl.DateTimeFormat(regional(detectLanguage()), { dateStyle: 'medium' })
  day.format()
}
setTimeout(openCalendar)
