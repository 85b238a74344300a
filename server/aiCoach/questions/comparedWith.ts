/** Comparisons of pace whose other side is the rider's usual time, or a time of the year that he has beaten. */

import { comparedSessions } from '../answers/comparisonAnswers'
import { comparedUsual } from '../answers/comparedUsual'
import type { FigureAnswering } from '../answers/figureAnswers'
import { quickestWith } from '../answers/quickestWith'
import { namesOnly } from './namesOnly'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Nuance, Topic } from './topics'

const anyOf = (...ways: string[]) => new RegExp(`\\b(${ways.join('|')})\\b`)

const thanUsual = anyOf(
  '(than|to|with|against) (\\w+ ){0,2}(usual|usually|normal|normally)',
  '(als|wie) (\\w+ )?(sonst|ublich\\w*|gewohnlich|gewohnt|normal\\w*)(?! (wer|jemand|wo))',
  '(niz|od) (\\w+ )?(zwykle|zazwyczaj|normalnie|przewaznie)',
  'de lo (normal|habitual|acostumbrado)',
  '(que|q) (\\w+ )?(de costumbre|normalmente|habitualmente|lo (normal|habitual)|siempre)',
)

const beaten = anyOf(
  'beat|beaten|bettered',
  'geschlagen|unterboten',
  '(pobil|przebil)[ea]m',
  'batido|bati|superado|supere',
)
/** On the page of a ride, these compare it with the time named: "did I get under my time of May?" */
const under = anyOf(
  '(did i (get|go|dip)|got|went|dipped) (under|below)|improved? on',
  '(war|blieb|bin) (\\w+ ){1,4}(unter|besser als) (\\w+ )?(zeit|bestzeit)|verbessert',
  'poprawil[ea]m|zsz(edl|l)[ae]m (ponizej|z)',
  '(baje|bajado|rebaje|rebajado|mejore|mejorado) (de )?(mi|el|la|lo)',
)
/** "Will I beat it?" and "how do I beat it?" are about a ride to come. */
const isAhead = anyOf(
  '(to|will|can|could|should|would|might|gonna|ll|do i) (\\w+ ){0,2}beat',
  'werde|kann|muss|soll',
  'moge|musze',
  'puedo|podre|tengo que',
)

const ofPace: Topic[] = [
  ...(['rode', 'ride', 'progress', 'faster', 'fast', 'slow', 'compare', 'here', 'today'] as const),
  ...(['track', 'lap', 'time', 'session', 'event', 'record', 'best', 'own', 'which'] as const),
]

/** In Spanish, "agua" is also a drink, and "más lenta" the slowest. */
const ofSkies: Topic[] = [
  ...ofPace,
  ...(['wet', 'dry', 'weather', 'drink', 'worst', 'most', 'lose', 'count', 'howMuch'] as const),
]

/** "How much slower was I in the rain than in the dry here?", asked about a ride, compares that one. */
const asksOtherSky = ({ category, said, nuances, times }: Scope) =>
  category === 'session' &&
  nuances.has('quicker') !== nuances.has('slower') &&
  nuances.has('than') &&
  said.has('wet') &&
  said.has('dry') &&
  !times.length &&
  namesOnly(said, ofSkies)

/** Riding hard is no strength of the rider, and a bike that is hard on its tires isn't quicker. */
const ofBikes: Topic[] = [...ofPace, 'bike', 'bikes', 'two', 'strength', 'perform']

/** In Spanish, whoever rides "stronger" is quicker. */
const harder = anyOf(
  '(rode|went|was|go|ride) (\\w+ )?(harder|hardest)',
  'flotter|zugiger|fixer',
  'predzej|najpredzej|ostrzej',
  'mas (fuerte|ligero|deprisa)',
)

/** "Did I beat it?" and "am I up on it?" ask whether the rider was quicker. */
const quickerThan: FigureAnswering = (records, formatter, asked) =>
  comparedSessions(records, formatter, {
    ...asked,
    nuances: new Set<Nuance>([...asked.nuances, 'quicker', 'than']),
  })

export function comparedWith(scope: Scope, text: string): Special | undefined {
  const { category, said, nuances, times, corners } = scope
  const isOfRides = ['session', 'event', 'track', 'progress'].includes(category)
  if (!isOfRides || corners.length) return undefined
  const isOfBikes = nuances.has('whichBike') || (said.has('which') && said.has('bikes'))
  if (isOfBikes && harder.test(text) && namesOnly(said, ofBikes))
    return special('quickest_with', (records, formatter, asked) =>
      quickestWith('bike')(records, formatter, {
        ...asked,
        said: new Set<Topic>([...asked.said, 'faster']),
      }),
    )
  if (asksOtherSky(scope)) return special('times_compared', comparedSessions)
  const isOfPage = category === 'session' || category === 'event'
  const isBeaten = beaten.test(text) || (isOfPage && under.test(text))
  // "that day" is the one of the page
  const isThatDay = isOfPage && isBeaten && nuances.has('thatDay')
  if (said.has('why') || !namesOnly(said, isThatDay ? [...ofPace, 'day'] : ofPace)) return undefined
  const isPace = nuances.has('quicker') !== nuances.has('slower')
  if (isPace && !times.length && thanUsual.test(text))
    return special('usual_compared', comparedUsual)
  // "am I up on last time I was here?"
  const isOfAmount = said.has('count') || nuances.has('moreOrLess')
  if (category === 'event' && scope.isToLastVisit && !isPace && !isOfAmount)
    return special('times_compared', quickerThan)
  // "was I quicker here than in May?"
  if (category === 'event' && isPace && nuances.has('than') && times.length)
    return special('times_compared', comparedSessions)
  // "did I beat my June time this morning?"
  const isOfOneTime = times.length === 1 || (times.length === 2 && said.has('today'))
  return isOfOneTime && isBeaten && !isAhead.test(text)
    ? special('times_compared', quickerThan)
    : undefined
}
