/** "Was I quicker than usual?": the best lap against what the rider mostly does there in the same weather. */

import type { Texts } from '../../lib/language'
import { weatherWord } from './answerParts'
import { comparisonTexts } from './comparisonTexts'
import { ofRides } from './figureAnswers'
import { noTimes } from './noTimes'
import { meansToday, ridesOfDay, whenRidden } from './partOfDay'
import { baseOf } from './rivalSession'
import { isForTeam } from './rides'
import { daysOf, isTimed, mean, quickest } from './sessionFigures'
import { yesOrNo } from './yesOrNo'
import { capitalized } from '../formatter'

/**
 * Sets a best lap beside what the rider usually does at that track in the same wet or dry. The
 * usual time is the mean of the quickest laps of the earlier days, so a day with many sessions
 * weighs no more than a day with one. If there is no lap to start from, noTimes answers; if there
 * is no earlier day, a text says so.
 */
const texts = {
  usual: {
    en: 'your usual best of a day there, {weather}, days: {days}',
    pl: 'Twój zwykły najlepszy czas dnia na tym torze, {weather}, dni: {days}',
    de: 'deine übliche Tagesbestzeit dort, {weather}, Tage: {days}',
    es: 'tu mejor tiempo habitual de un día allí, {weather}, días: {days}',
  },
  noUsual: {
    en: '{where}: no earlier day there in the same weather ({weather}) has lap times, so there is no usual time to compare with.',
    pl: '{where}: żaden wcześniejszy dzień na tym torze przy takiej pogodzie ({weather}) nie ma czasów okrążeń, więc nie ma zwykłego czasu do porównania.',
    de: '{where}: Kein früherer Tag dort bei gleichem Wetter ({weather}) hat Rundenzeiten, also gibt es keine übliche Zeit zum Vergleich.',
    es: '{where}: ningún día anterior allí con el mismo tiempo ({weather}) tiene tiempos de vuelta, así que no hay un tiempo habitual con el que comparar.',
  },
} satisfies Record<string, Texts>

export const comparedUsual = ofRides((records, formatter, scope) => {
  const { say, lap, meanLap, seconds, day } = formatter
  // Rides for the team are left out both when the lap is chosen and when the usual time is worked
  // out.
  const own = records.rides().filter((one) => !isForTeam(one))
  const base = baseOf(records, scope, own)
  if (!base) return noTimes(records, formatter, scope)
  const isOfDay = scope.category === 'session' && meansToday(scope, base, records.today)
  // A question about today, on the page of a session, is judged by the best of that day; otherwise
  // the session found first is used.
  const now = (isOfDay && quickest(ridesOfDay(own, base))) || base
  const weather = weatherWord(now, formatter)
  const earlier = own
    .filter(isTimed)
    .filter((one) => one.trackId === now.trackId && one.day < now.day)
    .filter((one) => one.isWet === now.isWet)
  const days = daysOf(earlier)
  if (!days.length)
    return { head: say(texts.noUsual, { where: `${now.track.name}, ${day(now.day)}`, weather }) }
  // Earlier days of 100,000 and 102,000 ms give 101,000. A lap of 100,500 is then 500 ms below it
  // and told as quicker, as is a gap of exactly 0.
  const usual = mean(
    days.map((one) => quickest(earlier.filter((ride) => ride.day === one))!.bestLapTime),
  )
  const gapMs = now.bestLapTime - usual
  const answer = yesOrNo(gapMs, { ...scope, isInOrder: true })
  return {
    head: capitalized(
      say(gapMs > 0 ? comparisonTexts.slower : comparisonTexts.quicker, {
        answer: answer ? say(answer) : '',
        gap: seconds(gapMs),
        lap: lap(now.bestLapTime),
        now: `${now.track.name}, ${whenRidden(records, now, formatter)}`,
        past: meanLap(usual),
        other:
          days.length > 1
            ? say(texts.usual, { weather, days: days.length })
            : say(comparisonTexts.dayBefore, { day: day(days[0]!) }),
      }),
    ),
  }
})
