/** From which lap on a session got slower. */

import type { Texts } from '../../lib/language'
import { ofSessions } from './figureAnswers'
import { readLaps } from './sessionFigures'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'

const texts = {
  from: {
    en: '{where}: from lap {number} on: {laps}. Your best was lap {best}, {time}.',
    pl: '{where}: od okrążenia nr {number}: {laps}. Najlepsze było nr {best}, {time}.',
    de: '{where}: ab Runde {number}: {laps}. Deine beste war Runde {best}, {time}.',
    es: '{where}: desde la vuelta {number}: {laps}. La mejor fue la {best}, {time}.',
  },
  never: {
    en: '{where}: you did not get slower, your best clean lap was the last one, {time}.',
    pl: '{where}: nie było wolniej, najlepsze czyste okrążenie to ostatnie, {time}.',
    de: '{where}: Du bist nicht langsamer geworden, deine beste saubere Runde war die letzte, {time}.',
    es: '{where}: no fuiste a peor, tu mejor vuelta limpia fue la última, {time}.',
  },
} satisfies Record<string, Texts>

export const slowerFrom = ofSessions((records, formatter, scope) => {
  const { say, lap, list } = formatter
  const [found] = sessionsWithLaps(records, scope)
  const read = found && readLaps(found.laps)
  if (!read) return noLaps(scope, formatter)
  const { best, slowFrom } = read
  const later = found.laps.filter(
    ({ lapNumber, time }) => lapNumber > best.lapNumber && time <= slowFrom,
  )
  return {
    head: say(later.length ? texts.from : texts.never, {
      where: sessionName(records, found.session, formatter),
      number: later[0]?.lapNumber ?? '',
      laps: list(later.map(({ time }) => lap(time))),
      best: best.lapNumber,
      time: lap(best.time),
    }),
  }
})
