/*
 * Asks for a reason and a confirmation before a member is removed, and serves both a manager
 * removing somebody and a user leaving the team. The two cases send the same request and differ in
 * wording, warnings and what follows. `TerminateMemberDialog` finds the member, `Question` holds
 * the confirmation and runs the request, and `Consequences` explains the effects. After leaving,
 * the store's team is fetched again, since the user's own membership has changed.
 */
import { Alert, Checkbox, FormControlLabel, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppDispatch, useAppSelector } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { teamService } from '@/client/state/teamService'
import { isOpenTask } from '@/contract/tasks'
import type { TeamMember } from '@/contract/teams'
import { ReasonDialog } from '../ReasonDialog'
import { useTasks } from '../taskService'
import { useTeamMembers } from '../teamQueries'
import { useAction } from '../useAction'

type Props = { open: boolean; onClose: () => void; teamId: string; memberId: string }

/** Removes a member from the team; open tasks are assigned to the manager. */
export function TerminateMemberDialog({ memberId, ...props }: Props) {
  // Reads the query's data without a loading state: until the members have arrived, or when the id
  // matches nobody, no dialog is rendered.
  const member = useTeamMembers().data?.find(({ id }) => id === memberId)
  // The `key` gives each member a new `Question`, so a ticked confirmation can't carry over from
  // one member to another.
  return member ? <Question key={member.id} member={member} {...props} /> : null
}

type QuestionProps = Omit<Props, 'memberId'> & { member: TeamMember }

function Question({ open, onClose, teamId, member }: QuestionProps) {
  const { t } = useTranslation('teams')
  const { enqueueSnackbar } = useSnackbar()
  const dispatch = useAppDispatch()
  // Compares user ids, because `member.id` identifies the membership and not the account.
  const isOwn = useAppSelector(selectUser)?.id === member.userId
  // Passed on as `isReady`, separately from the reason, which `ReasonDialog` hands to `terminate`.
  const [isSure, setSure] = useState(false)
  // Tasks are assigned to users, so the filter takes `userId` and not the member id used for the
  // request.
  const tasks = useTasks(teamId, { assignedToId: member.userId })
  // Counts the open ones among the member's tasks: of three tasks with one no longer open, 2
  // remain. While the tasks load or if they can't be loaded, the count is 0 and the warning is
  // absent, so a missing warning doesn't prove that there are no tasks.
  const count = (tasks.data ?? []).filter(isOpenTask).length
  // Both the title and the confirm button use this text, so they name the same action.
  const name = isOwn
    ? t('leaveTeam', 'Leave Team')
    : t('members.terminateMember', 'Terminate Member')
  // Pairs the request with its failure message. `termination` also supplies the pending state for
  // the dialog.
  const termination = useAction(
    (reason: string) => teamService.terminateTeamMember(teamId, member.id, reason),
    isOwn
      ? t('error.leaveFailed', 'Failed to leave team')
      : t('members.error.terminateFailed', 'Failed to terminate member'),
  )

  // Tells `ReasonDialog` whether the removal worked. On failure it returns false before `onClose`,
  // so the dialog stays open and the user can try again.
  async function terminate(reason: string) {
    const isDone = await termination.run(reason)
    if (!isDone) return false
    onClose()
    // Only the user's own departure changes which team the store should hold. The fetch isn't
    // awaited, so the result goes back to the dialog without waiting for it.
    if (isOwn) {
      enqueueSnackbar(t('success.left', 'You have left the team'), { variant: 'success' })
      void dispatch(fetchTeam())
    }
    return true
  }

  return (
    <ReasonDialog
      open={open}
      onClose={onClose}
      title={name}
      label={t('members.terminationReasonLabel', 'Reason for Termination')}
      placeholder={t(
        'members.terminationReasonPlaceholder',
        'Provide a detailed reason (minimum 10 characters)',
      )}
      tooShort={t(
        'members.error.reasonTooShort',
        'Termination reason must be at least 10 characters',
      )}
      confirmText={name}
      keepText={t('team:actions.cancel', 'Cancel')}
      about={<Consequences member={member} openTasks={count} isOwn={isOwn} />}
      isReady={isSure}
      isSending={termination.isPending}
      onConfirm={terminate}
    >
      <FormControlLabel
        control={<Checkbox checked={isSure} onChange={(_, next) => setSure(next)} />}
        label={
          isOwn
            ? t(
                'confirmDialog.leaveTeam.message',
                'Are you sure you want to leave this team? You will need to be re-invited to rejoin.',
              )
            : t('members.confirmTermination', 'Are you sure you want to terminate this member?')
        }
      />
      {!isOwn && (
        <Typography color="error">
          {t('team:members.terminationWarning', 'This action cannot be undone')}
        </Typography>
      )}
    </ReasonDialog>
  )
}

type ConsequencesProps = { member: TeamMember; openTasks: number; isOwn: boolean }

/**
 * Joins email and role after dropping empty parts, so a member without an email shows "Rider" and
 * not " · Rider". The task warning needs at least one open task; the list of effects is left out
 * for users who are leaving themselves.
 */
function Consequences({ member, openTasks, isOwn }: ConsequencesProps) {
  const { t } = useTranslation('teams')
  return (
    <>
      <div>
        <Typography sx={{ fontWeight: 500 }}>{member.name}</Typography>
        <Typography color="textSecondary">
          {[member.email, t(`roles.${member.role}`, member.role)].filter(Boolean).join(' · ')}
        </Typography>
      </div>
      {openTasks > 0 && (
        <Alert severity="warning">
          {t(
            'members.activeTasksWarning',
            'This member has {{count}} active task(s). These tasks will need to be reassigned.',
            { count: openTasks },
          )}
        </Alert>
      )}
      {!isOwn && (
        <Alert severity="info">
          {t('team:members.terminationInfo', 'Removing this member will:')}
          <ul style={{ margin: 0, paddingLeft: 20 }}>
            <li>{t('team:members.terminationEffect1', 'Revoke their access to team resources')}</li>
            <li>
              {t('team:members.terminationEffect2', 'Remove them from all team tasks and events')}
            </li>
            <li>{t('team:members.terminationEffect3', 'Delete their team permissions')}</li>
          </ul>
        </Alert>
      )}
    </>
  )
}
