/** How much a ride fell short of the rider's best at its track: "how far off my record was I this morning?" */

import type { Texts } from '../../lib/language'
import { anyOf, asksUntilThen } from '../questions/askingHow'
import { isOfLapTimes } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { compareToBest } from './againstBest'
import { sessionText } from './answerParts'
import { rivals, toDry } from './circumstances'
import { type FigureAnswering, withRides } from './figureAnswers'
import { noTimes } from './noTimes'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { isForTeam } from './rides'
import { figuresInRace } from './teamLaps'
import { isTimed, quickest } from './sessionFigures'
import { naming } from './sessionHead'
import { sessionName } from './singleLaps'

/**
 * Each entry is one sentence in four languages, and the names in braces are filled from the object
 * given to formatter.say, so a placeholder added in one language has to be among the values of
 * every call that uses the entry. {weather} in nothingMissing and bestThen comes with what naming
 * returns. satisfies checks the languages but keeps the exact keys, so a mistyped texts.xyz does
 * not compile.
 */
const texts = {
  nothingMissing: {
    en: '{track}, {day}: nothing was missing, {lap} is your best here in the {weather}.',
    pl: '{track}, {day}: nic nie zabrakło, {lap} to Twój najlepszy czas tutaj ({weather}).',
    de: '{track}, {day}: Es hat nichts gefehlt, {lap} ist deine Bestzeit hier ({weather}).',
    es: '{track}, {day}: no te faltó nada, {lap} es tu mejor tiempo aquí en {weather}.',
  },
  before: {
    en: 'Your best before it: {session}',
    pl: 'Twój najlepszy czas przedtem: {session}',
    de: 'Deine Bestzeit davor: {session}',
    es: 'Tu mejor tiempo anterior: {session}',
  },
  beaten: {
    en: 'That beat your best until then by {gap}: {session}',
    pl: 'To o {gap} lepiej niż Twój najlepszy czas do tamtej pory: {session}',
    de: 'Damit hast du deine Bestzeit bis dahin um {gap} unterboten: {session}',
    es: 'Mejoraste en {gap} tu mejor tiempo hasta entonces: {session}',
  },
  bestThen: {
    en: 'Yes, {track}, {day}: {lap} was your best here in the {weather} up to then.',
    pl: 'Tak, {track}, {day}: {lap} to był do tamtej pory Twój najlepszy czas tutaj ({weather}).',
    de: 'Ja, {track}, {day}: {lap} war bis dahin deine Bestzeit hier ({weather}).',
    es: 'Sí, {track}, {day}: {lap} era hasta entonces tu mejor tiempo aquí en {weather}.',
  },
  raced: {
    en: '{race}, {day}: nothing was missing, {lap} is your best at {track}.',
    pl: '{race}, {day}: nic nie zabrakło, {lap} to Twój najlepszy czas ({track}).',
    de: '{race}, {day}: Es hat nichts gefehlt, {lap} ist deine Bestzeit ({track}).',
    es: '{race}, {day}: no te faltó nada, {lap} es tu mejor tiempo en {track}.',
  },
  racedBehind: {
    en: '{race}, {day}: {gap} behind your best at {track}, {lap} against {past} ({best}).',
    pl: '{race}, {day}: {gap} za Twoim najlepszym czasem ({track}), {lap} wobec {past} ({best}).',
    de: '{race}, {day}: {gap} hinter deiner Bestzeit ({track}), {lap} gegen {past} ({best}).',
    es: '{race}, {day}: a {gap} de tu mejor tiempo en {track}, {lap} frente a {past} ({best}).',
  },
  quickerBefore: {
    en: 'You had been quicker before: {past} ({best}) against {lap} ({track}, {day}).',
    pl: 'Wcześniej było szybciej: {past} ({best}) wobec {lap} ({track}, {day}).',
    de: 'Du warst davor schon schneller: {past} ({best}) gegen {lap} ({track}, {day}).',
    es: 'Ya habías ido más rápido antes: {past} ({best}) frente a {lap} ({track}, {day}).',
  },
} satisfies Record<string, Texts>

