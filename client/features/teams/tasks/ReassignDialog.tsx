/*
 * Hands an existing task to another team member. The choice is held as a user id, with an empty
 * string for no choice, and confirming sends it to the server through useAction. Success clears
 * the choice and closes the dialog, while failure leaves both as they are.
 */
import { Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Task } from '@/contract/tasks'
import { taskService } from '../taskService'
import { useTeamMembers } from '../teamQueries'
import { useAction } from '../useAction'

type Props = { open: boolean; onClose: () => void; task: Task }

export function ReassignDialog({ open, onClose, task }: Props) {
  const { t } = useTranslation('tasks')
  // Inactive members are not offered. While the query has no data the list of options is empty.
  const members = (useTeamMembers().data ?? []).filter(({ isActive }) => isActive)
  const [chosenId, setChosenId] = useState('')
  const reassigning = useAction(
    (userId: string) => taskService.reassign(task.id, userId),
    t('error.reassignFailed', 'Failed to reassign task'),
  )
  // The order matters: the choice is cleared only after run reports success, so a failed attempt
  // can be repeated without choosing again. Clearing is needed because the parent controls open
  // and this component may stay mounted, which would bring the old choice back at the next
  // opening.
  async function confirm() {
    if (!(await reassigning.run(chosenId))) return
    setChosenId('')
    onClose()
  }
  // Reassign stays disabled until a member is chosen, so confirm does not run with an empty id.
  // The email appears under the field once someone is chosen and helps to tell equal names apart.
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="xs"
      title={t('actions.reassign', 'Reassign')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={reassigning.isPending}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            disabled={!chosenId}
            loading={reassigning.isPending}
            onClick={() => void confirm()}
          >
            {t('actions.reassign', 'Reassign')}
          </Button>
        </>
      }
    >
      <SelectField
        label={t('task.assignTo', 'Assign To')}
        value={chosenId}
        onChange={({ target }) => setChosenId(target.value)}
        helperText={members.find(({ userId }) => userId === chosenId)?.email}
        placeholder={t('reassign.selectAssignee', 'Select team member...')}
        options={members.map(({ userId, name }) => ({ value: userId, label: name }))}
      />
    </ResponsiveDialog>
  )
}
