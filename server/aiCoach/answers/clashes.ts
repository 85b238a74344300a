/** What else the rider has booked, or rides for his team, on the days of an event. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { dayOf, isOnDays, ofEvent } from './eventAsked'
import { eventText } from './recordNames'

const texts = {
  clash: {
    en: 'On the same days you also have: {names}.',
    pl: 'W tym samym czasie masz też: {names}.',
    de: 'Zur selben Zeit hast du auch: {names}.',
    es: 'En las mismas fechas tienes también: {names}.',
  },
  none: {
    en: '{event}: nothing else is in your calendar on those days.',
    pl: '{event}: w te dni w kalendarzu nie ma nic innego.',
    de: '{event}: Zur selben Zeit steht sonst nichts in deinem Kalender.',
    es: '{event}: no hay nada más en tu calendario en esas fechas.',
  },
} satisfies Record<string, Texts>

/** Races of the team at the track of the event can be ridden beside it, unless all are asked for. */
export function clashOf(
  records: RiderRecords,
  event: Event<string>,
  { say, list, day }: Formatter,
  isAnywhere = false,
) {
  const days = { from: dayOf(event.startDate), to: dayOf(event.endDate ?? event.startDate) }
  const events = records
    .comingEvents()
    .filter((one) => one.id !== event.id && !one.isUnbooked)
    .filter((one) => dayOf(one.startDate) <= days.to)
    .filter((one) => dayOf(one.endDate ?? one.startDate) >= days.from)
    .map(({ track, organizer, startDate }) => [track?.name ?? organizer, startDate] as const)
  const races = records
    .comingRaces()
    .filter(({ place }) => isAnywhere || place?.id !== event.trackId)
    .filter(({ startDate }) => isOnDays({ startDate }, days))
    .map(({ title, startDate }) => [title, startDate] as const)
  const names = [...events, ...races].map(([name, date]) => `${name} (${day(date ?? '')})`)
  return names.length ? say(texts.clash, { names: list(names) }) : undefined
}

/** "Have I got anything else on that day?" */
export const sameDays = ofEvent((records, formatter, event) => ({
  head:
    clashOf(records, event, formatter, true) ??
    formatter.say(texts.none, { event: eventText(event, formatter) }),
  isOfAll: true,
}))
