/*
 * Holds the rules for files that may be uploaded, used by the file input's filter and by the check
 * of the chosen file.
 */
import type { TFunction } from 'i18next'
import { largestDocument } from '@/contract/documents'

export const ALLOWED_DOCUMENT_MIME_TYPES = ['image/jpeg', 'image/png', 'application/pdf']
/**
 * In bytes: a limit of 3 MB gives 3 * 1024 * 1024 = 3,145,728.
 */
export const MAX_DOCUMENT_FILE_SIZE = largestDocument * 1024 * 1024

/** Checks type and size before the upload, and returns an error text. */
export function faultOf({ type, size }: Pick<File, 'type' | 'size'>, t: TFunction<'documents'>) {
  if (!ALLOWED_DOCUMENT_MIME_TYPES.includes(type))
    return t(
      'form.validation.fileTypeInvalid',
      'Invalid file type. Please select a JPG, PNG, or PDF file.',
    )
  // Reached only with an allowed type, so a GIF that is too large is reported for its type.
  if (size > MAX_DOCUMENT_FILE_SIZE)
    return t(
      'form.validation.fileSizeTooLarge',
      'File is too large. Maximum size is {{maxSize}}MB.',
      { maxSize: largestDocument },
    )
}
