import type { QueryClient } from '@tanstack/react-query'
import { eventNoteQueryKeys } from '../eventKeys'

const everyMs = 5_000
const patienceMs = 190_000

/**
 * Reads the notes of an event again and again, until the coach's must have come. A text model takes
 * minutes, and the rider walks about: the timers belong to the question, not to the panel. They don't
 * stop at the first new note, which may be the rider's own or answer an earlier question.
 */
export function awaitNote(cache: QueryClient, eventId: string) {
  const look = () => void cache.invalidateQueries({ queryKey: eventNoteQueryKeys.all(eventId) })
  setTimeout(look, 500) // computed answers are there at once
  const timer = setInterval(look, everyMs)
  setTimeout(() => clearInterval(timer), patienceMs)
}
