/** "Was I quicker this morning than in June at the same time of day?" */

import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { sinceText } from './comparedTimes'
import { comparedSessions } from './comparisonAnswers'
import type { FigureAnswering } from './figureAnswers'
import { isTimed } from './sessionFigures'

const sameHour = anyOf([
  '(?:same|similar) (?:time|hour)(?: of (?:the )?day)?',
  '(?:zur|zu|um die|um) (?:selben|gleichen|derselben|ahnlichen) (?:\\w+ )?(?:zeit|uhrzeit|tageszeit|stunde)',
  'o (?:tej|takiej) samej (?:porze|godzinie)|o podobnej (?:porze|godzinie)',
  '(?:a|sobre) (?:la|esta) misma hora|a una hora parecida',
])

/** The ride at the nearest time of day, among those of the time that a question names. */
function ridesCompared(records: RiderRecords, { category, related, place, times }: Scope) {
  // Stays undefined unless the question is asked of a session, as only a single ride has an hour
  // to compare.
  const now = records.rides().find(({ id }) => category === 'session' && id === related.session)
  // A time that starts today, like "this morning", is no time to compare with and is dropped.
  // Exactly one other must remain: with two it would be unclear which is meant.
  const [time, ...others] = times.filter(({ from }) => from !== records.today)
  if (!now || !isTimed(now) || !time || others.length || place?.id !== now.trackId) return undefined
  const minutesOf = (ride: typeof now) => {
    const [hour = 0, minute = 0] = records.clocks().timeOf(ride).split(':').map(Number)
    return hour * 60 + minute
  }
  // In minutes of the day, whatever the date: 07:50 is 470 and 07:40 is 460, so they are 10 apart.
  const distanceTo = (ride: typeof now) => Math.abs(minutesOf(ride) - minutesOf(now))
  // The nearest hour wins, not the best lap. Rides of the same day are left out, and on a tie the
  // order of rides() decides.
  const [before] = records
    .rides()
    .filter(isTimed)
    .filter(({ day, trackId }) => trackId === now.trackId && day >= time.from && day <= time.to)
    .filter(({ id, day }) => id !== now.id && day !== now.day)
    .toSorted((one, other) => distanceTo(one) - distanceTo(other))
  return before && { now, before }
}

/**
 * Looks at the wording only; whether there is a ride to compare shows later.
 */
export const asksSameHour = ({ category, times }: Scope, text: string) =>
  category === 'session' && times.length > 0 && sameHour.test(text)

/**
 * Without a matching pair, or without sight of the sessions, the ordinary comparison answers
 * instead.
 */
export const thanAtSameHour: FigureAnswering = (records, formatter, scope) => {
  const pair = records.sees('sessions') ? ridesCompared(records, scope) : undefined
  return pair
    ? { head: sinceText(records, { ...pair, isAtHour: true }, formatter, scope) }
    : comparedSessions(records, formatter, scope)
}
