/** "The rear slides on the gas: the tire or me?", "it tears: pressure or suspension?": how to tell which of the two it is. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { drillTexts } from './answers/drillTexts'
import { symptomIn } from './answers/handling'
import { skillIn } from './answers/ridingSkills'
import type { Symptom } from './answers/symptoms'
import { lifeText, tireState } from './answers/tireLife'
import { pressuresOf } from './answers/tirePressures'
import { tireName } from './answers/tireRecords'
import {
  asksPressureForTears,
  causeOfTears,
  pressureOrDamping,
  tornTireAdvice,
} from './answers/tornTire'
import { namesTiresOrRider } from './comparisons/tiresOrMe'
import { type Formatter, plainly } from './formatter'
import type { Reply } from './meanings'
import { longestUnderstood } from './questions/followUps'
import type { RiderRecords } from './riderRecords'

/**
 * Answers whether a handling problem or torn rubber comes from the tire, its pressure, the
 * suspension or the riding. tireOrRider turns away what it cannot judge, gives questions about
 * tears their own replies, and only then looks for a symptom in the text. The symptom leads to a
 * riding skill to drill and, through tireMeant, to one tire, whose state picks the verdict among
 * these texts. Where one of these links is lacking, the result is undefined and no reply is made.
 */
const texts = {
  rider: {
    en: 'More likely the riding than the tire.',
    pl: 'Raczej jazda niż opona.',
    de: 'Eher das Fahren als der Reifen.',
    es: 'Más bien la conducción que el neumático.',
  },
  tire: {
    en: 'It may well be the tire.',
    pl: 'To może być opona.',
    de: 'Das kann gut der Reifen sein.',
    es: 'Bien puede ser el neumático.',
  },
  either: {
    en: 'It can be either, and three laps tell.',
    pl: 'Może być jedno i drugie, a rozstrzygną trzy okrążenia.',
    de: 'Beides kann sein, und drei Runden zeigen es.',
    es: 'Puede ser cualquiera de los dos, y tres vueltas lo dicen.',
  },
  ifItStays: {
    en: 'If it still does that with a clean line and a gentle hand, measure the hot pressure as you come in',
    pl: 'Jeśli mimo czystej linii i łagodnej ręki robi to dalej, zmierz ciśnienie na gorąco zaraz po zjeździe',
    de: 'Macht es das auch mit sauberer Linie und sanfter Hand, miss den heißen Druck, sobald du reinkommst',
    es: 'Si lo sigue haciendo con buena trazada y mano suave, mide la presión en caliente nada más entrar',
  },
} satisfies Record<string, Texts>

/** The tire of the page, or that of the end with the problem on the latest ride. */
function tireMeant(records: RiderRecords, { category, id }: CoachQuestion, { end }: Symptom) {
  const tires = records.tires()
  // A symptom that names no end fits a tire of either wheel. The orientation is lowercased because
  // the end is written in lower case, as in 'front'.
  const isAtEnd = ({ orientation }: Tire) => !end || orientation?.toLowerCase() === end
  const own = category === 'tire' ? tires.find((tire) => tire.id === id) : undefined
  if (own && isAtEnd(own)) return own
  // Rides without a rear tire on record are passed over, even when the front is the one wanted.
  // Without a named end, the rear tire of the ride is taken.
  const [ride] = records.rides().filter(({ rearTireId }) => rearTireId)
  const fitted = end === 'front' ? ride?.frontTireId : ride?.rearTireId
  return tires.find((tire) => tire.id === fitted)
}

export function tireOrRider(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const { text, category } = asked
  // The verdict rests on the tires and on the rides they were used on, so both kinds of records
  // must be visible. A text of exactly the longest length still passes.
  if (text.length > longestUnderstood || !records.sees('tires') || !records.sees('sessions'))
    return undefined
  // This comes before the symptom is looked for, so it needs neither a symptom nor a skill.
  // Pressures are added only on the page of a tire that has laps; elsewhere the cause is told
  // without them.
  if (pressureOrDamping(asked)) {
    const own = records.tires().find(({ id }) => category === 'tire' && id === asked.id)
    const pressures = own && own.laps > 0 ? pressuresOf(records, formatter, own) : undefined
    return { kind: 'advice', answer: () => causeOfTears(formatter, pressures) }
  }
  const torn = category === 'tire' && asksPressureForTears(text) ? tornTireAdvice(text) : undefined
  if (torn) return { kind: 'advice', answer: () => torn(records, formatter, asked) }
  const symptom = namesTiresOrRider(plain(text)) ? symptomIn(text) : undefined
  // A skill that the rider names goes before the one that belongs to the symptom.
  const skill = symptom && (skillIn(text) ?? symptom.skill)
  const tire = skill && tireMeant(records, asked, symptom)
  if (!tire) return undefined
  const { say } = formatter
  const pressures = pressuresOf(records, formatter, tire)
  const { isWorn, left, pace } = tireState(records, tire)
  // Not being worn is not enough to clear the tire: what is left of it must be known, or its pace
  // must be clear. A known 0 counts as known, hence the comparison with undefined. With neither,
  // the verdict is that it can be either.
  const isGood = !isWorn && (left !== undefined || !!pace?.isClear)
  return {
    kind: 'advice',
    answer: () => ({
      head: `${say(isWorn ? texts.tire : isGood ? texts.rider : texts.either)} ${say(drillTexts[skill])}`,
      facts: [
        lifeText(records, tire, formatter),
        say(texts.ifItStays),
        // without any measured, only its name is left
        pressures !== plainly(tireName(tire)) && pressures,
      ],
    }),
  }
}
