import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/PageHeader'
import { SetupForm } from './SetupForm'

export default function NewSetup() {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const leave = () => void navigate('/setups')
  return (
    <>
      <PageHeader
        title={t('page.createNewSetup', 'Create New Setup')}
        intro={t('form.subtitle.add', 'Create a new setup configuration for your track sessions')}
      />
      <SetupForm onSaved={leave} onCancel={leave} />
    </>
  )
}
