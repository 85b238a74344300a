/** What most of the money went to. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { bikeMeant, costsOfWork, dearestWork, namesTires, pricesOfEvents } from './costGroups'
import { dearestKind } from './costKinds'
import { type Cost, sumText } from './costs'
import { pricesOf } from './eventPrices'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { partKindsOf } from './partAnswers'
import { bikeName } from './recordNames'
import { spending } from './spendingAnswers'

/**
 * Recognizes questions about the highest or lowest cost, and answers them. The asks functions test
 * the wording of a message, and asksOtherItem returns the answering function itself for a short
 * follow-up. dearestShare hands tires and events to other answers, then looks for the dearest
 * work, and compares work with events if neither a motorcycle, a single day nor a topic of work
 * narrows the question. cheapestItemPaid runs the same search for work with the opposite nuance.
 */
const texts = {
  onEvents: {
    en: '{where}: most of it went on track days, {amount}.',
    pl: '{where}: najwięcej poszło na dni torowe, {amount}.',
    de: '{where}: Das meiste ging für Fahrtage drauf, {amount}.',
    es: '{where}: la mayor parte se fue en días de circuito, {amount}.',
  },
  onWork: {
    en: '{where}: most of it went on parts and maintenance, {amount}.',
    pl: '{where}: najwięcej poszło na części i serwis, {amount}.',
    de: '{where}: Das meiste ging für Teile und Wartung drauf, {amount}.',
    es: '{where}: la mayor parte se fue en piezas y mantenimiento, {amount}.',
  },
  nothing: {
    en: '{where}: no costs are recorded, so none of them is the highest.',
    pl: '{where}: brak zapisanych kosztów, więc żaden nie jest największy.',
    de: '{where}: Keine Kosten sind eingetragen, also gibt es auch keinen größten Posten.',
    es: '{where}: no hay gastos anotados, así que ninguno es el mayor.',
  },
} satisfies Record<string, Texts>

/**
 * Covers "what did most of it go on" as well as bare follow-ups such as "most on what". The words
 * are without accents, since asksWhatMost passes the message through plain() first.
 */
const whatMost = anyOf([
  '(what|where) (did|does|has|have|was) (\\w+ ){0,4}(most|bulk|biggest (part|share|chunk))( \\w+){0,5} (go|gone|went|on|to|for|into)',
  'what (\\w+ )?(most|bulk) (\\w+ ){0,4}(go|went|spent) (on|to|for|into)',
  'what (was|were|is|s|made up) (the )?(most|bulk|biggest (part|share|chunk|bit)) of (it|that|this)|what (was|is|s) the biggest (part|share|chunk|bit)',
  'what (\\w+ )?(cost|costs|costed) (me |us )?(the )?most',
  'was (\\w+ ){0,5}(am meisten|das meiste) (\\w+ )?gekostet',
  'co (\\w+ ){0,5}(najwiecej (\\w+ )?kosztowal\\w*|kosztowal\\w* (\\w+ )?najwiecej)',
  'que (\\w+ ){0,5}((costo|costado|salido) mas|mas (\\w+ ){0,2}(costo|costado|salido))',
  '(wofur|fur was|in was|wo|wohin) (\\w+ ){0,5}(am meisten|das meiste|meiste)',
  'most( of (it|that))? (on|for) what',
  '(das|des|am) (meiste|meisten) (\\w+ )?(wofur|fur was|wohin|in was)',
  'najwiecej (\\w+ )?(na co|w co)',
  '(lo que mas|lo mas|la mayor parte) (en|a) que',
  '(na co|gdzie|w co) (\\w+ ){0,4}najwiecej',
  '(en|a) que (\\w+ ){0,5}(mas|mayor parte|mayoria)',
])

/**
 * The brackets belong to the string, so that its alternatives stay together when it is put into a
 * longer pattern.
 */
const item =
  '(cost item|cost|expense|bill|item|job|repair|kostenpunkt|kostenposten|posten|ausgabe|rechnung|reparatur|koszt|wydatek|rachunek|naprawa|gasto|coste|partida|factura|reparacion)'
/**
 * These are bare alternatives without brackets around them. Each pattern that uses one has to
 * bracket it, or its "|" would split the whole pattern.
 */
const [highest, lowest] = [
  'highest|biggest|dearest|most expensive|hochste[rn]?|grosste[rn]?|teuerste[rn]?|najwyzsz\\w+|najwieksz\\w+|najdrozsz\\w+|(el |la )?(mayor|mas (alt|car|grande)\\w*)',
  'lowest|smallest|cheapest|least expensive|niedrigste[rn]?|kleinste[rn]?|gunstigste[rn]?|billigste[rn]?|najnizsz\\w+|najmniejsz\\w+|najtansz\\w+|(el |la )?(menor|mas (baj|barat|pequen)\\w*)',
]
/**
 * Brings its own leading space and may be missing, so it follows a pattern directly, with no space
 * between them.
 */
const when =
  '( (this|last) (year|season|month)| heuer| (dieses|letztes) jahr| w (tym|zeszlym) roku| (este|el) ano( pasado)?)?'
/**
 * Three orders of words: "which cost was the highest", "what was the highest cost" and "cual fue
 * el gasto mas alto". They are tied to both ends of the message, so a longer sentence that merely
 * contains such words doesn't match.
 */
const itemOf = (rank: string) =>
  anyOf([
    `^(which|what|welche[rs]?|was|jaki|jaka|ktory|ktora|cual|que) (\\w+ )?${item}( \\w+){0,2} (${rank})${when}$`,
    `^(which|what|welche[rs]?|was|jaki|jaka|ktory|ktora|co|cual|que)( \\w+){0,3} (${rank}) ${item}( \\w+)?${when}$`,
    `^(cual|que) (fue|era|ha sido|es) (el|la) ${item} (${rank})${when}$`,
  ])
