import { z } from 'zod'
import { anyDates, type DateRange, isInRange, yearsOf } from '@/contract/dates'
import { message } from './checked'
import { sharedTexts } from './sharedTexts'

/** Limits the number of decimals. */
const longest = 40

const datetime = z.iso.datetime({ offset: true }).max(longest)

const inRange = (range: DateRange) =>
  [
    (text: string) => isInRange(text, range),
    { error: () => message(sharedTexts.dateOutOfRange(yearsOf(range))) },
  ] as const

/**
 * Schema of a timestamp with a time zone. It is converted to UTC in one format, since the database
 * sorts timestamps as texts.
 */
export const moment = (complaint: string, range = anyDates) =>
  z.iso
    .datetime({ offset: true, error: complaint })
    .max(longest, complaint)
    .refine(...inRange(range))
    .transform((text) => new Date(text).toISOString())

/** A day like "2026-06-14", or a moment on it. */
export const day = (complaint: string, range = anyDates) =>
  z.union([datetime, z.iso.date()], complaint).refine(...inRange(range))
