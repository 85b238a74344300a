/** What the rider could put on in place of a tire. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import { amountTexts } from './amountTexts'
import type { FigureAnswering } from './figureAnswers'
import type { Formatter } from '../formatter'
import { garageTexts } from './garageTexts'
import { tireName, tireOf } from './tireRecords'
import type { RiderRecords } from '../riderRecords'

/**
 * Answers which other tires the rider could mount in place of a given one. sparesFor filters the
 * rider's tires, sorts them and words the sentence, or returns undefined when nothing is left.
 * spareTires finds the tire by its id and turns that undefined into the sentence that there is no
 * other. withUse words each tire, so one without laps reads as new instead of showing a count.
 */
const texts = {
  spares: {
    en: 'Instead of {tire} you have: {tires}.',
    pl: 'Zamiast {tire} masz: {tires}.',
    de: 'Statt {tire} hast du: {tires}.',
    es: 'En lugar de {tire} tienes: {tires}.',
  },
  riddenLast: {
    en: 'ridden last',
    pl: 'ostatnio w użyciu',
    de: 'zuletzt gefahren',
    es: 'el último usado',
  },
  none: {
    en: '{tire}: you have no other tire of its kind for this wheel.',
    pl: '{tire}: nie masz innej opony tego rodzaju na to koło.',
    de: '{tire}: Du hast keinen anderen Reifen dieser Art für dieses Rad.',
    es: '{tire}: no tienes otro neumático de su tipo para esta rueda.',
  },
} satisfies Record<string, Texts>

/** "Torvik Apex GP (F3): 33 laps" */
export const withUse = (tire: Tire, { say }: Formatter) =>
  `${tireName(tire)}: ${tire.laps ? say(amountTexts.onlyLaps, { amount: tire.laps }) : say(garageTexts.isNew)}`

/** The others of its kind for the same wheel, the freshest first; undefined if there are none. */
export function sparesFor(records: RiderRecords, formatter: Formatter, tire: Tire) {
  const { say, list } = formatter
  // Takes the first ride that names a tire at either end, so rides without tire ids are skipped.
  // If there is none, isOn is false for every tire.
  const last = records.rides().find((ride) => ride.frontTireId ?? ride.rearTireId)
  const isOn = (one: Tire) => one.id === last?.frontTireId || one.id === last?.rearTireId
  // Slicks and rain tires are never offered for each other, nor front for rear. Fewer laps come
  // first: 0, then 12, then 33.
  const spares = records
    .tires()
    .filter((one) => one.id !== tire.id && one.status !== 'Retired' && !one.isArchived)
    .filter((one) => one.orientation === tire.orientation && isRainTire(one) === isRainTire(tire))
    .toSorted((one, other) => one.laps - other.laps)
  const tires = spares.map((one) =>
    [withUse(one, formatter), isOn(one) && say(texts.riddenLast)].filter(Boolean).join(', '),
  )
  // Undefined, not an empty sentence, lets the caller choose its own wording with ??.
  return tires.length ? say(texts.spares, { tire: tireName(tire), tires: list(tires) }) : undefined
}

export const spareTires: FigureAnswering = (records, formatter, { id }) => {
  const tire = tireOf(records, id)
  return {
    head:
      sparesFor(records, formatter, tire) ?? formatter.say(texts.none, { tire: tireName(tire) }),
  }
}
