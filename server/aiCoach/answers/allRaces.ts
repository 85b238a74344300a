/** "How did my races go?": what is recorded of each race, the rider's own ones and those for his team. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { figureTexts } from './figureTexts'
import { raceTexts } from './raceTexts'
import type { Ride } from './rides'

/**
 * Lists what is known of each race, one line per race. `asksAllRaces` recognizes the question;
 * `allRaces` narrows the rides to races, then to the place and period asked about, and has
 * `toldOf` put each into words. There a ride is joined with its race result and its note, which
 * are kept in separate lists of the records. The first race becomes the head of the answer and the
 * others its facts.
 */
const texts = {
  place: { en: 'place {place}', pl: 'miejsce {place}', de: 'Platz {place}', es: 'puesto {place}' },
  best: {
    en: 'best lap {lap}',
    pl: 'najlepsze okrążenie {lap}',
    de: 'beste Runde {lap}',
    es: 'mejor vuelta {lap}',
  },
  ridden: {
    en: '{laps:lap} ridden by you',
    pl: 'przejechane przez Ciebie: {laps:lap}',
    de: '{laps:lap} von dir',
    es: '{laps:lap} tuyas',
  },
  note: { en: '“{note}”', pl: '„{note}”', de: '„{note}“', es: '«{note}»' },
  none: {
    en: '{where}: no race is recorded.',
    pl: '{where}: nie ma zapisanego wyścigu.',
    de: '{where}: Kein Rennen ist eingetragen.',
    es: '{where}: no hay ninguna carrera anotada.',
  },
} satisfies Record<string, Texts>

/**
 * Every English alternative needs the plural "races" or the phrase "race results", so "how was my
 * race" does not match here.
 */
const allOfThem = anyOf([
  'how were (\\w+ ){0,3}races|how (did|have|are) (\\w+ ){0,4}races (\\w+ ){0,3}(go|gone|been|turned?|went|work\\w*)|how (have|did) (i|we) (do|done|get on) in (\\w+ ){0,2}races|results? (of|from|in) (\\w+ ){0,2}races|(my|our|all) race results',
  'wie (sind|liefen|waren|gingen) (\\w+ ){0,5}(rennen|sprints)|(ergebnisse|resultate|platzierungen) (\\w+ ){0,3}rennen|rennergebnisse',
  'jak (\\w+ ){0,3}(poszly|wypadly|szly|ida) (\\w+ ){0,3}(wyscigi|zawody)|jak (\\w+ ){0,2}(wyscigi|zawody) (\\w+ ){0,2}(poszly|wypadly)|(wyniki|rezultaty) (\\w+ ){0,3}(wyscigow|zawodow)',
  'como (\\w+ ){0,4}(fueron|fue|ido|salieron|salido|van) (\\w+ ){0,3}carreras|que tal (\\w+ ){0,3}carreras|(resultados|puestos) (\\w+ ){0,3}carreras',
])
export const asksAllRaces = (text: string) => allOfThem.test(text)

/** More would fill the screen of a phone. */
const mostTold = 8

function toldOf(records: RiderRecords, ride: Ride, { say, lap, day }: Formatter) {
  const { teamRace, track, day: then, bestLapTime, numberOfLaps } = ride
  // Name and day both have to agree, so the same race held on two days does not mix up its
  // results.
  const result = records
    .raceResults()
    .find(({ race, day: one }) => race === teamRace && one === then)
  // A result whose id is still among the coming races is told as unfinished. Without a result
  // there is no id to match, and this is false.
  const isRunning = records.comingRaces().some(({ id }) => id === result?.id)
  const note = records.notes().find(({ sessionId }) => sessionId === ride.id)?.text
  // Whatever is missing or 0 yields a falsy entry and is filtered out. The laps are told only if
  // the result has minutes. A note loses one closing full stop, because more text or punctuation
  // may follow it: "Good start." becomes “Good start”.
  const told = [
    isRunning && say(raceTexts.unfinished),
    !!result?.finished && say(texts.place, { place: result.finished }),
    !!bestLapTime && say(texts.best, { lap: lap(bestLapTime) }),
    !!result?.minutes && say(texts.ridden, { laps: numberOfLaps }),
    !!note && say(texts.note, { note: note.replace(/\.$/, '') }),
  ].filter(Boolean)
  // A ride with no `teamRace` goes by the name of its track. If nothing at all was recorded, the
  // joined text is empty and `||` puts `noPlace` in its stead.
  return say(raceTexts.race, {
    race: teamRace ?? track.name,
    day: day(then),
    told: told.join('; ') || say(raceTexts.noPlace),
  })
}

/**
 * Only the first of the places counts; without one, all tracks do. Both ends of the period belong
 * to it.
 */
export function allRaces(
  records: RiderRecords,
  formatter: Formatter,
  { past, places: [place] }: Pick<Scope, 'past' | 'places'>,
): Answer {
  const { say } = formatter
  // The cut comes after the filters, so eight matching races are told and not the matches among
  // eight rides. It comes before `map`, so the lookups run for those alone. Of ten races, one is
  // the head, seven are facts and two are left out.
  const [latest, ...others] = records
    .rides()
    .filter(({ type }) => type === 'race')
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .slice(0, mostTold)
    .map((ride) => toldOf(records, ride, formatter))
  // With no match `latest` is undefined and `others` is empty, so the head says that no race is
  // recorded, naming the place or else everywhere.
  return {
    head: latest ?? say(texts.none, { where: place?.name ?? say(figureTexts.everywhere) }),
    facts: others,
    isOfAll: true,
  }
}
