import type { NewSession } from '@/contract/sessions'
import type { ImportedSession } from '../import/timingFile'

/** The rides of one file, each as a session of its own that shares what the form says. */
export const sessionOutOf = (
  draft: NewSession,
  { sessionNumber, laps, bestLapTime }: ImportedSession,
  total: number,
): NewSession => {
  const place = `Session ${sessionNumber}/${total}`
  return {
    ...draft,
    bestLapTime,
    numberOfLaps: laps.length,
    notes: draft.notes ? `${draft.notes} (${place})` : place,
    importedLapTimes: laps,
  }
}