export const missing = anyOf([
  '(?:far|much|seconds?|tenths?|long way) (?:\\w+ ){0,4}off|off (?:my|the) (?:\\w+ )?(?:best|record|pb|quickest|fastest)',
  'short of|shy of|behind|miss(?:ed|ing)?|away from',
  '(?:ge)?fehl(?:t|te|ten|en)|hinter (?:\\w+ ){1,2}(?:best\\w*|rekord\\w*|schnellste\\w*)|weit (?:\\w+ ){1,10}weg|entfernt',
  '(?:za)?brak(?:lo|nie|owalo|uje|owac)|daleko (?:\\w+ ){0,3}(?:do|od)',
  'falt(?:o|aron|aba|aban)|me faltan?|lejos|a cuant\\w+ (?:\\w+ ){0,4}de(?:l| mi| la)? (?:\\w+ )?(?:mejor|record|marca)',
])
/** German "was fehlt" and Spanish "qué falta" also ask what to pack. */
const toBest = anyOf([
  '(?:pa|para|hasta|al?|del?) (?:(?:mi|la|el) )?(?:mejor|record|marca)',
  '(?:auf|zu[rm]?) (?:\\w+ )?(?:bestzeit|rekord|(?:beste|schnellste)[nr]? (?:runde|zeit))',
])
/** "How much did I take off my record?" asks for what was gained. */
const takenOff = anyOf(['(?:take|took|taken|taking|knock\\w*|shav\\w*|cut) (?:\\w+ )?off'])
/** That of all riders is in no record. */
export const ofAllRiders = anyOf([
  '(?:lap|track|circuit|course) record',
  '(?:strecken|runden|bahn)rekord',
  'rekord\\w* (?:toru|okrazenia)',
  'record (?:de la|del) (?:pista|circuito|vuelta)',
])

/** "Last time" is a day, "last time out" a single ride. */
export const lastOuting = anyOf([
  'last (?:time out|time i (?:was|went) out|outing|ride|run|stint|session|one)',
  'letzte[nrs]? (?:ausfahrt|fahrt|turn|stint|session)|zuletzt draussen',
  'ostatni\\w* (?:wyj(?:azd|ezdzi)|przej(?:azd|ezdzi)|sesj)\\w*',
  'ultim[oa] (?:salida|tanda|vez que sali)',
])

/** These are compared within a session. */
const ofSomeLaps: Topic[] = ['average', 'secondBest', 'lastLap', 'worst', 'slow']

/** Whether a question asks what some rides, and not all at a track, lacked to the rider's best. */
export function asksGapToBest({ category, said, past, laps, order, nuances }: Scope, text: string) {
  // On these two pages the page itself says which rides are meant, so the question needs neither a
  // day nor "last".
  const isOfPage = category === 'session' || category === 'event'
  // "Last" picks the ride only where neither a page nor a past day does so already.
  const isOfLast = !isOfPage && !past && said.has('last')
  // in English, "last session" is also the end of a day
  const more: Topic[] = [
    'qualifying',
    ...(toBest.test(text) ? ['pack' as const] : []),
    ...(isOfLast ? ['closing' as const] : []),
  ]
  // The first condition makes sure that some ride is singled out; without it, the question would
  // be about all rides at a track. The conditions on laps, order and nuances leave a numbered lap,
  // a ranking or a winner to other answers. Both takenOff and ofAllRiders have to be tested
  // besides missing, as their questions can hold the same words: "how far off the lap record was
  // I?" passes missing but asks for a time that the rider's records lack.
  return (
    (isOfPage || !!past || isOfLast) &&
    (said.has('best') || said.has('record')) &&
    laps.number === undefined &&
    !order.length &&
    !nuances.has('winner') &&
    !nuances.has('whichLap') &&
    !ofSomeLaps.some((topic) => said.has(topic)) &&
    isOfLapTimes(said, more) &&
    missing.test(text) &&
    !takenOff.test(text) &&
    !ofAllRiders.test(text)
  )
}

