import type { Database } from 'better-sqlite3'
import { AsyncLocalStorage } from 'node:async_hooks'
import { setMaxListeners } from 'node:events'
import { setImmediate as nextTurn, setTimeout as pause } from 'node:timers/promises'
import { transaction, untilWritable, writeIfPossible } from './database'
import { whyUnwritten } from './refusal'

/** The result of a job, written in the transaction that deletes it: it is written exactly once. */
type Ending = (() => void) | void

/** Runs `part` in a transaction, and retries while the database is locked or the disk is full. */
export type Write = <Written>(part: () => Written) => Promise<Written>

type Work<Input> = {
  /**
   * Must be idempotent: a job may be repeated from the start, and its subject may be deleted meanwhile.
   * It may block the event loop for some 10 ms at a time.
   */
  run: (subject: string, input: Input, write: Write) => Ending | Promise<Ending>
  /**
   * Called after the last retry, to tell the user that it failed, in the transaction that deletes the
   * job.
   */
  giveUp?: (subject: string, input: Input) => void
  /** Concurrency: how many jobs of this kind run at the same time. */
  atOnce?: number
  /** How many failed attempts are allowed. */
  mostTries?: number
  /** For recurring jobs (like cron): runs at every start, and then at this interval. */
  everyMs?: number
}

type Row = { id: number; subject: string; input: string; starts: number; failures: number }

type Kind = Required<Pick<Work<unknown>, 'atOnce' | 'mostTries'>> & {
  name: string
  everyMs?: number
  run: (job: Row, write: Write) => Ending | Promise<Ending>
  giveUp: (job: Row) => void
  /** How many loops are running jobs of this kind. */
  loops: number
}

/** A job that was running at two crashes of the server is given up: it may have caused them. */
const mostStarts = 2

const second = 1000
const hour = 3600 * second

/** Exponential backoff: 1, 4, 16 ... seconds, an hour at most. */
const pauseAfter = (failures: number) => Math.min(4 ** (failures - 1) * second, hour)

/** The database is locked or the disk is full: this does not count as a failed attempt. */
const isForLater = (error: unknown) => !!whyUnwritten(error)

const report = (what: string, error: unknown) =>
  console.error(`${what}: ${error instanceof Error ? error.stack : String(error)}`)

/** Rejects the job that the current code belongs to, also from its timers and event handlers. */
const failing = new AsyncLocalStorage<(reason: unknown) => void>()

/** An uncaught exception ends the process, unless it was thrown by a job: then only that job fails. */
export function handleUncaughtErrors() {
  process.on('uncaughtException', (error) => {
    console.error(error)
    const fail = failing.getStore()
    if (!fail) process.exit(1)
    fail(error)
  })
}

export type Jobs = ReturnType<typeof jobRunner>

/**
 * The job queue, for work that goes on after its request. A job is a row, inserted in the transaction
 * that causes it, and survives a restart. Failed jobs are retried. A job that crashes the server is
 * given up.
 */
