/** "And in percent?", "what's that per lap?": a follow-up that wants the figure just told in another unit. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

const percent = anyOf([
  '(in|as) (a )?(percent(age)?|per cent)',
  'in prozent(en)?|prozentual|wie ?viel prozent',
  '(w|ile( to)?) procent\\w*|procentowo',
  '(en|cuanto) (porcentaje|por ?ciento|tanto por ciento)|que porcentaje',
])
const perLap = anyOf([
  '(per|a|each|every) lap',
  '(pro|je|jede) runde',
  'na (jedno |kazde )?(okrazeni[eu]|kolk[ou])',
  '(por|en cada|cada) vuelta',
])
const tenths = anyOf([
  'in tenths',
  'in zehntel\\w*',
  '(w|ile( to)?) dziesiat\\w+',
  'en decimas|cuantas decimas',
])
/** All else that such a message says. */
const nothingMore = anyOf([
  'and|so|ok|what|whats|s|is|was|it|that|this|how|much|many|roughly|about|then|exactly',
  'und|also|was|wie|viel|viele|ist|sind|war|waren|das|es|denn|so|ungefahr|etwa|genau',
  'a|i|ile|to|jest|bylo|ok|mniej wiecej|dokladnie|jaki|jak',
  'y|eso|es|son|fue|cuanto|cuanta|cuantos|que|mas o menos|seria|serian|exactamente',
])

const units = { percent, perLap, tenths }
export type OtherUnit = keyof typeof units

/**
 * Finds a unit, cuts it out and accepts it only if nothing but filler is left: "how much is that
 * per lap" leaves "how much is that" and gives perLap, while "how many km per lap" keeps "km" and
 * gives undefined.
 */
export function unitAsked(message: string): OtherUnit | undefined {
  // A bare "percent" gets the "in" that the pattern asks for, so "what % is that" matches too;
  // taking "in percent" as a whole keeps it from becoming "in in percent".
  const text = plain(message.replaceAll('%', ' percent ')).replace(
    /\bin percent|percent\b/,
    'in percent',
  )
  const unit = (Object.keys(units) as OtherUnit[]).find((one) => units[one].test(text)) // `Object.keys` returns strings
  const rest = unit && text.replace(units[unit], ' ')
  // Without a unit, `rest` is undefined, and so is the result.
  return rest?.replaceAll(new RegExp(nothingMore, 'g'), '').trim() ? undefined : unit
}
