import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/PageHeader'
import { TrackForm } from './TrackForm'

export default function NewTrack() {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const leave = () => void navigate('/tracks')
  return (
    <>
      <PageHeader
        title={t('form.title.add', 'Add New Track')}
        intro={t('form.subtitle.add', 'Create a new track in your collection')}
      />
      <TrackForm onSaved={leave} onCancel={leave} />
    </>
  )
}
