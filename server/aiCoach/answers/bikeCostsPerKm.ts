/** Which motorcycle costs less for each kilometre; nothing is compared unless both have costs and rides. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { plainly, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { costsOfWork } from './costGroups'
import { sumText } from './costs'
import { bikeName } from './recordNames'
import { sumOf } from './rideSums'

/**
 * Works out what each motorcycle costs per recorded kilometre and names the cheapest. The message
 * must fit three patterns at once, for the motorcycle, the price and the kilometre, and the
 * rider's maintenance and sessions must both be visible; otherwise there is no answer. Costs and
 * rides are then gathered for each motorcycle, and those lacking either are set apart. One such
 * motorcycle is enough to withhold the verdict, while the rates that are known are still told.
 */
const texts = {
  cheapest: {
    en: 'Cheapest per km: {bike}.',
    pl: 'Najtaniej za km: {bike}.',
    de: 'Am günstigsten pro km: {bike}.',
    es: 'La más barata por km: {bike}.',
  },
  notCompared: {
    en: 'That can’t be compared: costs and kilometres are not both recorded for {bikes}.',
    pl: 'Tego nie da się porównać, bo brakuje zapisanych kosztów albo kilometrów: {bikes}.',
    de: 'Das lässt sich nicht vergleichen, es fehlen eingetragene Kosten oder Kilometer: {bikes}.',
    es: 'No se puede comparar, faltan costes o kilómetros anotados: {bikes}.',
  },
  rate: {
    en: '{bike}: {amount} for work and parts over {distance} of recorded riding, {rate} per km.',
    pl: '{bike}: {amount} za robociznę i części na {distance} zapisanej jazdy, {rate} za km.',
    de: '{bike}: {amount} für Arbeit und Teile auf {distance} eingetragener Fahrt, {rate} pro km.',
    es: '{bike}: {amount} en mano de obra y piezas para {distance} rodados anotados, {rate} por km.',
  },
} satisfies Record<string, Texts>

/**
 * The words have no accents, as in "gunstig", because they are tested on the message after
 * `plain`.
 */
const cheaper = anyOf([
  'cheaper|dearer|pricier|cheapest|dearest|(?:more|less|most|least) expensive|costs? (?:me )?(?:more|less)',
  '(?:billig|gunstig|teur|teuer)\\w*|kostet (?:\\w+ ){0,2}(?:mehr|weniger)',
  'tans\\w+|taniej|drozs\\w+|drozej|kosztuje (?:\\w+ )?(?:wiecej|mniej)',
  'mas (?:barat|car)[oa]|(?:cuesta|sale|gasta) (?:\\w+ )?(?:mas|menos)',
])
/**
 * English takes a mile, too, but the rate is still given per kilometre.
 */
const perKm = anyOf([
  '(?:per|a|each|every) (?:km|kilomet\\w+|mile)',
  '(?:pro|je|am) (?:km|kilometer)',
  '(?:za|na) (?:km|kilometr\\w*)',
  '(?:por|el|cada) (?:km|kilometro)',
])
/**
 * The leading \w* lets "which superbike" and "which motorbike" fit.
 */
const whichBike = anyOf([
  '(?:which|what) (?:of my )?(?:\\w*bikes?|motorcycles?|machines?)',
  'welche[rsnm]? (?:\\w+ )?(?:motorrad|motorrader\\w*|bikes?|maschinen?|mopp?eds?|toff)',
  '(?:ktor|jak)\\w+ (?:\\w+ )?(?:moto\\w*|maszyn\\w*)',
  '(?:que|q|cual)(?: de (?:mis|las))?(?: \\w+)? motos?',
])

/** "Which bike is cheaper per kilometre?" */
export function bikeCostsPerKm(
  records: RiderRecords,
  formatter: Formatter,
  message: string,
): Answer | undefined {
  const text = plain(message)
  const isAsked = whichBike.test(text) && cheaper.test(text) && perKm.test(text)
  if (!isAsked || !records.sees('maintenance') || !records.sees('sessions')) return undefined
  const { say, list, units } = formatter
  // Costs are requested with an empty scope and rides are filtered by motorcycle only. A period
  // set for just one of them would distort the rate.
  const bikes = records.motorcycles().map((bike) => {
    const currency = units.displayCurrency
    const { parts, labour } = costsOfWork(records, { scope: {}, bikeId: bike.id, currency })
    const costs = [...parts, ...labour]
    const rides = records.rides().filter(({ motorcycleId }) => motorcycleId === bike.id)
    const { metres, distance } = sumOf(rides, formatter)
    // Each cost is divided by itself and keeps its currency for `sumText`: 240 over 1,200,000
    // metres is 240 / 1200, so 0.20 per km. With no metres this gives no finite number, which
    // `isKnown` keeps away from the sorting.
    const rates = costs.map((cost) => ({ ...cost, amount: cost.amount / (metres / 1000) }))
    const rate = rates.reduce((sum, { amount }) => sum + amount, 0)
    return { name: plainly(bikeName(bike)), costs, metres, distance, rates, rate }
  })
  if (bikes.length < 2) return undefined
  // Without costs the rate would be 0, and the motorcycle would win as the cheapest.
  const isKnown = ({ costs, metres }: (typeof bikes)[number]) => costs.length > 0 && metres > 0
  // The lowest rate comes first; on a tie, the order of the records decides.
  const known = bikes.filter(isKnown).toSorted((one, other) => one.rate - other.rate)
  const others = bikes.filter((bike) => !isKnown(bike)).map(({ name }) => name)
  const told = known.map(({ name, costs, distance, rates }) =>
    say(texts.rate, {
      bike: name,
      amount: sumText(costs, formatter),
      distance,
      rate: sumText(rates, formatter),
    }),
  )
  // If `others` is empty, `known` holds every motorcycle, and there are two or more, so its first
  // entry exists.
  const verdict = others.length
    ? say(texts.notCompared, { bikes: list(others) })
    : say(texts.cheapest, { bike: known[0]!.name })
  return { head: [verdict, ...told].join(' ') }
}
