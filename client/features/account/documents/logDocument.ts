import { trace } from '@/client/api/log'
import type { Document } from '@/contract/documents'
import { previewOf } from './preview'

/** Logs the size and type of a stored file, to find out why it is not displayed. */
export function logDocument({ id, title, imageData }: Document) {
  trace(`Document received: ${id} ${title}`)
  if (!imageData) return trace('Document has NO imageData')
  const { prefix, payload, isPdf } = previewOf({ title, imageData })
  const stored = imageData.slice(prefix.length)
  trace(`imageData: ${imageData.length} characters, ${stored.slice(0, 20)}…${stored.slice(-20)}`)
  if (prefix) trace('Data URL prefix detected')
  if (payload !== stored) {
    trace('Cleaning invalid base64 characters')
    trace(`Cleaned base64 length: ${payload.length}`)
  }
  trace(`PDF detection: ${isPdf}`)
}
