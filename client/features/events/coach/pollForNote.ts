import type { QueryClient } from '@tanstack/react-query'
import { eventNoteQueryKeys } from '../eventKeys'

const everyMs = 5_000
const patienceMs = 190_000

/**
 * Polls the notes of an event until the coach's answer should have arrived. A text model can take
 * minutes, and the rider may leave the screen, so the timers don't belong to a component. Polling
 * does not stop at the first new note: it may be the rider's own, or the answer to an earlier
 * question.
 */
export function pollForNote(cache: QueryClient, eventId: string) {
  const look = () => void cache.invalidateQueries({ queryKey: eventNoteQueryKeys.all(eventId) })
  setTimeout(look, 500) // answers computed from the records are available at once
  const timer = setInterval(look, everyMs)
  setTimeout(() => clearInterval(timer), patienceMs)
}
