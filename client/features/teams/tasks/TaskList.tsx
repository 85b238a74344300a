/*
 * Shows a team's tasks with tabs, two filters and a dialog for new ones. Control narrows from
 * outside in: the team is resolved first, then its tasks are loaded, and only then are the loaded
 * tasks filtered in the browser. Changing a tab or filter therefore works on the list already in
 * memory.
 */
import Add from '@mui/icons-material/Add'
import { Chip, Tab, Tabs } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { useTeam } from '@/client/state/useTeam'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import { useTab } from '@/client/ui/screen/useTab'
import { type Task, taskPriorities, taskStatuses } from '@/contract/tasks'
import type { Team } from '@/contract/teams'
import { useTasks } from '../taskService'
import { NoTeam, WithTeam } from '../WithTeam'
import { CreateTaskDialog } from './CreateTaskDialog'
import { chosen, type TaskTab, taskTabs } from './taskFilter'
import { TaskTable } from './TaskTable'

/** The team's tasks. */
export default function TaskList() {
  // `WithTeam` hands the team to a render function, so `TaskPage` can rely on having one; users
  // without a team get the `without` text instead.
  const { t } = useTranslation('tasks')
  return (
    <WithTeam
      title={t('pageTitle', 'Tasks')}
      without={<NoTeam>{t('noTeam', 'You need to be part of a team to manage tasks')}</NoTeam>}
    >
      {(team) => <TaskPage team={team} />}
    </WithTeam>
  )
}

function TaskPage({ team }: { team: Team }) {
  const { t } = useTranslation('tasks')
  // Only users who can manage the team get the create button. The dialog stands beside `Screen`
  // rather than in its render function, so it doesn't depend on the tasks having loaded.
  const { canManageTeam } = useTeam()
  const [isCreating, setCreating] = useState(false)
  const create = { text: t('createTask', 'Create Task'), icon: <Add /> }
  return (
    <>
      <Screen
        title={t('pageTitle', 'Tasks')}
        intro={t('subtitle', 'Manage team tasks and assignments')}
        actionButton={canManageTeam ? { ...create, onClick: () => setCreating(true) } : undefined}
        reads={useTasks(team.id)}
        failure={t('error.fetchFailed', 'Failed to load tasks')}
      >
        {(tasks) => <TaskListView tasks={tasks} />}
      </Screen>
      <CreateTaskDialog open={isCreating} onClose={() => setCreating(false)} teamId={team.id} />
    </>
  )
}

function TaskListView({ tasks }: { tasks: Task[] }) {
  const { t } = useTranslation('tasks')
  // Without a signed-in user the id falls back to an empty string, which keeps the filter's input
  // a plain string.
  const userId = useAppSelector(selectUser)?.id ?? ''
  const [tab, setTab] = useTab<TaskTab>('all')
  const [priority, setPriority] = useState('')
  const [status, setStatus] = useState('')
  // `left` is derived on each render rather than stored, so the table and the count chip can't
  // disagree with the filters.
  const left = chosen(tasks, { tab, userId, priority, status })
  // The empty value stands for "no filter" and matches the initial state of both selects.
  // `activeCount` relies on this: with priority `HIGH` and status empty, `filter(Boolean)` leaves
  // one entry, so the bar counts 1.
  const any = { value: '', label: t('filters.all', 'All Tasks') }

  // Priorities are offered in the reverse of the contract's order. `toReversed` returns a copy;
  // `reverse` would turn round the shared array itself on every render.
  return (
    <>
      <Tabs
        value={tab}
        onChange={(_, next: TaskTab) => setTab(next)}
        variant="scrollable"
        scrollButtons={false}
        aria-label={t('pageTitle', 'Tasks')}
        sx={{ mb: 1.5 }}
      >
        {taskTabs.map((name) => (
          <Tab key={name} value={name} label={t(`filters.${name}`)} />
        ))}
      </Tabs>
      <FilterBar
        inHeader
        activeCount={[priority, status].filter(Boolean).length}
        onClear={() => {
          // Clearing resets the two selects but keeps the tab, which isn't part of `activeCount`
          // either.
          setPriority('')
          setStatus('')
        }}
        end={<Chip label={left.length} />}
      >
        <SelectField
          label={t('filters.byPriority', 'Filter by Priority')}
          value={priority}
          onChange={({ target }) => setPriority(target.value)}
          options={[
            any,
            ...taskPriorities
              .toReversed()
              .map((value) => ({ value, label: t(`priority.${value}`) })),
          ]}
        />
        <SelectField
          label={t('filters.byStatus', 'Filter by Status')}
          value={status}
          onChange={({ target }) => setStatus(target.value)}
          options={[any, ...taskStatuses.map((value) => ({ value, label: t(`status.${value}`) }))]}
        />
      </FilterBar>
      <TaskTable tasks={left} />
    </>
  )
}
