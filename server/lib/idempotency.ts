import type { Database } from 'better-sqlite3'
import { createHash } from 'node:crypto'
import { setImmediate } from 'node:timers/promises'
import { transaction, untilWritable } from './database'
import type { Write } from './routes'
import type { Upload } from './upload'

const day = 86_400_000

/**
 * A request that creates a record, with its `Idempotency-Key`. The same key with another body counts as
 * a new request, so changes made after a failure are not lost.
 */
export type Create = {
  userId: string
  ownerId: string
  url: string
  key: string
  body: unknown
  file?: Upload
}

const hashOf = ({ file, ...said }: Create) =>
  createHash('sha256')
    .update(JSON.stringify(said))
    .update(file?.bytes ?? '')
    .digest('base64url')

export type IdempotentCreates = ReturnType<typeof idempotentCreates>

export function idempotentCreates(database: Database, clock: () => Date) {
  const running = new Map<string, Promise<unknown>>()
  const known = database
    .prepare<[string, string], string>(
      'SELECT answer FROM createdOnce WHERE request = ? AND answeredAt > ?',
    )
    .pluck()
  const forget = database.prepare('DELETE FROM createdOnce WHERE answeredAt <= ?')
  const forgetOne = database.prepare(
    'DELETE FROM createdOnce WHERE userId = ? AND instr(answer, ?)',
  )
  const keep = database.prepare(
    'INSERT INTO createdOnce (request, userId, answer, answeredAt) VALUES (?, ?, ?, ?)',
  )
  const yesterday = () => new Date(clock().getTime() - day).toISOString()

  function remember(request: string, { userId }: Create, answer: unknown) {
    forget.run(yesterday())
    keep.run(request, userId, JSON.stringify(answer), clock().toISOString())
  }

  const write: Write<unknown> = async (part) => {
    await setImmediate() // leaves the transaction of `once`
    await untilWritable(database)
    return transaction(database, part)
  }

  /**
   * Runs a create once. If the client repeats the request, after a lost reply or a double click, it
   * gets the stored reply. Requests without a key (`create` is undefined) always run.
   */
  function once(create: Create | undefined, run: (write: Write<unknown>) => unknown): unknown {
    if (!create) return run(write)
    const request = hashOf(create)
    const first = running.get(request)
    if (first) return first
    const answered = known.get(request, yesterday())
    if (answered !== undefined) return JSON.parse(answered)

    let isKept = false
    function kept(answer: unknown) {
      if (!isKept) remember(request, create!, answer)
      isKept = true
      return answer
    }
    // one transaction for the record and the stored reply: after a crash both exist or neither
    const { answer } = transaction(database, () => {
      const answer = run((part) => write(() => kept(part())))
      return { answer: answer instanceof Promise ? answer : kept(answer) }
    })
    if (!(answer instanceof Promise)) return answer
    const awaited = answer.then(kept).finally(() => running.delete(request))
    running.set(request, awaited)
    return awaited
  }

  /** After a record is deleted, the same request creates a new one. */
  function forgetDeleted(userId: string, id: string) {
    forgetOne.run(userId, id)
  }

  return { once, forgetDeleted }
}
