/** Whether a question that may ask something of a race is about one of the team. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import {
  isRunning,
  namesNext,
  racesDuring,
  racesOfPage,
  riderAsked,
  titledIn,
} from './answers/racesMeant'
import { anyOf } from './questions/askingHow'
import {
  asksHour,
  asksNextVisit,
  isOfRaces,
  namesRace,
  namesTeam,
  type RaceFacet,
} from './questions/raceFacets'
import type { Scope } from './questions/scope'
import { topicsIn } from './questions/topics'
import type { RiderRecords, TeamRaceSheet } from './riderRecords'

/** On the page of a ride, "the race" is that ride, which these words don't ask of. */
const besideRide: RaceFacet[] = [
  'riders',
  'order',
  'orderInRace',
  'stints',
  'now',
  'number',
  'numberOfOther',
]
/** "This", on the page of a tire. */
const thisOne = anyOf(['this|it|they|these|diese[rnms]?|er|sie|ta|ona|te|est[ea]s?'])

/** Whether a question asks that of a race, as far as its other words and its page tell. */
export function meansRace(
  records: RiderRecords,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
  { told, scopeOf }: { told: TeamRaceSheet[]; scopeOf: () => Scope },
) {
  const whole = plain(text)
  const races = records.raceSheets()
  const isNamed = namesRace(whole) || titledIn(races, whole).length > 0
  const isAtRaces =
    category === 'progress' ||
    racesOfPage(records, { category, id }).some(({ isEndurance }) => isEndurance)
  const isUnnamed: Partial<Record<RaceFacet, () => boolean>> = {
    order: () => isAtRaces,
    now: () => isAtRaces && races.some((race) => isRunning(race, records.now)),
    numberOfOther: () => riderAsked(records, races, whole).isNamed,
    aim: () => asksNextVisit(whole),
    // "who is riding in Poznań on the 29th?"
    riders() {
      const { coming, places } = scopeOf()
      return (
        category === 'progress' &&
        places.length > 0 &&
        !!coming &&
        racesDuring(records, [coming]).length > 0
      )
    },
  }
  return (facet: RaceFacet) => {
    if (category === 'session' && !besideRide.includes(facet) && !namesTeam(whole)) return false
    if (category === 'tire' && facet === 'length' && thisOne.test(whole)) return false
    // the rider's other records tell of his own races, too
    if (facet === 'count' && !namesTeam(whole)) return false
    // "when is my next race?" may also mean an event of his own
    if (facet === 'start' && namesNext(whole) && !namesTeam(whole) && !asksHour(whole)) return false
    // "and the box, which number is it?"
    if (facet === 'number' && topicsIn(text).has('pitBox')) return false
    if (facet === 'numberOfOther') return isUnnamed.numberOfOther!()
    return isNamed || told.length > 0 || isOfRaces(facet) || !!isUnnamed[facet]?.()
  }
}
