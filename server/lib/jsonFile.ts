import { readSync } from 'node:fs'
import type { z } from 'zod'
import { checked } from './checked'
import type { Json } from './largeBody'
import { Refusal } from './refusal'
import type { Checks } from './routes'
import { sharedTexts } from './sharedTexts'

const pieceLength = 512 * 1024

/** A single item of a long list, and all that stands outside of them, must fit into the memory. */
const mostBytes = 32 * 1024 * 1024

/** Takes the next items of a list, and the same as JSON without its brackets. */
type Take = (items: unknown[], text: string) => void

/**
 * For threads beside the main one: reads an object that was sent as JSON, and checks it. The lists that
 * `takes` names are too long for the memory: they are handed over bit by bit, and left empty in the object.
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

/** No name of a list is longer, with all that may stand between it and the list. */
const longestName = 100

const nameBefore = (piece: Buffer, at: number) =>
  /"(\w+)"\s*:\s*$/.exec(piece.toString('latin1', Math.max(0, at - longestName), at))?.[1] ?? ''

/** Tells the lists from what stands outside of them, by their brackets alone. */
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
    outside.push(Buffer.from(bytes)) // a copy: the piece that it lay in can go
  }

  function handOver(bytes: Buffer) {
    const text = String(bytes)
    if (text.trim()) take?.(parsed(`[${text}]`) as unknown[], text) // the brackets make it a list
  }

  return {
    /** Gives the end of the piece, which the next one must begin with. `from`: where it is new. */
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
