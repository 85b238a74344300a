import type { FastifyRequest } from 'fastify'
import { Refusal } from './refusal'

/** A file that came with a form. Its name and type are what the sender says. */
export type Upload = { name: string; bytes: Buffer }

/** Reads every part of a form before anything is judged: the file often comes before the fields. */
export async function readUpload(request: FastifyRequest, fileLimit: number) {
  const body: Record<string, string> = {}
  let file: Upload | undefined
  const parts = request.parts({
    limits: { fileSize: fileLimit + 1, files: 1, fields: 50 },
  })
  for await (const part of parts) {
    if (part.type === 'file') file = { name: part.filename, bytes: await part.toBuffer() }
    else if (typeof part.value === 'string') body[part.fieldname] = part.value
  }
  if (file && file.bytes.length > fileLimit) throw new Refusal(413, tooLarge(fileLimit))
  return { body, file }
}

const tooLarge = (limit: number) =>
  `The file is too large: at most ${Math.floor(limit / 1024 / 1024)} MB`
