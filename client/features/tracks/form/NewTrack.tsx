/*
 * Shows an empty track form below a heading and leaves the page in the same way after saving and
 * after cancelling.
 */
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useLeaveForm } from '@/client/ui/screen/returnPath'
import { TrackForm } from './TrackForm'

export default function NewTrack() {
  const { t } = useTranslation('tracks')
  // Without a track, TrackForm creates a record instead of changing one.
  const leave = useLeaveForm('/tracks')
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
