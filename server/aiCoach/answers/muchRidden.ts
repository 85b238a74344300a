/** "How many laps has it done?", "is that a lot?": only beside the rider's other tires, as wear is in no record. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { withUse } from './spareTires'
import { tireName, tireOf } from './tireRecords'
import { tireTexts } from './tireTexts'

/**
 * Weighs the lap count of one tire against the rider's other tires of the same type and answers in
 * one sentence of three. The records supply both sides: the tire is looked up by its id, and the
 * rivals are what is left after filtering. The share of rivals with fewer laps picks the sentence,
 * and the same list follows as facts, so the rider sees what the verdict rests on.
 */
const texts = {
  much: {
    en: '{tire}: {laps:lap} are more than most of your other tires of this type have done.',
    pl: '{tire}: {laps:lap} to więcej niż na większości Twoich innych opon tego typu.',
    de: '{tire}: {laps:lap}, das ist mehr als auf den meisten deiner anderen Reifen dieser Art.',
    es: '{tire}: {laps:lap}, más que la mayoría de tus otros neumáticos de este tipo.',
  },
  usual: {
    en: '{tire}: {laps:lap} are not much beside your other tires of this type.',
    pl: '{tire}: {laps:lap} to niedużo przy Twoich innych oponach tego typu.',
    de: '{tire}: {laps:lap}, das ist neben deinen anderen Reifen dieser Art nicht viel.',
    es: '{tire}: {laps:lap}, no es mucho al lado de tus otros neumáticos de este tipo.',
  },
  alone: {
    en: '{tire}: {laps:lap}. You have no other ridden tire of this type to compare it with.',
    pl: '{tire}: {laps:lap}. Nie masz innej używanej opony tego typu do porównania.',
    de: '{tire}: {laps:lap}. Du hast keinen anderen gefahrenen Reifen dieser Art zum Vergleich.',
    es: '{tire}: {laps:lap}. No tienes otro neumático rodado de este tipo con el que compararlo.',
  },
} satisfies Record<string, Texts>

export function muchRidden(records: RiderRecords, formatter: Formatter, id: string): Answer {
  const { say } = formatter
  const tire = tireOf(records, id)
  // Unridden and archived tires would distort the comparison, so they are dropped here; the tire
  // asked about is not held to either rule. The order, most laps first, matters only for the
  // facts.
  const others = records
    .tires()
    .filter((one) => one.id !== id && one.type === tire.type && one.laps > 0 && !one.isArchived)
    .toSorted((one, other) => other.laps - one.laps)
  // Strictly fewer: a tire with the same number of laps does not speak for `much`.
  const fewer = others.filter(({ laps }) => laps < tire.laps)
  // The empty list has to be caught first, as 0 > 0 is false and would end in `usual` with nothing
  // to compare. More than half is needed: with four others, three with fewer laps give `much`,
  // while two give `usual`.
  const text = !others.length
    ? texts.alone
    : fewer.length > others.length / 2
      ? texts.much
      : texts.usual
  return {
    head: `${say(text, { tire: tireName(tire), laps: tire.laps })} ${say(tireTexts.tread)}.`,
    facts: others.map((one) => withUse(one, formatter)),
    isOfAll: true,
  }
}
