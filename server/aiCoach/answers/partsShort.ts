/** What a list of spare parts tells besides: what those that are missing cost, and of which there are fewest. */

import type { SparePart } from '@/contract/spareParts'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { type Formatter, plainly } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { partTexts } from './partTexts'
import { bikeName } from './recordNames'
import { isShort, partList, priceToFill } from './stockAnswers'

/**
 * Answers what the missing spare parts cost and which parts are lowest in stock, for one
 * motorcycle or for all. Both start from the same selection of the shelf by motorcycle. The cost
 * answer then splits the short parts by whether they have a price and whether they are ordered,
 * and the answer about everything to be done wraps it with one more sentence. An empty selection
 * gets its own reply before anything is calculated.
 */
const texts = {
  toFill: {
    en: '{where}: what you are short of costs {amount}.',
    pl: '{where}: to, czego brakuje, kosztuje {amount}.',
    de: '{where}: Was dir fehlt, kostet {amount}.',
    es: '{where}: lo que te falta cuesta {amount}.',
  },
  onlyParts: {
    en: 'Those are the spare parts to buy: nothing else that is to be done has a price.',
    pl: 'To części zamienne do kupienia: reszta rzeczy do zrobienia nie ma ceny.',
    de: 'Das sind die Ersatzteile, die zu kaufen sind: Sonst hat nichts davon einen Preis.',
    es: 'Son los recambios por comprar: nada más de lo pendiente tiene precio.',
  },
  alreadyOrdered: {
    en: '{part}: {price}, already ordered',
    pl: '{part}: {price}, już zamówione',
    de: '{part}: {price}, schon bestellt',
    es: '{part}: {price}, ya pedido',
  },
  unpriced: {
    en: 'No price recorded: {parts}',
    pl: 'Bez zapisanej ceny: {parts}',
    de: 'Ohne eingetragenen Preis: {parts}',
    es: 'Sin precio anotado: {parts}',
  },
  all: {
    en: 'All motorcycles',
    pl: 'Wszystkie motocykle',
    de: 'Alle Motorräder',
    es: 'Todas las motos',
  },
  fewest: {
    en: '{where}, fewest on the shelf: {parts}.',
    pl: '{where}, najmniej w magazynie: {parts}.',
    de: '{where}, am wenigsten im Lager: {parts}.',
    es: '{where}, lo que menos queda en el almacén: {parts}.',
  },
} satisfies Record<string, Texts>

const whereOf = (records: RiderRecords, { say }: Formatter, bikeId?: string) =>
  bikeId ? bikeName(records.motorcycle(bikeId)) : say(texts.all)

/**
 * A part without a motorcycleId fits every motorcycle, so it stays in the selection whichever
 * bikeId is given. Without a bikeId the whole shelf is kept.
 */
const fitting = (records: RiderRecords, bikeId?: string) =>
  records.shelf().filter(({ motorcycleId }) => !bikeId || !motorcycleId || motorcycleId === bikeId)

/** What the parts cost that a motorcycle, or all of them, is short of; those on their way are told apart. */
export function priceOfMissing(
  records: RiderRecords,
  formatter: Formatter,
  bikeId?: string,
): Answer {
  const { say, list } = formatter
  const missing = fitting(records, bikeId).filter(isShort)
  const where = whereOf(records, formatter, bikeId)
  if (!missing.length) return { head: say(partTexts.enough) }
  // Only null means that no price is recorded; a price of 0 counts as known and stays in the sum.
  const priced = missing.filter(({ unitCost }) => unitCost !== null)
  const unpriced = missing.filter(({ unitCost }) => unitCost === null)
  const toBuy = priced.filter(({ status }) => status !== 'ORDERED')
  // This is false if every missing part has a price, and goes into the facts as such.
  const unknown =
    unpriced.length > 0 && say(texts.unpriced, { parts: list(unpriced.map(({ name }) => name)) })
  // Something is missing here, so if nothing is priced, there is at least one unpriced part and
  // the text is a string, never false.
  if (!priced.length) return { head: `${where}: ${unknown}` }
  // The price of a single part comes from the same function as the total, given a list of one, so
  // that lines and head are worked out alike.
  const priceText = (part: SparePart) => {
    const known = { part: part.name, price: priceToFill([part], formatter) }
    return part.status === 'ORDERED'
      ? say(texts.alreadyOrdered, known)
      : plainly(`${known.part}: ${known.price}`)
  }
  // The head counts what is still to be bought, and counts ordered parts only if all priced ones
  // are ordered. If part A takes 40 to fill and part B, already ordered, takes 25, the head says
  // 40 and the facts list both; with B alone it says 25.
  return {
    head: say(texts.toFill, {
      where,
      amount: priceToFill(toBuy.length ? toBuy : priced, formatter),
    }),
    facts: [...priced.map(priceText), unknown],
  }
}

/** "What does that cost?", of all that is to be done: only the parts to buy have a price. */
export function priceOfAllToDo(
  records: RiderRecords,
  formatter: Formatter,
  bikeId?: string,
): Answer {
  const parts = priceOfMissing(records, formatter, bikeId)
  // The facts are carried over unchanged; only the head gets the extra sentence.
  return { ...parts, head: `${parts.head} ${formatter.say(texts.onlyParts)}` }
}

/** The spare parts of which there are fewest. */
export function fewestOnShelf(
  records: RiderRecords,
  formatter: Formatter,
  bikeId?: string,
): Answer {
  const parts = fitting(records, bikeId)
  if (!parts.length) return { head: formatter.say(partTexts.empty) }
  // The empty shelf has to be handled before this, as Math.min without arguments gives Infinity.
  // Ties are all named: quantities 1, 1 and 4 yield two parts.
  const least = Math.min(...parts.map(({ quantity }) => quantity))
  const fewest = parts.filter(({ quantity }) => quantity === least)
  return {
    head: formatter.say(texts.fewest, {
      where: whereOf(records, formatter, bikeId),
      parts: partList(fewest, formatter),
    }),
  }
}
