import type { Api, Asked } from '@/client/api/call'
import { teamOf } from '@/client/api/forTeam'
import type { Outcome } from '@/contract/api'
import type { Credentials, Registration } from '@/contract/auth'
import { password, PORT } from './settings'

type AnyInput = { query?: object; body?: object; params?: Record<string, string> }

/** The record in the envelope, or what came without one. */
type Content<Reply> = 'data' extends keyof Reply ? NonNullable<Reply['data']> : Reply

/** Calls the server as one person: `rider('GET /tires/:id', { params: { id } })`. A refusal is thrown. */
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

/** Whether anybody is there who could answer. */
export const isThere = () =>
  send('GET /health').then(
    () => true,
    () => false,
  )

/** Nobody when there is no such account yet. */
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

/** Makes an account and signs it in. */
export async function join(
  person: Pick<Registration, 'name' | 'email'>,
  role: Registration['role'] = 'RIDER',
) {
  await send('POST /auth/register', { body: { ...person, role, password, country: 'PL' } })
  const joined = await signIn(person)
  if (!joined) throw new Error(`${person.email} could not sign in`)
  return joined
}

/** The first record that fits; the demo asks only for what it has made. */
export function first<T>(records: T[], fits: (record: T) => boolean = () => true) {
  const found = records.find(fits)
  if (!found) throw new Error('A record is missing')
  return found
}
