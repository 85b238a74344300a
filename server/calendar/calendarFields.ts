import { z } from 'zod'
import {
  calendarEventTitle,
  calendarEventStatuses,
  calendarEventTypes,
  rsvpAnswers,
} from '@/contract/calendar'
import { moment } from '../lib/moment'
import { isRule } from './recurrence'

export const type = z.enum(calendarEventTypes, 'Event type is required')
export const status = z.enum(calendarEventStatuses)

const date = moment('Start date is required')

const isTimeZone = (name: string) => {
  try {
    return !!new Intl.DateTimeFormat('en', { timeZone: name })
  } catch {
    return false
  }
}

export const eventDraft = z.object({
  title: z
    .string('Event title is required')
    .trim()
    .min(calendarEventTitle.least, 'Title must be at least 3 characters')
    .max(calendarEventTitle.most, 'Title cannot exceed 200 characters'),
  description: z.string().trim().max(5000, 'The description is too long').nullish(),
  type,
  status,
  startDate: date,
  endDate: date.nullish(),
  allDay: z.boolean(),
  trackId: z.uuid().nullish(),
  customLocation: z.string().trim().max(200, 'The location is too long').nullish(),
  color: z
    .string()
    .regex(/^#[0-9a-f]{6}$/i, 'Invalid color format (must be hex color like #FF0000)')
    .nullish(),
  isRecurring: z.boolean(),
  recurrenceRule: z
    .string()
    .trim()
    .max(500)
    .refine(isRule, 'This recurrence rule is not understood. Try FREQ=WEEKLY;BYDAY=MO')
    .nullish(),
  timeZone: z.string().refine(isTimeZone, 'This time zone is not known').optional(),
})

export const answer = z.object({
  status: z.enum(rsvpAnswers),
  note: z.string().trim().max(1000).nullish(),
})
export const participant = z.object({
  userId: z.string(),
  isRequired: z.boolean().optional(),
  role: z.string().trim().max(100).optional(),
})
