/** Why a lap was slow: the first and the last one lead through the pit lane, of all others only the time is known. */

import type { Texts } from '../../lib/language'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { lapAsked, noLaps, sessionName } from './singleLaps'

const texts = {
  out: {
    en: '{where}: lap {number} ({lap}) leads out of the pit lane, so it always takes longer.',
    pl: '{where}: okrążenie nr {number} ({lap}) to wyjazd z alei serwisowej, dlatego zawsze trwa dłużej.',
    de: '{where}: Runde {number} ({lap}) führt aus der Boxengasse heraus, deshalb dauert sie immer länger.',
    es: '{where}: la vuelta {number} ({lap}) es la de salida de boxes, por eso siempre es más larga.',
  },
  start: {
    en: '{where}: lap {number} ({lap}) began with the start, so it always takes longer.',
    pl: '{where}: okrążenie nr {number} ({lap}) zaczęło się od startu, dlatego zawsze trwa dłużej.',
    de: '{where}: Runde {number} ({lap}) begann mit dem Start, deshalb dauert sie immer länger.',
    es: '{where}: la vuelta {number} ({lap}) empezó con la salida, por eso siempre es más larga.',
  },
  in: {
    en: '{where}: lap {number} ({lap}) was the last one, and that usually ends in the pit lane. Your records don’t tell more.',
    pl: '{where}: okrążenie nr {number} ({lap}) było ostatnie, a takie zwykle kończy się w alei serwisowej. Więcej nie ma w Twoich zapisach.',
    de: '{where}: Runde {number} ({lap}) war die letzte, und die endet meist in der Boxengasse. Mehr steht nicht in deinen Aufzeichnungen.',
    es: '{where}: la vuelta {number} ({lap}) fue la última, que suele acabar en boxes. Tus registros no dicen más.',
  },
  unknown: {
    en: '{where}: of lap {number} ({lap}), your records only hold the time, not what held you up.',
    pl: '{where}: z okrążenia nr {number} ({lap}) jest w Twoich zapisach tylko czas, a nie powód.',
    de: '{where}: Von Runde {number} ({lap}) steht in deinen Aufzeichnungen nur die Zeit, nicht der Grund.',
    es: '{where}: de la vuelta {number} ({lap}) tus registros solo guardan el tiempo, no el motivo.',
  },
} satisfies Record<string, Texts>

export const reasonOfLap: FigureAnswering = ofSessions((records, formatter, scope) => {
  const asked = lapAsked(records, scope)
  if (!asked) return noLaps(scope, formatter)
  const { session, laps, lap, isSlow } = asked
  const isRace = session.type === 'race'
  const text =
    isSlow && lap === laps[0]
      ? texts[isRace ? 'start' : 'out']
      : isSlow && lap === laps.at(-1) && !isRace
        ? texts.in
        : texts.unknown
  return {
    head: formatter.say(text, {
      where: sessionName(records, session, formatter),
      number: lap.lapNumber,
      lap: formatter.lap(lap.time),
    }),
  }
})
