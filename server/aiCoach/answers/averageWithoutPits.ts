import type { Texts } from '../../lib/language'
import { ofSessions } from './figureAnswers'
import { mean, readLaps } from './sessionFigures'
import { lapsWithoutPits, noLaps, sessionName, sessionsWithLaps } from './singleLaps'

const texts = {
  average: {
    en: '{where}: {lap} on average without lap {left}, over {laps:lap}. Clean laps only: {clean}.',
    pl: '{where}: średnio {lap} bez okrążenia nr {left} ({laps:lap}). Tylko czyste okrążenia: {clean}.',
    de: '{where}: im Schnitt {lap} ohne Runde {left}, über {laps:lap}. Nur saubere Runden: {clean}.',
    es: '{where}: {lap} de media sin la vuelta {left}, en {laps:lap}. Solo vueltas limpias: {clean}.',
  },
} satisfies Record<string, Texts>

/** The average of a session "without the out lap". */
export const averageWithoutPits = (text: string) =>
  ofSessions((records, formatter, scope) => {
    const { say, meanLap, list } = formatter
    const [found] = sessionsWithLaps(records, scope)
    const laps = found ? lapsWithoutPits(found.laps, text) : []
    const read = found && readLaps(found.laps)
    if (!read || !laps.length) return noLaps(scope, formatter)
    const left = found.laps.filter((lap) => !laps.includes(lap))
    return {
      head: say(texts.average, {
        where: sessionName(records, found.session, formatter),
        lap: meanLap(mean(laps.map(({ time }) => time))),
        laps: laps.length,
        left: list(left.map(({ lapNumber }) => String(lapNumber))),
        clean: meanLap(read.average),
      }),
    }
  })
