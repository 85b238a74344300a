/*
 * Draws the small markers for a task's priority, status and due date. Two lookup tables tie each
 * enum value to an icon and a palette colour, and the chips read them by the value they are given.
 * The status table is also read directly by the task's action menu, which takes its icons from
 * there.
 */
import Cancel from '@mui/icons-material/CancelOutlined'
import CheckCircle from '@mui/icons-material/CheckCircleOutlined'
import Drafts from '@mui/icons-material/DraftsOutlined'
import HourglassEmpty from '@mui/icons-material/HourglassEmpty'
import KeyboardArrowDown from '@mui/icons-material/KeyboardArrowDown'
import KeyboardArrowUp from '@mui/icons-material/KeyboardArrowUp'
import KeyboardDoubleArrowUp from '@mui/icons-material/KeyboardDoubleArrowUp'
import PlayCircle from '@mui/icons-material/PlayCircleOutlined'
import Remove from '@mui/icons-material/Remove'
import ThumbDown from '@mui/icons-material/ThumbDownOutlined'
import { Chip, type ChipProps, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { Task, TaskPriority, TaskStatus } from '@/contract/tasks'
import { dueColour } from './dueColour'
import { englishDay } from '../teamDates'

type Look = { Icon: typeof Remove; color: ChipProps['color'] }

/**
 * `Record` keeps the table complete: a priority added to the contract doesn't compile until it has
 * a look here.
 */
export const priorityLooks: Record<TaskPriority, Look> = {
  LOW: { Icon: KeyboardArrowDown, color: 'default' },
  MEDIUM: { Icon: Remove, color: 'info' },
  HIGH: { Icon: KeyboardArrowUp, color: 'warning' },
  URGENT: { Icon: KeyboardDoubleArrowUp, color: 'error' },
}

export const statusLooks: Record<TaskStatus, Look> = {
  PENDING: { Icon: HourglassEmpty, color: 'default' },
  ACKNOWLEDGED: { Icon: Drafts, color: 'info' },
  IN_PROGRESS: { Icon: PlayCircle, color: 'primary' },
  COMPLETED: { Icon: CheckCircle, color: 'success' },
  REJECTED: { Icon: ThumbDown, color: 'error' },
  CANCELLED: { Icon: Cancel, color: 'default' },
}

export function PriorityChip({ priority }: Pick<Task, 'priority'>) {
  const { t } = useTranslation('tasks')
  const { Icon, color } = priorityLooks[priority]
  return <Chip size="small" icon={<Icon />} color={color} label={t(`priority.${priority}`)} />
}

type StatusProps = Pick<Task, 'status'> & Pick<ChipProps, 'color' | 'icon'>

/**
 * `look` is spread last, so a `color` handed in replaces the one from `statusLooks`. That table's
 * icon is not used here; a caller who wants an icon passes it.
 */
export function StatusChip({ status, ...look }: StatusProps) {
  const { t } = useTranslation('tasks')
  const { color } = statusLooks[status]
  const label = t(`status.${status}`)
  return <Chip size="small" variant="outlined" color={color} label={label} {...look} />
}

/**
 * A `span`, so that it can stand inside a paragraph. `dueColour` compares the day before the time:
 * a task due at 09:00 today still has the warning colour at 17:00.
 */
export const DueDate = ({ dueDate }: Pick<Task, 'dueDate'>) => (
  <Typography component="span" variant="body2" color={dueColour(dueDate)}>
    {dueDate ? englishDay(dueDate) : '-'}
  </Typography>
)
