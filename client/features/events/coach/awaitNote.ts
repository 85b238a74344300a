import type { QueryClient } from '@tanstack/react-query'
import type { EventNote } from '@/contract/events'
import { eventNoteQueryKeys } from '../eventKeys'

const everyMs = 5_000
const patienceMs = 190_000

/**
 * Reads the notes of an event again until the coach's has come. A text model takes minutes, and the
 * rider walks about: the timers belong to the question, not to the panel.
 */
export function awaitNote(cache: QueryClient, eventId: string) {
  const queryKey = eventNoteQueryKeys.all(eventId)
  const count = () => cache.getQueryData<EventNote[]>(queryKey)?.length ?? 0
  const before = count()
  const end = Date.now() + patienceMs
  const look = async () => {
    await cache.invalidateQueries({ queryKey })
    if (count() <= before && Date.now() < end) setTimeout(() => void look(), everyMs)
  }
  setTimeout(() => void look(), 500) // computed answers are there at once
}
