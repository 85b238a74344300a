/*
 * Shows a dialog with a form for a new task and a live preview of it. The form hook joins the
 * validation schema, the empty starting values and the conversion to a draft, which goes to
 * taskService.create; after a successful save the dialog is closed. The form component watches the
 * typed values and derives from them the length counters, the helper texts, the state of the save
 * button and the preview.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { formatDay, isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import { FormDateField } from '@/client/ui/dates/DateField'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import {
  longestTaskDescription,
  taskPriorities,
  type TaskPriority,
  taskTitle,
} from '@/contract/tasks'
import type { TeamMember } from '@/contract/teams'
import { onlyCreates } from '../onlyCreates'
import { PriorityChip } from './TaskChips'
import { taskService } from '../taskService'
import { useTeamMembers } from '../teamQueries'

type Props = { open: boolean; onClose: () => void; teamId: string }

/** Creates a task for a team member. */
export function CreateTaskDialog({ open, onClose, teamId }: Props) {
  const { t } = useTranslation('tasks')
  return (
    <ResponsiveDialog open={open} onClose={onClose} title={t('actions.create', 'Create Task')}>
      <TaskForm onClose={onClose} teamId={teamId} />
    </ResponsiveDialog>
  )
}

/**
 * A hook rather than a constant, because the messages depend on the current language.
 */
function useSchema() {
  const { t } = useTranslation('tasks')
  // The numbers in these texts are written out, while the checks below use the limits from the
  // contract. If a limit changes, the texts and their translations must change with it.
  const texts = {
    short: t('validation.titleTooShort', 'Task title must be at least 3 characters'),
    long: t('validation.titleTooLong', 'Task title must be at most 200 characters'),
    description: t('validation.descriptionTooLong', 'Description must be at most 2000 characters'),
    assignee: t('validation.assigneeRequired', 'Assignee is required'),
    past: t('validation.invalidDueDate', 'Due date must be in the future'),
  }
  // Lengths are checked after trimming, so spaces around a title do not help it reach the minimum.
  // An empty due date passes because the field is optional. The date check compares texts, which
  // matches the order in time only as long as the field and dateTimeText write the same
  // fixed-width layout with the larger units first.
  return z.object({
    title: z.string().trim().min(taskTitle.least, texts.short).max(taskTitle.most, texts.long),
    description: z.string().trim().max(longestTaskDescription, texts.description),
    priority: z.enum(taskPriorities),
    assignedToId: z.string().min(1, texts.assignee),
    // the current minute is still valid
    dueDate: z.string().refine((text) => !text || text >= dateTimeText(new Date()), texts.past),
  })
}

/**
 * The starting values double as the "nothing chosen" state: an empty assignedToId is refused by
 * the schema, while an empty description or due date is simply not sent.
 */
function useTaskForm({ teamId, onClose }: Omit<Props, 'open'>) {
  const { t } = useTranslation('tasks')
  return useRecordForm({
    schema: useSchema(),
    fields: {
      title: '',
      description: '',
      priority: 'MEDIUM' as const,
      assignedToId: '',
      dueDate: '',
    },
    // choices holds what is left after the named fields, that is priority and assignedToId.
    // Spreading an empty string adds no keys, so a description of only spaces trims to '' and
    // leaves the draft without a description; an empty dueDate is left out in the same way. A date
    // that was given is converted by isoDateTime first.
    toDraft: ({ title, description, dueDate, ...choices }) => ({
      teamId,
      title: title.trim(),
      ...choices,
      ...(description.trim() && { description: description.trim() }),
      ...(dueDate && { dueDate: isoDateTime(dueDate) }),
    }),
    service: onlyCreates(taskService.create),
    saved: t('success.created', 'Task created successfully'),
    failed: t('error.createFailed', 'Failed to create task'),
    onSaved: onClose,
  })
}

