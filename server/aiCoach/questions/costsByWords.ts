/** Questions about money whose words tell more than their kind. */

import { comparesBikeCosts, costsOfBikes } from '../answers/bikeCosts'
import { timeLost } from '../answers/cornerAnswers'
import { dearestMonth } from '../answers/dearestMonth'
import {
  asksCheapestItem,
  asksDearestItem,
  asksWhatMost,
  cheapestItemPaid,
  dearestShare,
  isOfCosts,
} from '../answers/dearestShare'
import { bikeMeant } from '../answers/costGroups'
import { dearestBought } from '../answers/dearestBought'
import { dearestOfDay, spending } from '../answers/spendingAnswers'
import { spendingWithout, workLeftOut } from '../answers/spendingWithout'
import { dearestOfEvent, eventPerKm, eventPerLap } from '../answers/eventCosts'
import { wholeCost } from '../answers/eventPrices'
import type { FigureAnswering } from '../answers/figureAnswers'
import { costOfThisTire, tireCosts } from '../answers/tireCosts'
import { asksLaterPrice, laterPrice } from '../answers/tireNotRecorded'
import { partKindsOf } from '../answers/partAnswers'
import { anyOf } from './askingHow'
import { ofMoney } from './ofMoney'
import { namesOneLap, rateOfPrice } from './rates'
import type { Scope } from './scope'
import { type Special, special } from './special'
import { beside, type Topic } from './topics'

/** "What cost me the most time?" asks for no money. */
const mostTime = /\b(most time|meisten? zeit|najwiecej czasu|mas tiempo)\b/

/** Any of these asks for one of many events, or for one thing of many. */
const ofOthers: Topic[] = beside(
  'event track month whichMonth season bike bikes stock service next nextOne last',
)
const ofParts: Topic[] = ['part', 'tire', 'tires']
/** "The dearest part of it" is no spare part. */
const isShare = /\b(part|bit) of (it|that|this|the)\b/

/** "R6 or Blade, which one's costing me more?", where the names are left out of the text. */
const eitherOne = /(^| )(or|oder|czy|albo|lub|o)( |$)/
const costsMore = anyOf([
  '(cost(s|ing)?|spen(d|ding|t)|pay(ing)?|paid|burn(s|ing)?|eat(s|ing)?) (\\w+ ){0,4}more|more (\\w+ )?(to (run|keep|maintain)|money|cash)|dearer|pricier|more expensive',
  'kost\\w* (\\w+ ){0,4}mehr|mehr (\\w+ ){0,2}(ge)?kost\\w*|mehr (geld|kohle)|teurer\\w*',
  'kosztuj\\w* (\\w+ ){0,4}wiecej|wiecej (\\w+ ){0,3}(kosztuj\\w*|kosztowa\\w*|kasy|pieniedzy)|drozsz\\w*|drozej',
  '(cuesta|costado|sale|gasto|gastado) (\\w+ ){0,4}mas|mas (\\w+ )?(car[oa]|dinero|pasta)|mas me (cuesta|sale|ha costado)',
])

const asksDearerBike = ({ category, named, said }: Scope, text: string) =>
  !!named.motorcycle &&
  (category === 'motorcycle' || category === 'progress') &&
  eitherOne.test(text) &&
  costsMore.test(text) &&
  !said.has('tire') &&
  !said.has('tires')

const dearerBike: FigureAnswering = (records, formatter, scope) =>
  (records.sees('maintenance') ? costsOfBikes(records, formatter, scope) : undefined) ??
  spending(records, formatter, scope)

const namesMonth = ({ said }: Scope) =>
  said.has('whichMonth') || (said.has('which') && said.has('month'))

/** "What did this one knock me back?" */
const paidInSlang = anyOf([
  '(knock(ed)?|set|sting|stung) me back|how much was the damage|what (was|s) the damage for (it|this|that)|(what|how much) (did|has|s|d) (\\w+ ){1,4}(run|ran|rush|rushed) me',
  '(hingeblattert|abgedruckt|geloh?nt|hingelegt|berappt)',
  '(wybulil|wywalil|zabulil|wydal)[ea]m( na (nia|to|te))?|szarpn\\w+ (mnie )?po kieszeni',
  '(me (clavaron|soplaron|salio)|aflojar|afloje|apoquine)',
])

/** "What did the day cost me, all told?" */
const allTold = anyOf([
  'all told|all in all|bottom line|at the end of the day|when all (is|was) said and done',
  'unter(m| dem)? strich|am ende des tages|summa summarum',
  'koniec ko\\w+|per saldo|ogolem|w sumie',
  'al final del dia|a fin de cu[ae]ntas|en total|sumando todo',
])

/** "How much have I sunk into this thing?" names no money. */
const putIntoIt = anyOf([
  'how much (\\w+ )?(have|ve|did) i (\\w+ ){0,2}(put|sunk|sink|poured?|chuck(ed)?|thrown?|dump(ed)?|pump(ed)?|invest(ed)?) (\\w+ )?(in|into|at)',
  'wie ?viel (\\w+ ){0,9}((rein|hinein)?(gesteckt|gebuttert|gepumpt)|versenkt|investiert)',
  'ile (\\w+ ){0,4}(wsadzil|wlozyl|wpakowal|utopil|wladowal|wpompowal|zainwestowal)[ae]m',
  'cuanto (\\w+ ){0,3}(metido|invertido|enterrado|metiendo)',
])
const ofFilling: Topic[] = [
  'lap',
  'km',
  'session',
  'day',
  'oil',
  'fuel',
  'pressure',
  'tire',
  'tires',
]

