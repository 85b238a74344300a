/*
 * Loads the task named in the route and shows its facts, attachments and notes, with the status
 * actions in the screen's aside. One query result drives both the screen and the actions, which
 * appear once it has data.
 */
import { Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useTask } from '../taskService'
import { TaskAttachments } from './TaskAttachments'
import { TaskFacts } from './TaskFacts'
import { TaskNotesTimeline } from './TaskNotesTimeline'
import { TaskSteps } from './TaskSteps'

/** A task with its status, attachments and comments. */
export default function TaskDetail() {
  const { t } = useTranslation('tasks')
  const navigate = useNavigate()
  const { taskId = '' } = useParams()
  const task = useTask(taskId)
  // `key={taskId}` remounts the actions and the notes when the route moves to another task, so an
  // open dialog or a half-written note doesn't carry over. The button below needs an error without
  // data; data from an earlier load hides it.
  return (
    <>
      <Screen
        title={t('taskDetails', 'Task Details')}
        onBack={() => void navigate('/tasks')}
        aside={task.data && <TaskSteps key={taskId} task={task.data} />}
        reads={task}
        failure={t('error.fetchTaskFailed', 'Failed to load task details')}
        notFound={t('error.taskNotFound', 'Task not found')}
      >
        {(stored) => (
          <>
            <TaskFacts task={stored} />
            <TaskAttachments taskId={taskId} />
            <TaskNotesTimeline key={taskId} taskId={taskId} />
          </>
        )}
      </Screen>
      {task.error && !task.data && (
        <Button component={Link} to="/tasks" variant="outlined">
          {t('actions.backToList', 'Back to Tasks')}
        </Button>
      )}
    </>
  )
}
