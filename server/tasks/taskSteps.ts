import { isOpenTask, type Task, type TaskStatus } from '@/contract/tasks'
import { notAllowed } from '../teams/membership'

type Step = {
  from: TaskStatus
  to: TaskStatus
  /** What the person who asks is to the task. */
  is: { assignee: boolean; creator: boolean; manager: boolean }
}

const refused = {
  ACKNOWLEDGED: 'Task has already been acknowledged',
  IN_PROGRESS: 'Task must be acknowledged before starting work',
  COMPLETED: 'Task must be in progress to complete',
}

/** Why a task may not take a step; nothing when it may. A manager may take each for the others. */
export function objectionTo({ from, to, is }: Step): string | undefined {
  const [mayWork, mayLead] = [is.assignee || is.manager, is.creator || is.manager]
  const isOpen = isOpenTask({ status: from })
  switch (to) {
    case 'ACKNOWLEDGED':
      if (!mayWork) return 'Only the assignee can acknowledge this task'
      return from === 'PENDING' ? undefined : refused[to]
    case 'IN_PROGRESS':
      if (!mayWork) return notAllowed
      return from === 'ACKNOWLEDGED' ? undefined : refused[to]
    case 'COMPLETED':
      if (!mayWork) return notAllowed
      return from === 'IN_PROGRESS' ? undefined : refused[to]
    case 'REJECTED':
      if (!mayWork) return 'Only the assignee can reject this task'
      return isOpen ? undefined : 'Only an open task can be rejected'
    case 'CANCELLED':
      if (!mayLead) return 'Only the task creator or team manager can cancel this task'
      return isOpen ? undefined : 'Only an open task can be cancelled'
    case 'PENDING':
      if (!mayLead) return 'Only the task creator or team manager can reopen tasks'
      return isOpen ? 'Only a closed task can be reopened' : undefined
  }
}

type Stamps = Record<
  'completedAt' | 'rejectedAt' | 'rejectionReason' | 'cancelledAt' | 'cancellationReason',
  string | null
>

/** What a task tells of its end; reopened, it forgets that it was ever closed. */
export const stampsOf = (status: Task['status'], now: string, reason: string | null): Stamps => ({
  completedAt: status === 'COMPLETED' ? now : null,
  rejectedAt: status === 'REJECTED' ? now : null,
  rejectionReason: status === 'REJECTED' ? reason : null,
  cancelledAt: status === 'CANCELLED' ? now : null,
  cancellationReason: status === 'CANCELLED' ? reason : null,
})
