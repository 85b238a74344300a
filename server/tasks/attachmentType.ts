import { mediaTypeOf } from '../lib/mediaType'
import type { Upload } from '../lib/upload'

const text = { txt: 'text/plain', csv: 'text/csv' }
const archive = {
  zip: 'application/zip',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
}
const oldOffice = { doc: 'application/msword', xls: 'application/vnd.ms-excel' }

const startsWith = (bytes: Buffer, hex: string, at = 0) =>
  bytes.subarray(at, at + hex.length / 2).toString('hex') === hex

/**
 * The media type (MIME type) of a file by its magic bytes. The file extension decides only between
 * formats that begin alike, such as ZIP, DOCX and XLSX. Undefined if the type is not allowed.
 */
export function attachmentTypeOf({ name, bytes }: Upload): string | undefined {
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase()
  const among = (kinds: Record<string, string>) =>
    Object.hasOwn(kinds, ending) ? kinds[ending] : undefined

  if (startsWith(bytes, '47494638')) return 'image/gif'
  if (startsWith(bytes, '52494646') && startsWith(bytes, '57454250', 8)) return 'image/webp'
  if (startsWith(bytes, '504b0304') || startsWith(bytes, '504b0506')) return among(archive)
  if (startsWith(bytes, 'd0cf11e0a1b11ae1')) return among(oldOffice)
  return mediaTypeOf(bytes) ?? (bytes.includes(0) ? undefined : among(text))
}
