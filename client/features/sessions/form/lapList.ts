import type { LapChanges, LapDraft, LapTime } from '@/contract/sessions'

/** Leaves out added laps without a time, which have the value 0. */
export const timedLaps = (laps: LapDraft[]) => laps.filter(({ time }) => time > 0)

/** Milliseconds. */
export const fastestOf = (laps: LapDraft[]) => Math.min(...timedLaps(laps).map(({ time }) => time))

export const withTime = (laps: LapDraft[], index: number, time: number) =>
  laps.map((lap, place) => (place === index ? { ...lap, time } : lap))

/** Removes a lap and renumbers the others. */
export const without = (laps: LapDraft[], index: number) =>
  laps
    .filter((_lap, place) => place !== index)
    .map((lap, place) => ({ ...lap, lapNumber: place + 1 }))

/** Adds an empty lap at the end, unless there is one already. */
export const withOneMore = (laps: LapDraft[]): LapDraft[] =>
  laps.at(-1)?.time === 0
    ? laps
    : [...laps, { lapNumber: laps.length + 1, time: 0, averageSpeed: null, notes: null }]

/**
 * The differences to the laps that the form was opened with. Only the time of a stored lap can be
 * changed.
 */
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
