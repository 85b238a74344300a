import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import { transaction, untilWritable } from '../lib/database'
import type { Jobs } from '../lib/jobs'
import { rateLimit } from '../lib/rateLimit'
import type { Outbox } from '../mail/outbox'
import type { AccountStore, NewAccount } from './accountStore'
import { resetMail, verificationMail } from './mailTexts'
import { hashOf, newToken } from './oneTimeTokens'
import type { SignIns } from './signIns'
import { texts } from './texts'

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

/** To one address while a link lives: the owner always has a valid one, and nobody can flood the address. */
const mostMails = 5

/** One-time links in mails: to verify an email address, and to reset a password. They expire. */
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

  /** Invalidates earlier verification links. */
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

  const limitPace = rateLimit(clock)
  const limitFor = (purpose: Purpose) =>
    rateLimit(clock, { period: lifeOf[purpose], refusal: texts.mailedOften })
  const limitMails = { VERIFY: limitFor('VERIFY'), RESET: limitFor('RESET') }

  return {
    /** Creates the account and its verification mail in one transaction. */
    register: (person: NewAccount, locale?: string) =>
      transaction(database, () => {
        const id = accounts.add(person)
        sendVerification({ id, email: person.email }, locale)
      }),

    /**
     * Queues the mail, so that reply and response time are the same for all addresses and do not reveal
     * which have an account.
     */
    async request(purpose: Purpose, email: string, locale?: string) {
      const address = email.toLowerCase()
      limitPace(address, purpose, 1)
      limitMails[purpose](address, purpose, mostMails)
      await untilWritable(database)
      requests.add(randomUUID(), { purpose, email, locale })
    },

    /** Checks a password reset link without using it up. */
    canReset: (token: string) => holderOf(token, 'RESET') !== undefined,

    /** Returns whether the link was valid. */
    verify: (token: string) =>
      transaction(database, () => {
        const userId = holderOf(token, 'VERIFY')
        if (!userId) return false
        accounts.markVerified(userId)
        dropAll(userId, 'VERIFY')
        return true
      }),

    /**
     * Sets the new password and ends all sessions of the account. Returns undefined if the link is
     * invalid.
     */
    reset: (token: string, passwordHash: string) =>
      transaction(database, () => {
        const userId = holderOf(token, 'RESET')
        if (!userId) return undefined
        accounts.setPassword(userId, passwordHash)
        dropAll(userId, 'RESET')
        accounts.markVerified(userId) // the link proves that the address is theirs
        signIns.endAll(userId)
        return accounts.get(userId)
      }),
  }
}
