import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import { transaction, untilWritable } from '../lib/database'
import type { Jobs } from '../lib/jobs'
import type { Outbox } from '../mail/outbox'
import type { AccountStore, NewAccount } from './accountStore'
import { resetMail, verificationMail } from './mailTexts'
import { hashOf, newToken } from './oneTime'
import type { SignIns } from './signIns'

type Purpose = 'VERIFY' | 'RESET'
type Recipient = { id: string; email: string }
type Request = { purpose: Purpose; email: string; locale?: string }
type Parts = {
  database: Database
  accounts: AccountStore
  signIns: SignIns
  mails: Outbox
  jobs: Jobs
  clock: () => Date
}

const hour = 60 * 60_000
const lifeOf = { VERIFY: 7 * 24 * hour, RESET: hour }

/** Links that prove whose address it is: each works once, and not for long. */
export function mailedLinks(
  { database, accounts, signIns, mails, jobs, clock }: Parts,
  publicUrl: string,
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

  /** Earlier links of this kind are void. */
  function sendVerification({ id, email }: Recipient, locale?: string) {
    dropAll(id, 'VERIFY')
    const link = newLink(id, 'VERIFY', '/auth/verify-email')
    mails.send({ recipient: email, ...verificationMail(link, locale) })
  }

  function sendReset({ id, email }: Recipient, locale?: string) {
    const link = newLink(id, 'RESET', '/auth/reset-password')
    mails.send({ recipient: email, ...resetMail(link, locale) })
  }

  const requests = jobs.kind<Request>('mailedLink', {
    run:
      (_, { purpose, email, locale }) =>
      () => {
        const account = accounts.byEmail(email)
        if (!account) return
        if (purpose === 'RESET') sendReset(account, locale)
        else if (!account.emailVerifiedAt) sendVerification(account, locale)
      },
  })

  return {
    /** Nobody has an account without the mail that opens it. */
    register: (person: NewAccount, locale?: string) =>
      transaction(database, () => {
        const id = accounts.add(person)
        sendVerification({ id, email: person.email }, locale)
      }),

    /** The same for every address, and the mail after the answer: nobody learns here who has an account. */
    async request(purpose: Purpose, email: string, locale?: string) {
      await untilWritable(database)
      requests.add(randomUUID(), { purpose, email, locale })
    },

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
