/** "How many laps did it take me to get up to speed?": the first lap of a session that came close to its best one. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'

const text: Texts = {
  en: '{where}: lap {number} was the first within {gap} of your best, {lap}. The best was lap {best}, {time}.',
  pl: '{where}: okrążenie nr {number} było pierwszym najwyżej {gap} od najlepszego, {lap}. Najlepsze było nr {best}, {time}.',
  de: '{where}: Runde {number} war die erste höchstens {gap} über deiner besten, {lap}. Die beste war Runde {best}, {time}.',
  es: '{where}: la vuelta {number} fue la primera a {gap} como mucho de la mejor, {lap}. La mejor fue la {best}, {time}.',
}

const atPace = anyOf([
  'up to (speed|pace)|on (the )?pace|into (a|the|my) (rhythm|groove)',
  'auf (tempo|touren|speed|pace)|im (rhythmus|flow)|in (den )?(rhythmus|flow)',
  'na tempo|w (rytm|tempo)|do tempa|tempa|rytmu?',
  '(coger|pillar|encontrar)(le)? (el |mi )?(ritmo|tono)|(a|en|al) (mi )?ritmo',
])
const howLong = anyOf([
  'how (many laps|long)|(which|what) lap',
  'wie ?(viele runden|vielen runden|lange?)|welcher? runde',
  'ile (okraze\\w+|kol\\w+)|ilu (okraze\\w+|kol\\w+)|jak dlugo|ktor\\w+ (okraze\\w+|kol\\w+)',
  'cuantas vueltas|cuanto tarde|(que|cual) vuelta',
])
const untilThen = anyOf([
  'till?|until|before|to (get|be|come)|took|take|needed|need',
  'bis|ge?brauch\\w*|brauch\\w*|nach|gedauert|dauert\\w*|ab',
  'zajel[oa]|zanim|potrzebowal\\w*|trwal\\w*|po|az|od',
  'tarde|tardado|hasta|necesite|costo|antes de|desde',
])

/** But not "how many laps was I on pace?" */
export const asksLapsToPace = (asked: string) =>
  atPace.test(asked) && howLong.test(asked) && untilThen.test(asked)

/** A lap so close to the best one counts as ridden at speed. */
const closeMs = 1000

const lapsOfRide = ofSessions((records, formatter, scope) => {
  const [found] = sessionsWithLaps(records, scope)
  const [best] = found?.laps.toSorted((one, other) => one.time - other.time) ?? []
  const first = best && found?.laps.find(({ time }) => time - best.time <= closeMs)
  return found && first
    ? {
        head: formatter.say(text, {
          where: sessionName(records, found.session, formatter),
          number: first.lapNumber,
          gap: formatter.seconds(closeMs),
          lap: formatter.lap(first.time),
          best: best.lapNumber,
          time: formatter.lap(best.time),
        }),
      }
    : noLaps(scope, formatter)
})

/** "This morning" is also the time of the ride on whose page it is asked. */
export const lapsToPace: FigureAnswering = (records, formatter, scope) =>
  lapsOfRide(records, formatter, {
    ...scope,
    nuances: new Set([...scope.nuances, 'thisSession' as const]),
  })
