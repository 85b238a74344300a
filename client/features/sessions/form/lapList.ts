import type { LapChanges, LapDraft, LapTime } from '@/contract/sessions'

/** A lap that was added counts once its time is typed; until then that is 0. */
export const timedLaps = (laps: LapDraft[]) => laps.filter(({ time }) => time > 0)

/** Milliseconds. */
export const fastestOf = (laps: LapDraft[]) => Math.min(...timedLaps(laps).map(({ time }) => time))

export const withTime = (laps: LapDraft[], index: number, time: number) =>
  laps.map((lap, place) => (place === index ? { ...lap, time } : lap))

/** Those that are left are counted anew. */
export const without = (laps: LapDraft[], index: number) =>
  laps
    .filter((_lap, place) => place !== index)
    .map((lap, place) => ({ ...lap, lapNumber: place + 1 }))

/** With an empty lap at the end, to be typed. One is enough. */
export const withOneMore = (laps: LapDraft[]): LapDraft[] =>
  laps.at(-1)?.time === 0
    ? laps
    : [...laps, { lapNumber: laps.length + 1, time: 0, averageSpeed: null, notes: null }]

/** What was done to the laps that the form opened with. Only times can be corrected. */
export function lapChanges(opened: LapTime[], laps: LapDraft[]): LapChanges {
  const before = new Map(opened.map(({ id, time }) => [id, time]))
  const left = new Set(laps.map(({ id }) => id))
  return {
    changed: laps.flatMap(({ id = '', time }) =>
      before.has(id) && before.get(id) !== time ? [{ id, time }] : [],
    ),
    added: laps.filter(({ id = '' }) => !before.has(id)),
    removed: opened.flatMap(({ id }) => (left.has(id) ? [] : [id])),
  }
}
