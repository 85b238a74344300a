/*
 * Zod schemas check and trim what users send for a task or a note. The field names of `taskDraft`
 * also serve the task store as column names, so a new field here needs a column in the `task`
 * table.
 */
import { z } from 'zod'
import {
  longestTaskDescription,
  longestTaskNote,
  taskPriorities,
  taskTitle,
} from '@/contract/tasks'
import { message } from '../lib/checked'
import { chosenId, givenId } from '../lib/givenId'
import { moment } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

export const priority = z.enum(taskPriorities, message(texts.priorityRequired))

export const taskDraft = z.object({
  teamId: givenId,
  title: z
    .string(message(texts.taskTitleRequired))
    .trim()
    .min(taskTitle.least, message(texts.taskTitleTooShort))
    .max(taskTitle.most, message(texts.taskTitleTooLong)),
  description: z
    .string()
    .trim()
    .max(longestTaskDescription, message(sharedTexts.descriptionOver2000))
    .optional(),
  priority,
  assignedToId: chosenId(message(texts.assigneeRequired)),
  dueDate: moment(message(sharedTexts.enterDate)).optional(),
})

/**
 * Trimming comes before the length checks, so a note of nothing but blanks is refused as empty.
 */
export const noteDraft = z.object({
  content: z
    .string(message(texts.noteContentRequired))
    .trim()
    .min(1, message(texts.noteContentRequired))
    .max(longestTaskNote, message(texts.noteOver5000)),
})
