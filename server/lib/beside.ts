import { Worker } from 'node:worker_threads'
import code from 'virtual:work'
import type { Work } from '../work'
import type { Texts } from './language'
import { Refusal } from './refusal'

const mostThreads = 2
const restMs = 60_000

/**
 * What takes seconds and much memory: one at a time, so that the other thread is there for all else, but
 * before all else, or a full paddock that looks at its rides would keep it waiting for ever.
 */
const heavy = new Set<keyof Work>(['readCamera', 'readRecording', 'timeRecording'])

/** A thread that has grown beyond this ends after its job: it would not give the memory back. */
const mostAtRest = 64 * 1024 * 1024

/** In megabytes. Left alone, a thread would rather fill the memory than clean up. */
const resourceLimits = { maxYoungGenerationSizeMb: 16, maxOldGenerationSizeMb: 512 }

type Job = {
  name: keyof Work
  input: unknown
  resolve: (answer: never) => void
  reject: (reason: unknown) => void
}

/** What a thread says when it is done. */
export type Outcome = { answer: unknown } | { refusal: [number, Texts] } | { error: unknown }

/** `memory`: the bytes that it fills. */
export type Told = { outcome: Outcome; memory: number }

const waiting: Job[] = []
const idle = new Set<Worker>()
let threads = 0
let isHeavyRunning = false

/**
 * Does what takes its time in another thread, while everybody else is answered. A thread starts when it
 * is needed, and keeps nobody up who wants to end.
 */
export const beside = <Name extends keyof Work>(name: Name, input: Parameters<Work[Name]>[0]) =>
  new Promise<ReturnType<Work[Name]>>((resolve, reject) => {
    waiting.push({ name, input, resolve, reject })
    startNext()
  })

function startNext() {
  const thread = [...idle].at(-1) // it may remember what was just asked
  if (!thread && threads === mostThreads) return
  const first = (isHeavy: boolean) => waiting.findIndex(({ name }) => heavy.has(name) === isHeavy)
  const next = [isHeavyRunning ? -1 : first(true), first(false)].find((place) => place >= 0)
  if (next !== undefined) run(thread ?? start(), waiting.splice(next, 1)[0]!)
}

function start() {
  const thread = new Worker(code, { eval: true, resourceLimits })
  threads++
  thread.on('error', () => {}) // whose job it was is told; without a job nobody misses it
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
  thread.once('error', fail) // it ran out of memory, and goes alone
  thread.once('message', ({ outcome, memory }: Told) => {
    thread.off('error', fail)
    end()
    if ('refusal' in outcome) reject(new Refusal(...outcome.refusal))
    else if ('error' in outcome) reject(outcome.error)
    else resolve(outcome.answer as never) // what the work of this name gives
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
