/*
 * Finds the ride on which the rider was furthest off their own best lap at the same track, and
 * words it as an answer. The matchers at the end decide from the text and page whether that is
 * asked; worstOfEvent then picks the event's rides and hands them to worstSession. The rides
 * passed in are the candidates, but each is measured against all recorded rides at its track. An
 * undefined result means that there is nothing to compare.
 */
import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { weatherWord } from './answerParts'
import { whenRidden } from './partOfDay'
import { isForTeam, type Ride } from './rides'
import { isTimed, quickest, type TimedSession } from './sessionFigures'

const texts = {
  slowest: {
    en: 'Your slowest session: {where}, {lap}, {gap} behind your best there.',
    pl: 'Twoja najwolniejsza sesja: {where}, {lap}, {gap} za Twoim najlepszym czasem tam.',
    de: 'Deine langsamste Session: {where}, {lap}, {gap} hinter deiner Bestzeit dort.',
    es: 'Tu tanda más lenta: {where}, {lap}, a {gap} de tu mejor tiempo allí.',
  },
  dry: {
    en: 'The slowest in the dry: {where}, {lap}, {gap} behind it.',
    pl: 'Najwolniejsza na suchym: {where}, {lap}, {gap} straty.',
    de: 'Die langsamste im Trockenen: {where}, {lap}, {gap} dahinter.',
    es: 'La más lenta en seco: {where}, {lap}, a {gap}.',
  },
} satisfies Record<string, Texts>

/** The ride that was furthest from the rider's own best at its track, and in the rain also that in the dry. */
export function worstSession(
  records: RiderRecords,
  formatter: Formatter,
  rides: Ride[],
): Answer | undefined {
  const { say, lap, seconds } = formatter
  const bestAt = ({ trackId }: Session) =>
    quickest(records.rides().filter((ride) => ride.trackId === trackId))!.bestLapTime // that ride itself at least
  // A ratio, so that long and short tracks can be compared. A lap of 64 against a best of 60 gives
  // 1.067 and ranks as worse than 126 against 120, which is 1.05, though its gap is 4 and not 6.
  const lagOf = (ride: TimedSession) => ride.bestLapTime / bestAt(ride)
  const sorted = rides
    .filter((ride) => !isForTeam(ride))
    .filter(isTimed)
    .toSorted((one, other) => lagOf(other) - lagOf(one))
  const [worst] = sorted
  // The list runs from the largest lag down and no lag is below 1, so a first one of exactly 1
  // means that every candidate equals the best at its track.
  if (!worst || lagOf(worst) === 1) return undefined
  const told = (ride: TimedSession) => ({
    where: [
      ride.track.name,
      whenRidden(records, ride, formatter),
      ...(ride.isWet ? [weatherWord(ride, formatter)] : []),
    ].join(', '),
    lap: lap(ride.bestLapTime),
    gap: seconds(ride.bestLapTime - bestAt(ride)),
  })
  // Rain may explain the lag, so the first dry ride in the same order is told too. If the worst
  // was dry already, it would be the same ride.
  const dry = worst.isWet ? sorted.find(({ isWet }) => !isWet) : undefined
  return {
    head: say(texts.slowest, told(worst)),
    facts: [dry && say(texts.dry, told(dry))],
  }
}

/**
 * The word for the session has to come before the one for worst: "which session was my worst"
 * matches, "which was my worst session" does not. The patterns are in lower case and without
 * accents, so the text has to come in that form.
 */
const whichWorst = anyOf([
  '(which|what) (\\w+ ){0,3}(session|run|stint|outing) (\\w+ ){0,5}(worst|slowest)',
  'welche[rs]? (turn|session|fahrt|stint|ausfahrt) (\\w+ ){0,5}(schlechtesten?|langsamsten?)',
  '(ktor|jak)\\w+ (sesj|jazd|wyjazd)\\w* (\\w+ ){0,5}(najgorz\\w+|najgorsz\\w+|najwoln\\w+|najslab\\w+)',
  '(que|q|cual) (fue )?(\\w+ )?(tanda|sesion|salida) (\\w+ ){0,5}(peor|mas lent[oa])',
])

export const namesWorstSession = (text: string) => whichWorst.test(text)

/** "Which session was my worst today?", on the page of an event */
export const asksWorstSession = ({ category, past, said }: Scope, text: string) =>
  category === 'event' &&
  (!past || past.from === past.to) &&
  !said.has('lap') &&
  whichWorst.test(text)

/** Of the event's own sessions and recordings; nothing if there is only one with a lap time. */
export function worstOfEvent(records: RiderRecords, formatter: Formatter, { id }: Scope) {
  const rides = records.rides().filter((ride) => ride.eventId === id && !isForTeam(ride))
  // Counted after team rides and those without a lap time are gone, since a single ride left over
  // would be the worst of nothing.
  return rides.filter(isTimed).length > 1 ? worstSession(records, formatter, rides) : undefined
}
