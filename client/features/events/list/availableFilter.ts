/*
 * Derives the month and track choices from the available events and tests an event against the
 * chosen ones.
 */
import { dayText } from '@/client/ui/formats/calendarDay'
import type { AvailableEvent } from '@/contract/events'

/** Empty members don't filter. Months are written like "2026-06". */
export type AvailableFilter = { month: string; trackName: string }

export const allAvailable: AvailableFilter = { month: '', trackName: '' }

/**
 * The first seven characters are the year and month: "2026-06-14" gives "2026-06".
 */
const monthOf = ({ startDate }: AvailableEvent) => dayText(startDate).slice(0, 7)

/**
 * Removes duplicates and empty texts, since an empty value stands for no filter. Sorting as text
 * also puts months in order of time, because the year comes first.
 */
const once = (texts: string[]) => [...new Set(texts)].filter(Boolean).toSorted()

export const monthsOf = (events: AvailableEvent[]) => once(events.map(monthOf))
export const tracksOf = (events: AvailableEvent[]) => once(events.map(({ trackName }) => trackName))

/** An event without a date matches every month. */
export const passes =
  ({ month, trackName }: AvailableFilter) =>
  (event: AvailableEvent) =>
    (!trackName || event.trackName === trackName) &&
    (!month || !event.startDate || monthOf(event) === month)
