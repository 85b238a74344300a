/*
 * Lists tasks in a table and supplies a card for each task as the narrow layout. Both forms lead
 * to the task's own page and use the same chips and due date, so a task looks alike in either.
 * Filtering happens before: the tasks are shown as they are passed in.
 */
import { Box, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { Task } from '@/contract/tasks'
import { DueDate, PriorityChip, StatusChip } from './TaskChips'

/** Tasks as a table, on phones as cards. */
export function TaskTable({ tasks }: { tasks: Task[] }) {
  const { t } = useTranslation('tasks')
  const navigate = useNavigate()
  // Opens the page of the clicked row. `void` drops the promise that `navigate` may return, as
  // nothing here waits for it.
  const open = ({ id }: Task) => void navigate(`/tasks/${id}`)
  // The view toggle is switched off, so the reader isn't offered a choice between table and cards.
  // The formatters ignore the cell value, their first argument, and work from the whole task, as a
  // cell may need several fields.
  return (
    <ResponsiveTable
      data={tasks}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      emptyMessage={t('empty.noTasks', 'No tasks found')}
      onRowClick={open}
      columns={[
        {
          id: 'title',
          label: t('task.title', 'Title'),
          format: (_, { title, description }) => (
            <>
              <Typography sx={{ fontWeight: 500, overflowWrap: 'anywhere' }}>{title}</Typography>
              {description && (
                <Typography variant="body2" color="textSecondary" noWrap>
                  {`${description.slice(0, 50)}...`}
                </Typography>
              )}
            </>
          ),
        },
        {
          id: 'priority',
          label: t('task.priority', 'Priority'),
          format: (_, task) => <PriorityChip {...task} />,
        },
        { id: 'assignedTo.name', label: t('task.assignedTo', 'Assigned To') },
        {
          id: 'dueDate',
          label: t('task.dueDate', 'Due Date'),
          // The column exists for every row, so a task without a due date shows the dash from
          // `DueDate`.
          format: (_, task) => <DueDate {...task} />,
        },
        {
          id: 'status',
          label: t('task.status', 'Status'),
          format: (_, task) => <StatusChip {...task} />,
        },
        {
          id: 'actions',
          label: t('common:label.actions', 'Actions'),
          align: 'right',
          // The same target as a click on the row, but as a labelled action of its own. The
          // column's heading comes from the `common` namespace, which the prefix in its key
          // selects over `tasks`.
          format: (_, { id }) => (
            <RowActions view={{ to: `/tasks/${id}`, label: t('viewTask', 'View Task') }} />
          ),
        },
      ]}
      renderCard={(task) => <TaskCard task={task} />}
    />
  )
}

/**
 * The phone form of a row. Unlike the table it has no columns to keep aligned, so a missing due
 * date drops the whole line instead of showing a dash.
 */
function TaskCard({ task }: { task: Task }) {
  const { t } = useTranslation('tasks')
  const { id, title, description, assignedTo, dueDate } = task
  return (
    <MobileCard
      to={`/tasks/${id}`}
      title={title}
      subtitle={description && <Box sx={oneLine}>{description}</Box>}
    >
      <Typography variant="body2">
        {`${t('task.assignedTo', 'Assigned To')}: ${assignedTo.name}`}
      </Typography>
      {dueDate && (
        <Typography variant="body2">
          {`${t('task.dueDate', 'Due Date')}: `}
          <DueDate dueDate={dueDate} />
        </Typography>
      )}
      <Stack direction="row" sx={{ gap: 1, mt: 1 }}>
        <PriorityChip {...task} />
        <StatusChip {...task} />
      </Stack>
    </MobileCard>
  )
}

/**
 * Cuts the description where the card ends, so the full text is passed in and the visible part
 * depends on the width. The three properties work together: the ellipsis appears only with hidden
 * overflow and without wrapping.
 */
const oneLine = { overflow: 'hidden', whiteSpace: 'nowrap', textOverflow: 'ellipsis' }
