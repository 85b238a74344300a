/*
 * Runs job queues on real databases and checks that each job ends once, or is given up, whatever
 * interrupts it. A crash is simulated by leaving a runner with jobs that never finish and creating
 * another on the same database; only the table `job` carries over. The tests mostly wait for rows
 * in that table, where `starts` counts unfinished runs and `failures` counts errors. A row
 * disappears in the transaction that writes the job's result.
 */
import Sqlite, { type Database } from 'better-sqlite3'
import { setTimeout } from 'node:timers/promises'
import { expect, onTestFinished, test, vi } from 'vitest'
import { ownFile } from '@/test/ownFile'
import { openDatabase } from './database'
import { handleUncaughtErrors, jobRunner } from './jobs'

/**
 * Never settles, so a job that awaits it stays in the table as started.
 */
const nextMonth = () => new Promise<void>(() => {})

const left = (database: Database) =>
  database.prepare('SELECT kind, subject, starts, failures FROM job').raw().all()

test('what ended the process twice is given up, and what ran beside it is done', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const database = openDatabase(':memory:')
  const log: string[] = []
  /** Simulates a server that crashes: its jobs never finish. */
  function run(other: () => Promise<void> | void) {
    const jobs = jobRunner(database)
    const poison = jobs.kind<string>('poison', {
      run: nextMonth,
      giveUp: (subject, input) => log.push(`sorry for ${subject}, ${input}`),
    })
    const harmless = jobs.kind('harmless', {
      atOnce: 3,
      async run(subject) {
        await other()
        return () => log.push(subject)
      },
    })
    return { start: () => jobs.start(), poison, harmless }
  }
  const first = run(nextMonth)
  first.poison.add('one', 'Mira')
  for (const subject of ['a', 'b']) first.harmless.add(subject)
  first.start()
  // Both kinds have started once by now, and nothing has ended.
  await vi.waitFor(() => expect(left(database)).toContainEqual(['harmless', 'b', 1, 0]))

  run(nextMonth).start()
  await vi.waitFor(() => expect(left(database)).toContainEqual(['poison', 'one', 2, 0]))
  // All jobs are now suspects, since they had started before. Suspects run one at a time and
  // `poison` was registered first, so `harmless` has to wait and keeps its count of 1.
  expect(left(database)).toContainEqual(['harmless', 'b', 1, 0])

  run(() => {}).start()
  // `poison` has 2 starts, the most allowed, so it is given up instead of run. That frees the way
  // for the two others.
  await vi.waitFor(() => expect(left(database)).toEqual([]))
  expect(log.sort()).toEqual(['a', 'b', 'sorry for one, Mira'])
})

// The last two return a promise that never settles, so only the handler for uncaught errors can
// make these jobs fail.
test.each<[string, () => unknown]>([
  ['at once', () => JSON.parse('{')],
  ['later', () => setTimeout(1).then(() => JSON.parse('{'))],
  [
    'in a promise that nobody waits for',
    () => (void setTimeout(1).then(() => JSON.parse('{')), nextMonth()),
  ],
  ['in a timer', () => (globalThis.setTimeout(() => JSON.parse('{'), 1), nextMonth())],
])(
  'a job that throws %s is tried again, then given up, and the process goes on',
  async (_, fail) => {
    const complaint = vi.spyOn(console, 'error').mockImplementation(() => {})
    const theirs = process.rawListeners('uncaughtException')
    const others = process.rawListeners('unhandledRejection')
    // The test runner's own listeners would report the intended errors as failures. Without a
    // listener for rejections, Node raises them as uncaught exceptions, which is how they reach
    // the handler under test.
    process.removeAllListeners('uncaughtException').removeAllListeners('unhandledRejection')
    onTestFinished(() => {
      process.removeAllListeners('uncaughtException')
      for (const listener of theirs) process.on('uncaughtException', listener as () => void)
      for (const listener of others) process.on('unhandledRejection', listener as () => void)
    })
    handleUncaughtErrors()
    const jobs = jobRunner(openDatabase(':memory:'))
    const [run, giveUp] = [vi.fn(fail as () => Promise<void>), vi.fn()]
    // The first failure is followed by a pause of 1 second, the second by none. The job is then
    // picked a third time with 2 failures of 2 allowed, so `giveUp` is called instead of `run`.
    jobs.kind<void>('faulty', { run, giveUp, mostTries: 2 }).add('one')
    jobs.start()
    await vi.waitFor(() => expect(giveUp).toHaveBeenCalledOnce(), 5000)
    expect(run).toHaveBeenCalledTimes(2)
    expect(complaint.mock.calls.join()).toContain('SyntaxError')
  },
)

