import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useTrack } from '../trackService'
import { TrackForm } from './TrackForm'

export default function EditTrack() {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const { id } = useParams()
  const { data: track, isPending, error, refetch } = useTrack(id)
  const title = t('form.title.edit', 'Edit Track')

  if (id && isPending) return <LoadingState />
  if (!track && error) {
    const reason = error.message || 'Unknown error'
    const text = t('list.error.load', 'Failed to load tracks: {{error}}', { error: reason })
    return <ErrorAlert error={text} onRetry={refetch} />
  }
  if (!track || track.isArchived)
    return (
      <>
        <PageHeader title={title} />
        <Alert severity="warning">
          {track
            ? t('archivedWarning', 'This track is archived and cannot be edited.')
            : t('common:error.notFound', 'Not found')}
        </Alert>
      </>
    )
  return (
    <>
      <PageHeader
        title={`${title}: ${track.name}`}
        subtitle={t('form.subtitle.edit', 'Update track information and details')}
      />
      <TrackForm initialTrack={track} onSubmitSuccess={() => void navigate('/tracks')} />
    </>
  )
}
