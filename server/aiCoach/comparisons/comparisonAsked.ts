/**
 * Comparisons whose words say surely what is set against what: a trend of a figure, a tire over its laps, two tracks, the
 * last visit. Read by their kind alone, they would get one side only.
 */

import { plain } from '../../lib/plainText'
import type { CoachQuestion } from '../answers/answerParts'
import type { Formatter } from '../formatter'
import type { Reply } from '../meanings'
import { longestUnderstood } from '../questions/followUps'
import { clausesOf, startsAsking } from '../questions/parsedQuestion'
import type { RiderRecords } from '../riderRecords'
import { type Talk, talkOf } from '../talk'
import { aimInReach } from './aimInReach'
import { cornersFirst } from './cornersFirst'
import { changeAsked, changeHelped } from './changeHelped'
import { closestTrack } from './closestTrack'
import { differentOnBoth } from './differentOnBoth'
import { averagesBeside, bestAndAverage } from './averagesBeside'
import {
  bestBeforeSecond,
  bestLapThere,
  previousBest,
  quickestSession,
  speedOfBestLap,
} from './bestLapBeside'
import { cornerNoted } from './cornerNoted'
import { bestToWorst, eitherRide } from './eitherRide'
import { eventsPerLap } from './eventsPerLap'
import { lapsAfterBest, toldAgainstBest, toldInOtherUnit } from './figureTold'
import { figureTrend } from './figureTrend'
import { bestThenPace, firstLapUsually, lapBeforeBest, slowestOfClean } from './lapsBeside'
import { averageOfRange, averageWithout, lapsScatter, mostEvenThere } from './lapsInAverage'
import {
  goodLapsCounted,
  lapsListed,
  paceFellFrom,
  paceThroughSession,
  quickestLaps,
  usualBestLap,
  usualLaps,
} from './lapsOfSession'
import { lapsOfSecond } from './lapsOfSecond'
import { heatThen, heatToldThen } from './heatThen'
import { lastRideWent, lastSessions, sessionsInTurn } from './lastSessions'
import { learnedMost } from './learnedMost'
import { evennessSinceVisit, heatSinceVisit, lastVisit, paceInSuchHeat } from './lastVisit'
import { dayAgainst, paceOverTime, paceThen } from './paceThen'
import { gainedAtTracks, quickerAtTracks, slowerThere } from './quickerAtTracks'
import { onlyThere } from './onlyThere'
import { oneThing } from './oneThing'
import { paceInHeat } from './paceInHeat'
import { riddenInBoth } from './riddenInBoth'
import { sameOnBoth } from './sameOnBoth'
import { sessionAtHour } from './sessionAtHour'
import { slowerThanOthers } from './slowerThanOthers'
import { slowLap } from './slowLap'
import { teamGap } from './teamGap'
import { lapsMore, tireGap } from './tireGap'
import { tireAging } from './tireAging'
import { tiresLeftOnBoth } from './tiresLeftOnBoth'
import { fadedByTires, gainFromTires, tiresOrMe } from './tiresOrMe'
import { pressureInAndOut, pressureTooHigh, tiresAndPressures, tiresWithLaps } from './tiresOfRide'
import { visitsOfBoth } from './visitsOfBoth'
import { otherLapsSlower, unevenLaps } from './unevenLaps'
import { warmerSession } from './warmerSession'

/** One kind of comparison: whether a message in plain letters may mean it, and its answer. */
export type Comparison = {
  /**
   * A cheap test on the words alone, run for each comparison before any talk is built. It may
   * match too much, since answerTo can still decline.
   */
  isMeant: (text: string) => boolean
  /** It goes on with an earlier message. */
  isFollowUp?: true
  /** It answers several questions at once: "average and best lap?" */
  tellsSeveral?: true
  /**
   * Undefined means "not mine after all" and gives the next candidate its turn, so a comparison
   * has to find out whether it can answer before it returns anything.
   */
  answerTo: (talk: Talk, text: string) => Reply['answer'] | undefined
}

const comparisons: Comparison[] = [
  changeHelped,
  changeAsked,
  differentOnBoth,
  sameOnBoth,
  tiresOrMe,
  fadedByTires,
  gainFromTires,
  teamGap,
  tireGap,
  lapsMore,
  eventsPerLap,
  evennessSinceVisit,
  figureTrend,
  heatThen,
  heatToldThen,
  lastVisit,
  heatSinceVisit,
  paceInSuchHeat,
  tireAging,
  tiresLeftOnBoth,
  visitsOfBoth,
  onlyThere,
  learnedMost,
  quickerAtTracks,
  slowerThere,
  gainedAtTracks,
  closestTrack,
  aimInReach,
  dayAgainst,
  paceThen,
  paceOverTime,
  riddenInBoth,
  slowerThanOthers,
  averageOfRange,
  averageWithout,
  bestAndAverage,
  averagesBeside,
  mostEvenThere,
  lapsScatter,
  bestThenPace,
  firstLapUsually,
  unevenLaps,
  otherLapsSlower,
  slowLap,
  lapsListed,
  goodLapsCounted,
  usualBestLap,
  usualLaps,
  paceFellFrom,
  paceThroughSession,
  quickestLaps,
  eitherRide,
  bestToWorst,
  bestBeforeSecond,
  bestLapThere,
  speedOfBestLap,
  quickestSession,
  oneThing,
  paceInHeat,
  warmerSession,
  cornerNoted,
  cornersFirst,
  tiresWithLaps,
  tiresAndPressures,
  pressureInAndOut,
  pressureTooHigh,
  lastSessions,
  lastRideWent,
  sessionsInTurn,
  previousBest,
  sessionAtHour,
  toldAgainstBest,
  toldInOtherUnit,
  lapsAfterBest,
  slowestOfClean,
  lapBeforeBest,
  lapsOfSecond,
]

/** A message that asks for more than this keeps the way of all others. */
const mostAsked = 2

/**
 * Finds the comparison that answers a message, or undefined if none does. Candidates are first
 * chosen by their words, then asked one after another with the same talk.
 */
export async function comparisonAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: Parameters<typeof talkOf>[3],
): Promise<Reply | undefined> {
  // Made plain once for all patterns. The talk is built from the untouched question, as some
  // comparisons need its accents.
  const text = plain(asked.text)
  // Only clauses that start a question are counted. With three of them this is false, and just the
  // comparisons marked tellsSeveral stay possible.
  const isOne = clausesOf(asked.text).filter(startsAsking).length <= mostAsked
  // A follow-up also needs something said before it; changeHelped reads the last earlier message
  // without checking that there is one.
  const possible = comparisons.filter(
    ({ isMeant, isFollowUp, tellsSeveral }) =>
      isMeant(text) && (!isFollowUp || said.said.length > 0) && (isOne || tellsSeveral),
  )
  // Measured on the message as written, not on its plain form.
  const isShort = asked.text.length <= longestUnderstood
  // All of this is settled before talkOf is awaited, so a message that fits no comparison, is too
  // long, or comes where sessions are not to be seen costs no further work.
  if (!possible.length || !isShort || !records.sees('sessions')) return undefined
  const talk = await talkOf(records, formatter, asked, said)
  // Runs in the order of the list above. The answer is handed on uncalled in the reply, and goesOn
  // tells whether it continued an earlier message.
  for (const { answerTo, isFollowUp } of possible) {
    const answer = answerTo(talk, text)
    if (answer) return { kind: 'figure', goesOn: !!isFollowUp, answer }
  }
  // Every candidate declined, so the caller gets nothing and has to read the message in another
  // way.
  return undefined
}
