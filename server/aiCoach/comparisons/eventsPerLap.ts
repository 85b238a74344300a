/** "Was Poznań dearer than today?", "and per lap?" is about both events. */

import { eventPerRidden } from '../answers/eventCosts'
import { eventsCompared } from '../answers/eventPrices'
import { isPerLap } from '../questions/rates'
import { askedBefore } from '../questions/toldBefore'
import type { Comparison } from './comparisonAsked'

/**
 * Answers a per-lap follow-up on an event page: the scope of the earlier question yields the
 * events compared there, and one per-lap sentence for each is joined into the head.
 */
export const eventsPerLap: Comparison = {
  isMeant: isPerLap,
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, category, now, before } = talk
    // A place named in the new message would change which events are meant, so the earlier
    // comparison isn't reused then.
    if (category !== 'event' || now.named.place || !records.sees('events')) return undefined
    const scope = askedBefore(talk, before)?.scope
    const events = scope && eventsCompared(records, scope)
    return (
      events &&
      (() => ({
        head: events.map((event) => eventPerRidden(records, formatter, event, 'lap')).join(' '),
      }))
    )
  },
}
