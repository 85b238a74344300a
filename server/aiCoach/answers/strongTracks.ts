/** "Which track am I best at, and which worst?": no lap times tell, only what the rider gained at each of them. */

import type { Texts } from '../../lib/language'
import { namesBothEnds } from '../questions/tracksByWords'
import type { Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { noTimes } from './noTimes'
import { isForTeam } from './rides'
import { gainRows, gainsIn } from './trackGains'

/**
 * Answers which track went best and which worst by ranking the rider's gains, as lap times of
 * different tracks do not compare. The check reads the scope and the text; the answer then takes
 * the two ends of the list of gains and hands the whole list on as rows.
 */
const texts = {
  gained: {
    en: 'Lap times of different tracks can not be compared. Against your first day there, you gained most at {most}: {gap}.',
    pl: 'Czasów z różnych torów nie da się porównać. Najwięcej zyskane od pierwszego dnia: {most}, {gap}.',
    de: 'Rundenzeiten verschiedener Strecken lassen sich nicht vergleichen. Gegenüber deinem ersten Tag dort hast du am meisten gewonnen in: {most}, {gap}.',
    es: 'Los tiempos de circuitos distintos no se pueden comparar. Respecto a tu primer día allí, donde más has ganado es en {most}: {gap}.',
  },
  least: {
    en: 'Least at {least}: {gap}',
    pl: 'Najmniej: {least}, {gap}',
    de: 'Am wenigsten: {least}, {gap}',
    es: 'Donde menos: {least}, {gap}',
  },
} satisfies Record<string, Texts>

/**
 * A question that also says one of these topics, such as "my best and worst corner of this track",
 * is not about whole tracks and is turned down below.
 */
const ofOthers: Topic[] = beside('corner lap session sector whichMonth month tire setup bike')

export const asksStrongAndWeakTrack = ({ category, places, said }: Scope, text: string) =>
  category === 'progress' &&
  !places.length &&
  said.has('track') &&
  !ofOthers.some((topic) => said.has(topic)) &&
  namesBothEnds(text)

export const strongTracks: FigureAnswering = (records, formatter, scope) => {
  const { say, seconds } = formatter
  const gains = gainsIn(records.rides().filter((ride) => !isForTeam(ride)))
  // This relies on gains that come with the largest first. With a single track both names hold the
  // same object, so the comparison in the facts drops "least"; with none both are undefined.
  const [most, least] = [gains[0], gains.at(-1)]
  if (!most || !least) return noTimes(records, formatter, scope)
  return {
    head: say(texts.gained, { most: most.best.track.name, gap: seconds(most.gapMs) }),
    facts: [
      least !== most &&
        say(texts.least, { least: least.best.track.name, gap: seconds(least.gapMs) }),
    ],
    rows: gainRows(gains, formatter),
  }
}
