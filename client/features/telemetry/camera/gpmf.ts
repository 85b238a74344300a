/** A sample of the video file's telemetry track (GPMF). */
export type Payload = {
  bytes: Uint8Array
  /** Time from the start of the video, and duration, in milliseconds. */
  startMs: number
  durationMs: number
}

export type GpmfSample = {
  t: number
  value: number[]
  /** GPS fix: none, 2D or 3D; only for positions. */
  fix?: number
  /** GPS time; only for positions. */
  date?: Date
}

export type GpmfStreams = {
  device?: string
  /** Streams by their FourCC. */
  streams: Record<string, GpmfSample[] | undefined>
}

type Reader = [size: number, read: (view: DataView, at: number) => number]

const readers: Record<string, Reader | undefined> = {
  b: [1, (view, at) => view.getInt8(at)],
  B: [1, (view, at) => view.getUint8(at)],
  s: [2, (view, at) => view.getInt16(at)],
  S: [2, (view, at) => view.getUint16(at)],
  l: [4, (view, at) => view.getInt32(at)],
  L: [4, (view, at) => view.getUint32(at)],
  f: [4, (view, at) => view.getFloat32(at)],
  F: [4, (view, at) => view.getUint32(at)], // FourCC
  d: [8, (view, at) => view.getFloat64(at)],
  j: [8, (view, at) => Number(view.getBigInt64(at))],
  J: [8, (view, at) => Number(view.getBigUint64(at))],
  q: [4, (view, at) => view.getInt32(at) / 2 ** 16],
  Q: [8, (view, at) => Number(view.getBigInt64(at)) / 2 ** 32],
}

type Item = { key: string; type: string; size: number; repeat: number; data: DataView }

/**
 * Reads key-length-value items: key, type, row size, number of rows, then the rows, padded to four
 * bytes.
 */
function* itemsOf(view: DataView): Generator<Item> {
  for (let at = 0; at + 8 <= view.byteLength;) {
    const letter = (index: number) => String.fromCharCode(view.getUint8(at + index))
    const key = [0, 1, 2, 3].map(letter).join('')
    if (key === '\0\0\0\0') return
    const [size, repeat] = [view.getUint8(at + 5), view.getUint16(at + 6)]
    const length = size * repeat
    if (at + 8 + length > view.byteLength) throw new Error('The telemetry of this file ends early')
    const data = new DataView(view.buffer, view.byteOffset + at + 8, length)
    yield { key, type: letter(4), size, repeat, data }
    at += 8 + Math.ceil(length / 4) * 4
  }
}

const textOf = ({ data }: Item) => new TextDecoder('latin1').decode(data).replace(/\0+$/, '')

/** The numbers of an item by row. `types` gives the types within a row that mixes them. */
function rowsOf({ type, size, repeat, data }: Item, types?: string) {
  const mixed = type === '?' ? types : undefined
  return Array.from({ length: repeat }, (_, row) => {
    const values: number[] = []
    for (let at = row * size; at < (row + 1) * size;) {
      const reader = readers[mixed?.[values.length] ?? type]
      if (!reader) return []
      values.push(reader[1](data, at))
      at += reader[0]
    }
    return values
  })
}

/**
 * Older cameras have their axes in another order: upper-case letters are positive, lower-case ones
 * negative.
 */
function axesOf(from: string | undefined, to: string | undefined) {
  if (!from || !to) return undefined
  return [...to].map((axis) => {
    const index = from.toLowerCase().indexOf(axis.toLowerCase())
    return { index, sign: from[index] === axis ? 1 : -1 }
  })
}

/** Parses "260614123000.000", the format of the fifth camera generation. */
function dateOf(text: string | undefined) {
  const [, year, month, day, hour, minute, second] =
    /^(..)(..)(..)(..)(..)(..\.\d+)/.exec(text ?? '') ?? []
  const date = new Date(`20${year}-${month}-${day}T${hour}:${minute}:${second}Z`)
  return Number.isNaN(date.getTime()) ? undefined : date
}

const since2000 = Date.UTC(2000, 0, 1)

/** Later cameras store it with each position: days since 2000, seconds of the day, and the fix. */
const placeFacts = ([, , , , , days = 0, seconds = 0, , fix]: number[]) => ({
  fix,
  date: days > 0 ? new Date(since2000 + days * 86_400_000 + seconds * 1000) : undefined,
})

function addStream(streams: GpmfStreams['streams'], stream: Item, payload: Payload) {
  const items = [...itemsOf(stream.data)]
  const main = items.at(-1)
  if (!main) return
  const find = (key: string) => items.find((item) => item.key === key)
  const text = (key: string) => {
    const item = find(key)
    return item && textOf(item)
  }
  const scaling = find('SCAL')
  const scale = scaling ? rowsOf(scaling).flat() : [1]
  const fixType = find('GPSF')
  const shared = {
    ...(fixType && { fix: rowsOf(fixType)[0]?.[0] }),
    ...(find('GPSU') && { date: dateOf(text('GPSU')) }),
  }
  const axes = axesOf(text('ORIN'), text('ORIO'))
  const rows = rowsOf(main, text('TYPE'))
  const samples = (streams[main.key] ??= [])
  for (const [index, row] of rows.entries()) {
    const scaled = row.map((value, column) => value / (scale[column] ?? scale[0] ?? 1))
    samples.push({
      // the same formula for all streams, so that simultaneous samples get equal times
      t: payload.startMs + (payload.durationMs * index) / rows.length,
      value: axes ? axes.map((axis) => axis.sign * (scaled[axis.index] ?? 0)) : scaled,
      ...(main.key === 'GPS9' ? placeFacts(scaled) : shared),
    })
  }
}

/** Decodes GPMF, the open telemetry format of action cameras. */
export function decodeGpmf(payloads: Payload[]): GpmfStreams {
  const result: GpmfStreams = { streams: {} }
  for (const payload of payloads) {
    const { buffer, byteOffset, byteLength } = payload.bytes
    for (const device of itemsOf(new DataView(buffer, byteOffset, byteLength))) {
      if (device.key !== 'DEVC') continue
      for (const item of itemsOf(device.data)) {
        if (item.key === 'DVNM') result.device ??= textOf(item)
        if (item.key === 'STRM') addStream(result.streams, item, payload)
      }
    }
  }
  return result
}
