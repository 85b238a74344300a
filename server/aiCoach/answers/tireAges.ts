/** "How old were they by then?" of the tires of a ride. */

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

const texts = {
  age: {
    en: '{tire}: {weeks:week} old on {day}.',
    pl: '{tire}: wiek w dniu {day}: {weeks:week}.',
    de: '{tire}: am {day} {weeks:week} alt.',
    es: '{tire}: {weeks:week} de edad el {day}.',
  },
} satisfies Record<string, Texts>

const weekMs = 7 * 86_400_000

export function tireAgesOn(
  records: RiderRecords,
  formatter: Formatter,
  { ride, said }: { ride: Session; said: ReadonlySet<Topic> },
): Answer | undefined {
  const { say, day } = formatter
  const wheel = wheelIn(said)
  const tires = [
    wheel === 'Rear' ? null : ride.frontTireId,
    wheel === 'Front' ? null : ride.rearTireId,
  ].flatMap((id) => records.tires().find((tire) => tire.id === id) ?? [])
  const ages = tires.map((tire) => {
    const made = madeOn(tire)
    const weeks = made === undefined ? -1 : Math.floor((Date.parse(ride.day) - made) / weekMs)
    return weeks < 0
      ? say(tireTexts.noSheet, { tire: tireName(tire) })
      : say(texts.age, { tire: tireName(tire), weeks, day: day(ride.day) })
  })
  return tires.length
    ? { head: ages.join(' '), facts: tires.map((tire) => ageOf(tire, formatter)) }
    : undefined
}
