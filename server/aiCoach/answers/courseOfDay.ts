/** Tells how the lap times of one day went: "am I getting quicker today or slower?" */

import type { Texts } from '../../lib/language'
import { words } from './answerParts'
import { comparedSessions } from './comparisonAnswers'
import { type FigureAnswering, ofRides } from './figureAnswers'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { ridesOfDay } from './partOfDay'
import { isWholeDay } from './rides'
import type { Nuance } from '../questions/topics'
import { isTimed, quickest, readLaps, type TimedSession } from './sessionFigures'

/**
 * Each sentence repeats its placeholders in all four languages, so a renamed one has to change in
 * each of them and in the values given to say.
 */
const texts = {
  quickerUntil: {
    en: '{where}: {gap} quicker until {hour}, from {first} to {best}.',
    pl: '{where}: o {gap} szybciej do {hour}, z {first} na {best}.',
    de: '{where}: {gap} schneller bis {hour} Uhr, von {first} auf {best}.',
    es: '{where}: {gap} más rápido hasta las {hour}, de {first} a {best}.',
  },
  slowerAfter: {
    en: 'Since then {gap} slower: {last} at {hour}.',
    pl: 'Od tego czasu o {gap} wolniej: {last} o {hour}.',
    de: 'Seitdem {gap} langsamer: {last} um {hour} Uhr.',
    es: 'Desde entonces {gap} más lento: {last} a las {hour}.',
  },
  slowerSince: {
    en: '{where}: {gap} slower since {hour}, from {best} to {last}.',
    pl: '{where}: od {hour} o {gap} wolniej, z {best} na {last}.',
    de: '{where}: {gap} langsamer seit {hour} Uhr, von {best} auf {last}.',
    es: '{where}: {gap} más lento desde las {hour}, de {best} a {last}.',
  },
  same: {
    en: '{where}: as quick at {hour} as at the beginning, {best}.',
    pl: '{where}: o {hour} tak samo szybko jak na początku, {best}.',
    de: '{where}: um {hour} Uhr so schnell wie am Anfang, {best}.',
    es: '{where}: a las {hour} igual de rápido que al principio, {best}.',
  },
  onlyOne: {
    en: '{where}: only one session can be compared, its best lap was {best}.',
    pl: '{where}: tylko jedną sesję można porównać, jej najlepsze okrążenie to {best}.',
    de: '{where}: Nur eine Session lässt sich vergleichen, ihre beste Runde war {best}.',
    es: '{where}: solo hay una tanda que se pueda comparar, su mejor vuelta fue {best}.',
  },
  /** Of a single session, its laps tell how it went. */
  onlyLaps: {
    en: '{where}: only one session can be compared, its quickest lap was lap {number} of {laps} ({best}).',
    pl: '{where}: tylko jedną sesję można porównać, najszybsze było w niej okrążenie nr {number} z {laps} ({best}).',
    de: '{where}: Nur eine Session lässt sich vergleichen, am schnellsten war darin Runde {number} von {laps} ({best}).',
    es: '{where}: solo hay una tanda que se pueda comparar, su vuelta más rápida fue la {number} de {laps} ({best}).',
  },
  notAfter: {
    en: 'After that you got no quicker.',
    pl: 'Potem nie było już szybciej.',
    de: 'Danach wurdest du nicht mehr schneller.',
    es: 'Después ya no fuiste más rápido.',
  },
  noHours: {
    en: '{where}: sessions without a time of day can’t be put in order. The best lap was {best}.',
    pl: '{where}: sesji bez godziny nie da się ułożyć po kolei. Najlepsze okrążenie: {best}.',
    de: '{where}: Sessions ohne Uhrzeit lassen sich nicht ordnen. Die beste Runde war {best}.',
    es: '{where}: las tandas sin hora no se pueden ordenar. La mejor vuelta fue {best}.',
  },
  hour: { en: 'Time', pl: 'Godzina', de: 'Uhrzeit', es: 'Hora' },
} satisfies Record<string, Texts>

