/** What the sheet of a motorcycle says in one figure, for messages that ask for several: "which year, how many km, and the VIN?" */

import type { Texts } from '../../../lib/language'
import { anyOf } from '../../questions/askingHow'
import type { Topic } from '../../questions/topics'
import type { BikeFigure } from './bikeFigure'

/**
 * The label is part of the text, because the figure may stand in one answer beside others and must
 * say what it is. Every language needs the same {value} placeholder, which the caller fills by
 * that name.
 */
const modelYear: Texts = {
  en: 'model year: {value}',
  pl: 'rocznik: {value}',
  de: 'Baujahr: {value}',
  es: 'año: {value}',
}
/**
 * No unit is written here: the value arrives as a distance that the formatter has already put into
 * words.
 */
const odometer: Texts = {
  en: 'on the clock: {value}',
  pl: 'na liczniku: {value}',
  de: 'auf dem Tacho: {value}',
  es: 'en el cuentakilómetros: {value}',
}

/**
 * Unlike the figures that only notes or papers tell, these compute their value from the motorcycle
 * itself. Some patterns overlap on purpose: "year and km" matches both entries, so neither half is
 * lost. Many mileage patterns end at the end of the text, so "how many km has it done" matches but
 * "how many km has it done this season" doesn't. The brief patterns are stricter still and accept
 * nothing beside the bare words, as in "how many km" between two commas.
 */
export const sheetFigures: BikeFigure[] = [
  {
    isOfAnything: true,
    name: { en: 'the model year', pl: 'rocznika', de: 'das Baujahr', es: 'el año' },
    words: anyOf([
      '(what|which|wot) year (is|s|was) (it|she|he|this|that|the \\w+|my \\w+)( (from|made|built|one))?|(model|build) year|year of (make|manufacture|build)|(the )?year and (the )?(mile\\w*|km\\w*|kilomet\\w*)',
      'baujahr|bj|modelljahr|welches jahr (ist|is) (sie|die|das)( \\w+)?|erstzulassung',
      'rocznik\\w*|(z ktorego|z jakiego|ktory) (jest )?rok\\w*( (jest|ona|on))?|rok (produkcji|budowy)',
      '(de )?(que|q|cual) (ano|modelo) (es|era)( \\w+)?|ano (de fabricacion|del modelo)|(ano|modelo) y (los |el |cuantos )?(kilom|km|millas)\\w*',
    ]),
    // A missing year gives undefined rather than a label with nothing behind it. The year is
    // passed as text, so 2019 reads "model year: 2019".
    value: ({ productionYear }, { say }) =>
      productionYear ? say(modelYear, { value: String(productionYear) }) : undefined,
  },
  {
    isOfAnything: true,
    name: { en: 'the mileage', pl: 'przebiegu', de: 'der Kilometerstand', es: 'el kilometraje' },
    words: anyOf([
      'mile?age|odo(meter)?|on the clock|how many (miles|kms?|kilomet(re|er)s) (has|have|does|s) (it|she|he|(the|my) \\w+)( (got|have|done|run))?( on (it|her|him))?$|(miles|kms?) on (it|her|him)$|year and (the )?(miles|kms?|kilomet(re|er)s)',
      '(km|kilometer) ?(stand|zahl)|tacho(stand)?|laufleistung|wie ?viele? (km|kilometer) (hat|sind|is) (\\w+ ){0,3}(drauf|runter|gelaufen|auf der uhr)$|baujahr und (km|kilometer)',
      'przebieg\\w*|licznik\\w*|(najechan|nalatan|przelatan|natluczon|nabit|przejechan)[eoay]|ile ma (km|kilometrow|tys\\w*)$|rocznik i (km|kilometry)',
      'kilometraje|millaje|cuenta ?kilometros|odometro|cuant[oa]s (kms?|kilometros|millas) (tiene|trae|marca)( (la|mi) \\w+)?$|(kms?|kilometros|millas) (que|q) (tiene|trae|marca|lleva)( (la|mi) \\w+)?$|ano y (los )?(kms?|kilometros)',
    ]),
    brief: anyOf([
      '^(and |n )?(how many |the )?(miles|kms?|kilomet(re|er)s)$',
      '^(und )?(wie ?viele? |die )?(km|kilometer)$',
      '^(i |a )?(ile )?(km|kilometr(y|ow))$',
      '^(y )?(cuant[oa]s |los |las )?(kms?|kilometros|millas)$',
    ]),
    // Compared with null and undefined one by one, because 0 is a real reading: a plain truth
    // test, as for the year, would drop the figure of a motorcycle that has not run yet.
    value: (motorcycle, { say, distance }) =>
      motorcycle.odometer === null || motorcycle.odometer === undefined
        ? undefined
        : say(odometer, { value: distance(motorcycle.odometer) }),
  },
]

/** What a clause may name beside such a figure: "how many km on these tires?" asks for something else. */
export const besideSheet: Topic[] = [
  'odometer',
  'km',
  'fitted',
  'bike',
  'bikes',
  'far',
  'count',
  'howMuch',
  'done',
  'replace',
  'own',
  'use',
  'shortage',
  'generate',
  'paper',
]
