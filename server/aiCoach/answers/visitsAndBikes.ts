/** "How often was I here, and on what?": the days at a track with the motorcycles that were ridden. */

import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { ridden } from './amountAnswers'
import type { FigureAnswering } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { bikeName } from './recordNames'
import { ridesAt } from './trackAnswers'

/**
 * Answers a question that asks for the number of visits and for the motorcycles in one go, by
 * adding a sentence to the answer of ridden instead of counting again. The second half of such a
 * question must close the text, as each pattern here ends with $.
 */
export const andOnWhat = anyOf([
  'and (on|with) (what|which)( (bikes?|motorcycles?|ones?))?$',
  'und (womit|mit was|auf was|(mit|auf) welche[mnr]( \\w+)?)$',
  'i (na )?czym$|i na (jakim|jakich|ktorym)( moto\\w*)?$',
  'y (con|en) (que|q|cual)( motos?)?$',
])
const often = anyOf([
  'how (often|many (times|days))',
  'wie ?(oft|viele (male|tage))',
  'ile (razy|dni)|jak czesto',
  'cuantas veces|cuantos dias',
])

export const asksVisitsAndBikes = ({ category, place, past }: Scope, text: string) =>
  (category === 'track' || category === 'progress') &&
  !!place?.id &&
  !past &&
  often.test(text) &&
  andOnWhat.test(text)

export const visitsAndBikes: FigureAnswering = async (records, formatter, scope) => {
  const told = await ridden(records, formatter, scope)
  const rides = ridesAt(records, scope.place?.id ?? '')
  // Filtering the motorcycles, and not the rides, names a motorcycle once however many rides it
  // had: five rides on two of them give two names.
  const bikes = records.allMotorcycles().filter(({ id }) => {
    return rides.some(({ motorcycleId }) => motorcycleId === id)
  })
  const things = formatter.list(bikes.map(bikeName))
  // With no motorcycle found, the count stands alone; otherwise just the head grows and the other
  // fields of told stay.
  return bikes.length
    ? { ...told, head: `${told.head} ${formatter.say(lapTexts.riddenOn, { things })}.` }
    : told
}
