/** "Did I reach my goals this year?": the targets of each race that is over, against what the rider did there. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { trackCalled } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import type { RaceResult } from '../raceResults'
import type { RiderRecords } from '../riderRecords'
import { partTexts } from './figureTexts'
import { targetsAhead } from './seasonGoals'

/**
 * The entries hit and missed tell of a single aim and are joined into {told} of ofRace, so they
 * have no full stop. Their {value} and {goal} arrive as finished text, because they may be a lap
 * time or a place.
 */
const texts = {
  reached: {
    en: 'Targets reached in your finished races: {reached} of {count}.',
    pl: 'Osiągnięte cele w zakończonych wyścigach: {reached} z {count}.',
    de: 'In deinen gefahrenen Rennen erreichte Ziele: {reached} von {count}.',
    es: 'Objetivos cumplidos en tus carreras terminadas: {reached} de {count}.',
  },
  none: {
    en: 'No finished race of yours had a target.',
    pl: 'Żaden Twój zakończony wyścig nie miał celu.',
    de: 'Für kein Rennen, das du gefahren bist, war ein Ziel eingetragen.',
    es: 'Ninguna de tus carreras terminadas tenía un objetivo anotado.',
  },
  ofRace: {
    en: '{race}, {day}: {told}',
    pl: '{race}, {day}: {told}',
    de: '{race}, {day}: {told}',
    es: '{race}, {day}: {told}',
  },
  hit: {
    en: '{kind} reached ({value}, target {goal})',
    pl: '{kind}: cel osiągnięty ({value}, cel {goal})',
    de: '{kind} erreicht ({value}, Ziel {goal})',
    es: '{kind}: cumplido ({value}, objetivo {goal})',
  },
  missed: {
    en: '{kind} missed ({value}, target {goal})',
    pl: '{kind}: cel nieosiągnięty ({value}, cel {goal})',
    de: '{kind} verfehlt ({value}, Ziel {goal})',
    es: '{kind}: no cumplido ({value}, objetivo {goal})',
  },
  place: { en: 'place', pl: 'miejsce', de: 'Platz', es: 'puesto' },
  others: {
    en: 'No other goals are recorded for your training, a season or a year',
    pl: 'Innych celów na trening, sezon ani rok nie zapisano',
    de: 'Andere Ziele fürs Training, eine Saison oder ein Jahr sind nicht eingetragen',
    es: 'No hay anotadas otras metas para tu entrenamiento, una temporada o un año',
  },
} satisfies Record<string, Texts>

const severalGoals = anyOf([
  'goals|targets|aims|resolutions',
  'ziele|zielen|vorsatze\\w*|jahresziele?',
  'cele|celow|postanowieni\\w+',
  'objetivos|metas|propositos',
])
/**
 * The loose "s" between year and goal lets "year s goal" match, which is what remains of "year's
 * goal" once the apostrophe has become a space.
 */
const goalOfYear = anyOf([
  '(goal|target|aim) (\\w+ ){0,3}(year|season)|(year|season) s? ?(goal|target|aim)',
  'ziel (\\w+ ){0,3}(jahr|saison)|(jahres|saison)ziel',
  'cel\\w* (\\w+ ){0,3}(rok\\w*|sezon\\w*)',
  '(objetivo|meta) (\\w+ ){0,3}(ano|temporada)',
])
/**
 * Some stems cover more than the past: "osiagn" also fits "osiagne", which looks ahead. The list
 * notYet has to turn such questions away again.
 */
const reaching = anyOf([
  'reach(ed)?|hit|met|meet|made|make|achieved?|managed?|kept|miss(ed)?|did i do against',
  'erreicht|geschafft|gepackt|eingehalten|verfehlt|erfullt',
  '(osiagn|zrealizow|spelni|wykona|dotrzyma|udal)\\w+',
  '(cumpl|alcan|logr|consegu)\\w+|llegue',
])
/** "Will I reach my goals?" and "how do I reach them?" look ahead. */
const notYet = anyOf([
  'will|can|how (do|can|should|to)|going to|left|missing',
  'werde|kann|wie (\\w+ )?(schaff|erreich|komm)\\w*|fehlt|noch',
  'jak (\\w+ )?(osiagnac|zrealizowac)|brakuje|uda sie|osiagne',
  'como (\\w+ )?(cumpl|alcan|logr|consig)\\w+|falta\\w*|voy a',
])

export const asksGoalsReached = (text: string) =>
  (severalGoals.test(text) || goalOfYear.test(text)) && reaching.test(text) && !notYet.test(text)

type Aim = { kind: string; goal: string; value: string; isReached: boolean }

/** The lap times and the place that were aimed at in a race, as far as the rider's own are known. */
function aimsOf(records: RiderRecords, result: RaceResult, formatter: Formatter): Aim[] {
  const { say, lap } = formatter
  const { qualifyingGoal, qualifyingLap, raceGoal, raceLap, finished } = result
  // The aimed place is not part of the race result, so it is fetched from the race sheet with the
  // same id. Without such a sheet it stays undefined and the place is left out below.
  const aimedPlace = records.raceSheets().find(({ id }) => id === result.id)?.aimedPlace
  // Results hold seconds, but lap takes milliseconds: 83.456 becomes 83456. Rounding removes the
  // fractions that the multiplication can leave behind.
  const timeText = (time: number) => lap(Math.round(time * 1000))
  // An aim counts only if both the target and the rider's own value are there; a null or zero on
  // either side drops it. One comparison serves all three, since a lower lap time and a lower
  // place are both better. With an aimed place of 5, finishing fifth is reached and sixth is
  // missed.
  return [
    { kind: partTexts.qualifying, goal: qualifyingGoal, value: qualifyingLap, textOf: timeText },
    { kind: partTexts.race, goal: raceGoal, value: raceLap, textOf: timeText },
    { kind: texts.place, goal: aimedPlace, value: finished, textOf: String },
  ].flatMap(({ kind, goal, value, textOf }) =>
    goal && value
      ? { kind: say(kind), goal: textOf(goal), value: textOf(value), isReached: value <= goal }
      : [],
  )
}

/**
 * Only the first place named in the question narrows the races; further ones are ignored.
 */
export function goalsReached(
  records: RiderRecords,
  formatter: Formatter,
  { past, places: [place] }: Pick<Scope, 'past' | 'places'>,
): Answer {
  const { say, day, list } = formatter
  const tracks = records.tracks()
  // Without a past span the results of all days are taken. Both ends of a span belong to it.
  const races = records
    .raceResults()
    .filter((one) => !past || (one.day >= past.from && one.day <= past.to))
    .filter(({ track }) => !place || trackCalled(tracks, track ?? '')?.id === place.id)
    .flatMap((result) => {
      const aims = aimsOf(records, result, formatter)
      // A race without a complete aim is dropped here, so no race is listed below with nothing to
      // tell.
      return aims.length ? { result, aims } : []
    })
  // Aims are counted, not races: one race with lap goals for both parts and an aimed place adds
  // three to the count.
  const all = races.flatMap(({ aims }) => aims)
  const reached = all.filter(({ isReached }) => isReached).length
  return {
    head: all.length ? say(texts.reached, { reached, count: all.length }) : say(texts.none),
    facts: [
      ...races.map(({ result, aims }) =>
        say(texts.ofRace, {
          race: result.race,
          day: day(result.day),
          told: list(
            aims.map(({ isReached, ...aim }) => say(isReached ? texts.hit : texts.missed, aim)),
          ),
        }),
      ),
      targetsAhead(records, formatter),
      say(texts.others),
    ],
    isOfAll: true,
  }
}
