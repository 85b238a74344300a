/** Compares the asphalt of a day with that of another time: "was it colder than in June?" */

import type { TelemetrySummary } from '@/contract/telemetry'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { asSession } from './asSession'
import { comparisonTexts } from './comparisonTexts'
import { whenRidden } from './partOfDay'
import { asksColder } from './warmerThan'

/**
 * Answers whether the asphalt was colder or warmer on a session's day than in another period at
 * the same track. It gathers the recordings there that have a track temperature, takes the one
 * closest in time to the session as its own value, and sets it against the most extreme value of
 * the named period. The sign of the difference decides between yes and no, and both values are
 * told with their times. Whenever a piece is missing, the result is undefined instead of a guess.
 */
const against: Texts = {
  en: '{answer}{where}, {now}: the asphalt had {value}, against {past} on {other}.',
  pl: '{answer}{where}, {now}: asfalt miał {value}, a {other}: {past}.',
  de: '{answer}{where}, {now}: Der Asphalt hatte {value}, gegen {past} am {other}.',
  es: '{answer}{where}, {now}: el asfalto estaba a {value}, frente a {past} el {other}.',
}

/**
 * Holds the temperature apart from its recording once it is known not to be null, so that sorting
 * and subtracting need no further check.
 */
type Measured = { recording: TelemetrySummary; value: number }

/** The asphalt on the day of a session, at the nearest hour, against that of the time that a question names. */
export function asphaltThan(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, times, place }: Scope,
  text: string,
): Answer | undefined {
  const { say, temperature } = formatter
  const ride = category === 'session' ? records.rides().find((one) => one.id === id) : undefined
  const [time] = times
  // Exactly one time must be named, as two would leave open which one to compare with. The place
  // must be the track of the ride, so a question without a place ends here too.
  if (!ride || !time || times.length > 1 || place?.id !== ride.trackId) return undefined
  // Only null is dropped, so a measured 0 degrees still counts.
  const there = records
    .recordings()
    .filter(({ trackId }) => trackId === ride.trackId)
    .flatMap((recording): Measured[] =>
      recording.trackTemperature === null ? [] : [{ recording, value: recording.trackTemperature }],
    )
  // The distance is absolute, so a recording an hour before the session is as near as one an hour
  // after it.
  const distanceTo = ({ recording }: Measured) =>
    Math.abs(Date.parse(asSession(recording).date) - Date.parse(ride.date))
  // Stays undefined if nothing was measured at the track on that day.
  const [own] = there
    .filter(({ recording: { day } }) => day === ride.day)
    .toSorted((one, other) => distanceTo(one) - distanceTo(other))
  const isColder = asksColder(text)
  // The strictest rival is taken: the coldest value for "colder", otherwise the warmest. If June
  // had 31, 38 and 44, a day with 35 is compared with 31 and gets a no for "colder", although most
  // of June was warmer. Both ends of the period count, but the ride's own day doesn't, or it could
  // be compared with itself.
  const [past] = there
    .filter(({ recording: { day } }) => day !== ride.day && day >= time.from && day <= time.to)
    .toSorted((one, other) => (isColder ? one.value - other.value : other.value - one.value))
  if (!own || !past) return undefined
  const gap = own.value - past.value
  // Equal temperatures give a gap of 0 and therefore a no, whichever way the question was put.
  const isSo = isColder ? gap < 0 : gap > 0
  const whenOf = ({ recording }: Measured) => whenRidden(records, asSession(recording), formatter)
  return {
    head: capitalized(
      say(against, {
        answer: say(isSo ? comparisonTexts.yes : comparisonTexts.no),
        where: ride.track.name,
        now: whenOf(own),
        value: temperature(own.value),
        past: temperature(past.value),
        other: whenOf(past),
      }),
    ),
  }
}
