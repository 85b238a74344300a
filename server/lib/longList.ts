import { Readable } from 'node:stream'
import { setImmediate } from 'node:timers/promises'

/** Nobody notices waiting for so many records of somebody else. */
const sliceLength = 50

/** Above some 100 kB a text takes the machine three times as long for each of its records. */
const sliceBytes = 80_000

/**
 * Records of years, read only as the reply is written: at once, they would keep everybody else
 * waiting.
 */
export class LongList<Item> implements Iterable<Item> {
  readonly #keys: readonly unknown[]
  readonly #read: (keys: readonly unknown[]) => Item[]

  /** `keys` name the records in their order; `read` gives those that are still there. */
  constructor(keys: readonly unknown[], read: (keys: readonly unknown[]) => Item[]) {
    this.#keys = keys
    this.#read = read
  }

  map<Mapped>(toMapped: (item: Item) => Mapped) {
    return new LongList(this.#keys, (keys) => this.#read(keys).map((item) => toMapped(item)))
  }

  *[Symbol.iterator]() {
    for (let start = 0; start < this.#keys.length; start += sliceLength)
      yield* this.#read(this.#keys.slice(start, start + sliceLength))
  }
}

/** Nor so many milliseconds. */
const turnMs = 10

/** For long work: awaited between its parts, it lets others be answered whenever they have waited. */
export function turns() {
  let end = performance.now() + turnMs
  return async () => {
    if (performance.now() < end) return
    await setImmediate()
    end = performance.now() + turnMs
  }
}

/** All records of several lists, for a reply that puts them in one order; meanwhile others are answered. */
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

/** The list as JSON; between two slices others are answered. */
async function written(list: Iterable<unknown>) {
  const parts: Buffer[] = []
  let slice: unknown[] = []
  let most = 10 // until we know how large its records are
  const add = () => {
    const text = Buffer.from(JSON.stringify(slice))
    if (parts.length > 0) comma.copy(text) // in place of the bracket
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

/** A reply that is a long list, or an envelope around one, as JSON; any other is left to the framework. */
export async function writtenInSlices(reply: unknown) {
  if (isLong(reply)) return inPieces(await written(reply))
  if (typeof reply !== 'object' || reply === null) return undefined
  const [name, list] = Object.entries(reply).at(-1) ?? []
  if (!name || !isLong(list)) return undefined
  const envelope = JSON.stringify({ ...reply, [name]: [] }).slice(0, -'[]}'.length)
  return inPieces([Buffer.from(envelope), ...(await written(list)), Buffer.from('}')])
}

/** To put megabytes into one piece would keep others waiting once more. */
const inPieces = (parts: Buffer[]) =>
  parts.length > 5 ? Readable.from(parts) : String(Buffer.concat(parts))
