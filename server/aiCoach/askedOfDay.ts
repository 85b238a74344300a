/**
 * Questions about the laps and rides of a day whose words say surely what they ask: which laps don't count, which ride was
 * the warmest or the worst, when the last one was, or how many laps there were without the race.
 */

import { plain } from '../lib/plainText'
import { asksBestBeaten, bestBeaten } from './answers/bestBeaten'
import type { FigureAnswering } from './answers/figureAnswers'
import { asksLapsLeftOut, lapsLeftOut } from './answers/lapsLeftOut'
import { asksLastOut, lastOutToday, namesLastOut } from './answers/lastOut'
import { amountsWithoutRaces, asksWithoutRace, leavesOutRace } from './answers/outings'
import { asksStrongAndWeakTrack, strongTracks } from './answers/strongTracks'
import { andOnWhat, asksVisitsAndBikes, visitsAndBikes } from './answers/visitsAndBikes'
import { asksWarmestRide, namesWarmestRide, warmestRide } from './answers/warmestRide'
import { asksWorstSession, namesWorstSession, worstOfEvent } from './answers/worstSession'
import { namesBothEnds } from './questions/tracksByWords'
import type { Talk } from './talk'

const names = [
  asksBestBeaten,
  asksLapsLeftOut,
  namesLastOut,
  leavesOutRace,
  namesBothEnds,
  namesWarmestRide,
  namesWorstSession,
  (text: string) => andOnWhat.test(text),
]

/** Whether a message, given as plain text, may ask one of these. */
export const isOfDay = (text: string) => names.some((isNamed) => isNamed(text))

export function askedOfDay(talk: Talk, asked: string): FigureAnswering | undefined {
  const { records, formatter, scope, before } = talk
  const text = plain(asked)
  const isOfThing = ['motorcycle', 'setup', 'tire'].includes(scope.category)
  const ways: [isAsked: boolean, answer: FigureAnswering][] = [
    [asksBestBeaten(text), bestBeaten],
    [asksLapsLeftOut(text), lapsLeftOut],
    [asksWarmestRide(scope, text), warmestRide(text)],
    [asksStrongAndWeakTrack(scope, text), strongTracks],
    [asksVisitsAndBikes(scope, text), visitsAndBikes],
    [asksWithoutRace(scope, text), amountsWithoutRaces],
    [!isOfThing && asksLastOut(text, plain(before.at(-1) ?? '')), lastOutToday],
  ]
  const answer = ways.find(([isAsked]) => isAsked)?.[1]
  if (answer || !asksWorstSession(scope, text)) return answer
  const worst = worstOfEvent(records, formatter, scope)
  return worst && (() => worst)
}
