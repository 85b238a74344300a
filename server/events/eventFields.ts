import { z } from 'zod'
import { checklistCategories, eventPhases, eventStatuses } from '@/contract/events'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const text = z
  .string()
  .trim()
  .transform((typed) => typed || null)
/** A day, or a moment on it; in lists they are compared as texts, so all are written alike. */
const day = (complaint: string) =>
  z.union(
    [
      z.iso.datetime({ offset: true }).transform((date) => new Date(date).toISOString()),
      z.iso.date(),
    ],
    complaint,
  )

export const eventDraft = z.object({
  trackId: z.string(),
  organizer: text.nullable(),
  startDate: day(message(texts.startDayRequired)),
  endDate: day(message(texts.enterValidDate)).nullable(),
  price: z.number().min(0, message(texts.priceNegative)).nullable(),
  info: text.nullable(),
  // whoever opens the event opens this, perhaps the rider's mechanic
  url: z.url({ protocol: /^https?$/, error: message(texts.invalidUrl) }).nullable(),
  status: z.enum(eventStatuses, message(texts.selectStatus)),
})

export const newEvent = eventDraft.partial().extend({
  startDate: eventDraft.shape.startDate,
  officialTrackData: z.object({ Circuit: z.string(), Location: z.string() }).optional(),
})

const content = z.string().trim().min(1, message(texts.enterNote))
const title = text.nullable().optional()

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

const id = z.uuid().nullable()
export const equipment = z.object({
  motorcycleId: id,
  setupId: id,
  frontTireId: id,
  rearTireId: id,
})
