/** How much was ridden on a tire: altogether, or in the time, weather and place that a question names. */

import type { Tire } from '@/contract/tires'
import type { Session } from '@/contract/sessions'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { ridden } from './amountAnswers'
import type { Answering } from './answerParts'
import { quickestWith } from './quickestWith'
import type { Formatter } from '../formatter'
import { bikeName } from './recordNames'
import type { FigureAnswering } from './figureAnswers'
import { tireName, tireOf } from './tireRecords'
import { tireSince, tireUsage, usageOf } from './tireAnswers'
import { tireSheet } from './tireSheet'
import { tireTexts as texts } from './tireTexts'
import { timeMeant } from './workThen'

/** The track that a question names: that of the record it is asked about only counts as "here". */
const placeNamed = ({ place, home, said }: Scope) =>
  place && (place.id !== home?.id || said.has('here')) ? place : undefined

/** Whether a question about a tire is about some of its rides only. */
export const isOfSomeRides = (scope: Scope) =>
  !!scope.past ||
  !!scope.sky ||
  !!placeNamed(scope) ||
  !!scope.named.motorcycle ||
  scope.said.has('last')

/** "There" is the event or the session on whose page the question is asked. */
const isOfPage = (ride: Session, { category, id }: Scope) =>
  category === 'event' ? ride.eventId === id : category !== 'session' || ride.id === id

/** What was ridden on this tire, on whatever page the question is asked. */
export function scopeOn(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  tire: Tire,
): Scope {
  const { past, said, sky, named } = scope
  const bike = records.motorcycles().find(({ id }) => id === named.motorcycle)
  const place = placeNamed(scope)
  const all = records
    .rides()
    .filter(({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id))
    .filter((ride) => !said.has('here') || isOfPage(ride, scope))
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ motorcycleId }) => !bike || motorcycleId === bike.id)
    .filter(({ isWet }) => !sky || isWet === said.has('wet'))
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
  const isLast = said.has('last') && !past
  const isMeant = ({ id, day }: Session) =>
    !isLast || (said.has('session') ? id === all[0]?.id : day === all[0]?.day)
  const sessions = all.filter(isMeant)
  const span = past ?? (isLast && sessions[0] && { from: sessions[0].day, to: sessions[0].day })
  const name = [
    tireName(tire),
    bike && bikeName(bike),
    place?.name,
    sky,
    span && dateRangeText(span, formatter),
  ]
    .filter(Boolean)
    .join(', ')
  const own = { sessions, whenever: all, name }
  return {
    ...scope,
    ...own,
    category: 'tire',
    place,
    related: { ...scope.related, tire: tire.id },
    withRecordings: () => own,
  }
}

/** "How many laps did it have then?" on the page of a ride, with those of its day. */
function lapsThen(records: RiderRecords, formatter: Formatter, scope: Scope, tire: Tire) {
  const time = scope.nuances.has('thatDay') ? timeMeant(scope) : undefined
  return time && scope.category === 'session'
    ? lapsUntil(records, formatter, tire, time.to)
    : undefined
}

/** The laps of a tire up to a day that is over. */
export function lapsUntil(
  records: RiderRecords,
  { say, day }: Formatter,
  tire: Tire,
  last: string,
) {
  const later = records
    .rides()
    .filter(({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id))
    .filter((ride) => ride.day > last)
  const laps = tire.laps - later.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  return say(texts.lapsThen, { tire: tireName(tire), laps, day: day(last) })
}

/** "How many sessions?" and "how many laps in June?" ask for the rides, all others for the tire's whole life. */
export const riddenOnTire: Answering = (records, formatter, asked) => {
  const { id } = asked
  // "how often was I out with it?"
  const isOften = asked.scope?.nuances.has('times')
  const scope =
    asked.scope && isOften
      ? { ...asked.scope, said: new Set([...asked.scope.said, 'session' as const]) }
      : asked.scope
  // "how many laps, and on which motorcycle?"
  const isMore = (['fittedNow', 'age', 'whichCompound'] as const).some((one) =>
    scope?.nuances.has(one),
  )
  if (isMore) return tireSheet(records, formatter, asked)
  const then = scope && lapsThen(records, formatter, scope, tireOf(records, id))
  if (then) return { head: then }
  const isOfTracks = scope?.said.has('where') || scope?.said.has('track')
  const isOfRides = scope?.said.has('session') || isOfTracks
  if (!scope || !(isOfSomeRides(scope) || isOfRides)) return tireUsage(records, formatter, asked)
  const own = scopeOn(records, formatter, scope, tireOf(records, id))
  // of a tire without rides only its whole life is known: "how many laps before I retired it?"
  const isUnknown = !own.whenever.length && !own.past && !own.place && !own.sky && !isOfTracks
  return isUnknown ? tireUsage(records, formatter, asked) : ridden(records, formatter, own)
}

/** "How many days did I get out of it?" */
export const daysOnTire: FigureAnswering = (records, formatter, scope) => {
  const tire = tireOf(records, scope.related.tire ?? '')
  const own = scopeOn(records, formatter, scope, tire)
  const asked = { id: tire.id, corners: [], text: '', scope }
  return own.whenever.length
    ? ridden(records, formatter, {
        ...own,
        said: new Set([...own.said, 'day' as const]),
        nuances: new Set(),
      })
    : tireSince(records, formatter, asked)
}

/** A tire that is thrown away needs no verdict any more, only its laps are of use for the next one. */
export const thrownAway: FigureAnswering = (records, formatter, { related }) => {
  const tire = tireOf(records, related.tire ?? '')
  const usage = usageOf(tire, formatter)
  return tire.status === 'Retired'
    ? { head: `${usage} ${formatter.say(texts.isRetired)}`, isOfAll: true }
    : { head: usage, next: formatter.say(texts.retireNow), isOfAll: true }
}

/** "Which tire is the quickest here?" is told by the lap times at that track, where there is one. */
export const orQuickestThere =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    asked.scope?.place
      ? quickestWith('tires')(records, formatter, asked.scope)
      : answer(records, formatter, asked)
