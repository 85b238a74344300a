import { costsOfTrack, costsOfTracks } from '../answers/trackCosts'
import { isOfAll } from '../answers/eventPrices'
import { spending } from '../answers/spendingAnswers'
import { tireCosts } from '../answers/tireCosts'
import { anyOf } from './askingHow'
import { ofMoney } from './ofMoney'
import type { Scope } from './scope'
import { type Special, special } from './special'
import { beside, type Nuance, type Topic } from './topics'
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

const thisTrack = anyOf([
  '(at|on|with|for|around) this (\\w+ )?(track|circuit|place|ring)',
  '(auf|an|mit|fur|bei) diese[rnm]? (\\w+ )?(strecke|rennstrecke|piste|ring|kurs)',
  '(na|w) tym (\\w+ )?(torze|obiekcie|miejscu)|na tej (\\w+ )?(petli|nitce)',
  '(en|con|por) est[ea] (\\w+ )?(circuito|pista|trazado|sitio)',
])
const allTracks = anyOf([
  '(all|every|each)( of)?( the| my)? (tracks?|circuits?)',
  '(alle[nr]?|jede[rn]?) (strecken?|rennstrecken?)',
  '(wszystkich|kazdym) (\\w+ )?tor(ach|ze)',
  '(todos los|cada) circuitos?|(todas las|cada) pistas?',
])
export const namesAllTracks = (text: string) => allTracks.test(text)

/** Whoever names these asks for their costs, or spent something else than money. */
const besideTrack: Topic[] = beside(
  'tire tires part service stock oil bike bikes setup lap km time session day event month corner',
)

/** "How much have I spent at this track?", on any page that belongs to one. */
export function costsThere({ category, said, home }: Scope, text: string): Special | undefined {
  if (!home || besideTrack.some((topic) => said.has(topic))) return undefined
  if (category === 'track' && allTracks.test(text)) return special('tracks_cost', costsOfTracks)
  return thisTrack.test(text) ? special('track_costs', costsOfTrack) : undefined
}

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
  // "what have I spent at this circuit?"
  if (category === 'track' && namesOnly(said, [...ofAllCosts, 'track', 'here']))
    return special('track_costs', costsOfTrack)
  if (!namesOnly(said, ofAllCosts)) return undefined
  // "what has the whole thing cost me since January?"
  const isOfDays = said.has('day') || said.has('weekend')
  const isSpan = !!past && past.from !== past.to && !isOfDays
  return category === 'progress' && (isSpan || isOfAll(scope))
    ? special('spent_all', spending, ofCosts)
    : undefined
}
