import type { Database } from 'better-sqlite3'
import { createHash } from 'node:crypto'
import { transaction } from './database'
import type { Upload } from './upload'

const day = 86_400_000

/** A create as it was sent. The same key over other content is another create: nothing typed is lost. */
type Create = {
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

  /** Runs a create once and answers its repetitions, after a lost reply or a second press, like the first. */
  function once(create: Create, run: () => unknown): unknown {
    const request = hashOf(create)
    const first = running.get(request)
    if (first) return first
    const answered = known.get(request, yesterday())
    if (answered !== undefined) return JSON.parse(answered)

    // record and answer are written together; only work that takes its time is remembered after it
    const { answer } = transaction(database, () => {
      const answer = run()
      if (!(answer instanceof Promise)) remember(request, create, answer)
      return { answer }
    })
    if (!(answer instanceof Promise)) return answer
    const awaited = answer
      .then((reply: unknown) => {
        remember(request, create, reply)
        return reply
      })
      .finally(() => running.delete(request))
    running.set(request, awaited)
    return awaited
  }

  /** Whoever deletes a record and then enters the same means a new one. */
  function forgetDeleted(userId: string, id: string) {
    forgetOne.run(userId, id)
  }

  return { once, forgetDeleted }
}
