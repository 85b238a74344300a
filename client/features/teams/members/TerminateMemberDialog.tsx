import { Alert, Checkbox, FormControlLabel, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { teamService } from '@/client/state/teamService'
import { isOpenTask } from '@/contract/tasks'
import type { TeamMember } from '@/contract/teams'
import { ReasonDialog } from '../ReasonDialog'
import { useTasks } from '../taskService'
import { useTeamMembers } from '../teamQueries'
import { useAction } from '../useAction'

type Props = { open: boolean; onClose: () => void; teamId: string; memberId: string }

/** Lets a member go; what he had to do falls to the manager. */
export function TerminateMemberDialog({ memberId, ...props }: Props) {
  const member = useTeamMembers().data?.find(({ id }) => id === memberId)
  return member ? <Question key={member.id} member={member} {...props} /> : null
}

type QuestionProps = Omit<Props, 'memberId'> & { member: TeamMember }

function Question({ open, onClose, teamId, member }: QuestionProps) {
  const { t } = useTranslation('teams')
  const [isSure, setSure] = useState(false)
  const tasks = useTasks(teamId, { assignedToId: member.userId })
  const count = (tasks.data ?? []).filter(isOpenTask).length
  const termination = useAction(
    (reason: string) => teamService.terminateTeamMember(teamId, member.id, reason),
    t('members.error.terminateFailed', 'Failed to terminate member'),
  )
  return (
    <ReasonDialog
      open={open}
      onClose={onClose}
      title={t('members.terminateMember', 'Terminate Member')}
      label={t('members.terminationReasonLabel', 'Reason for Termination')}
      placeholder={t(
        'members.terminationReasonPlaceholder',
        'Provide a detailed reason (minimum 10 characters)',
      )}
      tooShort={t(
        'members.error.reasonTooShort',
        'Termination reason must be at least 10 characters',
      )}
      confirmText={t('members.terminateMember', 'Terminate Member')}
      keepText={t('team:actions.cancel', 'Cancel')}
      about={<Consequences member={member} openTasks={count} />}
      isReady={isSure}
      isSending={termination.isPending}
      onConfirm={async (reason) => {
        const isDone = await termination.run(reason)
        if (isDone) onClose()
        return isDone
      }}
    >
      <FormControlLabel
        control={<Checkbox checked={isSure} onChange={(_, next) => setSure(next)} />}
        label={t('members.confirmTermination', 'Are you sure you want to terminate this member?')}
      />
      <Typography color="error">
        {t('team:members.terminationWarning', 'This action cannot be undone')}
      </Typography>
    </ReasonDialog>
  )
}

function Consequences({ member, openTasks }: { member: TeamMember; openTasks: number }) {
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
    </>
  )
}
