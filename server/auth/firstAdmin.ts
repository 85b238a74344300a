/*
 * Adds an administrator account if both settings are given and no administrator exists yet, so a
 * repeated run changes nothing. An address that already has an account raises an error; that
 * account is not promoted.
 */
import type { AuthParts } from './authParts'

/** Creates the first administrator from `ADMIN_EMAIL` and `ADMIN_PASSWORD`. */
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
