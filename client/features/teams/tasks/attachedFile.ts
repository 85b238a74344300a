/*
 * Holds the rules for files attached to a task: which may be uploaded, how their size is written
 * and which kind of icon they get. The checks work on plain type and size values, so they need no
 * real file.
 */
import type { TFunction } from 'i18next'
import { largestAttachment } from '@/contract/tasks'

/**
 * In bytes, while the contract counts in megabytes: a limit of 10 would give 10,485,760.
 */
export const largestFile = largestAttachment * 1024 * 1024

export const fileTypes = [
  'image/jpeg',
  'image/png',
  'image/gif',
  'image/webp',
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'text/plain',
  'text/csv',
  'application/zip',
  'application/x-zip-compressed',
]

/**
 * The index is the power of 1024, so sizes below 1024 ** 4 have a unit.
 */
const units = ['Bytes', 'KB', 'MB', 'GB']

/** "1.5 KB" */
export function sizeText(bytes: number) {
  // `bytes &&` keeps 0 away from the logarithm, which would be minus infinity. For 1536 the
  // quotient is about 1.06, so the power is 1; 1536 / 1024 gives "1.50", and `Number` drops the
  // trailing zero for "1.5 KB".
  const power = bytes && Math.floor(Math.log(bytes) / Math.log(1024))
  return `${Number((bytes / 1024 ** power).toFixed(2))} ${units[power]}`
}

type Chosen = Pick<File, 'type' | 'size'>

/** Checks type and size before the upload, and returns an error text. */
export function faultOf({ type, size }: Chosen, t: TFunction<'tasks'>) {
  if (size > largestFile)
    return t('attachments.error.fileTooLarge', 'File size exceeds maximum allowed ({{maxSize}})', {
      maxSize: sizeText(largestFile),
    })
  // The match is exact, so a file whose type the browser leaves empty is refused as well.
  if (!fileTypes.includes(type)) return t('attachments.error.invalidFileType', 'Invalid file type')
  return undefined
}

/** The type of a file, for its icon. */
export function kindOf(type: string) {
  if (type.startsWith('image/')) return 'image'
  if (type === 'application/pdf') return 'pdf'
  // Matches parts of the name, so the spreadsheet type containing `officedocument` counts as a
  // document too, while `application/vnd.ms-excel` falls through to `file`.
  if (/word|document/.test(type) || type === 'text/plain') return 'document'
  if (/zip|compressed/.test(type)) return 'archive'
  return type.startsWith('video/') ? 'video' : 'file'
}
