/*
 * Lists, uploads, downloads and deletes the attachments of one task, and offers the list as a
 * query. The task id is bound once when the service is created, and each reply passes through
 * `accepted` or `deleted` together with an error text for that operation.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import { withProgress } from '@/client/api/withProgress'
import { taskQueryKeys } from '../taskKeys'

/** Uploading 10 MB takes more than two minutes at 600 kbit/s. */
const timeout = 300_000

export const taskAttachmentService = (id: string) => ({
  list: async () =>
    accepted(
      await call('GET /tasks/:id/attachments', { params: { id } }),
      'Failed to load attachments',
    ).attachments,

  /** Reports the progress in percent. */
  upload: async (file: File, onPercent: (percent: number) => void) => {
    // The file travels as multipart form data under the field name `file`, which has to match what
    // the endpoint reads.
    const body = new FormData()
    body.append('file', file)
    return accepted(
      await call('POST /tasks/:id/attachments', {
        params: { id },
        body,
        timeout,
        via: withProgress(onPercent),
      }),
      'Failed to upload file',
    )
  },

  download: async (attachmentId: string) => {
    // `isFile` asks for the body as a file instead of parsed data. Downloads share the long
    // timeout of uploads, as they move the same amount of data.
    const input = { params: { id, attachmentId }, isFile: true, timeout }
    const answer = await call('GET /tasks/:id/attachments/:attachmentId/download', input)
    return accepted(answer, 'Failed to download file') as Blob // the request asks for a file, so the reply is a `Blob`
  },

  delete: async (attachmentId: string) =>
    deleted(
      await call('DELETE /tasks/:id/attachments/:attachmentId', { params: { id, attachmentId } }),
      'Failed to delete attachment',
    ),
})

/**
 * `list` can be passed without its object because it takes the id from the closure, not from
 * `this`. The id is part of the key, so each task has its own cache entry.
 */
export const useTaskAttachments = (id: string) =>
  useQuery({
    queryKey: taskQueryKeys.attachments(id),
    queryFn: taskAttachmentService(id).list,
  })
