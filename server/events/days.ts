import { isTooLong } from '@/contract/dates'
import type { EventDraft, EventFilter } from '@/contract/events'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const halfDayMs = 43_200_000

/** Events are kept at noon: the day is the one that it has in UTC. */
export const dayOf = (moment = '') => moment.slice(0, 10)

export function checkDays({
  startDate,
  endDate,
}: Partial<Pick<EventDraft, 'startDate' | 'endDate'>>) {
  if (!endDate) return
  const [first, last] = [dayOf(startDate), dayOf(endDate)]
  if (last < first) throw new Refusal(400, texts.endDayBeforeStart)
  if (isTooLong(first, last)) throw new Refusal(400, sharedTexts.eventTooLong)
}

const moved = (moment: string, milliseconds: number) =>
  new Date(Date.parse(moment) + milliseconds).toISOString()

/** For the noons of events: a day counts from its first hour to its last. */
export const windowOf = ({ startDate, endDate }: Pick<EventFilter, 'startDate' | 'endDate'>) => ({
  from: startDate ? moved(startDate, -halfDayMs) : '',
  to: endDate ? moved(endDate, halfDayMs) : '9999',
})
