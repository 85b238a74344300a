import type { Database } from 'better-sqlite3'
import { createHash } from 'node:crypto'
import { setImmediate } from 'node:timers/promises'
import { transaction, untilWritable } from './database'
import type { Write } from './routes'
import type { Upload } from './upload'

const day = 86_400_000

/** A create as it was sent. The same key over other content is another create: nothing typed is lost. */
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

export type CreatedOnce = ReturnType<typeof createdOnce>

export function createdOnce(database: Database, clock: () => Date) {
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
    await setImmediate() // leaves the transaction in which the create began
    await untilWritable(database)
    return transaction(database, part)
  }

  /**
   * Runs a create once and answers its repetitions, after a lost reply or a second press, like the first.
   * Without `create`, it is run as often as it comes.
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
    // record and answer are written together: a server that dies knows both or neither
    const { answer } = transaction(database, () => {
      const answer = run((part) => write(() => kept(part())))
      return { answer: answer instanceof Promise ? answer : kept(answer) }
    })
    if (!(answer instanceof Promise)) return answer
    const awaited = answer.then(kept).finally(() => running.delete(request))
    running.set(request, awaited)
    return awaited
  }

  /** Whoever deletes a record and then enters the same means a new one. */
  function forgetDeleted(userId: string, id: string) {
    forgetOne.run(userId, id)
  }

  return { once, forgetDeleted }
}
