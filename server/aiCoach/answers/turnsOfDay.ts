/** When the rider goes out today, or on the day that he names. */

import type { Answer } from '../answer'
import { dayOf } from './eventAsked'
import { daysUntil } from './eventFigures'
import type { Formatter } from '../formatter'
import { turnsOf } from './infoText'
import { isOver, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { laterDays, laterTurns, racesAhead, turnInRace } from './teamRacesAhead'

export const isOfToday = ({ today }: RiderRecords, { coming }: Scope) =>
  !coming || coming.from === today

/** Today's event, if the question is not about another track or a day after it. */
function runningEvent(records: RiderRecords, scope: Scope) {
  const { place } = scope
  const later = laterDays(records, scope)
  return records
    .comingEvents()
    .find(
      (one) =>
        !daysUntil(one, records.today) &&
        (!place || one.trackId === place.id) &&
        (!later || dayOf(one.endDate ?? one.startDate) >= later.from),
    )
}

/**
 * On the page of an event to come, "when do I have to be there?" is about that one, whatever is on today. In Spanish, the
 * same words ask for a turn and for what is due. The first session is that of the event, too.
 */
export const isOfLaterPage = (
  records: RiderRecords,
  { category, id, event, nuances, said }: Scope,
) =>
  category === 'event' &&
  event?.id === id &&
  (!nuances.has('outAgain') || said.has('due') || (said.has('first') && !said.has('today'))) &&
  !isOver(event, records.today) &&
  daysUntil(event, records.today) > 0

/** When the rider goes out today, or on the day that he names, as far as anything tells it. */
function turnsThen(records: RiderRecords, formatter: Formatter, scope: Scope): Answer | undefined {
  const today = runningEvent(records, scope)
  const told = today && turnsOf(records, formatter, today, laterDays(records, scope))
  const inRace = turnInRace(records, formatter, scope)
  return inRace
    ? { head: inRace, facts: [...laterTurns(records, formatter, scope), told?.head] }
    : told
}

/**
 * At the track, "when do I go out next?" asks for one of today's sessions, or of those of the day that it names. Of
 * those to come, only the races of the team have a plan. Nothing if no event is on or the question means something else.
 */
export function laterToday(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { said, nuances, category } = scope
  const isOfSession = nuances.has('outAgain') || (category === 'event' && said.has('session'))
  // a Polish "wyjazd na tor" may be a turn as well as an event: only a turn has a time of today
  const isOfPage = (category === 'event' || category === 'session') && isOfToday(records, scope)
  const isTurn = nuances.has('outAgain') && said.has('clock') && (said.has('today') || isOfPage)
  const isOther =
    (said.has('event') && !isTurn) || said.has('pitBox') || isOfLaterPage(records, scope)
  return isOfSession && !isOther ? turnsThen(records, formatter, scope) : undefined
}

/** Whoever names one of these asks for an event, not for a turn in today's race. */
const ofCalendar: Topic[] = [
  'event',
  'track',
  'day',
  'weekend',
  'week',
  'month',
  'pitBox',
  'booked',
]

/** "When am I next?" may be said in many ways: on the day of a race, the turn in it comes before all events. */
export const turnFirst = (records: RiderRecords, formatter: Formatter, scope: Scope) =>
  ofCalendar.some((topic) => scope.said.has(topic)) ||
  scope.isInWeeks ||
  isOfLaterPage(records, scope) ||
  !isOfToday(records, scope)
    ? undefined
    : turnInRace(records, formatter, scope)

/** "What time am I out first tomorrow?" In Polish, one word means a turn and a journey: the clock tells them apart. */
export const turnsLater = (records: RiderRecords, formatter: Formatter, scope: Scope) =>
  !laterDays(records, scope) ||
  isOfLaterPage(records, scope) ||
  (!scope.said.has('clock') && ofCalendar.some((topic) => scope.said.has(topic)))
    ? undefined
    : turnsThen(records, formatter, scope)

/**
 * Whether "when is the next one?" is answered with something that the rider rides today, or with his turn on the day
 * that he names.
 */
export const tellsNextTurn = (records: RiderRecords, formatter: Formatter, scope: Scope) =>
  scope.nuances.has('outAgain') ||
  !!(
    laterToday(records, formatter, scope) ??
    turnFirst(records, formatter, scope) ??
    turnsLater(records, formatter, scope)
  ) ||
  racesAhead(records, scope).some((race) => !daysUntil(race, records.today)) ||
  (!!scope.event && !isOver(scope.event, records.today) && !daysUntil(scope.event, records.today))
