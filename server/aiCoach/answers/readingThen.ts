/** What the odometer of a motorcycle read at some time in the past, as far as it was noted. */

import { plain } from '../../lib/plainText'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { dateRangeText } from '../questions/scope'
import type { DateRange } from '../questions/dateRanges'
import type { RiderRecords } from '../riderRecords'
import { sumOf } from './rideSums'
import type { Asked } from './answerParts'
import type { Work } from './costs'
import { type Formatter, plainly } from '../formatter'
import { bikeName, jobNames } from './recordNames'

/**
 * Tells odometer readings of the past from the maintenance entries, since that is where they are
 * noted. readingAt adds a sentence to an answer about one piece of work, and readingsIn answers by
 * itself for a whole span of time. Where a reading is missing, neither estimates one: the first
 * tells the distance ridden since, the second today's reading and one that was noted at another
 * time.
 */
const texts = {
  at: {
    en: 'At {odometer}.',
    pl: 'Przy {odometer}.',
    de: 'Bei {odometer}.',
    es: 'A los {odometer}.',
  },
  notNoted: {
    en: 'The odometer reading then is not recorded; {distance} ridden since.',
    pl: 'Stanu licznika wtedy nie zapisano; od tego czasu {distance}.',
    de: 'Der Tachostand dabei ist nicht eingetragen; seitdem {distance} gefahren.',
    es: 'La lectura del marcador no está anotada; desde entonces, {distance}.',
  },
  reading: {
    en: '{odometer} on {day} ({job})',
    pl: '{odometer}, {day} ({job})',
    de: '{odometer} am {day} ({job})',
    es: '{odometer} el {day} ({job})',
  },
  noReading: {
    en: '{bike}: no odometer reading is recorded. Now {odometer}.',
    pl: '{bike}: brak zapisanego stanu licznika. Teraz {odometer}.',
    de: '{bike}: Kein Tachostand ist eingetragen. Jetzt {odometer}.',
    es: '{bike}: no hay ninguna lectura anotada. Ahora {odometer}.',
  },
} satisfies Record<string, Texts>

/**
 * Tested against text that went through `plain`, so the words are written in lower case and
 * without accents. "At what" is enough, without the word odometer.
 */
const asksReading =
  /\b(at (what|how many)|(bei|mit) (wie ?viel|welch)\w*|przy (jakim|ilu)|(a|con) (cuant|que kilo)\w*|odometer|mileage|tachostand|kilometerstand|km stand|stan\w* licznika|przebieg\w*|kilometraje|marcador|cuentakilometros)\b/

/** The reading at some work, where a question asks for it. */
export function readingAt(
  records: RiderRecords,
  { id, text }: Asked,
  { date, odometer }: Work,
  formatter: Formatter,
) {
  const { say, distance } = formatter
  // The empty text means that nobody asked for a reading. The other results start with a space, so
  // a caller can append any of them to a sentence as it is.
  if (!asksReading.test(plain(text))) return ''
  // A reading of 0 counts as not noted, just as a missing one does.
  if (odometer) return ` ${say(texts.at, { odometer: distance(odometer) })}`
  // Only the day part of the date is compared, "2024-05-03" of "2024-05-03T09:00", because rides
  // carry a plain day. Rides on the day of the work itself count as ridden since.
  const since = records
    .rides()
    .filter((one) => one.motorcycleId === id && one.day >= date.slice(0, 10))
  return ` ${say(texts.notNoted, { distance: sumOf(since, formatter).distance })}`
}

/** The readings that were noted in a time, with the work at which they were. */
export function readingsIn(
  records: RiderRecords,
  id: string,
  past: DateRange,
  formatter: Formatter,
): Answer {
  const { say, day, distance, list } = formatter
  const motorcycle = records.motorcycle(id)
  // The span of time is part of this name, so "no odometer reading is recorded" is said of that
  // time only and not of the motorcycle as a whole.
  const bike = `${bikeName(motorcycle)}, ${dateRangeText(past, formatter)}`
  // Drops work without a reading or with 0, so the `?? 0` in textOf never takes effect.
  const noted = records.maintenanceOf(id).filter(({ odometer }) => odometer)
  const textOf = ({ odometer, date, type }: (typeof noted)[number]) =>
    say(texts.reading, {
      odometer: distance(odometer ?? 0),
      day: day(date),
      job: say(jobNames[type]),
    })
  const then = noted.filter(({ date }) => date >= past.from && date <= past.to)
  return then.length
    ? { head: `${plainly(bike)}: ${list(then.map(textOf))}.` }
    : {
        head: say(texts.noReading, { bike, odometer: distance(motorcycle.odometer ?? 0) }),
        facts: noted.slice(0, 1).map(textOf),
      }
}