test.each<[string, (file: string, database: Database) => () => void]>([
  [
    'another program writes',
    (file) => {
      const other = new Sqlite(file)
      other.exec('BEGIN IMMEDIATE')
      return () => other.exec('COMMIT').close()
    },
  ],
  [
    'the disk is full',
    (_, database) => {
      database.pragma('max_page_count = 1') // the database cannot grow, like on a full disk
      return () => void database.pragma('max_page_count = 1000000')
    },
  ],
])('while %s a job waits, however long, and does nothing twice', async (_, block) => {
  const file = ownFile()
  const database = openDatabase(file)
  database.exec('CREATE TABLE effect (bytes)')
  const jobs = jobRunner(database)
  let free = () => {}
  const run = vi.fn(async () => {
    // Blocks only after the start was recorded, so it is the writing of the result that has to
    // wait.
    free = block(file, database)
    await setTimeout(1)
    return () => void database.exec('INSERT INTO effect VALUES (zeroblob(1000000))')
  })
  jobs.kind('patient', { run }).add('one')
  jobs.start()
  await setTimeout(1500)
  // Still one start and no failure: the result is tried again after 50, 100, 200 ms and so on,
  // without running the job anew.
  expect(left(database)).toEqual([['patient', 'one', 1, 0]])
  free()
  await vi.waitFor(() => expect(left(database)).toEqual([]), 5000)
  expect(run).toHaveBeenCalledOnce()
  expect(database.prepare('SELECT count(*) FROM effect').pluck().get()).toBe(1)
  database.close()
})

test('the end of the server waits for no job, and blames none', async () => {
  const database = openDatabase(':memory:')
  // Four rounds are more than the two starts after which a job is given up. It survives because
  // `stop` takes back the start of each interrupted job.
  for (let starts = 0; starts < 4; starts++) {
    const jobs = jobRunner(database)
    const slow = jobs.kind('slow', { run: nextMonth })
    if (!starts) slow.add('one')
    jobs.start()
    await vi.waitFor(() => expect(left(database)).toEqual([['slow', 'one', 1, 0]]))
    await jobs.stop()
    expect(jobs.stopping.aborted).toBe(true)
    expect(left(database)).toEqual([['slow', 'one', 0, 0]])
  }
})

test('one that gets ahead comes to its end however often the process ends', async () => {
  const database = openDatabase(':memory:')
  let parts = 0
  for (let starts = 0; starts < 5; starts++) {
    const jobs = jobRunner(database)
    const long = jobs.kind('long', {
      async run(_, _input, write) {
        // Each write also sets `starts` back to 1. The next runner therefore finds 1, not 2, and
        // runs the job again; without this the third would give it up.
        await write(() => parts++)
        if (parts < 5) await nextMonth()
      },
    })
    if (!starts) long.add('one')
    jobs.start()
    await vi.waitFor(() => expect(parts).toBe(starts + 1))
  }
  await vi.waitFor(() => expect(left(database)).toEqual([]))
})

test('asked for anew while it runs, a job begins anew, and only that counts', async () => {
  const jobs = jobRunner(openDatabase(':memory:'))
  const written: number[] = []
  const timing = jobs.kind<number>('timing', {
    async run(_, line) {
      // Replaces the row by one with a new id. The old run then finds no row to delete, so its
      // result is dropped and 1 is never written.
      if (line === 1) timing.add('one', 2)
      return () => written.push(line)
    },
  })
  timing.add('one', 1)
  jobs.start()
  // The subject has a row until the second run ends, so this does not return between the two.
  await timing.settled(['one'])
  expect(written).toEqual([2])
})
