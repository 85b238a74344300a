/** What was wrong with a lap: the first and the last one lead through the pit lane, of all others only the time is known. */

import type { LapTime, Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { lapReasonTexts as texts } from './lapReasonTexts'
import { mean, readLaps } from './sessionFigures'
import { sessionTexts } from './sessionTexts'
import { lapAsked, noLaps, sessionName } from './singleLaps'

/** The lap of the same number in the other sessions of that day, the earliest first. */
const sameLapThen = (records: RiderRecords, session: Session, { lapNumber }: LapTime) =>
  records
    .sessions()
    .filter(({ id, day, trackId }) => {
      // The session asked about is left out, or its own lap would be counted as one of the others.
      const isOther = id !== session.id
      return isOther && day === session.day && trackId === session.trackId
    })
    .toSorted((one, other) => one.date.localeCompare(other.date))
    .flatMap((other) => {
      const laps = records.lapsOf(other.id)
      const lap = laps.find((one) => one.lapNumber === lapNumber)
      const read = readLaps(laps)
      // The gap is measured to the best lap of that other session, not of the one asked about. A
      // session that has no lap of this number gives an empty list, which flatMap removes.
      return lap && read ? { session: other, lap, gapMs: lap.time - read.best.time, read } : []
    })

function thoseTold(
  records: RiderRecords,
  formatter: Formatter,
  others: ReturnType<typeof sameLapThen>,
) {
  const { list, lap, gap } = formatter
  return list(
    others.map((one) => {
      // All these sessions are of one day, so the hour is enough to tell them apart.
      const hour = records.clocks().timeOf(one.session)
      return `${hour} ${lap(one.lap.time)} (${gap(one.gapMs)})`
    }),
  )
}

/** How the pace went before the last lap. */
function paceBefore(laps: LapTime[], { say, gap, list }: Formatter) {
  const read = readLaps(laps)
  // Looks only at the laps between the best one and the last one, which is itself the lap being
  // explained.
  const later = laps.slice(0, -1).filter(({ lapNumber }) => lapNumber > (read?.best.lapNumber ?? 0))
  // The pace falls only if there are at least two such laps and each is slower than the one
  // before. 1:41, 1:42, 1:44 is falling; 1:41, 1:43, 1:43 is not, as an equal time breaks the row.
  // `!at` lets the first lap pass, which has none before it.
  const isFalling =
    later.length > 1 && later.every(({ time }, at) => !at || time > later[at - 1]!.time)
  const told = later.map(({ lapNumber, time }) =>
    say(texts.lap, { number: lapNumber, gap: gap(time - read!.best.time) }),
  )
  return say(isFalling ? texts.falling : texts.held, { laps: list(told) })
}

/** The clean laps right before and after one. */
function lapsBeside(laps: LapTime[], { lapNumber }: LapTime, slowFrom: number) {
  // For lap 5 these are laps 4 and 6; if lap 6 was slow as well, only lap 4 remains.
  const beside = laps.filter(
    (one) => Math.abs(one.lapNumber - lapNumber) === 1 && one.time <= slowFrom,
  )
  // With no clean neighbour, all clean laps of the session serve as the measure instead.
  return beside.length ? beside : laps.filter(({ time }) => time <= slowFrom)
}

export const reasonOfLap: FigureAnswering = ofSessions((records, formatter, scope) => {
  const asked = lapAsked(records, scope)
  if (!asked) return noLaps(scope, formatter)
  const { session, laps, lap, isSlow } = asked
  const { say, seconds } = formatter
  const read = readLaps(laps)! // a session without laps isn't found
  const isRace = session.type === 'race'
  // Compares the objects themselves, so the lap has to be an element of this very `laps` list and
  // not a copy. The last lap of a race is no way back to the pits and is treated like any other.
  const isLast = lap === laps.at(-1) && !isRace
  // Position matters only for a slow lap; a quick first or last lap is still "best" or "normal". A
  // slow first lap is "start" in a race and "out" elsewhere, and a slow last lap of a race is
  // "slow". Each kind is also a key of the texts, so a new one needs a text there.
  const kind = !isSlow
    ? lap.time === read.best.time
      ? 'best'
      : 'normal'
    : lap === laps[0]
      ? isRace
        ? 'start'
        : 'out'
      : isLast
        ? 'in'
        : 'slow'
  // The average of these laps is the measure for `beside`: a lap of 1:52 between 1:45 and 1:47 is
  // told as 6 seconds slower.
  const beside = lapsBeside(laps, lap, read.slowFrom)
  // Other sessions are compared only for a slow lap that isn't the last one.
  const others = isLast || !isSlow ? [] : sameLapThen(records, session, lap)
  // The rider's note is shown only for a slow lap in the middle, where the position of the lap
  // explains nothing.
  const note = records.session(session.id)?.notes
  const where = sessionName(records, session, formatter)
  const told = say(texts[kind], {
    where,
    number: lap.lapNumber,
    lap: formatter.lap(lap.time),
    gap: seconds(lap.time - read.best.time),
    beside: seconds(lap.time - mean(beside.map(({ time }) => time))),
  })
  return {
    head: [told, kind === 'in' && paceBefore(laps, formatter)].filter(Boolean).join(' '),
    facts: [
      others.length > 0 && say(texts.inOthers, { laps: thoseTold(records, formatter, others) }),
      kind === 'slow' &&
        !!note &&
        say(sessionTexts.note, {
          track: session.track.name,
          day: formatter.day(session.day),
          note,
        }),
    ],
  }
})

/** "Was that so in the other sessions of that day, too?" */
export const lapInOthers: FigureAnswering = ofSessions((records, formatter, scope): Answer => {
  const asked = lapAsked(records, scope)
  if (!asked) return noLaps(scope, formatter)
  const others = sameLapThen(records, asked.session, asked.lap)
  // Each session judges its lap by its own limit, so a generally slower session doesn't make the
  // lap look slow.
  const slow = others.filter(({ lap, read }) => lap.time > read.slowFrom).length
  // The empty case has to be tested first: with no other sessions, 0 slow of 0 would count as
  // "everywhere".
  const text = !others.length
    ? texts.alone
    : slow === others.length
      ? texts.everywhere
      : slow
        ? texts.partly
        : texts.nowhere
  return {
    head: formatter.say(text, {
      number: asked.lap.lapNumber,
      laps: thoseTold(records, formatter, others),
    }),
  }
})
