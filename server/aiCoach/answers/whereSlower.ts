/** At which tracks the rider became slower: his first dry day there against the latest. */

import type { Texts } from '../../lib/language'
import { capitalized, plainly } from '../formatter'
import { dateRangeText } from '../questions/scope'
import { words } from './answerParts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { noTimes } from './noTimes'
import { byPace, daysOf, groupsOf, quickest } from './sessionFigures'

/**
 * Compares the best dry lap of the first day at each track with that of the latest day, and names
 * the track where most time was lost. Dry sessions are grouped by track and each group is reduced
 * to one gap in milliseconds. Tracks with several dry days supply the headline and the table,
 * while those with a single day are only listed as a fact. Without a dry session the answer is
 * left to noTimes.
 */
const texts = {
  nowhere: {
    en: '{when}nowhere. On your latest day at each track you were no slower than on the first.',
    pl: '{when}nigdzie. Ostatniego dnia na każdym torze nie było wolniej niż pierwszego.',
    de: '{when}nirgends. Am letzten Tag auf jeder Strecke warst du nicht langsamer als am ersten.',
    es: '{when}en ninguno. En tu último día en cada circuito no fuiste más lento que en el primero.',
  },
  slower: {
    en: '{when}{track}: {gap} slower on your latest day there than on the first.',
    pl: '{when}{track}: ostatniego dnia o {gap} wolniej niż pierwszego.',
    de: '{when}{track}: am letzten Tag dort {gap} langsamer als am ersten.',
    es: '{when}{track}: en tu último día allí, {gap} más lento que en el primero.',
  },
  unknown: {
    en: '{when}you rode no track on more than one dry day, so there is nothing to compare.',
    pl: '{when}na żadnym torze nie było więcej niż jednego suchego dnia, więc nie ma czego porównać.',
    de: '{when}auf keiner Strecke warst du an mehr als einem trockenen Tag, also gibt es nichts zu vergleichen.',
    es: '{when}en ningún circuito has rodado más de un día en seco, así que no hay nada que comparar.',
  },
  onlyOnce: {
    en: 'One dry day only: {tracks}',
    pl: 'Tylko jeden suchy dzień: {tracks}',
    de: 'Nur ein trockener Tag: {tracks}',
    es: 'Un solo día en seco: {tracks}',
  },
} satisfies Record<string, Texts>

export const whereSlower: FigureAnswering = ofRides((records, formatter, scope) => {
  const { say, lap, gap, seconds, list } = formatter
  // Rain would pass for lost pace, so wet sessions go before days are counted: a track with one
  // dry and one wet day has one day here.
  const dry = byPace(scope.sessions).filter(({ isWet }) => !isWet)
  if (!dry.length) return noTimes(records, formatter, scope)
  const tracks = [...groupsOf(dry, ({ trackId }) => trackId).values()].map((rides) => {
    const days = daysOf(rides)
    // The result can't be missing, because both days asked for come from these same rides.
    const bestOn = (then: string | undefined) => quickest(rides.filter(({ day }) => day === then))!
    // Relies on daysOf giving the oldest day first. With a single day both picks are the same and
    // the gap is 0, which the filter on days keeps out of the comparison.
    const [first, latest] = [bestOn(days[0]), bestOn(days.at(-1))]
    // Positive means slower: 100000 ms on the first day and 101500 on the latest give 1500.
    const gapMs = latest.bestLapTime - first.bestLapTime
    return {
      name: first.track.name,
      days: days.length,
      first,
      latest,
      gapMs,
    }
  })
  // The greatest loss comes first, so gaps of -800, 1500 and 300 become 1500, 300, -800, and the
  // first entry decides the headline.
  const returned = tracks
    .filter(({ days }) => days > 1)
    .toSorted((one, other) => other.gapMs - one.gapMs)
  const once = tracks.filter(({ days }) => days === 1).map(({ name }) => name)
  const [worst] = returned
  const when = scope.past ? `${dateRangeText(scope.past, formatter)}: ` : ''
  // An equal time is not slower. If even the worst gap is 0 or less, no other track can have a
  // loss, so "nowhere" holds for all that were compared.
  const isSlower = !!worst && worst.gapMs > 0
  // Without a worst track nothing could be compared, which is told apart from "nowhere". The
  // capital is set after filling in, since some texts begin in lower case when there is no period
  // in front.
  return {
    head: capitalized(
      say(isSlower ? texts.slower : worst ? texts.nowhere : texts.unknown, {
        when,
        track: worst?.name ?? '',
        gap: seconds(Math.abs(worst?.gapMs ?? 0)),
      }),
    ),
    facts: [once.length > 0 && say(texts.onlyOnce, { tracks: list(once) })],
    rows: returned.length
      ? [
          [words.track, words.best, words.gap].map((word) => say(word)),
          ...returned.map(({ name, latest, gapMs }) => [
            plainly(name),
            lap(latest.bestLapTime),
            gap(gapMs),
          ]),
        ]
      : [],
  }
})
