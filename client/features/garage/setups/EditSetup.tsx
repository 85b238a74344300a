import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useSetup } from '../setupService'
import { SetupForm } from './SetupForm'
import { ArchivedWarning, SetupReadFailure } from './setupNotices'

export default function EditSetup() {
  const { t } = useTranslation('setups')
  const { id } = useParams()
  const navigate = useNavigate()
  const setup = useSetup(id)
  const leave = () => void navigate('/setups')
  const title = t('form.title.edit', 'Edit Setup')

  if (setup.isPending) return <LoadingState />
  if (setup.isError) return <SetupReadFailure error={setup.error} onRetry={setup.refetch} />
  if (setup.data.isArchived)
    return (
      <>
        <PageHeader title={title} />
        <ArchivedWarning />
      </>
    )
  return (
    <>
      <PageHeader
        title={`${title}: ${setup.data.name}`}
        subtitle={t('form.subtitle.edit', 'Update setup configuration details')}
      />
      <SetupForm initialSetup={setup.data} onSubmitSuccess={leave} onCancel={leave} />
    </>
  )
}
