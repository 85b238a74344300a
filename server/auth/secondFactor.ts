import type { Database } from 'better-sqlite3'
import { Secret, TOTP } from 'otpauth'
import { renderSVG } from 'uqr'
import { transaction, writeIfPossible } from '../lib/database'
import type { AccountStore } from './accountStore'
import { hashOf, hashOfRecoveryCode, newRecoveryCode, newToken } from './oneTimeTokens'

const ticketLife = 5 * 60_000
const triesOfTicket = 5

/**
 * Validates a TOTP code and returns its time step. The clock of the phone may be one step off. Steps up
 * to `lastStep` are used up.
 */
function stepOf(secret: string, code: string, now: Date, lastStep: number | null) {
  const totp = new TOTP({ secret })
  const timestamp = now.getTime()
  const step = totp.counter({ timestamp })
  // a last step in the future was stored while the server's clock was wrong
  const afterCounter = lastStep !== null && lastStep > step + 1 ? null : lastStep
  const drift = totp.validate({ token: code, timestamp, window: 1, afterCounter })
  return drift === null ? undefined : step + drift
}

/** Two-factor authentication (MFA): TOTP codes of an authenticator app, and recovery codes. */
export function secondFactor(database: Database, accounts: AccountStore, clock: () => Date) {
  // a temporary table in memory hides the stored one of this name: sign-in works with a full disk too
  database.pragma('temp_store = MEMORY')
  database.exec(`
    CREATE TEMP TABLE loginChallenge (
      ticketHash TEXT PRIMARY KEY,
      userId TEXT NOT NULL,
      expiresAt TEXT NOT NULL,
      triesLeft INTEGER NOT NULL
    ) STRICT`)
  /** The last used time steps that could not be written to the database, by user. */
  const unwrittenSteps = new Map<string, number>()

  /** Replaces all recovery codes. */
  const drawCodes = (userId: string) =>
    transaction(database, () => {
      const codes = Array.from({ length: 10 }, newRecoveryCode)
      const add = database.prepare('INSERT INTO recoveryCode (userId, codeHash) VALUES (?, ?)')
      database.prepare('DELETE FROM recoveryCode WHERE userId = ?').run(userId)
      for (const code of codes) add.run(userId, hashOfRecoveryCode(code))
      return codes
    })

  return {
    /** The secret is pending until the user has entered a first code. */
    setUp({ id, email }: { id: string; email: string }) {
      const secret = new Secret({ size: 20 })
      database.prepare('UPDATE user SET mfaPendingSecret = ? WHERE id = ?').run(secret.base32, id)
      const address = new TOTP({ issuer: 'Dovezido', label: email, secret }).toString()
      const picture = renderSVG(address, { ecc: 'M', border: 4 })
      const qrCodeDataURL = `data:image/svg+xml;base64,${Buffer.from(picture).toString('base64')}`
      return { secret: secret.base32, qrCodeDataURL }
    },

    /** Returns the recovery codes, or undefined if the code or the secret is wrong. */
    switchOn: (userId: string, secret: string, code: string) =>
      transaction(database, () => {
        const pending = accounts.get(userId)?.mfaPendingSecret
        const step = pending && pending === secret && stepOf(pending, code, clock(), null)
        if (!step) return undefined
        database
          .prepare(
            `UPDATE user SET mfaSecret = mfaPendingSecret, mfaPendingSecret = NULL, mfaLastStep = ?
             WHERE id = ?`,
          )
          .run(step, userId)
        return drawCodes(userId)
      }),

    switchOff: (userId: string) =>
      transaction(database, () => {
        database
          .prepare(
            `UPDATE user SET mfaSecret = NULL, mfaPendingSecret = NULL, mfaLastStep = NULL
             WHERE id = ?`,
          )
          .run(userId)
        database.prepare('DELETE FROM recoveryCode WHERE userId = ?').run(userId)
      }),

    drawCodes,

    /**
     * Issues a ticket after the right password; the second step of the sign-in needs it within five
     * minutes.
     */
    issueTicket(userId: string) {
      const ticket = newToken()
      const now = clock()
      database.prepare('DELETE FROM loginChallenge WHERE expiresAt <= ?').run(now.toISOString())
      database
        .prepare(
          'INSERT INTO loginChallenge (ticketHash, userId, expiresAt, triesLeft) VALUES (?, ?, ?, ?)',
        )
        .run(
          hashOf(ticket),
          userId,
          new Date(now.getTime() + ticketLife).toISOString(),
          triesOfTicket,
        )
      return ticket
    },

    /** The user of a valid ticket. Each call uses up one of its tries. */
    holderOf: (ticket: string) =>
      database
        .prepare<[string, string], string>(
          `UPDATE loginChallenge SET triesLeft = triesLeft - 1
           WHERE ticketHash = ? AND expiresAt > ? AND triesLeft > 0 RETURNING userId`,
        )
        .pluck()
        .get(hashOf(ticket), clock().toISOString()),

    dropTicket: (ticket: string) =>
      database.prepare('DELETE FROM loginChallenge WHERE ticketHash = ?').run(hashOf(ticket)),

    /** A code is accepted only once. */
    acceptsCode(userId: string, code: string) {
      const { mfaSecret, mfaLastStep } = accounts.get(userId)!
      const lastStep = unwrittenSteps.get(userId) ?? mfaLastStep
      const step = mfaSecret && stepOf(mfaSecret, code, clock(), lastStep)
      if (!step) return false
      const update = database.prepare('UPDATE user SET mfaLastStep = ? WHERE id = ?')
      if (writeIfPossible(database, () => update.run(step, userId))) unwrittenSteps.delete(userId)
      else unwrittenSteps.set(userId, step)
      return true
    },

    /** Each recovery code is accepted only once. */
    acceptsRecoveryCode: (userId: string, code: string) =>
      database
        .prepare('DELETE FROM recoveryCode WHERE userId = ? AND codeHash = ?')
        .run(userId, hashOfRecoveryCode(code)).changes === 1,
  }
}
