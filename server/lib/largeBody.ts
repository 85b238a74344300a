import { createHash, randomUUID } from 'node:crypto'
import { readdirSync, rmSync } from 'node:fs'
import { type FileHandle, open, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { basename, dirname, join } from 'node:path'
import type { Readable } from 'node:stream'
import { Refusal, whyUnwritten } from './refusal'
import { sharedTexts } from './sharedTexts'

/**
 * A JSON body in an open temporary file. Worker threads read it by the same file descriptor. `holds`
 * exists only as a type.
 */
export type Json<Value> = { file: number; length: number; hash: string; holds?: Value }

/**
 * Temporary files for large request bodies, beside the database. Each is unlinked as soon as it is
 * open: the system frees the space when it is closed or the server ends.
 */
export function bodyFiles(database: string) {
  const isInMemory = database === ':memory:'
  const folder = isInMemory ? tmpdir() : dirname(database)
  const prefix = `${isInMemory ? 'dovezido' : basename(database)}.body-`
  if (!isInMemory)
    for (const name of readdirSync(folder))
      // left by a crash between opening and unlinking
      if (name.startsWith(prefix)) rmSync(join(folder, name))

  return async <Result>(work: (file: FileHandle) => Promise<Result>) => {
    const path = join(folder, prefix + randomUUID())
    const file = await open(path, 'wx+', 0o600)
    try {
      await rm(path)
      return await work(file)
    } finally {
      await file.close()
    }
  }
}

export type BodyFiles = ReturnType<typeof bodyFiles>

/** In bytes. Collects the chunks of the network into larger writes, which is much faster. */
const writeLength = 256 * 1024

/** Streams a request body to a file. The hash identifies its content for the idempotency check. */
export async function receive(body: Readable, store: FileHandle, limit = Infinity) {
  const hash = createHash('sha256')
  let length = 0
  let pieces: Buffer[] = []
  let written = 0
  async function write() {
    await store.appendFile(Buffer.concat(pieces))
    pieces = []
    written = length
  }
  try {
    for await (const piece of body.iterator({ destroyOnReturn: false }) as AsyncIterable<Buffer>) {
      length += piece.length
      if (length > limit) throw new Refusal(413, sharedTexts.bodyTooLarge)
      hash.update(piece)
      pieces.push(piece)
      if (length - written >= writeLength) await write()
    }
    await write()
  } catch (error) {
    body.resume() // reads the rest, or the client would not get the reply
    if (error instanceof Refusal) throw error
    throw whyUnwritten(error) ?? new Refusal(400, sharedTexts.formBrokeOff) // the connection was lost
  }
  return { file: store.fd, length, hash: hash.digest('base64url') }
}
