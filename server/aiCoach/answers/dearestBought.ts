/** The dearest thing that was ever bought for a motorcycle, fitted or still on the shelf. */

import type { Texts } from '../../lib/language'
import { bikeMeant, pricesOfTires } from './costGroups'
import { partCurrency } from './costs'
import type { FigureAnswering } from './figureAnswers'
import { plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { bikeName, jobNames } from './recordNames'
import { spending } from './spendingAnswers'

/**
 * Finds the part with the highest price per piece for one motorcycle, among those fitted to it and
 * those on the shelf. Both sources are brought to the same shape of name, amount and currency,
 * then ranked in one list where each name counts once. The dearest job joins the head, while the
 * dearest tire and the next parts become facts. Without a motorcycle or any part with a price, the
 * question goes on to spending.
 */
const texts = {
  part: {
    en: '{bike}, of the parts fitted and on the shelf: {part} cost most, {price} each.',
    pl: '{bike}, z części założonych i w magazynie najdroższa: {part}, {price} za sztukę.',
    de: '{bike}, von den verbauten Teilen und denen im Lager am teuersten: {part}, {price} pro Stück.',
    es: '{bike}, de las piezas montadas y las del almacén, la más cara: {part}, {price} por unidad.',
  },
  fitted: {
    en: '{bike}, of the parts fitted: {part} cost most, {price} each.',
    pl: '{bike}, z założonych części najdroższa: {part}, {price} za sztukę.',
    de: '{bike}, von den verbauten Teilen am teuersten: {part}, {price} pro Stück.',
    es: '{bike}, de las piezas montadas, la más cara: {part}, {price} por unidad.',
  },
  work: {
    en: 'Dearest work: {job}, {price} without parts.',
    pl: 'Najdroższa praca: {job}, {price} bez części.',
    de: 'Teuerste Arbeit: {job}, {price} ohne Teile.',
    es: 'El trabajo más caro: {job}, {price} sin piezas.',
  },
  tires: {
    en: 'Tires are recorded for no motorcycle; the dearest cost {price}',
    pl: 'Opony nie są przypisane do motocykla; najdroższa kosztowała {price}',
    de: 'Reifen gehören in den Aufzeichnungen zu keinem Motorrad; der teuerste kostete {price}',
    es: 'Los neumáticos no están anotados por moto; el más caro costó {price}',
  },
} satisfies Record<string, Texts>

const mostBeside = 3

export const dearestBought: FigureAnswering = (records, formatter, scope) => {
  const { say, money, units } = formatter
  const id = bikeMeant(scope)
  // Checked ahead of the fallback to spending, so that a rider without access to maintenance gets
  // this reply whether or not a motorcycle is meant.
  if (!records.sees('maintenance')) return { head: say(garageTexts.closed) }
  if (!id) return spending(records, formatter, scope)
  const currencyOf = partCurrency(records, units.displayCurrency)
  // The cost of a use covers its whole quantity: 60 for 4 pieces ranks as 15. A quantity of 0 or
  // none divides by 1, which keeps Infinity out of the ranking.
  const fitted = records.partsUsed(id).map((use) => ({
    name: use.sparePart.name,
    amount: (use.cost ?? 0) / (use.quantity || 1),
    currency: currencyOf(use),
  }))
  // Parts assigned to no motorcycle count for the one asked about, too. Those used up, with a
  // quantity of 0, don't lie on the shelf any more.
  const onShelf = records
    .shelf()
    .filter(({ motorcycleId, quantity }) => quantity > 0 && (!motorcycleId || motorcycleId === id))
    .map(({ name, unitCost, currency }) => ({ name, amount: unitCost ?? 0, currency }))
  // "the dearest part I ever fitted" lies on no shelf
  const isOfFitted = scope.said.has('mounted') && !scope.said.has('bought')
  // A missing price became 0 above and is dropped here, so it can't be named as a price.
  const ranked = [...(isOfFitted ? [] : onShelf), ...fitted]
    .filter(({ amount }) => amount > 0)
    .toSorted((one, other) => other.amount - one.amount)
  // The list runs from the highest amount down, so the first entry of a name is its dearest: a
  // chain at 120 and again at 90 stays once, at 120.
  const [dearest, ...others] = ranked.filter(
    ({ name }, at) => ranked.findIndex((one) => one.name === name) === at,
  )
  if (!dearest) return spending(records, formatter, scope)
  const [job] = records
    .maintenanceOf(id)
    .filter(({ cost }) => cost)
    .toSorted((one, other) => (other.cost ?? 0) - (one.cost ?? 0))
  // Without access to tires the list is empty, tire is undefined, and its fact drops out.
  const [tire] = records.sees('tires')
    ? pricesOfTires(records).toSorted((one, other) => other.amount - one.amount)
    : []
  const bike = bikeName(records.motorcycle(id))
  const price = money(dearest.amount, dearest.currency)
  return {
    head: [
      say(isOfFitted ? texts.fitted : texts.part, { bike, part: dearest.name, price }),
      job && say(texts.work, { job: say(jobNames[job.type]), price: money(job.cost ?? 0) }),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      tire && say(texts.tires, { price: money(tire.amount, tire.currency) }),
      ...others
        .slice(0, mostBeside)
        .map(({ name, amount, currency }) => plainly(`${name}: ${money(amount, currency)}`)),
    ],
  }
}
