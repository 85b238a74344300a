/*
 * Loads the tire named in the route and shows either its edit form or, for an archived tire, a
 * warning. Saving and cancelling both lead back to the tire list.
 */
import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useTire } from '../tireService'
import { TireForm } from './TireForm'
import { labelledTire } from '../tireText'

export default function EditTire() {
  const { t } = useTranslation('tires')
  const { id } = useParams()
  const navigate = useNavigate()
  const tire = useTire(id)
  const leave = () => void navigate('/tires')
  const title = t('form.title.edit', 'Edit Tire')
  // Falsy until the tire has loaded, so the title names a tire just when there is one that can be
  // edited. The archive check is repeated below to choose the content.
  const isOpen = tire.data && !tire.data.isArchived
  return (
    <Screen
      title={isOpen ? `${title}: ${labelledTire(tire.data)}` : title}
      intro={t('form.subtitle.edit', 'Update tire information and usage data')}
      reads={tire}
      isFresh
      failure={t('fetchErrorPrefix', 'Error fetching tires: ')}
    >
      {(stored) =>
        stored.isArchived ? (
          <Alert severity="warning">
            {t('archivedWarning', 'This tire is archived and cannot be edited.')}
          </Alert>
        ) : (
          <TireForm initialTire={stored} onSubmitSuccess={leave} onCancel={leave} />
        )
      }
    </Screen>
  )
}