export function jobRunner(database: Database) {
  const stopping = new AbortController()
  setMaxListeners(0, stopping.signal)
  const isOver = () => stopping.signal.aborted || !database.open
  const kinds: Kind[] = []
  /** Ids of jobs that are running or waiting for a retry. */
  const taken = new Set<number>()
  /** Running jobs, with the function that makes each fail. */
  const running = new Map<number, (reason: unknown) => void>()
  let isStarted = false
  let isSuspectRunning = false

  const sql = {
    next: database.prepare<[string, string, number], Row>(
      `SELECT id, subject, input, starts, failures FROM job
       WHERE kind = ? AND id NOT IN (SELECT value FROM json_each(?)) AND (starts = 0 OR ?)
       ORDER BY id LIMIT 1`,
    ),
    has: database.prepare('SELECT 1 FROM job WHERE kind = ? AND subject = ?'),
    /**
     * Replaces a job with the same subject. It gets a new id, so a run of the old one ends without
     * effect.
     */
    add: database.prepare('REPLACE INTO job (kind, subject, input) VALUES (?, ?, ?)'),
    addUpkeep: database.prepare(`INSERT OR IGNORE INTO job (kind, subject) VALUES (?, '')`),
    start: database.prepare('UPDATE job SET starts = starts + 1 WHERE id = ?'),
    getAhead: database.prepare('UPDATE job SET starts = 1 WHERE id = ?'),
    interrupt: database.prepare(
      'UPDATE job SET starts = max(starts - 1, 0) WHERE id IN (SELECT value FROM json_each(?))',
    ),
    fail: database.prepare('UPDATE job SET starts = 0, failures = ? WHERE id = ?'),
    remove: database.prepare('DELETE FROM job WHERE id = ?'),
  }

  const write: Write = async (part) => {
    for (let waitMs = 50; ; waitMs = Math.min(waitMs * 2, 5 * second)) {
      stopping.signal.throwIfAborted()
      const written: ReturnType<typeof part>[] = []
      if (writeIfPossible(database, () => written.push(transaction(database, part))))
        return written[0]!
      await pause(waitMs, undefined, { signal: stopping.signal, ref: false })
    }
  }

  const end = ({ id }: Row, ending?: Ending) =>
    write(() => {
      if (sql.remove.run(id).changes) ending?.()
    })

  async function attempt(kind: Kind, job: Row) {
    await write(() => sql.start.run(job.id))
    const excess = Math.max(job.starts - mostStarts, job.failures - kind.mostTries)
    if (excess < 0) {
      const writePart: Write = (part) =>
        write(() => {
          sql.getAhead.run(job.id) // progress resets the count of crashes
          return part()
        })
      return end(job, await kind.run(job, writePart))
    }
    console.error(`Given up: ${kind.name} ${job.subject}`)
    // if `giveUp` fails too, the job is deleted without it
    return end(job, excess === 0 ? () => kind.giveUp(job) : undefined)
  }

  /** Rejects when the server stops, or when anything that the job has started throws. */
  const watched = (id: number, run: () => Promise<void>) =>
    new Promise<void>((resolve, reject) => {
      running.set(id, reject)
      failing.run(reject, run).then(resolve, reject)
    }).finally(() => running.delete(id))

  /** Returns the pause before the retry, in milliseconds. */
  async function postpone(kind: Kind, { id, failures }: Row, error: unknown) {
    if (isForLater(error)) {
      await write(() => sql.fail.run(failures, id))
      return 5 * second
    }
    report(`${kind.name} failed`, error)
    await write(() => sql.fail.run(failures + 1, id))
    return failures + 1 < kind.mostTries ? pauseAfter(failures + 1) : 0
  }

  async function work(kind: Kind, job: Row) {
    const isSuspect = job.starts > 0
    if (isSuspect) isSuspectRunning = true
    taken.add(job.id)
    wake() // starts another loop if the kind allows it
    let pauseMs = 0
    try {
      await watched(job.id, () => attempt(kind, job))
    } catch (error) {
      if (!isOver()) pauseMs = await postpone(kind, job, error).catch(() => hour)
    }
    if (isSuspect) isSuspectRunning = false
    const free = () => {
      taken.delete(job.id)
      wake()
    }
    if (pauseMs) setTimeout(free, pauseMs).unref()
    else free()
  }

  /**
   * Jobs that were running at the last crash run one at a time: if the server crashes again, the job
   * that caused it is known.
   */
  const next = ({ name }: Kind) =>
    isOver() ? undefined : sql.next.get(name, JSON.stringify([...taken]), Number(!isSuspectRunning))

  async function workThrough(kind: Kind) {
    kind.loops++
    try {
      for (let job; (job = next(kind)); await nextTurn()) await work(kind, job)
    } catch (error) {
      report(`${kind.name} waits a minute`, error)
    } finally {
      kind.loops--
    }
  }

  function wake() {
    for (const kind of kinds) if (isStarted && kind.loops < kind.atOnce) void workThrough(kind)
  }

  function keepUp({ name }: Kind) {
    try {
      writeIfPossible(database, () => sql.addUpkeep.run(name))
    } catch (error) {
      if (!isOver()) report(`${name} is left out`, error)
    }
    wake()
  }

  function repeat(work: () => void, everyMs: number) {
    const timer = setInterval(work, everyMs).unref()
    stopping.signal.addEventListener('abort', () => clearInterval(timer))
  }

  return {
    /** Aborts when the server stops. For requests to other services. */
    stopping: stopping.signal,

    /** Registers a kind of job. Returns the functions that add and find such jobs. */
    kind<Input = void>(name: string, { atOnce = 1, mostTries = 30, everyMs, ...how }: Work<Input>) {
      const kind: Kind = {
        name,
        atOnce,
        mostTries,
        everyMs,
        run: ({ subject, input }, writePart) => how.run(subject, JSON.parse(input), writePart),
        giveUp: ({ subject, input }) => how.giveUp?.(subject, JSON.parse(input)),
        loops: 0,
      }
      kinds.push(kind)
      const has = (subject: string) => !!sql.has.get(name, subject)
      return {
        has,

        /** Call it in the transaction that causes the job. An existing job with this subject starts again. */
        add: (subject: string, input: Input) =>
          void sql.add.run(name, subject, JSON.stringify(input ?? null)),

        /** Waits up to 10 seconds for these jobs, for requests whose client reads the result next. */
        async settled(subjects: string[]) {
          wake()
          const latest = performance.now() + 10 * second
          while (!isOver() && performance.now() < latest && subjects.some(has)) await pause(20)
        },
      }
    },

    /** Looks for new jobs. Called after each request, since database triggers insert jobs too. */
    wake,

    /** Resumes the jobs in the database. Call it after all kinds are registered. */
    start() {
      isStarted = true
      repeat(wake, 60 * second)
      for (const kind of kinds) {
        if (!kind.everyMs) continue
        keepUp(kind)
        repeat(() => keepUp(kind), kind.everyMs)
      }
      wake()
    },

    /** Aborts all running jobs. They run again after the next start, and this does not count as a crash. */
    async stop() {
      if (stopping.signal.aborted) return
      const interrupted = JSON.stringify([...running.keys()])
      stopping.abort()
      for (const fail of running.values()) fail(stopping.signal.reason)
      if (!database.open || interrupted === '[]') return
      await untilWritable(database)
        .then(() => sql.interrupt.run(interrupted))
        .catch((error: unknown) => report('What ran counts as if it had ended the server', error))
    },
  }
}
