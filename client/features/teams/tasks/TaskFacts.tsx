/*
 * Shows the stored fields of one task in a panel: chips, description, people, dates and, at the
 * end, why it was rejected or cancelled. It holds no state and loads nothing; what appears depends
 * on which optional fields of the task are filled.
 */
import { Alert, Box, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { Task } from '@/contract/tasks'
import type { UserSummary } from '@/contract/users'
import { PriorityChip, StatusChip } from './TaskChips'
import { englishMoment } from '../teamDates'

export function TaskFacts({ task }: { task: Task }) {
  const { t } = useTranslation('tasks')
  const { title, description, dueDate, completedAt } = task
  // Optional fields are left out together with their label, so an empty description or a missing
  // due date leaves no gap. `pre-wrap` keeps the line breaks typed into the description, and
  // `overflowWrap` breaks long words such as links instead of letting them widen the panel.
  return (
    <Panel title={title} sx={{ mb: 2, overflowWrap: 'anywhere' }}>
      <Stack direction="row" sx={{ gap: 1, mb: 2 }}>
        <PriorityChip {...task} />
        <StatusChip {...task} />
      </Stack>
      {description && (
        <Fact label={t('task.description', 'Description')}>
          <span style={{ whiteSpace: 'pre-wrap' }}>{description}</span>
        </Fact>
      )}
      <Box sx={grid}>
        <Fact label={t('task.assignedTo', 'Assigned To')}>
          <Person {...task.assignedTo} />
        </Fact>
        <Fact label={t('task.createdBy', 'Created By')}>
          <Person {...task.createdBy} />
        </Fact>
        <Fact label={t('task.createdAt', 'Created')}>{englishMoment(task.createdAt)}</Fact>
        {dueDate && <Fact label={t('task.dueDate', 'Due Date')}>{englishMoment(dueDate)}</Fact>}
        {completedAt && (
          <Fact label={t('task.completedAt', 'Completed')}>{englishMoment(completedAt)}</Fact>
        )}
      </Box>
      <Ending task={task} />
    </Panel>
  )
}

/**
 * `minmax(0, 1fr)` keeps the two columns equally wide whatever they contain; a plain `1fr` would
 * grow with a long unbreakable text.
 */
const grid = {
  display: 'grid',
  columnGap: 2,
  gridTemplateColumns: { xs: '1fr', sm: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * The value sits in a `div` because `Person` puts a paragraph of its own inside, and HTML doesn't
 * allow a paragraph within a paragraph.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box sx={{ mb: 1.5 }}>
    <Typography variant="caption" color="textSecondary">
      {label}
    </Typography>
    <Typography component="div">{children}</Typography>
  </Box>
)

const Person = ({ name, email }: UserSummary) => (
  <>
    {name}
    <Typography variant="body2" color="textSecondary">
      {email}
    </Typography>
  </>
)

/** The reason why a task was cancelled or rejected. */
function Ending({ task }: { task: Task }) {
  const { t } = useTranslation('tasks')
  // The timestamps decide what is shown, not `status`, and the two alerts are independent: a task
  // carrying both dates shows both.
  const { rejectedAt, rejectionReason, cancelledAt, cancellationReason } = task
  return (
    <>
      {rejectedAt && (
        <Alert severity="error">
          {`${t('task.rejectedAt', 'Rejected')}: ${englishMoment(rejectedAt)}`}
          <br />
          <strong>{t('task.rejectionReason', 'Rejection Reason')}: </strong>
          {rejectionReason}
        </Alert>
      )}
      {cancelledAt && (
        <Alert severity="warning">
          {`${t('task.cancelledAt', 'Cancelled')}: ${englishMoment(cancelledAt)}`}
          <br />
          <strong>{t('task.cancellationReason', 'Cancellation Reason')}: </strong>
          {cancellationReason}
        </Alert>
      )}
    </>
  )
}
