/** How many tires the rider bought: "how many sets have I bought this year?" */

import type { Texts } from '../../lib/language'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'

const texts = {
  recorded: {
    en: 'In all, {count:tire} recorded ({wheels}). When you bought them is not recorded.',
    pl: 'Łącznie w zapisach: {count:tire} ({wheels}). Nie zapisano, kiedy je kupiono.',
    de: 'Insgesamt {count:tire} eingetragen ({wheels}). Wann du sie gekauft hast, ist nicht eingetragen.',
    es: 'En total, {count:tire} en tus registros ({wheels}). No está anotado cuándo los compraste.',
  },
  none: {
    en: 'No tire is recorded.',
    pl: 'Nie zapisano żadnej opony.',
    de: 'Kein Reifen ist eingetragen.',
    es: 'No hay ningún neumático anotado.',
  },
} satisfies Record<string, Texts>

/**
 * The order here is the order in the answer. The first of each pair is compared with a tire's
 * orientation, the second is what the rider reads.
 */
const wheels = [
  ['Front', garageTexts.front],
  ['Rear', garageTexts.rear],
  ['Universal', garageTexts.either],
] as const

/**
 * The question's scope is not read, so "this year" gets the same total as no period at all, and
 * the text says that the time of purchase is not recorded.
 */
export const tiresBought: FigureAnswering = (records, { say }) => {
  if (!records.sees('tires')) return { head: say(garageTexts.closed) }
  // Retired tires still count, only archived ones are left out.
  const tires = records.tires().filter(({ isArchived }) => !isArchived)
  const ofWheels = wheels.flatMap(([wheel, name]) => {
    const count = tires.filter(({ orientation }) => orientation === wheel).length
    // A wheel without tires adds nothing: two front tires and one rear give two entries. A tire
    // without an orientation is in the total but in no entry.
    return count ? `${say(name)}: ${count}` : []
  })
  return {
    head: tires.length
      ? say(texts.recorded, { count: tires.length, wheels: ofWheels.join(', ') })
      : say(texts.none),
  }
}
