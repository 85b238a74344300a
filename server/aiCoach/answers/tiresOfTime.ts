/** How many tires were ridden in a time: "how many tires did I go through this year?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { words } from './answerParts'
import type { FigureAnswering } from './figureAnswers'
import { asSentence, type Formatter, plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { sumText } from './costs'
import { setsIn, wheelIn } from './ownedTires'
import { bikeName } from './recordNames'
import { tireName } from './tireRecords'

/**
 * Both exported answers start from tiresRidden, which turns the scope into rides and those rides
 * into tires. The texts ridden and sets open the count, together opens the price, and none serves
 * both when no tire is left. An extra placeholder value does no harm, so the count hands the same
 * values to either of its texts.
 */
const texts = {
  ridden: {
    en: '{when}: you rode on {count:tire} ({tires}).',
    pl: '{when}: {count:tire} w użyciu ({tires}).',
    de: '{when}: {count:tire} gefahren ({tires}).',
    es: '{when}: rodaste con {count:tire} ({tires}).',
  },
  sets: {
    en: '{when}: {sets:set} ridden ({tires}).',
    pl: '{when}: w użyciu {sets:set} ({tires}).',
    de: '{when}: {sets:set} gefahren ({tires}).',
    es: '{when}: has rodado con {sets:set} ({tires}).',
  },
  noneWorn: {
    en: 'None of these tires is marked as retired.',
    pl: 'Żadna z tych opon nie jest oznaczona jako zużyta.',
    de: 'Keiner dieser Reifen ist als ausgemustert markiert.',
    es: 'Ninguno de estos neumáticos está marcado como retirado.',
  },
  together: {
    en: '{when}, tires you rode on ({tires}): {amount} together.',
    pl: '{when}, opony w użyciu ({tires}): łącznie {amount}.',
    de: '{when}, gefahrene Reifen ({tires}): zusammen {amount}.',
    es: '{when}, neumáticos con los que rodaste ({tires}): {amount} en total.',
  },
  unpriced: {
    en: 'No price recorded: {tires}',
    pl: 'Bez zapisanej ceny: {tires}',
    de: 'Ohne eingetragenen Preis: {tires}',
    es: 'Sin precio anotado: {tires}',
  },
  none: {
    en: '{when}: no ride with tires is recorded.',
    pl: '{when}: brak zapisanych jazd z oponami.',
    de: '{when}: Keine Fahrt mit Reifen ist eingetragen.',
    es: '{when}: no hay ninguna rodada con neumáticos anotada.',
  },
} satisfies Record<string, Texts>

/** The tires that were ridden in the time and at the place that a question names. */
function tiresRidden(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { past, category, named, related, place, said } = scope
  // The motorcycle narrows the rides only if the question is about a motorcycle or names one; a
  // related id alone is not enough. Without a match, bike stays undefined and the rides of all
  // motorcycles pass.
  const bike = records
    .motorcycles()
    .find(({ id }) => (category === 'motorcycle' || named.motorcycle) && id === related.motorcycle)
  const isThere = said.has('here') || category === 'track'
  // Both ends of the time belong to it: a ride on the day past.from or past.to counts. Without a
  // time, rides of any day pass.
  const rides = records
    .rides()
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ motorcycleId }) => !bike || motorcycleId === bike.id)
    .filter(({ trackId }) => !isThere || trackId === place?.id)
  // A ride gives all its laps to its front tire and to its rear tire. After rides of 15 and 20
  // laps on front A and rear B, A has 35 and B has 35, so the laps of several tires must not be
  // added up as laps ridden.
  const lapsOn = (tire: string) =>
    rides
      .filter(({ frontTireId, rearTireId }) => frontTireId === tire || rearTireId === tire)
      .reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  const ridden = new Set(rides.flatMap(({ frontTireId, rearTireId }) => [frontTireId, rearTireId]))
  const wheel = wheelIn(said)
  // Without a wheel in the question, front and rear tires both pass. Neither isArchived nor the
  // status is looked at, so a retired tire still counts if it was ridden.
  const isMeant = ({ id, orientation }: Tire) => ridden.has(id) && (!wheel || orientation === wheel)
  const when = [
    bike && bikeName(bike),
    isThere && place?.name,
    past && dateRangeText(past, formatter),
  ]
    .filter(Boolean)
    .join(', ')
  return { when, tires: records.tires().filter(isMeant), lapsOn }
}

/**
 * The answers join tires to rides, so both kinds of records must be visible, and this is checked
 * before either is read.
 */
const isOpen = (records: RiderRecords) => records.sees('tires') && records.sees('sessions')

export const tiresOfTime: FigureAnswering = (records, formatter, scope) => {
  const { say, list, number } = formatter
  if (!isOpen(records)) return { head: say(garageTexts.closed) }
  const { when, tires, lapsOn } = tiresRidden(records, formatter, scope)
  if (!tires.length) return { head: say(texts.none, { when }) }
  const retired = tires.filter(({ status }) => status === 'Retired')
  const idsOf = (some: typeof tires) => list(some.map(({ uniqueID }) => uniqueID))
  // Zero makes the head speak of single tires. That happens when the question doesn't mention
  // sets, and also when setsIn finds none among these tires.
  const sets = scope.said.has('sets') ? setsIn(tires) : 0
  const known = { when, count: tires.length, sets, tires: idsOf(tires) }
  const worn = retired.length
    ? asSentence(say(garageTexts.andRetired, { tires: idsOf(retired) }))
    : say(texts.noneWorn)
  return {
    head: `${say(sets ? texts.sets : texts.ridden, known)} ${worn}`,
    rows: [
      [words.tire, words.laps].map((word) => say(word)),
      ...tires.map((tire) => [plainly(tireName(tire)), number(lapsOn(tire.id))]),
    ],
  }
}

/** What the tires cost that were ridden in some time, whenever they were bought. */
export const priceOfTiresRidden: FigureAnswering = (records, formatter, scope) => {
  const { say, list, money } = formatter
  if (!isOpen(records)) return { head: say(garageTexts.closed) }
  const { when, tires } = tiresRidden(records, formatter, scope)
  // A price of 0 counts as not recorded, just like a missing one, so each tire lands in exactly
  // one of the two lists.
  const priced = tires.filter(({ purchasePrice }) => purchasePrice)
  const unpriced = tires.filter(({ purchasePrice }) => !purchasePrice)
  const idsOf = (some: typeof tires) => list(some.map(({ uniqueID }) => uniqueID))
  const unknown = unpriced.length > 0 && say(texts.unpriced, { tires: idsOf(unpriced) })
  // No priced tire can mean two things: tires were ridden but none has a price, so unknown is
  // told, or no tire was ridden at all, so unknown is false and the text for none steps in.
  if (!priced.length) return { head: unknown || say(texts.none, { when }) }
  const costs = priced.map(({ purchasePrice, currency }) => ({
    amount: purchasePrice ?? 0,
    currency,
  }))
  return {
    head: [
      say(texts.together, { when, tires: idsOf(priced), amount: sumText(costs, formatter) }),
      unknown && `${unknown}.`,
    ]
      .filter(Boolean)
      .join(' '),
    facts: priced.map((tire) =>
      plainly(`${tireName(tire)}: ${money(tire.purchasePrice ?? 0, tire.currency)}`),
    ),
  }
}
