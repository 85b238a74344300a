import { openSession } from '@/client/api/session'
import { newAccount, type Person } from './newAccount'

/** Registers a new user on the server and signs in, in this browser. */
export async function signUp(more?: Partial<Person>) {
  const { user, token, password } = await newAccount(more)
  openSession(token, user)
  return { ...user, password }
}
