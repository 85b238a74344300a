/** What all of the rider's tires cost for each day, lap or kilometre: "what do tires cost me per track day?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { ofMoney } from '../questions/ofMoney'
import { type Rate, rateOfPrice } from '../questions/rates'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { pricesOfTires } from './costGroups'
import { perRide } from './costRates'
import { sumText } from './costs'
import { isOfAll } from './eventPrices'
import { garageTexts } from './garageTexts'
import type { Scope } from '../questions/scope'

const texts = {
  tiresAlone: {
    en: 'Tires alone',
    pl: 'Same opony',
    de: 'Nur die Reifen',
    es: 'Solo los neumáticos',
  },
  set: {
    en: 'A set of front and rear, {name}: {price}',
    pl: 'Komplet, przód i tył, {name}: {price}',
    de: 'Ein Satz aus Vorder- und Hinterreifen, {name}: {price}',
    es: 'Un juego, delantero y trasero, {name}: {price}',
  },
} satisfies Record<string, Texts>

const ofTires: Topic[] = ['tire', 'tires', 'sets']
const otherCosts: Topic[] = ['service', 'part', 'stock', 'oil', 'pressure', 'bike', 'fuel']

/** Of what the price of all tires is asked, if a question names no other cost. */
export function rateOfTires(scope: Scope, text: string): Rate | undefined {
  const { said, named, category } = scope
  // "everything with tires" is more than tires
  if (isOfAll(scope)) return undefined
  const isOfTires = ofTires.some((topic) => said.has(topic)) && !named.tire && category !== 'tire'
  const isOfMoney = ofMoney.some((topic) => said.has(topic)) || said.has('charged')
  return isOfTires && !otherCosts.some((topic) => said.has(topic)) && !namesFees.test(text)
    ? (rateOfPrice(text) ?? (isOfMoney && said.has('rate') && said.has('lap') ? 'lap' : undefined))
    : undefined
}

/** "Tires and entry fees" are more than tires. */
const namesFees =
  /\b(fees?|entry|entries|startgeld\w*|nenngeld\w*|gebuhr\w*|wpisow\w*|oplat\w*|inscripci\w*|cuotas?)\b/

/** The price of a front and a rear tire of the same make, once for each price. */
function sets(records: RiderRecords, { say, money }: Formatter, own?: Tire) {
  const tires = records
    .tires()
    .filter(({ isArchived, purchasePrice }) => !isArchived && purchasePrice)
    .filter((one) => !own || (one.make === own.make && one.model === own.model))
  const isPartner = (front: Tire, rear: Tire) =>
    rear.orientation === 'Rear' &&
    front.make === rear.make &&
    front.model === rear.model &&
    front.compound === rear.compound &&
    front.currency === rear.currency
  const texted = tires
    .filter(({ orientation }) => orientation === 'Front')
    .toSorted((one, other) => Number(isRainTire(one)) - Number(isRainTire(other)))
    .flatMap((front) => {
      const rear = tires.find((one) => isPartner(front, one))
      const price = (front.purchasePrice ?? 0) + (rear?.purchasePrice ?? 0)
      const name = `${front.make} ${front.model}`
      return rear ? say(texts.set, { name, price: money(price, front.currency) }) : []
    })
  return [...new Set(texted)]
}

const oneSet = anyOf([
  '(a|one|new|full|whole|per|two|\\d) (\\w+ )?sets?',
  '(ein|pro|neuer|ganzer|kompletter|zwei|\\d) (\\w+ )?(reifen)?satze?',
  'komplet\\w*',
  '(un|el|cada|otro|dos|\\d) juegos?',
])

/** "What does a set of tires cost?" On the page of a tire, its own set is meant. */
export function priceOfSet(
  records: RiderRecords,
  formatter: Formatter,
  { said, category, id }: Scope,
  text: string,
): Answer | undefined {
  // "two sets of soft for 790 euros"
  const isOfTires =
    category === 'tire' || said.has('compounds') || ofTires.some((topic) => said.has(topic))
  const isOfMoney = ofMoney.some((topic) => said.has(topic))
  const isOfOthers = otherCosts.some((topic) => said.has(topic)) || said.has('lap')
  if (!isOfTires || !isOfMoney || isOfOthers || !oneSet.test(text)) return undefined
  const own = records.tires().find((one) => category === 'tire' && one.id === id)
  const [first, ...others] = sets(records, formatter, own)
  return first ? { head: `${first}.`, facts: others, isOfAll: true } : undefined
}

export function tiresPerRide(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  rate: Rate,
): Answer | undefined {
  const costs = pricesOfTires(records)
  if (!costs.length) return { head: formatter.say(garageTexts.noTirePrice) }
  const told = perRide(records, formatter, {
    // nobody knows when tires were bought, so all riding counts
    scope: {
      ...scope,
      past: undefined,
      said: new Set(rate === 'lap' ? ['lap'] : []),
      nuances: new Set(rate === 'day' ? ['perDay'] : rate === 'km' ? ['perKm'] : []),
    },
    where: formatter.say(texts.tiresAlone),
    costs,
  })
  const count = records.tires().filter((one) => !one.isArchived && one.purchasePrice).length
  const sum = formatter.say(garageTexts.onTires, {
    tires: count,
    amount: sumText(costs, formatter),
  })
  return told ? { head: told, facts: [sum, ...sets(records, formatter)], isOfAll: true } : undefined
}
