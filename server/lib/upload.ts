import type { FastifyRequest } from 'fastify'
import type { FileHandle } from 'node:fs/promises'
import { receive } from './largeBody'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

/** An uploaded file. `name` comes from the client and cannot be trusted. */
export type Upload = { name: string; bytes: Buffer }

/**
 * Reads a multipart form. The file often comes before the fields, so everything is read before anything
 * is validated. `store` is the temporary file for the upload.
 */
export async function readForm(request: FastifyRequest, fileLimit: number, store: FileHandle) {
  const body: Record<string, string> = {}
  let sent: { name: string; length: number } | undefined
  try {
    const limits = { fileSize: fileLimit + 1, files: 1, fields: 50 }
    for await (const part of request.parts({ limits })) {
      if (part.type === 'file')
        sent = { name: part.filename, length: (await receive(part.file, store)).length }
      else if (typeof part.value === 'string') body[part.fieldname] = part.value
    }
  } catch (error) {
    // errors of the parser explain themselves; all others mean that the connection was lost
    if (error instanceof Refusal || (error instanceof Error && 'statusCode' in error)) throw error
    throw new Refusal(400, sharedTexts.formBrokeOff)
  }
  if (!sent) return { body }
  const { name, length } = sent
  if (length > fileLimit)
    throw new Refusal(413, sharedTexts.tooLarge(Math.floor(fileLimit / 1024 / 1024)))
  const bytes = Buffer.alloc(length)
  await store.read(bytes, 0, length, 0)
  return { body, file: { name, bytes } }
}