const asksPutIntoBike = (scope: Scope, text: string) =>
  (scope.category === 'motorcycle' || scope.said.has('bike')) &&
  putIntoIt.test(text) &&
  !scope.nuances.has('dearest') &&
  !ofFilling.some((topic) => scope.said.has(topic)) &&
  !partKindsOf(scope).length

/** What a question about money asks, given as the rider typed it in `text`. */
export function costsByWords(scope: Scope, text: string): Special | undefined {
  const { category, said, nuances, past, places, organizer } = scope
  const isOfMoney = ofMoney.some((topic) => said.has(topic))
  const isOfOthers = ofOthers.some((topic) => said.has(topic))
  const leftOut = isOfMoney ? workLeftOut(text) : undefined
  if (leftOut) return special('spent_without', spendingWithout(leftOut))
  if (asksPutIntoBike(scope, text)) return special('spent_on_bike', spending)
  if (category === 'tire' && asksLaterPrice(scope, text)) return special('tire_price', laterPrice)
  if (category === 'tire' && paidInSlang.test(text) && !past)
    return special('tire_price', costOfThisTire(rateOfPrice(text)))
  if (category === 'event' && isOfMoney && allTold.test(text) && !isOfOthers && !past)
    return special('event_whole_cost', wholeCost)
  if (isOfMoney && mostTime.test(text) && !isOfOthers) return special('where_lose', timeLost)
  // "the dearest part that I ever put on the bike" compares no motorcycles
  const isFitted = said.has('part') && said.has('mounted') && nuances.has('dearest') && !past
  if (category === 'motorcycle' && isFitted && !partKindsOf(scope).length)
    return special('dearest_bought', dearestBought)
  // "which bike costs me more per track day?"
  if (comparesBikeCosts(scope) && nuances.has('perDay')) return special('bikes_cost', spending)
  // "which of my bikes is dearer?" asks for no lap times
  if (comparesBikeCosts(scope) && nuances.has('dearer'))
    return special('bikes_cost', spending, ['bikes_compare', 'ridden_often'])
  if (asksDearerBike(scope, text)) return special('bikes_cost', dearerBike)
  const isMost = nuances.has('dearest') || (said.has('most') && isOfMoney)
  if (namesMonth(scope) && (isMost || nuances.has('cheapest')) && !nuances.has('than'))
    return special('dearest_month', dearestMonth)
  // "what's the dearest thing I ever bought for it?": the shelf doesn't tell when a part was bought
  const isBought = said.has('bought') && nuances.has('dearest') && !past
  const isOfTire = said.has('tire') || said.has('tires')
  if (category === 'motorcycle' && isBought && !isOfTire && !partKindsOf(scope).length)
    return special('dearest_bought', dearestBought)
  // "what did I spend most on?"
  if (isMost && bikeMeant(scope) && isOfCosts(scope) && asksWhatMost(text))
    return special('dearest_share', dearestShare)
  // "which cost was the highest?"
  if (category === 'motorcycle' && asksDearestItem(text))
    return special('dearest_share', dearestShare)
  if (category === 'motorcycle' && asksCheapestItem(text))
    return special('dearest_share', cheapestItemPaid)
  if (isOfMoney && namesOneLap(text)) {
    if (category === 'tire') return special('tire_price', tireCosts)
    if (category === 'event' || category === 'session') return special('event_lap', eventPerLap)
  }
  const isOfDay = category === 'event' || category === 'session'
  if (isOfDay && rateOfPrice(text) === 'km') return special('event_km', eventPerKm)
  // "what did it cost me per session?"
  const isPerRide = nuances.has('perSession') || nuances.has('perDay')
  if (isOfMoney && isPerRide && category === 'tire') return special('tire_price', tireCosts)
  const isRanked = nuances.has('dearest') || nuances.has('cheapest')
  const isOfTires = category === 'tire' || said.has('tire') || said.has('tires')
  if (isOfTires && isRanked && said.has('which') && !isOfOthers && !past)
    return special('tire_price', tireCosts)
  // "which day was the dearest?" is about all of them
  const isOfMany = (said.has('day') || said.has('weekend')) && !nuances.has('thatDay')
  const isOfThings = ofParts.some((topic) => said.has(topic)) && !isShare.test(text)
  const isOfPage = category === 'event' || category === 'session'
  const isElsewhere = !!past || places.length > 0 || !!organizer
  if (isMost && past?.from === past?.to && past && !isOfOthers && !isOfThings)
    return special('day_dearest', dearestOfDay)
  return isOfPage && isMost && !isElsewhere && !isOfMany && !isOfOthers && !isOfThings
    ? special('event_dearest', dearestOfEvent)
    : undefined
}
