/*
 * Loads the setup named in the address and opens it in the form. Screen handles the reading and
 * passes on the stored setup; an archived one gets a warning instead of the form, so it can't be
 * edited here.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useSetup } from '../setupService'
import { SetupForm } from './SetupForm'
import { ArchivedWarning, useReadTexts } from './setupNotices'

export default function EditSetup() {
  const { t } = useTranslation('setups')
  const { id } = useParams()
  const navigate = useNavigate()
  const setup = useSetup(id)
  // Saving and cancelling both lead to the list.
  const leave = () => void navigate('/setups')
  const title = t('form.title.edit', 'Edit Setup')
  return (
    <Screen
      title={setup.data ? `${title}: ${setup.data.name}` : title}
      intro={t('form.subtitle.edit', 'Update setup configuration details')}
      reads={setup}
      isFresh
      {...useReadTexts()}
    >
      {(stored) =>
        stored.isArchived ? (
          <ArchivedWarning />
        ) : (
          <SetupForm setup={stored} onSaved={leave} onCancel={leave} />
        )
      }
    </Screen>
  )
}
