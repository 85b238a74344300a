/** Whether the rider's best laps were on the tire that is shown or on another one. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { noTimes } from './noTimes'
import { retiredFirst } from './tireMeant'
import { tireName, tireOf } from './tireRecords'
import { byPace, groupsOf } from './sessionFigures'

/**
 * `lap` is one piece of the list, for one track; the other three are whole answers that take the
 * joined pieces as `{laps}`.
 */
const texts = {
  lap: {
    en: '{track}: {lap} on {tire}',
    pl: '{track}: {lap} na {tire}',
    de: '{track}: {lap} auf {tire}',
    es: '{track}: {lap} con {tire}',
  },
  onThis: {
    en: 'On this one. Your best laps on your own tires: {laps}.',
    pl: 'Na tej. Twoje najlepsze okrążenia na własnych oponach: {laps}.',
    de: 'Auf diesem. Deine besten Runden auf deinen eigenen Reifen: {laps}.',
    es: 'Con este. Tus mejores vueltas con tus neumáticos: {laps}.',
  },
  onOther: {
    en: 'On another one. Your best laps on your own tires: {laps}.',
    pl: 'Na innej. Twoje najlepsze okrążenia na własnych oponach: {laps}.',
    de: 'Auf einem anderen. Deine besten Runden auf deinen eigenen Reifen: {laps}.',
    es: 'Con otro. Tus mejores vueltas con tus neumáticos: {laps}.',
  },
  onBoth: {
    en: 'That depends on the track. Your best laps on your own tires: {laps}.',
    pl: 'To zależy od toru. Twoje najlepsze okrążenia na własnych oponach: {laps}.',
    de: 'Das hängt von der Strecke ab. Deine besten Runden auf deinen eigenen Reifen: {laps}.',
    es: 'Depende del circuito. Tus mejores vueltas con tus neumáticos: {laps}.',
  },
} satisfies Record<string, Texts>

/**
 * Both sides of the choice must be named, this tire first: "on this tire or on another one" fits,
 * "on this tire" alone does not.
 */
const thisOrOther = anyOf([
  '(on|with) (this|that)( \\w+){0,3} or (\\w+ ){0,4}(others?|another|different)',
  '(mit|auf) (de[mnr]|diese[mnr])( \\w+){0,5} oder (\\w+ ){0,3}andere[mnr]?',
  '(na|z) (tej|ta|tym)( \\w+){0,6} czy (\\w+ ){0,3}inn\\w+',
  '(con|en) (est[ea]|el|la)( \\w+){0,5} o (\\w+ ){0,3}otr[oa]s?',
])
/** "Which tire did my best lap?" is answered with the quickest one. */
const which = anyOf(['which|what', 'welche\\w*', 'ktor\\w+|jak\\w+', 'que|cual'])
/** "Which front have I gone fastest on?" has an answer for each track, but "which is the quickest tire?" compares them all. */
const fastestOn = anyOf([
  '(which|what) (\\w+ ){1,3}(have|did|was|ve) i (\\w+ ){0,3}(fastest|quickest)',
  'welche[mnr]? (\\w+ ){1,3}(bin|war|fuhr|hab|habe) ich (\\w+ ){0,3}schnellsten',
  '(ktor|jak)\\w+ (\\w+ ){1,3}(jechal|jezdzil|byl)\\w* (\\w+ ){0,2}najszyb\\w+|(ktor|jak)\\w+ (\\w+ ){1,3}najszyb\\w+ (jechal|jezdzil)\\w*',
  '(que|cual) (\\w+ ){1,3}(he ido|he rodado|fui|rode|anduve) (\\w+ ){0,2}mas (rapid[oa]|deprisa)',
])
/**
 * One of these is enough to make it a question about a best lap, but a single one of `ofOthers`
 * rules it out, unlike `places`, which narrows the answer by way of `scope.place`.
 */
const bests: Topic[] = ['best', 'record', 'fast']
const ofOthers: Topic[] = ['track', 'bike', 'setup', 'session', 'day', 'pressure']

/** "Did I do my best time on this tire or on another one?" */
export const asksIfBestOnThis = ({ category, said, past }: Scope, text: string) =>
  category === 'tire' &&
  !past &&
  !ofOthers.some((topic) => said.has(topic)) &&
  (fastestOn.test(text) ||
    (bests.some((topic) => said.has(topic)) && !which.test(text) && thisOrOther.test(text)))

/**
 * Looks at the best lap of each track and counts how many were ridden on the tire of the page. It
 * reads all rides instead of the sessions of the scope, as the laps on other tires are needed for
 * the comparison.
 */
export const bestOnThisTire: FigureAnswering = (records, formatter, scope) => {
  const { say, lap } = formatter
  const own = tireOf(records, scope.id)
  // A front tire is compared with front tires only, and whatever isn't a front counts as a rear.
  const end = own.orientation === 'Front' ? 'frontTireId' : 'rearTireId'
  // A ride with no tire entered at this end is left out, even if it was the quickest at its track,
  // because it can't tell which tire the lap was on.
  const entered = records
    .rides()
    .filter((ride) => ride[end] && (!scope.place || ride.trackId === scope.place.id))
  // Sorting by pace has to come before grouping: it puts the quickest ride first in its group.
  // This local list hides the topics of the same name above.
  const bests = [...groupsOf(byPace(entered), ({ trackId }) => trackId).values()].map(
    ([best]) => best!, // no group is empty
  )
  // Has to come before the count: with no laps `onThis` would be 0, and the answer would claim
  // that they were on another tire.
  if (!bests.length) return noTimes(records, formatter, scope)
  const onThis = bests.filter((best) => best[end] === own.id).length
  const laps = bests.map((best) =>
    say(texts.lap, {
      track: best.track.name,
      lap: lap(best.bestLapTime),
      tire: tireName(tireOf(records, best[end] ?? '')),
    }),
  )
  // With bests at three tracks, 0 on this tire gives `onOther`, 3 give `onThis`, and 1 or 2 give
  // `onBoth`.
  const text = !onThis ? texts.onOther : onThis === bests.length ? texts.onThis : texts.onBoth
  // `say` is handed the placeholder itself, so the pieces, which have been through `say` already,
  // go in afterwards. The function as replacement keeps a `$` in a name from being read as a
  // replacement pattern.
  const told = { head: say(text, { laps: '{laps}' }).replace('{laps}', () => laps.join('; ')) }
  // `retiredFirst` is given the finished answer and may return one of its own; otherwise this one
  // stands.
  return retiredFirst(records, formatter, scope, told) ?? told
}