/** How the best laps of a day went, told by those that its first, its quickest and its last ride had. */
function courseText(records: RiderRecords, formatter: Formatter, rides: TimedSession[]) {
  const { say, lap, seconds, day } = formatter
  // Needs at least one ride, sorted from early to late: the non-null marks rest on that, and so do
  // the words "until" and "since" in the answer.
  const [first, last] = [rides[0]!, rides.at(-1)!]
  const bestMs = Math.min(...rides.map(({ bestLapTime }) => bestLapTime))
  // where two were equally quick, it was only lost after the later one
  const best = rides.findLast(({ bestLapTime }) => bestLapTime === bestMs)!
  // The hour of the quickest ride. It marks the turning point: the end of getting quicker, or the
  // start of getting slower when the first ride was already the best.
  const hour = records.clocks().timeOf(best)
  const known = {
    where: `${best.track.name}, ${day(best.day)}`,
    first: lap(first.bestLapTime),
    best: lap(bestMs),
    last: lap(last.bestLapTime),
  }
  // Neither can be negative, as bestMs is the minimum of all rides. With bests of 1:50, 1:48, 1:48
  // and 1:49, won is two seconds, lost is one, and the turning point is the third ride.
  const [won, lost] = [first.bestLapTime - bestMs, last.bestLapTime - bestMs]
  // Nothing won means that the first ride was as quick as any. If nothing was lost either, the
  // last ride equals the best, so findLast picked it and hour is the hour of the last ride, as the
  // text for "same" needs.
  if (!won)
    return lost
      ? say(texts.slowerSince, { ...known, gap: seconds(lost), hour })
      : say(texts.same, { ...known, hour })
  const told = say(texts.quickerUntil, { ...known, gap: seconds(won), hour })
  // The second sentence is about the last ride, so gap and hour are replaced here; the ones used
  // above belong to the best ride.
  const end = { ...known, gap: seconds(lost), hour: records.clocks().timeOf(last) }
  return lost ? `${told} ${say(texts.slowerAfter, end)}` : told
}

/**
 * Describes a lone session by where its quickest lap fell. Gives undefined when no best lap can be
 * read, and courseOfDay then falls back to the plain sentence with the best time.
 */
function courseOfLaps(
  records: RiderRecords,
  { say, lap, day }: Formatter,
  { id, track, day: ridden }: TimedSession,
) {
  const laps = records.lapsOf(id)
  const best = readLaps(laps)?.best
  if (!best) return undefined
  const told = say(texts.onlyLaps, {
    where: `${track.name}, ${day(ridden)}`,
    number: best.lapNumber,
    laps: laps.length,
    best: lap(best.time),
  })
  // With lap 4 of 9 the best, the rider is also told that it got no quicker afterwards; with lap 9
  // of 9 there is no "after" to speak of.
  return best.lapNumber < laps.length ? `${told} ${say(texts.notAfter)}` : told
}

export const courseOfDay: FigureAnswering = ofRides((records, formatter, scope) => {
  const { say, lap, gap, day } = formatter
  // Only sessions with a lap time can show a course; without one, the question is handed on to
  // comparedSessions below.
  const timed = scope.sessions.filter(isTimed)
  // of a day that was dry and wet, the session on whose page the rider asks tells which half is meant
  const latest = timed.find(({ id }) => id === scope.id) ?? timed[0]
  if (!latest) return comparedSessions(records, formatter, scope)
  // lap times in the wet say nothing of those in the dry
  const ofDay = ridesOfDay(records.rides(), latest)
    .filter(isTimed)
    .filter(({ isWet }) => isWet === latest.isWet)
  // Entries for a whole day have no place in the order and are left out. The dates are compared as
  // text, and toSorted returns a new array, so ofDay keeps its own order.
  const rides = ofDay
    .filter((ride) => !isWholeDay(ride))
    .toSorted((one, other) => one.date.localeCompare(other.date))
  const isCourse = rides.length > 1
  // Without a course, the best time is taken from the whole-day entries too, since the answer then
  // names just the best lap of the day.
  const { bestLapTime: bestMs } = quickest(isCourse ? rides : ofDay) ?? latest
  // Laps are read only if the day has a single comparable session; otherwise this is false and the
  // answers below decide.
  const ofLaps = ofDay.length < 2 && courseOfLaps(records, formatter, latest)
  if (ofLaps) return { head: ofLaps }
  // One session without readable laps gets onlyOne. Several of which at most one has an hour, such
  // as three with two entered for the whole day, get noHours.
  if (!isCourse)
    return {
      head: say(ofDay.length < 2 ? texts.onlyOne : texts.noHours, {
        where: `${latest.track.name}, ${day(latest.day)}`,
        best: lap(bestMs),
      }),
    }
  // The first row is the header, and the rides follow in order of time. Each ride that equals the
  // best shows a dash instead of a gap, so there can be more than one dash.
  return {
    head: courseText(records, formatter, rides),
    rows: [
      [texts.hour, words.best, words.gap].map((word) => say(word)),
      ...rides.map((ride) => [
        records.clocks().timeOf(ride),
        lap(ride.bestLapTime),
        ride.bestLapTime === bestMs ? '–' : gap(ride.bestLapTime - bestMs),
      ]),
    ],
  }
})

/**
 * Nuances that name one half of a day. courseOfWholeDay filters them out into new sets, so the
 * scope of its caller stays unchanged.
 */
const halves: Nuance[] = ['morning', 'afternoon']

/** "Did I get quicker, or did I fade in the afternoon?" needs both halves of the day. */
export const courseOfWholeDay: FigureAnswering = async (records, formatter, scope) => ({
  ...(await courseOfDay(records, formatter, {
    ...scope,
    nuances: new Set([...scope.nuances].filter((nuance) => !halves.includes(nuance))),
    said: new Set([...scope.said].filter((topic) => topic !== 'dayPart')),
    compared: undefined,
  })),
  isOfAll: true,
})
