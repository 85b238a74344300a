/*
 * Shows the signed-in user's open tasks in the current team as a short list of links. The team's
 * id selects the tasks to load, Loaded passes them on once they have arrived, and the panel
 * narrows them to the user's own before OwnTasks draws the rows. Without a team, a hint takes the
 * place of the list. The refresh button is exported because the team panel uses it as well.
 */
import CheckCircle from '@mui/icons-material/CheckCircleOutlined'
import Refresh from '@mui/icons-material/Refresh'
import { Button, Chip, IconButton, Link, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { useTeam } from '@/client/state/useTeam'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { isOpenTask, type Task } from '@/contract/tasks'
import { dueColour } from './tasks/dueColour'
import { PriorityChip, StatusChip } from './tasks/TaskChips'
import { useTasks } from './taskService'
import { englishDayOfYear } from './teamDates'

/**
 * Limits the rows drawn, not the tasks loaded. Of seven open tasks, the first five in the order
 * received appear, and "View All" leads to the others.
 */
const mostTasks = 5

/** The user's open tasks. */
export function MyTasksWidget() {
  const { t } = useTranslation('tasks')
  const { team } = useTeam()
  // Undefined without a user. It then equals no assignee's id, so the list is empty instead of
  // showing other people's tasks.
  const userId = useAppSelector(selectUser)?.id
  // Hooks must run in the same order on every render, so this comes before the early return and
  // has to accept an undefined team id.
  const reads = useTasks(team?.id)
  const title = t('dashboard.myTasks', 'My Tasks')
  if (!team)
    return (
      <Panel title={title}>
        <Typography color="textSecondary">
          {t('dashboard.noTeam', "You don't have a team yet")}
        </Typography>
      </Panel>
    )
  return (
    <Panel
      title={title}
      sx={{ alignSelf: 'start' }} // shorter than the panel beside it
      action={
        <Stack direction="row" sx={{ my: -1.25, mr: -1 }}>
          <RefreshButton onClick={() => void reads.refetch()} />
          <Button component={RouterLink} to="/tasks">
            {t('common:actions.viewAll', 'View All')}
          </Button>
        </Stack>
      }
    >
      <Loaded reads={reads} failure={t('error.fetchFailed', 'Failed to load tasks')}>
        {(tasks) => (
          <OwnTasks
            tasks={tasks.filter((task) => task.assignedTo.id === userId && isOpenTask(task))}
          />
        )}
      </Loaded>
    </Panel>
  )
}

export function RefreshButton({ onClick }: { onClick: () => void }) {
  const { t } = useTranslation('common')
  // The button holds only an icon, so this text is both its name for screen readers and its
  // tooltip.
  const label = t('actions.refresh', 'Refresh')
  return (
    <IconButton aria-label={label} title={label} onClick={onClick}>
      <Refresh />
    </IconButton>
  )
}

function OwnTasks({ tasks }: { tasks: Task[] }) {
  const { t } = useTranslation('tasks')
  // The tasks are already filtered here, so this also appears when the team has open tasks but
  // none of them belong to this user.
  if (tasks.length === 0)
    return (
      <Stack sx={{ alignItems: 'center', py: 2, textAlign: 'center' }}>
        <CheckCircle color="success" sx={{ fontSize: 40, mb: 1 }} />
        <Typography>{t('dashboard.noActiveTasks', 'No active tasks')}</Typography>
        <Typography color="textSecondary">
          {t('dashboard.allCaughtUp', "You're all caught up!")}
        </Typography>
      </Stack>
    )
  return (
    <>
      <Typography variant="caption" color="textSecondary">
        {t('dashboard.activeTasks', 'Active Tasks')}
      </Typography>
      {tasks.slice(0, mostTasks).map((task) => (
        <TaskRow key={task.id} task={task} />
      ))}
    </>
  )
}

/**
 * The whole row is one link. The title asks for 160px and grows, so the chips wrap below it when
 * space is short. A task without a due date gets no date chip.
 */
const TaskRow = ({ task }: { task: Task }) => (
  <Link component={RouterLink} to={`/tasks/${task.id}`} color="inherit" underline="none" sx={row}>
    <Typography sx={{ flex: '1 1 160px', fontWeight: 500, overflowWrap: 'anywhere' }}>
      {task.title}
    </Typography>
    <PriorityChip {...task} />
    <StatusChip {...task} />
    {task.dueDate && (
      <Chip
        size="small"
        variant="outlined"
        label={englishDayOfYear(task.dueDate)}
        sx={{ color: colours[dueColour(task.dueDate)] }}
      />
    )}
  </Link>
)

/**
 * Translates the names that dueColour returns into palette paths that sx understands. A new name
 * there needs an entry here.
 */
const colours = { error: 'error.main', warning: 'warning.main', textSecondary: 'text.secondary' }
/**
 * Each row draws the line above itself, so the first one drops it. The selector goes by element
 * type because the caption, a span, comes before the links and would defeat first-child.
 */
const row = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 1,
  minHeight: 49,
  py: 1,
  borderTop: 1,
  borderColor: 'divider',
  '&:first-of-type': { borderTop: 0 },
}
