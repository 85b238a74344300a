import type { TaskEvent, TaskNote } from '@/contract/tasks'

export type Entry = { note: TaskNote; event?: never } | { event: TaskEvent; note?: never }

const timeOf = ({ note, event }: Entry) => (note ?? event).createdAt

/** What people said and what they did, the newest first; at the same moment the words come first. */
export const timelineOf = (notes: TaskNote[], events: TaskEvent[]): Entry[] =>
  [...notes.map((note) => ({ note })), ...events.map((event) => ({ event }))].sort((one, other) =>
    timeOf(other).localeCompare(timeOf(one)),
  )
