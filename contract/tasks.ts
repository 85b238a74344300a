/*
 * Describes tasks assigned to team members: their states and limits, the shapes in which they are
 * sent, and the calls for tasks, notes and attachments. The arrays of statuses and priorities
 * exist at run time, and the types are derived from them, so a value added to an array extends its
 * type as well. A task starts from a draft and then changes through separate calls for status and
 * assignee. Notes, attachments and history are not part of a task but are fetched by its id.
 */
import type { Outcome, RawFile } from './api'
import type { UserSummary } from './users'

/**
 * A status added here becomes valid and open at once, since `taskStatuses` spreads this list and
 * `isOpenTask` searches it: 'COMPLETED' matches none of the three, so it gives false.
 */
const openTaskStatuses = ['PENDING', 'ACKNOWLEDGED', 'IN_PROGRESS'] as const
export const taskStatuses = [...openTaskStatuses, 'COMPLETED', 'REJECTED', 'CANCELLED'] as const
export type TaskStatus = (typeof taskStatuses)[number]

/** Whether the task is neither completed, rejected nor cancelled. */
export const isOpenTask = ({ status }: { status: TaskStatus }) =>
  openTaskStatuses.some((open) => open === status)

export const taskPriorities = ['LOW', 'MEDIUM', 'HIGH', 'URGENT'] as const
export type TaskPriority = (typeof taskPriorities)[number]

/** In characters. */
export const taskTitle = { least: 3, most: 200 }
export const longestTaskDescription = 2000
export const longestTaskNote = 5000

/** In megabytes. */
export const largestAttachment = 10

/** A task of a team member. Deleted accounts are named "Deleted user". */
export type Task = {
  id: string
  teamId: string
  title: string
  description?: string
  priority: TaskPriority
  status: TaskStatus
  assignedTo: UserSummary
  createdBy: UserSummary
  dueDate?: string
  createdAt: string
  completedAt?: string
  rejectedAt?: string
  rejectionReason?: string
  cancelledAt?: string
  cancellationReason?: string
}

/**
 * Takes a single status, so one query cannot ask for all open tasks; `isOpenTask` can pick them
 * from an unfiltered reply.
 */
export type TaskFilter = { status?: TaskStatus; priority?: TaskPriority; assignedToId?: string }

/**
 * Has neither status nor creator, although `Task` requires both: the server has to supply them.
 */
export type TaskDraft = {
  teamId: string
  title: string
  description?: string
  priority: TaskPriority
  assignedToId: string
  /** A timestamp. */
  dueDate?: string
}

/** REJECTED and CANCELLED need a reason. */
export type TaskStep = { status: TaskStatus; rejectionReason?: string; cancellationReason?: string }

export type TaskNote = {
  id: string
  content: string
  author: UserSummary
  createdAt: string
  isEdited: boolean
}

/** An entry in the history of a task. */
export type TaskEvent = { id: string; actor: UserSummary; createdAt: string } & (
  | { type: 'STATUS_CHANGE'; metadata: { newValue: TaskStatus; reason?: string } }
  | { type: 'REASSIGNMENT'; metadata: { oldAssignee: string; newAssignee: string } }
  | { type: 'PRIORITY_CHANGE'; metadata: { oldValue: TaskPriority; newValue: TaskPriority } }
  | { type: 'DUE_DATE_CHANGE'; metadata: object }
)

/**
 * `fileSize` is in bytes but `largestAttachment` in megabytes, so convert before comparing them.
 */
export type TaskAttachment = {
  id: string
  originalName: string
  /** In bytes. */
  fileSize: number
  mimeType: string
  uploadedBy: UserSummary
  createdAt: string
}

/**
 * A status change replies with the updated task, a reassignment only with the outcome, so the new
 * `assignedTo` has to be fetched.
 */
export type TasksApi = {
  'POST /tasks': { body: TaskDraft; reply: Outcome & { task: Task } }
  'GET /tasks/:id': { reply: Outcome & { task: Task } }
  'PUT /tasks/:id/status': { body: TaskStep; reply: Outcome & { task: Task } }
  'PUT /tasks/:id/reassign': { body: { assignedToId: string }; reply: Outcome }
  'GET /tasks/:id/events': { reply: Outcome & { events: TaskEvent[] } }
}

export type TaskNotesApi = {
  'GET /tasks/:id/notes': { reply: Outcome & { notes: TaskNote[] } }
  'POST /tasks/:id/notes': { body: { content: string }; reply: Outcome & { note: TaskNote } }
  'PUT /tasks/:id/notes/:noteId': { body: { content: string }; reply: Outcome }
  'DELETE /tasks/:id/notes/:noteId': { reply: Outcome }
}

/**
 * The upload body is a bare `object`, so the compiler does not check that the form contains
 * `file`.
 */
export type TaskAttachmentsApi = {
  'GET /tasks/:id/attachments': { reply: Outcome & { attachments: TaskAttachment[] } }
  /** A multipart form with a `file`. */
  'POST /tasks/:id/attachments': { body: object; reply: Outcome & { attachment: TaskAttachment } }
  'GET /tasks/:id/attachments/:attachmentId/download': { reply: RawFile }
  'DELETE /tasks/:id/attachments/:attachmentId': { reply: Outcome }
}
