/** What riding cost at one track, and at each. */

import type { Texts } from '../../lib/language'
import { calendarTexts } from './calendarTexts'
import { isIn, severalCosts } from './costGroups'
import { isPriced, sumWithAhead } from './costs'
import { dayOf, eventsToPay } from './eventAsked'
import { pricesOf } from './eventPrices'
import type { FigureAnswering } from './figureAnswers'
import { plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { groupsOf } from './sessionFigures'

const everywhere: Texts = {
  en: 'At all tracks',
  pl: 'Na wszystkich torach',
  de: 'Auf allen Strecken',
  es: 'En todos los circuitos',
}

/** "What did it set me back all in?": only events belong to a track, all other costs are those of all riding. */
export const costsOfTrack: FigureAnswering = async (records, formatter, scope) => {
  const there = { ...scope, said: new Set([...scope.said, 'here' as const]) }
  const told = await pricesOf(records, formatter, there)
  const ofAll = { ...scope, nuances: new Set([...scope.nuances, 'everything' as const]) }
  const all = records.sees('maintenance') && severalCosts(records, formatter, ofAll)
  return {
    ...told,
    facts: [
      ...(told.facts ?? []),
      // the sum of a year begins with that year
      all && `${formatter.say(everywhere)}${scope.past ? ', ' : ': '}${all.head}`,
    ],
  }
}

/** "At which track do I leave most money?" The prices of events are all that belongs to a track. */
export const costsOfTracks: FigureAnswering = (records, formatter, scope) => {
  const { say, units } = formatter
  if (!records.sees('events')) return { head: say(garageTexts.closed) }
  const isForLeast = scope.nuances.has('cheapest') || scope.nuances.has('least')
  const paid = eventsToPay(records)
    .filter(({ startDate }) => isIn(scope, startDate))
    .flatMap(({ track, price, startDate }) => ({
      track: track?.name ?? '',
      amount: price ?? 0,
      currency: units.displayCurrency,
      isAhead: dayOf(startDate) > records.today,
    }))
    .filter((one) => one.track && isPriced(one))
  const ranked = [...groupsOf(paid, ({ track }) => track)]
    .map(([track, costs]) => ({
      track,
      sum: costs.reduce((sum, { amount }) => sum + amount, 0),
      text: `${plainly(track)}: ${sumWithAhead(costs, formatter)}`,
    }))
    .toSorted((one, other) => (isForLeast ? one.sum - other.sum : other.sum - one.sum))
  if (!ranked.length) return pricesOf(records, formatter, scope)
  return {
    head: `${ranked.map(({ text }) => text).join('; ')}.`,
    facts: [say(calendarTexts.onlyEntered)],
  }
}
