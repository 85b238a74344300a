/** The units that a question asks for: whoever asks in psi gets the answer in psi. */

import type { UserSettings } from '@/contract/settings'

type Units = Pick<UserSettings, 'pressureUnit' | 'distanceUnit' | 'temperatureUnit'>

/** What stands before a unit that is asked for: "how many miles", "in bar". */
const asking = [
  String.raw`(?:how many|wie ?viele?|cu[aá]nt[oa]s?|ile)(?: (?:more|mehr|noch|m[aá]s|jeszcze))?`,
  'what|which|welche[nrs]?|qu[eé]|in|en|w',
  String.raw`(?<=^|[.,!?]\s*)(?:is|are|ist|sind|son|czy) \d+(?:[.,]\d+)?`, // "is 30 psi too much?"
].join('|')

/** "I drove 300 miles to get here" tells a story, and asks for no miles. */
const asked = (ways: string) => String.raw`(?<!\p{L})(?:${asking}) (?:${ways})(?!\p{L})`

/** Riders say "rear psi?" for the pressure itself, but "my mate runs 30 psi" asks for none. */
const withoutFigure = (ways: string) => String.raw`(?<!\p{L}|\d\s?)(?:${ways})(?!\p{L})`

const anyOf = (...ways: string[]) => new RegExp(ways.join('|'), 'iu')

const pressures = {
  bar: anyOf(asked(String.raw`bar|bara|bar[oó]w|barach|bares`)),
  psi: anyOf(asked('psi'), withoutFigure('psi')),
} satisfies Record<Units['pressureUnit'], RegExp>

const distances = {
  km: anyOf(asked(String.raw`km|kms|kilomet\p{L}+|kil[oó]metros?`), withoutFigure('km/?h|kph')),
  mi: anyOf(asked('miles|meilen|millas|mil|milach'), withoutFigure('mph')),
} satisfies Record<Units['distanceUnit'], RegExp>

const degrees = String.raw`(?:°|degrees?|grad|grados|stopni\p{L}*)`

const temperatures = {
  C: anyOf(
    asked(
      String.raw`(?:${degrees} ?)?(?:celsius\p{L}*|celsjusz\p{L}*|centigrade|cent[ií]grados)|${degrees} ?c`,
    ),
  ),
  F: anyOf(asked(String.raw`(?:${degrees} ?)?fahrenheit\p{L}*|${degrees} ?f`)),
} satisfies Record<Units['temperatureUnit'], RegExp>

/** The only unit of a kind that a text asks for: "in psi or in bar?" leaves it open. */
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

/** The rider's units, except where his messages ask for others; the last one counts. */
export const unitsSaid = (messages: string[], units: UserSettings) =>
  messages.reduce(withUnitsOf, units)
