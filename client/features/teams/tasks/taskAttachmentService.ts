import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted, Refused } from '@/client/api/call'
import { taskQueryKeys } from '../taskKeys'

/** 10 MB need more than two minutes on a phone line of 600 kbit/s. */
const timeout = 300_000

/** A refusal comes as a file too, with the reason inside. */
async function reasonIn(file: unknown) {
  try {
    return file instanceof Blob ? (JSON.parse(await file.text()) as unknown) : undefined
  } catch {
    return undefined
  }
}

export const taskAttachmentService = (id: string) => ({
  list: async () =>
    accepted(
      await call('GET /tasks/:id/attachments', { params: { id } }),
      'Failed to load attachments',
    ).attachments,

  /** Tells how many percent are on their way. */
  upload: async (file: File, onPercent: (percent: number) => void) => {
    const body = new FormData()
    body.append('file', file)
    return accepted(
      await call('POST /tasks/:id/attachments', {
        params: { id },
        body,
        timeout,
        onUploadProgress: ({ progress = 0 }) => onPercent(Math.floor(progress * 100)),
      }),
      'Failed to upload file',
    )
  },

  download: async (attachmentId: string) => {
    const { status, data } = await call('GET /tasks/:id/attachments/:attachmentId/download', {
      params: { id, attachmentId },
      responseType: 'blob',
      timeout,
    })
    if (status < 400 && data instanceof Blob) return data
    throw new Refused('Failed to download file', { status, data: await reasonIn(data) })
  },

  delete: async (attachmentId: string) =>
    deleted(
      await call('DELETE /tasks/:id/attachments/:attachmentId', { params: { id, attachmentId } }),
      'Failed to delete attachment',
    ),
})

export const useTaskAttachments = (id: string) =>
  useQuery({
    queryKey: taskQueryKeys.attachments(id),
    queryFn: taskAttachmentService(id).list,
  })
