import { createHash, randomUUID } from 'node:crypto'
import { readdirSync, rmSync } from 'node:fs'
import { type FileHandle, open, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { basename, dirname, join } from 'node:path'
import type { Readable } from 'node:stream'
import { Refusal, whyUnwritten } from './refusal'
import { sharedTexts } from './sharedTexts'

/** JSON as it came, in an open file: its descriptor serves all threads. */
export type Json<Value> = { file: number; length: number; hash: string; holds?: Value }

/**
 * Large bodies wait in files beside the database. None has a name for longer than it takes to open it: the
 * disk is free again when it is closed, or the server ends.
 */
export function bodyFiles(database: string) {
  const isInMemory = database === ':memory:'
  const folder = isInMemory ? tmpdir() : dirname(database)
  const prefix = `${isInMemory ? 'dovezido' : basename(database)}.body-`
  if (!isInMemory)
    for (const name of readdirSync(folder))
      // the last server ended at that very moment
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

/** Smaller writes would wait for the disk, and for each other, most of the time. */
const writeLength = 256 * 1024

/** Writes a body as it comes. The hash tells it from all others. */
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
    body.resume() // else its sender would never come to read the refusal
    if (error instanceof Refusal) throw error
    throw whyUnwritten(error) ?? new Refusal(400, sharedTexts.formBrokeOff) // a phone vanished
  }
  return { file: store.fd, length, hash: hash.digest('base64url') }
}
