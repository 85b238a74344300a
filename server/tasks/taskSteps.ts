import { isOpenTask, type Task, type TaskStatus } from '@/contract/tasks'
import type { Texts } from '../lib/language'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

type Step = {
  from: TaskStatus
  to: TaskStatus
  /** The roles of the user for this task. */
  is: { assignee: boolean; creator: boolean; manager: boolean }
}

const refused = {
  ACKNOWLEDGED: texts.alreadyAcknowledged,
  IN_PROGRESS: texts.acknowledgeFirst,
  COMPLETED: texts.startFirst,
}

/**
 * The status transitions of a task: returns why one is refused, or undefined if it is allowed. Managers
 * may do them for everybody.
 */
export function objectionTo({ from, to, is }: Step): Texts | undefined {
  const [mayWork, mayLead] = [is.assignee || is.manager, is.creator || is.manager]
  const isOpen = isOpenTask({ status: from })
  switch (to) {
    case 'ACKNOWLEDGED':
      if (!mayWork) return texts.onlyAssigneeAcknowledges
      return from === 'PENDING' ? undefined : refused[to]
    case 'IN_PROGRESS':
      if (!mayWork) return sharedTexts.notAllowed
      return from === 'ACKNOWLEDGED' ? undefined : refused[to]
    case 'COMPLETED':
      if (!mayWork) return sharedTexts.notAllowed
      return from === 'IN_PROGRESS' ? undefined : refused[to]
    case 'REJECTED':
      if (!mayWork) return texts.onlyAssigneeRejects
      return isOpen ? undefined : texts.onlyOpenRejected
    case 'CANCELLED':
      if (!mayLead) return texts.onlyLeadersCancel
      return isOpen ? undefined : texts.onlyOpenCancelled
    case 'PENDING':
      if (!mayLead) return texts.onlyLeadersReopen
      return isOpen ? texts.onlyClosedReopened : undefined
  }
}

type Stamps = Record<
  'completedAt' | 'rejectedAt' | 'rejectionReason' | 'cancelledAt' | 'cancellationReason',
  string | null
>

/** The timestamps and reasons for a status. Reopening a task clears them. */
export const stampsOf = (status: Task['status'], now: string, reason: string | null): Stamps => ({
  completedAt: status === 'COMPLETED' ? now : null,
  rejectedAt: status === 'REJECTED' ? now : null,
  rejectionReason: status === 'REJECTED' ? reason : null,
  cancelledAt: status === 'CANCELLED' ? now : null,
  cancellationReason: status === 'CANCELLED' ? reason : null,
})
