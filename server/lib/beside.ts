import { Worker } from 'node:worker_threads'
import code from 'virtual:work'
import type { Work } from '../work'
import type { Texts } from './language'
import { Refusal } from './refusal'

/** Each keeps some hundred megabytes for a while. */
const mostThreads = 2
/** Takes ten seconds and more: one at a time, so that the other thread is there for all else. */
const longest: keyof Work = 'readCamera'
const restMs = 60_000

type Job = {
  name: keyof Work
  input: unknown
  resolve: (answer: never) => void
  reject: (reason: unknown) => void
}

/** What a thread says when it is done. */
export type Outcome = { answer: unknown } | { refusal: [number, Texts] } | { error: unknown }

const waiting: Job[] = []
const idle = new Set<Worker>()
let threads = 0
let isLongestRunning = false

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
  const next = waiting.findIndex(({ name }) => !isLongestRunning || name !== longest)
  if (next >= 0) run(thread ?? start(), waiting.splice(next, 1)[0]!)
}

function start() {
  const thread = new Worker(code, { eval: true })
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
  if (name === longest) isLongestRunning = true
  function end() {
    if (name === longest) isLongestRunning = false
  }
  function fail(reason: unknown) {
    end()
    reject(reason)
  }
  thread.once('error', fail) // it ran out of memory, and goes alone
  thread.once('message', (outcome: Outcome) => {
    thread.off('error', fail)
    end()
    if ('refusal' in outcome) reject(new Refusal(...outcome.refusal))
    else if ('error' in outcome) reject(outcome.error)
    else resolve(outcome.answer as never) // what the work of this name gives
    rest(thread)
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
