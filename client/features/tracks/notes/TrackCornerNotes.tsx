import { Alert, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useCornerNotes } from '../cornerNotesService'
import { CornerNotesEditor } from './CornerNotesEditor'

/** A rider's private notes on each corner of a track. */
export default function TrackCornerNotes() {
  const { t } = useTranslation('tracks')
  const { id = '' } = useParams()
  const notes = useCornerNotes(id)
  const track = notes.data?.track
  if (notes.data && track?.numberOfCorners)
    return (
      <CornerNotesEditor
        key={id}
        trackId={id}
        {...notes.data}
        cornerCount={track.numberOfCorners}
      />
    )
  return (
    <Screen
      title={t('cornerNotes.title', 'Corner Notes')}
      reads={notes}
      failure={t('cornerNotes.loadError', 'Failed to load corner notes')}
    >
      {() => (
        <Alert
          severity="info"
          action={
            <Button component={Link} to={`/tracks/${id}`}>
              {t('cornerNotes.goToTrack', 'Go to Track')}
            </Button>
          }
        >
          {t(
            'cornerNotes.notConfigured',
            'Corner notes have not been configured for this track. Go to the track detail page to set them up.',
          )}
        </Alert>
      )}
    </Screen>
  )
}
