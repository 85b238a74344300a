import type { FastifyInstance } from 'fastify'
import type { z } from 'zod'
import { checked } from './checked'
import { Refusal } from './refusal'
import type { Checks } from './routes'
import { sharedTexts } from './sharedTexts'

/** JSON as it came, in pieces of memory that all threads see. */
export type Json<Value> = { pieces: Uint8Array[]; holds?: Value }

/** Takes bodies as they come: even to put a long one together holds everybody up. */
export function keepBodiesWhole(app: FastifyInstance, limit: number) {
  async function collect(body: AsyncIterable<Buffer>) {
    const pieces: Uint8Array[] = []
    let length = 0
    for await (const piece of body) {
      length += piece.length
      if (length > limit) throw new Refusal(413, sharedTexts.bodyTooLarge)
      const shared = new Uint8Array(new SharedArrayBuffer(piece.length))
      shared.set(piece)
      pieces.push(shared)
    }
    return { pieces }
  }
  app.removeContentTypeParser('application/json')
  app.addContentTypeParser('application/json', (_request: unknown, body: AsyncIterable<Buffer>) =>
    collect(body).catch((error: unknown) => {
      if (error instanceof Refusal) throw error
      throw new Refusal(400, sharedTexts.formBrokeOff) // a phone vanished
    }),
  )
}

/** Beside the main thread: reads such a body and checks it. */
export function readJson<Value>(schema: Checks<Value> & z.ZodType<Value>, json: Json<Value>) {
  let value: unknown
  try {
    value = JSON.parse(Buffer.concat(json.pieces).toString())
  } catch {
    throw new Refusal(400, sharedTexts.invalidJson)
  }
  return checked(schema, value)
}
