import type { Database } from 'better-sqlite3'
import { transaction } from '../lib/database'
import type { Outbox } from '../mail/outbox'
import type { AccountStore } from './accountStore'
import { resetMail, verificationMail } from './mailTexts'
import { hashOf, newToken } from './oneTime'
import type { SignIns } from './signIns'

type Purpose = 'VERIFY' | 'RESET'
type Recipient = { id: string; email: string }
type Parts = { database: Database; accounts: AccountStore; signIns: SignIns; mails: Outbox }

const hour = 60 * 60_000
const lifeOf = { VERIFY: 7 * 24 * hour, RESET: hour }

/** Links that prove whose address it is: each works once, and not for long. */
export function mailedLinks(
  { database, accounts, signIns, mails }: Parts,
  publicUrl: string,
  clock: () => Date,
) {
  function newLink(userId: string, purpose: Purpose, path: string) {
    const now = clock()
    const token = newToken()
    database.prepare('DELETE FROM mailToken WHERE expiresAt <= ?').run(now.toISOString())
    database
      .prepare('INSERT INTO mailToken (tokenHash, userId, purpose, expiresAt) VALUES (?, ?, ?, ?)')
      .run(hashOf(token), userId, purpose, new Date(now.getTime() + lifeOf[purpose]).toISOString())
    return `${publicUrl}${path}/${token}`
  }

  const holderOf = (token: string, purpose: Purpose) =>
    database
      .prepare<[string, string, string], string>(
        'SELECT userId FROM mailToken WHERE tokenHash = ? AND purpose = ? AND expiresAt > ?',
      )
      .pluck()
      .get(hashOf(token), purpose, clock().toISOString())

  const dropAll = (userId: string, purpose: Purpose) =>
    database.prepare('DELETE FROM mailToken WHERE userId = ? AND purpose = ?').run(userId, purpose)

  return {
    /** Earlier links of this kind are void. */
    sendVerification: ({ id, email }: Recipient, locale?: string) =>
      transaction(database, () => {
        dropAll(id, 'VERIFY')
        const link = newLink(id, 'VERIFY', '/auth/verify-email')
        mails.send({ recipient: email, ...verificationMail(link, locale) })
      }),

    sendReset: ({ id, email }: Recipient, locale?: string) =>
      transaction(database, () => {
        const link = newLink(id, 'RESET', '/auth/reset-password')
        mails.send({ recipient: email, ...resetMail(link, locale) })
      }),

    /** Whether the link is good; it stays so. */
    canReset: (token: string) => holderOf(token, 'RESET') !== undefined,

    /** Gives whether the link was good. */
    verify: (token: string) =>
      transaction(database, () => {
        const userId = holderOf(token, 'VERIFY')
        if (!userId) return false
        accounts.markVerified(userId)
        dropAll(userId, 'VERIFY')
        return true
      }),

    /** Gives whose link it was, if it was good. Nobody stays signed in with the old password. */
    reset: (token: string, passwordHash: string) =>
      transaction(database, () => {
        const userId = holderOf(token, 'RESET')
        if (!userId) return undefined
        accounts.setPassword(userId, passwordHash)
        dropAll(userId, 'RESET')
        accounts.markVerified(userId) // the link came by mail
        signIns.endAll(userId)
        return accounts.get(userId)
      }),
  }
}
