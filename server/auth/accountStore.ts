import type { Database } from 'better-sqlite3'
import type { Registration, User, UserRole } from '@/contract/auth'
import type { UserSummary } from '@/contract/users'
import { table } from '../lib/table'
import { registration } from './authFields'

export type Account = {
  id: string
  name: string
  email: string
  passwordHash: string | null
  role: UserRole
  country: string
  emailVerifiedAt: string | null
  googleId: string | null
  mfaSecret: string | null
  mfaPendingSecret: string | null
  mfaLastStep: number | null
  lastActiveAt: string | null
}

/** The public members of an account. Their order is fixed: the client compares users as JSON text. */
export const toUser = (account: Account): User => ({
  id: account.id,
  name: account.name,
  email: account.email,
  role: account.role,
  country: account.country,
  emailVerified: account.emailVerifiedAt !== null,
  mfaEnabled: account.mfaSecret !== null,
  ...(account.googleId && { googleId: account.googleId }),
})

export type NewAccount = Omit<Registration, 'password' | 'role'> & {
  role: UserRole
  passwordHash: string
}

const columns = registration.keyof().exclude(['password']).options

export type AccountStore = ReturnType<typeof accountStore>

export const accountStore = (database: Database, clock: () => Date) => ({
  get: (id: string) =>
    database.prepare<[string], Account>('SELECT * FROM user WHERE id = ?').get(id),

  byEmail: (email: string) =>
    database.prepare<[string], Account>('SELECT * FROM user WHERE email = ?').get(email.trim()),

  /** Searches mechanics by name or email address. Accounts without a login are left out. */
  findMechanics: (search: string, besides: string) =>
    database
      .prepare<object, UserSummary>(
        `SELECT id, name, email FROM user
         WHERE role = 'MECHANIC' AND id <> @besides AND coalesce(passwordHash, googleId) IS NOT NULL
           AND (instr(lowered(name), @search) OR instr(lowered(email), @search))
         ORDER BY lowered(name), email LIMIT 20`,
      )
      .all({ besides, search: search.toLowerCase() }),

  /** Whether there is an administrator other than `besides`. */
  hasAdmin: (besides = '') =>
    !!database.prepare(`SELECT 1 FROM user WHERE role = 'ADMIN' AND id <> ?`).get(besides),

  add: ({ passwordHash, ...person }: NewAccount) =>
    table(database, 'user', columns).insert(person, {
      passwordHash,
      createdAt: clock().toISOString(),
    }),

  rename: (id: string, name: string) =>
    database.prepare('UPDATE user SET name = ? WHERE id = ?').run(name, id),

  setPassword: (id: string, passwordHash: string) =>
    database.prepare('UPDATE user SET passwordHash = ? WHERE id = ?').run(passwordHash, id),

  /**
   * Sets a new hash only if the old one is still stored. Returns false if the password was changed
   * meanwhile.
   */
  replaceHash: (id: string, { from, to }: { from: string; to: string }) =>
    database
      .prepare('UPDATE user SET passwordHash = ? WHERE id = ? AND passwordHash = ?')
      .run(to, id, from).changes === 1,

  markVerified: (id: string) =>
    database
      .prepare('UPDATE user SET emailVerifiedAt = coalesce(emailVerifiedAt, ?) WHERE id = ?')
      .run(clock().toISOString(), id),
})
