/** What riders pay for at a track, but no record holds: a sum must not look as if it was in it. */

import type { Texts } from '../../lib/language'
import { besideCosts } from './eventCosts'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { FigureAnswering } from './figureAnswers'

const texts = {
  fuel: { en: 'fuel', pl: 'paliwo', de: 'Sprit', es: 'gasolina' },
  lodging: { en: 'places to stay', pl: 'noclegi', de: 'Übernachtungen', es: 'alojamiento' },
  catering: { en: 'food', pl: 'jedzenie', de: 'Essen', es: 'comida' },
  travelling: { en: 'travel', pl: 'podróż', de: 'Anfahrt', es: 'viaje' },
} satisfies Record<string, Texts>

const notRecorded = {
  en: 'Not recorded: what you pay for {things}.',
  pl: 'W zapisach nie ma nic o kosztach: {things}.',
  de: 'Nicht eingetragen: die Kosten für {things}.',
  es: 'No está anotado lo que cuesta: {things}.',
}

/** Says that no record holds what these things cost. */
export const notRecordedCosts = (things: Texts[], { say, list }: Formatter) =>
  say(notRecorded, { things: list(things.map((one) => say(one))) })

/** Says which of the costs that a question names are in no record; empty if it names none of them. */
export function unrecordedIn({ said, nuances }: Scope, formatter: Formatter) {
  const things = [
    ...(said.has('fuel') ? [texts.fuel] : []),
    ...(['lodging', 'catering', 'travelling'] as const)
      .filter((one) => nuances.has(one))
      .map((one) => texts[one]),
  ]
  return things.length ? notRecordedCosts(things, formatter) : ''
}

/** Wraps an answer about costs: it begins with what the question names but no record holds. */
export const withUnrecorded =
  (answer: FigureAnswering): FigureAnswering =>
  async (records, formatter, scope) => {
    const told = await answer(records, formatter, scope)
    const missing = unrecordedIn(scope, formatter)
    const beside = formatter.say(besideCosts)
    // the sum of an event tells all that it leaves out
    if (missing && told.facts?.includes(beside))
      return {
        ...told,
        head: `${told.head} ${beside}.`,
        facts: told.facts.filter((fact) => fact !== beside),
      }
    return { ...told, head: `${missing} ${told.head}`.trim() }
  }
