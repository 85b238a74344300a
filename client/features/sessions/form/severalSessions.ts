import type { NewSession } from '@/contract/sessions'
import type { ImportedSession } from '../import/timingFile'
import { numbersOf } from './ridersInFile'
import type { Detected } from './useTimingFile'

/** The rides of one file, each as a session of its own that shares what the form says. */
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

/** What was ticked, counted anew: the notes of a session say which of her rides it was. */
export function onlyWanted(detected: Detected): Detected {
  const { sessions, wanted } = detected
  if (wanted.length === sessions.length) return detected
  const chosen = sessions
    .filter(({ sessionNumber }) => wanted.includes(sessionNumber))
    .map((session, index) => ({ ...session, sessionNumber: index + 1 }))
  return { ...detected, sessions: chosen, wanted: numbersOf(chosen), total: chosen.length }
}
