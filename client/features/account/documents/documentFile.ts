import type { TFunction } from 'i18next'
import type { DocumentDraft } from '@/contract/documents'

export const ALLOWED_DOCUMENT_MIME_TYPES = ['image/jpeg', 'image/png', 'application/pdf']
/** In megabytes, as people are told. The server holds to the same. */
export const maxSize = 3
export const MAX_DOCUMENT_FILE_SIZE = maxSize * 1024 * 1024

/** Why a file cannot be kept, before anybody waits for its upload. */
export function faultOf({ type, size }: Pick<File, 'type' | 'size'>, t: TFunction<'documents'>) {
  if (!ALLOWED_DOCUMENT_MIME_TYPES.includes(type))
    return t(
      'form.validation.fileTypeInvalid',
      'Invalid file type. Please select a JPG, PNG, or PDF file.',
    )
  if (size > MAX_DOCUMENT_FILE_SIZE)
    return t(
      'form.validation.fileSizeTooLarge',
      'File is too large. Maximum size is {{maxSize}}MB.',
      { maxSize },
    )
}

/** The record as it is sent: a form when a file goes with it. Notes left out are cleared. */
export function toBody({ title, type, notes = '' }: DocumentDraft, file?: File) {
  const draft: DocumentDraft = { title: title.trim(), type }
  if (notes.trim()) draft.notes = notes.trim()
  if (!file) return draft

  const form = new FormData()
  form.append('file', file)
  for (const [name, value] of Object.entries(draft)) form.append(name, value)
  return form
}
