/*
 * Looks up the event by its id and shows its track, organizer and start day above the form.
 * Organizer and day are left out if the event has none.
 */
import { Alert, Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useEvent } from '@/client/features/events/eventService'
import { formatDay } from '@/client/ui/formats/calendarDay'

/** Names the event that a new session is added to, once it has loaded. */
export function EventNotice({ eventId }: { eventId?: string }) {
  const { t, i18n } = useTranslation('sessions')
  const { data: event } = useEvent(eventId)
  // Without data there is no notice at all, neither a placeholder nor an error.
  if (!event) return null
  return (
    <Alert severity="info" sx={{ mb: 2 }}>
      {t('form.eventContext', 'Adding session for event:')}{' '}
      <strong>{event.track?.name ?? t('events:unknownTrack', 'Unknown Track')}</strong>
      {event.organizer && ` (${event.organizer})`}
      {event.startDate && (
        <Chip size="small" label={formatDay(event.startDate, i18n.language)} sx={{ ml: 1 }} />
      )}
    </Alert>
  )
}
