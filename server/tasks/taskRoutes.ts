import { z } from 'zod'
import { type TaskFilter, type TasksApi, taskStatuses } from '@/contract/tasks'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { demand, type Memberships } from '../teams/membership'
import { priority, taskDraft } from './taskFields'
import type { TaskStore } from './taskStore'

const status = z.enum(taskStatuses)

/** A filter that names nothing we know finds nothing less. */
export const readTaskFilter = (query: { [Name in keyof TaskFilter]?: string }): TaskFilter => ({
  status: status.safeParse(query.status).data,
  priority: priority.safeParse(query.priority).data,
  assignedToId: query.assignedToId || undefined,
})

const reason = (name: string) =>
  z
    .string()
    .trim()
    .min(10, `${name} reason must be at least 10 characters`)
    .max(2000, `${name} reason is too long`)
    .optional()
const step = z
  .object({
    status,
    rejectionReason: reason('Rejection'),
    cancellationReason: reason('Cancellation'),
  })
  .refine(
    (sent) => sent.status !== 'REJECTED' || sent.rejectionReason,
    'Rejection reason is required',
  )
  .refine(
    (sent) => sent.status !== 'CANCELLED' || sent.cancellationReason,
    'Cancellation reason is required',
  )

/** What was still to come when it was typed. */
const slackMs = 60_000

type Stores = { memberships: Memberships; tasks: TaskStore; clock: () => Date }

export const taskRoutes = ({ memberships, tasks, clock }: Stores): Handlers<TasksApi> => ({
  'POST /tasks': {
    body: taskDraft,
    run({ user, body }) {
      const member = memberships.in(user.id, body.teamId)
      demand(member, 'canManageTasks')
      if (body.dueDate && Date.parse(body.dueDate) < clock().getTime() - slackMs)
        throw new Refusal(400, 'Due date must be in the future')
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
    body: z.object({ assignedToId: z.string('New assignee is required') }),
    run({ user, params, body }) {
      tasks.reassign(user.id, params.id, body.assignedToId)
      return { success: true }
    },
  },
  'GET /tasks/:id/events': {
    run: ({ user, params }) => ({ success: true, events: tasks.events(user.id, params.id) }),
  },
})
