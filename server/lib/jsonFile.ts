import { readSync } from 'node:fs'
import type { z } from 'zod'
import { checked } from './checked'
import type { Json } from './largeBody'
import { Refusal } from './refusal'
import type { Checks } from './routes'
import { sharedTexts } from './sharedTexts'

const pieceLength = 512 * 1024

/** Limit in bytes for a single list item, and for everything outside of the lists. */
const mostBytes = 32 * 1024 * 1024

/** Receives the next items of a list, parsed and as JSON text without brackets. */
type Take = (items: unknown[], text: string) => void

/**
 * A streaming JSON parser for worker threads: reads a body from its file and validates it. The lists
 * named in `takes` are too long for the memory: their items are handed over in batches, and the lists
 * are empty in the result.
 */
export function readJson<Value>(
  schema: Checks<Value> & z.ZodType<Value>,
  { file, length }: Json<Value>,
  takes: { [Name in keyof Value]?: Take } = {},
) {
  const split = splitter(new Map(Object.entries<Take | undefined>(takes)))
  let rest: Buffer = Buffer.alloc(0)
  for (let at = 0; at < length; at += pieceLength) {
    const piece = Buffer.alloc(rest.length + Math.min(pieceLength, length - at))
    rest.copy(piece)
    readSync(file, piece, rest.length, piece.length - rest.length, at)
    rest = split.read(piece, rest.length)
    if (rest.length > mostBytes) throw new Refusal(413, sharedTexts.bodyTooLarge)
  }
  return checked(schema, parsed(split.outside(rest)))
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    throw new Refusal(400, sharedTexts.invalidJson)
  }
}

const [quote, backslash, comma, openList, closeList, openObject, closeObject] =
  Buffer.from('"\\,[]{}')

/** In bytes: the longest name of a list, with the colon and the spaces after it. */
const longestName = 100

const nameBefore = (piece: Buffer, at: number) =>
  /"(\w+)"\s*:\s*$/.exec(piece.toString('latin1', Math.max(0, at - longestName), at))?.[1] ?? ''

/** Separates the lists from the rest of the object by counting brackets. */
function splitter(takes: Map<string, Take | undefined>) {
  const outside: Buffer[] = []
  let outsideLength = 0
  let depth = 0
  let isText = false
  let isEscaped = false
  let take: Take | undefined

  function keep(bytes: Buffer) {
    outsideLength += bytes.length
    if (outsideLength > mostBytes) throw new Refusal(413, sharedTexts.bodyTooLarge)
    outside.push(Buffer.from(bytes)) // a copy, so that the memory of the whole piece is freed
  }

  function handOver(bytes: Buffer) {
    const text = String(bytes)
    if (text.trim()) take?.(parsed(`[${text}]`) as unknown[], text) // in brackets, it is a list
  }

  return {
    /**
     * Returns the unread end of the piece, which has to precede the next one. `from`: where the new
     * bytes begin.
     */
    read(piece: Buffer, from: number) {
      let start = 0
      let itemsEnd = 0
      for (let at = from; at < piece.length; at++) {
        const byte = piece[at]
        if (isText) {
          if (isEscaped) isEscaped = false
          else if (byte === backslash) isEscaped = true
          else if (byte === quote) isText = false
        } else if (byte === quote) isText = true
        else if (byte === comma) {
          if (take && depth === 2) itemsEnd = at
        } else if (byte === openList || byte === openObject) {
          if (++depth !== 2 || byte !== openList) continue
          take = takes.get(nameBefore(piece, at))
          if (!take) continue
          keep(piece.subarray(start, at + 1))
          start = at + 1
        } else if (byte === closeList || byte === closeObject) {
          if (--depth !== 1 || !take) continue
          handOver(piece.subarray(start, at))
          take = undefined
          start = at
        }
      }
      if (take && itemsEnd > start) {
        handOver(piece.subarray(start, itemsEnd))
        start = itemsEnd + 1
      }
      if (take) return piece.subarray(start)
      const end = Math.max(start, piece.length - longestName)
      keep(piece.subarray(start, end))
      return piece.subarray(end)
    },

    outside(rest: Buffer) {
      keep(rest)
      return String(Buffer.concat(outside))
    },
  }
}
