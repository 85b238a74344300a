import type { TaskEvent, TaskNote } from '@/contract/tasks'

export type Entry = { note: TaskNote; event?: never } | { event: TaskEvent; note?: never }

const timeOf = ({ note, event }: Entry) => (note ?? event).createdAt

/** Comments and status changes, newest first. At the same time, comments come first. */
export const timelineOf = (notes: TaskNote[], events: TaskEvent[]): Entry[] =>
  [...notes.map((note) => ({ note })), ...events.map((event) => ({ event }))].sort((one, other) =>
    timeOf(other).localeCompare(timeOf(one)),
  )
