/** "At which track do I ride closest to my best?": by how much slower than it the clean laps are on average. */

import type { Texts } from '../../lib/language'
import { words } from '../answers/answerParts'
import { groupsOf, mean, quickest, readLaps } from '../answers/sessionFigures'
import { plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

const texts = {
  closest: {
    en: '{track}: there your clean laps are closest to your own best, {share} slower on average.',
    pl: '{track}: tam czyste okrążenia są najbliżej Twojego rekordu, średnio o {share} wolniejsze.',
    de: '{track}: Dort sind deine sauberen Runden am nächsten an deiner Bestzeit, im Schnitt {share} langsamer.',
    es: '{track}: allí tus vueltas limpias están más cerca de tu mejor tiempo, de media un {share} más lentas.',
  },
  furthest: {
    en: '{track}: there your clean laps are furthest from your own best, {share} slower on average.',
    pl: '{track}: tam czyste okrążenia są najdalej od Twojego rekordu, średnio o {share} wolniejsze.',
    de: '{track}: Dort sind deine sauberen Runden am weitesten weg von deiner Bestzeit, im Schnitt {share} langsamer.',
    es: '{track}: allí tus vueltas limpias están más lejos de tu mejor tiempo, de media un {share} más lentas.',
  },
  average: {
    en: 'Average gap',
    pl: 'Średnia strata',
    de: 'Rückstand im Schnitt',
    es: 'Diferencia media',
  },
} satisfies Record<string, Texts>

/**
 * Has to match together with a word of closeness and one of the rider's best; "where" alone would
 * fit far too many questions.
 */
const whichTrack = anyOf([
  '(which|what) (\\w+ ){0,3}(tracks?|circuits?|ones?)|where',
  'welche[rmn]? (\\w+ ){0,3}(strecken?|kurse?|rings?)|wo',
  '(na )?ktor\\w+ (\\w+ ){0,3}tor\\w*|gdzie',
  '(en )?(que|cual)( de \\w+)? (\\w+ )?(circuitos?|pistas?)|donde',
])
const close = anyOf([
  '(closest|nearest|close)( to)?',
  '(am )?(nachsten|nahesten)|naher',
  'najblizej|blizej',
  '(mas )?cerca',
])
const far = anyOf([
  '(furthest|farthest)',
  'am weitesten',
  'najdalej|najbardziej odstaj\\w+',
  'mas lejos',
])
const best = anyOf([
  '(my|own) (\\w+ )?(best|pb|record|limit|pace)\\w*',
  'bestzeit\\w*|rekord|beste\\w* (zeit|runde)|limit',
  'rekord\\w*|zyciowk\\w*|najlepsz\\w+|limitu?',
  '(mi |mis )(mejor(es)?|record|limite)',
])

export const closestTrack: Comparison = {
  // Three signs are needed at once: a track is asked for, a distance is meant, and it is measured
  // from the rider's best.
  isMeant: (text) =>
    whichTrack.test(text) && (close.test(text) || far.test(text)) && best.test(text),
  answerTo({ records, formatter, category, scope }, text) {
    // Far wins if a message has words of both kinds. The same flag later turns the order of the
    // tracks and picks the sentence.
    const isFurthest = far.test(text)
    const isOfTracks = category === 'progress' || category === 'track'
    const { said, places, past } = scope
    // A track, corner or session that is named narrows the question to something other than a
    // ranking of all tracks, so it is left to others.
    if (!isOfTracks || places.length || said.has('corner') || said.has('session')) return undefined
    // Wet and dry rides are not mixed: dry ones count unless the wet is mentioned. Both end days
    // of a named period belong to it.
    const rides = records
      .sessions()
      .filter(({ isWet }) => isWet === said.has('wet'))
      .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    // One entry for each track, sorted by gap: smallest first for "closest", largest first for
    // "furthest". Tracks without a timed best or without an average drop out as empty lists.
    const tracks = [...groupsOf(rides, ({ trackId }) => trackId).values()]
      .flatMap((there) => {
        // The best comes from the same filtered rides as the averages, so with a period named it
        // is the best of that period.
        const top = quickest(there)
        // Sessions whose laps give no average are left out instead of counting as zero.
        const averages = there.flatMap(({ id }) => readLaps(records.lapsOf(id))?.average ?? [])
        // The gap is a share of the best lap, which makes short and long tracks comparable. With a
        // best of 100,000 ms and session averages of 102,000 and 104,000, the mean is 103,000 and
        // the gap 0.03, or 3 percent. Each session weighs the same, however many laps it had.
        return top && averages.length
          ? [{ name: top.track.name, gap: mean(averages) / top.bestLapTime - 1 }]
          : []
      })
      .toSorted((one, other) => (one.gap - other.gap) * (isFurthest ? -1 : 1))
    const [first] = tracks
    const { say, percent } = formatter
    // The sentence tells the first track, and the rows list all of them in the same order. Without
    // any track left, undefined passes the question on.
    return first
      ? () => ({
          head: say(isFurthest ? texts.furthest : texts.closest, {
            track: first.name,
            share: percent(first.gap, 1),
          }),
          rows: [
            [say(words.track), say(texts.average)],
            ...tracks.map(({ name, gap }) => [plainly(name), percent(gap, 1)]),
          ],
        })
      : undefined
  },
}
