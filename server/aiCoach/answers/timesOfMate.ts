/** "What times does Lea do here?": her best laps in the races of the team at a track, stint by stint. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Place } from '../questions/namedRecords'
import type { RiderRecords, TeamRaceSheet } from '../riderRecords'
import { dayOfRace, riderAsked } from './racesMeant'
import { type BestInRace, rankings } from './teamRanking'

/**
 * `anywhere` is no sentence of its own: it fills the {track} of `none` when the question names no
 * place. `best` and `none` open with the person and the track because they serve as the head,
 * while `stints` and `own` follow as facts and leave both out.
 */
const texts = {
  best: {
    en: '{person}, {track}: {lap} is the best lap in a race of your team ({race}, {day}).',
    pl: '{person}, {track}: {lap} to najlepsze okrążenie w wyścigach zespołu ({race}, {day}).',
    de: '{person}, {track}: {lap} ist die beste Runde in einem Rennen deines Teams ({race}, {day}).',
    es: '{person}, {track}: {lap} es la mejor vuelta en una carrera de tu equipo ({race}, {day}).',
  },
  none: {
    en: '{person}, {track}: no lap is recorded in a race of your team.',
    pl: '{person}, {track}: w wyścigach zespołu nie ma zapisanego okrążenia.',
    de: '{person}, {track}: In keinem Rennen deines Teams ist eine Runde eingetragen.',
    es: '{person}, {track}: no hay ninguna vuelta anotada en una carrera de tu equipo.',
  },
  stints: {
    en: '{race}, {day}, best lap of each stint: {laps}',
    pl: '{race}, {day}, najlepsze okrążenie każdego stintu: {laps}',
    de: '{race}, {day}, beste Runde jedes Stints: {laps}',
    es: '{race}, {day}, mejor vuelta de cada stint: {laps}',
  },
  own: {
    en: 'You: {lap} ({race}, {day})',
    pl: 'Ty: {lap} ({race}, {day})',
    de: 'Du: {lap} ({race}, {day})',
    es: 'Tú: {lap} ({race}, {day})',
  },
  anywhere: {
    en: 'all tracks',
    pl: 'wszystkie tory',
    de: 'alle Strecken',
    es: 'todos los circuitos',
  },
} satisfies Record<string, Texts>

/**
 * Up to five free words may stand between "what" and "times", so "what lap times" and "what sort
 * of times" both fit. "s times" is for a possessive written as "lea s times", where no question
 * word is needed.
 */
const ofPace = anyOf([
  'how (fast|quick|slow)|(what|whats|which) (\\w+ ){0,5}(times?|pace)|(best|fastest|quickest) (laps?|times?)|lap ?times?|s times',
  'wie (schnell|langsam|flott)|(was fur|welche) (\\w+ ){0,2}(\\w*zeiten|\\w*zeit|tempo)|(beste|schnellste)\\w* (runden?|zeit\\w*|rundenzeit\\w*)|bestzeit\\w*|(runden)?zeiten|rundenzeit',
  'jak (szybk\\w+|szybko|woln\\w+)|(jakie|jaki|jakim) (\\w+ )?(czas\\w*|temp\\w+)|(najlepsz|najszybsz)\\w+ (\\w+ )?(czas\\w*|okrazeni\\w*|kolk\\w+)|czasy',
  '(que|como de|cuan) rapid\\w+|(que|q|cuales) (\\w+ ){0,3}(tiempos?|ritmo|cronos?)|mejor\\w* (vueltas?|tiempos?)|vuelta rapida|tiempos de',
])

/** Whether a message asks how fast somebody else of the team is. */
export function asksTimesOfMate(records: RiderRecords, text: string) {
  // The wording is tested first, so the race sheets are read only for a question about pace.
  if (!ofPace.test(text)) return false
  const { riderId, isNamed } = riderAsked(records, records.raceSheets(), text)
  // An id alone isn't enough: without isNamed, a question that names nobody could pass for one
  // about a teammate. The owner is left out even when named.
  return isNamed && riderId !== records.owner.id
}

/**
 * Keeps the order in which the stints were driven. A stint whose best lap is null or 0 is dropped,
 * so the list can be shorter than the number of stints. Laps are rounded to whole milliseconds
 * before they are written.
 */
const stintsOf = (race: TeamRaceSheet, mate: string, { lap }: Formatter) =>
  race.driven.flatMap(({ riderId, bestLapMs }) =>
    riderId === mate && bestLapMs ? lap(Math.round(bestLapMs)) : [],
  )

export function timesOfMate(
  records: RiderRecords,
  formatter: Formatter,
  { mate, place }: { mate: string; place?: Place },
): Answer {
  const { say, lap, day, list } = formatter
  const races = records.raceSheets().filter((race) => !place || race.place?.id === place.id)
  // Looked up in all race sheets and not just in `races`, so that a mate who never raced at the
  // asked track is still called by name in the answer that no lap is recorded.
  const person =
    records
      .raceSheets()
      .flatMap(({ entries }) => entries)
      .find(({ riderId }) => riderId === mate)?.name ?? ''
  // One entry for each track where the mate has a ranked lap; other tracks drop out. The owner's
  // lap on the same track is carried along for the comparison further down and may be undefined.
  const bests = rankings(records, { place }).flatMap(({ track, ranked }) => {
    const best = ranked.find(({ entry }) => entry.riderId === mate)
    const own = ranked.find(({ entry }) => entry.riderId === records.owner.id)
    return best ? { track, best, own } : []
  })
  const lapIn = ({ race, lapMs }: BestInRace) => ({
    lap: lap(lapMs),
    race: race.title,
    day: day(dayOfRace(records, race)),
  })
  const heads = bests.map(({ track, best }) => say(texts.best, { person, track, ...lapIn(best) }))
  // Turns round the order of the sheets; toReversed makes a copy, so `races` stays as it was.
  const stints = races.toReversed().flatMap((race) => {
    const laps = stintsOf(race, mate, formatter)
    const known = { race: race.title, day: day(dayOfRace(records, race)), laps: list(laps) }
    // a single one is the best lap that is told already
    return laps.length > 1 ? say(texts.stints, known) : []
  })
  // Told only for a named place. Without one there may be several tracks, and the first one's lap
  // would stand there with no track beside it. If the mate has no lap at the place, the owner's
  // isn't told either.
  const own = place && bests[0]?.own
  // With no best lap the joined heads are an empty string, which is falsy, so `none` takes over.
  return {
    head: heads.join(' ') || say(texts.none, { person, track: place?.name ?? say(texts.anywhere) }),
    facts: [...stints, own && say(texts.own, lapIn(own))],
    isOfAll: true,
  }
}
