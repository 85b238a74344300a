/*
 * Lets the users of a task list, add, download and delete its files. The attachment store knows
 * tasks and files but not who is asking, so each handler first calls `tasks.get` with the user's
 * id and only then turns to the attachments.
 */
import { z } from 'zod'
import { largestAttachment, type TaskAttachmentsApi } from '@/contract/tasks'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { isManager, type Memberships } from '../teams/membership'
import type { AttachmentStore } from './attachmentStore'
import { attachmentTypeOf } from './attachmentType'
import type { TaskStore } from './taskStore'
import { texts } from './texts'

/**
 * `largestAttachment` counts megabytes, and this is the same limit in bytes: 1 would give
 * 1,048,576.
 */
const fileLimit = largestAttachment * 1024 * 1024

/** Never shown in the page, whatever it says it is. */
export const asFile = (
  bytes: Uint8Array<ArrayBuffer> | ReadableStream,
  type: string,
  name: string,
) =>
  new Response(bytes, {
    headers: {
      'content-type': type,
      'content-disposition': `attachment; filename*=UTF-8''${encodeURIComponent(name)}`,
    },
  })

type Stores = { memberships: Memberships; tasks: TaskStore; attachments: AttachmentStore }

export const attachmentRoutes = ({
  memberships,
  tasks,
  attachments,
}: Stores): Handlers<TaskAttachmentsApi> => ({
  'GET /tasks/:id/attachments': {
    run: ({ user, params }) => ({
      success: true,
      attachments: attachments.list(tasks.get(user.id, params.id).id),
    }),
  },
  'POST /tasks/:id/attachments': {
    body: z.object({}),
    fileLimit,
    bodyLimit: fileLimit + 64 * 1024, // the form around it
    perMinute: 30,
    run({ user, params, file }) {
      // The task comes first, so a request for a task the user cannot get ends before the file is
      // looked at.
      const task = tasks.get(user.id, params.id)
      if (!file) throw new Refusal(400, sharedTexts.selectFile)
      const mimeType = attachmentTypeOf(file)
      if (!mimeType) throw new Refusal(400, texts.invalidFileType)
      return { success: true, attachment: attachments.add(user.id, task.id, file, mimeType) }
    },
  },
  'GET /tasks/:id/attachments/:attachmentId/download': {
    run({ user, params: { id, attachmentId } }) {
      // The result is not needed, but the user enters the lookup only here: the calls below check
      // no more than that the attachment belongs to the task.
      tasks.get(user.id, id)
      const { mimeType, originalName } = attachments.get(id, attachmentId)
      return asFile(new Uint8Array(attachments.bytes(id, attachmentId)), mimeType, originalName)
    },
  },
  'DELETE /tasks/:id/attachments/:attachmentId': {
    run({ user, params: { id, attachmentId } }) {
      const task = tasks.get(user.id, id)
      const { uploadedBy } = attachments.get(id, attachmentId)
      // The uploader and the creator of the task may delete. For anyone else the membership is
      // looked up, and only a manager passes.
      const may = [uploadedBy.id, task.createdBy.id].includes(user.id)
      if (!may && !isManager(memberships.of(user.id)!))
        throw new Refusal(403, texts.onlyUploaderDeletes)
      attachments.remove(id, attachmentId)
      return { success: true }
    },
  },
})
