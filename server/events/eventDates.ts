import { isTooLong } from '@/contract/dates'
import type { EventDraft, EventFilter } from '@/contract/events'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const halfDayMs = 43_200_000

/** Clients send the dates of events as noon, so that UTC has the same calendar day. */
export const dayOf = (date = '') => date.slice(0, 10)

export function checkEventDates({
  startDate,
  endDate,
}: Partial<Pick<EventDraft, 'startDate' | 'endDate'>>) {
  if (!endDate) return
  const [first, last] = [dayOf(startDate), dayOf(endDate)]
  if (last < first) throw new Refusal(400, texts.endDayBeforeStart)
  if (isTooLong(first, last)) throw new Refusal(400, sharedTexts.eventTooLong)
}

const shifted = (date: string, milliseconds: number) =>
  new Date(Date.parse(date) + milliseconds).toISOString()

/**
 * The range of a filter, for comparison with the stored dates. These are at noon but mean whole
 * days, so the range is half a day longer at both ends.
 */
export const storedRange = ({
  startDate,
  endDate,
}: Pick<EventFilter, 'startDate' | 'endDate'>) => ({
  from: startDate ? shifted(startDate, -halfDayMs) : '',
  to: endDate ? shifted(endDate, halfDayMs) : '9999',
})
