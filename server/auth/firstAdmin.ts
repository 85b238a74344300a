import type { AuthParts } from './authParts'

/** Nothing in the application makes the first administrator, so the configuration does. */
export async function createFirstAdmin(
  { accounts, passwords }: Pick<AuthParts, 'accounts' | 'passwords'>,
  { email, password }: { email?: string; password?: string },
) {
  if (!email || !password || accounts.hasAdmin()) return
  if (accounts.byEmail(email))
    throw new Error(`ADMIN_EMAIL: ${email} has an account of another kind`)
  const passwordHash = await passwords.hash(password)
  accounts.markVerified(
    accounts.add({ name: 'Administrator', email, passwordHash, role: 'ADMIN', country: 'PL' }),
  )
}
