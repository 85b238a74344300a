/*
 * Shows the page for adding a session. The track and event it was opened for go to PreparedForm,
 * which calls its child function with the initial values after its data has loaded. Saving and
 * cancelling both end in the same leave callback.
 */
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { EventNotice } from './EventNotice'
import { PreparedForm } from './PreparedForm'
import { SessionForm } from './SessionForm'
import { useOpenedFor } from './useOpenedFor'

export default function NewSession() {
  const { t } = useTranslation('sessions')
  const { trackId, eventId, leave } = useOpenedFor()
  return (
    <>
      <PageHeader
        title={t('list.button.add', 'Add New Session')}
        intro={t('form.subtitle.add', 'Record your track session details and lap times')}
      />
      <EventNotice eventId={eventId} />
      <PreparedForm trackId={trackId} eventId={eventId}>
        {(prepared) => (
          <SessionForm {...prepared} eventId={eventId} onSaved={leave} onCancel={leave} />
        )}
      </PreparedForm>
    </>
  )
}
