import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Registration, User, UserRole } from '@/contract/auth'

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
}

/** What leaves the server of an account, its members always in this order: clients compare them as text. */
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

type NewAccount = Omit<Registration, 'password'> & { passwordHash: string }

export type AccountStore = ReturnType<typeof accountStore>

export const accountStore = (database: Database, clock: () => Date) => ({
  get: (id: string) =>
    database.prepare<[string], Account>('SELECT * FROM user WHERE id = ?').get(id),

  byEmail: (email: string) =>
    database.prepare<[string], Account>('SELECT * FROM user WHERE email = ?').get(email.trim()),

  hasAdmin: () => !!database.prepare(`SELECT 1 FROM user WHERE role = 'ADMIN'`).get(),

  add({ name, email, passwordHash, role, country }: NewAccount) {
    const id = randomUUID()
    database
      .prepare(
        `INSERT INTO user (id, name, email, passwordHash, role, country, createdAt)
         VALUES (?, ?, ?, ?, ?, ?, ?)`,
      )
      .run(id, name, email, passwordHash, role, country, clock().toISOString())
    return id
  },

  rename: (id: string, name: string) =>
    database.prepare('UPDATE user SET name = ? WHERE id = ?').run(name, id),

  setPassword: (id: string, passwordHash: string) =>
    database.prepare('UPDATE user SET passwordHash = ? WHERE id = ?').run(passwordHash, id),

  markVerified: (id: string) =>
    database
      .prepare('UPDATE user SET emailVerifiedAt = coalesce(emailVerifiedAt, ?) WHERE id = ?')
      .run(clock().toISOString(), id),

  /** Everything that refers to the account goes or loses its name with it. */
  remove: (id: string) => database.prepare('DELETE FROM user WHERE id = ?').run(id),
})
