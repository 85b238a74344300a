import type { EventDraft, EventFilter } from '@/contract/events'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'

const halfDayMs = 43_200_000

/** Events are kept at noon: the day is the one that it has in UTC. */
export const dayOf = (moment = '') => moment.slice(0, 10)

export function checkDays({
  startDate,
  endDate,
}: Partial<Pick<EventDraft, 'startDate' | 'endDate'>>) {
  if (endDate && dayOf(endDate) < dayOf(startDate)) throw new Refusal(400, texts.endDayBeforeStart)
}

const moved = (moment: string, milliseconds: number) =>
  new Date(Date.parse(moment) + milliseconds).toISOString()

/** For the noons of events: a day counts from its first hour to its last. */
export const windowOf = ({ startDate, endDate }: Pick<EventFilter, 'startDate' | 'endDate'>) => ({
  from: startDate ? moved(startDate, -halfDayMs) : '',
  to: endDate ? moved(endDate, halfDayMs) : '9999',
})
