import type { EventNote, EventPhase } from '@/contract/events'

/** The notes of one phase: pinned ones first, then newest first. */
export const notesOf = <Note extends Pick<EventNote, 'phase' | 'isPinned' | 'createdAt'>>(
  phase: EventPhase,
  notes: Note[],
) =>
  notes
    .filter((note) => note.phase === phase)
    .toSorted(
      (one, other) =>
        Number(other.isPinned) - Number(one.isPinned) ||
        Date.parse(other.createdAt) - Date.parse(one.createdAt),
    )
