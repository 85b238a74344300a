import { Readable } from 'node:stream'
import { setImmediate } from 'node:timers/promises'

/** Records read at a time: few enough not to delay other requests. */
const sliceLength = 50

/** In bytes. JSON.stringify gets three times slower for texts above some 100 kB. */
const sliceBytes = 80_000

/**
 * A long list that is read from the database in pages while the reply is written, so that it does not
 * block other requests.
 */
export class LongList<Item> implements Iterable<Item> {
  readonly #ids: readonly string[]
  readonly #read: (ids: readonly string[]) => Item[]

  /**
   * `ids`: the records in their order. `read` returns those that still exist and may still be read. Row
   * numbers would not do as ids: SQLite gives the number of a deleted row to a new one, which may
   * belong to another user.
   */
  constructor(ids: readonly string[], read: (ids: readonly string[]) => Item[]) {
    this.#ids = ids
    this.#read = read
  }

  map<Mapped>(toMapped: (item: Item) => Mapped) {
    return new LongList(this.#ids, (ids) => this.#read(ids).map((item) => toMapped(item)))
  }

  *[Symbol.iterator]() {
    for (let start = 0; start < this.#ids.length; start += sliceLength)
      yield* this.#read(this.#ids.slice(start, start + sliceLength))
  }
}

/** The longest time without a pause, in milliseconds. */
const turnMs = 10

/** For long work: awaited between its parts, it lets other requests be answered. */
export function turns() {
  let end = performance.now() + turnMs
  return async () => {
    if (performance.now() < end) return
    await setImmediate()
    end = performance.now() + turnMs
  }
}

/**
 * Reads several lists into one array, for replies that sort them together. Other requests are answered
 * in between.
 */
export async function gathered<Item>(lists: Iterable<Iterable<Item>>) {
  const all: Item[] = []
  const takeTurns = turns()
  for (const list of lists) {
    for (const item of list) if (all.push(item) % sliceLength === 0) await takeTurns()
    await takeTurns()
  }
  return all
}

const isLong = (value: unknown): value is Iterable<unknown> =>
  value instanceof LongList || (Array.isArray(value) && value.length > sliceLength)

const [comma, end] = [Buffer.from(','), Buffer.from(']')]

/** Serializes the list page by page. Other requests are answered in between. */
async function written(list: Iterable<unknown>) {
  const parts: Buffer[] = []
  let slice: unknown[] = []
  let most = 10 // until the size of the records is known
  const add = () => {
    const text = Buffer.from(JSON.stringify(slice))
    if (parts.length > 0) comma.copy(text) // replaces the opening bracket
    parts.push(text.subarray(0, -1))
    most = Math.min(sliceLength, Math.ceil((slice.length / text.length) * sliceBytes))
    slice = []
  }
  for (const item of list) {
    if (slice.length >= most) {
      add()
      await setImmediate()
    }
    slice.push(item)
  }
  add()
  return [...parts, end]
}

/**
 * Serializes a reply that is a long list, or an envelope around one. Returns undefined for all others:
 * Fastify serializes them.
 */
export async function writtenInSlices(reply: unknown) {
  if (isLong(reply)) return inPieces(await written(reply))
  if (typeof reply !== 'object' || reply === null) return undefined
  const [name, list] = Object.entries(reply).at(-1) ?? []
  if (!name || !isLong(list)) return undefined
  const envelope = JSON.stringify({ ...reply, [name]: [] }).slice(0, -'[]}'.length)
  return inPieces([Buffer.from(envelope), ...(await written(list)), Buffer.from('}')])
}

/** Long replies are streamed: joining megabytes would block other requests. */
const inPieces = (parts: Buffer[]) =>
  parts.length > 5 ? Readable.from(parts) : String(Buffer.concat(parts))
