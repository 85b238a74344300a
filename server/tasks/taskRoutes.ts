/*
 * Connects the HTTP routes for tasks with the task store. Schemas check the bodies, and the
 * handlers pass on the user's id, by which the store decides what he may see or change. Creating a
 * task is the exception: its permission and due date are checked here, before the store is called.
 */
import { z } from 'zod'
import { longestDescription } from '@/contract/lengths'
import { type TaskFilter, type TasksApi, taskStatuses } from '@/contract/tasks'
import { message } from '../lib/checked'
import type { Texts } from '../lib/language'
import { chosenId } from '../lib/givenId'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { demand, type Memberships } from '../teams/membership'
import { priority, taskDraft } from './taskFields'
import type { TaskStore } from './taskStore'
import { texts } from './texts'

/**
 * An unknown status fails the body of a step, but in the filter `safeParse` turns it into
 * undefined, which the store takes as no restriction.
 */
const status = z.enum(taskStatuses)

/** Unknown values in a filter are ignored. */
export const readTaskFilter = (query: { [Name in keyof TaskFilter]?: string }): TaskFilter => ({
  status: status.safeParse(query.status).data,
  priority: priority.safeParse(query.priority).data,
  assignedToId: query.assignedToId || undefined,
})

/**
 * The minimum counts after trimming: '  short  ' has 5 characters left and is refused. A missing
 * reason passes here; the refinements of `step` demand it where the status needs one.
 */
const reason = (tooShort: Texts, tooLong: Texts) =>
  z.string().trim().min(10, message(tooShort)).max(longestDescription, message(tooLong)).optional()
const step = z
  .object({
    status,
    rejectionReason: reason(texts.rejectionTooShort, texts.rejectionTooLong),
    cancellationReason: reason(texts.cancellationTooShort, texts.cancellationTooLong),
  })
  .refine(
    (sent) => sent.status !== 'REJECTED' || sent.rejectionReason,
    message(texts.rejectionReasonRequired),
  )
  .refine(
    (sent) => sent.status !== 'CANCELLED' || sent.cancellationReason,
    message(texts.cancellationReasonRequired),
  )

/** Tolerance for due dates: a time in the future when it was entered may be past when the request arrives. */
const slackMs = 60_000

type Stores = { memberships: Memberships; tasks: TaskStore; clock: () => Date }

export const taskRoutes = ({ memberships, tasks, clock }: Stores): Handlers<TasksApi> => ({
  'POST /tasks': {
    body: taskDraft,
    run({ user, body }) {
      // The team comes from the body, so the membership is looked up for that team, and the same
      // member is later handed to `tasks.add`.
      const member = memberships.in(user.id, body.teamId)
      demand(member, 'canManageTasks')
      // A due date of 12:00:00.000 is still accepted at 12:01:00.000 and refused one millisecond
      // later.
      if (body.dueDate && Date.parse(body.dueDate) < clock().getTime() - slackMs)
        throw new Refusal(400, texts.dueDateInPast)
      return { success: true, task: tasks.add(member, body) }
    },
  },
  'GET /tasks/:id': {
    run: ({ user, params }) => ({ success: true, task: tasks.get(user.id, params.id) }),
  },
  'PUT /tasks/:id/status': {
    body: step,
    run: ({ user, params, body }) => ({
      success: true,
      task: tasks.step(user.id, params.id, body),
    }),
  },
  'PUT /tasks/:id/reassign': {
    body: z.object({ assignedToId: chosenId(message(texts.newAssigneeRequired)) }),
    run({ user, params, body }) {
      tasks.reassign(user.id, params.id, body.assignedToId)
      return { success: true }
    },
  },
  'GET /tasks/:id/events': {
    run: ({ user, params }) => ({ success: true, events: tasks.events(user.id, params.id) }),
  },
})
