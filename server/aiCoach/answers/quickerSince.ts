/** Since which day the rider has been quicker at a track. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { isComparing } from '../questions/figureSaid'
import type { Scope } from '../questions/scope'
import { ofRides } from './figureAnswers'
import { progressTexts } from './progressTexts'
import { daysOf, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'
import { dayRows } from './trackAnswers'

/**
 * In the first three texts {lap} is the time to beat, that of {before}; in firstTime it is the lap
 * of {day} itself.
 */
const texts = {
  since: {
    en: '{track}: since {day} you have been quicker than on {before} ({lap}).',
    pl: '{track}: od {day} jeździsz szybciej niż {before} ({lap}).',
    de: '{track}: Seit dem {day} bist du schneller als am {before} ({lap}).',
    es: '{track}: desde el {day} eres más rápido que el {before} ({lap}).',
  },
  notNow: {
    en: '{track}: on {day}, your last day there, you were not quicker than on {before} ({lap}).',
    pl: '{track}: {day}, ostatniego dnia na tym torze, nie było szybciej niż {before} ({lap}).',
    de: '{track}: Am {day}, deinem letzten Tag dort, warst du nicht schneller als am {before} ({lap}).',
    es: '{track}: el {day}, tu último día allí, no fuiste más rápido que el {before} ({lap}).',
  },
  onlyDay: {
    en: '{track}: you have lap times of one day only, {before} ({lap}).',
    pl: '{track}: masz czasy okrążeń tylko z jednego dnia, {before} ({lap}).',
    de: '{track}: Du hast nur von einem Tag Rundenzeiten, {before} ({lap}).',
    es: '{track}: solo tienes tiempos de vuelta de un día, {before} ({lap}).',
  },
  firstTime: {
    en: 'Quicker for the first time: {day} ({lap})',
    pl: 'Szybciej po raz pierwszy: {day} ({lap})',
    de: 'Zum ersten Mal schneller: {day} ({lap})',
    es: 'Más rápido por primera vez: {day} ({lap})',
  },
} satisfies Record<string, Texts>

/** The best lap of each day, the first day first. */
const bestsOf = (rides: TimedSession[]) =>
  daysOf(rides).map((day) => quickest(rides.filter((ride) => ride.day === day))!)

/** Compares with the time that the question names, as in "quicker than in June", otherwise with the first day. */
function startOf(rides: TimedSession[], { past, nuances }: Scope) {
  // Only a comparing question uses its time as the starting point. If no ride falls into that
  // time, the first day steps in below.
  const then =
    past && isComparing(nuances)
      ? quickest(rides.filter(({ day }) => day >= past.from && day <= past.to))
      : undefined
  return then ?? bestsOf(rides)[0]!
}

function toldOf(rides: TimedSession[], scope: Scope, { say, day, lap }: Formatter) {
  const start = startOf(rides, scope)
  // Strictly after the starting day, so that other rides of that same day count neither as quicker
  // nor as slower.
  const later = bestsOf(rides).filter((one) => one.day > start.day)
  const isQuicker = ({ bestLapTime }: TimedSession) => bestLapTime < start.bestLapTime
  // Takes the day after the last one that wasn't quicker, so that the day told opens a run lasting
  // to the last day ridden. With a start of 100 s and later bests of 99, 101, 98 and 97 s, the
  // index found is 1 and the day is that of 98 s. If all were quicker, -1 + 1 gives the first
  // later day; if the last one wasn't, the index lies past the end and gives undefined.
  const since = later[later.findLastIndex((one) => !isQuicker(one)) + 1]
  // In that example the day of 99 s, which becomes a fact of its own because a slower day followed
  // it.
  const first = later.find(isQuicker)
  const told = since ?? later.at(-1)
  // gainMs later orders the tracks: 100 s against a later best of 97 s gives 3000, slower days
  // alone give a negative number, and no later day gives 0.
  return {
    isCompared: !!told,
    gainMs: start.bestLapTime - (quickest(later)?.bestLapTime ?? start.bestLapTime),
    head: say(since ? texts.since : told ? texts.notNow : texts.onlyDay, {
      track: start.track.name,
      day: told ? day(told.day) : '',
      before: day(start.day),
      lap: lap(start.bestLapTime),
    }),
    fact:
      first &&
      first !== since &&
      say(texts.firstTime, { day: day(first.day), lap: lap(first.bestLapTime) }),
  }
}

/** The rides of each track; where a question compares with a certain time, only of those ridden then, if there are any. */
function tracksOf(rides: TimedSession[], { past, nuances }: Scope) {
  const tracks = [...groupsOf(rides, ({ trackId }) => trackId).values()]
  const isThen = ({ day }: TimedSession) => !!past && day >= past.from && day <= past.to
  // One ride within the time keeps the whole track, as toldOf needs the days after it too.
  const then = isComparing(nuances) ? tracks.filter((there) => there.some(isThen)) : []
  return then.length ? then : tracks
}

/** "Am I quicker here?", "since when?" Without a track, that of the greatest gain comes first. */
export const quickerSince = ofRides((records, formatter, scope) => {
  const { place, past, nuances, said } = scope
  // A comparing question keeps the rides of all days, because its time is only the starting point;
  // otherwise the time limits them.
  const timed = records
    .rides()
    .filter(isTimed)
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ day }) => !past || isComparing(nuances) || (day >= past.from && day <= past.to))
  // Unless wet is said, only dry rides match. If none match, the rides of any weather are used.
  const alike = timed.filter(({ isWet }) => isWet === said.has('wet'))
  const rides = alike.length ? alike : timed
  const [main, ...others] = tracksOf(rides, scope)
    .map((there) => toldOf(there, scope, formatter))
    .toSorted((one, other) => other.gainMs - one.gainMs)
  return main
    ? {
        head: main.head,
        facts: [
          main.fact,
          ...others.filter(({ isCompared }) => isCompared).map(({ head }) => head),
        ],
        rows: place ? dayRows(rides, formatter) : [],
      }
    : { head: formatter.say(progressTexts.nothing) }
})
