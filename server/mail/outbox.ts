import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Jobs } from '../lib/jobs'

export type Mail = { recipient: string; subject: string; text: string }
export type StoredMail = Mail & { id: string }

/** Where mails go. */
export type Delivery = {
  /** Throws when the mail must be tried again. */
  deliver: (mail: StoredMail) => Promise<void>
  /** Whether delivered mails stay in the outbox, since nobody else has them. */
  keepsMails: boolean
  /** Told regularly which mails still exist, to drop its copies of all others. */
  keepOnly?: (ids: string[]) => void
}

const hour = 60 * 60_000
/** Links in mails have run out by then. */
const life = 7 * 24 * hour

type Parts = { database: Database; jobs: Jobs; clock: () => Date }

export type Outbox = ReturnType<typeof outbox>

/** Mails are stored together with what they are about, and delivered afterwards, until it succeeds. */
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
    giveUp: settle, // whoever still waits for it asks for another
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
    /** Call it in the transaction that the mail is about. */
    send({ recipient, subject, text }: Mail) {
      const id = randomUUID()
      database
        .prepare(
          `INSERT INTO outboxMail (id, recipient, subject, text, createdAt) VALUES (?, ?, ?, ?, ?)`,
        )
        .run(id, recipient, subject, text, clock().toISOString())
      deliveries.add(id)
    },

    /** Drops all mails to an address, with their copies, in the transaction in which it goes. */
    forget(recipient: string) {
      database.prepare('DELETE FROM outboxMail WHERE recipient = ?').run(recipient)
      upkeep.add('')
    },
  }
}
