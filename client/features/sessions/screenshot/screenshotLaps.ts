import type { ScreenshotLap } from '@/contract/screenshots'
import type { LapDraft } from '@/contract/sessions'
import { readTypedLap } from '../parseLapTime'

/** Index of the fastest lap; 0 if none is valid. */
export function bestRow(times: (number | null)[]) {
  const best = Math.min(...times.map((time) => time ?? Infinity))
  return Math.max(0, times.indexOf(best))
}

/** The valid laps, with their numbers from the timing screen. */
export const importedLaps = (laps: ScreenshotLap[]): LapDraft[] =>
  laps.flatMap(({ lap, lap_time }) => {
    const time = readTypedLap(lap_time)
    return time === null ? [] : { lapNumber: lap, time }
  })

/** Notes of the new session: the user's remarks and the recognised text. */
export function notesOn(text = '', remarks = '') {
  const parts = [remarks.trim(), text.trim() && `[Screenshot OCR]\n${text.trim()}`]
  return parts.filter(Boolean).join('\n\n') || undefined
}
