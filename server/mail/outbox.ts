import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'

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

const minute = 60_000
/** Links in mails have run out by then. */
const life = 7 * 24 * 60 * minute
/** About a day. */
const mostTries = 28

const report = (error: unknown) => console.error(`A mail waits for another try: ${String(error)}`)

export type Outbox = ReturnType<typeof outbox>

/** Mails are stored together with what they are about, and delivered afterwards, until it succeeds. */
export function outbox(database: Database, delivery: Delivery, clock: () => Date) {
  const after = (ms: number) => new Date(clock().getTime() + ms).toISOString()
  const nextDue = database.prepare<[string], StoredMail & { tries: number }>(
    'SELECT * FROM outboxMail WHERE nextTryAt <= ? ORDER BY nextTryAt LIMIT 1',
  )
  let round: Promise<void> | undefined
  let isClosed = false
  const timer = setInterval(work, minute).unref()

  /** One round at a time, which takes in what is sent meanwhile. */
  function work() {
    if (!isClosed)
      round ??= deliverAll()
        .catch(report)
        .finally(() => (round = undefined))
  }

  async function deliverAll() {
    tidy()
    while (!isClosed) {
      const mail = nextDue.get(after(0))
      if (!mail) return
      await delivery.deliver(mail).then(
        () => settle(mail.id),
        (error) => {
          report(error)
          postpone(mail.id, mail.tries + 1)
        },
      )
    }
  }

  function tidy() {
    database.prepare('DELETE FROM outboxMail WHERE createdAt < ?').run(after(-life))
    delivery.keepOnly?.(database.prepare<[], string>('SELECT id FROM outboxMail').pluck().all())
  }

  function settle(id: string) {
    if (delivery.keepsMails)
      database.prepare('UPDATE outboxMail SET nextTryAt = NULL WHERE id = ?').run(id)
    else database.prepare('DELETE FROM outboxMail WHERE id = ?').run(id)
  }

  /** Waits 1, 2, 4 ... minutes, at last an hour. */
  function postpone(id: string, tries: number) {
    const nextTryAt = tries < mostTries ? after(Math.min(2 ** (tries - 1), 60) * minute) : null
    database
      .prepare('UPDATE outboxMail SET tries = ?, nextTryAt = ? WHERE id = ?')
      .run(tries, nextTryAt, id)
  }

  return {
    send({ recipient, subject, text }: Mail) {
      const now = after(0)
      database
        .prepare(
          `INSERT INTO outboxMail (id, recipient, subject, text, createdAt, nextTryAt)
           VALUES (?, ?, ?, ?, ?, ?)`,
        )
        .run(randomUUID(), recipient, subject, text, now, now)
      setImmediate(work) // once the transaction around this stands
    },

    /** Looks after the outbox at once, not within the minute. */
    work,

    async close() {
      isClosed = true
      clearInterval(timer)
      await round
    },
  }
}
