import { prefetch } from '@/client/api/prefetch'
import { stored } from '@/client/api/stored'
import { isPublic } from '@/client/app/routes'
import { detectLanguage, fetchTexts } from '@/client/i18n/languages'
import type { AuthApi } from '@/contract/auth'
import { regionalLocale } from '@/client/ui/formats/regionalLocale'
import { askFirstReads } from './firstReads'
import { pageAt } from './pageAt'
import { fetchCode } from './screenCode'

/*
 * Runs before the libraries have been downloaded, so that everything the first screen needs is
 * fetched in parallel with them. This file and its imports must not import any library except
 * React.
 */

// stops Zod from testing `new Function`, which our Content Security Policy forbids and reports
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } })

const homes = new Map([
  ['MECHANIC', '/mechanic/dashboard'],
  ['TEAM_MANAGER', '/team-manager/dashboard'],
  ['ADMIN', '/admin'],
])

/** Predicts where the redirects of the app will lead. A wrong guess only costs time. */
function endOf(path: string) {
  const page = pageAt(path)
  if (isPublic(page)) return path
  if (!stored('token')) return '/login'
  const [, role = ''] = /"role":"(\w+)"/.exec(stored('user') ?? '') ?? []
  return !page || path === '/dashboard' ? (homes.get(role) ?? '/dashboard') : path
}

/**
 * Prefetches the data of the first screen. Resolves to the user of the stored session, if it is
 * still valid.
 */
async function readAhead(path: string) {
  const page = pageAt(path)
  const token = stored('token')
  if (!page || !token) return
  const answer = prefetch('/auth/me')
  askFirstReads(path, page.path)
  const reply = (await answer)?.data as AuthApi['GET /auth/me']['reply'] | undefined
  return stored('token') === token ? reply?.user : undefined // another tab may have signed in as somebody else meanwhile
}

const first = endOf(location.pathname)
const isInside = !isPublic(pageAt(first))

/**
 * The code to load for the first screen: the page after all redirects, and the page of the current
 * address, which is shown until the redirect.
 */
export const firstPaths = isInside ? [first, location.pathname] : [first]

void fetchTexts(detectLanguage(), isInside).catch(() => {}) // ignore errors: the texts are requested again when they are needed
export const knownUser = readAhead(first)
// start this last: on a slow connection the code keeps the line busy, and small replies get through
// beside it
void Promise.resolve().then(() => Promise.all(firstPaths.map(fetchCode)))

/** Warms up `Intl`: browsers need some time for the first date format, and the page is idle now. */
function openCalendar() {
  const day = new Intl.DateTimeFormat(regionalLocale(detectLanguage()), { dateStyle: 'medium' })
  day.format()
}
setTimeout(openCalendar)
