/** "Was I quicker on Saturday or on Sunday?", asked about an event: both are days of its weekend. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { dayOf } from './eventAsked'
import { isTimed, quickest } from './sessionFigures'

/**
 * Tells on which of two weekdays the rider was quicker around an event. weekdaysCompared turns a
 * message into weekday numbers, and quickerWeekday takes these as named, together with the event.
 * It turns each number into a date, picks the quickest timed ride of that date at the event's
 * track, and words the reply by how many dates have one. Both halves share the numbering from 0
 * for Sunday, which has to agree with getUTCDay.
 */
const texts = {
  quicker: {
    en: '{event}: quickest on {day}, with {best}.',
    pl: '{event}: najszybciej {day}, {best}.',
    de: '{event}: am schnellsten am {day}, mit {best}.',
    es: '{event}: lo más rápido, el {day}, con {best}.',
  },
  same: {
    en: '{event}: equally quick on both days, with {best}.',
    pl: '{event}: oba dni tak samo szybkie, {best}.',
    de: '{event}: an beiden Tagen gleich schnell, mit {best}.',
    es: '{event}: igual de rápido los dos días, con {best}.',
  },
  onlyOne: {
    en: '{event}: lap times are recorded only for {day}, the best is {best}.',
    pl: '{event}: czasy okrążeń są zapisane tylko z jednego dnia ({day}), najlepszy to {best}.',
    de: '{event}: Rundenzeiten gibt es nur vom {day}, die beste ist {best}.',
    es: '{event}: solo hay tiempos de vuelta del {day}, el mejor es {best}.',
  },
  none: {
    en: '{event}: no lap times are recorded for {days}.',
    pl: '{event}: brak zapisanych czasów okrążeń. Dni: {days}.',
    de: '{event}: Keine Rundenzeiten sind eingetragen für {days}.',
    es: '{event}: no hay tiempos de vuelta anotados de estos días: {days}.',
  },
} satisfies Record<string, Texts>

/** The days of the week, from Sunday on. */
const weekdays = [
  'sun(?:day)?|sonntag|sunntig|niedziel\\w*|domingo',
  'mon(?:day)?|montag|poniedzial\\w*|lunes',
  'tue(?:s(?:day)?)?|dienstag|wtor\\w+|martes',
  'wed(?:nesday)?|mittwoch|srod\\w|miercoles',
  'thu(?:rs?(?:day)?)?|donnerstag|czwart\\w+|jueves',
  'fri(?:day)?|freitag|piat(?:ek|ku)|viernes',
  'sat(?:urday)?|samstag|sonnabend|samschtig|sobot\\w*|sabado',
]
/**
 * The groups inside the names are non-capturing, so that eitherDay captures exactly two things,
 * the two day names. A capturing group added to weekdays would shift what weekdaysCompared slices
 * out.
 */
const anyDay = `(?:${weekdays.join('|')})`
/** "Saturday or Sunday", "on Saturday morning or on Sunday" */
const eitherDay = new RegExp(
  `\\b(${anyDay})(?: \\w+)? (?:or|oder|czy|albo|o) (?:\\w+ ){0,2}(${anyDay})\\b`,
)

/**
 * Without one of these words, two weekdays in a message aren't taken as a comparison of pace.
 */
const quicker = anyOf([
  'quick(er|est)|fast(er|est)?|better|best|slow(er|est)',
  'schnell(er|ste\\w*)?|flotter|besser|beste\\w*|langsamer',
  '(naj)?(szybsz\\w+|szybciej|lepsz\\w+|lepiej|wolniej)',
  'mas (rapid|lent)[oa]|mejor|peor|volando',
])

const dayMs = 86_400_000
/**
 * A bare date is parsed as midnight UTC and written back in UTC, so neither the server's time zone
 * nor a clock change can move the day. Month ends roll over: the last of a month plus 1 gives the
 * first of the next.
 */
const shifted = (day: string, days: number) =>
  new Date(Date.parse(day) + days * dayMs).toISOString().slice(0, 10)

/** The numbers of the weekdays that a message compares by their pace, given in plain letters. */
export function weekdaysCompared(text: string) {
  // "was i quicker on saturday or on sunday" gives the names saturday and sunday, and so [6, 0].
  // Without a word of pace or a pair of days the result is empty.
  const named = quicker.test(text) ? (eitherDay.exec(text)?.slice(1) ?? []) : []
  return named.map((name) => weekdays.findIndex((words) => new RegExp(`^(${words})$`).test(name)))
}

/** The day of that name during an event, else the one nearest to its beginning. */
function dateNear({ startDate, endDate }: Event<string>, weekday: number) {
  // An event without an end date lasts one day, so from and to are equal.
  const [from, to] = [dayOf(startDate), dayOf(endDate ?? startDate)]
  // Seven days in a row hold each weekday once, so dates has one entry for a number from 0 to 6,
  // and dates[0] exists. For an event from Friday to Sunday, Saturday is found at +1, and Thursday
  // at -1, the day before it starts.
  const near = [0, 1, 2, 3, -1, -2, -3].map((days) => shifted(from, days))
  const dates = near.filter((day) => new Date(day).getUTCDay() === weekday)
  return dates.find((day) => day >= from && day <= to) ?? dates[0]!
}

export function quickerWeekday(
  records: RiderRecords,
  { say, lap, list, tag, day: dateText }: Formatter,
  { event, named }: { event: Event<string>; named: number[] },
): Answer {
  // The days are midnight UTC; written in a time zone west of it, they would get the name of the
  // day before.
  const written = new Intl.DateTimeFormat(tag, { weekday: 'long', timeZone: 'UTC' })
  const nameOf = (day: string) => `${written.format(new Date(day))}, ${dateText(day)}`
  // Sorted as text, which is by date for ISO days, so the facts run in calendar order even if
  // Sunday was named first.
  const days = named.map((weekday) => dateNear(event, weekday)).toSorted()
  // A day without a timed ride at this track adds nothing, so the length of timed decides between
  // the texts below.
  const timed = days.flatMap(
    (day) =>
      quickest(
        records
          .rides()
          .filter((ride) => ride.day === day && ride.trackId === event.trackId)
          .filter(isTimed),
      ) ?? [],
  )
  const known = { event: event.track?.name ?? '' }
  // Sorts a copy, as the facts still need timed in the order of days.
  const [first, second] = timed.toSorted((one, other) => one.bestLapTime - other.bestLapTime)
  if (!first)
    return { head: say(texts.none, { ...known, days: list(days.map(nameOf)) }), isOfAll: true }
  const best = { ...known, day: nameOf(first.day), best: lap(first.bestLapTime) }
  if (!second) return { head: say(texts.onlyOne, best), isOfAll: true }
  return {
    head: say(first.bestLapTime === second.bestLapTime ? texts.same : texts.quicker, best),
    facts: timed.map((ride) => `${nameOf(ride.day)}: ${lap(ride.bestLapTime)}`),
    isOfAll: true,
  }
}
