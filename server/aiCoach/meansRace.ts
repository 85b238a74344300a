/** Whether a question that may ask something of a race is about one of the team. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { isOnDays } from './answers/eventAsked'
import {
  dayOfRace,
  isRunning,
  namesDayAlone,
  namesNext,
  racesDuring,
  racesMeant,
  racesOfPage,
  riderAsked,
  titledIn,
} from './answers/racesMeant'
import { type Asking, namesEnduranceRace } from './enduranceNamed'
import { anyOf } from './questions/askingHow'
import {
  asksHour,
  asksNextVisit,
  isOfEndurance,
  isOfRaces,
  namesRace,
  namesTeam,
  type RaceFacet,
} from './questions/raceFacets'
import { topicsIn } from './questions/topics'
import type { ComingRace, RiderRecords } from './riderRecords'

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

const riding = anyOf([
  'on (the )?(track|bike)|riding|out there',
  'fahrt|auf der strecke|auf dem (motorrad|bike)|draussen',
  'jezdzi|jedzie|na torze|na motocyklu|na moto',
  'rueda|rodando|corre|corriendo|en pista|en la moto',
])
/** Whoever counts the minutes means no other day. */
const soon = anyOf([
  'how (long|soon|many min\\w*)\\b(?!.*\\b(days?|weeks?|next event)\\b)',
  '(wie lang\\w*|wie ?viele? min\\w*)\\b(?!.*\\b(tage?|wochen?)\\b)',
  '(za ile|ile (jeszcze|czasu|minut))\\b(?!.*\\b(dni|tygodni)\\b)',
  'cuant[oa]s? (\\w+ )?(falta|queda|minutos)\\b(?!.*\\b(dias|semanas)\\b)',
])

/** Whether a question asks that of a race, as far as its other words and its page tell. */
export function meansRace(
  records: RiderRecords,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
  { told, scopeOf }: Asking,
) {
  const whole = plain(text)
  const races = records.raceSheets()
  const isNamed = namesRace(whole) || titledIn(races, whole).length > 0
  const isAtRaces =
    category === 'progress' ||
    racesOfPage(records, { category, id }).some(({ isEndurance }) => isEndurance)
  const isOnNow = ({ startDate, until, turns }: ComingRace) =>
    startDate <= records.now.toISOString() && until > records.now.toISOString() && turns.length > 0
  const isOnTrack = () =>
    races.some(
      (race) =>
        isRunning(race, records.now) &&
        (isAtRaces || (category === 'track' && race.place?.id === id)),
    )
  /** On a day that is named, with a race and nothing else to ride. */
  function isOnRaceDay() {
    const { coming } = scopeOf()
    const isDay = namesDayAlone(whole) || (!!coming && coming.from === coming.to)
    if (category !== 'progress' || !isDay) return false
    const asked = { text: whole, facets: ['turn' as const], told }
    const meant = racesMeant(records, scopeOf(), asked)
    const days = meant.races.map((race) => dayOfRace(records, race))
    const hasEvent = records
      .comingEvents()
      .some((event) => days.some((day) => isOnDays(event, { from: day, to: day })))
    return !meant.missing && days.length > 0 && !hasEvent
  }
  /** "Are we racing in Poznań on the 2nd?" */
  function isThereThen() {
    const { coming, places } = scopeOf()
    return (
      category === 'progress' &&
      places.length > 0 &&
      !!coming &&
      racesDuring(records, [coming]).some(({ place }) => place?.id === places[0]?.id)
    )
  }
  const isUnnamed: Partial<Record<RaceFacet, () => boolean>> = {
    order: () => isAtRaces,
    now: isOnTrack,
    // while one is running, nothing else has riders who take turns
    neighbour: isOnTrack,
    nextStint: isOnTrack,
    delay: isOnTrack,
    // "who is steadier, Lea or Sam?"
    evenness: () => riderAsked(records, races, whole).isNamed || namesTeam(whole),
    doneRiding: isOnTrack,
    onBike: () => riding.test(whole) && isOnTrack(),
    // "what times does Lea do today?"
    pace: () => riderAsked(records, races, whole).isNamed && isOnTrack(),
    doubleStints: () => isAtRaces && races.some(({ planned }) => planned.length > 0),
    // "how long till I'm on?" and "when does Mira ride on the 9th?"
    turn: () =>
      (isAtRaces && soon.test(whole) && records.comingRaces().some(isOnNow)) ||
      // "when does Lea go out next?"
      (riderAsked(records, races, whole).isNamed && isOnTrack()) ||
      isOnRaceDay(),
    takesPlace: isThereThen,
    result: () => namesTeam(whole) && category === 'progress',
    numberOfOther: () => riderAsked(records, races, whole).isNamed,
    aim: () => asksNextVisit(whole),
    // "who is riding in Poznań on the 29th?"
    riders: isThereThen,
  }
  const isSure = namesEnduranceRace(records, whole, { told, scopeOf })
  return (facet: RaceFacet) => {
    if (isOfEndurance(facet)) return isSure || !!isUnnamed[facet]?.()
    if (category === 'session' && !besideRide.includes(facet) && !namesTeam(whole)) return false
    if (category === 'tire' && facet === 'length' && thisOne.test(whole)) return false
    // the rider's other records tell of his own races, too
    if (facet === 'count' && !namesTeam(whole)) return false
    // "when is my next race?" may also mean an event of his own
    if (facet === 'start' && namesNext(whole) && !isSure && !namesTeam(whole) && !asksHour(whole))
      return false
    // "and the box, which number is it?"
    if (facet === 'number' && topicsIn(text).has('pitBox')) return false
    if (facet === 'numberOfOther') return isUnnamed.numberOfOther!()
    return isSure || isNamed || told.length > 0 || isOfRaces(facet) || !!isUnnamed[facet]?.()
  }
}
