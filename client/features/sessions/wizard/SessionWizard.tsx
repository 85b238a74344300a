/*
 * Puts together the page for adding a session: `useOpenedFor` supplies the track and event,
 * `PreparedForm` hands what it has prepared to the render function, and the wizard form takes that
 * as props and gets `leave` to call after saving.
 */
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { EventNotice } from '../form/EventNotice'
import { PreparedForm } from '../form/PreparedForm'
import { useOpenedFor } from '../form/useOpenedFor'
import { SessionWizardForm } from './SessionWizardForm'

/** Adds a session in four steps, with default values from the last session. */
export default function SessionWizard() {
  const { t } = useTranslation('sessions')
  const { trackId, eventId, leave } = useOpenedFor()
  return (
    <>
      <PageHeader title={t('wizard.pageTitle', 'New Track Session')} />
      <EventNotice eventId={eventId} />
      <PreparedForm trackId={trackId} eventId={eventId}>
        {(prepared) => <SessionWizardForm {...prepared} eventId={eventId} onSaved={leave} />}
      </PreparedForm>
    </>
  )
}
