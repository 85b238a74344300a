import { z } from 'zod'
import { anyDates, type DateRange, isInRange, yearsOf } from '@/contract/dates'
import { message } from './checked'
import { sharedTexts } from './sharedTexts'

/** The fractions of a second could go on for ever. */
const longest = 40

const datetime = z.iso.datetime({ offset: true }).max(longest)

const inRange = (range: DateRange) =>
  [
    (text: string) => isInRange(text, range),
    { error: () => message(sharedTexts.dateOutOfRange(yearsOf(range))) },
  ] as const

/** A date and time that a client sends. Sorted as texts, all must be written alike. */
export const moment = (complaint: string, range = anyDates) =>
  z.iso
    .datetime({ offset: true, error: complaint })
    .max(longest, complaint)
    .refine(...inRange(range))
    .transform((text) => new Date(text).toISOString())

/** A day like "2026-06-14", or a moment on it. */
export const day = (complaint: string, range = anyDates) =>
  z.union([datetime, z.iso.date()], complaint).refine(...inRange(range))
