/** "How do I stay fit for riding over the winter?" wants exercises, whatever phase this week's plan is in. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { allRound } from './lastingLonger'
import { trainingTexts } from './trainingTexts'

/**
 * Answers how to train through the winter with a fixed weekly routine, filled with the exercises
 * that allRound picks from the records. Two word lists decide whether a question belongs here: one
 * finds the winter or the end of the season, the other turns away questions about the whole year
 * or about how training changes.
 */
const head: Texts = {
  en: 'Over the winter train three times a week for half an hour to an hour, endurance first, then legs, core and grip: {names}.',
  pl: 'Zimą ćwicz trzy razy w tygodniu po pół godziny do godziny, najpierw wytrzymałość, potem nogi, tułów i chwyt: {names}.',
  de: 'Trainier im Winter dreimal pro Woche eine halbe bis eine Stunde, zuerst Ausdauer, dann Beine, Rumpf und Griff: {names}.',
  es: 'En invierno entrena tres veces por semana, de media hora a una hora, primero resistencia y luego piernas, core y agarre: {names}.',
}

/**
 * November to February count by themselves, but March and April only as the end of a stretch:
 * "until march" is winter, "in march" is not.
 */
const winter = anyOf([
  'winter\\w*|off ?season|season break|between (the )?seasons|(dark|cold|winter) months|(till?|until) (march|april|spring)|(november|december|january|february)|season (is |s )?(over|finished|done)',
  '\\w*winter\\w*|saisonpause|zwischen den saisons|(kalten|dunklen) monaten?|bis (marz|april|zum fruhjahr|zum fruhling)|november|dezember|januar|janner|februar|feber|saison (ist )?(vorbei|rum|zu ende)',
  'zim\\w*|(poza|po|miedzy) sezon\\w*|przerw\\w* (\\w+ )?sezon\\w*|do (marca|kwietnia|wiosny)|listopad\\w*|grud(zien|ni\\w+)|stycz(en|ni\\w+)|lut(y|ego|ym)|sezon (sie )?(skonczy\\w*|skonczony)|po sezonie',
  'inviern\\w*|fuera de temporada|entre temporadas?|paron|hasta (marzo|abril|la primavera)|noviembre|diciembre|enero|febrero|(acabo|termino) la temporada|sin moto',
])
/** The course of a whole year is told by its phases. */
const wholeYear = anyOf([
  'chang\\w*|differ\\w*|split|year\\w*|summer|phases?|periodi[sz]\\w*|when',
  'ander\\w*|unterschied\\w*|aufteil\\w*|jahr\\w*|sommer\\w*|phasen?|period\\w*|wann',
  'zmieni\\w*|rozni\\w*|podziel\\w*|rok\\w*|roczn\\w*|latem|lato|faz\\w*|period\\w*|kiedy',
  'cambi\\w*|diferen\\w*|repart\\w*|ano|anual|verano|fases?|period\\w*|cuando',
])

/** Of a question for the training of the season, whether it is about the months without riding. */
export const isOfWinter = (text: string) => winter.test(text) && !wholeYear.test(text)

export const winterTraining: Answering = (records, formatter) => {
  const { say, list } = formatter
  // One list serves both the names in the head and the descriptions in the facts, so the two keep
  // the same order.
  const suited = allRound(records, formatter)
  // The note about today comes before the exercises, and only when the event is exactly 0 days
  // away. With 1 day left, or no number at all, the comparison is false and the note isn't said.
  return {
    head: say(head, { names: list(suited.map(({ name }) => name)) }),
    facts: [
      records.training().phase.daysToEvent === 0 && say(trainingTexts.notToday),
      ...suited.map((exercise) => exercise.text),
    ],
  }
}
