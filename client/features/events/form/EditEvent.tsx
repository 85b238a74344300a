/*
 * Loads the event named in the route and hands it to the form once `Screen` has it. The form
 * copies the event into its fields, so its key is the event's id: another event then gets a new
 * form instead of the previous one's values.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useEvent } from '../eventService'
import { EventForm } from './EventForm'

export default function EditEvent() {
  const { t } = useTranslation('events')
  const { id } = useParams()
  const navigate = useNavigate()
  return (
    <Screen
      title={t('editPage.title', 'Edit Event')}
      intro={t('editPage.subtitle', 'Update event information and details')}
      reads={useEvent(id)}
      isFresh
      failure={t('detailPage.fetchErrorPrefix', 'Error loading event details: ')}
      notFound={t('detailPage.notFoundWarning', 'Event not found.')}
    >
      {(event) => (
        <EventForm key={event.id} event={event} onDone={() => void navigate('/events')} />
      )}
    </Screen>
  )
}
