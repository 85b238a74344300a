/** "Which time can I set myself as a goal for next year?": one below the best lap, which the best sectors allow. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { noTimes } from './noTimes'
import { bestSectorsAdded } from './sectorTimes'
import { quickest } from './sessionFigures'

const texts = {
  ofSectors: {
    en: '{track}: aim for {goal}. Those are your best sectors added up, {gap} below your best lap of {best} ({day}).',
    pl: '{track}: postaw sobie za cel {goal}. Tyle dają Twoje najlepsze sektory razem, o {gap} mniej niż najlepsze okrążenie {best} ({day}).',
    de: '{track}: Nimm dir {goal} vor. Das sind deine besten Sektoren zusammengezählt, {gap} unter deiner besten Runde von {best} ({day}).',
    es: '{track}: ponte como objetivo {goal}. Son tus mejores sectores sumados, {gap} menos que tu mejor vuelta de {best} ({day}).',
  },
  ofBest: {
    en: '{track}: aim for {goal}, {gap} below your best lap of {best} ({day}).',
    pl: '{track}: postaw sobie za cel {goal}, o {gap} mniej niż najlepsze okrążenie {best} ({day}).',
    de: '{track}: Nimm dir {goal} vor, {gap} unter deiner besten Runde von {best} ({day}).',
    es: '{track}: ponte como objetivo {goal}, {gap} menos que tu mejor vuelta de {best} ({day}).',
  },
  noSectors: {
    en: 'Record a session with your phone: your best sectors then show what you can already do',
    pl: 'Nagraj sesję telefonem: najlepsze sektory pokażą, na co już Cię stać',
    de: 'Zeichne eine Session mit dem Handy auf: Deine besten Sektoren zeigen dann, was du schon kannst',
    es: 'Graba una tanda con el móvil: tus mejores sectores dirán lo que ya puedes hacer',
  },
} satisfies Record<string, Texts>

/**
 * A word for a time or pace has to be there. "What is my goal for next season?" matches the other
 * three lists but not this one, so it isn't taken for a question about a lap time.
 */
const lapTime = anyOf([
  '(lap ?)?times?|pace',
  '(runden|best|ziel)?zeit(en)?',
  'czas\\w*',
  'tiempos?|cronos?',
])
const asking = anyOf(['what|which|whats', 'was|welche\\w*', 'jaki\\w*|ile|co', 'que|q|cual\\w*'])
const aiming = anyOf([
  'aim\\w*|goals?|targets?|go for|shoot for|set myself',
  'ziele?|anpeil\\w*|vorneh?m\\w*|anstreb\\w*',
  'cel(u|em)?|celowac|mierzyc|postawic',
  'objetivos?|metas?|apunt\\w*|aspir\\w*|propon\\w*',
])
/**
 * Goal words count only together with one of these spans, unless the wording already matches
 * setAsGoal. The words are spelled without accents, as in "nachste", and new ones should be too.
 */
const nextSeason = anyOf([
  'next (year|season)|(year|season) to come',
  '(nachste|kommende)[nrs]? (jahr|saison)',
  '(przyszl|nastepn|kolejn)\\w+ (rok\\w*|sezon\\w*)',
  '(proxim[oa]|siguiente) (ano|temporada)|(ano|temporada) que viene',
])
/** "Which time can I set as my goal?" needs no season. */
const setAsGoal = anyOf([
  '(set|pick|take|choose) (\\w+ ){0,5}(goal|target)|realistic (\\w+ )?(time|goal|target)',
  '(als|zum) ziel (\\w+ ){0,2}(setz|nehm|steck)\\w*|realistisch\\w* (\\w+ )?(\\w*zeit|ziel)',
  '(postawic|wyznaczyc|zalozyc|obrac|przyjac) (\\w+ ){0,3}cel|realn\\w+ (\\w+ )?(cel|czas)',
  '(pon|marc|fij|propon)\\w+ (\\w+ ){0,3}(objetivo|meta)|(objetivo|meta) (\\w+ ){0,4}me (pon|marc|fij|propon)\\w+|(tiempo|objetivo) realista',
])
/** Whoever did it already asks for the goal itself, and a journey has a time, too. */
const ofOther = anyOf([
  'did i|have i|had i|i set|leave|set off|start|be there|arrive',
  'hab\\w* ich|hatte ich|los|los\\w*fahren|abfahr\\w*|da sein',
  '\\w{3,}l[ea]m|wyjech\\w*|ruszy\\w*|byc na',
  'puse|propuse|marque|he (puesto|marcado)|salir|llegar',
])

export const asksGoalAhead = (text: string) =>
  lapTime.test(text) &&
  asking.test(text) &&
  ((aiming.test(text) && nextSeason.test(text)) || setAsGoal.test(text)) &&
  !ofOther.test(text)

/** Without recorded sectors, half a percent is a season's work. */
const usualGain = 0.005
const tenthMs = 100

export async function goalBelowBest(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<Answer> {
  const { say, lap, seconds, day } = formatter
  // Without a place in the question, the first ride in the records decides the track. With no
  // rides at all this stays undefined, and the search below finds nothing.
  const trackId = scope.place?.id ?? records.rides()[0]?.trackId
  // Wet and dry laps are never mixed: only wet rides count if the question says so, otherwise only
  // dry ones. A wet best would make a dry goal far too easy.
  const best = quickest(
    records
      .rides()
      .filter((ride) => ride.trackId === trackId && ride.isWet === scope.said.has('wet')),
  )
  // This has to come before the sectors are added up, since they are looked up by the track of the
  // best ride.
  if (!best) return noTimes(records, formatter, scope)
  const added = await bestSectorsAdded(records, best.trackId)
  // The sum serves as a goal only if it is truly below the best lap. An equal or slower one would
  // leave nothing to aim for, so the percentage takes over.
  const isOfSectors = !!added && added < best.bestLapTime
  // The sum of the sectors is used as it is, while the percentage is rounded down to a full tenth.
  // A best of 101230 ms gives 100723.85, so the goal is 100700 and the gap 530 ms. Rounding down
  // keeps the gap from falling below half a percent.
  const goalMs = isOfSectors
    ? added
    : Math.floor((best.bestLapTime * (1 - usualGain)) / tenthMs) * tenthMs
  // The hint to record a session depends on the sum being absent, not on the wording of the head.
  // Sectors that exist but don't beat the best lap give the text ofBest without the hint.
  return {
    head: say(isOfSectors ? texts.ofSectors : texts.ofBest, {
      track: best.track.name,
      goal: lap(goalMs),
      gap: seconds(best.bestLapTime - goalMs),
      best: lap(best.bestLapTime),
      day: day(best.day),
    }),
    facts: [!added && say(texts.noSectors)],
    isOfAll: true,
  }
}
