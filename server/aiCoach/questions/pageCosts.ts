import { costsOfTrack } from '../answers/trackCosts'
import { isOfAll } from '../answers/eventPrices'
import { spending } from '../answers/spendingAnswers'
import { tireCosts } from '../answers/tireCosts'
import { ofMoney } from './ofMoney'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Nuance, Topic } from './topics'
import { namesOnly } from './namesOnly'

const ofAllCosts: Topic[] = [...ofMoney, 'charged', 'details', 'howMuch', 'count', 'altogether']

const ofCosts = ['spent_parts', 'spent_tires', 'events_cost', 'event_details']

const ofSomeCosts: Nuance[] = [
  'cheapest',
  'dearest',
  'dearer',
  'perDay',
  'perKm',
  'perMonth',
  'entryFee',
  'severalEvents',
  'withoutEvents',
]

/** "What did it set me back?" names nothing that was paid for: it is about what the page shows. */
export function ofPageCosts(scope: Scope): Special | undefined {
  const { category, said, nuances, past, organizer, mechanic } = scope
  const isOfMoney = ofMoney.some((topic) => said.has(topic))
  const isOfSome = ofSomeCosts.some((one) => nuances.has(one)) || said.has('nextOne')
  if (!isOfMoney || isOfSome || organizer || mechanic) return undefined
  if (
    category === 'tire' &&
    !past &&
    !said.has('tires') &&
    namesOnly(said, [...ofAllCosts, 'tire'])
  )
    return special('tire_price', tireCosts, ofCosts)
  if (!namesOnly(said, ofAllCosts)) return undefined
  if (category === 'track') return special('track_costs', costsOfTrack, ofCosts)
  // "what has the whole thing cost me since January?"
  const isOfDays = said.has('day') || said.has('weekend')
  const isSpan = !!past && past.from !== past.to && !isOfDays
  return category === 'progress' && (isSpan || isOfAll(scope))
    ? special('spent_all', spending, ofCosts)
    : undefined
}
