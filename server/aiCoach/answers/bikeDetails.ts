/** What is noted of a motorcycle's parts and of the motorcycle itself. */

import type { Motorcycle } from '@/contract/motorcycles'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { type Asked, saidIn } from './answerParts'
import { type Formatter, plainly } from '../formatter'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { anyOf } from '../questions/askingHow'
import { type Nuance, nuancesIn, type Topic } from '../questions/topics'

/**
 * Finds the details of a motorcycle that a question names, and puts each into words. The table
 * `details` links a name in four languages to the topic or nuance that reveals it and, where a
 * field exists, to a way to read it. `detailsAsked` picks rows from that table by the question,
 * and `detailText` fills one row in for one motorcycle. An empty field means different things: a
 * part counts as stock, while anything else is said not to be noted, as are rows without `read`.
 */
type Detail = {
  name: Texts
  topic?: Topic
  nuance?: Nuance
  /** Missing for what no record holds. */
  read?: (motorcycle: Motorcycle) => string | number | null | undefined
  isPart?: true
}

/**
 * Marks the row as a part, which lets `detailText` take an empty field for the standard part.
 */
const part = (
  name: Texts,
  asked: Pick<Detail, 'topic' | 'nuance'>,
  read: Detail['read'],
): Detail => ({ name, ...asked, read, isPart: true })

/**
 * Just the exact lower-case word counts, besides an empty or missing value.
 */
export const isStock = (value: string | undefined) => !value || value === 'stock'

/** Make and model, of which riders often enter one. */
const suspensionOf = (make: string | undefined, model: string | undefined) =>
  [make, model].filter((text) => !isStock(text)).join(' ')

/**
 * Rows are picked by filtering, so this order is also the order of the details returned.
 */
export const details: Detail[] = [
  part(
    { en: 'exhaust', pl: 'wydech', de: 'Auspuff', es: 'escape' },
    { nuance: 'exhaust' },
    ({ exhaustSystem }) => exhaustSystem,
  ),
  part(
    { en: 'ECU', pl: 'sterownik', de: 'Steuergerät', es: 'centralita' },
    { nuance: 'ecu' },
    ({ ecu }) => ecu,
  ),
  part(
    { en: 'throttle', pl: 'manetka gazu', de: 'Gasgriff', es: 'acelerador' },
    { nuance: 'throttleGrip' },
    ({ throttle }) => throttle,
  ),
  part(
    { en: 'calipers', pl: 'zaciski', de: 'Bremssättel', es: 'pinzas' },
    { nuance: 'caliper' },
    ({ brakeCalipers }) => brakeCalipers,
  ),
  part(
    { en: 'brake pads', pl: 'klocki', de: 'Bremsbeläge', es: 'pastillas' },
    { topic: 'brakePads' },
    ({ brakePads }) => brakePads,
  ),
  part(
    { en: 'chain', pl: 'łańcuch', de: 'Kette', es: 'cadena' },
    { topic: 'chain' },
    ({ chain }) => chain,
  ),
  part(
    { en: 'fork', pl: 'widelec', de: 'Gabel', es: 'horquilla' },
    { nuance: 'fork' },
    ({ frontSuspensionMake, frontSuspensionModel }) =>
      suspensionOf(frontSuspensionMake, frontSuspensionModel),
  ),
  part(
    { en: 'shock', pl: 'amortyzator', de: 'Federbein', es: 'amortiguador' },
    { nuance: 'shock' },
    ({ rearSuspensionMake, rearSuspensionModel }) =>
      suspensionOf(rearSuspensionMake, rearSuspensionModel),
  ),
  {
    name: { en: 'model year', pl: 'rocznik', de: 'Baujahr', es: 'año' },
    nuance: 'modelYear',
    read: ({ productionYear }) => productionYear,
  },
  {
    name: {
      en: 'what it would sell for',
      pl: 'cena, za którą można go sprzedać',
      de: 'was es beim Verkauf bringt',
      es: 'cuánto darían por ella',
    },
    nuance: 'resale',
  },
  {
    name: {
      en: 'day and price of purchase',
      pl: 'dzień i cena zakupu',
      de: 'Kauftag und Kaufpreis',
      es: 'día y precio de compra',
    },
    nuance: 'bikePurchase',
    topic: 'bought',
  },
]

/**
 * A fork with make and model both "stock" is read as an empty text and told as stock. A missing
 * model year isn't a part, so it is told as not noted.
 */
export function detailText(detail: Detail, motorcycle: Motorcycle, { say }: Formatter) {
  const value = detail.read?.(motorcycle)
  const isAsBuilt = detail.isPart && isStock(String(value ?? ''))
  const text = isAsBuilt ? say(texts.stock) : value ? plainly(value) : say(texts.notNoted)
  return `${say(detail.name)}: ${text}`
}

/**
 * Nuances already found for the scope take precedence; the text is searched only without a scope.
 */
export const nuancesOf = ({ scope, text }: Asked) => scope?.nuances ?? nuancesIn(text)

/**
 * Tested on plain text, hence "compre" without its accent.
 */
const buying = anyOf([
  'buy|bought|purchased?',
  '(ge)?kauft?e?|angeschafft',
  'kupil\\w*|kupion\\w*|nabyl\\w*',
  'compre|compramos|comprad[oa]|adquiri',
])

/** The details that a question names: "is the exhaust the standard one?" */
export function detailsAsked(asked: Asked) {
  const said = saidIn(asked)
  const nuances = nuancesOf(asked)
  // "in which year did I buy it?" asks for no model year
  if (buying.test(plain(asked.text)) && (nuances.has('modelYear') || nuances.has('age')))
    return details.filter(({ nuance }) => nuance === 'bikePurchase')
  // "How old is it?" leads to the model year, and age also stops the topic `bought` from adding
  // the purchase.
  const named = details.filter(
    ({ topic, nuance }) =>
      (topic && said.has(topic) && !(topic === 'bought' && nuances.has('age'))) ||
      (nuance && nuances.has(nuance)) ||
      (nuance === 'modelYear' && nuances.has('age')),
  )
  // "Suspension" brings fork and shock only if nothing more exact was named: with "fork" in the
  // question, the shock stays out.
  if (named.length || !said.has('suspension')) return named
  return details.filter(({ nuance }) => nuance === 'fork' || nuance === 'shock')
}
