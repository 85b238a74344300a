/** Tells how the lap times of one day went: "am I getting quicker today or slower?" */

import type { Texts } from '../../lib/language'
import { words } from './answerParts'
import { comparedSessions } from './comparisonAnswers'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { ridesOfDay } from './partOfDay'
import { isTimed, quickest } from './sessionFigures'

const texts = {
  quickerUntil: {
    en: '{where}: {gap} quicker until {hour}, from {first} to {best}.',
    pl: '{where}: o {gap} szybciej do {hour}, z {first} na {best}.',
    de: '{where}: bis {hour} {gap} schneller, von {first} auf {best}.',
    es: '{where}: {gap} más rápido hasta las {hour}, de {first} a {best}.',
  },
  slowerAfter: {
    en: 'Since then {gap} slower: {last} at {hour}.',
    pl: 'Od tego czasu o {gap} wolniej: {last} o {hour}.',
    de: 'Seitdem {gap} langsamer: {last} um {hour}.',
    es: 'Desde entonces {gap} más lento: {last} a las {hour}.',
  },
  slowerSince: {
    en: '{where}: {gap} slower since {hour}, from {best} to {last}.',
    pl: '{where}: od {hour} o {gap} wolniej, z {best} na {last}.',
    de: '{where}: seit {hour} {gap} langsamer, von {best} auf {last}.',
    es: '{where}: {gap} más lento desde las {hour}, de {best} a {last}.',
  },
  hour: { en: 'Time', pl: 'Godzina', de: 'Uhrzeit', es: 'Hora' },
} satisfies Record<string, Texts>

export const courseOfDay: FigureAnswering = ofRides((records, formatter, scope) => {
  const { say, lap, seconds, gap, day } = formatter
  const latest = scope.sessions.find(isTimed)
  // lap times in the wet say nothing of those in the dry
  const rides = latest
    ? ridesOfDay(records.rides(), latest)
        .filter(isTimed)
        .filter(({ isWet }) => isWet === latest.isWet)
        .toSorted((one, other) => one.date.localeCompare(other.date))
    : []
  const [first, last, best] = [rides[0], rides.at(-1), quickest(rides)]
  if (!first || !last || !best || first === last) return comparedSessions(records, formatter, scope)
  const hourOf = (ride: typeof best) => records.clocks().timeOf(ride)
  const known = {
    where: `${best.track.name}, ${day(best.day)}`,
    first: lap(first.bestLapTime),
    best: lap(best.bestLapTime),
    last: lap(last.bestLapTime),
  }
  const lost = seconds(last.bestLapTime - best.bestLapTime)
  const won = seconds(first.bestLapTime - best.bestLapTime)
  return {
    head:
      best === first
        ? say(texts.slowerSince, { ...known, gap: lost, hour: hourOf(best) })
        : [
            say(texts.quickerUntil, { ...known, gap: won, hour: hourOf(best) }),
            best !== last && say(texts.slowerAfter, { ...known, gap: lost, hour: hourOf(last) }),
          ]
            .filter(Boolean)
            .join(' '),
    rows: [
      [texts.hour, words.best, words.gap].map((word) => say(word)),
      ...rides.map((ride) => [
        hourOf(ride),
        lap(ride.bestLapTime),
        ride === best ? '–' : gap(ride.bestLapTime - best.bestLapTime),
      ]),
    ],
  }
})
