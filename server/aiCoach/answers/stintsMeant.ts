/** Which stints and which plan of an endurance race a question means. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { RaceEntry, RaceStint, StintPlan } from '../raceSheets'
import type { TeamRaceSheet } from '../riderRecords'
import { isOwn, type RaceAsked } from './raceEntries'
import { asksOfSelf } from './racesMeant'
import { stintTexts as texts } from './stintTexts'

export const sumOf = (values: (number | null)[]) =>
  values.reduce<number>((sum, value) => sum + (value ?? 0), 0)

export const hasBegun = ({ startDate }: TeamRaceSheet, { records }: RaceAsked) =>
  startDate <= records.now.toISOString()

/** "According to plan A" means that one, otherwise the one that the team follows counts. */
export function planAsked({ plans }: TeamRaceSheet, text: string) {
  const said = /\bplan\w{0,2} ([a-z])\b/.exec(text)?.[1]
  const isNamed = ({ name }: StintPlan) => !!said && plain(name ?? '').startsWith(`plan ${said} `)
  return plans.find(isNamed) ?? plans.find(({ name }) => name === null) ?? plans[0]
}

const ofUs = anyOf([
  'we|us|our|the team',
  'wir|uns|unser\\w*|das team',
  '\\w{3,}my|nam|nasz\\w*|zespol\\w*',
  '\\w+[aei]mos|nos|nuestr\\w+|el equipo',
])
const inTotal = anyOf([
  'in total|altogether|overall|whole race|the race|plan [abc]',
  'insgesamt|zusammen|gesamt\\w*|ganze\\w* rennen|plan [abc]',
  'lacznie|razem|caly wyscig|calym wyscigu|plan\\w* [abc]',
  'en total|toda la carrera|plan [abc]',
])
export const aStint = anyOf([
  'stints?|go|shift|turn',
  'stints?|turn|schicht|einsatz',
  'stin(t\\w*|cie)|zmian\\w*',
  'relevos?|stints?|turnos?|tandas?',
])
/** How far a stint is from the first one, or the last one for -1. */
const places: [RegExp, number][] = [
  [anyOf(['first|opening', 'erste[rns]?', 'pierwsz\\w+', 'primer[oa]?']), 0],
  [anyOf(['second', 'zweite[rns]?', 'drug\\w+', 'segund[oa]']), 1],
  [anyOf(['third', 'dritte[rns]?', 'trzeci\\w*', 'tercer[oa]?']), 2],
  [anyOf(['last|final', 'letzte[rns]?', 'ostatni\\w*', 'ultim[oa]']), -1],
]

export const isOfWhole = (text: string) =>
  (ofUs.test(text) || (inTotal.test(text) && !asksOfSelf(text))) && !aStint.test(text)

const ofRaceItself =
  /\b(last|letzte\w*|ostatni\w*|ultim[oa]) (\w+ )?(race|\w*rennen|wyscig\w*|carrera)\b/

/** The one of some stints that a question means, otherwise all: "the last race" isn't the last stint. */
export function meantOf<Stint>(stints: Stint[], text: string) {
  const said = text.replace(ofRaceItself, '')
  const [place, ...others] = places.filter(([words]) => words.test(said))
  const one = place && !others.length ? stints.at(place[1]) : undefined
  return one ? [one] : stints
}

/** What a rider has still to ride: in the plan, so many stints are over as he has ridden. */
export function stintsLeft(race: TeamRaceSheet, { riderId }: RaceEntry, text: string) {
  const isHis = (stint: RaceStint) => stint.riderId === riderId
  const stints = planAsked(race, text)?.stints ?? []
  return stints.filter(isHis).slice(race.driven.filter(isHis).length)
}

/** Whoever asks for himself needs no name. */
export const ofPerson = (entry: RaceEntry, told: string, asked: RaceAsked) =>
  isOwn(asked.records)(entry)
    ? told
    : asked.formatter.say(texts.ofPerson, { person: entry.name, told })
