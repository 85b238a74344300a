import type { Read } from '@/client/api/call'
import type { Event } from '@/contract/events'
import { daysToAsk, forecastDays, isFurtherThan } from './detail/outlook'
import { phaseOf, withDates } from './eventDays'
import { dayOf } from './sessions/eventRides'

/** What the page of an event reads as soon as it knows the event: its asphalt, and what was ridden there. */
export function readsAround(stored: Event<string>): Read[] {
  const event = withDates(stored)
  const { trackId, track, startDate } = event
  const phase = phaseOf(event)
  const now = Date.now()
  const reads: Read[] = ['/tracks/:id/corner-notes']
  if (track?.latitude && !isFurtherThan(forecastDays, event, now))
    reads.push(`/weather/track-forecast/:trackId?days=${daysToAsk(event, now)}`)
  if (phase === 'active') reads.push(`/sessions?trackId=${trackId}&limit=1`)
  if (phase !== 'preparation' && startDate) {
    const [first, last] = [startDate, event.endDate ?? startDate].map((date) => dayOf({ date }))
    reads.push(`/telemetry/sessions?startDate=${first}&endDate=${last}`)
  }
  return reads
}
