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

/** What the calls around accounts share. */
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
    /** Whether an address must be proved before the first sign-in; without a mail server nobody could. */
    mustVerify: config.smtpUrl !== undefined,
    clock,

    /** A line for whoever looks after the server. It quotes nothing that was typed: some type a password for a name. */
    reportFailure: (ip: string, accountId = 'none') =>
      console.warn(`${clock().toISOString()} Failed sign-in from ${ip}, account ${accountId}`),
  }
}
