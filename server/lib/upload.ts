import type { FastifyRequest } from 'fastify'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

/** A file that came with a form. Its name and type are what the sender says. */
export type Upload = { name: string; bytes: Buffer }

/** Reads every part of a form before anything is judged: the file often comes before the fields. */
export async function readUpload(request: FastifyRequest, fileLimit: number) {
  const body: Record<string, string> = {}
  let file: Upload | undefined
  try {
    const limits = { fileSize: fileLimit + 1, files: 1, fields: 50 }
    for await (const part of request.parts({ limits })) {
      if (part.type === 'file') file = { name: part.filename, bytes: await part.toBuffer() }
      else if (typeof part.value === 'string') body[part.fieldname] = part.value
    }
  } catch (error) {
    // the parser's own refusals say what is wrong; all else means that the form broke off on its way
    if (error instanceof Error && 'statusCode' in error) throw error
    throw new Refusal(400, sharedTexts.formBrokeOff)
  }
  if (file && file.bytes.length > fileLimit)
    throw new Refusal(413, sharedTexts.tooLarge(Math.floor(fileLimit / 1024 / 1024)))
  return { body, file }
}
