/*
 * Offers the status changes of a task: the usual next one as a button, the rest in a menu. All of
 * them go through one shared action, so a step in progress shows on the button and in the reason
 * dialogs alike. Rejecting and cancelling first ask for a reason, reassigning opens its own
 * dialog, and reopening is sent straight from the menu.
 */
import MoreVert from '@mui/icons-material/MoreVert'
import SwapHoriz from '@mui/icons-material/SwapHoriz'
import { Button, IconButton, ListItemIcon, Menu, MenuItem } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { isOpenTask, type Task, type TaskStep } from '@/contract/tasks'
import { ReasonDialog } from '../ReasonDialog'
import { statusLooks } from './TaskChips'
import { taskService } from '../taskService'
import { useAction } from '../useAction'
import { ReassignDialog } from './ReassignDialog'

type Question = 'reassign' | 'reject' | 'cancel'

/**
 * The next status change as a button, others in a menu. The server decides which ones the user may
 * make.
 */
export function TaskSteps({ task }: { task: Task }) {
  const { t } = useTranslation('tasks')
  // The element the menu hangs on, which also serves as its open state: null means closed.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  // Holds at most one dialog's name, so two dialogs can't be open together.
  const [question, setQuestion] = useState<Question>()
  const step = useAction(
    (next: TaskStep) => taskService.step(task.id, next),
    t('error.statusUpdateFailed', 'Failed to update task status'),
  )
  // The menu closes as the dialog opens, so it doesn't remain open behind it.
  const ask = (next: Question) => {
    setAnchor(null)
    setQuestion(next)
  }
  // Builds the open state and close handler for one dialog. With `question` at `reject`,
  // `dialog('reject')` is open while `dialog('reassign')` and `dialog('cancel')` are not.
  const dialog = (name: Question) => ({
    open: question === name,
    onClose: () => setQuestion(undefined),
  })
  // Sends a status change and closes the open dialog only if it succeeded, so after a failure the
  // dialog stays open. The result is also returned, because the reason dialogs hand `take` on as
  // their `onConfirm`.
  async function take(next: TaskStep) {
    const isDone = await step.run(next)
    if (isDone) setQuestion(undefined)
    return isDone
  }
  const reasons = { keepText: t('actions.cancelAction', 'Keep Task'), isSending: step.isPending }

  // The menu items come as keyed arrays because MUI's `Menu` doesn't accept a fragment as a child.
  // Reassign is offered in any status; reject and cancel need an open task, and reopen takes their
  // place otherwise.
  return (
    <>
      <NextStep task={task} isSending={step.isPending} onTake={(status) => void take({ status })} />
      <IconButton
        aria-label={t('task.moreActions', 'More actions')}
        sx={{ ml: 'auto' }}
        aria-haspopup="menu"
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <MoreVert />
      </IconButton>
      <Menu anchorEl={anchor} open={!!anchor} onClose={() => setAnchor(null)}>
        <MenuItem onClick={() => ask('reassign')}>
          <ListItemIcon>
            <SwapHoriz />
          </ListItemIcon>
          {t('actions.reassign', 'Reassign')}
        </MenuItem>
        {isOpenTask(task)
          ? [
              <MenuItem key="reject" onClick={() => ask('reject')} sx={{ color: 'error.main' }}>
                <Sign of="REJECTED" />
                {t('actions.reject', 'Reject Task')}
              </MenuItem>,
              <MenuItem key="cancel" onClick={() => ask('cancel')} sx={{ color: 'warning.main' }}>
                <Sign of="CANCELLED" />
                {t('actions.cancel', 'Cancel Task')}
              </MenuItem>,
            ]
          : [
              <MenuItem
                key="reopen"
                disabled={step.isPending}
                onClick={() => {
                  // Reopening has no dialog and so doesn't pass through `ask`; the menu has to be
                  // closed here.
                  setAnchor(null)
                  void take({ status: 'PENDING' })
                }}
              >
                <Sign of="PENDING" />
                {t('actions.reopen', 'Reopen')}
              </MenuItem>,
            ]}
      </Menu>
      <ReassignDialog {...dialog('reassign')} task={task} />
      <ReasonDialog
        {...dialog('reject')}
        {...reasons}
        title={t('actions.reject', 'Reject Task')}
        label={t('task.rejectionReason', 'Rejection Reason')}
        tooShort={t('reject.reasonTooShort', 'Rejection reason must be at least 10 characters')}
        confirmText={t('actions.reject', 'Reject Task')}
        onConfirm={(rejectionReason) => take({ status: 'REJECTED', rejectionReason })}
      />
      <ReasonDialog
        {...dialog('cancel')}
        {...reasons}
        title={t('actions.cancel', 'Cancel Task')}
        label={t('task.cancellationReason', 'Cancellation Reason')}
        tooShort={t('cancel.reasonTooShort', 'Cancellation reason must be at least 10 characters')}
        confirmText={t('actions.confirmCancel', 'Cancel Task')}
        onConfirm={(cancellationReason) => take({ status: 'CANCELLED', cancellationReason })}
      />
    </>
  )
}

/**
 * `inherit` lets the icon take the colour of its menu item, such as red for reject, instead of the
 * grey that `ListItemIcon` sets by default.
 */
function Sign({ of }: { of: Task['status'] }) {
  const { Icon } = statusLooks[of]
  return (
    <ListItemIcon sx={{ color: 'inherit' }}>
      <Icon />
    </ListItemIcon>
  )
}

type StepProps = { task: Task; isSending: boolean; onTake: (status: Task['status']) => void }

function NextStep({ task, isSending, onTake }: StepProps) {
  const { t } = useTranslation('tasks')
  // `as const` keeps each `to` a literal status; as a plain string it could neither index
  // `statusLooks` nor be passed to `onTake`.
  const steps = {
    PENDING: { to: 'ACKNOWLEDGED', text: t('actions.acknowledge', 'Acknowledge') },
    ACKNOWLEDGED: { to: 'IN_PROGRESS', text: t('actions.start', 'Start Work') },
    IN_PROGRESS: { to: 'COMPLETED', text: t('actions.complete', 'Mark Complete') },
  } as const
  const { status } = task
  // Finished, rejected and cancelled tasks have no next step. The comparisons also narrow the type
  // of `status`, without which `steps[status]` wouldn't compile.
  if (status !== 'PENDING' && status !== 'ACKNOWLEDGED' && status !== 'IN_PROGRESS') return null
  const { to, text } = steps[status]
  // The icon belongs to the status the button leads to, not the current one. A task in
  // `IN_PROGRESS` gets the check mark of `COMPLETED` on a green, filled button.
  const { Icon } = statusLooks[to]
  return (
    <Button
      variant={status === 'PENDING' ? 'outlined' : 'contained'}
      color={to === 'COMPLETED' ? 'success' : 'primary'}
      startIcon={<Icon />}
      loading={isSending}
      onClick={() => onTake(to)}
    >
      {text}
    </Button>
  )
}
