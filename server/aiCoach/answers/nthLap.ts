/** "What's my third best lap here?", "meine viertlangsamste Runde": one place in the order of all laps. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type FigureAnswering, ofSessions, whereText } from './figureAnswers'
import { lapsThere } from './lapsThere'
import { lapTexts } from './lapTexts'
import { whenRidden } from './partOfDay'
import { noLaps } from './singleLaps'

/**
 * The keys `best` and `slowest` match those of `ends`, so `nthLap` picks its sentence with
 * `texts[end]`. `{laps}` takes a finished list of lap times, while `{laps:lap}` takes a bare
 * count.
 */
const texts = {
  best: {
    en: '{where}: number {place} of your best laps is {lap} ({when}, lap {number}).',
    pl: '{where}: miejsce {place} wśród Twoich najlepszych okrążeń to {lap} ({when}, okrążenie nr {number}).',
    de: '{where}: Platz {place} deiner besten Runden ist {lap} ({when}, Runde {number}).',
    es: '{where}: la número {place} de tus mejores vueltas es {lap} ({when}, vuelta {number}).',
  },
  slowest: {
    en: '{where}: number {place} of your slowest laps is {lap} ({when}, lap {number}).',
    pl: '{where}: miejsce {place} wśród Twoich najwolniejszych okrążeń to {lap} ({when}, okrążenie nr {number}).',
    de: '{where}: Platz {place} deiner langsamsten Runden ist {lap} ({when}, Runde {number}).',
    es: '{where}: la número {place} de tus vueltas más lentas es {lap} ({when}, vuelta {number}).',
  },
  ahead: {
    en: 'Ahead of it: {laps}',
    pl: 'Przed nim: {laps}',
    de: 'Davor: {laps}',
    es: 'Por delante: {laps}',
  },
  tooFew: {
    en: '{where}: only {laps:lap} are recorded one by one.',
    pl: '{where}: pojedynczo zapisano tylko {laps:lap}.',
    de: '{where}: Nur {laps:lap} sind einzeln aufgezeichnet.',
    es: '{where}: solo hay {laps:lap} registradas una a una.',
  },
} satisfies Record<string, Texts>

/** In each language, from the second place on. */
const places = [
  '(?:second|2nd|zweit|drug\\w+|segund[oa]|2a|2o)',
  '(?:third|3rd|dritt|trzeci\\w*|tercer[oa]?|3a|3o)',
  '(?:fourth|4th|viert|czwart\\w+|cuart[oa]|4a|4o)',
  '(?:fifth|5th|funft|piat\\w+|quint[oa]|5a|5o)',
  '(?:sixth|6th|sechst|szost\\w+|sext[oa]|6a|6o)',
  '(?:seventh|7th|siebt|siebent|siodm\\w+|septim[oa]|7a|7o)',
  '(?:eighth|8th|acht(?=e|b|s|l)|osm\\w+|octav[oa]|8a|8o)',
  '(?:ninth|9th|neunt|dziewiat\\w+|noven[oa]|9a|9o)',
  '(?:tenth|10th|zehnt|dziesiat\\w+|decim[oa]|10a|10o)',
]
/**
 * What may stand between the ordinal and the superlative. The ending and the space are both
 * optional, so "zweit" joins "beste" directly in "zweitbeste", and "third best" matches with its
 * space. The noun lets "segunda vuelta mas rapida" through.
 */
const beside = '(?:e[nrs]?)? ?(?:(?:vuelta|tiempo|okrazenie|kolko|czas|mi|moje|moj) )?'
const ends = {
  best: '(?:best|fastest|quickest|beste[nrs]?|schnellste[nrs]?|najlepsz\\w+|najszybsz\\w+|mejor|mas rapid[oa])',
  slowest:
    '(?:slowest|worst|langsamste[nrs]?|schlechteste[nrs]?|najwolniejsz\\w+|najgorsz\\w+|peor|mas lent[oa])',
}
/**
 * A key added to `ends` needs its own sentence in `texts`, as `nthLap` looks it up there.
 */
type End = keyof typeof ends
/**
 * One pattern for each pair of end and place. `places` begins with the second, hence `at + 2`:
 * index 0 is place 2, index 8 is place 10. All patterns for the best come before those for the
 * slowest, so the best wins if a message matches both.
 */
const ranked = (['best', 'slowest'] as const).flatMap((end) =>
  places.map((place, at) => ({
    end,
    place: at + 2,
    words: anyOf([`${place}${beside}${ends[end]}`]),
  })),
)
/** "My second best day", "the third best corner" */
const ofOther = anyOf([
  'days?|sessions?|corners?|turns?|tracks?|sectors?|months?|tires?|tyres?|bikes?|riders?|seasons?',
  'tage?|kurven?|strecken?|sektor\\w*|monate?|reifen|motorrad|fahrer|saison',
  'dzien|dni|sesj\\w+|zakret\\w*|tor|sektor\\w*|miesiac\\w*|opon\\w+|motocykl\\w*|sezon\\w*',
  'dias?|tandas?|sesion\\w*|curvas?|circuitos?|sector\\w*|mes|neumatico\\w*|motos?|pilotos?|temporada',
])

/** The place among the best or the slowest laps that a question in plain letters names. */
export function placeOfLap(message: string): { end: End; place: number } | undefined {
  // "cuarta vuelta más rápida" is no lap 4
  const text = message.replace(
    /\blap (\d+) (?=mas (?:rapid|lent))/,
    (_, number: string) => `${number}a vuelta `,
  )
  // "lap 4 mas rapida" has become "4a vuelta mas rapida" by now, which gives place 4 of the best.
  // A plain "best lap" names no ordinal and yields undefined, as does a question that also names a
  // day, a corner or the like.
  return ofOther.test(text) ? undefined : ranked.find(({ words }) => words.test(text))
}

/**
 * `place` counts from 1, as `placeOfLap` returns it.
 */
export const nthLap = ({ end, place }: { end: End; place: number }): FigureAnswering =>
  ofSessions(async (records, formatter, scope) => {
    const { say, lap, list } = formatter
    const { track, laps, races } = await lapsThere(records, formatter, scope)
    // This relies on `lapsThere` giving the fastest lap first. `toReversed` makes a copy, so
    // `laps` keeps its order.
    const sorted = end === 'best' ? laps : laps.toReversed()
    const found = sorted[place - 1]
    const where = scope.place ? whereText(scope, formatter) : track
    // No laps at all must be told apart before a missing place: with 3 laps and place 5, `found`
    // is undefined too, but the answer then says how many laps there are.
    if (!laps.length) return noLaps(scope, formatter)
    if (!found) return { head: say(texts.tooFew, { where, laps: laps.length }) }
    // The laps listed as ahead are those nearer to the asked end: for the third slowest, the two
    // that are slower still. As `placeOfLap` starts at 2, its places leave at least one to list.
    return {
      head: say(texts[end], {
        where,
        place,
        lap: lap(found.time),
        number: found.lapNumber,
        when: whenRidden(records, found.ride, formatter),
      }),
      facts: [
        say(texts.ahead, { laps: list(sorted.slice(0, place - 1).map(({ time }) => lap(time))) }),
        races > 0 && say(lapTexts.withoutRaces, { races }),
      ],
    }
  })
