import { Alert, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useCornerNotes } from '../cornerNotesService'
import { CornerNotesEditor } from './CornerNotesEditor'

/** Where a rider writes down how each corner is ridden. */
export default function TrackCornerNotes() {
  const { t } = useTranslation('tracks')
  const { id = '' } = useParams()
  const { data, isPending, error, refetch } = useCornerNotes(id)

  if (data?.track.numberOfCorners)
    return (
      <CornerNotesEditor key={id} trackId={id} {...data} cornerCount={data.track.numberOfCorners} />
    )
  if (isPending) return <LoadingState />
  if (error)
    return (
      <ErrorAlert
        error={error.message || t('cornerNotes.loadError', 'Failed to load corner notes')}
        onRetry={refetch}
      />
    )
  return (
    <>
      <PageHeader title={t('cornerNotes.title', 'Corner Notes')} />
      <Alert severity="info" sx={{ mb: 2 }}>
        {t(
          'cornerNotes.notConfigured',
          'Corner notes have not been configured for this track. Go to the track detail page to set them up.',
        )}
      </Alert>
      <Button component={Link} to={`/tracks/${id}`} variant="contained">
        {t('cornerNotes.goToTrack', 'Go to Track')}
      </Button>
    </>
  )
}
