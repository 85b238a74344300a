/*
 * Holds the choice of a lap from another recording, loads that recording and derives the lap with
 * its trajectory points. The session and the lap stay undefined until a choice is made and its
 * data has arrived.
 */
import { useMemo, useState } from 'react'
import { pointsOfLap } from '../racingLine/lapPoints'
import { useTelemetrySession } from '../telemetryService'

/** A lap of another recording. */
export type LapChoice = { sessionId: string; lapNumber: number }

export type ComparedLap = ReturnType<typeof useComparedLap>

/** Loads the lap that the current recording is compared with. */
export function useComparedLap() {
  const [choice, setChoice] = useState<LapChoice>()
  const { data } = useTelemetrySession(choice?.sessionId)
  // Ties the session to the choice, so that ending the comparison clears it whatever the query
  // still holds.
  const session = choice && data
  const lapNumber = choice?.lapNumber
  // Memoised so that the points are extracted again only when the session or lap number changes. A
  // number the session lacks gives undefined.
  const lap = useMemo(() => {
    const found = session?.laps.find((candidate) => candidate.lapNumber === lapNumber)
    return session && found
      ? {
          lapNumber: found.lapNumber,
          date: session.date,
          lap: found,
          points: pointsOfLap(session.fusedTrajectory, found),
        }
      : undefined
  }, [session, lapNumber])
  return { session, lap, choose: setChoice, end: () => setChoice(undefined) }
}