const [dearestItem, cheapestItem] = [itemOf(highest), itemOf(lowest)]
/**
 * For a message that holds nothing but the rank, such as "and the lowest" or "the cheapest one".
 * It names no cost, so it makes sense just after a question about costs.
 */
const [onlyHighest, onlyLowest] = [highest, lowest].map(
  (rank) =>
    new RegExp(`^((and|und|a|i|y) )?((the|what|der|die|das|was|ten|ta|el|la) )*(${rank})( one)?$`),
)

/** "Which cost was the highest?" */
export const asksDearestItem = (text: string) => dearestItem.test(plain(text))
export const asksCheapestItem = (text: string) => cheapestItem.test(plain(text))
/** "And the lowest?" */
export const asksOtherItem = (text: string) =>
  onlyLowest!.test(plain(text))
    ? cheapestItemPaid
    : onlyHighest!.test(plain(text))
      ? dearestShare
      : undefined

/** "What did most of it go to?" */
export const asksWhatMost = (text: string) => whatMost.test(plain(text))

/**
 * With one of these topics the question is about work already, so dearestShare neither names a
 * dearest kind nor compares with events.
 */
const ofWork: Topic[] = ['part', 'stock', 'service']

const ofMoney: Topic[] = ['spent', 'fee', 'priced', 'charged']
/**
 * These name one job, so a question with them isn't about several kinds of costs, even if it
 * mentions money.
 */
const ofOneJob: Topic[] = ['brakes', 'oil', 'oilChange']

/** Whether a question was about costs of several kinds. */
export const isOfCosts = (scope: Scope) => {
  // All conditions have to hold: one of the two pages, no place named, a word of money, and
  // neither a single job nor a kind of part.
  const { category, said, places } = scope
  const isOfPage = category === 'motorcycle' || category === 'progress'
  return (
    isOfPage &&
    !places.length &&
    ofMoney.some((topic) => said.has(topic)) &&
    !ofOneJob.some((topic) => said.has(topic)) &&
    !partKindsOf(scope).length
  )
}

/**
 * Adds the amounts as they are, without a look at currencies, and gives 0 for an empty list.
 */
const sumOf = (costs: Cost[]) => costs.reduce((sum, { amount }) => sum + amount, 0)

/** The dearest single thing among the costs that `scope` means; without a motorcycle, what kind of costs was highest. */
export const dearestShare: FigureAnswering = (records, formatter, scope) => {
  const { say, units } = formatter
  if (!records.sees('maintenance')) return { head: say(garageTexts.closed) }
  // A copy, so that the caller's scope keeps its nuances. It goes to the answers for tires and
  // events, which are told this way to rank by price.
  const ranked: Scope = { ...scope, nuances: new Set([...scope.nuances, 'dearest']) }
  // Tires are tested before events, so a question that names both is answered about tires.
  if (namesTires(scope)) return spending(records, formatter, ranked)
  if (scope.said.has('event')) return pricesOf(records, formatter, ranked)
  const bikeId = bikeMeant(scope)
  const dearest = dearestWork(records, formatter, scope, bikeId)
  // No work was found for this motorcycle, and the question names no kind of part, so the reply
  // can say that nothing is recorded. With a part named, or without a motorcycle, spending answers
  // instead.
  if (!dearest && bikeId && !partKindsOf(scope).length) {
    const span = scope.past && dateRangeText(scope.past, formatter)
    const where = [bikeName(records.motorcycle(bikeId)), span].filter(Boolean).join(', ')
    return { head: say(texts.nothing, { where }) }
  }
  if (!dearest) return spending(records, formatter, scope)
  // A range that starts and ends on the same day is too short for a comparison of kinds, so the
  // dearest thing alone is the answer.
  const isOfOneDay = !!scope.past && scope.past.from === scope.past.to
  // The dearest kind is a second sentence of the head; if dearestKind gives nothing, the head
  // stays as it was.
  if (bikeId && !isOfOneDay && !ofWork.some((topic) => scope.said.has(topic))) {
    const most = dearestKind(records, formatter, { scope, bikeId })
    return { ...dearest, head: [dearest.head, most].filter(Boolean).join(' ') }
  }
  // Past this line no motorcycle, no single day and no topic of work is left, so work and events
  // can be compared as a whole.
  if (bikeId || isOfOneDay || ofWork.some((topic) => scope.said.has(topic))) return dearest
  const currency = units.displayCurrency
  const { parts, labour } = costsOfWork(records, { scope, currency })
  const work = [...parts, ...labour]
  const events = pricesOfEvents(records, scope, { currency })
  // On a tie, work is named: 300 for events against 300 for work gives onWork.
  const isOfEvents = sumOf(events) > sumOf(work)
  return {
    head: say(isOfEvents ? texts.onEvents : texts.onWork, {
      where: scope.past ? dateRangeText(scope.past, formatter) : say(garageTexts.everything),
      amount: sumText(isOfEvents ? events : work, formatter),
    }),
    facts: [dearest.head.replace(/\.$/, '')],
  }
}

/** The single thing that cost least. */
export const cheapestItemPaid: FigureAnswering = (records, formatter, scope) => {
  // The nuance turns the ranking in dearestWork around. If that finds nothing, spending gets the
  // scope as it was asked, without the added nuance.
  if (!records.sees('maintenance')) return { head: formatter.say(garageTexts.closed) }
  const ranked: Scope = { ...scope, nuances: new Set([...scope.nuances, 'cheapest']) }
  return (
    dearestWork(records, formatter, ranked, bikeMeant(scope)) ?? spending(records, formatter, scope)
  )
}
