/*
 * Runs one job per message in a worker thread and posts one reply. The message names a function of
 * the table and carries its input; the result or the failure becomes an outcome, which goes back
 * along with the memory this thread holds.
 */
import { getHeapStatistics } from 'node:v8'
import { parentPort } from 'node:worker_threads'
import type { Outcome, WorkerReply } from './lib/workerPool'
import { Refusal } from './lib/refusal'
import { clearScreen, readPhotograph } from './screenshots/photograph'
import { readLaps as readScreen } from './screenshots/readLaps'
import type { Line } from './screenshots/columns'
import type { Sender } from './screenshots/senderMatch'
import { readCamera, readRecording, timeRecording } from './telemetry/uploadWork'
import {
  compareRecordings,
  readCornerFacts,
  readIssues,
  readLaps,
  readLeans,
  readSectorCorners,
  writeForces,
  writeOverlay,
  writeSeries,
  writeSession,
} from './telemetry/analysisWork'

/** The jobs of the worker pool: CPU-heavy functions without access to the database. */
const work = {
  readPhotograph,
  clearScreen,
  // A job gets a single input, so the two arguments travel as one object.
  readScreen: ({ lines, sender }: { lines: Line[]; sender: Sender }) => readScreen(lines, sender),
  readRecording,
  timeRecording,
  readCamera,
  writeSession,
  readLaps,
  readCornerFacts,
  readLeans,
  readSectorCorners,
  readIssues,
  compareRecordings,
  writeOverlay,
  writeSeries,
  writeForces,
}

export type Work = typeof work

/**
 * `input` is `never` because the name is known only at run time, and no other type fits the
 * parameter of every job.
 */
type Asked = { name: keyof Work; input: never }

function outcomeOf({ name, input }: Asked): Outcome {
  try {
    return { answer: work[name](input) }
  } catch (error) {
    // Class instances lose their prototype between threads, so a refusal travels as its status and
    // texts.
    return error instanceof Refusal ? { refusal: [error.status, error.texts] } : { error }
  }
}

/**
 * Transfers the buffers of an answer instead of copying them. A buffer that is part of a larger one is
 * copied first.
 */
function handOver(outcome: Outcome) {
  const moved: ArrayBuffer[] = []
  const own = (value: unknown): unknown => {
    if (value instanceof Uint8Array) {
      // A view of 10 bytes on a buffer of 100 is copied, since transferring its buffer would take
      // the other 90 along.
      const isAlone = value.length === value.buffer.byteLength
      const bytes = isAlone ? (value as Uint8Array<ArrayBuffer>) : new Uint8Array(value)
      moved.push(bytes.buffer)
      return bytes
    }
    // The first element decides for the whole list, which spares long lists of numbers a walk.
    if (Array.isArray(value)) return value[0] instanceof Uint8Array ? value.map(own) : value
    if (typeof value !== 'object' || value === null) return value
    return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, own(part)]))
  }
  const { total_heap_size, external_memory } = getHeapStatistics()
  const told: WorkerReply = {
    outcome: 'answer' in outcome ? { answer: own(outcome.answer) } : outcome,
    memory: total_heap_size + external_memory,
  }
  // Transferred buffers are detached here, so a job must not keep using bytes that it has
  // returned.
  parentPort?.postMessage(told, moved)
}

parentPort?.on('message', (asked: Asked) => handOver(outcomeOf(asked)))
