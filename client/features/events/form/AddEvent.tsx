/*
 * Shows the empty event form under a page header. Saving and cancelling both end in `onDone`,
 * which goes back to the event list.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { EventForm } from './EventForm'

export default function AddEvent() {
  const { t } = useTranslation('events')
  const navigate = useNavigate()
  return (
    <>
      <PageHeader
        title={t('addPage.title', 'Add New Event')}
        intro={t('addPage.subtitle', 'Create a new event in your racing calendar')}
      />
      <EventForm onDone={() => void navigate('/events')} />
    </>
  )
}
