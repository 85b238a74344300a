/** "Which of my two bikes is cheaper to run?": one without recorded costs isn't the cheaper one. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { costsOfWork } from './costGroups'
import { sumText } from './costs'
import { bikeName } from './recordNames'
import { daysOf } from './sessionFigures'

/**
 * Compares what the rider's motorcycles cost in service and parts, and names the cheaper one.
 * cheaperBike first turns away messages that aren't this question, then adds up costs and riding
 * days for each motorcycle that isn't archived and sorts them by cost per day. The same object per
 * motorcycle fills the placeholders of the texts, so its keys bike, amount and days must match
 * them. If one of them has no costs, the head says that they can't be compared yet, and the facts
 * still list them all.
 */
const texts = {
  unknown: {
    en: 'They can’t be compared yet: for {bikes}, no costs are recorded.',
    pl: 'Nie da się ich jeszcze porównać, bo nie zapisano kosztów: {bikes}.',
    de: 'Das lässt sich noch nicht vergleichen: Für {bikes} sind keine Kosten eingetragen.',
    es: 'Aún no se pueden comparar: no hay gastos anotados de {bikes}.',
  },
  cheaper: {
    en: 'Cheaper in service and parts: {bike}, {amount} for {days:day} of riding.',
    pl: 'Taniej w serwisie i częściach: {bike}, {amount} na {days:day} jazdy.',
    de: 'Günstiger bei Wartung und Teilen: {bike}, {amount} für {days:day} Fahrt.',
    es: 'Más barata en mantenimiento y piezas: {bike}, {amount} por {days:day} de rodaje.',
  },
  known: {
    en: '{bike}: {amount} for service and parts, {days:day} ridden',
    pl: '{bike}: {amount} za serwis i części, {days:day} jazdy',
    de: '{bike}: {amount} für Wartung und Teile, {days:day} gefahren',
    es: '{bike}: {amount} en mantenimiento y piezas, {days:day} de rodaje',
  },
  unridden: {
    en: '{bike}: no costs and {days:day} of riding recorded',
    pl: '{bike}: bez zapisanych kosztów, {days:day} jazdy',
    de: '{bike}: keine Kosten, {days:day} Fahrt eingetragen',
    es: '{bike}: sin gastos anotados, {days:day} de rodaje',
  },
} satisfies Record<string, Texts>

const cheaper = anyOf([
  '(cheaper|cheapest|less expensive)|costs? (me )?(less|least)',
  '(billiger|gunstiger|am (billigsten|gunstigsten))\\w*|kostet (\\w+ )?(weniger|am wenigsten)',
  '(tansz\\w+|taniej|najtansz\\w+|najtaniej)|kosztuje (\\w+ )?(mniej|najmniej)',
  'mas (barata|economica)|cuesta (\\w+ )?menos|(sale|gasta) (\\w+ )?(mas barat[ao]|menos)',
])
/**
 * Up to four words may stand between: "which of my two bikes" has three. This and the pattern for
 * cheaper must both match.
 */
const whichBike = anyOf([
  '(which|what) (\\w+ ){0,4}(\\w*bikes?|motorcycles?|one|two)',
  'welche\\w* (\\w+ ){0,4}(motorrad\\w*|maschinen?|bikes?|beiden|zwei|mopp?eds?)',
  'ktor\\w+ (\\w+ ){0,4}(motocykl\\w*|moto\\w*|maszyn\\w*|dwoch)',
  '(cual|que) (\\w+ ){0,4}(motos?|dos)',
])
/** "Which of my bikes has the cheaper tires?" */
const ofOthers = ['tire', 'tires', 'event', 'part'] as const
/** No record holds these by the motorcycle, and a price per kilometre has its own answer. */
const otherwise = anyOf([
  'insur\\w*|fuel|petrol|buy|per',
  'versicher\\w*|sprit|benzin|kauf\\w*|pro|je',
  'ubezpiecz\\w*|paliw\\w*|benzyn\\w*|kup\\w*|(na|za) (km|kilometr|dzien)',
  'seguro|asegurar|gasolina|comprar|por (km|kilometro|dia)',
])

export function cheaperBike(
  records: RiderRecords,
  formatter: Formatter,
  text: string,
): Answer | undefined {
  // From here to the check of access, undefined means that this question isn't the one asked or
  // can't be answered from what may be seen.
  const said = plain(text)
  const topics = topicsIn(said)
  const isOfBikes = topics.has('bike') || topics.has('bikes')
  const isOfOthers = ofOthers.some((topic) => topics.has(topic))
  // Goes before the other checks, since "which bike is cheaper per kilometre" would pass them and
  // get a total where a rate was asked for.
  if (otherwise.test(said)) return undefined
  if (!isOfBikes || isOfOthers || !cheaper.test(said) || !whichBike.test(said)) return undefined
  if (!records.sees('motorcycles') || !records.sees('maintenance')) return undefined
  const { say, list, units } = formatter
  // Sorted by cost per riding day, not by the total: 600 over 10 days is 60 a day and comes before
  // 400 over 4 days, which is 100 a day. With no days the divisor is 1, which avoids a division by
  // zero and makes the whole sum count as one day.
  const bikes = records
    .motorcycles()
    .filter(({ isArchived }) => !isArchived)
    .map((bike) => {
      const asked = { scope: {}, bikeId: bike.id, currency: units.displayCurrency }
      const { parts, labour } = costsOfWork(records, asked)
      const costs = [...parts, ...labour]
      const days = daysOf(records.rides().filter((ride) => ride.motorcycleId === bike.id)).length
      // Kept as a number beside the worded amount, because the sorting and the test for missing
      // costs need it.
      const sum = costs.reduce((all, { amount }) => all + amount, 0)
      return { bike: bikeName(bike), amount: sumText(costs, formatter), days, sum }
    })
    .toSorted((one, other) => one.sum / (one.days || 1) - other.sum / (other.days || 1))
  // A single motorcycle, or none, leaves nothing to compare. It also guarantees that first exists
  // below.
  if (bikes.length < 2) return undefined
  // A sum of 0 is taken as not recorded. Such a motorcycle sorts to the front with 0 a day, so
  // without this check it would be named the cheaper one.
  const unknown = bikes.filter(({ sum }) => !sum).map(({ bike }) => bike)
  const [first] = bikes
  return {
    head: unknown.length ? say(texts.unknown, { bikes: list(unknown) }) : say(texts.cheaper, first),
    facts: bikes.map((one) => say(one.sum ? texts.known : texts.unridden, one)),
    isOfAll: true,
  }
}
