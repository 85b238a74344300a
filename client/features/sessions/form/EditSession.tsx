/*
 * Loads the session named in the route, has its form prepared and shows the form with the result.
 * Saving and cancelling both lead back to the page of that session.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useSession } from '../sessionService'
import { PreparedForm } from './PreparedForm'
import { SessionForm } from './SessionForm'

export default function EditSession() {
  const { t } = useTranslation('sessions')
  const { id } = useParams()
  const navigate = useNavigate()
  // The id comes from the route, so the way back does not depend on the loaded session.
  const leave = () => void navigate(`/sessions/${id}`)
  return (
    <Screen
      title={t('list.tooltip.edit', 'Edit Session')}
      intro={t('form.subtitle.edit', 'Update session information and lap times')}
      reads={useSession(id)}
      isFresh
    >
      {(session) => (
        <PreparedForm session={session}>
          {(prepared) => (
            <SessionForm {...prepared} session={session} onSaved={leave} onCancel={leave} />
          )}
        </PreparedForm>
      )}
    </Screen>
  )
}
