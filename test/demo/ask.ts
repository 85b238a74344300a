import type { Api, Asked } from '@/client/api/call'
import { teamOf } from '@/client/api/forTeam'
import type { Outcome } from '@/contract/api'
import type { Credentials, Registration } from '@/contract/auth'
import { password, PORT } from './settings'

type AnyInput = { query?: object; body?: object; params?: Record<string, string> }

/** The `data` of a reply, or the reply itself if it has no envelope. */
type Content<Reply> = 'data' extends keyof Reply ? NonNullable<Reply['data']> : Reply

/** Calls the API as one user: `rider('GET /tires/:id', { params: { id } })`. Refusals are thrown. */
type Ask = <Route extends keyof Api>(
  route: Route,
  ...input: object extends Asked<Route> ? [] : [Asked<Route>]
) => Promise<Content<Api[Route]['reply']>>

export type Person = Ask & { id: string; email: string }

async function send(route: string, { params = {}, query, body }: AnyInput = {}, headers = {}) {
  const [method, path = ''] = route.split(' ')
  const named = path.replace(/:(\w+)/g, (_, name: string) => params[name] ?? '')
  const url = new URL(`http://localhost:${PORT}/api${named}`)
  const forTeam = teamOf(body)
  for (const [name, value] of Object.entries({ ...query, ...(forTeam && { forTeam }) }))
    url.searchParams.set(name, String(value))
  if (!body || body instanceof FormData) return fetch(url, { method, headers, body })
  const asJson = { ...headers, 'content-type': 'application/json' }
  return fetch(url, { method, headers: asJson, body: JSON.stringify(body) })
}

/** Whether the server is running. */
export const isThere = () =>
  send('GET /health').then(
    () => true,
    () => false,
  )

/** Undefined if the account does not exist yet. */
export async function signIn({ email }: Pick<Credentials, 'email'>): Promise<Person | undefined> {
  const answer = await send('POST /auth/login', { body: { email, password } })
  const { token, csrfToken, user }: Api['POST /auth/login']['reply'] = await answer.json()
  if (!token || !user) return undefined
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const ask: Ask = async (route, ...[input]) => {
    const reply = await send(route, input, headers)
    const body = await reply.json()
    const { success, message }: Partial<Outcome> = body
    if (!reply.ok || success === false) throw new Error(`${route}: ${message}`)
    return body.data ?? body
  }
  return Object.assign(ask, { id: user.id, email })
}

/** Creates an account and signs in. */
export async function join(
  person: Pick<Registration, 'name' | 'email'>,
  role: Registration['role'] = 'RIDER',
) {
  await send('POST /auth/register', { body: { ...person, role, password, country: 'PL' } })
  const joined = await signIn(person)
  if (!joined) throw new Error(`${person.email} could not sign in`)
  return joined
}

/** The first record that matches. Throws if there is none. */
export function first<T>(records: T[], fits: (record: T) => boolean = () => true) {
  const found = records.find(fits)
  if (!found) throw new Error('A record is missing')
  return found
}
