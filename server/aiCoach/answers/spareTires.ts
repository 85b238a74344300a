/** What the rider could put on in place of a tire. */

import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import { amountTexts } from './amountTexts'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { tireName, tireOf } from './tireRecords'

const texts = {
  spares: {
    en: 'Instead of {tire} you have: {tires}.',
    pl: 'Zamiast {tire} masz: {tires}.',
    de: 'Statt {tire} hast du: {tires}.',
    es: 'En lugar de {tire} tienes: {tires}.',
  },
  none: {
    en: '{tire}: you have no other tire of its kind for this wheel.',
    pl: '{tire}: nie masz innej opony tego rodzaju na to koło.',
    de: '{tire}: Du hast keinen anderen Reifen dieser Art für dieses Rad.',
    es: '{tire}: no tienes otro neumático de su tipo para esta rueda.',
  },
} satisfies Record<string, Texts>

/** The others of its kind for the same wheel, the freshest first. */
export const spareTires: FigureAnswering = (records, { say, list }, { id }) => {
  const tire = tireOf(records, id)
  const spares = records
    .tires()
    .filter((one) => one.id !== id && one.status !== 'Retired' && !one.isArchived)
    .filter((one) => one.orientation === tire.orientation && isRainTire(one) === isRainTire(tire))
    .toSorted((one, other) => one.laps - other.laps)
  const tires = spares.map((one) => {
    const use = one.laps ? say(amountTexts.onlyLaps, { amount: one.laps }) : say(garageTexts.isNew)
    return `${tireName(one)}: ${use}`
  })
  return {
    head: say(tires.length ? texts.spares : texts.none, {
      tire: tireName(tire),
      tires: list(tires),
    }),
  }
}
