/** Questions about what riding costs a lap, a day or a track, about suppliers, and about all the work on a motorcycle. */

import { renewalCost } from '../answers/documentAnswers'
import type { FigureAnswering } from '../answers/figureAnswers'
import { spending } from '../answers/spendingAnswers'
import { isOfSuppliers, suppliers } from '../answers/suppliers'
import { costsOfTracks } from '../answers/trackCosts'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import { ofMoney } from './ofMoney'
import { costsThere } from './pageCosts'
import { namesOneKm, namesOneLap, rateOfPrice } from './rates'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

const ofRate: Topic[] = [
  ...ofMoney,
  ...(['details', 'charged', 'lap', 'day', 'event', 'ride', 'rode', 'track'] as const),
  ...([
    'bike',
    'average',
    'rate',
    'each',
    'altogether',
    'amount',
    'count',
    'howMuch',
    'season',
  ] as const),
]

/** "What does a lap cost me?" is about all that riding costs. */
export const withEverything: FigureAnswering = (records, formatter, scope) =>
  spending(records, formatter, {
    ...scope,
    said: new Set([...scope.said].filter((topic) => topic !== 'event')),
    nuances: new Set([...scope.nuances, 'everything' as const]),
  })

const per =
  (rate: 'perDay' | 'perKm'): FigureAnswering =>
  (records, formatter, scope) =>
    spending(records, formatter, { ...scope, nuances: new Set([...scope.nuances, rate]) })
const [perDay, perKm] = [per('perDay'), per('perKm')]

const ofTracks: Topic[] = [
  ...ofMoney,
  ...(['details', 'charged', 'track', 'most', 'each', 'rode', 'ride', 'season', 'use'] as const),
]

const renewing = anyOf([
  'renew(al|ing|ed)?',
  'verlanger\\w*|erneuer\\w*',
  'przedluz\\w*|odnow\\w*',
  'renov\\w*',
])

/** "What did all the wrenching cost?" names no mechanic. */
const wrenching = anyOf([
  'wrenching|spannering|tinkering',
  '(ge)?schraube|schrauberei\\w*|geschraub\\w*|bastelei\\w*',
  'dlubani\\w*|grzebani\\w*|majsterkowani\\w*',
  'mecaniqueo\\w*|apanos',
])

/** Given in plain letters. */
export const namesWrenching = (text: string) => wrenching.test(text)

const ofAllWork: FigureAnswering = (records, formatter, scope) =>
  spending(records, formatter, {
    ...scope,
    said: new Set([...scope.said, 'service' as const]),
    nuances: new Set(
      [...scope.nuances].filter((one) => one !== 'mechanic' && one !== 'teamMechanic'),
    ),
  })

/** What a lap, a kilometre, a day or a month costs; undefined if a question asks for none of them. */
function rateAsked({ category, said, nuances }: Scope, text: string): FigureAnswering | undefined {
  const isOfLap = namesOneLap(text)
  const isOfAll = nuances.has('everything') || nuances.has('included')
  const isOfDay = nuances.has('perDay')
  const besideAll: Topic[] = isOfAll ? ['tire', 'tires', 'service', 'part'] : []
  if ((isOfLap || (isOfDay && isOfAll)) && namesOnly(said, [...ofRate, ...besideAll]))
    return category === 'progress' ? withEverything : spending
  if (namesOneKm(text) && namesOnly(said, [...ofRate, 'km'])) return perKm
  // "what does a day cost me?"
  if (rateOfPrice(text) === 'day' && !isOfDay && namesOnly(said, ofRate)) return perDay
  // "how much do I spend a day?", but not "what is the price of a track day?"
  const isOfTime = (isOfDay && !said.has('event')) || nuances.has('perMonth')
  return isOfTime && namesOnly(said, [...ofRate, 'month']) ? spending : undefined
}

/** What a question about money or suppliers asks, given as the rider typed it in `text`. */
export function pricesByWords(scope: Scope, text: string): Special | undefined {
  const { category, said, nuances, places } = scope
  if (isOfSuppliers(scope, text)) return special('suppliers', suppliers)
  if (!ofMoney.some((topic) => said.has(topic))) return undefined
  if (
    renewing.test(text) &&
    namesOnly(said, [...ofMoney, 'details', 'charged', 'paper', 'luggage'])
  )
    return special('renewal', renewalCost)
  if (namesWrenching(text) && (category === 'motorcycle' || said.has('bike')))
    return special('spent_on_work', ofAllWork)
  const there = costsThere(scope, text)
  if (there) return there
  const isRanked = said.has('most') || said.has('each') || nuances.has('least')
  const isWhich = said.has('which') || said.has('where') || nuances.has('forEach')
  // "where did I spend more, at Brno or at Poznań?"
  const isOfTwo = places.length > 1 && isWhich && nuances.has('moreThan')
  if (isOfTwo && namesOnly(said, [...ofTracks, 'here']))
    return special('tracks_cost', costsOfTracks)
  if (category === 'motorcycle' || category === 'progress') {
    const rate = places.length ? undefined : rateAsked(scope, text)
    if (rate) return special('price_of_riding', rate)
  }
  return category === 'progress' &&
    !places.length &&
    said.has('track') &&
    isRanked &&
    isWhich &&
    namesOnly(said, ofTracks)
    ? special('tracks_cost', costsOfTracks)
    : undefined
}
