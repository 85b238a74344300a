/*
 * Shows one event from the history of a task: the time, who acted and what was done. The sentence
 * after the name is chosen by the type of the event, which also decides what its metadata
 * contains. Both text lines are rendered as div elements, because the sentence can hold a status
 * chip and a paragraph may not contain block elements.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TaskEvent } from '@/contract/tasks'
import { StatusChip, statusLooks } from './TaskChips'
import { englishMoment } from '../teamDates'

/** A status change of the task in the timeline. */
export const EventEntry = ({ event }: { event: TaskEvent }) => (
  <Box sx={line}>
    <Typography variant="caption" color="textSecondary" component="div">
      {englishMoment(event.createdAt)}
    </Typography>
    <Typography variant="body2" component="div">
      <strong>{event.actor.name}</strong> <Deed event={event} />
    </Typography>
  </Box>
)

/**
 * The switch narrows event, so metadata may only be read inside the case it belongs to.
 */
function Deed({ event }: { event: TaskEvent }) {
  const { t } = useTranslation('tasks')
  switch (event.type) {
    case 'STATUS_CHANGE': {
      const { newValue, reason } = event.metadata
      // The chip takes its icon and colour from the shared table of statuses, except that a
      // cancellation is shown here in the warning colour. A reason is added after a dash only if
      // one was given.
      const { Icon, color } = statusLooks[newValue]
      return (
        <>
          {t('events.changedStatusTo', 'changed the status to')}{' '}
          <StatusChip
            status={newValue}
            icon={<Icon />}
            color={newValue === 'CANCELLED' ? 'warning' : color}
          />
          {reason && ` - ${reason}`}
        </>
      )
    }
    case 'REASSIGNMENT': {
      const { oldAssignee, newAssignee } = event.metadata
      return (
        <>
          {t('events.reassignedTask', 'reassigned the task:')} <strong>{oldAssignee}</strong>
          {' → '}
          <strong>{newAssignee}</strong>
        </>
      )
    }
    case 'PRIORITY_CHANGE': {
      const { oldValue, newValue } = event.metadata
      // The values are translated one by one through their keys, so a change from LOW to HIGH
      // reads the texts of priority.LOW and priority.HIGH.
      const change = `${t(`priority.${oldValue}`)} → ${t(`priority.${newValue}`)}`
      return `${t('events.changedPriority', 'changed the priority:')} ${change}`
    }
    case 'DUE_DATE_CHANGE':
      return t('events.changedDueDate', 'changed the due date')
    // Event types without a case of their own still give a readable sentence.
    default:
      return t('events.madeChange', 'made a change')
  }
}

const line = {
  my: 1,
  px: 1.5,
  py: 1,
  borderRadius: 1,
  bgcolor: 'var(--navy-50)',
  overflowWrap: 'anywhere',
}
