import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/PageHeader'
import { TrackForm } from './TrackForm'

export default function NewTrack() {
  const { t } = useTranslation('tracks')
  return (
    <>
      <PageHeader
        title={t('form.title.add', 'Add New Track')}
        subtitle={t('form.subtitle.add', 'Create a new track in your collection')}
      />
      <TrackForm />
    </>
  )
}
