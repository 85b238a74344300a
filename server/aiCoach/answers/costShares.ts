/** What share of the costs went to parts, to work and to track days. */

import type { Texts } from '../../lib/language'
import { bikeMeant, costsOfWork, pricesOfEvents } from './costGroups'
import { tiresBeside } from './costRates'
import { type Cost, sumText } from './costs'
import { costsMeant } from './costsMeant'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { bikeName } from './recordNames'
import { spending } from './spendingAnswers'
import { timeMeant } from './workThen'
import { dateRangeText, type Scope } from '../questions/scope'

const texts = {
  parts: {
    en: '{share} for parts ({amount})',
    pl: '{share} na części ({amount})',
    de: '{share} für Teile ({amount})',
    es: '{share} en piezas ({amount})',
  },
  work: {
    en: '{share} for work ({amount})',
    pl: '{share} na robociznę ({amount})',
    de: '{share} für Arbeit ({amount})',
    es: '{share} en trabajo ({amount})',
  },
  events: {
    en: '{share} for track days ({amount})',
    pl: '{share} na dni torowe ({amount})',
    de: '{share} für Fahrtage ({amount})',
    es: '{share} en días de circuito ({amount})',
  },
} satisfies Record<string, Texts>

/**
 * Adds bare amounts and ignores their currency, so a result means something only for costs of one
 * currency. An empty list gives 0.
 */
const sumOf = (costs: Cost[]) => costs.reduce((sum, { amount }) => sum + amount, 0)

/** Without any costs, or with some in another currency, there are only the sums. */
export const costShares: FigureAnswering = (records, formatter, asked) => {
  const { say, percent, list, units } = formatter
  // The parts, the labour, the track days and the heading all read this one period, so the shares
  // and the dates named beside them stay in step.
  const scope: Scope = { ...asked, past: timeMeant(asked) }
  const bikeId = bikeMeant(scope)
  const currency = units.displayCurrency
  const { parts, labour } = costsOfWork(records, { scope, bikeId, currency })
  // the track days are no part of what a motorcycle cost
  const isOfAll = costsMeant(scope, [], !!bikeId) !== 'work'
  // Left empty when a motorcycle is meant or the question is about work alone; the track days then
  // neither get a share nor swell the total.
  const events = isOfAll && !bikeId ? pricesOfEvents(records, scope, { currency }) : []
  // The whole that each share is measured against: parts 300, labour 100 and track days 600 make
  // 1000, so the ratios are 0.6, 0.3 and 0.1, told in that order.
  const all = [...parts, ...labour, ...events]
  // No costs give a size of 0, which fails this test just as two currencies do, so no share is
  // divided by an empty total.
  const isOfOneCurrency = new Set(all.map((cost) => cost.currency)).size === 1
  if (!records.sees('maintenance') || !isOfOneCurrency) return spending(records, formatter, asked)
  const shares = [
    { text: texts.parts, costs: parts },
    { text: texts.work, costs: labour },
    { text: texts.events, costs: events },
  ]
    .filter(({ costs }) => costs.length > 0)
    .toSorted((one, other) => sumOf(other.costs) - sumOf(one.costs))
    .map(({ text, costs }) =>
      say(text, {
        share: percent(sumOf(costs) / sumOf(all)),
        amount: sumText(costs, formatter),
      }),
    )
  const where = [
    bikeId && bikeName(records.motorcycle(bikeId)),
    scope.past && dateRangeText(scope.past, formatter),
  ]
    .filter(Boolean)
    .join(', ')
  // A sentence of its own after the shares, which it does not change; when false, the filter below
  // drops it.
  const beside = events.length > 0 && tiresBeside(records, formatter)
  return {
    head: [`${where || say(garageTexts.everything)}: ${list(shares)}.`, beside]
      .filter(Boolean)
      .join(' '),
  }
}
