/*
 * Loads the track named in the address and opens the form for it. Screen takes care of loading and
 * failure, and calls the function below once there is a track. An archived track gets a warning in
 * place of the form.
 */
import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useTrack } from '../trackService'
import { TrackForm } from './TrackForm'

export default function EditTrack() {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const { id } = useParams()
  const reads = useTrack(id)
  const title = t('form.title.edit', 'Edit Track')
  // Saving and cancelling both lead to the list of tracks.
  const leave = () => void navigate('/tracks')
  // The key gives another track a form of its own. Without it, React would keep the state of the
  // previous form.
  return (
    <Screen
      title={reads.data ? `${title}: ${reads.data.name}` : title}
      intro={t('form.subtitle.edit', 'Update track information and details')}
      reads={reads}
      failure={t('list.loadFailed', 'Failed to load tracks')}
      isFresh
    >
      {(track) =>
        track.isArchived ? (
          <Alert severity="warning">
            {t('archivedWarning', 'This track is archived and cannot be edited.')}
          </Alert>
        ) : (
          <TrackForm key={track.id} track={track} onSaved={leave} onCancel={leave} />
        )
      }
    </Screen>
  )
}
