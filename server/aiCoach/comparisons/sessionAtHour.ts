/** "Compare this one to the 8:20 session, average and best lap" */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { words } from '../answers/answerParts'
import { ridesOfDay, whenRidden } from '../answers/partOfDay'
import { isForTeam } from '../answers/rides'
import { isTimed, readLaps } from '../answers/sessionFigures'
import { type Formatter, plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { isOfLapTimes } from '../questions/namesOnly'
import { beside } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Comparison } from './comparisonAsked'

const texts = {
  best: {
    en: 'Best lap: {gap} {way} than at {hour}.',
    pl: 'Najlepsze okrążenie: o {gap} {way} niż o {hour}.',
    de: 'Beste Runde: {gap} {way} als um {hour}.',
    es: 'Mejor vuelta: {gap} {way} que a las {hour}.',
  },
  average: {
    en: 'Average: {gap} {way}.',
    pl: 'Średnia: o {gap} {way}.',
    de: 'Schnitt: {gap} {way}.',
    es: 'Media: {gap} {way}.',
  },
  quicker: { en: 'quicker', pl: 'szybciej', de: 'schneller', es: 'más rápida' },
  slower: { en: 'slower', pl: 'wolniej', de: 'langsamer', es: 'más lenta' },
  session: { en: 'Session', pl: 'Sesja', de: 'Session', es: 'Tanda' },
  mean: { en: 'Average', pl: 'Średnia', de: 'Schnitt', es: 'Media' },
} satisfies Record<string, Texts>

const comparing = anyOf([
  'compare\\w*|vs|versus|against|than|difference',
  'vergleich\\w*|gegen|gegenuber|als|unterschied',
  'porown\\w*|niz|wobec|kontra|roznic\\w+',
  'compar\\w+|que|contra|frente|diferencia',
])
/** Without a third figure, which only lap times have. */
const hour = /(?<!\d )\b([01]?\d|2[0-3]) ([0-5]\d)\b(?! \d)/

/** Riders read the hour from the track's clock or, on some devices, in universal time. */
function rideAt(records: RiderRecords, rides: Session[], text: string) {
  // The hour comes as two numbers with a blank between them, "8 20" for 8:20. Without a match the
  // empty list leaves both undefined.
  const [, hours, minutes] = hour.exec(text) ?? []
  if (!hours) return undefined
  // Number drops a leading zero from the hour while the minutes stay as text: "08 05" becomes
  // "8:05". The clock times compared with it lose their leading zero in the same way.
  const named = `${Number(hours)}:${minutes}`
  // Characters 11 to 16 of the ISO date are its hours and minutes, here in universal time.
  const inUtc = ({ date }: Session) => date.slice(11, 16).replace(/^0/, '') === named
  // The track's clock is tried on all rides before universal time is tried on any. With the order
  // turned round, a ride could be taken for another one whose universal time happens to match.
  return (
    rides.find((ride) => records.clocks().timeOf(ride).replace(/^0/, '') === named) ??
    rides.find(inUtc)
  )
}

/**
 * Laps that are already at hand are used first, and the others are fetched only when there are
 * none. The average then is the plain mean of the fetched times, and it stays undefined when there
 * are no laps at all, which also avoids dividing by zero.
 */
async function figuresOf(records: RiderRecords, ride: Session) {
  const laps = records.lapsOf(ride.id)
  const recorded = laps.length ? undefined : await records.lapsOfAll([ride])
  const average = readLaps(laps)?.average
  const all = recorded?.map(({ time }) => time) ?? []
  return {
    ride,
    best: isTimed(ride) ? ride.bestLapTime : undefined,
    average:
      average ?? (all.length ? all.reduce((sum, one) => sum + one, 0) / all.length : undefined),
  }
}

type Figures = Awaited<ReturnType<typeof figuresOf>>

/**
 * Gives an empty text when either ride lacks the figure, so the caller can drop that sentence and
 * keep the other. A larger value is a longer lap and therefore slower.
 */
function gapText(
  { say, seconds }: Formatter,
  name: 'best' | 'average',
  { now, other, hour: when }: { now: Figures; other: Figures; hour: string },
) {
  const [value, past] = [now[name], other[name]]
  return value && past
    ? say(texts[name], {
        gap: seconds(value - past),
        way: say(value > past ? texts.slower : texts.quicker),
        hour: when,
      })
    : ''
}

export const sessionAtHour: Comparison = {
  tellsSeveral: true,
  // An hour alone may just name a session. A word such as "compare" or "than" has to come with it.
  isMeant: (text) => hour.test(text) && comparing.test(text),
  answerTo({ records, formatter, category, question, scope }, text) {
    // The session on the page is one side of the comparison, the one at the named hour is the
    // other.
    const shown = records.rides().find(({ id }) => id === question.id)
    if (
      category !== 'session' ||
      !shown ||
      !isOfLapTimes(scope.said, beside('average best compare amount'))
    )
      return undefined
    // An hour without a date can only mean the same day as the session shown. Rides for the team
    // are left out before the search, so they can't be picked by their hour.
    const ofDay = ridesOfDay(records.rides(), shown).filter((ride) => !isForTeam(ride))
    const named = rideAt(records, ofDay, text)
    // The hour of the shown session itself gives no answer, as it would be compared with itself.
    if (!named || named.id === shown.id) return undefined
    const { say, lap, meanLap } = formatter
    // Whether there is an answer is settled before this point. Laps are fetched only once the
    // returned function is called.
    return async () => {
      const [now, other] = [await figuresOf(records, shown), await figuresOf(records, named)]
      // The hour told is from the track's clock, even if the rider named it in universal time.
      const sides = { now, other, hour: records.clocks().timeOf(named) }
      return {
        head: [gapText(formatter, 'best', sides), gapText(formatter, 'average', sides)]
          .filter(Boolean)
          .join(' '),
        rows: [
          [say(texts.session), say(words.best), say(texts.mean)],
          ...[now, other].map(({ ride, best, average }) => [
            plainly(`${ride.track.name}, ${whenRidden(records, ride, formatter)}`),
            best ? lap(best) : '–',
            average ? meanLap(average) : '–',
          ]),
        ],
        isTable: true,
      }
    }
  },
}
