/** The units that a question names: whoever asks in psi gets the answer in psi. */

import type { UserSettings } from '@/contract/settings'

type Units = Pick<UserSettings, 'pressureUnit' | 'distanceUnit' | 'temperatureUnit'>

const word = (ways: string) => new RegExp(String.raw`(?<![\p{L}])(?:${ways})(?![\p{L}])`, 'iu')

const pressures = {
  bar: word(String.raw`bar|bara|bar[oó]w|barach|bares`),
  psi: word('psi'),
} satisfies Record<Units['pressureUnit'], RegExp>

/** "I'm miles off" names no unit, and "mil" is one in Polish only. */
const distances = {
  km: word(String.raw`km|kms|kilomet\p{L}+|kil[oó]metros?|km/?h|kph`),
  mi: word(String.raw`mph|(?:how many|in|the|\d) ?miles|meilen|millas|ile mil|w milach`),
} satisfies Record<Units['distanceUnit'], RegExp>

const temperatures = {
  C: word(String.raw`celsius\p{L}*|celsjusz\p{L}*|centigrade|cent[ií]grados|(?:°|degrees|grad) ?c`),
  F: word(String.raw`fahrenheit\p{L}*|(?:°|degrees|grad) ?f`),
} satisfies Record<Units['temperatureUnit'], RegExp>

/** The only unit of a kind that a text names: "is 30 psi more than 2 bar?" leaves it open. */
function onlyOne<Unit extends string>(text: string, units: Record<Unit, RegExp>) {
  const named = (Object.keys(units) as Unit[]).filter((unit) => units[unit].test(text)) // its own keys
  return named.length === 1 ? named[0] : undefined
}

const withUnitsOf = (units: UserSettings, text: string): UserSettings => ({
  ...units,
  pressureUnit: onlyOne(text, pressures) ?? units.pressureUnit,
  distanceUnit: onlyOne(text, distances) ?? units.distanceUnit,
  temperatureUnit: onlyOne(text, temperatures) ?? units.temperatureUnit,
})

/** The rider's units, except where his messages name others; the last one counts. */
export const unitsSaid = (messages: string[], units: UserSettings) =>
  messages.reduce(withUnitsOf, units)
