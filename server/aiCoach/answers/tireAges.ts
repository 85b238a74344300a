/** "How old were they by then?" and "how many laps had they done?" of the tires of a ride. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { wheelIn } from './ownedTires'
import { tireName } from './tireRecords'
import { ageOf, madeOn } from './tireSheet'
import { tireTexts } from './tireTexts'

/**
 * A slot such as {weeks:week} brings its noun along with the number, so the sentences must not add
 * a word for weeks or laps.
 */
const texts = {
  age: {
    en: '{tire}: {weeks:week} old on {day}.',
    pl: '{tire}: wiek w dniu {day}: {weeks:week}.',
    de: '{tire}: am {day} {weeks:week} alt.',
    es: '{tire}: {weeks:week} de edad el {day}.',
  },
  laps: {
    en: '{tire}: {before:lap} before this session, {after:lap} with it.',
    pl: '{tire}: {before:lap} przed tą sesją, {after:lap} razem z nią.',
    de: '{tire}: {before:lap} vor dieser Session, {after:lap} mit ihr.',
    es: '{tire}: {before:lap} antes de esta tanda, {after:lap} con ella.',
  },
} satisfies Record<string, Texts>

const weekMs = 7 * 86_400_000

/**
 * `said` serves only to choose the wheel; the figures all come from the ride and the tires.
 */
type Ridden = { ride: Session; said: ReadonlySet<Topic> }

/** The tires of a ride, of the wheel that a question names or of both. */
function tiresOn(records: RiderRecords, { ride, said }: Ridden) {
  // If this is neither "Rear" nor "Front", both ids below are kept, the front one first. An id
  // that is null or belongs to no tire on record drops out, so the list may be empty.
  const wheel = wheelIn(said)
  return [
    wheel === 'Rear' ? null : ride.frontTireId,
    wheel === 'Front' ? null : ride.rearTireId,
  ].flatMap((id) => records.tires().find((tire) => tire.id === id) ?? [])
}

/** "How many laps had they done by then?" of the tires of a ride */
export function tireLapsOn(
  records: RiderRecords,
  formatter: Formatter,
  asked: Ridden,
): Answer | undefined {
  // tire.laps is the total of today, so the count is worked backwards. With 120 laps on the tire
  // and later rides of 15 and 20, `after` is 85; if this ride had 10 laps, `before` is 75. Laps
  // that belong to no ride thus count as done before. The comparison of dates is strict, which
  // keeps this ride itself out of `later`.
  const { ride } = asked
  const laps = tiresOn(records, asked).map((tire) => {
    const later = records
      .rides()
      .filter(({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id))
      .filter(({ date }) => date > ride.date)
    const after = tire.laps - later.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
    const before = after - ride.numberOfLaps
    return formatter.say(texts.laps, { tire: tireName(tire), before, after })
  })
  // Without a tire there is nothing to tell, and undefined is returned in place of an empty head.
  return laps.length ? { head: laps.join(' ') } : undefined
}

export function tireAgesOn(
  records: RiderRecords,
  formatter: Formatter,
  asked: Ridden,
): Answer | undefined {
  const { say, day } = formatter
  const { ride } = asked
  const tires = tiresOn(records, asked)
  const ages = tires.map((tire) => {
    const made = madeOn(tire)
    // Only full weeks count: 20 days are 2. An unknown date of making gives -1, and a tire made
    // after the ride also comes out below zero, since floor rounds -0.4 down to -1. Both get the
    // text without an age.
    const weeks = made === undefined ? -1 : Math.floor((Date.parse(ride.day) - made) / weekMs)
    return weeks < 0
      ? say(tireTexts.noSheet, { tire: tireName(tire) })
      : say(texts.age, { tire: tireName(tire), weeks, day: day(ride.day) })
  })
  return tires.length
    ? { head: ages.join(' '), facts: tires.map((tire) => ageOf(tire, formatter)) }
    : undefined
}
