import { z } from 'zod'
import {
  longestTaskDescription,
  longestTaskNote,
  taskPriorities,
  taskTitle,
} from '@/contract/tasks'

export const priority = z.enum(taskPriorities, 'Priority is required')

export const taskDraft = z.object({
  teamId: z.string(),
  title: z
    .string('Task title is required')
    .trim()
    .min(taskTitle.least, 'Task title must be at least 3 characters')
    .max(taskTitle.most, 'Task title must be at most 200 characters'),
  description: z
    .string()
    .trim()
    .max(longestTaskDescription, 'Description must be at most 2000 characters')
    .optional(),
  priority,
  assignedToId: z.string('Assignee is required').min(1, 'Assignee is required'),
  dueDate: z.iso
    .datetime({ offset: true })
    .transform((moment) => new Date(moment).toISOString())
    .optional(),
})

export const noteDraft = z.object({
  content: z
    .string('Note content is required')
    .trim()
    .min(1, 'Note content is required')
    .max(longestTaskNote, 'Note content too long (maximum 5000 characters)'),
})
