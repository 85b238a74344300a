import { useLocation, useNavigate, useSearchParams } from 'react-router'

/**
 * Reads from the address for which track and event a new session is, and where to go after saving.
 */
export function useOpenedFor() {
  const navigate = useNavigate()
  const [query] = useSearchParams()
  const state: unknown = useLocation().state
  const eventId = query.get('eventId') || undefined
  return {
    trackId: query.get('trackId') || preselected(state),
    eventId,
    leave: () => void navigate(eventId ? `/events/${eventId}` : '/sessions'),
  }
}

function preselected(state: unknown) {
  if (typeof state !== 'object' || !state || !('preselectedTrackId' in state)) return undefined
  const { preselectedTrackId } = state
  return typeof preselectedTrackId === 'string' ? preselectedTrackId : undefined
}