function TaskForm(props: Omit<Props, 'open'>) {
  const { t } = useTranslation('tasks')
  const form = useTaskForm(props)
  const { data, isPending } = useTeamMembers()
  // Only active members can be chosen. Until the query has data the list is empty.
  const members = (data ?? []).filter(({ isActive }) => isActive)
  const { errors } = form.formState
  // Subscribes to all fields, so this component renders again with each change and the counters
  // and preview keep up with the typing.
  const typed = useWatch({ control: form.control })
  // Counts the trimmed text, as the schema does: " Oil " with a limit of 200 shows 3/200. The
  // defaults cover a field that has no value yet.
  const lengthOf = (text = '', most = 0) => `${text.trim().length}/${most}`
  // Label of the empty option. It separates members still loading, members to choose from and a
  // team with nobody to assign, which would otherwise all look like an empty list.
  const none = isPending
    ? t('common:loading', 'Loading...')
    : members.length
      ? t('reassign.selectAssignee', 'Select team member...')
      : t('empty.noMembers', 'No team members available to assign')

  // Saving needs at least some title and an assignee; the finer rules are left to the schema. The
  // empty option is disabled, so it shows for the starting value '' but cannot be picked again
  // once a member is chosen. The email under the field helps to tell members with the same name
  // apart.
  return (
    <RecordForm
      form={form}
      onCancel={props.onClose}
      saveLabel={t('actions.create', 'Create Task')}
      isDisabled={!typed.title || !typed.assignedToId}
    >
      <Stack sx={{ gap: 2, mb: 2 }}>
        <TextField
          label={t('task.title', 'Title')}
          required
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
          error={errors.title?.message}
          counter={lengthOf(typed.title, taskTitle.most)}
          {...form.register('title')}
        />
        <TextField
          label={t('task.description', 'Description')}
          placeholder={t('task.descriptionPlaceholder', 'Enter task description...')}
          multiline
          rows={4}
          error={errors.description?.message}
          counter={lengthOf(typed.description, longestTaskDescription)}
          {...form.register('description')}
        />
        <SelectField
          label={t('task.priority', 'Priority')}
          required
          options={taskPriorities.map((value) => ({ value, label: t(`priority.${value}`) }))}
          helperText={t(`priority.descriptions.${typed.priority}`)}
          {...form.register('priority')}
        />
        <SelectField
          label={t('task.assignedTo', 'Assigned To')}
          required
          error={errors.assignedToId?.message}
          helperText={members.find(({ userId }) => userId === typed.assignedToId)?.email}
          options={[
            { value: '', label: none, disabled: true },
            ...members.map(({ userId, name }) => ({ value: userId, label: name })),
          ]}
          {...form.register('assignedToId')}
        />
        <FormDateField
          name="dueDate"
          label={t('task.dueDate', 'Due Date')}
          helperText={t('task.dueDateOptional', 'Due date (optional)')}
          withTime
          clearable
        />
        <Preview task={typed} members={members} />
      </Stack>
    </RecordForm>
  )
}

/**
 * The fields are optional because useWatch may return values that are not all set.
 */
type PreviewProps = {
  task: {
    title?: string
    description?: string
    priority?: TaskPriority
    assignedToId?: string
    dueDate?: string
  }
  members: TeamMember[]
}

function Preview({ task, members }: PreviewProps) {
  const { t, i18n } = useTranslation('tasks')
  const assignee = members.find(({ userId }) => userId === task.assignedToId)
  return (
    <Box sx={preview}>
      <Typography variant="caption" color="textSecondary">
        {t('task.preview', 'Preview')}
      </Typography>
      <Typography sx={{ fontWeight: 500 }}>
        {task.title || t('task.noTitle', 'Untitled Task')}
      </Typography>
      {task.description && (
        <Typography variant="body2" sx={{ whiteSpace: 'pre-wrap' }}>
          {task.description}
        </Typography>
      )}
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, mt: 1 }}>
        <PriorityChip priority={task.priority ?? 'MEDIUM'} />
        {assignee && (
          <Chip
            size="small"
            variant="outlined"
            label={`${t('task.assignedTo', 'Assigned To')}: ${assignee.name}`}
          />
        )}
        {task.dueDate && (
          <Chip
            size="small"
            variant="outlined"
            label={`${t('task.dueDate', 'Due Date')}: ${formatDay(task.dueDate, i18n.language)}`}
          />
        )}
      </Stack>
    </Box>
  )
}

/**
 * Long words without spaces may break anywhere, so a pasted text cannot widen the dialog.
 */
const preview = {
  p: 2,
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  overflowWrap: 'anywhere',
}
