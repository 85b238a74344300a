import type { Database } from 'better-sqlite3'
import { AsyncLocalStorage } from 'node:async_hooks'
import { setMaxListeners } from 'node:events'
import { setImmediate as nextTurn, setTimeout as pause } from 'node:timers/promises'
import { transaction, untilWritable, writeIfPossible } from './database'
import { whyUnwritten } from './refusal'

/** Written in the transaction that ends the job: what came of it stands once, or the job does. */
type Ending = (() => void) | void

/** Writes all of a part or nothing, as soon as the server can write. */
export type Write = <Written>(part: () => Written) => Promise<Written>

type Work<Input> = {
  /**
   * It may have run before, to any point, and what it is about may be gone. It keeps others waiting for
   * some 10 ms at a time.
   */
  run: (subject: string, input: Input, write: Write) => Ending | Promise<Ending>
  /** Tells whom it concerns that nothing came of it, in the transaction that ends it. */
  giveUp?: (subject: string, input: Input) => void
  /** How many of its kind run at the same time. */
  atOnce?: number
  /** How often it may fail. */
  mostTries?: number
  /** For upkeep, which is due at every start and then again and again. */
  everyMs?: number
}

type Row = { id: number; subject: string; input: string; starts: number; failures: number }

type Kind = Required<Pick<Work<unknown>, 'atOnce' | 'mostTries'>> & {
  name: string
  everyMs?: number
  run: (job: Row, write: Write) => Ending | Promise<Ending>
  giveUp: (job: Row) => void
  /** How many loops work through it now. */
  loops: number
}

/** So often a job may have been running when the process ended. */
const mostStarts = 2

const second = 1000
const hour = 3600 * second

/** 1, 4, 16 ... seconds, at last an hour. */
const pauseAfter = (failures: number) => Math.min(4 ** (failures - 1) * second, hour)

/** Another program writes, or the disk is full: no fault of the job. */
const isForLater = (error: unknown) => !!whyUnwritten(error)

const report = (what: string, error: unknown) =>
  console.error(`${what}: ${error instanceof Error ? error.stack : String(error)}`)

/** Within a job, and all that it started: how to make it fail. */
const failing = new AsyncLocalStorage<(reason: unknown) => void>()

/** What nobody catches ends the process, unless a job threw it: then that one failed. */
export function blameJobs() {
  process.on('uncaughtException', (error) => {
    console.error(error)
    const fail = failing.getStore()
    if (!fail) process.exit(1)
    fail(error)
  })
}

export type Jobs = ReturnType<typeof jobRunner>

/**
 * Does what outlives its request. A job is written in the transaction that causes it and counted before it
 * runs, so it is done though the server ends at any moment; one that ends the server itself is given up.
 */
export function jobRunner(database: Database) {
  const stopping = new AbortController()
  setMaxListeners(0, stopping.signal)
  const isOver = () => stopping.signal.aborted || !database.open
  const kinds: Kind[] = []
  /** Jobs that run, or pause until they are tried again. */
  const taken = new Set<number>()
  /** Of those that run: how to make them fail. */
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
    /** With a new id: a run of the old one ends without effect. */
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
          sql.getAhead.run(job.id) // killed often, it still comes to its end
          return part()
        })
      return end(job, await kind.run(job, writePart))
    }
    console.error(`Given up: ${kind.name} ${job.subject}`)
    // one that cannot even be given up just goes
    return end(job, excess === 0 ? () => kind.giveUp(job) : undefined)
  }

  /** Fails at once when the server stops, or anything throws that the job has started. */
  const watched = (id: number, run: () => Promise<void>) =>
    new Promise<void>((resolve, reject) => {
      running.set(id, reject)
      failing.run(reject, run).then(resolve, reject)
    }).finally(() => running.delete(id))

  /** Gives after how many milliseconds it is tried again. */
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
    wake() // there may be room for one more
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
   * Of those that were running when the process ended, one at a time: if it ends again, the others are
   * not to blame.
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
    /** For calls to the outside, which nobody waits for when the server stops. */
    stopping: stopping.signal,

    /** Says how work of one kind is done, and gives what asks for it. */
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

        /** Call it in the transaction that causes the job. One that is there already begins anew. */
        add: (subject: string, input: Input) =>
          void sql.add.run(name, subject, JSON.stringify(input ?? null)),

        /** For a request whose sender would look next at what comes of them; the rest goes on after it. */
        async settled(subjects: string[]) {
          wake()
          const latest = performance.now() + 10 * second
          while (!isOver() && performance.now() < latest && subjects.some(has)) await pause(20)
        },
      }
    },

    /** Looks for new jobs, as after every answer: triggers of the database write some, too. */
    wake,

    /** Takes up what the last run left, once all kinds are known. */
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

    /** Ends all work at once; the next start takes it up, and no job is blamed for it. */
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
