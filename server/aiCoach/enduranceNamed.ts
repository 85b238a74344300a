/** Whether a question can only be about an endurance race of the team, whatever else it names. */

import {
  namesDayAlone,
  namesTheHours,
  racesMeant,
  racesNamed,
  racesOfPage,
  titledIn,
} from './answers/racesMeant'
import { anyOf } from './questions/askingHow'
import {
  asksEitherPlan,
  namesEndurance,
  namesPitStop,
  namesPlan,
  namesStint,
} from './questions/enduranceFacets'
import { namesRace, namesTeam } from './questions/raceFacets'
import type { Scope } from './questions/scope'
import { nuancesIn } from './questions/topics'
import type { RiderRecords, TeamRaceSheet } from './riderRecords'

/**
 * Decides whether a message must be about one of the team's endurance races. namesEnduranceRace
 * tries a row of independent signs, such as a title, a pit stop, a plan or an earlier answer, and
 * one is enough. Signs that could also mean something else, such as "stint" or "our race", are
 * checked against the page and the races found. The scope is handed over as a function, so a check
 * that does not need it does not work it out.
 */
const ofUs = anyOf([
  'we|us|our|ours',
  'wir|uns|unser\\w*',
  '\\w{3,}my|nam|nas|nasz\\w*',
  '\\w+[aei]mos|nos|nuestr\\w+',
])
const today = anyOf([
  'today s?|todays|tonight s?|tonights|now',
  'heut\\w*|jetzt',
  'dzis\\w*|teraz',
  'hoy|ahora',
])

export type Asking = { told: TeamRaceSheet[]; scopeOf: () => Scope }

/** "Our last race in Poznań", "today's race" and "the race on the 9th", if the team rode an endurance race then. */
function namesOurs(records: RiderRecords, text: string, { told, scopeOf }: Asking) {
  // A single day counts, a longer span does not: from the 9th to the 9th is a day, from the 9th to
  // the 10th is not.
  const { category, coming } = scopeOf()
  const isDay = namesDayAlone(text) || (!!coming && coming.from === coming.to)
  const isOurs = isDay || ofUs.test(text) || namesTeam(text) || today.test(text)
  const nuances = nuancesIn(text)
  // "When does the team meet on the 9th?" names the team and a day, yet asks for a meeting, so
  // without a word for a race it is not taken as one.
  const isOther = nuances.has('meeting') || nuances.has('departure')
  const isOfTeam = isDay && namesTeam(text) && !isOther
  if (category === 'session' || !isOurs || !(namesRace(text) || isOfTeam)) return false
  const { races, missing } = racesMeant(records, scopeOf(), { text, facets: ['riders'], told })
  // The check of the length is needed because every() is true for an empty list. One race of
  // another kind among those found is enough to say no.
  return !missing && races.length > 0 && races.every(({ isEndurance }) => isEndurance)
}

const usually = anyOf([
  'usually|normally|typical\\w*|on average per',
  'normalerweise|meistens|ublicherweise|sonst',
  'zwykle|zazwyczaj|normalnie',
  'normalmente|suelo|por lo general',
])
/** Riders also call a session of a track day a stint. */
function namesStints(records: RiderRecords, text: string, { scopeOf }: Asking) {
  // What a stint is usually like is a question about habits, not about one race.
  if (!namesStint(text) || usually.test(text)) return false
  const { category, id } = scopeOf()
  // On the progress page the word is enough, on a session it never is, and on other pages an
  // endurance race must belong to the page.
  return (
    category === 'progress' ||
    (category !== 'session' &&
      racesOfPage(records, { category, id }).some(({ isEndurance }) => isEndurance))
  )
}

export function namesEnduranceRace(records: RiderRecords, text: string, asking: Asking) {
  const races = records.raceSheets().filter(({ isEndurance }) => isEndurance)
  // "I slept six hours" names no race
  const isNamed = () =>
    racesNamed(races, text).length > 0 &&
    (namesRace(text) || namesTheHours(text) || asking.scopeOf().places.length > 0)
  // Words for a plan count once a race has at least two of them to choose from.
  const hasPlans = races.some(({ plans }) => plans.length > 1)
  return (
    races.length > 0 &&
    asking.scopeOf().category !== 'training' &&
    (titledIn(races, text).length > 0 ||
      namesEndurance(text) ||
      namesStints(records, text, asking) ||
      namesPitStop(text) ||
      (hasPlans && (asksEitherPlan(text) || namesPlan(text))) ||
      asking.told.some(({ isEndurance }) => isEndurance) ||
      isNamed() ||
      namesOurs(records, text, asking))
  )
}
