import { openSession } from '@/client/api/session'
import type { Registration } from '@/contract/auth'
import { newAccount } from './newAccount'

/** Makes a new account on the server and signs it in, in this browser. */
export async function signUp(more?: Partial<Registration>) {
  const { user, token, password } = await newAccount(more)
  openSession(token, user)
  return { ...user, password }
}
