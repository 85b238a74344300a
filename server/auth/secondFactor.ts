import type { Database } from 'better-sqlite3'
import { Secret, TOTP } from 'otpauth'
import { toDataURL } from 'qrcode'
import { transaction } from '../lib/database'
import type { AccountStore } from './accountStore'
import { hashOf, hashOfRecoveryCode, newRecoveryCode, newToken } from './oneTime'

const ticketLife = 5 * 60_000
const triesOfTicket = 5

/** The time step that a code stands for. The phone's clock may be one step off; used steps are over. */
function stepOf(secret: string, code: string, now: Date, lastStep: number | null) {
  const totp = new TOTP({ secret })
  const timestamp = now.getTime()
  const drift = totp.validate({ token: code, timestamp, window: 1, afterCounter: lastStep })
  return drift === null ? undefined : totp.counter({ timestamp }) + drift
}

/** Codes of an authenticator application, and codes on paper for the day the phone is lost. */
export function secondFactor(database: Database, accounts: AccountStore, clock: () => Date) {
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
    async setUp({ id, email }: { id: string; email: string }) {
      const secret = new Secret({ size: 20 })
      database.prepare('UPDATE user SET mfaPendingSecret = ? WHERE id = ?').run(secret.base32, id)
      const address = new TOTP({ issuer: 'Dovezido', label: email, secret }).toString()
      return { secret: secret.base32, qrCodeDataURL: await toDataURL(address) }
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
      const step = mfaSecret && stepOf(mfaSecret, code, clock(), mfaLastStep)
      if (!step) return false
      database.prepare('UPDATE user SET mfaLastStep = ? WHERE id = ?').run(step, userId)
      return true
    },

    /** The same for a code on paper. */
    acceptsRecoveryCode: (userId: string, code: string) =>
      database
        .prepare('DELETE FROM recoveryCode WHERE userId = ? AND codeHash = ?')
        .run(userId, hashOfRecoveryCode(code)).changes === 1,
  }
}