/** The last time that the rider was there may have been a race for his team. */
function gapInLastRace(records: RiderRecords, formatter: Formatter, { place, said }: Scope) {
  // The rides are matched by the id of the place, so a question that names no track gets nothing
  // from here, and gapToBest goes on with the rider's own rides alone.
  if (!place || !said.has('last')) return undefined
  const there = records.rides().filter(({ trackId }) => trackId === place.id)
  // The days are compared as text, not as dates, so the latest one wins only while they are
  // written with the year first.
  const day = there.reduce((last, ride) => (ride.day > last ? ride.day : last), '')
  const ofDay = there.filter((ride) => ride.day === day)
  const ride = quickest(ofDay)
  // One ride of his own on that day is enough to leave the race out. The check for a missing ride
  // must stay beside it, because every() is true for an empty list, as when he has no rides there.
  if (!ride || !ofDay.every(isForTeam)) return undefined
  // The assertion holds because these rides include those of the day, among which a quickest one
  // was just found. Wet and dry rides are not kept apart here, and the two race sentences name no
  // weather.
  const best = quickest(there)!
  const known = { ...figuresInRace(ride, formatter), track: place.name }
  // An equal time counts as the best, so nothing was missing. With 95400 in the race and 94900 as
  // the best, the gap handed on is 500.
  return best.bestLapTime < ride.bestLapTime
    ? formatter.say(texts.racedBehind, {
        ...known,
        gap: formatter.seconds(ride.bestLapTime - best.bestLapTime),
        past: formatter.lap(best.bestLapTime),
        best: formatter.day(best.day),
      })
    : formatter.say(texts.raced, known)
}

/**
 * Joins two views of "last time": the race for a team, if the last day at the track was one, and
 * the rider's own rides. With a race, only the head of the own answer is kept, as a fact below it;
 * the further facts of that answer are dropped.
 */
export const gapToBest: FigureAnswering = async (records, formatter, scope) => {
  const isOfPage = scope.category === 'session' || scope.category === 'event'
  // A page already names its session or event, so the last race at the track must not push in
  // front of it.
  const inRace = isOfPage ? undefined : gapInLastRace(records, formatter, scope)
  const own = await gapOfOwnRides(records, formatter, scope)
  return inRace ? { head: inRace, facts: [own.head] } : own
}

/**
 * Picks one ride and ranks it against its rivals. If another ride leads, compareToBest tells the
 * gap; if this one leads, nothing was missing and the answer tells by how much it beat the best
 * before it.
 */
