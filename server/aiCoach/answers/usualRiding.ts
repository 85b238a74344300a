/** How long the rider usually rides in a day, and whether he holds his pace. */

import type { RiderRecords } from '../riderRecords'
import { byPace, daysOf, readLaps, type TimedSession } from './sessionFigures'
import type { Formatter } from '../formatter'
import { trainingTexts as texts } from './trainingTexts'

/** How the rider's pace changed during his latest session with enough laps to tell. */
export function staying(records: RiderRecords) {
  for (const session of records.sessions().slice(0, 10)) {
    const fade = readLaps(records.lapsOf(session.id))?.fade
    if (fade) return { session, fade }
  }
  return undefined
}

/** Says whether the rider held his pace in that session. */
export function stayingFact(records: RiderRecords, { say, day, seconds }: Formatter) {
  const told = staying(records)
  if (!told) return undefined
  const { session, fade } = told
  const known = { track: session.track.name, day: day(session.day) }
  return fade.gap > (session.bestLapTime ?? 0) * 0.004
    ? say(texts.fades, { ...known, gap: seconds(fade.lateGap), number: fade.from })
    : say(texts.holds, known)
}

/** The riding time of a session. */
export const rodeMs = ({ lapStats: { avg, count }, bestLapTime, numberOfLaps }: TimedSession) =>
  avg ? avg * count : bestLapTime * numberOfLaps

/** The average riding time and number of sessions per riding day. */
export function usualDay(records: RiderRecords) {
  const sessions = byPace(records.sessions())
  const days = daysOf(sessions).length
  if (!days) return undefined
  const minutes = sessions.reduce((sum, session) => sum + rodeMs(session), 0) / 60_000 / days
  return { minutes, sessions: Math.max(1, Math.round(sessions.length / days)) }
}

export const usualFact = (records: RiderRecords, { say, number }: Formatter) => {
  const usual = usualDay(records)
  return usual && say(texts.stints, { minutes: number(usual.minutes), count: usual.sessions })
}
