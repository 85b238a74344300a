import type { AccountStore } from './accountStore'
import { hashPassword } from './password'

/** Nothing in the application makes the first administrator, so the configuration does. */
export async function createFirstAdmin(
  accounts: AccountStore,
  { email, password }: { email?: string; password?: string },
) {
  if (!email || !password || accounts.hasAdmin()) return
  if (accounts.byEmail(email))
    throw new Error(`ADMIN_EMAIL: ${email} has an account of another kind`)
  const passwordHash = await hashPassword(password)
  accounts.markVerified(
    accounts.add({ name: 'Administrator', email, passwordHash, role: 'ADMIN', country: 'PL' }),
  )
}
