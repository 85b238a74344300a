/** Who sells the rider his spare parts, as far as they are noted with them. */

import type { SparePart } from '@/contract/spareParts'
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { isOfKinds, partKindsOf } from './partAnswers'
import { partTexts } from './partTexts'
import { groupsOf } from './sessionFigures'

/**
 * Tells who supplies the rider's spare parts, read from the supplier noted with each part on the
 * shelf. A question is first recognised by its words and by the scope, so that tires, bikes,
 * events and fuel stay with other answers. Both answers then stop early if the records do not show
 * spare parts, and both group the shelf by supplier through the same helper, one with prices and
 * one without.
 */
const texts = {
  noted: {
    en: 'The only suppliers noted with your spare parts: {suppliers}.',
    pl: 'Dostawcy zapisani przy Twoich częściach: tylko {suppliers}.',
    de: 'Als Lieferant ist bei deinen Ersatzteilen nur eingetragen: {suppliers}.',
    es: 'Los únicos proveedores anotados en tus recambios: {suppliers}.',
  },
  none: {
    en: 'No supplier is noted with your spare parts.',
    pl: 'Przy żadnej z Twoich części nie zapisano dostawcy.',
    de: 'Bei deinen Ersatzteilen ist kein Lieferant eingetragen.',
    es: 'En tus recambios no hay anotado ningún proveedor.',
  },
  noneOf: {
    en: '{part}: no supplier is noted.',
    pl: '{part}: nie zapisano dostawcy.',
    de: '{part}: Kein Lieferant ist eingetragen.',
    es: '{part}: no hay anotado ningún proveedor.',
  },
  noAmount: {
    en: 'How much you have bought from a supplier is not recorded.',
    pl: 'Nie zapisano, za ile kupiono u którego dostawcy.',
    de: 'Wie viel du bei einem Lieferanten gekauft hast, ist nicht eingetragen.',
    es: 'No está anotado cuánto has comprado a cada proveedor.',
  },
} satisfies Record<string, Texts>

/**
 * The patterns have no accents and rest on stems, so "lieferant\\w*" also takes "lieferanten". A
 * new pattern needs the same plain spelling, or it can not match.
 */
const supplier = anyOf([
  'suppliers?|vendors?|(which|what) (shop|store|dealer)|who (\\w+ )?(sells|supplies|sold)|(where|who) (do|did|can|should) i (\\w+ )?(buy|get|order) (\\w+ ){0,5}(from|parts?|spares?|them|those)|where (do|did) i (\\w+ )?(buy|order)',
  'lieferant\\w*|welche[rmn]? (laden|shop|geschaft)|(teile)?handler|wer (liefert|verkauft)|(wo|bei wem|woher) (\\w+ )?(kauf|bestell|bezieh|krieg|bekomm)\\w* (ich|i)|(wo|bei wem|woher) (hab|habe|hob) ich (\\w+ ){1,5}(gekauft|bestellt|her)',
  'dostawc\\w*|(ktory|ktorym|jaki|jakim) sklep\\w*|kto (mi )?(sprzedaje|dostarcza)|(gdzie|u kogo|od kogo|skad) (\\w+ ){0,3}(kupuj|zamawia|kupil|zamowil|bior)\\w*',
  'proveedor\\w*|que tienda|quien me (vende|surte|suministra|trae)|(donde|a quien) (\\w+ ){0,3}(compr|pid|pedi|encarg)\\w*',
])

/** "Where did I buy this tire?" is answered on its page. */
const ofOthers: Topic[] = ['tire', 'tires', 'bike', 'event', 'fuel']

/** "Which shop do I get my parts from?", given in plain letters */
export const asksSupplier = (text: string) => supplier.test(text)

/**
 * Words like "who sells" are not enough: the question must also name a part, the stock or oil, or
 * a kind of part that is found in its topics and nuances.
 */
export const isOfSuppliers = ({ category, said, nuances }: Scope, text: string) =>
  asksSupplier(text) &&
  category !== 'tire' &&
  !ofOthers.some((topic) => said.has(topic)) &&
  ((['part', 'stock', 'oil'] as const).some((topic) => said.has(topic)) ||
    partKindsOf({ said, nuances }).length > 0)

/** "Pit Box (rear stand bobbins: 18 EUR each)" */
function suppliersOf(parts: SparePart[], { say, list, money }: Formatter, isPriced = false) {
  // The price is added only on request and only if a cost is noted. The test is for null, so a
  // cost of 0 still shows as a price.
  const textOf = ({ name, unitCost, currency }: SparePart) =>
    isPriced && unitCost !== null
      ? `${name}: ${say(partTexts.each, { price: money(unitCost, currency) })}`
      : name
  // Suppliers are grouped by their trimmed name, so "Pit Box " and "Pit Box" are one. Parts
  // without a supplier gather under the empty name, which the filter then drops.
  return list(
    [...groupsOf(parts, (one) => one.supplier?.trim() ?? '')]
      .filter(([name]) => name)
      .map(([name, sold]) => `${name} (${sold.map(textOf).join(', ')})`),
  )
}

/** Who supplies the parts that a question names, or any. */
export const suppliers: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  if (!records.sees('spareParts')) return { head: say(garageTexts.closed) }
  const shelf = records.shelf()
  const kinds = partKindsOf(scope)
  // Without a kind in the question nothing counts as asked for, and the answer is about the whole
  // shelf. The same happens if a kind is named but no part on the shelf is of it.
  const asked = kinds.length ? shelf.filter(({ name }) => isOfKinds(name, kinds)) : []
  const noted = suppliersOf(shelf, formatter)
  const all = noted ? say(texts.noted, { suppliers: noted }) : say(texts.none)
  if (!asked.length) return { head: all }
  // Several entries may share a name. Each name gets one sentence, and the filter below collects
  // the suppliers of all its entries: pads noted with two shops name both.
  const names = [...new Set(asked.map(({ name }) => name))]
  return {
    head: names
      .map((part) => {
        const known = suppliersOf(
          asked.filter(({ name }) => name === part),
          formatter,
        )
        return known ? `${plainly(known)}.` : say(texts.noneOf, { part })
      })
      .join(' '),
    facts: [all],
  }
}

/** "How much did I buy from them?" */
export const boughtFromSuppliers: FigureAnswering = (records, formatter) => {
  const { say } = formatter
  if (!records.sees('spareParts')) return { head: say(garageTexts.closed) }
  // What was bought is not recorded, so the nearest figure is given as a fact: the suppliers with
  // the unit price of their parts, where one is noted.
  const noted = suppliersOf(records.shelf(), formatter, true)
  return { head: say(texts.noAmount), facts: [plainly(noted)] }
}
