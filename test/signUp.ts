import { openSession } from '@/client/api/session'
import { newAccount, type Person } from './newAccount'

/** Makes a new account on the server and signs it in, in this browser. */
export async function signUp(more?: Partial<Person>) {
  const { user, token, password } = await newAccount(more)
  openSession(token, user)
  return { ...user, password }
}
