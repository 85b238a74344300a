/** "How much am I missing to the fastest guys in my last race?": only the rider's own place and lap are known. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOf, trackCalled } from '../questions/namedRecords'
import { parseQuestion } from '../questions/parsedQuestion'
import { namesRace } from '../questions/raceFacets'
import { scopeOf } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { resultTexts } from './resultTexts'
import type { Ride } from './rides'

/**
 * Answers how far the rider was behind the fastest in a race. The gap itself cannot be told, so
 * the answer says that first and then gives what is known: the rider's own finishing place and
 * best lap. The question has to pass three patterns, then one finished race is chosen from the
 * rides and matched with its entered result. Undefined means that this answer does not apply.
 */
const texts = {
  noTimes: {
    en: 'The times of other riders are not recorded.',
    pl: 'Czasów innych zawodników nie ma w zapisach.',
    de: 'Die Zeiten anderer Fahrer sind nicht eingetragen.',
    es: 'Los tiempos de otros pilotos no están anotados.',
  },
  ownLap: {
    en: 'Your best lap: {lap}.',
    pl: 'Twoje najlepsze okrążenie: {lap}.',
    de: 'Deine beste Runde: {lap}.',
    es: 'Tu mejor vuelta: {lap}.',
  },
} satisfies Record<string, Texts>

/**
 * Has to mean riders, not laps. The German "auf die schnellsten" therefore counts only at the end
 * of the text or before words such as "im" or "beim": "auf die schnellsten im Rennen" matches,
 * "auf die schnellsten Runden" does not.
 */
const fastest = anyOf([
  '(fast|quick)(est)? (guys|lads|boys|girls|riders|people|ones|others|blokes|dudes|bunch|group)|front ?runners|(front|leading) (group|pack)',
  '(schnellen|schnellsten|besten) (jungs|leuten?|fahrern?|anderen|typen|burschen)|(auf|zu|hinter) (die|den) (schnellsten|schnellen)(?= (\\w+ )?(im|in|beim|bei|gefehlt|verloren)\\b|$)|spitzengruppe',
  'najszybszy(ch|mi|m)(?! (okraz|kolk|czas|sesj))|czolow(ki|ka|ce)',
  '(los|las) (\\w+ )?(mas )?(rapid[oa]s|punter[oa]s)(?! vueltas)|grupo de cabeza',
])
const missing = anyOf([
  'miss(ing|ed)?|los(e|ing|t)|behind|off|gap|slower|short',
  '(ge)?fehl\\w*|ruckstand|abstand|verlier\\w*|verlor\\w*|langsamer|hinter',
  '(za)?brak\\w*|s?trac\\w*|strat\\w*|wolniej\\w*|odstaj\\w*',
  'falt\\w*|pierdo|perdi|lejos|mas lent[oa]|diferencia|distancia|sacan|sacaron',
])

/** A race that is still going on has no result. */
const isFinished = (records: RiderRecords, { date }: Ride, minutes = 0) =>
  Date.parse(date) + minutes * 60_000 <= records.now.getTime()

export function behindFastest(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Answer | undefined {
  const text = plain(asked.text)
  // All three are needed: without missing, "who were the fastest guys in the race" would be
  // answered here too.
  if (!fastest.test(text) || !missing.test(text) || !namesRace(text)) return undefined
  if (!records.sees('sessions')) return undefined
  const { say, day, lap } = formatter
  const parsed = parseQuestion(namesOf(records), asked.text)
  const { place, past } = scopeOf(records, formatter, asked, parsed)
  const tracks = records.tracks()
  // A team race is matched by id, where the ride's id begins with that of the result. Other races
  // need the same day and the same track, with the name in the result looked up to compare ids.
  const resultOf = (ride: Ride) =>
    records
      .raceResults()
      .find((one) =>
        ride.teamRace
          ? ride.id.startsWith(one.id)
          : one.day === ride.day && trackCalled(tracks, one.track ?? '')?.id === ride.trackId,
      )
  // Both ends of the period count. A race that starts at 14:00 and has 20 minutes in its result is
  // kept from 14:20 on.
  const races = records
    .rides()
    .filter(({ type, trackId }) => type === 'race' && (!place || trackId === place.id))
    .filter((ride) => !past || (ride.day >= past.from && ride.day <= past.to))
    .filter((ride) => isFinished(records, ride, resultOf(ride)?.minutes ?? 0))
  // The race the question carries by id wins, if it got through the filters. Otherwise it is the
  // first one left, so the order of records.rides() decides.
  const race = races.find(({ id }) => id === asked.id) ?? races[0]
  if (!race) return { head: say(texts.noTimes), isOfAll: true }
  const result = resultOf(race)
  const known = { race: result?.race ?? race.track.name, day: day(race.day) }
  // A result without a finishing place is answered like no result at all.
  const own = result?.finished
    ? say(resultTexts.finished, { ...known, place: result.finished })
    : say(resultTexts.none, { where: `${known.race}, ${known.day}` })
  const ownLap = race.bestLapTime && say(texts.ownLap, { lap: lap(race.bestLapTime) })
  // The filter drops ownLap when the ride has no best lap, so no gap is left in the text.
  return { head: [say(texts.noTimes), own, ownLap].filter(Boolean).join(' '), isOfAll: true }
}
