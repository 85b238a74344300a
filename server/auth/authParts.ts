import type { Database } from 'better-sqlite3'
import type { Config } from '../lib/config'
import { mailFolder, noDelivery } from '../mail/mailFolder'
import { outbox } from '../mail/outbox'
import { smtp } from '../mail/smtp'
import { accountRemoval } from './accountRemoval'
import type { AccountStore } from './accountStore'
import { attempts } from './attempts'
import { mailedLinks } from './mailedLinks'
import { secondFactor } from './secondFactor'
import type { SignIns } from './signIns'

type World = {
  database: Database
  config: Config
  clock: () => Date
  accounts: AccountStore
  signIns: SignIns
}

function deliveryOf({ smtpUrl, mailFrom, database }: Config) {
  if (smtpUrl) return smtp(smtpUrl, mailFrom)
  return database === ':memory:' ? noDelivery : mailFolder(`${database}.mails`)
}

export type AuthParts = ReturnType<typeof authParts>

/** What the calls around accounts share. */
export function authParts({ database, config, clock, accounts, signIns }: World) {
  const mails = outbox(database, deliveryOf(config), clock)
  return {
    accounts,
    signIns,
    mails,
    links: mailedLinks({ database, accounts, signIns, mails }, config.publicUrl, clock),
    factor: secondFactor(database, accounts, clock),
    guess: attempts(clock),
    removeAccount: accountRemoval(database, accounts, mails),
    /** Whether an address must be proved before the first sign-in; without a mail server nobody could. */
    mustVerify: config.smtpUrl !== undefined,
    clock,
  }
}
