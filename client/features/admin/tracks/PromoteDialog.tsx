/*
 * Confirms and carries out the promotion of a track to an official one. The dialog runs the
 * request and shows the failure text if it fails; completion leads to a message and then to
 * onClose.
 */
import { Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { adminTrackService } from '@/client/features/tracks/adminTrackService'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'
import type { Track } from '@/contract/tracks'
import { TrackSummary } from './TrackSummary'

type Props = { track: Track; onClose: () => void }

export function PromoteDialog({ track, onClose }: Props) {
  const { enqueueSnackbar } = useSnackbar()
  return (
    <ActionDialog
      open
      title="Promote to Official Track"
      intro={`Promote "${track.name}" to an official track?`}
      action="Promote"
      act={() => adminTrackService.promote(track.id)}
      failed="Failed to promote track"
      onDone={() => {
        // The message belongs to the snackbar provider and not to this dialog, so it stays visible
        // after onClose has removed the dialog.
        enqueueSnackbar('Track promoted to official!', { variant: 'success' })
        onClose()
      }}
      onClose={onClose}
    >
      <Typography color="textSecondary">
        This will create an official track visible to all users and synced to Dizuzo.
      </Typography>
      <TrackSummary track={track} facts={['country', 'length', 'startFinish', 'sectors']} />
    </ActionDialog>
  )
}
