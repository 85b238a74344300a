/*
 * Describes with zod what clients may send for events, notes, checklist items and equipment. The
 * schemas also clean their input, by trimming texts and bringing dates into one format. Stores in
 * this folder take their column names from the keys, so a key added here reaches their SQL as
 * well.
 */
import { z } from 'zod'
import { plannedDates } from '@/contract/dates'
import { checklistCategories, eventPhases, eventStatuses } from '@/contract/events'
import { longestAddress, longestLine, longestNotes } from '@/contract/lengths'
import { message } from '../lib/checked'
import { givenId } from '../lib/givenId'
import { day } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { officialTrack } from '../tracks/trackFields'
import { texts } from './texts'

/**
 * The length is measured after trimming, and an empty result becomes null: " Early Apex " is kept
 * as "Early Apex", and " " as null.
 */
const text = (most: number) =>
  z
    .string()
    .trim()
    .max(most, message(sharedTexts.textTooLong))
    .transform((typed) => typed || null)
/** The database compares dates as texts, so all need the same format. */
const eventDay = (complaint: string) =>
  day(complaint, plannedDates).transform((date) =>
    date.includes('T') ? new Date(date).toISOString() : date,
  )

export const eventDraft = z.object({
  trackId: givenId,
  organizer: text(longestLine).nullable(),
  startDate: eventDay(message(texts.startDayRequired)),
  endDate: eventDay(message(texts.enterValidDate)).nullable(),
  price: z.number().min(0, message(texts.priceNegative)).nullable(),
  info: text(longestNotes).nullable(),
  // no other protocol: a `javascript:` link would run for the mechanics who open the event
  url: z
    .url({ protocol: /^https?$/, error: message(texts.invalidUrl) })
    .max(longestAddress, message(sharedTexts.textTooLong))
    .nullable(),
  status: z.enum(eventStatuses, message(texts.selectStatus)),
})

/**
 * Everything becomes optional, then the start is required again. The track may be missing because
 * officialTrackData can take its place.
 */
export const newEvent = eventDraft.partial().extend({
  startDate: eventDraft.shape.startDate,
  officialTrackData: officialTrack.optional(),
})

const content = z
  .string()
  .trim()
  .min(1, message(texts.enterNote))
  .max(longestNotes, message(sharedTexts.notesTooLong))
const title = text(longestLine).nullable().optional()

/**
 * The literal type keeps clients from posting a note as if the coach had written it.
 */
export const noteDraft = z.object({
  phase: z.enum(eventPhases),
  type: z.literal('user_note'),
  title,
  content,
})

export const checklistItem = z.object({
  name: z.string().trim().min(1, message(sharedTexts.itemNameRequired)).max(200),
  category: z.enum(checklistCategories).nullish(),
  isAiGenerated: z.boolean().optional(),
})

/**
 * Null clears a choice, but a missing key is an error unless the schema is made partial, as the
 * routes do.
 */
const id = z.uuid().nullable()
export const equipment = z.object({
  motorcycleId: id,
  setupId: id,
  frontTireId: id,
  rearTireId: id,
})
