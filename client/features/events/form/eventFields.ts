/*
 * Converts an event to the text values of a form and back, and validates them in between.
 * `toFields` fills the form, `eventSchema` checks what was typed, and `toDraft` builds the request
 * body. Schema and draft share `readPrice` and `withProtocol`, so what is checked is what gets
 * sent.
 */
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { dayText, today } from '@/client/ui/formats/calendarDay'
import { decimalText, readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import { withProtocol } from '@/client/ui/formats/withProtocol'
import { isTooLong, mostEventDays } from '@/contract/dates'
import { type Event, type EventDraft, type EventStatus, eventStatuses } from '@/contract/events'
import { noonOf } from '../eventDays'

/** All values except the track. Days are written like "2026-06-14"; empty means not set. */
export type EventFields = {
  organizer: string
  status: EventStatus
  startDate: string
  endDate: string
  price: string
  url: string
  info: string
}

/**
 * Without an event this gives the defaults of a new form: status interested and today as the start
 * day. The end day has no such default and stays empty.
 */
export const toFields = (event: Partial<Pick<Event, keyof EventFields>> = {}): EventFields => ({
  organizer: event.organizer ?? '',
  status: event.status ?? 'interested',
  startDate: dayText(event.startDate) || today(),
  endDate: dayText(event.endDate),
  price: decimalText(event.price),
  url: event.url ?? '',
  info: event.info ?? '',
})

/**
 * Grouping marks are removed before the number is read. Empty text has to give null or undefined,
 * which the schema accepts and the draft stores as null, while "free" has to give a value that
 * fails `>= 0`.
 */
const readPrice = (text: string) => readDecimal(withoutGrouping(text))

/**
 * Expects validated fields. Text that is empty after trimming becomes null, and "2026-06-14"
 * becomes "2026-06-14T12:00:00.000Z".
 */
export const toDraft = (fields: EventFields): Omit<EventDraft, 'trackId'> => ({
  organizer: fields.organizer.trim() || null,
  status: fields.status,
  startDate: fields.startDate && noonOf(fields.startDate),
  endDate: fields.endDate ? noonOf(fields.endDate) : null,
  price: readPrice(fields.price) ?? null,
  url: withProtocol(fields.url) || null,
  info: fields.info.trim() || null,
})

/**
 * Fixed width with the year first, so comparing two such strings as text, as the schema does for
 * start and end, gives calendar order.
 */
const day = /^\d{4}-\d{2}-\d{2}$/

/** Only http and https: a `javascript:` URL would run code when somebody clicks the link. */
const webAddress = z.url({ protocol: /^https?$/ })

/**
 * The messages are passed in because the schema is built outside React, where `t` from the hook is
 * not available.
 */
type Messages = Record<
  'startMissing' | 'endUnread' | 'endBeforeStart' | 'tooLong' | 'price' | 'url',
  string
>

/** Validation of these fields; forms add their track field with `safeExtend`. */
export const eventSchema = (messages: Messages) =>
  z
    .object({
      organizer: z.string(),
      status: z.enum(eventStatuses),
      startDate: z.string().regex(day, messages.startMissing),
      endDate: z.string().refine((text) => !text || day.test(text), messages.endUnread),
      price: z.string().refine((text) => (readPrice(text) ?? 0) >= 0, messages.price),
      url: z
        .string()
        .refine(
          (text) => !text.trim() || webAddress.safeParse(withProtocol(text)).success,
          messages.url,
        ),
      info: z.string(),
    })
    .refine(({ startDate, endDate }) => !endDate || endDate >= startDate, {
      error: messages.endBeforeStart,
      path: ['endDate'],
    })
    .refine(({ startDate, endDate }) => !endDate || !isTooLong(startDate, endDate), {
      error: messages.tooLong,
      path: ['endDate'],
    })

export function useEventMessages(): Messages {
  const { t } = useTranslation('events')
  return {
    startMissing: t('addPage.validation.startDateRequired', 'Start date is required.'),
    endUnread: t('addPage.validation.dateInvalid', 'Please enter a valid date.'),
    endBeforeStart: t('addPage.validation.endDateInvalid', 'End date cannot be before start date.'),
    tooLong: t('common:error.eventTooLong', 'An event can last {{days}} days at most', {
      days: mostEventDays,
    }),
    price: t('addPage.validation.priceNonNegative', 'Price must be non-negative.'),
    url: t('addPage.validation.urlInvalid', 'Please enter a valid URL.'),
  }
}
