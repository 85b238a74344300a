import type { Database } from 'better-sqlite3'
import { jwtVerify, SignJWT } from 'jose'
import { createHmac, randomUUID } from 'node:crypto'
import type { UserRole } from '@/contract/auth'
import { transaction, writeIfPossible } from '../lib/database'
import type { Caller } from '../lib/routes'

const day = 24 * 60 * 60 // seconds
const tokenLife = 20 * day
/** An expired token can be renewed for so long: users who come once a month stay signed in. */
const renewable = 31 * day

export type SignIns = ReturnType<typeof signIns>

/**
 * Sessions: a row in `signIn` for each device, and its token (JWT). A token is valid only while its row
 * exists, so that sessions can be ended by the server.
 */
export function signIns(database: Database, secret: string, clock: () => Date) {
  const key = new TextEncoder().encode(secret)
  const known = database.prepare<[string], { role: UserRole; lastActiveAt: string | null }>(
    'SELECT role, lastActiveAt FROM signIn JOIN user ON user.id = userId WHERE signIn.id = ?',
  )

  /**
   * Sessions that could not be written to the database, with their users. They last until the server
   * restarts.
   */
  const unwritten = new Map<string, string>()
  const holder = database.prepare<[string], { role: UserRole; lastActiveAt: string | null }>(
    'SELECT role, lastActiveAt FROM user WHERE id = ?',
  )
  const find = ({ id, signInId }: { id: string; signInId: string }) =>
    known.get(signInId) ?? (unwritten.get(signInId) === id ? holder.get(id) : undefined)

  const sign = (userId: string, signInId: string) =>
    new SignJWT({ signIn: signInId })
      .setProtectedHeader({ alg: 'HS256' })
      .setSubject(userId)
      .setExpirationTime(Math.floor(clock().getTime() / 1000) + tokenLife)
      .sign(key)

  async function read(token: string, clockTolerance = 0) {
    const options = { algorithms: ['HS256'], currentDate: clock(), clockTolerance }
    const payload = await jwtVerify(token, key, options).then(
      (result) => result.payload,
      () => undefined,
    )
    if (!payload?.sub || typeof payload['signIn'] !== 'string') return undefined
    return { id: payload.sub, signInId: payload['signIn'] }
  }

  /** Updates `lastActiveAt`, once a minute at most. */
  function stamp(userId: string, lastActiveAt: string | null) {
    const now = clock()
    if (lastActiveAt && Math.abs(now.getTime() - Date.parse(lastActiveAt)) < 60_000) return
    const update = database.prepare('UPDATE user SET lastActiveAt = ? WHERE id = ?')
    writeIfPossible(database, () => update.run(now.toISOString(), userId))
  }

  /** If the database cannot be written, for example with a full disk, the session is kept in memory. */
  function keep(userId: string, signInId: string) {
    const row = database.prepare(
      `INSERT INTO signIn (id, userId, renewedAt) VALUES (?, ?, ?)
       ON CONFLICT DO UPDATE SET renewedAt = excluded.renewedAt`,
    )
    const isKept = writeIfPossible(database, () => row.run(signInId, userId, clock().toISOString()))
    if (!isKept && !known.get(signInId)) unwritten.set(signInId, userId)
  }

  async function identify(token: string, clockTolerance?: number): Promise<Caller | undefined> {
    const named = await read(token, clockTolerance)
    const user = named && find(named)
    if (!user) return undefined
    stamp(named.id, user.lastActiveAt)
    return { ...named, role: user.role }
  }

  return {
    identify: (token: string) => identify(token),

    /**
     * Issues a new token, also for an expired one. Earlier tokens stay valid: several tabs may renew at
     * the same time.
     */
    async renew(token: string) {
      const caller = await identify(token, renewable)
      if (!caller) return undefined
      keep(caller.id, caller.signInId)
      return { caller, token: await sign(caller.id, caller.signInId) }
    },

    async start(userId: string) {
      const signInId = randomUUID()
      keep(userId, signInId)
      return { token: await sign(userId, signInId), csrfToken: csrfToken({ signInId }) }
    },

    /** Accepts expired tokens too, since they could be renewed. */
    async end(token: string) {
      const named = await read(token, renewable)
      if (!named) return
      unwritten.delete(named.signInId)
      database.prepare('DELETE FROM signIn WHERE id = ?').run(named.signInId)
    },

    /** Ends all sessions of a user except the one given, and sign-ins that wait for their second step. */
    endAll: (userId: string, except = '') =>
      transaction(database, () => {
        for (const [id, holderId] of unwritten)
          if (holderId === userId && id !== except) unwritten.delete(id)
        database.prepare('DELETE FROM signIn WHERE userId = ? AND id <> ?').run(userId, except)
        database.prepare('DELETE FROM loginChallenge WHERE userId = ?').run(userId)
      }),

    /** Deletes sessions whose last token can no longer be renewed. */
    forgetOld: () =>
      database
        .prepare('DELETE FROM signIn WHERE renewedAt < ?')
        .run(new Date(clock().getTime() - (tokenLife + renewable) * 1000).toISOString()),

    csrfToken,
  }

  function csrfToken({ signInId }: Pick<Caller, 'signInId'>) {
    return createHmac('sha256', secret).update(`csrf ${signInId}`).digest('base64url')
  }
}
