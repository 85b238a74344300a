/*
 * Lists the requests that an event's page can start early. Those with fixed paths stand in
 * `eventReads`; those that depend on the track, dates or phase come from `readsAround` once the
 * event's reply is there.
 */
import type { Read } from '@/client/api/call'
import { after, type EarlyRead, readWith } from '@/client/api/earlyRead'
import type { Event } from '@/contract/events'
import { dayText } from '@/client/ui/formats/calendarDay'
import { daysToAsk, forecastDays, isFurtherThan } from './detail/outlook'
import { phaseOf, withDates } from './eventDays'

/** Requests to prefetch once the event is known: the forecast and the sessions at its track. */
export function readsAround(stored: Event<string>): Read[] {
  // The stored dates are strings, while `phaseOf` needs `Date` values.
  const event = withDates(stored)
  const { trackId, track, startDate } = event
  const phase = phaseOf(event)
  const now = Date.now()
  const reads: Read[] = ['/tracks/:id/corner-notes']
  if (track?.latitude && !isFurtherThan(forecastDays, event, now))
    reads.push(readWith('/weather/track-forecast/:trackId', { days: daysToAsk(event, now) }))
  if (phase === 'active') reads.push(readWith('/sessions', { trackId, limit: 1 }))
  // An event without a start date counts as active, so it gets the sessions request above but has
  // no range to ask telemetry for. Without an end date, the start day serves as both ends.
  if (phase !== 'preparation' && startDate) {
    const [first, last] = [startDate, event.endDate ?? startDate].map((day) => dayText(day))
    reads.push(readWith('/telemetry/sessions', { startDate: first, endDate: last }))
  }
  return reads
}

export const eventReads = (): EarlyRead[] => [
  after(
    '/events/:id',
    ({ data }) => data?.trackId,
    ({ data }) => (data ? readsAround(data) : []),
  ),
  '/events/:id/equipment',
  '/events/:id/checklist',
  '/events/:id/notes',
  '/events/:id/stats',
  '/events/:id/track-stats',
  '/sessions?eventId=:id',
  '/settings',
  // long lists come last: they load while the first panels are rendered
  readWith('/motorcycles', { includeArchived: 'true' }),
  readWith('/tires', { includeArchived: 'true' }),
]
