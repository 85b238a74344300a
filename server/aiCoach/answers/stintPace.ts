/** How fast the riders of an endurance race are: as they rode, else as it is planned. */

import { anyOf } from '../questions/askingHow'
import type { RaceEntry } from '../raceSheets'
import type { TeamRaceSheet } from '../riderRecords'
import { isOwn, personText, type RaceAsked, type Telling } from './raceEntries'
import { asksOfSelf, isCalled } from './racesMeant'
import { aStint, hasBegun, sumOf } from './stintsMeant'
import { stintTexts as texts } from './stintTexts'
import { hourIn } from './teamRacesAhead'

/**
 * Compares how fast the riders of a race are and how far apart their laps lie. `pace` picks the
 * source of the times: best laps if the question asks for them, mean laps worked out from the
 * driven stints, or the planned aims as long as nothing is ridden. A rider who asks about his own
 * stints gets these one by one instead, if there are at least two to compare. `evenness` uses just
 * the best lap of each stint.
 */
const ofBest = anyOf([
  '(best|fastest|quickest) (lap|time|round)s?',
  '(schnellste|beste)\\w* (runde|zeit)n?|bestzeit\\w*',
  '(najszybsz|najleps)\\w+ (okraz|czas|kolk)\\w*',
  '(mejor|mas rapida) (vuelta|tiempo)|vueltas? mas rapidas?|vuelta rapida',
])
/** The riders whom a question compares, otherwise all. */
function comparedIn({ entries }: TeamRaceSheet, { records, text }: RaceAsked) {
  const words = text.split(' ')
  const others = entries.filter(
    (entry) => !isOwn(records)(entry) && words.some((word) => isCalled(entry.name, word)),
  )
  const some = entries.filter(
    (entry) => others.includes(entry) || (isOwn(records)(entry) && asksOfSelf(text)),
  )
  // One name alone is no comparison, so everybody is listed then. "Lea and me" gives two riders,
  // "how fast is Lea?" gives all.
  return others.length && some.length > 1 ? some : entries
}

/** The average lap of a rider's stints that are over. */
function meanLapMs({ driven }: TeamRaceSheet, { riderId }: RaceEntry) {
  // A stint that is still running has no end, and one without laps would spoil the division, so
  // both are left out.
  const own = driven.filter((stint) => stint.riderId === riderId && stint.until && stint.laps)
  const ms = own.map(({ from, until }) => Date.parse(until!) - Date.parse(from)) // those that are over
  // All the time is divided by all the laps, so a long stint weighs more: 20 laps in 40 min and 10
  // in 25 min give 65 min for 30 laps, 2:10 each, and not the 2:15 between 2:00 and 2:30.
  return own.length ? sumOf(ms) / sumOf(own.map(({ laps }) => laps)) : null
}

/** "Did I get slower in my second stint?" */
function paceOfStints(race: TeamRaceSheet, asked: RaceAsked) {
  const { say, list, lap } = asked.formatter
  const own = race.driven.filter(
    ({ riderId, until, laps }) => isOwn(asked.records)({ riderId }) && until && laps,
  )
  const laps = own.map((stint) =>
    say(texts.lapFrom, {
      lap: lap(Math.round((Date.parse(stint.until!) - Date.parse(stint.from)) / stint.laps!)), // only such are left
      hour: hourIn(asked.records, race, stint.from),
    }),
  )
  // A single stint shows no change; undefined sends `pace` on to its comparison of the riders.
  return laps.length > 1 ? say(texts.meanLaps, { laps: list(laps) }) : undefined
}

export const pace: Telling = (race, asked) => {
  const { say, list, lap } = asked.formatter
  // The race must have begun and have a driven stint; until then the planned aims are told.
  const isRidden = hasBegun(race, asked) && race.driven.length > 0
  const isOfStints = isRidden && aStint.test(asked.text) && asksOfSelf(asked.text)
  const isOfOwn = isOfStints && comparedIn(race, asked).length === race.entries.length
  const ofOwn = isOfOwn ? paceOfStints(race, asked) : undefined
  if (ofOwn) return ofOwn
  const isOfBest = isRidden && ofBest.test(asked.text)
  const msOf = (entry: RaceEntry) =>
    isOfBest ? entry.bestLapMs : isRidden ? meanLapMs(race, entry) : entry.aimMs
  const laps = comparedIn(race, asked)
    .flatMap((entry) => {
      const ms = msOf(entry)
      // Riders without a time drop out here, so the sorting below, fastest first, has only numbers
      // to compare.
      return ms ? { entry, ms } : []
    })
    .toSorted((one, other) => one.ms - other.ms)
    .map(({ entry, ms }) => `${personText(entry, asked)} ${lap(Math.round(ms))}`)
  const text = isOfBest ? texts.bestLaps : isRidden ? texts.meanLaps : texts.plannedPace
  return laps.length ? say(text, { laps: list(laps) }) : say(texts.noPlan)
}

/** How far the best laps of a rider's stints lie apart: single laps of the others aren't recorded. */
export const evenness: Telling = (race, asked) => {
  const { say, list, lap, seconds } = asked.formatter
  const riders = race.entries
    .flatMap((entry) => {
      const laps = race.driven
        .filter(({ riderId }) => riderId === entry.riderId)
        .flatMap(({ bestLapMs }) => bestLapMs ?? [])
      // A gap needs two laps. Best laps of 1:38.2, 1:38.9 and 1:38.5 give 0.7 seconds, and the
      // rider with the smallest gap is told first.
      return laps.length > 1 ? { entry, laps, gapMs: Math.max(...laps) - Math.min(...laps) } : []
    })
    .toSorted((one, other) => one.gapMs - other.gapMs)
    .map(({ entry, laps, gapMs }) =>
      say(texts.apart, {
        person: personText(entry, asked),
        gap: seconds(gapMs),
        laps: list(laps.map((ms) => lap(ms))),
      }),
    )
  return riders.length ? say(texts.evenness, { riders: riders.join('; ') }) : say(texts.tooFew)
}
