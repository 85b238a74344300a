/** What riding at one track cost. */

import type { Texts } from '../../lib/language'
import { severalCosts } from './costGroups'
import { pricesOf } from './eventPrices'
import type { FigureAnswering } from './figureAnswers'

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
