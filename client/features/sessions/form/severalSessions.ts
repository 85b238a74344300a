import type { NewSession } from '@/contract/sessions'
import type { ImportedSession } from '../import/timingFile'
import { numbersOf } from './ridersInFile'
import type { Detected } from './useTimingFile'

/** Creates the body of a session from one part of a timing file and the common form values. */
export const sessionOutOf = (
  draft: NewSession,
  { sessionNumber, laps, bestLapTime }: ImportedSession,
  total: number,
): NewSession => {
  const place = `Session ${sessionNumber}/${total}`
  const notes = draft.notes ? `${draft.notes} (${place})` : place
  return {
    ...draft,
    bestLapTime,
    numberOfLaps: laps.length,
    notes: total > 1 ? notes : draft.notes,
    importedLapTimes: laps,
  }
}

/** Keeps the selected sessions and renumbers them, as their notes contain the number. */
export function onlyWanted(detected: Detected): Detected {
  const { sessions, wanted } = detected
  if (wanted.length === sessions.length) return detected
  const chosen = sessions
    .filter(({ sessionNumber }) => wanted.includes(sessionNumber))
    .map((session, index) => ({ ...session, sessionNumber: index + 1 }))
  return { ...detected, sessions: chosen, wanted: numbersOf(chosen), total: chosen.length }
}
