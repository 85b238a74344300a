import type { ScreenshotLap } from '@/contract/screenshots'
import type { LapDraft } from '@/contract/sessions'
import { readTypedLap } from '../parseLapTime'

/** The row with the best time: the first of equals, and the first of all while none can be read. */
export function bestRow(times: (number | null)[]) {
  const best = Math.min(...times.map((time) => time ?? Infinity))
  return Math.max(0, times.indexOf(best))
}

/** What can be stored: numbered as on the screen, without the times that nobody put right. */
export const importedLaps = (laps: ScreenshotLap[]): LapDraft[] =>
  laps.flatMap(({ lap, lap_time }) => {
    const time = readTypedLap(lap_time)
    return time === null ? [] : { lapNumber: lap, time }
  })

/** The remarks on a reading, and all that was read. */
export function notesOn(text = '', remarks = '') {
  const parts = [remarks.trim(), text.trim() && `[Screenshot OCR]\n${text.trim()}`]
  return parts.filter(Boolean).join('\n\n') || undefined
}
