/** The average and the spread of a session "without the out lap", or without any laps that a rider leaves out. */

import type { LapTime } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { spellLaps } from '../questions/lapFigures'
import { ofSessions } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { mean, readLaps } from './sessionFigures'
import { lapsWithoutPits, noLaps, sessionName, sessionsWithLaps } from './singleLaps'

/**
 * Answers a question about the average lap when some laps are left out. lapsKept drops the laps
 * the message names, and the answer gives the mean and spread of the rest, the numbers of the
 * dropped laps and, if slow laps remain, a second average without them. A question about the last
 * few laps is answered earlier and more briefly. Laps are compared as objects, so lapsWithoutPits
 * has to hand back the same objects it was given.
 */
const texts = {
  average: {
    en: '{where}: {lap} on average without lap {left}, over {laps:lap} within {spread}.',
    pl: '{where}: średnio {lap} bez okrążenia nr {left} ({laps:lap} w granicach {spread}).',
    de: '{where}: im Schnitt {lap} ohne Runde {left}, über {laps:lap} innerhalb von {spread}.',
    es: '{where}: {lap} de media sin la vuelta {left}, en {laps:lap} dentro de {spread}.',
  },
  clean: {
    en: 'Without the slow laps, too: {lap} on average, {laps:lap} within {spread}',
    pl: 'Także bez wolnych okrążeń: średnio {lap}, {laps:lap} w granicach {spread}',
    de: 'Auch ohne die langsamen Runden: im Schnitt {lap}, {laps:lap} innerhalb von {spread}',
    es: 'También sin las vueltas lentas: {lap} de media, {laps:lap} dentro de {spread}',
  },
} satisfies Record<string, Texts>

/**
 * Tested on the message after plain, which is why the words here carry no accents.
 */
const first = anyOf(['first', 'erste[nrs]?', 'pierwsz\\w+', 'primera'])
const last = anyOf(['last', 'letzte[nrs]?', 'ostatni\\w+', 'ultima'])

/** "Without the first and the last", "without lap 8" or "without the out lap". */
function lapsKept(laps: LapTime[], text: string) {
  // "xlapnumber8" in the spelled text gives 8. Without such a word the list is empty and drops
  // nothing.
  const numbers = [...spellLaps(text).matchAll(/xlapnumber(\d+)/g)].map(([, lap]) => Number(lap))
  // First and last are the ends of the whole session, not of the filtered list. If lapsWithoutPits
  // has already taken the last lap, the one before it still stays.
  return lapsWithoutPits(laps, text).filter(
    (lap) =>
      !numbers.includes(lap.lapNumber) &&
      !(first.test(text) && lap === laps[0]) &&
      !(last.test(text) && lap === laps.at(-1)),
  )
}

/**
 * Times of 92, 93 and 97 give an average of 94 and a spread of 5. It needs at least one lap, since
 * Math.max of nothing is -Infinity.
 */
const figuresOf = (laps: LapTime[]) => {
  const times = laps.map(({ time }) => time)
  return {
    average: mean(times),
    spread: Math.max(...times) - Math.min(...times),
    laps: laps.length,
  }
}

export const averageWithoutPits = (message: string) =>
  ofSessions((records, formatter, scope) => {
    const { say, meanLap, seconds, list } = formatter
    const [found] = sessionsWithLaps(records, scope)
    const laps = found ? lapsKept(found.laps, plain(message)) : []
    // Read from all laps of the session, so the limit for slow laps does not move with the laps
    // left out.
    const read = found && readLaps(found.laps)
    // "my last three laps, without the in lap"
    const { some } = scope.laps
    // The cut comes after the dropping: if only lap 10 of ten is dropped, the last three are 7, 8
    // and 9. When fewer laps are left than asked for, all of them are taken.
    const kept = some?.which === 'last' ? laps.slice(-some.count) : laps
    if (some && some.which === 'last' && kept.length && found)
      return {
        head: say(lapTexts.someLaps, {
          where: sessionName(records, found.session, formatter),
          lap: meanLap(mean(kept.map(({ time }) => time))),
          first: kept[0]!.lapNumber,
          last: kept.at(-1)!.lapNumber,
        }),
      }
    // Past this point read exists, and so does found, which the lines below use without checking
    // again.
    if (!read || !laps.length) return noLaps(scope, formatter)
    const valuesOf = (some: LapTime[]) => {
      const { average, spread, laps: count } = figuresOf(some)
      return { lap: meanLap(average), spread: seconds(spread), laps: count }
    }
    const left = found.laps.filter((lap) => !laps.includes(lap))
    const clean = laps.filter(({ time }) => time <= read.slowFrom)
    return {
      head: say(texts.average, {
        ...valuesOf(laps),
        where: sessionName(records, found.session, formatter),
        left: list(left.map(({ lapNumber }) => String(lapNumber))),
      }),
      facts: [clean.length < laps.length && say(texts.clean, valuesOf(clean))],
    }
  })
