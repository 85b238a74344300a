/*
 * Describes what clients may send about events, answers and participants. The routes check bodies
 * against these schemas, and the stores take their column names from the keys, so a field added
 * here is also read from and written to the database.
 */
import { z } from 'zod'
import {
  calendarEventTitle,
  calendarEventStatuses,
  calendarEventTypes,
  rsvpAnswers,
} from '@/contract/calendar'
import { plannedDates } from '@/contract/dates'
import { longestLine, longestNotes } from '@/contract/lengths'
import { message } from '../lib/checked'
import { givenId } from '../lib/givenId'
import { moment } from '../lib/moment'
import { isRecurrenceRule } from './recurrence'
import { texts } from './texts'

export const type = z.enum(calendarEventTypes, message(texts.eventTypeRequired))
export const status = z.enum(calendarEventStatuses)

const date = moment(message(texts.startDateRequired), plannedDates)

/**
 * `Intl.DateTimeFormat` throws a RangeError for a zone it does not know, which is the only test
 * needed here.
 */
const isTimeZone = (name: string) => {
  try {
    return !!new Intl.DateTimeFormat('en', { timeZone: name })
  } catch {
    return false
  }
}

/**
 * Texts are trimmed before their length is measured, so " ab " counts as two characters. Rules
 * between fields, such as the end not lying before the start, are checked by the store, which also
 * knows the stored values when only some fields are sent.
 */
export const eventDraft = z.object({
  title: z
    .string(message(texts.eventTitleRequired))
    .trim()
    .min(calendarEventTitle.least, message(texts.eventTitleTooShort))
    .max(calendarEventTitle.most, message(texts.eventTitleTooLong)),
  description: z.string().trim().max(longestNotes, message(texts.descriptionTooLong)).nullish(),
  type,
  status,
  startDate: date,
  endDate: date.nullish(),
  allDay: z.boolean(),
  trackId: z.uuid().nullish(),
  customLocation: z.string().trim().max(longestLine, message(texts.locationTooLong)).nullish(),
  color: z
    .string()
    .regex(/^#[0-9a-f]{6}$/i, message(texts.invalidColor))
    .nullish(),
  isRecurring: z.boolean(),
  recurrenceRule: z
    .string()
    .trim()
    .max(500)
    .refine(isRecurrenceRule, message(texts.invalidRecurrence))
    .nullish(),
  timeZone: z
    .string()
    .max(100, message(texts.unknownTimeZone))
    .refine(isTimeZone, message(texts.unknownTimeZone))
    .optional(),
})

export const answer = z.object({
  status: z.enum(rsvpAnswers),
  note: z.string().trim().max(1000).nullish(),
})
export const participant = z.object({
  userId: givenId,
  isRequired: z.boolean().optional(),
  role: z.string().trim().max(100).optional(),
})
