/** Answers that compare the laps of one session: its halves, or the lap that stands out. */

import type { LapTime } from '@/contract/sessions'
import { evenness } from './averageLaps'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { lapTexts as texts } from './lapTexts'
import { mean, readLaps } from './sessionFigures'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'

/** Fewer clean laps in a half say nothing of its pace. */
const fewestClean = 2

const averageOf = (laps: LapTime[]) => mean(laps.map(({ time }) => time))

function spreadOf(laps: LapTime[]) {
  const times = laps.map(({ time }) => time)
  return Math.max(...times) - Math.min(...times)
}

/** The average pace of both halves of a session, without laps in traffic or the pit lane. */
export const halvesOfSession: FigureAnswering = ofSessions((records, formatter, scope) => {
  const { say, seconds, meanLap } = formatter
  const [found] = sessionsWithLaps(records, scope)
  if (!found) return noLaps(scope, formatter)
  const { session, laps } = found
  const where = sessionName(records, session, formatter)
  const slowest = readLaps(laps)!.slowFrom
  const middle = Math.ceil(laps.length / 2)
  const halves = [laps.slice(0, middle), laps.slice(middle)]
  const [first = [], second = []] = halves.map((half) => half.filter(({ time }) => time <= slowest))
  if (first.length < fewestClean || second.length < fewestClean)
    return { head: say(texts.fewLaps, { where }) }
  const gapMs = averageOf(second) - averageOf(first)
  return {
    head: say(gapMs > 0 ? texts.secondSlower : texts.secondQuicker, {
      where,
      gap: seconds(gapMs),
      lap: meanLap(averageOf(second)),
      past: meanLap(averageOf(first)),
    }),
    facts: [
      say(texts.spreads, { first: seconds(spreadOf(first)), second: seconds(spreadOf(second)) }),
      say(texts.cleanOnly, { first: middle, laps: first.length + second.length }),
    ],
  }
})

/** The lap that differs most from the others, if any does; the first and the last one lead through the pit lane. */
export const outlyingLap: FigureAnswering = ofSessions((records, formatter, scope) => {
  const { say, lap, seconds, meanLap } = formatter
  const [found] = sessionsWithLaps(records, scope)
  const read = found && readLaps(found.laps)
  const [most] = read?.slow.toSorted((one, other) => other.time - one.time) ?? []
  if (!found || !read || !most) return evenness(records, formatter, scope)
  return {
    head: say(texts.standsOut, {
      where: sessionName(records, found.session, formatter),
      number: most.lapNumber,
      lap: lap(most.time),
      gap: seconds(most.time - read.average),
      average: meanLap(read.average),
    }),
  }
})
