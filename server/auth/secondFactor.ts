import type { Database } from 'better-sqlite3'
import { Secret, TOTP } from 'otpauth'
import { renderSVG } from 'uqr'
import { transaction, writeIfPossible } from '../lib/database'
import type { AccountStore } from './accountStore'
import { hashOf, hashOfRecoveryCode, newRecoveryCode, newToken } from './oneTime'

const ticketLife = 5 * 60_000
const triesOfTicket = 5

/** The time step that a code stands for. The phone's clock may be one step off; used steps are over. */
function stepOf(secret: string, code: string, now: Date, lastStep: number | null) {
  const totp = new TOTP({ secret })
  const timestamp = now.getTime()
  const step = totp.counter({ timestamp })
  // one that is yet to come was used while the clock was ahead
  const afterCounter = lastStep !== null && lastStep > step + 1 ? null : lastStep
  const drift = totp.validate({ token: code, timestamp, window: 1, afterCounter })
  return drift === null ? undefined : step + drift
}

/** Codes of an authenticator application, and codes on paper for the day the phone is lost. */
export function secondFactor(database: Database, accounts: AccountStore, clock: () => Date) {
  // in memory, over the table of this name: people get in though the disk is full
  database.pragma('temp_store = MEMORY')
  database.exec(`
    CREATE TEMP TABLE loginChallenge (
      ticketHash TEXT PRIMARY KEY,
      userId TEXT NOT NULL,
      expiresAt TEXT NOT NULL,
      triesLeft INTEGER NOT NULL
    ) STRICT`)
  /** The last step that everybody used, where it could not be written. */
  const unwrittenSteps = new Map<string, number>()

  /** New codes in place of all earlier ones. */
  const drawCodes = (userId: string) =>
    transaction(database, () => {
      const codes = Array.from({ length: 10 }, newRecoveryCode)
      const add = database.prepare('INSERT INTO recoveryCode (userId, codeHash) VALUES (?, ?)')
      database.prepare('DELETE FROM recoveryCode WHERE userId = ?').run(userId)
      for (const code of codes) add.run(userId, hashOfRecoveryCode(code))
      return codes
    })

  return {
    /** The secret counts once a first code has proved that the phone has it. */
    setUp({ id, email }: { id: string; email: string }) {
      const secret = new Secret({ size: 20 })
      database.prepare('UPDATE user SET mfaPendingSecret = ? WHERE id = ?').run(secret.base32, id)
      const address = new TOTP({ issuer: 'Dovezido', label: email, secret }).toString()
      const picture = renderSVG(address, { ecc: 'M', border: 4 })
      const qrCodeDataURL = `data:image/svg+xml;base64,${Buffer.from(picture).toString('base64')}`
      return { secret: secret.base32, qrCodeDataURL }
    },

    /** Gives the recovery codes, or nothing when the code or the secret is not the right one. */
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

    /** Proves for a few minutes that somebody gave the right password. */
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

    /** Whose ticket it is, if it is still good. Asking costs one of its tries. */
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

    /** Uses up the code. */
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

    /** The same for a code on paper. */
    acceptsRecoveryCode: (userId: string, code: string) =>
      database
        .prepare('DELETE FROM recoveryCode WHERE userId = ? AND codeHash = ?')
        .run(userId, hashOfRecoveryCode(code)).changes === 1,
  }
}
