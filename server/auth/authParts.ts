import type { Database } from 'better-sqlite3'
import type { Config } from '../lib/config'
import type { Jobs } from '../lib/jobs'
import { mailFolder, noDelivery } from '../mail/mailFolder'
import { outbox } from '../mail/outbox'
import { smtp } from '../mail/smtp'
import { accountRemoval } from './accountRemoval'
import type { AccountStore } from './accountStore'
import { attempts } from './attempts'
import { mailedLinks } from './mailedLinks'
import { type HashCost, passwords } from './passwords'
import { secondFactor } from './secondFactor'
import type { SignIns } from './signIns'

type World = {
  database: Database
  config: Config
  clock: () => Date
  jobs: Jobs
  accounts: AccountStore
  signIns: SignIns
  hashCost?: HashCost
}

function deliveryOf({ smtpUrl, mailFrom, database }: Config) {
  if (smtpUrl) return smtp(smtpUrl, mailFrom)
  return database === ':memory:' ? noDelivery : mailFolder(`${database}.mails`)
}

export type AuthParts = ReturnType<typeof authParts>

/** The services that all `/auth` routes use. */
export function authParts(world: World) {
  const { database, config, clock, accounts, signIns, hashCost } = world
  const mails = outbox(world, deliveryOf(config))
  return {
    accounts,
    signIns,
    passwords: passwords(hashCost),
    mails,
    links: mailedLinks({ ...world, mails }, config.publicUrl),
    factor: secondFactor(database, accounts, clock),
    ...attempts(clock),
    ...accountRemoval({ ...world, mails }),
    /** Whether the email address must be verified before the first sign-in. That needs a mail server. */
    mustVerify: config.smtpUrl !== undefined,

    /**
     * Logs failed sign-ins for the operator, who may block the IP address. The email address is left
     * out: some users type their password there.
     */
    reportFailure: (ip: string, accountId = 'none') =>
      console.warn(`${clock().toISOString()} Failed sign-in from ${ip}, account ${accountId}`),
  }
}
