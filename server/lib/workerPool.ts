import { Worker } from 'node:worker_threads'
import code from 'virtual:worker'
import type { Work } from '../worker'
import type { Texts } from './language'
import { Refusal } from './refusal'

const mostThreads = 2
const restMs = 60_000

/**
 * Jobs that take seconds and much memory. At most one of them runs at a time, so that one thread stays
 * free for short jobs. They are started before short jobs, or a steady stream of those would starve
 * them.
 */
const heavy = new Set<keyof Work>(['readCamera', 'readRecording', 'timeRecording'])

/** In bytes. A thread that uses more memory ends after its job, since it would not give it back. */
const mostAtRest = 64 * 1024 * 1024

/** In megabytes. Without limits V8 lets the heap grow before it collects garbage. */
const resourceLimits = { maxYoungGenerationSizeMb: 16, maxOldGenerationSizeMb: 512 }

type Job = {
  name: keyof Work
  input: unknown
  resolve: (answer: never) => void
  reject: (reason: unknown) => void
}

/** The result of a job. */
export type Outcome = { answer: unknown } | { refusal: [number, Texts] } | { error: unknown }

/** `memory`: the bytes that the thread uses. */
export type WorkerReply = { outcome: Outcome; memory: number }

const waiting: Job[] = []
const idle = new Set<Worker>()
let threads = 0
let isHeavyRunning = false

/**
 * Runs a CPU-heavy job of `server/worker.ts` in a worker thread, so that the main thread goes on
 * answering requests. Threads start on demand and do not keep the process alive.
 */
export const runInWorker = <Name extends keyof Work>(
  name: Name,
  input: Parameters<Work[Name]>[0],
) =>
  new Promise<ReturnType<Work[Name]>>((resolve, reject) => {
    waiting.push({ name, input, resolve, reject })
    startNext()
  })

function startNext() {
  const thread = [...idle].at(-1) // the one used last: its caches may hold the same recording
  if (!thread && threads === mostThreads) return
  const first = (isHeavy: boolean) => waiting.findIndex(({ name }) => heavy.has(name) === isHeavy)
  const next = [isHeavyRunning ? -1 : first(true), first(false)].find((place) => place >= 0)
  if (next !== undefined) run(thread ?? start(), waiting.splice(next, 1)[0]!)
}

function start() {
  const thread = new Worker(code, { eval: true, resourceLimits })
  threads++
  thread.on('error', () => {}) // `run` rejects the job; without a job the error does not matter
  thread.once('exit', () => {
    threads--
    idle.delete(thread)
    startNext()
  })
  return thread
}

function run(thread: Worker, { name, input, resolve, reject }: Job) {
  idle.delete(thread)
  thread.ref()
  const isHeavy = heavy.has(name)
  if (isHeavy) isHeavyRunning = true
  function end() {
    if (isHeavy) isHeavyRunning = false
  }
  function fail(reason: unknown) {
    end()
    reject(reason)
  }
  thread.once('error', fail) // out of memory: only this thread ends
  thread.once('message', ({ outcome, memory }: WorkerReply) => {
    thread.off('error', fail)
    end()
    if ('refusal' in outcome) reject(new Refusal(...outcome.refusal))
    else if ('error' in outcome) reject(outcome.error)
    else resolve(outcome.answer as never) // the type that `Work` gives for this name
    if (memory > mostAtRest) void thread.terminate()
    else rest(thread)
  })
  thread.postMessage({ name, input })
}

function rest(thread: Worker) {
  thread.unref()
  idle.add(thread)
  const end = () => idle.delete(thread) && void thread.terminate()
  setTimeout(end, restMs).unref()
  startNext()
}
