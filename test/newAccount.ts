/*
 * Registers a person over HTTP, signs in and returns the user with the tokens and the password.
 * Registration is asked for riders and mechanics only; for another role the account starts as a
 * rider, and the first admin then changes it. `send` makes all these calls and throws when an
 * answer reports no success, so a failed step stops the setup at once.
 */
import type { Registration, SignIn, User, UserRole } from '@/contract/auth'
import { firstAdmin } from './testServer'

export type Account = { user: User; token: string; csrfToken: string; password: string }

export type Person = Omit<Registration, 'role'> & { role: UserRole }

/** Creates an account with any role on the server at `origin`, and signs in. */
export async function newAccount(more: Partial<Person> = {}, origin = ''): Promise<Account> {
  // The random address keeps accounts apart when a test creates several without naming an email.
  const person: Person = {
    name: 'Mira Lang',
    email: `${crypto.randomUUID()}@example.com`,
    password: 'Paddock1',
    country: 'PL',
    role: 'RIDER',
    ...more,
  }
  const { name, email, password, role } = person
  const canRegister = role === 'RIDER' || role === 'MECHANIC'
  await send(`${origin}/api/auth/register`, { ...person, role: canRegister ? role : 'RIDER' })
  const signIn = () => send(`${origin}/api/auth/login`, { email, password })
  if (!canRegister) {
    // This first sign-in only serves to learn the id that the admin's change needs.
    const { user } = await signIn()
    const admin = await send(`${origin}/api/auth/login`, firstAdmin)
    await send(`${origin}/api/admin/users/${user!.id}`, { name, email, role }, admin)
  }
  // Signs in after the role change, so that the returned user and tokens belong to the final role.
  const { user, token, csrfToken } = await signIn()
  return { user: user!, token: token!, csrfToken: csrfToken!, password }
}

/** POST to register and sign in, PUT for changes of the signed-in user. */
async function send(url: string, body: object, as?: SignIn) {
  const headers = {
    'content-type': 'application/json',
    'x-forwarded-for': crypto.randomUUID(),
    ...(as && { authorization: `Bearer ${as.token}`, 'x-csrf-token': as.csrfToken! }),
  }
  const reply = await fetch(url, {
    method: as ? 'PUT' : 'POST',
    headers,
    body: JSON.stringify(body),
  })
  const answer: SignIn = await reply.json()
  if (!answer.success) throw new Error(`${url}: ${answer.message}`)
  return answer
}