const gapOfOwnRides: FigureAnswering = (records, formatter, scope) => {
  // Rides for a team are taken out first, so they can neither be the ride that is judged nor mark
  // an event as ridden.
  const all = withRides(records, formatter, scope).sessions.filter((ride) => !isForTeam(ride))
  // before an event is ridden, its rides are all those at its track
  const isAhead =
    scope.category === 'event' && !scope.past && !all.some(({ eventId }) => eventId === scope.id)
  // Before the event, only the day of the first ride in the list counts, so the order in which
  // withRides gives them decides which day that is.
  const rides = isAhead ? all.filter(({ day }) => day === all[0]?.day) : all
  // The ride of the page may have been filtered out above, for instance as one for a team. Then
  // the quickest of the remaining rides is judged instead.
  const ofPage = scope.category === 'session' && rides.some(({ id }) => id === scope.id)
  const ride = quickest(ofPage ? rides.filter(({ id }) => id === scope.id) : rides)
  // A past day without a time gets its own answer. Without this line, the question would fall
  // through to compareToBest and no longer be about that day.
  if (!ride && scope.past) return noTimes(records, formatter, scope)
  // Without a ride, the related session stands in, and then the id of the page.
  const asked = { id: ride?.id ?? scope.related.session ?? scope.id, corners: [], text: '' }
  const ranked = ride ? rivals(records, ride) : []
  // The first of the ranked rides has to be this very ride for the rest to hold: the gap to the
  // earlier best below is a plain subtraction. The scope goes along only when there is no ride to
  // name.
  if (!ride || ranked[0]?.id !== ride.id)
    return compareToBest(records, formatter, ride ? asked : { ...asked, scope })
  // The ranking starts with the quickest, so the first earlier ride is the best until then. With
  // this ride at 94200, a later one at 94500 and an earlier one at 94900, the later one is skipped
  // and the gap is 700.
  const before = ranked.find(({ date }) => date < ride.date)
  // Track and day are taken out by name because the head below also uses them without a text from
  // the table.
  const { track, day, ...named } = naming(records, ride, formatter)
  const told = formatter.say(texts.nothingMissing, {
    ...named,
    track,
    day,
    lap: formatter.lap(ride.bestLapTime),
  })
  // If the question names the weather itself, the comparison with the dry is left out. Otherwise,
  // where there is one, it becomes the head, and "nothing was missing" moves down to the facts.
  const behind = scope.sky ? undefined : toDry(records, ride, formatter)
  // "last time" may have ended in the rain
  const wet = ofPage ? undefined : rides.find((one) => one.isWet && one.date > ride.date)
  // A wet ride without a lap time has nothing to compare, so it is checked before toDry is called.
  const inRain = wet && isTimed(wet) && toDry(records, wet, formatter)
  // The facts may hold undefined or false where a condition fails, so whoever reads them has to
  // expect gaps in the list.
  return {
    head: behind ? `${track}, ${day}: ${behind}.` : told,
    facts: [
      behind && told,
      inRain && `${sessionName(records, wet, formatter)}: ${inRain}`,
      before &&
        formatter.say(texts.beaten, {
          gap: formatter.seconds(before.bestLapTime - ride.bestLapTime),
          session: sessionText(before, formatter),
        }),
    ],
  }
}

/** "Was this my quickest here up to then?", asked about a ride */
export const asksBestUntilThen = ({ category, said, nuances }: Scope, text: string) =>
  category === 'session' &&
  (said.has('best') || said.has('record') || said.has('fast') || nuances.has('quicker')) &&
  isOfLapTimes(said, ['ride', 'rode', 'faster', 'progress', 'replace']) &&
  asksUntilThen(text)

/**
 * Judges a ride only by what came before it: a quicker lap ridden later does not change the
 * answer, unlike in gapToBest, where the ride must lead all its rivals.
 */
export const bestUntilThen: FigureAnswering = (records, formatter, scope) => {
  const { say, lap, day } = formatter
  // The ride is looked up among all records by the related session, not in the sessions of the
  // scope. If it is not found or has no time, there is nothing to judge.
  const ride = records.rides().find(({ id }) => id === scope.related.session)
  if (!ride || !isTimed(ride)) return noTimes(records, formatter, scope)
  // This ride need not lead the ranking here, so the earlier one can be the quicker of the two,
  // and the next condition has to find out.
  const before = rivals(records, ride).find(({ date }) => date < ride.date)
  const known = { ...naming(records, ride, formatter), lap: lap(ride.bestLapTime) }
  // Only a strictly quicker earlier ride makes it a no. With 94900 before and 94900 now, the
  // answer is yes, and the earlier time follows as a fact. For a first ride there, that fact is
  // undefined.
  return before && before.bestLapTime < ride.bestLapTime
    ? {
        head: say(texts.quickerBefore, {
          ...known,
          past: lap(before.bestLapTime),
          best: day(before.day),
        }),
      }
    : {
        head: say(texts.bestThen, known),
        facts: [before && say(texts.before, { session: sessionText(before, formatter) })],
      }
}

/** "How far off my best was I last time out?" */
const gapOfLastRide: FigureAnswering = (records, formatter, scope) =>
  gapToBest(records, formatter, {
    ...scope,
    said: new Set([...scope.said, 'session' as const]),
    sessions: scope.sessions.slice(0, 1),
  })

/**
 * Returns the function that answers, not the answer. "Last time out" narrows the scope to its
 * first session, while "last time" keeps all rides of the day. The race check in gapToBest reads
 * the records directly, so this narrowing does not reach it.
 */
export const gapToBestAsked = (text: string) => (lastOuting.test(text) ? gapOfLastRide : gapToBest)
