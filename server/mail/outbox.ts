import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Jobs } from '../lib/jobs'

export type Mail = { recipient: string; subject: string; text: string }
export type StoredMail = Mail & { id: string }

/** How mails are sent. */
export type Delivery = {
  /** Throws if the mail has to be sent again later. */
  deliver: (mail: StoredMail) => Promise<void>
  /** Whether sent mails stay in the database, because there is no mail server. */
  keepsMails: boolean
  /**
   * Called every hour with the ids of the mails that still exist. All copies of others have to be
   * deleted.
   */
  keepOnly?: (ids: string[]) => void
}

const hour = 60 * 60_000
/** Links in mails have expired by then. */
const life = 7 * 24 * hour

type Parts = { database: Database; jobs: Jobs; clock: () => Date }

export type Outbox = ReturnType<typeof outbox>

/** The outbox: a mail is stored in the transaction that causes it, then sent by a job, with retries. */
export function outbox({ database, jobs, clock }: Parts, delivery: Delivery) {
  const one = database.prepare<[string], StoredMail>(
    'SELECT id, recipient, subject, text FROM outboxMail WHERE id = ?',
  )
  function settle(id: string) {
    if (!delivery.keepsMails) database.prepare('DELETE FROM outboxMail WHERE id = ?').run(id)
  }

  const deliveries = jobs.kind('mail', {
    async run(id) {
      const mail = one.get(id)
      if (!mail) return undefined
      await delivery.deliver(mail)
      return () => settle(id)
    },
    giveUp: settle, // users can request another one
  })

  const upkeep = jobs.kind('outboxUpkeep', {
    everyMs: hour,
    async run(_, _input, write) {
      const oldest = new Date(clock().getTime() - life).toISOString()
      await write(() => database.prepare('DELETE FROM outboxMail WHERE createdAt < ?').run(oldest))
      delivery.keepOnly?.(database.prepare<[], string>('SELECT id FROM outboxMail').pluck().all())
    },
  })

  return {
    /** Call it in the transaction that causes the mail. */
    send({ recipient, subject, text }: Mail) {
      const id = randomUUID()
      database
        .prepare(
          `INSERT INTO outboxMail (id, recipient, subject, text, createdAt) VALUES (?, ?, ?, ?, ?)`,
        )
        .run(id, recipient, subject, text, clock().toISOString())
      deliveries.add(id)
    },

    /**
     * Deletes all mails to an address, with their copies. Call it in the transaction that removes the
     * account.
     */
    forget(recipient: string) {
      database.prepare('DELETE FROM outboxMail WHERE recipient = ?').run(recipient)
      upkeep.add('')
    },
  }
}
